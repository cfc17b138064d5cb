/*
 * Offers one place's trade, either for goods or for diamonds. init shows the wanted thing as a
 * fixed icon, or a button that opens a list if the player has to choose. The pick arrives in
 * selectKit or selectEquipment, which store its id and number for submitBtnCallback. The decision
 * goes to the page behind through the callbacks in page_, in some cases after a second question,
 * and this pop closes.
 */
#include "Scenes/Trades/LegendMerchant/LegendMerchantTradePop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Names/Goods.h"
#include "Scenes/Cards/Card/CardRules.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Goods/GoodsItems.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Equipment/Equip/EquipListLayer.h"
#include "Util/Team/UserData.h"

namespace {

// The fixed icon, the choose button and the chosen thing share this spot.
constexpr Vec kTradedThing{0, 42};
// Lets showChosen find the former pick and remove it.
constexpr int kTradedTag = 203;

}  // namespace

bool LegendMerchantTradePop::choosesKit() const {
  return place_->getPropType() == goods::kKit && place_->getType() == 1;
}
bool LegendMerchantTradePop::wantsEquipment() const { return place_->getPropType() == goods::kEquipment; }

bool LegendMerchantTradePop::init() {
  if (!setUp({.board = ""})) return false;
  auto* board = addLayout("TradePop.json")->get<ImageView>("img_bg");
  board->load("commonpop.png");
  bgImg_ = board;
  bgImg_->get<Button>("btn_submit")->onTap(this, &LegendMerchantTradePop::submitBtnCallback);
  bgImg_->get<Button>("btn_diamond_submit")->onTap(this, &LegendMerchantTradePop::diamondBtnCallback);
  bgImg_->get<Button>("btn_close")->onTap(this, &LegendMerchantTradePop::closeBtnCallback);
  if (choosesKit() || wantsEquipment())
    addChooser();
  else
    for (TapItem* icon : showGoods(*bgImg_, place_->prop, {.first = kTradedThing, .width = 0, .tappable = false}))
      icon->setScale(0.7f);
  // For equipment the number counts the club's pieces that would fit; for other goods it comes
  // with the place.
  showName(place_->getDesc(), wantsEquipment() ? getInitStatEquipNum() : place_->getNum());
  showScore(place_->missing());
  bgImg_->get<TextView>("lab_cost")->setText("");
  auto* price = bgImg_->addNode(
      make<LabelCoin>(std::to_string(place_->missing() * place_->getDiamond()), 20.0f, Currency::Diamond), 0, -121);
  // The width depends on the digits of the price, so the label is moved by half of it once it
  // exists.
  price->setX(-price->width() / 2);
  price->setName("price");
  price->setColor(colors::white);
  return true;
}

void LegendMerchantTradePop::addChooser() {
  constexpr float kWidth = 70;
  auto* button = bgImg_->addNode(GmControl::createButton("propertybkg000.png", "propertybkg000.png",
                                                         {this, &LegendMerchantTradePop::itemTouchCallback}),
                                 kTradedThing.x, kTradedThing.y);
  button->setName("choose");
  button->setTouchPriority(buttonPriority());
  // Brings the picture to a width of 70 whatever its own size; one 140 wide is halved.
  button->setScale(kWidth / button->width());
  bgImg_->add(make<ImageView>("add.png"), kTradedThing)->setScale(0.9f);
}

void LegendMerchantTradePop::showName(const std::string& name, int count) {
  bgImg_->get<TextView>("lab_name")->setText(texts::activity("lr_trade_name", name, count, place_->missing()));
}

std::string LegendMerchantTradePop::scoreText(long long count) const {
  return texts::activity("lr_get_score", count * place_->getScore());
}

void LegendMerchantTradePop::showScore(long long count) { bgImg_->get<TextView>("lab_get")->setText(scoreText(count)); }

// A piece counts if it may be sold and has the category and the initial stars that the place
// wants. The condition adds 1 or 0 for each piece.
int LegendMerchantTradePop::getInitStatEquipNum() const {
  int count = 0;
  for (auto [id, piece] : user().equipmentDic)
    count += cardRules::isForSale(piece) && piece.getInitStar() == place_->getStar() &&
             piece.getCategory() == place_->getCategory();
  return count;
}

