// The anniversary's wheel: spins that the server grants, an award for many spins, and one for many claims.
#include <optional>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Festivals/Anniversary/FourYearGiftModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/ClaimList.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Festivals/Anniversary/CelebrationPanel.h"
#include "Scenes/Festivals/Anniversary/CelebrationPrize.h"
#include "Scenes/Festivals/Anniversary/GiftSpin.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr int kGiftRule = 92;
// The status numbers do not follow the progress of an award: 2 is locked, 0 can be claimed and 1
// is taken. Compare states through stateOf(), not by the size of the number.
constexpr ClaimNumbers kGiftAward{.locked = 2, .ready = 0, .taken = 1};

// The stop of a spin is known before the spin is asked for. enterCb() stores it with the rest of
// gift_, turnTableCb() reads it there, and isKnown_ stays false from then until new info has come.
// won_ carries the goods from the answer to showWon(), past the animation or an exit from the
// panel.
class FourYearGiftLayer : public CelebrationPanel {
 public:
  using CelebrationPanel::CelebrationPanel;

  bool init() override {
    constexpr float kDepth = 800, kFoot = 30;
    setUp("FourYearGift.json", kDepth, kFoot);
    addRechargeButton();
    add(CommonRulePop::button(kGiftRule), inBar(560), 2);
    for (const auto& [name, tapped] : {std::pair{"btn_gift", &FourYearGiftLayer::spinOnce},
                                       {"btn_one", &FourYearGiftLayer::spinOnce},
                                       {"btn_ten", &FourYearGiftLayer::spinTenTimes}})
      root_->get(name)->onTap(this, tapped);
    for (int award = 0; award < kAwards; ++award) {
      // The names count from 1 and the tags from 0: btn_lingqu2 gets tag 1, the place that
      // lingquBtnCallback() looks up in userAwardDic.
      auto* button = root_->get<Button>(formatted("btn_lingqu%d", award + 1));
      button->setTag(award);
      button->onTap(this, &FourYearGiftLayer::lingquBtnCallback);
    }
    addBarStrip(*this);
    const TextLook yellow{.size = 18, .color = colors::yellow}, right{.size = 18, .color = colors::yellow, .anchor = 1};
    left_ = addText(*this, "", {5, barLineY()}, yellow);
    left_->setName("spins left");
    used_ = addText(*this, "", {width() - 5, barLineY()}, right);
    cover_ = add(make<TouchCover>());
    return true;
  }

  // The club already owns what a spin has won. If the panel was left during the spin, the pop with the goods opens now.
  void onEnter() override {
    CelebrationPanel::onEnter();
    if (!won_.empty()) showWon();
  }
  // Cuts a running spin short and puts the pointer on its target. won_ stays filled, which is how
  // onEnter() knows that goods are still to be shown.
  void onExit() override {
    if (spin_) rest();
    CelebrationPanel::onExit();
  }

 private:
  static constexpr int kAwards = 2;

  void requestInfo() override {
    model_.ask(this, &FourYearGiftLayer::enterCb, &FourYearGiftModel::getGiftInfo, activityId());
  }
  void enterCb(FourYearGiftModel& model) {
    gift_ = model.giftVo;
    isKnown_ = true;
    showTimeLeft(gift_.getCountDown());
    updateTurnTable();
    updateAwardList();
    left_->setText(texts::activity("turn_table_lefttime", gift_.getRemainNum()));
    used_->setText(texts::activity("turn_table_usetime", gift_.getUseNum()));
  }

  // ---- the wheel

  void updateTurnTable() {
    // With any other number of sectors the wheel keeps the pictures it has.
    if (gift_.dialDic.count() != GiftSpin::kSectors) return;
    Widget* wheel = root_->get("turn_table_pro");
    for (auto [sector, prizes] : gift_.dialDic) {
      GoodsExVo* goods = prizes.at(0);
      auto* icon = wheel->find<ImageView>(formatted("img_icon%d", sector));
      auto* count = wheel->find<TextView>(formatted("lab%d", sector));
      if (!goods || !icon || !count) continue;
      // The price picks the picture: goods with price 5 load fyg_icon5.png.
      icon->load(formatted("fyg_icon%d.png", goods->getPrice()));
      icon->setUserObject(Ref<Object>(goods));
      icon->onTap(this, &FourYearGiftLayer::touchIconCallback);
      count->setText(formatted("x%d", goods->getGoodsNum()));
    }
  }
  void touchIconCallback(Widget* icon) { showWhereFrom(as<GoodsExVo>(icon->userObject())->getGoodsId()); }

