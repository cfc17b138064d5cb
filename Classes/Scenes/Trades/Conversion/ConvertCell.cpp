/*
 * Shows one exchange offer, lets the player fill its one or two slots, and carries out the
 * exchange. setConfigData() fills the widgets that init() creates, so init() has to run first. A
 * tap on a slot opens a list of players or equipment, and the choice comes back through pick(),
 * which stores the id, announces it to the other cells and checks the button again. A tap on the
 * button sends a snapshot of the slots. The reply takes the given things from the club, stores the
 * balance and shows the award, and after that kConverted is posted.
 */
#include "Scenes/Trades/Conversion/ConvertCell.h"

#include "Base/Texts.h"
#include "Data/Names/Goods.h"
#include "Model/Readers/Balances.h"
#include "Scenes/Cards/Reinforce/ReinforceListLayer.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Equipment/Equip/EquipListLayer.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"

namespace {

// The scale is shared by the boards, the goods icons and the picked cards, so that all things in
// the row match in size.
constexpr float kConvertItems = 85, kItemScale = 0.7f;
constexpr Vec kConvertSlots[] = {{50, kConvertItems}, {160, kConvertItems}};

}  // namespace

bool ConvertCell::init() {
  const Vec middle = size().middle();
  add(make<ImageView>("surpriseconvert_board.png"), middle);
  line_ = add(make<ImageView>("surpriseconvert_line.png"), 280, 0);
  // The condition is one sentence in three parts, because the number in the middle has a colour of
  // its own.
  for (TextView*& part : condition_) part = addText<TextView>(*this, "", {15, 145});
  left_ = addText<TextView>(*this, "", {550, 28}, {.anchor = 1});
  for (size_t slot = 0; slot < slots_.size(); ++slot) addSlot(slot);
  add(make<ImageView>("model_add.png"), 107, kConvertItems);
  secondPlus_ = add(make<ImageView>("model_add.png"), 217, kConvertItems);
  add(make<ImageView>("model_deng.png"), 327, kConvertItems);
  fixed_ = add(make<Widget>(), 270, kConvertItems);
  result_ = add(make<Widget>(), 380, kConvertItems);
  convert_ = add(make<Button>("duihuan003_1t.png", "duihuan003_2t.png", "duihuan003_4t.png"), 500, kConvertItems);
  convert_->onTap(this, &ConvertCell::convertBtnCallback);
  mask_ = addNode(make<Sprite>("surpriseconvert_mask.png"), middle.x, middle.y, 10);
  observe(kPicked, &ConvertCell::notificationCallback);
  return true;
}

void ConvertCell::addSlot(size_t slot) {
  constexpr int kFirstTag = 1000;
  Slot& added = slots_[slot];
  added.board = add(make<ImageView>("propertybkg000.png"), kConvertSlots[slot], 0, kFirstTag + static_cast<int>(slot));
  added.board->setName(formatted("slot %d", static_cast<int>(slot) + 1));
  added.board->setScale(kItemScale);
  added.board->onTap(this, &ConvertCell::itemTouchCallback);
  added.board->add(make<ImageView>("add.png"));
  added.caption = added.board->add(make<TextView>("", 20.0f), 0, -85);
  added.caption->setArea({100, 60});
  added.caption->setAlign(Align::Center);
}

// Makes the numbered fields of the offer usable by slot index, so the other methods can treat both
// slots alike.
ConvertCell::Wanted ConvertCell::wanted(size_t slot) const {
  const ExchangeListVo& offer = *exchangeVo_;
  return slot == 0 ? Wanted{offer.getType1(), offer.getEqType1(), offer.getStars1(), offer.getPosition1()}
                   : Wanted{offer.getType2(), offer.getEqType2(), offer.getStars2(), offer.getPosition2()};
}

// ---- the offer

void ConvertCell::setConfigData(const Ref<ExchangeListVo>& offer) {
  // May be called again with a newer offer. Cards already picked stay in their slots, and for an
  // open offer the check at the end can switch the button on again for them.
  exchangeVo_ = offer;
  convert_->setName(formatted("convert %d", offer->getId()));
  showCondition();
  showStatus();
  convert_->setEnabled(false);
  left_->setText(texts::surpriseconvert("left_count", offer->left()));
  for (size_t slot = 0; slot < slots_.size(); ++slot) {
    // The type has to be in the item before anything is picked: the notification compares it, and
    // giveAway() uses it to tell players from equipment.
    slots_[slot].item->setType(wanted(slot).type);
    showCaption(slot);
  }
  const bool second = offer->getType2() != ExchangeListVo::Nothing;
  slots_[1].board->setVisible(second);
  secondPlus_->setVisible(second);
  // This must come after showStatus(), which makes both boards touchable when the offer is open.
  if (!second) slots_[1].board->setTouchable(false);
  // With one slot, the fixed goods move from x 270 to 160, the place of the hidden second slot.
  fixed_->setX(second ? 270 : kConvertSlots[1].x);
  showGoodsOf(*offer);
  if (offer->getFiledStatus() == 1) checkOpenConvert();
}

