// The legend's merchant. He takes equipment, pieces and items at six places, and the score for them brings awards.
#include <algorithm>
#include <array>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/TouchLevel.h"
#include "Data/Items/Equipment.h"
#include "Data/Names/Goods.h"
#include "Model/Readers/Balances.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/RoundPages.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Trades/LegendMerchant/LegendMerchantTradePop.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"

namespace {

// The server's answer lands in info_, from which the six places and the award pages are drawn. A
// tap on a place sets selectIndex_, and the trade button opens a pop for that place. The pop
// reports back through three callbacks: trade, show again or closed. A trade is sent with a copy
// of its data in sent_, and tradeCb uses that copy to take the goods from the club before it
// redraws the page.
class LegendMerchantLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    constexpr int kMerchantRule = 104;
    addGround("lm_bg.jpg");
    addBarButton("jiaoyi", {this, &LegendMerchantLayer::tradeBtCallback});
    add(CommonRulePop::button(kMerchantRule), inBar(560), 2);
    root_ = add(loadLayout("LegendMerchant.json"), width() / 2, top());
    root_->setAnchor(0.5f, 1);
    caption_ = root_->get<TextView>("lab_time_desc");
    timer_ = addLeftTimer(*root_, behind(*caption_, 1));
    addAwards();
    for (int place = 1; place <= kPlaces; ++place) addPlaceButton(place);
    addBarStrip(*this);
    diamonds_ = add(make<BalanceLabel>(texts::activity("lr_diamond"), 20.0f, Currency::Diamond), 10, barLineY());
    diamonds_->setName("diamonds");
    diamonds_->setColor(colors::white);
    // Stays hidden until takeInfo has stored the first balance from the server.
    diamonds_->setVisible(false);
    score_ = addText(*this, "", {width() - 10, barLineY()}, {.anchor = 1});
    score_->setName("score");
    return true;
  }

  void opened() override { popOpen_ = false; }

 private:
  static constexpr int kPlaces = 6;
  // Describes one trade. trade_ is filled when the pop opens, and sent_ is its copy for the
  // request that is under way.
  struct Trade {
    int goodsId = 0, propType = 0;
    std::string eqId;  // "": paid with diamonds
  };

  ImageView* boardOf(int place) const { return root_->get<ImageView>(formatted("img_item%d", place)); }
  // Places count from 1, the array from 0. Returns null for a number outside 1 to 6 and for a
  // place that has had no data yet.
  LRGoodsVo* wantedAt(int place) const {
    return place >= 1 && place <= kPlaces ? wanted_[static_cast<size_t>(place - 1)].get() : nullptr;
  }

  void addPlaceButton(int place) {
    const int column = (place - 1) % 3, line = (place - 1) / 3;
    auto* button =
        root_->addNode(GmControl::createImageScanle9Button("EMPTY.png", {100, 130}, touchlevel::kFront),
                       154 + 166 * static_cast<float>(column), 469 - 147 * static_cast<float>(line), 1, 200 + place);
    button->setName(formatted("place %d", place));
    button->onTap(this, &LegendMerchantLayer::itemBtnCallback);
    buttons_[static_cast<size_t>(place - 1)] = button;
  }

  void addAwards() {
    awardPageView_ = root_->get<PageView>("pageView");
    awardPageView_->onTurn(this, &LegendMerchantLayer::pageScrollCallback);
    for (const bool forward : {false, true}) {
      auto* arrow = root_->addNode(
          GmControl::createButton("abus_arrow1.png", "abus_arrow2.png", {this, &LegendMerchantLayer::arrowBtnCb}),
          forward ? 589 : 55, 84, 2, forward ? kNext : kBack);
      // Both arrows use the same pictures; the one that goes back is mirrored.
      if (!forward) arrow->setScale(-1, 1);
      arrow->setName(forward ? "next award" : "award before");
    }
  }

  // ---- data from the server

  void requestInfo() override {
    model_.ask(this, &LegendMerchantLayer::enterCb, &LegendMerchantModel::getMainInfo, activityId());
  }

  void enterCb(LegendMerchantModel& model) {
    takeInfo(model);
    // Balance, countdown and score are already up to date here. The places and awards are left
    // alone, so the goods behind an open pop stay the ones it was opened with.
    if (popOpen_) return;
    udpateItemPro();
    udpatePageView();
  }

  void takeInfo(LegendMerchantModel& model) {
    info_ = model.merchantVo;
    storeDiamonds(info_->getDiamond());
    showCountdown(*caption_, *timer_, info_->getCountDown());
    diamonds_->setVisible(true);
    score_->setText(texts::activity("lr_score", info_->getScore()));
  }

  // ---- the places

  void udpateItemPro() {
    int place = 0;
    for (auto [key, wanted] : info_->goodsDic) {
      // Places follow the order of the dictionary, and entries after the sixth are ignored.
      if (++place > kPlaces) break;
      wanted_[static_cast<size_t>(place - 1)] = Ref(&wanted);
      showPlace(place, wanted);
      // Picks the first open place, but only while none is selected, so a refresh does not move
      // the player's choice.
      if (selectIndex_ == 0 && wanted.getStatus() == LRGoodsVo::Open) selectIndex_ = place;
    }
    // Has to follow the loop, which may have just set the selection.
    showSelected();
  }

  void showPlace(int place, const LRGoodsVo& wanted) {
    ImageView& board = *boardOf(place);
    showIcon(board, wanted);
    auto* progress = board.get<TextView>("lab_per");
    progress->setText(formatted("%d/%d", wanted.getCostNum(), wanted.getLimitNum()));
    // White while something is missing, as in 3/5, and green from 5/5 on.
    progress->setColor(wanted.getCostNum() < wanted.getLimitNum() ? colors::white : colors::green);
    board.get("lab_successful")->setVisible(wanted.getStatus() == LRGoodsVo::Complete);
  }

  static void showIcon(ImageView& board, const LRGoodsVo& wanted) {
    constexpr int kKitPicture = 9007, kCategoryPictures = 9000;
    const int kind = wanted.getPropType();
    // A type other than 0 on a kit or a piece of equipment means any one of a kind. There is no
    // single thing to show then, so a general picture is loaded: category 3 gives lm_9003.png, a
    // kit lm_9007.png.
    const bool ofAKind = wanted.getType() != 0 && (kind == goods::kKit || kind == goods::kEquipment);
    auto* icon = board.get<ImageView>("img_icon");
    icon->setVisible(ofAKind);
    if (ofAKind)
      icon->load(formatted("lm_%d.png", kind == goods::kKit ? kKitPicture : kCategoryPictures + wanted.getCategory()));
    GoodsList shown;
    if (kind == goods::kEquipment && !ofAKind)
      shown.push_back(pieceOf(*wanted.prop));
    else if (!ofAKind && (kind == goods::kKit || kind == goods::kItem || kind == goods::kPlayerDebris ||
                          kind == goods::kEquipmentDebris))
      shown.push_back(wanted.prop);
    // The icon answers taps only at an open place, and not for equipment.
    const bool tells = kind != goods::kEquipment && wanted.getStatus() == LRGoodsVo::Open;
    for (TapItem* item : showGoods(board, shown, {.first = {0, 12}, .width = 0, .tappable = tells, .origin = "2"}))
      item->setScale(0.7f);
  }

  // Returns the wanted piece of equipment. The merchant's data has the number of its icon.
  static Ref<GoodsVo> pieceOf(const GoodsVo& wanted) {
    EquipmentInstanceVo piece;
    // Turns the icon number into a piece, because the goods built below need its eid.
    Equipment::getInstance()->getEquipInfoByIcon(wanted.getGoodsId(), piece);
    return make<GoodsVo>(goods::kEquipment, piece.getEid());
  }

  void showSelected() {
    for (int place = 1; place <= kPlaces; ++place) {
      boardOf(place)->load(place == selectIndex_ ? "lm_item_bg2.png" : "lm_item_bg1.png");
      // The selected place cannot be tapped again. With no selection the first condition fails for
      // each place, so the whole row of buttons is off.
      buttons_[static_cast<size_t>(place - 1)]->setEnabled(selectIndex_ > 0 && place != selectIndex_);
    }
  }

  void itemBtnCallback(Control* button) {
    const int place = button->tag() - 200;
    const LRGoodsVo* wanted = wantedAt(place);
    // A completed place, or one without data, leaves the selection as it is.
    if (!wanted || wanted->getStatus() == LRGoodsVo::Complete) return;
    selectIndex_ = place;
    showSelected();
  }

  // ---- the awards turn endlessly: a copy of the last one comes before the first, and one of the first after the last

  void udpatePageView() {
    std::vector<const LRAwardVo*> awards;
    for (auto [key, award] : info_->awardsDic) awards.push_back(&award);
    const int count = static_cast<int>(awards.size());
    awardPageView_->stopScrolling();
    awardPageView_->removeAll();
    // One award or none has nothing to turn to, so no copies are made. Without an award an empty
    // page is still added, which gives the jump a target.
    if (count <= 1) {
      addOnePage(awards.empty() ? nullptr : awards.front());
      return awardPageView_->jumpToPage(0);
    }
    // With 3 awards, pages 0 to 4 show the awards 2, 0, 1, 2, 0, counted from 0. The real ones are
    // therefore pages 1 to 3.
    for (int page = 0; page <= count + 1; ++page) addOnePage(awards[static_cast<size_t>((page + count - 1) % count)]);
    // 0 means that no page has been settled yet. The first award with status 0 is opened then, or
    // the last award if there is none; the + 1 steps over the copy in front.
    if (pageIndex_ <= 0) {
      const auto open = std::ranges::find_if(awards, [](const auto* award) { return award->getStatus() == 0; });
      pageIndex_ = open == awards.end() ? count : static_cast<int>(open - awards.begin()) + 1;
    }
    // A new answer can have fewer awards than the page index from before, hence the limit.
    awardPageView_->jumpToPage(std::min(pageIndex_, count));
  }

  void addOnePage(const LRAwardVo* award) {
    constexpr Color kOrange{255, 165, 0};
    const auto page = make<Panel>(440.0f, 180.0f);
    awardPageView_->addPage(page);
    if (!award) return;
    addText<TextView>(*page, award->getStatus() == 1 ? texts::activity("lr_get_award") : award->getDesc(), {220, 30},
                      {.color = kOrange, .anchor = 0.5f});
    showGoods(*page, award->awardPropDic,
              {.first = {220, 100}, .width = 70, .step = 110, .centred = true, .origin = "2"});
  }

  void pageScrollCallback() {
    // A result of 0 from turnedTo changes nothing.
    if (const int page = turnedTo(*awardPageView_)) arrowPage_ = pageIndex_ = page;
  }

  void arrowBtnCb(Control* arrow) {
    // Counts from the arrow's own target, not from pageIndex_, which waits for the page to turn,
    // so quick taps add up. The inner max keeps the upper limit from falling below 0 when there
    // are no pages, as clamp needs its limits in order.
    arrowPage_ = std::clamp(arrowPage_ + (arrow->tag() == kNext ? 1 : -1), 0, std::max(awardPageView_->count() - 1, 0));
    awardPageView_->scrollToPage(arrowPage_);
  }

  // ---- the trade

  void tradeBtCallback() {
    if (timer_->leftTime() <= 0) return void(CommonTip::show(texts::activity("facupend")));
    // selectIndex_ is 0 when udpateItemPro has found no open place.
    if (selectIndex_ <= 0) return void(CommonTip::show(texts::activity("lr_finish")));
    LRGoodsVo* wanted = wantedAt(selectIndex_);
    if (!wanted) return;
    trade_ = {wanted->getGoodsId(), wanted->getPropType(), ""};
    const LegendMerchantTradePop::Page page{.trade = {this, &LegendMerchantLayer::tradeAward},
                                            .showAgain = {this, &LegendMerchantLayer::tradeBtCallback},
                                            .closed = {this, &LegendMerchantLayer::closeTradePopCb}};
    // The mark is set only if a pop really came up; otherwise later answers would not redraw the
    // page.
    popOpen_ = Pop::over(parent(), make<LegendMerchantTradePop>(Ref(wanted), page), 200) != nullptr;
  }

  void closeTradePopCb() { popOpen_ = false; }

  // Takes the text from the pop, which is either the id of the chosen goods or kDiamonds. The
  // latter becomes an empty eqId.
  void tradeAward(const std::string& chosen) {
    popOpen_ = false;
    // A second trade is dropped while one is pending, so sent_ keeps matching the answer that
    // tradeCb will get.
    if (model_.waiting()) return;
    const bool paid = chosen == LegendMerchantTradePop::kDiamonds;
    sent_ = trade_;
    sent_.eqId = paid ? "" : chosen;
    model_.ask(this, &LegendMerchantLayer::tradeCb, &LegendMerchantModel::getTrade, activityId(), sent_.goodsId,
               paid ? LegendMerchantModel::Diamonds : LegendMerchantModel::Goods, sent_.eqId);
  }

  void tradeCb(LegendMerchantModel& model) {
    takeGiven(model);
    takeInfo(model);
    // Both go back to 0 before the redraw, so that it selects the next open place and award
    // instead of keeping the old ones.
    selectIndex_ = pageIndex_ = 0;
    udpateItemPro();
    udpatePageView();
    CommonTip::show(texts::activity("lr_trade_succeed"));
  }

  // Removes what the merchant has taken. If the player did not choose the piece, the server has taken any that fits, so
  // the club's list has to be loaded again.
  void takeGiven(LegendMerchantModel& model) {
    // For items the answer itself lists what was taken.
    if (sent_.propType == goods::kItem) return spendGoods(model.tradePropDic);
    if (sent_.propType == goods::kEquipment) {
      // Paid with diamonds, so no piece leaves the club.
      if (sent_.eqId.empty()) return;
      user().equipmentDic.remove(toLong(sent_.eqId));
    }
    PropertyUtil::updatePropertyDecrease(sent_.propType, 0, 0);
  }

  // Tags by which arrowBtnCb tells the two arrows apart.
  enum ArrowTag { kBack = 101, kNext = 102 };

  Ref<LegendRerchantVo> info_ = make<LegendRerchantVo>();
  std::array<Ref<LRGoodsVo>, kPlaces> wanted_;
  std::array<ControlButton*, kPlaces> buttons_{};
  Widget* root_ = nullptr;
  TextView* caption_ = nullptr;
  CommonTimer* timer_ = nullptr;
  LabelCoin* diamonds_ = nullptr;
  Label* score_ = nullptr;
  PageView* awardPageView_ = nullptr;
  Trade trade_, sent_;
  bool popOpen_ = false;  // while the pop is open, the page behind it does not change
  // selectIndex_ runs from 1 to 6, pageIndex_ is the page shown and arrowPage_ the one the arrows
  // head for. In the first two, 0 means not set.
  int selectIndex_ = 0, pageIndex_ = 0, arrowPage_ = 0;
  Pending<LegendMerchantModel> model_;
};

const Door legendMerchantDoor{"LegendMerchantLayer", [](int id) { return make<LegendMerchantLayer>(id); }};

}  // namespace
