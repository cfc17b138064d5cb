/*
 * Builds the stages of a card's remould or senior remould and moves the card forward once a step
 * is granted. The constructor takes a snapshot of the stages and the reached progress, from which
 * the display methods answer. Advancing reads that snapshot but writes to the card, or to team
 * state for skin attributes, so a new tree is needed afterwards. Normal progress lives in the
 * card's level fields, senior progress in one text of groups joined by "#".
 */
#include "Model/Cards/Remould/RemouldTree.h"

#include <tuple>

#include "Data/Records/TeamRecords.h"
#include "Model/Readers/OwnedCards.h"
#include "Util/Helpers/Util.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Players/RemouldSteps.h"
#include "Util/Players/SeniorText.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

namespace {

using remouldSteps::isComplete;
using remouldSteps::kAll;
using remouldSteps::kMain;

constexpr int kLastNormalStage = 10, kLastStageWithValue = 9, kPlayersStage = 11, kSkinStage = 12;

void setSideLevel(PlayerInstanceVo& card, int position, int level) {
  // The first side stage after kMain belongs to mReformLevel7. The range check and this table have
  // to be changed together, because the position is turned directly into an index.
  constexpr int PlayerInstanceVo::*kLevels[] = {&PlayerInstanceVo::mReformLevel7, &PlayerInstanceVo::mReformLevel8,
                                                &PlayerInstanceVo::mReformLevel9, &PlayerInstanceVo::mReformLevel10};
  if (position > kMain && position <= kLastNormalStage) card.*kLevels[position - kMain - 1] = level;
}

// Replaces one group and keeps the others: group 0 with 3, 2 and 0 is written as "3-2-0". An empty
// text starts from kNone, so that there are groups to index. The index isn't checked.
void setSeniorGroup(PlayerInstanceVo& card, int group, int first, int second, int third) {
  std::vector<std::string> groups = seniorText::groups(card.getReformSenior());
  if (groups.empty()) groups = Util::split(seniorText::kNone, "#");
  groups[static_cast<size_t>(group)] = formatted("%d-%d-%d", first, second, third);
  std::string text;
  for (const std::string& one : groups) text += (text.empty() ? "" : "#") + one;
  card.setReformSenior(text);
}

// Accepts null, so the result of stage() can be passed on directly. The skin's id is the stage's
// first added value.
bool isOwnedSkin(const PlayerReformAddVo* stage, int change) {
  return stage && stage->getMinType() == change && user().playerSkinDic.has(stage->getAddValue1());
}

}  // namespace

RemouldTree::RemouldTree(Kind kind, const PlayerInstanceVo& card) : kind_(kind) {
  PlayerUtil& util = *PlayerUtil::getInstance();
  // The normal stages are loaded for the senior tree too, because its skin is named by normal
  // stage 10. It has to be read before the stages are cleared.
  util.getPlayerRemouldDic(card, stages_, true);
  if (kind == kNormal) {
    level_ = card.getReformLevel();
    count_ = card.getReformCount();
    return;
  }
  if (isOwnedSkin(stage(kLastNormalStage), kSkin)) skinId_ = stage(kLastNormalStage)->getAddValue1();
  stages_.clear();
  util.getPlayerSeniorRemouldDic(card, stages_);
  if (!seniorText::groups(card.getReformSenior()).empty())
    std::tie(level_, count_) = seniorText::levelAndCount(card.getReformSenior());
  // An open attribute stage of an owned skin is shown at its maximum level, whatever level was
  // loaded.
  for (auto [position, one] : stages_)
    if (position > kMain && one.getOpenStatus() && isOwnedSkin(&one, kSkinAttributes))
      one.setCurLevel(one.getMaxLevel());
  constexpr int kWithPlayers = 1;
  for (auto [id, relation] : card.relationDic) hasPlayersRelation_ |= relation.getType() == kWithPlayers && id > 0;
}