// ---- the choice

void LegendMerchantTradePop::itemTouchCallback() {
  if (choosesKit()) {
    const auto list = make<ClothDebrisListLayer>();
    list->setClothId(static_cast<int>(chosenId_));
    list->onPick({this, &LegendMerchantTradePop::selectKit});
    return LayerController::getInstance()->pushSubLayer(list);
  }
  const auto list = make<EquipListLayer>();
  // The former choice goes along. The goods id is passed only for type 0, where one particular
  // thing is wanted; otherwise the list gets 0.
  list->setLegendMerChannt(chosenId_, place_->getCategory(), place_->getStar(),
                           place_->getType() == 0 ? place_->prop->getGoodsId() : 0);
  list->chooseOne({this, &LegendMerchantTradePop::selectEquipment});
}

void LegendMerchantTradePop::selectKit(Object* picked) {
  const auto* kit = as<ConfigClothDebrisItem>(picked);
  // A pick that is not a kit's debris is ignored, and the former choice stays.
  if (!kit) return;
  const auto shown = make<ConfigClothItem>();
  shown->clothVo = kit->clothVo;
  shown->setClothNum(kit->getCurNum());
  const auto item = make<ClothSmallItem>();
  item->setConfigData(shown);
  showChosen(item);
  chosenId_ = kit->getDebrisId();
  haveNum_ = kit->getCurNum();
  showName(kit->clothVo.getDebrisName() + texts::reinforce("suipian"), haveNum_);
  // Score is promised only for what is still missing: with 5 missing, 3 in hand count as 3 and 8
  // count as 5.
  showScore(std::min<long long>(haveNum_, place_->missing()));
}

void LegendMerchantTradePop::selectEquipment(const Ref<ConfigEquipItem>& piece) {
  const auto item = make<EquipSmallItem>();
  item->setConfigData(piece, true);
  showChosen(item);
  chosenId_ = piece->equipVo.getId();
  // One piece is handed over at a time, so the score is for one, however many are missing.
  haveNum_ = 1;
  showScore(1);
}

void LegendMerchantTradePop::showChosen(const Ref<TapItem>& item) {
  if (Node* before = bgImg_->child(kTradedTag)) before->remove();
  bgImg_->addNode(item, kTradedThing.x, kTradedThing.y, 1, kTradedTag)->setScale(0.7f);
}

// ---- the decision

void LegendMerchantTradePop::submitBtnCallback() {
  const std::string chosen = std::to_string(chosenId_);
  const auto trade = [&] {
    close();
    page_.trade(chosen);
  };
  // Type 1 needs an explicit choice and is then traded at once, even if the number falls short.
  if (place_->getType() == 1) {
    if (chosenId_ == 0) return void(CommonTip::show(texts::activity("lr_select_tip")));
    return trade();
  }
  if (haveNum_ <= 0) return void(CommonTip::show(texts::activity("lr_no_goods")));
  // With 5 missing, having 5 or more trades at once. Having 2 leads to a question first; agreeing
  // trades, and declining calls showAgain, which opens this pop anew. Equipment skips the
  // question.
  if (haveNum_ >= place_->missing() || wantsEquipment()) return trade();
  CsCommonPop::show("", texts::activity("lr_trade_totle"), {page_.trade, chosen}, page_.showAgain);
  close();
}

void LegendMerchantTradePop::diamondBtnCallback() {
  if (day_ != serverDay()) {  // on a new day more goods may be missing
    CommonTip::show("新的一天开始了，请重新确认");
    return closeBtnCallback();
  }
  // The same product as the price on the label: 3 missing at 20 diamonds each cost 60.
  const long long cost = place_->missing() * place_->getDiamond();
  // If the player declines the question or cannot pay, the page is told that the pop is closed, so
  // that it redraws on later answers again.
  if (affordsDiamonds(cost, OutOfMoneyPop::Events))
    CsCommonPop::show("", texts::activity("lr_trade_diamond", cost) + "\n" + scoreText(place_->missing()),
                      {page_.trade, kDiamonds}, page_.closed);
  else
    page_.closed();
  close();
}

void LegendMerchantTradePop::closeBtnCallback() {
  page_.closed();
  close();
}
