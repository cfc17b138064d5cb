// Gifts that are sold for diamonds. Each of the first seven days has its own gifts.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Boards/ClaimList.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Offers/NewServer/NewServerPanel.h"

namespace {

// Buy statuses of a gift. A value that stateOf reports as Unknown is drawn as locked by addGift.
constexpr ClaimNumbers kOnSale{.ready = 1, .taken = 2};
constexpr ClaimButtons kPurchase{.ready = "goumai001_1t.png",
                                 .pressed = "goumai001_2t.png",
                                 .taken = "goumai001_3t.png",
                                 .locked = "goumai001_4t.png"};

// Shows the gifts of one day in a horizontal list, with two arrows to change the day. One info
// reply brings the days together, so show and showDay turn between them without a new request. A
// purchase is noted on the gift object itself, and showDay then draws the list from the changed
// data.
class NewServerGiftLayer : public NewServerPanel {
 public:
  using NewServerPanel::NewServerPanel;

  bool init() override {
    constexpr Size kList{640, 350};
    NewServerPanel::init();
    const ImageView* banner = addBanner("ns_img1.png");
    gifts_ = add(make<ListView>(), 0, top() - banner->height() - kList.height);
    gifts_->setDirection(ScrollDirection::Horizontal);
    gifts_->setBounces(false);
    gifts_->setSize(kList);
    gifts_->setName("gifts");
    const float y = bottom() + 60;
    day_ = addText(*this, "", {320, y}, {.size = 22, .anchor = 0.5f});
    day_->setName("day");
    earlier_ = addStep("ns_up", {140, y}, {this, &NewServerGiftLayer::showEarlier});
    later_ = addStep("ns_down", {500, y}, {this, &NewServerGiftLayer::showLater});
    return true;
  }

 private:
  // Makes an arrow whose pictures follow from its name, so ns_up uses ns_up_1t.png and
  // ns_up_2t.png. It starts disabled because no day is known before the first reply; showDay
  // enables it.
  ControlButton* addStep(const std::string& name, Vec place, const Tap& tap) {
    const std::string normal = name + "_1t.png";
    auto* button = add(GmControl::createButton(normal, normal, name + "_2t.png", tap), place, 2);
    button->setName(name);
    button->setEnabled(false);
    return button;
  }

  void requestInfo() override {
    model_.ask(this, &NewServerGiftLayer::onInfo, &NewServerModel::giftInfo, activityId());
  }
  void onInfo(NewServerModel& model) {
    days_ = model.dayDic;
    // exchange stores the new day in reached_ and returns the old one, so wasNewest tells whether
    // the player was looking at the newest day before this reply. Both values are worked out
    // before the test below, so takeNewVisit is called on every reply. With 3 shown and 3 reached,
    // a reply of 4 moves on to day 4. With 2 shown the panel stays at day 2, unless this is a new
    // visit.
    const bool isAnew = takeNewVisit(), wasNewest = shown_ == std::exchange(reached_, model.getNewDay());
    if (isAnew || wasNewest) shown_ = reached_;
    showDay();
    showTime(model);
  }

  void showEarlier() { show(shown_ - 1); }
  void showLater() { show(shown_ + 1); }
  void show(int day) {
    constexpr int kLastDay = 7;
    // This keeps the number between 1 and 7. The days that are not reached yet are held back by
    // the arrows, which showDay disables.
    if (day < 1 || day > kLastDay) return;
    shown_ = day;
    showDay();
  }

  void showDay() {
    day_->setText(texts::activity("curday", shown_));
    // With 4 days reached, day 1 enables just the later arrow, day 2 both, and day 4 just the
    // earlier one. If the first day is the newest, there is nowhere to go and both are off.
    earlier_->setEnabled(reached_ != 1 && shown_ != 1);
    later_->setEnabled(reached_ != 1 && (shown_ == 1 || shown_ < reached_));
    const NewServerDay* day = days_.at(shown_);
    if (!day) return;
    gifts_->removeAll();
    for (auto [id, gift] : day->gifts) addGift(gift);
  }

  void addGift(NewServerDayVo& gift) {
    auto* cell = gifts_->append(make<Panel>(320.0f, 350.0f));
    const bool forVip = gift.getVipLevel() > 0;
    cell->add(make<ImageView>("ns_img17.png"), 160, 175);
    cell->add(make<ImageView>(forVip ? "ns_img13.png" : "ns_img12.png"), 160, 310);
    addPrice(*cell, "xianjia2", gift.getPrice(), 25);
    addPrice(*cell, "yuanjia2", gift.getDiscountPrice(), 175);
    addFromLeft(*cell, make<ImageView>("model_line3.png"), {228, 156});
    // A single item stands in the middle of the 320 wide cell. Two stand at 87 and 233, which is
    // 73 to each side of that middle.
    const bool single = gift.propDic.count() <= 1;
    showGoods(*cell, gift.propDic,
              {.first = {single ? 160.0f : 87.0f, 230}, .width = 0, .step = 146, .most = 2, .origin = "2"});
    auto* button = cell->add(make<Button>(), Vec{160, 79}, 0, gift.getId());
    button->setName(formatted("buy %d", gift.getId()));
    // The button carries its gift, so that buy can find it without a search by id.
    button->setUserObject(Ref<Object>(&gift));
    button->onTap(this, &NewServerGiftLayer::buy);
    const ClaimState state = kOnSale.stateOf(gift.getBuyStatus());
    showClaimButton(*button, state == ClaimState::Unknown ? ClaimState::Locked : state, false, kPurchase);
    if (forVip)
      addText(*cell, texts::activity("xianvip", gift.getVipLevel()), {160, 40},
              {.size = 18, .color = colors::yellow, .anchor = 0.5f});
  }

  static void addPrice(Node& cell, const char* text, int price, float x) {
    cell.add(make<LabelCoin>(texts::activity(text, price), 20.0f, Currency::Diamond), x, 156)->setColor(colors::white);
  }

  void buy(Widget* button) {
    const Ref<NewServerDayVo> gift(as<NewServerDayVo>(button->userObject()));
    // bought_ changes only if the request was accepted, so a refused tap cannot replace the gift
    // that an open request belongs to.
    if (model_.send(this, &NewServerGiftLayer::onBought, &NewServerModel::giftBuy, activityId(), gift->getId()))
      bought_ = gift;
  }
  void onBought(NewServerModel& model) {
    // The need for a VIP level is tested before the general failure, because it has its own pop-up
    // with a way to the recharge screen. Neither case marks the gift as taken or gains anything.
    if (model.getCode() == NewServerModel::kNeedsVip)
      return void(CsCommonPop::show(texts::activity("NewServerGiftTitle"), texts::activity("NewServerGiftDes"),
                                    {this, &NewServerGiftLayer::goToRecharge}));
    if (CommonTip::showFailure(model)) return;
    // The status must change before showDay, which reads it to choose the button. A gift with any
    // status other than ready keeps it.
    if (bought_->getBuyStatus() == kOnSale.ready) bought_->setBuyStatus(kOnSale.taken);
    showDay();
    gain(model.awardDic);
  }

  Dictionary<NewServerDay> days_;
  int reached_ = 0, shown_ = 0;
  Ref<NewServerDayVo> bought_;  // the gift in the open request
  ListView* gifts_ = nullptr;
  Label* day_ = nullptr;
  ControlButton *earlier_ = nullptr, *later_ = nullptr;
};

const Door newServerGiftsDoor{"NewServerGiftLayer", [](int id) { return make<NewServerGiftLayer>(id); }};

}  // namespace
