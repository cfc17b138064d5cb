// A red packet of diamonds, on some of a new server's first days.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Offers/NewServer/NewServerDiamondModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Events/NewYearHbOpenEffect.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Util/Tips/TipUtil.h"

namespace {

// Shows a row of days with their goods and one button for the packet. onMainInfoCb fills the
// labels and keeps the phase and the opening time, which lingquBtnCallback needs later to decide
// what a tap does. awardCb then changes the label, the button and the tip status by itself,
// without asking for the info again.
class NewServerDiamondLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    addGround("newserver_diamond_bg.jpg");
    add(make<ImageView>("newserver_diamond_title.png"), 320, top() - 65);
    auto* board = add(make<ImageView>("newserver_diamond_board.png"), 320, top() - 190);
    description_ = board->add(make<TextView>("", 20.0f, colors::yellow), 0, -30);
    description_->setArea({400, 60});
    description_->setAlign(Align::Center);
    time_ = board->add(make<TextView>("", 20.0f), 0, 35);
    claimTime_ = add(make<TextView>("", 25.0f, colors::yellow), 320, bottom() + 45);
    days_ = add(make<Node>(), 0, height() / 2 - 150);
    auto* about = add(GmControl::createImageUIButton("btn_text_sm.png"), inBar(560));
    about->setName("about");
    about->onTap(this, &NewServerDiamondLayer::shuomingBtnCallback);
    button_ = add(GmControl::createUIButton("lingquhongbao"), inBar(320));
    button_->onTap(this, &NewServerDiamondLayer::lingquBtnCallback);
    return true;
  }

 private:
  static constexpr int kReady = 1;

  void requestInfo() override {
    model_.ask(this, &NewServerDiamondLayer::onMainInfoCb, &NewServerDiamondModel::getMainInfo, activityId());
  }
  void onMainInfoCb(NewServerDiamondModel& model) {
    phase_ = model.getActivityStatus();
    opensAt_ = model.getAwardNewTime();
    showDays(model);
    description_->setText(texts::newserver("desc"));
    claimTime_->setText(model.getAwardTime());
    time_->setText(model.getTimeDesc());
    const bool ready = model.getAwardStatus() == kReady;
    // The button is disabled in one case: the phase is Open and the award is not ready. In the
    // Announced phase it has to stay enabled, because a tap then tells the player when the packet
    // opens.
    button_->setEnabled(ready || phase_ != NewServerDiamondModel::Open);
    // A ready award leaves the tip status as it is. It is set to 0 here when there is nothing to
    // claim, and in awardCb after a claim.
    if (!ready) hideTip();
  }

  void showDays(const NewServerDiamondModel& model) {
    // Each info reply draws the days anew, so the icons of the reply before must go first.
    days_->removeAll();
    float x = 120;
    for (auto [place, day] : model.awardListDic) {
      const GoodsVo goods(day.getType(), day.getPropId(), day.getPropNum());
      // goodsIcon can give null. That day then gets neither icon nor text, but x still moves on,
      // so the later days keep their places: 120, 260, 400 and so on.
      if (auto* icon = days_->add(goodsIcon(goods, {.counts = true, .over = "0-0"}), x, 0))
        addText(*icon, day.getDayTime(), {icon->width() / 2, -20}, {.anchor = 0.5f});
      x += 140;
    }
  }

  void shuomingBtnCallback() {
    constexpr int kPacketRule = 30;
    CommonRulePop::show(kPacketRule);
  }

  void lingquBtnCallback() {
    // What a tap does depends on the phase of the latest info reply. Announced shows the stored
    // opening time, Open sends the claim, and in any other phase the tap has no effect.
    if (phase_ == NewServerDiamondModel::Announced) CommonTip::show(opensAt_);
    if (phase_ == NewServerDiamondModel::Open)
      model_.ask(this, &NewServerDiamondLayer::awardCb, &NewServerDiamondModel::getAwardInfo, activityId());
  }
  void awardCb(NewServerDiamondModel& model) {
    gainGoods(model.gainDic);
    NewYearHbOpenEffect::showOpenEffect(model.gainDic, size().middle());
    claimTime_->setText(texts::newserver("tips2"));
    button_->setBright(false);
    hideTip();
  }

  static void hideTip() { TipUtil::getInstance()->setDiamondStatus(0); }

  // Kept from the info reply for the next tap on the button.
  int phase_ = 0;
  std::string opensAt_;
  TextView *description_ = nullptr, *time_ = nullptr, *claimTime_ = nullptr;
  Node* days_ = nullptr;
  Button* button_ = nullptr;
  Pending<NewServerDiamondModel> model_;
};

const Door diamondPacketDoor{"NewServerDiamondLayer", [](int id) { return make<NewServerDiamondLayer>(id); }};

}  // namespace
