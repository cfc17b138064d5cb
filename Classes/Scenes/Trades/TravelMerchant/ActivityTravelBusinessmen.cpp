// The travelling merchant. He takes a piece of equipment and some of his own coins, and gives other goods.
#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Tabs.h"
#include "Model/Trades/TravelMerchant/ActivityTravelBusinessmenModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Cards/EquipRow.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Equipment/Equip/EquipListLayer.h"
#include "Util/Team/UserData.h"
#include "engine/ui/layout.h"

namespace {

using Trade = ActivityTravelBusinessmenVo;

constexpr Size kTradeRow{490, 85};

// An id of 0 or less stands for no goods. The empty list then shows nothing in the row, and
// nothing is spent or gained for it.
GoodsList tradedGoods(int type, int id, int count) { return id > 0 ? make<GoodsExVo>(type, id, count) : GoodsList(); }

// init() builds the page with zeros, and onEnterCb() fills it from the answer to requestInfo().
// For a trade, a tap on a slot opens the equipment list, itemSelectCallback() puts the chosen
// piece into the trade, and the rebuilt row may then offer the button that sends the request.
// onExchangeCb() books the result. The trades in trades_ hold the state, and the rows are redrawn
// from them after each change.
class ActivityTravelBusinessmen : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    addGround("lxsr_bg.jpg");
    addPage();
    addFoot();
    return true;
  }

 private:
  void addPage() {
    constexpr float kAboveBar = 30;
    auto* scroll = add(make<ScrollView>(), 0, bottom() + kAboveBar);
    scroll->setBounces(false);
    root_ = scroll->add(loadLayout("TravelBusinessmen_1.json"), width() / 2, 0);
    root_->setAnchor(0.5f, 0);
    // With 770 units of room and a page 700 high, 70 are spare: the scroll view shrinks to 700 and
    // moves up by 70, so the page meets the upper edge. A page 900 high leaves nothing spare, and
    // it scrolls within the 770.
    const float room = top() - bottom() - kAboveBar, spare = std::max(room - root_->height(), 0.0f);
    scroll->setSize({width(), room - spare});
    scroll->setY(bottom() + kAboveBar + spare);
    scroll->setInnerSize({width(), root_->height()});
    scroll->scrollToTop();
    timer_ = root_->get("img_mask")->addNode(make<CommonTimer>());
    timer_->setName("countdown");
    timer_->setColor(colors::yellow);
    timer_->setCustomFormat(texts::activity("huodongtime"), CommonTimer::Days);
    timer_->onEnd({this, &ActivityTravelBusinessmen::timerCb});
    addText<TextView>(*root_, texts::activity("lxsr_text1"), {320, 790}, {.anchor = 0.5f});
    addLines("lxsr_text2", {410, 720}, 20, 288)->setAnchor(0.5f, 1);
    addLines("lxsr_text3", {120, 90}, 18, 420)->setAnchor(0, 1);
  }
  TextView* addLines(const char* key, Vec place, float size, float across) {
    auto* text = root_->add(make<TextView>(texts::activity(key), size), place);
    // Only the width is fixed, so long texts wrap and take the height they need.
    text->setArea({across, 0});
    return text;
  }

  void addFoot() {
    addBarStrip(*this);
    coins_ = add(make<LabelCoin>(texts::activity("lxsr_coin", 0), 20.0f, Currency::AnniversaryBadge), 10, barLineY());
    coins_->setName("coins");
    coins_->setColor(colors::yellow);
    travellers_ = addText(*this, texts::activity("lxsr_count", 0), {630, barLineY()}, {.anchor = 1});
    addBarButton("qianwang", {this, &ActivityTravelBusinessmen::goToMatches});
    auto* shop = add(GmControl::createImageButton("btn_text_znqsc.png", {this, &ActivityTravelBusinessmen::openShop}),
                     inBar(560), 2);
    shop->setName("shop");
  }
  void goToMatches() { goToTab(tab::kMatches); }
  void openShop() { openScreen("FourYearStoreLayer"); }

  void requestInfo() override {
    model_.ask(this, &ActivityTravelBusinessmen::onEnterCb, &ActivityTravelBusinessmenModel::enter, activityId());
  }
  void onEnterCb(ActivityTravelBusinessmenModel& model) {
    noteLoaded();
    propNum_ = model.getPropNum();
    trades_ = model.exchangeDic;
    // The old choice belongs to the previous set of trades. A selection that arrives after this
    // finds picked_ empty and is ignored.
    picked_ = {};
    timer_->setVisible(true);
    timer_->setLeftTime(model.getRemainTime());
    travellers_->setText(texts::activity("lxsr_count", model.getTravelerCount()));
    Widget* strip = root_->get("img_award");
    // Each answer fills the strip anew, so without this the goods of a second answer would lie on
    // top of the first.
    strip->removeAll();
    showGoods(*strip, model.awardArray, {.first = {80, 0}, .width = 82, .step = 110, .across = 4, .origin = "2"});
    showTrades();
  }
  // Hides the countdown and nothing more. The trades stay as they are, and no new request is made
  // here.
  void timerCb() { timer_->setVisible(false); }

  // ---- the trades

  void showTrades() {
    coins_->setText(texts::activity("lxsr_coin", propNum_));
    auto* list = root_->get<ListView>("listView");
    list->removeAll();
    for (auto [id, trade] : trades_)
      createExchangePanel(*list->append(make<Panel>(kTradeRow.width, kTradeRow.height)), trade);
  }

  // A row reads like a sum: the piece at 79, a plus sign, the price at 192, an equals sign, the
  // prize at 314, and then the button or its picture.
  void createExchangePanel(Widget& row, Trade& trade) {
    constexpr float kSmall = 0.7f, kMiddle = 43;
    auto* slot = row.add(make<ImageView>("propertybkg000.png"), 79, kMiddle);
    slot->setName(formatted("piece %d", trade.getId()));
    slot->setScale(kSmall);
    // The slot carries its trade, because the tap callback receives nothing but the widget.
    slot->setUserObject(Ref<Object>(&trade));
    slot->add(make<ImageView>("add.png"), 0, 0);
    slot->onTap(this, &ActivityTravelBusinessmen::itemTouchCallback);
    // Until a piece is chosen, or if the user no longer has it, the slot shows just the plus
    // picture.
    if (const EquipmentInstanceVo* piece = user().equipmentDic.at(trade.getEquipId())) {
      auto* item = row.addNode(make<EquipSmallItem>(), 79, kMiddle);
      item->setConfigData(equipItemOf(*piece), true);
      item->setScale(kSmall);
    }
    for (const auto& [goods, x] : {std::pair{priceOf(trade), 192.0f}, std::pair{prizeOf(trade), 314.0f}}) {
      auto* place = row.add(make<Widget>(), x, kMiddle);
      place->setScale(kSmall);
      showGoods(*place, goods, {.width = 0, .origin = "2"});
    }
    row.add(make<ImageView>("model_add.png"), 136, kMiddle);
    row.add(make<ImageView>("model_deng.png"), 252, kMiddle);
    addButton(row, trade, {418, kMiddle});
  }
  static GoodsList priceOf(const Trade& trade) {
    return tradedGoods(trade.getType2(), trade.getPropId2(), trade.getPropNum2());
  }
  static GoodsList prizeOf(const Trade& trade) {
    return tradedGoods(trade.getType3(), trade.getPropId3(), trade.getPropNum3());
  }

  // A live button needs an open trade, a chosen piece and enough coins. With a price of 50 and 40
  // coins, the row gets the plain picture even if a piece has been chosen. A status outside the
  // range from Closed to Done leaves the place empty.
  void addButton(Widget& row, Trade& trade, Vec place) {
    constexpr float kScale = 0.68f;
    const int status = trade.getExchangeStatus();
    if (status < Trade::Closed || status > Trade::Done) return;
    if (status == Trade::Open && trade.getEquipId() > 0 && propNum_ >= trade.getPropNum2()) {
      auto* button = row.add(make<Button>("duihuan003_5t.png", "duihuan003_6t.png", "duihuan003_4t.png"), place);
      button->setName(formatted("trade %d", trade.getId()));
      button->setScale(kScale);
      button->setUserObject(Ref<Object>(&trade));
      button->onTap(this, &ActivityTravelBusinessmen::exchangeBtnCallback);
      return;
    }
    row.add(make<ImageView>(status == Trade::Done ? "duihuan003_3t.png" : "duihuan003_4t.png"), place)
        ->setScale(kScale);
  }

  // ---- the piece that the merchant gets

  void itemTouchCallback(Widget* slot) {
    // The equipment list hands back a piece without its trade, so the trade has to be remembered
    // here.
    picked_ = Ref(as<Trade>(slot->userObject()));
    keepOnReturn();
    const auto list = make<EquipListLayer>();
    list->setBusinessmenId(picked_->getEquipId(), picked_->getPropId1());
    list->chooseOne({this, &ActivityTravelBusinessmen::itemSelectCallback});
  }
  void itemSelectCallback(const Ref<ConfigEquipItem>& piece) {
    // Without a piece, or after a reload has cleared picked_, the rows stay unchanged.
    if (!piece || !picked_) return;
    // The choice is noted in the trade alone. Nothing is sent until the button is tapped, and
    // another piece can still replace this one.
    picked_->setEquipId(piece->equipVo.getId());
    showTrades();
  }

  void exchangeBtnCallback(Widget* button) {
    auto* trade = as<Trade>(button->userObject());
    // One local copy serves the check, the request and sentPiece_, so all three mean the same
    // piece.
    const long long piece = trade->getEquipId();
    if (piece <= 0 || !model_.ask(this, &ActivityTravelBusinessmen::onExchangeCb,
                                  &ActivityTravelBusinessmenModel::exchange, activityId(), trade->getId(), piece))
      return;
    // Stored only if ask() returns true, so a tap that sends nothing leaves the record of the
    // earlier request untouched.
    sent_ = Ref(trade);
    sentPiece_ = piece;
  }
  // Only one trade a day is possible, so all trades are closed now.
  void onExchangeCb(ActivityTravelBusinessmenModel& model) {
    propNum_ = model.getPropNum();
    // Uses sentPiece_ and not the piece now in the trade, because the user may have put another
    // one into the slot while the request was open.
    user().equipmentDic.remove(sentPiece_);
    user().setEquiptSyncFlag(1);
    // The price and the prize are booked here from the trade that was sent, while the number of
    // coins for the label comes from the answer.
    spendGoods(priceOf(*sent_));
    gainGoods(prizeOf(*sent_));
    CommonTip::show(texts::activity("commonexchangesuccess"));
    for (auto [id, trade] : trades_) {
      // Clears the chosen pieces as well, so that the piece just given away does not stay in a
      // slot. The status Done then makes addButton() draw the finished picture in each row.
      trade.setEquipId(0);
      trade.setExchangeStatus(Trade::Done);
    }
    showTrades();
  }

  Dictionary<Trade> trades_;
  Ref<Trade> picked_, sent_;  // the trade whose piece is being chosen, and the trade in the open request
  // Id of the piece in the open request.
  long long sentPiece_ = 0;
  // The user's coins as of the last answer, against which addButton() compares each price.
  int propNum_ = 0;
  Widget* root_ = nullptr;
  CommonTimer* timer_ = nullptr;
  LabelCoin* coins_ = nullptr;
  Label* travellers_ = nullptr;
  Pending<ActivityTravelBusinessmenModel> model_;
};

const Door merchantDoor{"ActivityTravelBusinessmen", [](int id) { return make<ActivityTravelBusinessmen>(id); }};

}  // namespace
