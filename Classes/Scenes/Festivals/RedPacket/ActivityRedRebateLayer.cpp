// Red packets that pay a share of a pool of diamonds. They can be opened for a short time each day.
#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Festivals/RedPacket/RedRebateModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Festivals/RedPacket/RedAfficheLayer.h"
#include "Scenes/Festivals/RedPacket/RedOpenEffectLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Helpers/Util.h"
#include "engine/ui/layout.h"

namespace {

constexpr char kTimeLayout[] = "TimePanel.json", kRedLayout[] = "RedPanel.json", kCountLayout[] = "CountPanel.json";

// Two kinds of request run through model_. An info response becomes info_ as a whole and is drawn
// by the refresh methods; an opening response is only merged into info_ by takeCounts, and its
// goods go to RedOpenEffectLayer. The status is not part of that merge, so it changes only with a
// new info response.
class ActivityRedRebateLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;
  bool init() override;
  void onEnter() override;
  void onExit() override;

 private:
  using Model = RedRebateModel;
  static constexpr int kAll = 8;  // number of packets that are opened at once

  // While the pop is open, no data is requested. A tap on its goods opens another screen, from which the player comes
  // back to the pop.
  bool wantsInfo() const override { return !infoPop_; }
  void requestInfo() override {
    model_.ask(this, &ActivityRedRebateLayer::onGetRedRebateInfoCb, &Model::getRedRebateInfo, activityId());
  }
  void onGetRedRebateInfoCb(Model& model);
  void onGetRedOpenCb(Model& model);
  void takeCounts(const Model& model);
  void play(const char* animation);

  void refreshRedBtn();
  void refreshTimeLabels();
  void refreshLeftDiamond();
  void refreshCountLabels();
  void notificationCallback(int diamonds);
  void showPanel() { packets_->setVisible(true); }

  void redBtnCallback(Widget* button);
  void openAllBtnCallback();
  void shuomingBtnCallback();

  // Starts as an empty model, so that notices and taps that come before the first response have
  // something to read and write.
  Ref<Model> info_ = make<Model>();
  Pending<Model> model_;
  Widget *time_ = nullptr, *packets_ = nullptr, *counts_ = nullptr;
  CommonTimer* timer_ = nullptr;
  // Weak, because the pop closes by itself; wantsInfo then finds it empty and lets requests
  // through again.
  Weak<Pop> infoPop_;
  RedOpenEffectLayer::RedOpenType opened_ = RedOpenEffectLayer::One;  // kind of the open request
  // Where the opening effect starts: the middle of the tapped packet in world coordinates, or the
  // position of the packets' layout when all are opened.
  Vec openPoint_;
};

const Door redRebateDoor{"ActivityRedRebateLayer", [](int id) { return make<ActivityRedRebateLayer>(id); }};

bool ActivityRedRebateLayer::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float upper = layout.getMidLayoutTop(), middle = width() / 2;
  addGround("fj_num_bg.jpg", 170);
  add(make<Sprite>("fj_decorate.png"), Vec{middle, layout.getOffsetBottom() + 80}, -1)->setAnchor(0.5f, 0);
  add(make<ImageView>("redrebate_zi_00.png"), middle, upper - 225);
  time_ = addLayout(kTimeLayout, {middle, upper - 335});
  packets_ = addLayout(kRedLayout, {middle, upper - 575});
  counts_ = addLayout(kCountLayout, {middle, areaBottom() + 35});
  auto* about = add(GmControl::createImageUIButton("btn_text_sm.png"), inBar(560));
  about->setName("about");
  about->onTap(this, &ActivityRedRebateLayer::shuomingBtnCallback);
  addRechargeButton();
  timer_ = add(make<CommonTimer>(), middle, upper - 315);
  timer_->setName("countdown");
  timer_->setColor(colors::yellow);
  timer_->setCustomFormat(texts::redrebate("start_time"), CommonTimer::HoursMinutesSeconds);
  timer_->setTimeFontSize(20);
  // The end of the countdown asks for the info again, because only a new response can turn the
  // status from Waiting to Open.
  timer_->thenAsk({this, &ActivityRedRebateLayer::requestInfo});
  timer_->setVisible(false);
  add(make<RedAfficheLayer>(activityId()), 0, height() - 182.5f);
  return true;
}

void ActivityRedRebateLayer::onEnter() {
  ActivityPanel::onEnter();
  observe("RefreshLeftDiamond", &ActivityRedRebateLayer::notificationCallback);
  observe("ShowRedPanel", &ActivityRedRebateLayer::showPanel);
  showPanel();  // opened packets may have burst while the panel was closed
}

void ActivityRedRebateLayer::onExit() {
  // With the pop open, the player may be leaving for a goods screen and will come back without a
  // new request. No response would then play startAnim, so endAnim must not run either.
  if (wantsInfo()) play("endAnim");
  ActivityPanel::onExit();
}

void ActivityRedRebateLayer::play(const char* animation) {
  playLayoutAnimation(kRedLayout, *packets_, animation);
  playLayoutAnimation(kTimeLayout, *time_, animation);
  playLayoutAnimation(kCountLayout, *counts_, animation);
}

void ActivityRedRebateLayer::onGetRedRebateInfoCb(Model& model) {
  noteLoaded();
  info_ = Ref(&model);
  refreshRedBtn();
  refreshTimeLabels();
  refreshCountLabels();
  play("startAnim");
}

// ---- display

void ActivityRedRebateLayer::refreshRedBtn() {
  constexpr int kName = 1001;
  for (auto [place, packet] : info_->redInfoDic) {
    // Places count from 0 and widget tags from 1, so place 0 is the button with tag 1. The packet
    // travels as the button's user object, from which redBtnCallback reads its id.
    Widget* button = packets_->widgetByTag(static_cast<int>(place) + 1);
    if (!button) continue;
    button->setUserObject(Ref(&packet));
    button->onTap(this, &ActivityRedRebateLayer::redBtnCallback);
    button->get<TextView>(kName)->setText(packet.getName());
  }
}