  void spinOnce() { spin(1); }
  void spinTenTimes() { spin(10); }
  void spin(int times) {
    // Without fresh info the stop would be that of the last spin, so this tap only asks for the
    // info and does not spin.
    if (!isKnown_) return requestInfo();
    if (gift_.getRemainNum() < times) return void(CommonTip::show(texts::activity("turn_table_tip")));
    model_.ask(this, &FourYearGiftLayer::turnTableCb, &FourYearGiftModel::getTrunAward, activityId(), times);
  }
  // The order matters. The goods are booked and kept in won_ before any return, so an answer that
  // comes off stage loses nothing. target_ must come from the gift_ that was fetched before this
  // spin. If it is not a sector from 1 to 8, the goods are shown without a spin.
  void turnTableCb(FourYearGiftModel& model) {
    gainGoods(model.rewardDic);
    won_ = model.rewardDic;
    target_ = gift_.getDialNo();
    isKnown_ = false;
    const bool isSector = target_ >= 1 && target_ <= GiftSpin::kSectors;
    if (!isOnStage()) return;
    if (!isSector) return showWon();
    spin_.emplace(angle_, current_, target_);
    schedule(&FourYearGiftLayer::updatePoint);
    cover_->show({this, &FourYearGiftLayer::touchLayerCallback});
  }
  void updatePoint(float seconds) {
    const bool goesOn = spin_->step(seconds);
    // The remainder is taken before the division: at 3700 degrees, 3700 % 360 is 100, and 100 / 45
    // gives 2. This must run before endSpin(), which destroys spin_.
    point(spin_->angle, static_cast<int>(spin_->angle) % 360 / static_cast<int>(GiftSpin::kSector));
    if (goesOn) return;
    endSpin();
    showWon();
  }
  void touchLayerCallback() {  // called when a tap ends the spin
    rest();
    showWon();
  }
  // The light's colour follows the number of the sector here, which counts from 1. During a spin it counts from 0.
  void rest() {
    endSpin();
    point(middleOfSector(target_), target_);
  }
  // Both ways to end a spin, arrival and rest(), come through here. The target becomes the sector
  // from which the next spin counts, and the empty spin_ tells onExit() that nothing is left to
  // stop.
  void endSpin() {
    unschedule(&FourYearGiftLayer::updatePoint);
    spin_.reset();
    current_ = target_;
    cover_->hide();
  }
  // Turns the pointer. The sectors have two colours in turn, and each colour has its own light.
  void point(float angle, int sector) {
    angle_ = angle;
    root_->get("img_point")->setRotation(angle);
    const bool isRed = sector % 2 == 1;
    root_->get("img_red")->setVisible(isRed);
    root_->get("img_yellow")->setVisible(!isRed);
    // The pointer glides, but the light jumps from sector to sector: at 100 degrees lit is 3, so
    // the light turns to the middle of that sector, 112.5 degrees.
    const int lit = static_cast<int>(angle) % 360 / static_cast<int>(GiftSpin::kSector) + 1;
    root_->get(isRed ? "img_red" : "img_yellow")->setRotation(middleOfSector(lit));
  }
  void showWon() {
    // won_ is emptied before the pop opens, so a later onEnter() does not show the same goods
    // again. With nothing won, the info is asked for at once.
    const GoodsList won = std::exchange(won_, {});
    if (won.empty()) return requestInfo();
    PropertyPop::show(won, {this, &FourYearGiftLayer::requestInfo});
  }

  // ---- the two awards

  void updateAwardList() {
    if (gift_.userAwardDic.empty()) return;
    int waits = 0;
    for (int place = 0; place < kAwards; ++place) {
      const FourYearUserAwardVo* award = gift_.userAwardDic.at(place);
      if (!award) continue;
      const ClaimState state = kGiftAward.stateOf(award->getStatus());
      waits |= state == ClaimState::Ready;
      const auto numbered = [place](const char* name) { return formatted("%s%d", name, place + 1); };
      // A status that kGiftAward does not know leaves the text and the button as they are. The
      // count and the goods below are still updated.
      if (state != ClaimState::Unknown) {
        // The first award is for spins and the second for claims, so their texts for the missing
        // number differ.
        const char* need = place == 0 ? "turn_table_need_turn_cout" : "turn_table_need_lingqu_cout";
        root_->get<TextView>(numbered("lab_des"))
            ->setText(state == ClaimState::Ready   ? texts::activity("turn_table_kelingqu")
                      : state == ClaimState::Taken ? texts::activity("turn_table_all_finish")
                                                   : texts::activity(need, award->getDemand()));
        showClaimButton(*root_->get<Button>(numbered("btn_lingqu")), state);
      }
      root_->get<TextView>(numbered("lab_per"))->setText(formatted("(%d/%d)", award->getCurNo(), award->getTotleNo()));
      showGoods(*root_->get(numbered("awardPanel")), award->propDic,
                {.first = {45, 47.5f}, .width = 80, .step = 98, .origin = "2"});
    }
    // waits is 1 if at least one award can be claimed, otherwise 0.
    TipUtil::getInstance()->setFourYearGiftStatus(waits);
  }

  void lingquBtnCallback(Widget* button) {
    const FourYearUserAwardVo* award = gift_.userAwardDic.at(button->tag());
    if (award && kGiftAward.stateOf(award->getStatus()) == ClaimState::Ready)
      model_.ask(this, &FourYearGiftLayer::lingquCb, &FourYearGiftModel::getLingquAward, activityId(),
                 award->getAwardId());
  }
  void lingquCb(FourYearGiftModel& model) {
    // Only the awards are replaced. The rest of gift_ stays, with the stop of the next spin, so
    // isKnown_ needs no change here.
    gift_.userAwardDic = model.giftVo.userAwardDic;
    updateAwardList();
    gain(model.rewardDic);
  }

  FourYearGiftVo gift_;
  GoodsList won_;  // won, but not shown yet
  // In degrees. After a full spin it is above 3600, and GiftSpin brings it back below one turn.
  float angle_ = 0;
  bool isKnown_ = false;          // whether it is known where the next spin stops
  int current_ = 0, target_ = 0;  // the pointer's sector, and the sector where the spin stops
  // Has a value only while the pointer turns.
  std::optional<GiftSpin> spin_;
  Label *left_ = nullptr, *used_ = nullptr;
  TouchCover* cover_ = nullptr;
  Pending<FourYearGiftModel> model_;
};

const Door giftWheelDoor{"FourYearGiftLayer", [](int id) { return make<FourYearGiftLayer>(id); }};

}  // namespace
