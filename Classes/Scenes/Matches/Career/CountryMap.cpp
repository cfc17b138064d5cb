/*
 * Places a country's stages on its map and links them into a chain by the id of the stage before
 * each one. The stages have to be added first; first(), last() and after() then search this chain,
 * and show() sets a stage's status and stars. A tap reports the stage's id, which is read from the
 * item's tag.
 */
#include "Scenes/Matches/Career/CountryMap.h"

#include <algorithm>

#include "Util/Helpers/LayoutHelp.h"
#include "engine/draw/armature.h"

namespace {

constexpr int kAboveFire = 1;

}  // namespace

CountryMap::CountryMap(int countryId, const Call<int>& onStage) : countryId_(countryId), onStage_(onStage) {
  const LayoutHelp& area = *LayoutHelp::getInstance();
  const Vec middle{area.getMidCenterPoint().x, area.getMidLayoutTop() - (area.getMidLayoutSize().height - kBelow) / 2};
  add(make<Sprite>("worldmap002.png"), middle);
  land_ = add(make<Sprite>(formatted("%d_map.png", countryId)), middle, kAboveFire);
}

CareerStageItem& CountryMap::addBoss() {
  return *add(make<CareerBossItem>(countryId_, 0), Vec{570, LayoutHelp::getInstance()->getMidLayoutTop() - 120},
              kAboveFire);
}

CareerStageItem& CountryMap::addClub(int icon, const std::string& name, Vec place) {
  return *land_->add(make<CareerClubItem>(icon, 0, name), place);
}

void CountryMap::enlist(CareerStageItem& item, int id, int prevId) {
  stages_.push_back({id, prevId, &item});
  item.setTag(id);
  item.onTap({this, &CountryMap::tap});
  item.button()->setName(formatted("stage %d", stages_.size()));
}

CareerStageItem* CountryMap::itemOf(int stageId) const {
  const auto stage = std::ranges::find(stages_, stageId, &Stage::id);
  return stage == stages_.end() ? nullptr : stage->item;
}

// A chain begins at a stage whose predecessor is itself or is not on this map. With 1 (after 1), 2
// (after 1) and 3 (after 2), first() is 1 and last() is 3.
int CountryMap::first() const {
  for (const Stage& stage : stages_)
    if (stage.prevId == stage.id || !itemOf(stage.prevId)) return stage.id;
  return 0;
}

int CountryMap::last() const {
  for (const Stage& stage : stages_)
    if (after(stage.id) == 0) return stage.id;
  return 0;
}

// The stage itself is left out; otherwise a first stage that names itself would be its own
// successor.
int CountryMap::after(int stageId) const {
  for (const Stage& stage : stages_)
    if (stage.id != stageId && stage.prevId == stageId) return stage.id;
  return 0;
}

void CountryMap::show(int stageId, CareerStageItem::Status status, int stars) {
  CareerStageItem* item = itemOf(stageId);
  if (!item) return;
  item->setStarNum(stars);
  item->setStatus(status);
  if (!as<CareerBossItem>(item)) return;
  // The old fire goes whenever the boss is shown anew, so a second one is not lit beside it.
  if (fire_) fire_->remove();
  if (status != CareerStageItem::Current) return;
  fire_ = add(make<Particles>("fire.plist"), item->position());
  fire_->setName("fire");
}

int CountryMap::starsOf(int stageId) const {
  const CareerStageItem* item = itemOf(stageId);
  return item ? item->starNum() : 0;
}
