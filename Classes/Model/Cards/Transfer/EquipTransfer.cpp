/*
 * Works out what a transfer between two pieces of equipment moves, what it costs and what the user
 * should be warned about. The options are first reduced to those with something to move, and the
 * outcome is then computed on copies, so a preview leaves team state alone. Stars are moved first,
 * because the level limit and the number of open slots depend on them. Once the server has
 * answered, its goods and slots are written into team state. Previewed and owned pieces share one
 * attribute calculation.
 */
#include "Model/Cards/Transfer/EquipTransfer.h"

#include <algorithm>

#include "Data/Items/CommonEquipUpgradeInfo.h"
#include "Data/Items/Equipment.h"
#include "Data/Items/EquipmentLevel.h"
#include "Data/Names/Goods.h"
#include "Data/Names/Items.h"
#include "Model/Equipment/Equip/EquipmentModel.h"
#include "Util/Helpers/Util.h"
#include "Util/Power/EquipPower.h"
#include "Util/Team/PropertyUtil.h"
#include "engine/base/text.h"

namespace equipTransfer {
namespace {

constexpr int kSlots = 5, kLevelsPerStar = 10, kMostIdentity = 800, kHighestPlainStar = 6;

// Four stars open 2 slots, five open 3, and seven or more open all 5. Below four stars there are
// none.
int openSlots(int star) { return star >= 4 ? std::min(star - 2, kSlots) : 0; }
int firstStar(const Piece& piece) { return Equipment::getInstance()->getEquipInitStarById(piece.getEid()); }
bool isIdentified(const Piece& piece) { return piece.getAuthType() > 0 && piece.getAuthValue() > 0; }

// Copies each line, so that callers can change the result without touching team state. Empty slots
// are left out and the others keep their numbers.
Dictionary<EquipRemouldVo> ownedSlots(const Piece& piece, int upTo) {
  Dictionary<EquipRemouldVo> slots;
  const auto* owned = user().equipRemouldDic.at(piece.getId());
  for (int slot = 1; owned && slot <= upTo; ++slot)
    if (const EquipRemouldVo* line = owned->at(slot)) slots.set(slot, make<EquipRemouldVo>(*line));
  return slots;
}

// "tops" are the upper limits of the price bands. Returns the limit of the band that contains the value, or 0 if there
// is none.
int bandOf(int value, std::initializer_list<int> tops) {
  // The limits must be in ascending order and belong to their own band: with 50 and 70, a value of
  // 50 gives 50 and 51 gives 70. Values below 1 or above the last limit give 0.
  const int* band = std::ranges::lower_bound(tops, value);
  return value < 1 || band == tops.end() ? 0 : *band;
}

// The result is the first part of the key of a price row. Options without bands, such as kReturn,
// use 0.
int priceBand(int option, const Piece& source) {
  switch (option) {
    case kStar:
      return source.getStar() >= 5 && source.getStar() <= 10 ? source.getStar() : 0;
    case kLevel:
      return bandOf(source.getLevel(), {50, 70, 80, 90, 100});
    case kRemould:
      return bandOf(user().getEquipRemouldValue(source.getId()), {10, 17, 20});
    case kIdentity:
      return bandOf(source.getAuthValue(), {600, kMostIdentity});
  }
  return 0;
}

void moveLevel(Piece& from, Piece& to) {
  EquipmentLevel& levels = *EquipmentLevel::getInstance();
  // The source's level is converted into coins first, and the target's new level follows from that
  // sum and its present level. A result of 0 leaves the target as it is, but the source still
  // falls to level 1.
  const int reached = levels.getMaxUpLevelByCostSatr(levels.getTotalCoinByLevel(1, from.getLevel(), 0), to.getLevel());
  if (reached > 0) to.setLevel(reached);
  from.setLevel(1);
}

// A target that is already identified keeps its type and adds the source's value up to the limit:
// 500 and 400 give 800. The source then keeps its type with a value and count of 1. Otherwise the
// type moves over as well, and the source is left with nothing.
void moveIdentity(Piece& from, Piece& to) {
  const bool adds = isIdentified(to);
  if (!adds) to.setAuthType(std::exchange(from.mAuthType, 0));
  to.setAuthCount(from.getAuthCount() + (adds ? to.getAuthCount() : 0));
  to.setAuthValue(std::min(from.getAuthValue() + (adds ? to.getAuthValue() : 0), kMostIdentity));
  from.setAuthCount(adds ? 1 : 0);
  from.setAuthValue(adds ? 1 : 0);
}

// Moves the remould slots. A bonus on the source's main attribute becomes one on the target's main attribute. The
// target's locks stay.
Dictionary<EquipRemouldVo> movedSlots(const Piece& source, const Piece& target, int upTo) {
  // The result holds only the source's lines. The target's old lines are needed for their locks
  // and are otherwise dropped.
  const Dictionary<EquipRemouldVo> moved = ownedSlots(source, upTo), replaced = ownedSlots(target, kSlots);
  for (auto [slot, line] : moved) {
    line.setId(target.getId());
    if (line.getAddType() == source.getAddType1()) line.setAddType(target.getAddType1());
    line.setLockStatus(replaced.has(slot) ? replaced.at(slot)->getLockStatus() : 0);
  }
  return moved;
}

int attributeWith(const Piece& piece, bool first, const EquipPower& power) {
  const int kind = first ? piece.getAddType1() : piece.getAddType2();
  int value = static_cast<int>(EquipmentLevel::getInstance()->getAddValue(
      piece.getInitStar(), piece.getStar(), first ? piece.getAddBase1() : piece.getAddBase2(),
      first ? piece.getAddGrow1() : piece.getAddGrow2(), piece.getLevel()));
  // If both attributes are of the same kind, the bonuses are counted with the first one only, so
  // they don't appear twice.
  if (!first && kind == piece.getAddType1()) return value;
  if (piece.getAuthType() == kind) value += piece.getAuthValue();
  // The first attribute gets the remould bonus only if its value type is 0.
  if (!first || piece.getAddValueType1() == 0) value += power.remouldOf(piece.getId(), kind, first);
  return value;
}

}  // namespace

int viable(int options, const Piece& source, const Piece& target) {
  return TransferOptions::filter(options, [&](int option) {
    switch (option) {
      case kStar:
        return source.getStar() > firstStar(source);
      case kLevel:
        return source.getLevel() > 1;
      case kRemould:
        return !ownedSlots(source, kSlots + 1).empty();
      case kIdentity:
        return isIdentified(source) && source.getCategory() == target.getCategory();
    }
    return false;
  });
}

TransferPrice priceOf(int options, const Piece& source, const CommonPlayerInheritConsume::Costs& rows) {
  TransferPrice price;
  // A source of level 65 pays the row "70_2048" for its level, and turning a piece back pays
  // "0_262144". A missing row adds nothing.
  for (const int option : {kStar, kLevel, kRemould, kIdentity, kReturn})
    if (options & option) price.add(rows.at(formatted("%d_%d", priceBand(option, source), option)));
  // Set after the sum, because adding a row replaces the items with the row's own.
  price.items = kItems;
  return price;
}

Outcome outcomeOf(int options, const Piece& source, const Piece& target) {
  Outcome outcome;
  Piece &from = outcome.source.piece = source, &to = outcome.target.piece = target;
  const int moves = viable(options, source, target);
  const bool raises = source.getStar() > target.getStar();
  if ((moves & (kStar | kRemould)) && raises && target.getStar() <= kHighestPlainStar) outcome.warnings |= kStarsRaised;

  // The source returns to its initial stars in any case. The target only takes a higher number: 8
  // stars moved onto 5 give 8, while 5 moved onto 8 are lost, which is why the user is warned.
  if (moves & kStar) {
    from.setStar(firstStar(source));
    if (raises)
      to.setStar(source.getStar());
    else
      outcome.warnings |= kStarsLost;
  }

  if (moves & kLevel) moveLevel(from, to);
  // Needs the new stars on both sides. A source that falls back to 3 stars is cut to level 30 even
  // if its level wasn't moved.
  for (Piece* piece : {&from, &to}) piece->setLevel(std::min(piece->getLevel(), kLevelsPerStar * piece->getStar()));

  if (moves & kIdentity) moveIdentity(from, to);
  // Checks the requested options, not the viable ones, because viable() has already dropped
  // identification between different categories.
  if ((options & kIdentity) && isIdentified(source) && source.getCategory() != target.getCategory())
    outcome.warnings |= kOtherCategory;

  const int open = openSlots(to.getStar());
  // When slots are moved, the source keeps none, and the target's own lines are given up even
  // where the source has nothing to put in their place. If stars aren't part of the request, the
  // source's stars limit the number of slots too.
  if (moves & kRemould) {
    outcome.target.slots =
        movedSlots(source, target, options & kStar ? open : std::min(openSlots(source.getStar()), open));
    if (outcome.target.slots.count() < open || open < openSlots(target.getStar())) outcome.warnings |= kSlotsLost;
  } else {
    // A source that has lost stars keeps only the slots still open: at 4 stars, slots 1 and 2.
    outcome.source.slots = ownedSlots(source, openSlots(from.getStar()));
    outcome.target.slots = ownedSlots(target, open);
  }
  return outcome;
}

Outcome outcomeOfReturn(const Piece& source, const EquipUpgradeVo& recipe) {
  static constexpr FieldOf<Piece> kKept[] = {
      FIELDS(Piece, Id, Level, Star, Category, AuthType, AuthValue, AuthCount, LockStatus)};
  Outcome outcome;
  outcome.source = {source, ownedSlots(source, kSlots)};
  outcome.target.slots = ownedSlots(source, kSlots);
  Equipment::getInstance()->getEquipInfoById(recipe.getOutEquip(), outcome.target.piece);
  // Copied after the recipe's piece is loaded, so the fields listed above come from the source and
  // the others from the recipe.
  copy(outcome.target.piece, source, kKept);
  // The text holds pairs of item and number: "12-3#15-1" returns three of item 12 and one of item
  // 15. Evolve stones are not given back.
  for (const std::vector<int>& part : Util::numbers(recipe.getPopStr(), "#", "-", 2)) {
    if (part[0] == item::kEvolveStone) continue;
    outcome.returned.need(part[0]) = GoodsExVo(goods::kItem, part[0], part[1]);
  }
  return outcome;
}

void take(const EquipmentModel& answer, long long sourceId, long long targetId) {
  for (auto [index, goods] : answer.awardDic)
    PropertyUtil::updateProperty(goods.getGoodsType(), goods.getGoodsId(), goods.getGoodsNum());
  for (const auto& [id, side] : {std::pair{sourceId, EquipmentModel::kSource}, {targetId, EquipmentModel::kTarget}}) {
    if (id == 0) continue;
    // The old slots are removed first, so a side for which the answer has no slots ends up without
    // an entry.
    user().equipRemouldDic.remove(id);
    if (auto* slots = answer.transferRemouldDic.at(side); slots && !slots->empty())
      user().equipRemouldDic.need(id) = *slots;
  }
}

// Puts the previewed piece and its slots into dictionaries of their own, so the calculation
// doesn't see the slots in team state. Souls are left empty.
int attributeOf(const Side& side, bool first) {
  EquipPower::Pieces pieces;
  EquipPower::Remoulds remoulds;
  const EquipPower::Souls souls;
  pieces.need(side.piece.getId()) = side.piece;
  remoulds.need(side.piece.getId()) = side.slots;
  return attributeWith(side.piece, first, {pieces, remoulds, souls});
}

int ownedAttributeOf(const Piece& piece, bool first) {
  return attributeWith(piece, first, {user().equipmentDic, user().equipRemouldDic, user().equipSoulDic});
}

}  // namespace equipTransfer
