/*
 * Lets the user choose spare equipment, previews the stones, coins and breakthrough items it would
 * give, and has the server decompose it. The choice arrives from the list or by one key and is
 * turned into a preview by choiceChanged(). Confirmation, where needed, leads to
 * requestDecompose(), and onDecomposeCb() removes the pieces named in sent_ and counts the labels
 * to their new values.
 */
#include "Scenes/Cards/Decompose/EquipDecomposePanel.h"

#include "Base/Texts.h"
#include "Data/Names/Currency.h"
#include "Data/Names/Items.h"
#include "Scenes/Cards/Card/CardRules.h"
#include "Scenes/Cards/Decompose/DecomposePop.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Equipment/Equip/EquipListLayer.h"
#include "Util/Helpers/JoinIds.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"

namespace {

constexpr int kLeastPieceStars = 4, kValuablePieceStars = 5;

using Pieces = std::vector<const EquipmentInstanceVo*>;

// Skips ids that are no longer in equipmentDic. The pointers lead to the stored pieces, so they
// must not be kept beyond a removal.
Pieces ownedPieces(const SlotsPanel::Ids& ids) {
  Pieces pieces;
  for (const long long id : ids)
    if (const EquipmentInstanceVo* piece = user().equipmentDic.at(id)) pieces.push_back(piece);
  return pieces;
}

// There is a lower limit of 4 stars but no upper one, and a piece must also be idle.
bool isSpare(const EquipmentInstanceVo& piece) {
  return piece.getStar() >= kLeastPieceStars && piece.getRecruit() != 1 && cardRules::isIdle(piece);
}

}  // namespace

bool EquipDecomposePanel::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float top = layout.getMidLayoutTop();
  const auto button = GmControl::createTextButton("fenjie", {this, &EquipDecomposePanel::decomposeCallback});
  setUp(*add(button, Vec{320, layout.getOffsetBottom() + 32}, 1), {texts::reinforce, "equipdecompose"});
  sheet_->add(make<Sprite>("re_panel.png"), Vec{320, top - 465}, -1)->setAnchor(0.5f, 1);
  sheet_->add(make<Sprite>("rc_title.png"), 320, top - 675);
  stones_ = addHeld(1, make<HeldLabel>(Currency::EvolveStone, "stones"), {84, top - 535});
  coins_ = addHeld(2, make<HeldLabel>(Currency::Coin, "coins"), {354, top - 535});
  tupoItems_ = addHeld(3, make<HeldLabel>(Currency::Tupo, "breakthrough items"), {84, top - 585});
  refunds_ = sheet_->add(make<RefundIcons>(), 320, top - 765);
  refunds_->addItem(item::kEvolveStone, {-150, 0}, 1, 20);
  refunds_->addItem(item::kCoin, {0, 0}, 1, 20);
  refunds_->addItem(item::kTupo, {150, 0}, 1, 20);
  return true;
}

// The count is placed from the caption's measured width, so captions of different length keep the
// same gap: one 60 wide at x = 84 puts its count at 84 + 60 + 2 = 146.
HeldLabel* EquipDecomposePanel::addHeld(int caption, const Ref<HeldLabel>& count, Vec place) {
  auto* label = sheet_->add(make<Label>(texts::reinforce(formatted("equip_prop_name%d", caption)), 22.0f), place);
  label->setAnchor(0, 0.5f);
  return sheet_->add(count, place.x + label->width() + 2, place.y);
}

void EquipDecomposePanel::onEnter() {
  SlotsPanel::onEnter();
  // Coins are shown from teamInfo at once, as they are not among the items asked for below.
  coins_->show(user().teamInfo.getCoin());
  held_.ask({item::kEvolveStone, item::kTupo}, {this, &EquipDecomposePanel::onCounts});
}

void EquipDecomposePanel::onCounts() {
  user().teamInfo.setEquipProp(held_[item::kEvolveStone]);
  // Uses show() and not countTo(), so the loaded amounts appear without counting up from the
  // labels' initial 0.
  stones_->show(held_[item::kEvolveStone]);
  tupoItems_->show(held_[item::kTupo]);
}

// ---- the choice

Ref<TapItem> EquipDecomposePanel::makeSlot() { return make<EquipSmallItem>(); }

bool EquipDecomposePanel::showInSlot(TapItem& slot, long long id) {
  // Stays empty if the piece is gone; the slot is then given no data and the result is false.
  Ref<ConfigEquipItem> item;
  if (const EquipmentInstanceVo* piece = user().equipmentDic.at(id)) {
    item = make<ConfigEquipItem>();
    // The slot gets a copy of the piece, so it does not depend on the entry that onDecomposeCb()
    // later removes.
    item->equipVo = *piece;
  }
  static_cast<EquipSmallItem&>(slot).setConfigData(item, true);
  return bool(item);
}

void EquipDecomposePanel::openList() {
  const auto list = make<EquipListLayer>();
  list->setDecomposeEquipList(chosen());
  list->chooseSeveral({this, &EquipDecomposePanel::choose});
}

// Lowest score first; the stable sort leaves pieces of equal score in the order of equipmentDic.
SlotsPanel::Ids EquipDecomposePanel::candidates() {
  Ids ids;
  for (auto [id, piece] : user().equipmentDic)
    if (isSpare(piece)) ids.push_back(piece.getId());
  std::ranges::stable_sort(ids, {}, [](long long id) {
    const EquipmentInstanceVo& piece = *user().equipmentDic.at(id);
    return PropertyUtil::getCategoryEquipScore(true, piece.getStar(), piece.getLevel(), piece.getEid());
  });
  return ids;
}

void EquipDecomposePanel::choiceChanged() { refunds_->show(refund::ofEquipment(ownedPieces(chosen()))); }

// ---- decomposing

void EquipDecomposePanel::decomposeCallback() {
  const Pieces pieces = ownedPieces(chosen());
  if (pieces.empty()) return void(CommonTip::show(texts::reinforce("equipdecompose1")));
  // One piece with 5 or more stars makes the whole choice need confirmation; a choice of only
  // 4-star pieces is sent directly.
  if (std::ranges::any_of(pieces, [](const auto* piece) { return piece->getStar() >= kValuablePieceStars; }))
    return DecomposePop::show(texts::popup("decomposeequip"), {this, &EquipDecomposePanel::requestDecompose});
  requestDecompose();
}

void EquipDecomposePanel::requestDecompose() {
  // The confirmation can call this after the choice has changed, so a pending request and an empty
  // choice are ruled out here too.
  if (decompose_.waiting() || chosen().empty()) return;
  sent_ = chosen();
  decompose_.ask(this, &EquipDecomposePanel::onDecomposeCb, &EquipmentModel::decomposeEquip, joinIds(sent_, "-"));
}

void EquipDecomposePanel::onDecomposeCb(EquipmentModel& model) {
  // Goes by sent_, as the current choice may differ from what was requested.
  for (const long long id : sent_) user().equipmentDic.remove(id);
  dissolve();
  user().teamInfo.setEquipProp(model.getPropNum1());
  coins_->countTo(user().teamInfo.getCoin());
  stones_->countTo(model.getPropNum1());
  // A number of 0 or less leaves the label at the amount it already shows.
  if (model.getPropNum2() > 0) tupoItems_->countTo(model.getPropNum2());
}
