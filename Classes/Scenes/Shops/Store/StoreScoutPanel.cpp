// The scout's shop: its offers stay hidden until the player has drawn their discount.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Shops/Store/StoreScoutModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Labels/AnimatedLabels.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pages/IconHub.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Shops/Store/ScoutOffer.h"
#include "Scenes/Shops/Store/StoreScoutPops.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/text.h"

namespace {

// Each response replaces the discount and the offers, and the rows are rebuilt from them.
// Information, draw and purchase share one pending model. A purchase moves from the tapped button
// to chosen_, and after the player's yes to ordered_, where it stays for the answer.
class StoreScoutPanel : public HubPage {
 public:
  void onEnter() override {
    HubPage::onEnter();
    TipUtil::getInstance()->setScoutMallStatus(0);
    observe("StoreScoutRefresh", &StoreScoutPanel::requestInfo);
    requestInfo();
  }

 private:
  static constexpr int kAcross = 3;

  void requestInfo() { model_.ask(this, &StoreScoutPanel::infoCb, &StoreScoutModel::getScoutInfo); }
  void infoCb(StoreScoutModel& model) {
    updateInfoPanel(model);
    // Must follow the update, which creates the timer on the first response.
    timer_->setLeftTime(model.getRemainTime());
  }

  void disCountBtnCallback() { model_.ask(this, &StoreScoutPanel::getDiscountCb, &StoreScoutModel::drawDiscount); }
  void getDiscountCb(StoreScoutModel& model) {
    // The countdown is left running, because drawing a discount does not set a new time.
    updateInfoPanel(model);
    CommonPop::show(texts::store("scouttip2", discount_));
  }

  void createInfoPanel() {
    // With a top of 800 and a bottom of 100 the frame is 632 high and spans 780 to 148. The goods
    // box inside starts 192 lower, at 588, and ends at 198.
    const float high = top() - bottom() - 68;
    auto* frame = add(make<NineSlice>("qt_bkg.png", Rect{4, 566, 602, 259}), width() / 2, top() - 20);
    frame->setSize(610, high);
    frame->setAnchor(0.5f, 1);
    addHead(*add(make<Node>(), frame->position()));

    auto* goods = add(make<NineSlice>("commonpop.png", Rect{13, 16, 413, 252}), frame->position() - Vec{0, 192});
    goods->setSize(572, high - 242);
    goods->setAnchor(0.5f, 1);
    // The list is 8 lower and 4 narrower than its box, which leaves a margin of 4 above and below
    // and 2 at the sides.
    list_ = goods->add(make<MixedRowList>(Size{568, high - 250}, MixedRowList::Fill{this, &StoreScoutPanel::fillRow}),
                       2, 4);

    const Color yellow{255, 255, 0};
    add(make<BalanceLabel>(texts::lottery("currentDiamond"), 20.0f, Currency::Diamond), 20, bottom() + 15)
        ->setColor(yellow);
    add(make<BalanceLabel>(texts::activity("coin_num2"), 20.0f, Currency::Coin, false), 620, bottom() + 15)
        ->setColor(yellow);
  }

  // Positions count from the middle of the frame's upper edge.
  void addHead(Node& head) {
    head.add(make<Sprite>("scout_title.png"), 0, -27);
    head.add(make<Label>(texts::store("scouttip1"), 22.0f, Size{402, 0}), -280, -107)->setAnchor(0, 0.5f);
    // Groups the picture and the discount tag, so that one call shows or hides both.
    drawn_ = head.add(make<Node>());
    drawn_->add(make<Sprite>("scout_text1.png"), 275, -82)->setAnchor(1, 0.5f);
    auto* tag = drawn_->add(make<Sprite>("discount_tag_bkg.png"), 285, -126);
    tag->setAnchor(1, 0.5f);
    discountTag_ = tag->add(make<ImageView>(), tag->size().middle() + Vec{0, 4});
    draw_ = head.add(GmControl::createButton("scout_btn1_1t.png", "scout_btn1_2t.png",
                                             {this, &StoreScoutPanel::disCountBtnCallback}),
                     229, -107);
    draw_->setName("draw discount");
    timer_ = head.add(make<DownCountLabel>(texts::activity("downCount4"), 18.0f, colors::white, Color{0, 255, 0},
                                           DownCountLabel::From::Right),
                      285, -160);
    // Running out first empties the shop, and the request for new offers is a separate step after
    // it.
    timer_->onRunOut({this, &StoreScoutPanel::endOffers});
    timer_->thenAsk({this, &StoreScoutPanel::timerEndCb});
  }