// Offers that depend on neither recharging nor spending have no condition, and their three texts
// are left as they are.
void ConvertCell::showCondition() {
  const ExchangeListVo& offer = *exchangeVo_;
  const bool recharged = offer.getType() == ExchangeListVo::Recharged;
  if (!recharged && offer.getType() != ExchangeListVo::Spent) return;
  condition_[0]->setText(texts::surpriseconvert(recharged ? "tip2" : "tip3", offer.getDiamondCount()));
  condition_[1]->setText(recharged ? offer.getRecharegeNum() : offer.getRedueNum());
  condition_[2]->setText(texts::surpriseconvert("zi"));
  // The texts are set before the parts are lined up, since each part is placed by the one in front
  // of it. The second must be in place before the third.
  putBehind(*condition_[1], *condition_[0]);
  putBehind(*condition_[2], *condition_[1]);
}

// Status 1 is an open offer and 0 a locked one, which gets the mask, untouchable slots and another
// button picture. Any other status leaves the cell unchanged.
void ConvertCell::showStatus() {
  constexpr Color kMissing{209, 29, 29}, kMet{66, 255, 0};
  const int status = exchangeVo_->getFiledStatus();
  if (status != 0 && status != 1) return;
  const bool open = status == 1;
  line_->setVisible(false);
  mask_->setVisible(!open);
  for (Slot& slot : slots_) slot.board->setTouchable(open);
  if (open)
    convert_->load("duihuan003_1t.png", "duihuan003_2t.png", "duihuan003_4t.png");
  else
    convert_->load("surpriseconvert_bt.png", "surpriseconvert_bt.png", "surpriseconvert_bt.png");
  condition_[1]->setColor(open ? kMet : kMissing);
}

// The position is part of the text key for equipment of type 1: position 3 reads "title1_3". Types
// without a case here keep the caption they had.
void ConvertCell::showCaption(size_t slot) {
  const auto [type, eqType, stars, position] = wanted(slot);
  TextView& caption = *slots_[slot].caption;
  if (type == ExchangeListVo::Player) caption.setText(texts::surpriseconvert("title2", stars));
  if (type != ExchangeListVo::Equipment) return;
  if (eqType == 1) caption.setText(texts::surpriseconvert(formatted("title1_%d", position).c_str(), stars));
  if (eqType == 2) caption.setText(texts::surpriseconvert("title3", stars));
}

// The third part of the offer is fixed goods. The player does not choose them, so they are shown
// beside the slots and cannot be tapped.
void ConvertCell::showGoodsOf(const ExchangeListVo& offer) {
  const auto fixed = make<GoodsVo>(offer.getType3(), offer.getId3(), offer.getNum3());
  for (TapItem* icon : showGoods(*fixed_, fixed, {.width = 0, .tappable = false})) icon->setScale(kItemScale);
  for (TapItem* icon : showGoods(*result_, offer.propVo, {.width = 0, .origin = "2"})) icon->setScale(kItemScale);
}

// ---- what is given

void ConvertCell::itemTouchCallback(Widget* board) {
  // The list answers later through pickPlayer() or pickPiece(), which do not say which slot was
  // meant, so it is remembered here.
  touched_ = board == slots_[0].board ? 0 : 1;
  const auto [type, eqType, stars, position] = wanted(touched_);
  const ConvertItemVo &own = *slots_[touched_].item, &other = *slots_[1 - touched_].item;
  if (type == ExchangeListVo::Player) {
    const auto list = make<ReinforceListLayer>();
    list->setConvertCardId(own, stars, other);
    list->chooseOne({this, &ConvertCell::pickPlayer});
  } else if (type == ExchangeListVo::Equipment) {
    const auto list = make<EquipListLayer>();
    list->setConvertEquipId(own, eqType, stars, position, other);
    list->chooseOne({this, &ConvertCell::pickPiece});
  }
}

void ConvertCell::pickPlayer(long long id) {
  const PlayerInstanceVo* player = user().playerDic.at(id);
  // An id without a player, such as 0, goes on without a card. If the slot held a card, pick()
  // then clears it.
  if (!player) return pick(id, {});
  const auto card = make<CardSmallItem>();
  card->setConfigData(make<ConfigCardItem>(*player));
  pick(id, card);
}

void ConvertCell::pickPiece(const Ref<ConfigEquipItem>& piece) {
  const auto item = make<EquipSmallItem>();
  item->setConfigData(piece, true);
  pick(piece->equipVo.getId(), item);
}

