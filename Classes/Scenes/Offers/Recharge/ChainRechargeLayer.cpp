// A chain of packages for real money.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Offers/Recharge/ActivityChainRechargeModle.h"
#include "Model/Shops/Store/RechargeManager.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/PayingPanel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PaidGoods.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Util/Clock/SchedulerUtil.h"

namespace {

// Offers a row of packages for real money, shows the contents and prices of the chosen one and
// tells the player when a paid one has been bought. An answer goes through onInfoCb, which
// compares the new chain with the stored one, replaces it, draws the row and restores the choice.
// Buying runs from goumaiCallback through pay and a status request to the store. The store call
// doesn't settle the purchase; a later answer does, when the paid package is gone or has changed.
constexpr const char* kPriceFont = "liansuoword.fnt";

// A purchase passes through three fields: gift_ is the package on view, wanted_ the one whose
// buying status was asked for, and paidFor_ the one handed to the store. They are apart because
// the player can choose another package in between.
class ChainRechargeLayer : public PayingPanel {
 public:
  using PayingPanel::PayingPanel;

  bool init() override {
    const float middle = width() / 2, foot = areaBottom();
    addGround("cr_bg.jpg");
    add(make<ImageView>("cr_title_bg.png"), middle, top() - 60);
    add(make<ImageView>("cr_time_bg.png"), middle, top() - 132);
    timer_ = addClock({middle, top() - 132}, "luxury_end_time");
    add(make<ImageView>("cr_title1.png"), middle, top() - 193);
    add(make<ImageView>("cr_title2.png"), middle, top() - 240);
    oldPrice_ = add(make<PictureTextView>("", kPriceFont), 411, top() - 237);
    oldPrice_->setName("former price");
    oldPrice_->setScale(1.2f);
    add(make<ImageView>("cr_bag.png"), middle, top() - 412);
    goods_ = add(make<Panel>(middle, 200.0f), middle, foot + 314);
    addAnchored(*this, make<TextView>(texts::activity("cr_zkj"), 28.0f), {287, foot + 222}, 1);
    price_ = addFromLeft(*this, make<ImageView>(), {290, foot + 222});
    price_->setName("price");
    price_->setScale(0.5f);
    gifts_ = add(make<ImageView>("cr_award_bg.png"), middle, foot + 110);
    addBarButton("goumai", {this, &ChainRechargeLayer::goumaiCallback});
    addRuleButton({this, &ChainRechargeLayer::guizeBtnCb});
    return true;
  }

 private:
  void requestInfo() override {
    model_.ask(this, &ChainRechargeLayer::onInfoCb, &ActivityChainRechargeModle::getChainRechargeInfo, activityId(),
               true);
  }
  // Asks for the same data as requestInfo, but through its own Pending and with false as the last
  // argument.
  void refresh() override {
    refresh_.send(this, &ChainRechargeLayer::refreshed, &ActivityChainRechargeModle::getChainRechargeInfo, activityId(),
                  false);
  }
  void refreshed(ActivityChainRechargeModle& model) {
    // An answer with any other code leaves the chain and the choice as they are.
    if (model.getCode() == code::kSuccess) onInfoCb(model);
  }

  void onInfoCb(ActivityChainRechargeModle& model) {
    timer_->setLeftTime(model.getRemainingTime());
    // This has to come before giftDic_ is replaced, since tellPurchase compares the old chain with
    // the new one.
    tellPurchase(model.chainRechargeDic);
    giftDic_ = model.chainRechargeDic;
    showGifts();
    // The choice follows the package and not its place: if the chosen id moves from number 3 to
    // number 2, number 2 is chosen. gift_ is still the old package here, while giftDic_ is already
    // new.
    choose(numberOf(gift_->getRechargeId()));
  }

  // Returns the number of a package in the chain, or 1 if it isn't for sale any more.
  int numberOf(int rechargeId) const {
    // Places count from 0 and numbers from 1. An id of 0 or less matches nothing, so a blank gift_
    // leads to number 1.
    for (auto [place, gift] : giftDic_)
      if (rechargeId > 0 && gift.getRechargeId() == rechargeId) return static_cast<int>(place) + 1;
    return 1;
  }

  // Packages are 120 apart with number 3 in the middle: 1 is at -240, 3 at 0 and 5 at 240.
  static float giftX(int number) { return static_cast<float>(120 * number - 360); }

  void showGifts() {
    gifts_->removeAll();
    // removeAll took the old mark away, so mark_ must be set anew, or to null for an empty chain,
    // before choose moves it.
    mark_ = giftDic_.empty() ? nullptr : gifts_->add(make<ImageView>("cr_select.png"));
    for (auto [place, gift] : giftDic_) {
      const int number = static_cast<int>(place) + 1;
      // The picture's tag is its number, which awardInfoCallback passes on to choose.
      auto* picture =
          gifts_->add(make<ImageView>(formatted("cr_gift%d.png", number)), Vec{giftX(number), 12}, 1, number);
      picture->setName(formatted("gift %d", number));
      picture->setScale(0.9f);
      picture->onTap(this, &ChainRechargeLayer::awardInfoCallback);
      gifts_->add(make<PictureTextView>(texts::activity("price", gift.getMoney()), kPriceFont), giftX(number), -65)
          ->setScale(0.8f);
    }
  }