bool RemouldTree::isSeniorOpen(const PlayerInstanceVo& card) {
  // A player who also has a normal remould must have reached kMain there first.
  PlayerUtil& util = *PlayerUtil::getInstance();
  return util.isSeniorReformPlayer(card.getPlayerId()) &&
         (card.getReformLevel() >= kMain || !util.isRemouldPlayer(card.getPlayerId()));
}

bool RemouldTree::hasMore(const PlayerReformAddVo& stage) { return !isComplete(stage) || stage.getReformStatus() == 1; }

bool RemouldTree::shows(int position) const {
  if (!stage(position)) return false;
  if (position <= kLastNormalStage) return true;
  return kind_ == kSenior && (position == kPlayersStage ? hasPlayersRelation_ : skinId_ > 0);
}

// Chooses the stage to start with. With level 2 and a maximum of 5 steps, a count of 3 gives stage
// 2, and a count of 5 gives stage 3. A count above the maximum, or a level without a stage, gives
// 1.
int RemouldTree::defaultStage() const {
  int chosen = 1;
  if (const PlayerReformAddVo* reached = level_ <= kMain ? stage(level_) : nullptr)
    if (count_ <= reached->getMaxLevel())
      chosen = level_ == kMain || count_ < reached->getMaxLevel() ? level_ : level_ + 1;
  // Once the main column is finished, the first visible and open side stage that is incomplete
  // takes precedence.
  if (count_ > 0 && level_ >= kMain && stage(kMain) && count_ >= stage(kMain)->getMaxLevel())
    for (int position = kMain + 1; position <= kAll; ++position)
      if (shows(position) && stage(position)->getOpenStatus() && !isComplete(*stage(position))) return position;
  return chosen;
}

void RemouldTree::advance(PlayerInstanceVo& card, int position, const RemouldChoice& choice) const {
  const PlayerReformAddVo* taken = stage(position);
  if (!taken) return;
  if (kind_ == kNormal)
    advanceNormal(card, *taken);
  else
    advanceSenior(card, *taken, choice);
  // The progress must be written before this, since both calls work on the changed card.
  rebuildCard(card);
  playerChanged(card);
}

void RemouldTree::advanceNormal(PlayerInstanceVo& card, const PlayerReformAddVo& taken) const {
  const int position = taken.getPosition(), level = taken.getCurLevel() + 1;
  if (taken.getType() != kMainType) {
    // A main stage below the reached one changes nothing, so progress can't go backwards.
    setSideLevel(card, position, level);
  } else if (position >= card.getReformLevel()) {
    card.setReformLevel(position);
    card.setReformCount(level);
  }
  // A second tree is built from the changed card, because this step may have opened a side stage.
  // Open stages whose skin the club already owns are raised to their maximum without being taken.
  const RemouldTree after(kNormal, card);
  for (int side = kMain + 1; side <= kLastNormalStage; ++side)
    if (const PlayerReformAddVo* skin = after.stage(side); isOwnedSkin(skin, kSkin) && skin->getOpenStatus())
      setSideLevel(card, side, skin->getMaxLevel());
}

void RemouldTree::advanceSenior(PlayerInstanceVo& card, const PlayerReformAddVo& taken,
                                const RemouldChoice& choice) const {
  const int position = taken.getPosition();
  if (position <= kMain) {
    // Group 0 holds the main stage and its count, which is capped at the stage's maximum.
    if (position >= level_)
      setSeniorGroup(card, 0, position, std::min(taken.getCurLevel() + 1, taken.getMaxLevel()), 0);
  } else if (position < kSkinStage) {
    // Side stages use the groups from 1 on. The third number is the added value up to stage 9, and
    // 0 for stages 10 and 11.
    setSeniorGroup(card, position - kMain, taken.getMinType(), choice.value,
                   position <= kLastStageWithValue ? taken.getAddValue1() : 0);
  } else {
    chooseSkinAttributes(card, skinId_, choice);
  }
}