// Waiting shows the countdown and Open shows the text instead. For any other status both keep the
// visibility they had, but the timer is still reset.
void ActivityRedRebateLayer::refreshTimeLabels() {
  auto* when = time_->get<TextView>(100);
  if (info_->getStatus() == Model::Waiting)
    timer_->setLeftTime(info_->getRemaining());
  else
    timer_->reset();
  if (info_->getStatus() == Model::Open) when->setText(info_->getActivityStr());
  if (info_->getStatus() == Model::Waiting || info_->getStatus() == Model::Open) {
    when->setVisible(info_->getStatus() == Model::Open);
    timer_->setVisible(info_->getStatus() == Model::Waiting);
  }
  refreshLeftDiamond();
}

void ActivityRedRebateLayer::refreshLeftDiamond() {
  auto* pool = time_->get<TextView>(101);
  pool->setText(texts::redrebate("left_diamond", Util::getFormatIntText(info_->getDiamondN())));
  // The child follows the width of the text: a text 100 wide puts it at 55.
  pool->get(1001)->setX(pool->width() / 2 + 5);
}

// Answers the post from RedAfficheLayer. The amount is stored in info_ as well, so that the next
// refreshTimeLabels does not bring back the older one.
void ActivityRedRebateLayer::notificationCallback(int diamonds) {
  info_->setDiamondN(diamonds);
  refreshLeftDiamond();
}

void ActivityRedRebateLayer::refreshCountLabels() {
  const int free = info_->getFreeNum(), earned = info_->getOtherNumZ(), left = info_->getOtherNumK();
  counts_->get<TextView>(200)->setText(texts::redrebate("free_num", free));
  counts_->get<TextView>(201)->setText(earned > 0 ? texts::redrebate("extra_num", left, earned)
                                                  : texts::redrebate("extra_none"));
  const bool isOpen = info_->getStatus() == Model::Open;
  // For any other status the button and the title stay as they were.
  if (!isOpen && info_->getStatus() != Model::Waiting) return;
  auto* openAll = counts_->get(202);
  auto* title = counts_->get<TextView>(203);
  // Free and extra openings count together: 3 free and 5 extra make 8 and show the button, while 3
  // and 4 show the title instead. openAllBtnCallback relies on this and checks no counts itself.
  const bool canOpenAll = isOpen && free + left >= kAll;
  openAll->onTap(this, &ActivityRedRebateLayer::openAllBtnCallback);
  openAll->setTouchable(canOpenAll);
  openAll->setVisible(canOpenAll);
  title->setVisible(!canOpenAll);
  title->setFontSize(isOpen ? 25 : 20);
  title->setText(isOpen ? texts::redrebate("open_title2") : texts::redrebate("open_title1", info_->getActivityStr()));
}

// ---- packets

void ActivityRedRebateLayer::redBtnCallback(Widget* button) {
  const auto* packet = as<RedInfoVo>(button->userObject());
  if (info_->getStatus() == Model::Waiting)
    return void(CommonTip::show(texts::redrebate("open_title3", info_->getActivityStr())));
  if (info_->getStatus() != Model::Open || !packet) return;
  if (info_->getFreeNum() <= 0 && info_->getOtherNumK() <= 0)
    return void(CommonTip::show(texts::redrebate("none_count")));
  // The kind and the start point are set only when ask accepts the request, so a tap that starts
  // none leaves those of the former request untouched.
  if (!model_.ask(this, &ActivityRedRebateLayer::onGetRedOpenCb, &Model::getOpenRed, packet->getId(), 1, activityId()))
    return;
  opened_ = RedOpenEffectLayer::One;
  openPoint_ = button->toWorld(button->size().middle());
}

void ActivityRedRebateLayer::openAllBtnCallback() {
  if (!model_.ask(this, &ActivityRedRebateLayer::onGetRedOpenCb, &Model::getOpenRed, 0, kAll, activityId())) return;
  opened_ = RedOpenEffectLayer::All;
  openPoint_ = packets_->position();
}

// Handles single and full openings alike; opened_ and openPoint_, noted at the request, tell the
// effect which it was. The counts must be in info_ before the refreshes read them. The packets
// stay hidden until the effect posts "ShowRedPanel" or the panel is entered again.
void ActivityRedRebateLayer::onGetRedOpenCb(Model& model) {
  takeCounts(model);
  gainGoods(model.awardDic);
  refreshTimeLabels();
  refreshCountLabels();
  packets_->setVisible(false);
  RedOpenEffectLayer::showOpenEffect(model.awardDic, opened_, openPoint_);
}

// The response to an opening has only these members.
void ActivityRedRebateLayer::takeCounts(const Model& model) {
  info_->setFreeNum(model.getFreeNum());
  info_->setOtherNumZ(model.getOtherNumZ());
  info_->setOtherNumK(model.getOtherNumK());
  info_->setDiamondN(model.getDiamondN());
  info_->setRecharge(model.getRecharge());
  info_->userAwardDic = model.userAwardDic;
}

void ActivityRedRebateLayer::shuomingBtnCallback() {
  // Goods and numbers come from info_, which takeCounts updates after an opening, so the pop needs
  // no request of its own.
  const std::string text =
      texts::redrebate("award_tip", info_->getRecharge(), info_->getOtherNumZ(), info_->getAddNum());
  infoPop_ = Pop::over(this, make<RedUserAwardPop>(info_->userAwardDic, text), 10000);
}

}  // namespace