  void awardInfoCallback(Widget* picture) {
    if (picture->tag() != chosen_) choose(picture->tag());
  }

  void choose(int number) {
    chosen_ = number;
    const ChainRechargeVo* gift = giftDic_.at(number - 1);
    // A number outside the chain, such as 1 in an empty one, gives a blank package. So gift_ is
    // never null, and the code that shows or buys it needs no check.
    gift_ = gift ? Ref(giftDic_.at(number - 1)) : make<ChainRechargeVo>();
    if (mark_) mark_->setPosition(giftX(number), 12);
    showContents();
    price_->setVisible(gift);
    // The price is a picture named after the amount, so 30 loads cr_cost_30.png. A new price needs
    // its own picture.
    if (gift) price_->load(formatted("cr_cost_%d.png", gift->getMoney()));
    oldPrice_->setText(gift ? std::to_string(gift->getOldMoney()) : "");
  }

  // Shows the goods in an arc over the bag. Their positions depend on their number.
  void showContents() {
    // Row n - 1 holds the places for n goods. With four or five goods the outer ones stand higher,
    // by 32 or 80.
    static const std::vector<Vec> kPlaces[] = {{{0, 0}},
                                               {{-88, 0}, {88, 0}},
                                               {{-170, 0}, {0, 0}, {170, 0}},
                                               {{-207, 32}, {-70, 0}, {70, 0}, {207, 32}},
                                               {{-250, 80}, {-140, 0}, {0, 0}, {140, 0}, {250, 80}}};
    // The limit comes from the table, so a sixth row would allow six goods.
    constexpr size_t kMost = std::size(kPlaces);
    const auto count = std::min(static_cast<size_t>(gift_->propDic.count()), kMost);
    const std::vector<TapItem*> icons = showGoods(*goods_, gift_->propDic, {.width = 98, .most = kMost, .origin = "2"});
    // No goods make count 0, which has no row. The loop then relies on showGoods returning no
    // icons.
    for (size_t i = 0; i < icons.size(); ++i) icons[i]->setPosition(kPlaces[count - 1][i]);
  }

  // gift_ is bound to the callback now, so a later choice doesn't change what is bought.
  void goumaiCallback() { pay(gift_->getRechargeId(), {this, &ChainRechargeLayer::doGoumaiCallback, gift_}); }

  void doGoumaiCallback(const Ref<ChainRechargeVo>& gift) {
    // wanted_ changes only if ask returns true, so it stays the package that onGoumaiCb will be
    // answering for.
    if (model_.ask(this, &ChainRechargeLayer::onGoumaiCb, &ActivityChainRechargeModle::getBuyStatus, activityId(),
                   gift->getRechargeId()))
      wanted_ = gift;
  }

  void onGoumaiCb() {
    // If the store call returns false, nothing is remembered and no purchase will be told.
    if (!RechargeManager::getInstance()->buyGift(wanted_->getRechargeId(), wanted_->getMoney(), wanted_->getPid()))
      return;
    paidFor_ = wanted_;
    paidOn_ = serverDay();
  }

  // Both id and status must match. A package that is still listed with another status therefore
  // counts as changed, which tellPurchase takes for bought.
  static bool has(const Dictionary<ChainRechargeVo>& gifts, const ChainRechargeVo& wanted) {
    for (auto [place, gift] : gifts)
      if (gift.getRechargeId() == wanted.getRechargeId() && gift.getStatus() == wanted.getStatus()) return true;
    return false;
  }

  // The payment may have been cancelled. The package was bought if the chain no longer offers it as before. On another
  // day there can be another chain, without any of the old packages; then the payment is forgotten.
  void tellPurchase(const Dictionary<ChainRechargeVo>& now) {
    bool isSameChain = paidOn_ == serverDay();
    // On a later day, one old package that is still offered unchanged is enough to treat the chain
    // as the same.
    for (auto [place, gift] : giftDic_) isSameChain |= has(now, gift);
    if (!isSameChain) paidFor_ = {};
    if (!paidFor_) return stopLooking();
    // An empty answer proves nothing, so the payment stays remembered. If package 12 was paid, it
    // counts as bought once 12 is missing or has a new status.
    if (now.empty() || has(now, *paidFor_)) return;
    // exchange clears paidFor_ first, so a purchase is told once. The returned Ref keeps the
    // package until the call is over.
    gainPaidGoods(std::exchange(paidFor_, {})->propDic);
    tellBought(texts::activity("buy_succeed"));
    stopLooking();
  }

  void guizeBtnCb() {
    constexpr int kChainRule = 60;
    CommonRulePop::show(kChainRule);
  }

  Dictionary<ChainRechargeVo> giftDic_;
  Ref<ChainRechargeVo> gift_ = make<ChainRechargeVo>(), wanted_;
  Ref<ChainRechargeVo> paidFor_;  // the paid package, until the chain shows it as bought
  long long paidOn_ = 0;          // server day of the payment
  int chosen_ = 0;
  CommonTimer* timer_ = nullptr;
  PictureTextView* oldPrice_ = nullptr;
  Panel* goods_ = nullptr;
  ImageView *price_ = nullptr, *gifts_ = nullptr, *mark_ = nullptr;
  Pending<ActivityChainRechargeModle> model_, refresh_;
};

const Door chainDoor{"ChainRechargeLayer", [](int id) { return make<ChainRechargeLayer>(id); }};

}  // namespace