// Choosing the same card again changes nothing and sends no notification. Otherwise the slot is
// emptied first, because empty() sets the id to 0 and would wipe out a new id stored before it.
void ConvertCell::pick(long long id, const Ref<TapItem>& shown) {
  Slot& slot = slots_[touched_];
  if (id != slot.item->getCardId()) {
    empty(slot);
    slot.item->setCardId(id);
    if (shown) {
      const Vec place = slot.board->position();
      slot.shown = addNode(shown, place.x, place.y);
      // Makes the card as wide as the scaled board. For a board of 100 and a card of 140 the scale
      // is 100 / 140 * 0.7 = 0.5, which gives 70, as does 100 * 0.7.
      slot.shown->setScale(slot.board->width() / shown->width() * kItemScale);
    }
    // pickItem_ is set before posting, because this cell observes kPicked too and knows its own
    // message by this pointer. Otherwise it would empty the slot it has just filled.
    pickItem_ = make<ConvertItemVo>();
    pickItem_->setCardId(id);
    pickItem_->setType(slot.item->getType());
    notifications::post(kPicked, pickItem_);
  }
  checkOpenConvert();
}

// The pointer is cleared before the node is removed, so the slot does not keep pointing to a
// removed card. Emptying an empty slot does no harm.
void ConvertCell::empty(Slot& slot) {
  slot.item->setCardId(0);
  if (slot.shown) std::exchange(slot.shown, nullptr)->remove();
}

// Takes a card out of this cell when another cell picks it, so that one card is not offered twice.
// The type is compared as well as the id, since a player and a piece of equipment are told apart
// by it. A message with id 0 is a cleared slot and takes nothing away.
void ConvertCell::notificationCallback(Object* picked) {
  const auto* item = as<ConvertItemVo>(picked);
  if (!item || item == pickItem_.get() || item->getCardId() == 0) return;
  for (Slot& slot : slots_)
    if (item->getType() == slot.item->getType() && item->getCardId() == slot.item->getCardId()) empty(slot);
  checkOpenConvert();
}

// The second slot counts only if the offer has one. Touch and brightness differ on purpose: with
// filled slots and nothing left, the button is dim but still reacts, and convertBtnCallback() can
// tell the player why.
void ConvertCell::checkOpenConvert() {
  const bool filled = slots_[0].item->getCardId() != 0 &&
                      (exchangeVo_->getType2() == ExchangeListVo::Nothing || slots_[1].item->getCardId() != 0);
  convert_->setTouchable(filled);
  convert_->setBright(filled && exchangeVo_->left() > 0);
}

// ---- the conversion

void ConvertCell::convertBtnCallback() {
  if (exchangeVo_->left() < 1) return void(CommonTip::show(texts::surpriseconvert("no_count")));
  // One conversion at a time: a second tap would overwrite sent_ and given_ while the first reply
  // still needs them.
  if (model_.waiting()) return;
  // Offer and items are kept apart from the cell, since a new setConfigData() or a pick in another
  // cell can change the cell before the reply arrives.
  sent_ = exchangeVo_;
  for (size_t slot = 0; slot < slots_.size(); ++slot) given_[slot] = *slots_[slot].item;
  model_.send(this, &ConvertCell::onConvertCb, &SurpriseConvertModel::convert, activityId_, sent_->getId(),
              given_[0].getCardId(), given_[1].getCardId());
}

void ConvertCell::onConvertCb(SurpriseConvertModel& model) {
  // Without a response the exchange may still have been made, so the player has to choose again.
  if (model.getCode() < 1) {
    // The slots are emptied before the failure is shown, because showFailure() ends the method. A
    // failure with a code of 1 or more leaves the picks in place.
    for (Slot& slot : slots_) empty(slot);
    checkOpenConvert();
  }
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Elsewhere)) return;
  // The balance is stored after giveAway(), so the number from the reply replaces whatever was
  // subtracted there. The award follows last.
  giveAway();
  storeDiamonds(model.diamond);
  gainAndShow(model.awardDic, {this, &ConvertCell::onOkBtnCb});
}

// Removes what was exchanged. A player's equipment goes back to the club, so the list of equipment is out of date, too.
void ConvertCell::giveAway() {
  // Goes through the snapshot and not the slots, which may have been emptied by a notification in
  // the meantime. An id of 0 is a slot that gave nothing.
  for (const ConvertItemVo& thing : given_) {
    if (thing.getCardId() == 0) continue;
    if (thing.getType() == ExchangeListVo::Player) {
      removePlayer(thing.getCardId());
      PropertyUtil::updatePropertyDecrease(goods::kPlayer, 0, 0);
    } else {
      user().equipmentDic.remove(thing.getCardId());
    }
    PropertyUtil::updatePropertyDecrease(goods::kEquipment, 0, 0);
  }
  // The fixed goods are taken from the offer that was sent, even if exchangeVo_ has been replaced
  // since.
  PropertyUtil::updatePropertyDecrease(sent_->getType3(), sent_->getId3(), sent_->getNum3());
  for (Slot& slot : slots_) empty(slot);
  convert_->setEnabled(false);
}

// Handed to gainAndShow() as callback. SurpriseConvertLayer observes the message and loads the
// offers again.
void ConvertCell::onOkBtnCb() { notifications::post(kConverted); }
