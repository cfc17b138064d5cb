/*
 * Each operation on equipment becomes two functions here: a condition that decides which pieces
 * are listed, and a score that sorts them. A caller first picks the operation through one of the
 * set functions, which all end in setMode(), and then opens the list with chooseOne() or
 * chooseSeveral(). The base class asks scoreOf() about a piece and reports the result to chosen(),
 * which passes it on to the stored callback.
 */
#include "Scenes/Equipment/Equip/EquipListLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Records/ConvertItemVo.h"
#include "Data/Records/LevelCap.h"
#include "Scenes/Equipment/Gear/EquipTraining.h"
#include "Util/Team/PropertyUtil.h"

namespace {

using Offered = const EquipmentInstanceVo&;

bool isSoul(Offered e) { return e.getSoulEquipId() != 0; }
bool isSpare(Offered e) { return e.getPid() == 0 && !isSoul(e); }
// A piece that an operation consumes must be unworn, not in use as a soul, and unlocked.
bool canBeUsedUp(Offered e) { return isSpare(e) && e.getLockStatus() == 0; }

long long byStars(Offered e, bool ticked) {
  return PropertyUtil::getCategoryEquipScore(ticked, e.getStar(), e.getEid());
}
long long byStarsAndLevel(Offered e, bool ticked) {
  return PropertyUtil::getCategoryEquipScore(ticked, e.getStar(), e.getLevel(), e.getEid());
}
// The flag is inverted because the lists that use this score are ascending: the weight of a tick
// then falls on the pieces that are not ticked.
long long forRisingOrder(Offered e, bool ticked) { return byStarsAndLevel(e, !ticked); }
// Pieces listed for a breakthrough all have the same star and level, so only the definition sorts
// them. A ticked piece with eid 2301 scores 102301, an unticked one 2301.
long long byDefinition(Offered e, bool ticked) { return ticked * 100'000 + e.getEid(); }
long long byStarsAndCategory(Offered e, bool ticked) {
  return PropertyUtil::getTrasnferEquipScore(ticked, e.getStar(), e.getLevel(), e.getCategory(), e.getEid());
}
long long byInitialStars(Offered e, bool ticked) {
  return PropertyUtil::getTrasnferEquipScore(ticked, e.getInitStar(), e.getLevel(), e.getCategory(), e.getEid());
}

}  // namespace

void EquipListLayer::chooseOne(const Call<const Ref<ConfigEquipItem>&>& then) {
  one_ = then;
  LayerController::getInstance()->pushSubLayer(Ref<Layer>(this));
}

void EquipListLayer::chooseSeveral(const Call<const Ids&>& then) {
  several_ = then;
  LayerController::getInstance()->pushSubLayer(Ref<Layer>(this));
}

void EquipListLayer::setEquipId(Craft craft, long long id) {
  // No case tests the wearer or the lock, so worn and locked pieces are listed too.
  switch (craft) {
    case kLevelUp:
      return setMode([](Offered e) { return e.getStar() > 0 && e.getLevel() < levelCap(e.getStar()); }, byStars, {id});
    case kEvolve:
      return setMode([](Offered e) { return e.getStar() >= kFirstGrowingStar && e.getStar() < kMostPlainStars; },
                     byStars, {id});
    case kRemould:
      return setMode([](Offered e) { return e.getStar() >= kFirstGrowingStar && !isSoul(e); }, byStarsAndLevel, {id},
                     {.empty = GmControl::getImageNameOrDefault("emptylist7.png", "emptylist4.png")});
    case kBreakThrough:
      return setMode([](Offered e) { return e.getStar() == kMostPlainStars && e.getLevel() == levelCap(e.getStar()); },
                     byDefinition, {id});
    case kIdentify:
      return setMode(
          [](Offered e) { return e.getStar() >= 6 && e.getLevel() >= 60 && !isSoul(e) && e.getAuthType() == 0; },
          byStarsAndLevel, {id});
    case kConvertIdentified:
      return setMode([](Offered e) { return e.getAuthType() > 0; }, byStarsAndLevel, {id});
  }
}

void EquipListLayer::setConvertEquipId(const ConvertItemVo& slot, int type, int star, int category,
                                       const ConvertItemVo& otherSlot) {
  constexpr int kPlainNumber = 1000, kWantsPlain = 1, kWantsOther = 2;
  // Everything is captured by value, since setMode() stores the function and it runs after this
  // call has returned. The piece in the other slot is looked up once, here.
  const auto lists = [=, taken = slot.takenBy(otherSlot)](Offered e) {
    // Both stars must match: for star 5, a piece that began with 4 and evolved to 5 is refused.
    if (!canBeUsedUp(e) || e.getInitStar() != star || e.getStar() != star || e.getId() == taken) return false;
    if (e.getNumber() != kPlainNumber) return type == kWantsOther;
    return type == kWantsPlain && (category == 0 || e.getCategory() == category);
  };
  setMode(lists, forRisingOrder, {slot.getCardId()}, {.ascending = true});
}

void EquipListLayer::setBusinessmenId(long long id, int eid) {
  setMode([eid](Offered e) { return e.getEid() == eid && canBeUsedUp(e); }, byStars, {id});
}

void EquipListLayer::setLegendMerChannt(long long id, int category, int initStar, int icon) {
  const auto lists = [=](Offered e) {
    return canBeUsedUp(e) &&
           (icon > 0 ? e.getIcon() == icon : e.getInitStar() == initStar && e.getCategory() == category);
  };
  setMode(lists, byStarsAndLevel, {id});
}

void EquipListLayer::setEquipTransferId(long long id, long long otherId) {
  setMode([otherId](Offered e) { return e.getStar() >= 4 && canBeUsedUp(e) && e.getId() != otherId; },
          byStarsAndCategory, {id});
}

void EquipListLayer::setEquipSoulId(long long id, int category) {
  // Unlike the operations that use a piece up, this one accepts a locked piece as a soul.
  setMode([category](Offered e) { return e.getCategory() == category && isSpare(e); }, byInitialStars, {id});
}

void EquipListLayer::setDecomposeEquipList(const Ids& chosen) {
  setMode([](Offered e) { return e.getStar() >= 4 && canBeUsedUp(e); }, forRisingOrder, chosen,
          {.most = 6,
           .unticks = true,
           .ascending = true,
           .tooMany = texts::reinforce("fullcount2"),
           .empty = "emptylist4.png"});
}

void EquipListLayer::setMode(Lists lists, Scores scores, Ids chosen, const PickKind& kind) {
  lists_ = std::move(lists);
  scores_ = scores;
  kind_ = kind;
  preset(std::move(chosen));
}

EquipListLayer::Score EquipListLayer::scoreOf(const Piece& piece, bool ticked) const {
  // setMode() stores both functions together, so a list condition implies a score. A refused piece
  // gets an empty score.
  if (!lists_ || !lists_(piece)) return {};
  return scores_(piece, ticked);
}

void EquipListLayer::chosen(const Ids& ids) {
  // Both callbacks are called whichever function opened the list, so a Call that was not set must
  // do nothing. The loop ends at the first ticked piece.
  several_(ids);
  for (const Pick& pick : picks())
    if (isTicked(pick.id)) return one_(itemOf(pick));
}