  void updateInfoPanel(const StoreScoutModel& model) {
    discount_ = model.getDiscount();
    offers_ = model.goodsDic;
    // The list doubles as the sign that the panel exists. The lines below use its nodes, so it
    // must be created first.
    if (!list_) createInfoPanel();
    drawn_->setVisible(discount_ > 0);
    // A discount of 7 loads discount_img_tag7.png. With 0 the tag is hidden and nothing is loaded.
    if (discount_ > 0) discountTag_->load(formatted("discount_img_tag%d.png", discount_));
    // Exactly one of the draw button and the discount tag is visible.
    draw_->setVisible(discount_ < 1);
    showOffers();
  }
  // Rounds up to whole rows: 7 offers give (7 + 2) / 3 = 3 rows, and none give 0.
  void showOffers() { list_->setRows(static_cast<size_t>((offers_.count() + kAcross - 1) / kAcross), 286); }

  void endOffers() {
    offers_.clear();
    // A confirmation that is still open then finds no offer and buys nothing. The offer in
    // ordered_ is left alone, because its request is already on the way.
    chosen_ = {};
    showOffers();
  }

  void timerEndCb() {
    notifications::post("updateStorelayer");
    // The store refreshes only pages of the ShopPage class after that notification, so this page
    // asks for itself.
    requestInfo();
  }

  void fillRow(Node& row, size_t index) {
    // The offers are keyed by place from 0, so row 1 takes 3, 4 and 5, at x 100, 284 and 468. A
    // place without an offer stays blank.
    const int first = static_cast<int>(index) * kAcross;
    for (int column = 0; column < kAcross; ++column)
      if (ScoutGoodsVo* offer = offers_.at(first + column))
        row.add(discount_ > 0 ? scoutOffer(Ref(offer), {this, &StoreScoutPanel::goumaiCallback}) : hiddenScoutOffer(),
                static_cast<float>(100 + 184 * column), 143);
    // The line separates rows, so the last one has none: with 7 offers it stands under the first
    // two.
    if (first + kAcross < offers_.count()) row.add(make<Sprite>("scout_line2.png"), 284, 2);
  }

  void goumaiCallback(Control* button) {
    auto& offer = *as<ScoutGoodsVo>(button->userObject());
    const int price = offer.getDiscountPrice();
    // The balance is checked against the discounted price before the question is asked, and a
    // shortage ends the purchase here.
    if (offer.getPriceType() == ScoutGoodsVo::kCoins && !affordsCoins(price, OutOfMoneyPop::Training)) return;
    if (offer.getPriceType() == ScoutGoodsVo::kDiamonds && !affordsDiamonds(price, OutOfMoneyPop::Elsewhere)) return;
    chosen_ = Ref(&offer);
    CommonPop::ask(texts::store("confirmbuy"), {"quding001", {this, &StoreScoutPanel::requestBuyItem}});
  }

  void requestBuyItem() {
    // The offers may have run out while the question was open.
    if (!chosen_) return void(CommonTip::show("已经截止了"));
    if (model_.ask(this, &StoreScoutPanel::buyItemCb, &StoreScoutModel::buyItem, chosen_->getGoodsId()))
      ordered_ = std::move(chosen_);
  }

  void buyItemCb() {
    // The status is set locally and the rows are rebuilt from it, which turns the card into a sold
    // one without a reload.
    ordered_->setBuyStatus(1);
    showOffers();
    // Every item of the offer is booked, while only the first is shown in the window below.
    for (auto [place, goods] : ordered_->propDic)
      PropertyUtil::updateProperty(goods.getGoodsType(), goods.getGoodsId(), goods.getGoodsNum());
    // An offer without a first item has nothing to show, so the shop is loaded again at once.
    if (GoodsExVo* first = ordered_->propDic.at(0))
      Pop::show<StoreScoutPropPop>(Ref(first));
    else
      requestInfo();
  }

  // 0 means not drawn yet: the cards stay face down and the draw button is shown.
  int discount_ = 0;
  Dictionary<ScoutGoodsVo> offers_;
  Ref<ScoutGoodsVo> chosen_, ordered_;  // the offer that the player must confirm, and the one in the open request

  // Created when the first response arrives:
  MixedRowList* list_ = nullptr;
  Node* drawn_ = nullptr;
  ImageView* discountTag_ = nullptr;
  ControlButton* draw_ = nullptr;
  DownCountLabel* timer_ = nullptr;
  Pending<StoreScoutModel> model_;
};

const Door scoutShopDoor{"StoreScoutPanel", [](int) { return make<StoreScoutPanel>(); }};

}  // namespace
