/*
 * Lets the player put two souvenirs into slots and swap them on the server for one new souvenir. A
 * tap on a slot opens the souvenir list, whose answer comes back through chooseFirst or
 * chooseSecond; the slots themselves hold the choice, and an id of 0 means an empty slot. The
 * trade button checks the choice and the coins, asks for confirmation if something valuable would
 * be lost, and then sends the request. The reply updates the user's souvenirs, empties both slots
 * and shows what was gained.
 */
#include "Scenes/Collections/Souvenir/SouvenirTradePanel.h"

#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Data/Names/Currency.h"
#include "Model/Collections/Souvenir/SouvenirRules.h"
#include "Scenes/Collections/Souvenir/SouvenirListLayer.h"
#include "Scenes/Collections/Souvenir/SouvenirLook.h"
#include "Scenes/Collections/Souvenir/SouvenirTradePop.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"

namespace {

// Decides whether tradeCallback asks before trading: a level 2 souvenir counts whatever its
// quality, and a level 1 souvenir counts from legendary quality on.
bool isValuable(const SouvenirVo& owned) { return owned.getLevel() > 1 || owned.getQuality() >= souvenir::kLegendary; }

}  // namespace

// The slots and the labels made in addRules must exist before onEnter runs, because it reads both
// slots and writes to both coin labels without null checks.
bool SouvenirTradePanel::init() {
  Widget& sheet = *addSheet(*this, 965);
  first_ = addSlot(sheet, "first", 165, {this, &SouvenirTradePanel::pickFirst});
  second_ = addSlot(sheet, "second", 475, {this, &SouvenirTradePanel::pickSecond});
  sheet.add(make<Sprite>("tr_arrow.png"), 320, first_->position().y)->setScale(-1, 1);
  Sprite* board = sheet.add(make<Sprite>("re_panel.png"), 320, LayoutHelp::getInstance()->getMidLayoutTop() - 465);
  board->setAnchor(0.5f, 1);
  addRules(*board);
  return true;
}

SouvenirTradePanel::Slot* SouvenirTradePanel::addSlot(Node& sheet, const char* name, float x,
                                                      const TapItem::Handler& tap) {
  Slot* slot = sheet.add(make<Slot>(tap, CardSlotLook{.sign = "s_cho_sou.png"}));
  slot->card().setName(name);
  // Half the card's height is subtracted so that the distance to the top counts from the card's
  // upper edge. A card 200 high gets its position 105 + 100 = 205 below the layout's top.
  slot->setPosition(x, LayoutHelp::getInstance()->getMidLayoutTop() - 105 - slot->card().height() / 2);
  return slot;
}

void SouvenirTradePanel::addRules(Node& board) {
  constexpr int kRules = 4;
  // The text keys count from 1 and the lines go down in steps of 45: tradeDesc1 is at y 477 and
  // tradeDesc4 at 342.
  for (int i = 0; i < kRules; ++i)
    board
        .add(make<Label>(texts::souvenir(formatted("tradeDesc%d", i + 1)), 20.0f), 15, 477 - 45 * static_cast<float>(i))
        ->setAnchor(0, 0.5f);
  trade_ = board.add(
      GmControl::createButton("s_btn_trade1_1t.png", "s_btn_trade1_2t.png", {this, &SouvenirTradePanel::tradeCallback}),
      320, 200);
  trade_->setName("trade");
  price_ = board.add(make<LabelCoin>("0", 20.0f, Currency::Coin), 320, 150);
  price_->setName("price");
  Label* caption = board.add(make<Label>(texts::souvenir("xyoy"), 20.0f), 2, 30);
  caption->setAnchor(0, 0.5f);
  balance_ = board.add(make<LabelCoin>("0", 20.0f, Currency::Coin), caption->width() + 2, 30);
  balance_->setName("balance");
}

// The user's souvenirs may have changed while the panel was not shown. If either chosen one is
// gone, both slots are emptied, so no id is sent that the user no longer has. The coin labels are
// refreshed in any case.
void SouvenirTradePanel::onEnter() {
  ScreenPage::onEnter();
  const auto isGone = [](const Slot* slot) { return idIn(slot) && !user().souvenirDic.has(idIn(slot)); };
  if (isGone(first_) || isGone(second_)) clearAllInfo();
  updateTotalCoin();
}

// ---- the choice

const SouvenirVo* SouvenirTradePanel::souvenirIn(const Slot* slot) {
  const ConfigSouvenirItem* item = slot->card().item();
  return item ? &item->souvenirVo : nullptr;
}

// Returns 0 for an empty slot, which lets callers use the id as a yes or no test.
int SouvenirTradePanel::idIn(const Slot* slot) { return souvenirIn(slot) ? souvenirIn(slot)->getId() : 0; }

void SouvenirTradePanel::pickFirst() {
  SouvenirListLayer::open({SouvenirListLayer::Mode::Trade, {idIn(first_)}}, {this, &SouvenirTradePanel::chooseFirst});
}

// Also hands over the first slot's id, so that the list can limit itself to partners for it; the
// id is 0 while the first slot is empty.
void SouvenirTradePanel::pickSecond() {
  SouvenirListLayer::open({SouvenirListLayer::Mode::Trade, {idIn(second_)}, idIn(first_)},
                          {this, &SouvenirTradePanel::chooseSecond});
}

// Takes the first id without a check, so the list must not be empty. A second souvenir that
// doesn't pair with the new first one is dropped, which keeps a full pair of slots tradable.
void SouvenirTradePanel::chooseFirst(const std::vector<long long>& ids) {
  first_->show(ConfigSouvenirItem::ofOwned(ids.front()));
  if (idIn(first_) && idIn(second_) && !areTradePair(*souvenirIn(first_), *souvenirIn(second_))) second_->clear();
  choiceChanged();
}

// The list offers only souvenirs that can be traded with the first one, so no check is needed.
void SouvenirTradePanel::chooseSecond(const std::vector<long long>& ids) {
  second_->show(ConfigSouvenirItem::ofOwned(ids.front()));
  choiceChanged();
}

// Called after each choice. It enables the button once both slots are filled but doesn't disable
// it again; clearAllInfo does that, and tradeCallback checks the slots itself.
void SouvenirTradePanel::choiceChanged() {
  if (idIn(first_) && idIn(second_)) trade_->setEnabled(true);
  updateTotalCoin();
}

void SouvenirTradePanel::clearAllInfo() {
  first_->clear();
  second_->clear();
  trade_->setEnabled(false);
  updateTotalCoin();
}

// The price comes from the first souvenir alone and is 0 in white without one. With a price of
// 500, a balance of 500 shows green and 499 shows red.
void SouvenirTradePanel::updateTotalCoin() {
  constexpr Color kAffordable{21, 181, 36};
  const SouvenirVo* first = souvenirIn(first_);
  const long long balance = user().teamInfo.getCoin(), price = first ? first->getTradeEuro() : 0;
  balance_->setText(std::to_string(balance));
  price_->setText(std::to_string(price));
  price_->setColor(!first ? colors::white : balance < price ? colors::red : kAffordable);
  // Must follow setText, since the new text decides the width: a label 80 wide starts at 280 and
  // so stays centred on 320.
  price_->setX(320 - price_->width() / 2);
}

// ---- trading

void SouvenirTradePanel::tradeCallback() {
  // Both slots are checked before anything else because souvenirIn returns null for an empty slot
  // and the lines below dereference it. A tap while a request is under way ends before the
  // question could pop up a second time.
  if (!idIn(first_)) return void(CommonTip::show(texts::souvenir("selectTip1")));
  if (!idIn(second_)) return void(CommonTip::show(texts::souvenir("selectTip2")));
  if (user().teamInfo.getCoin() < souvenirIn(first_)->getTradeEuro())
    return void(CommonTip::show(texts::souvenir("out_of_ourn")));
  if (request_.waiting()) return;
  if (!isValuable(*souvenirIn(first_)) && !isValuable(*souvenirIn(second_))) return requestTrade();
  CsCommonPop::show({}, "所选的纪念品中有传奇品质\n或升过级的，确定交易吗？",
                    {this, &SouvenirTradePanel::requestTrade});
}

void SouvenirTradePanel::requestTrade() {
  // The ids are noted only if the request was really sent. The reply then removes exactly these
  // souvenirs, even if the slots have changed in the meantime.
  if (request_.send(this, &SouvenirTradePanel::onEquipEvolveCb, &SouvenirModle::getTrade, idIn(first_), idIn(second_)))
    sent_ = {idIn(first_), idIn(second_)};
}

void SouvenirTradePanel::onEquipEvolveCb(SouvenirModle& model) {
  // On failure the souvenirs and both slots stay as they are, so the player can try again.
  if (model.getCode() != code::kSuccess)
    return void(OutOfMoneyPop::show(model.getCode(), model.getMsg(), OutOfMoneyPop::Training));
  const auto gained = make<SouvenirVo>(model.souvenirVo);
  gained->setPosition1(0);
  // Remove the traded souvenirs first: the new one may have the id of one of them.
  for (const int id : sent_) user().souvenirDic.remove(id);
  // An incomplete souvenir is not stored among the user's own, but the pop below still shows it.
  if (souvenir::complete(*gained)) user().souvenirDic.set(gained->getId(), gained);
  clearAllInfo();
  Pop::show<SouvenirTradePop>(*gained);
}
