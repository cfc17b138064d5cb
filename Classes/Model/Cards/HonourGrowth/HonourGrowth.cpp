/*
 * Looks up the growth tables of honour players and carries a growth step through team state. A
 * step first sets the new level, star or grade on the card; cardGrew then renews the additions and
 * copies the result to the record and, for a bound card, to the player in the squad. These places
 * hold the same values and have to change together. The table functions load the whole table on
 * each call and pick from it.
 */
#include "Model/Cards/HonourGrowth/HonourGrowth.h"

#include <algorithm>
#include <array>

#include "Data/Players/PlayerData.h"
#include "Data/Players/SkillData.h"
#include "Model/Cards/Reinforce/ReinforceModel.h"
#include "Model/Readers/HonourReader.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Power/Power.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace honourGrowth {
namespace {

// In the order of power::kKinds.
constexpr std::array kAdditionFields{&Card::mAddShemen,  &Card::mAddGuoren,    &Card::mAddChuanqiu, &Card::mAddJiewei,
                                     &Card::mAddDingren, &Card::mAddQiangduan, &Card::mAddPujiu,    &Card::mAdd1VS1};

int mainAttribute(const Card& card) {
  constexpr int kBack = 6, kKeeper = 8, kShooting = 5, kClearance = 8, kSaves = 14;
  SkillVo skill;
  SkillData::getInstance()->getSkillDataById(card.getSkillId1(), skill);
  // A skill without an attribute falls back on the position: 6 gives 8, 8 gives 14 and the others
  // give 5. Each of these lies in a group of shownAttributes.
  if (skill.getFetterAtt() != 0) return skill.getFetterAtt();
  return card.getSelfPosition() == kBack ? kClearance : card.getSelfPosition() == kKeeper ? kSaves : kShooting;
}

}  // namespace

Card* cardOf(long long id) { return user().honourCardDic.at(id); }

std::string twinKeyOf(const Card& card) {
  // The separators keep numbers apart that would otherwise run together, such as level 1 with star
  // 12 and level 11 with star 2.
  return formatted("%d_%d_%d_%d", card.getPlayerId(), card.getLevel(), card.getStar(), card.getGradation());
}

Ref<HorReinforceLevelVo> levelRow(int level) {
  Dictionary<HorReinforceLevelVo> rows;
  PlayerGrowBase::getInstance()->getAllHonourPlayerLevel(rows);
  // The Ref is made while the local dictionary still exists, since that is gone on return.
  return Ref<HorReinforceLevelVo>(rows.at(level));
}

Ref<HorReinforceStarVo> starRow(int star) {
  Dictionary<HorReinforceStarVo> rows;
  PlayerGrowBase::getInstance()->getAllHonourPlayerStar(rows);
  return Ref<HorReinforceStarVo>(rows.at(star));
}

std::string gradeKey(int gradation) {
  // Only the step goes through withStep. The stage comes from the gradation itself, so withStep
  // cannot shift it.
  return formatted("%d-%d", gradation / kStepsPerStage, withStep(gradation) % kStepsPerStage);
}

Ref<HorAdvancedVo> gradeRow(int gradation) {
  TextDictionary<HorAdvancedVo> rows;
  PlayerGrowBase::getInstance()->getAllHonourPlayerAdvanced(rows);
  return Ref<HorAdvancedVo>(rows.at(gradeKey(gradation)));
}

int stepsOfStage(int stage) {
  TextDictionary<HorAdvancedVo> rows;
  PlayerGrowBase::getInstance()->getAllHonourPlayerAdvanced(rows);
  int steps = 0;
  // The comparison adds 1 for a row of this stage and 0 for others, so an unknown stage has 0
  // steps.
  for (auto [key, row] : rows) steps += row.getGradation() / kStepsPerStage == stage;
  return steps;
}

int addition(const Card& card, int attribute) {
  // The index found in kKinds selects the field, so a new kind there needs a field at the same
  // place. Unknown kinds give 0.
  for (size_t i = 0; i < std::size(power::kKinds); ++i)
    if (power::kKinds[i] == attribute) return card.*kAdditionFields[i];
  return 0;
}

std::vector<int> shownAttributes(const Card& card) {
  const int main = mainAttribute(card);
  // A main attribute of 9 gives 9, 8, 10. One outside the groups, such as 12, gives an empty list.
  for (const auto& [first, last] : {std::pair{5, 7}, {8, 10}, {14, 15}}) {
    if (main < first || main > last) continue;
    std::vector<int> types{main};
    for (int type = first; type <= last; ++type)
      if (type != main) types.push_back(type);
    return types;
  }
  return {};
}

Card withAdditions(Card card) {
  PlayerData& players = *PlayerData::getInstance();
  Card base;
  players.getPlayerInfoById(card.getPlayerId(), base);
  // The card is a copy, so the caller's card does not change. A bound card takes the type of the
  // player it is bound to.
  addHonour(card, base, card.getBindPlayer() > 0 ? players.getPlayerTypeById(card.getBindPlayer()) : kUnboundType);
  return card;
}

void takeBalances(const ReinforceModel& model) {
  for (const auto* list : {&model.awardDic, &model.returnPropDic})
    for (auto [key, goods] : *list)
      PropertyUtil::updateProperty(goods.getGoodsType(), goods.getGoodsId(), goods.getGoodsNum());
}

void cardGrew(Card& card) {
  // The additions come first, because calcPlayerZhanli and the copying below work with this card.
  card = withAdditions(card);
  user().calcPlayerZhanli(card, true);
  HonourPlayerVo* record = user().honourRecordDic.at(card.getId());
  if (!record) return;
  record->setLevel(card.getLevel());
  record->setStar(card.getStar());
  record->setAdvanced(card.getGradation());
  // The copy in the squad is found by the record's NewHonorId, not by the card's own id.
  Card* inSquad = card.getBindPlayer() > 0 ? user().playerDic.at(record->getNewHonorId()) : nullptr;
  if (!inSquad) return;
  inSquad->setLevel(card.getLevel());
  inSquad->setStar(card.getStar());
  inSquad->setHonourStar(card.getStar());
  inSquad->setGradation(card.getGradation());
  for (const auto field : kAdditionFields) inSquad->*field = card.*field;
  // This comes last, when the copy has all its new values.
  playerChanged(*inSquad, Announce::InLineup);
}

void raiseStar(long long id, int star) {
  constexpr int kHonourCollection = 2;
  Card* card = cardOf(id);
  if (!card) return;
  // Both star fields are set before cardGrew, which passes the star on.
  card->setStar(star);
  card->setHonourStar(star);
  cardGrew(*card);
  if (const int news = user().checkPlayerActive(card->getPlayerId(), star, kHonourCollection); news > 0)
    TipUtil::getInstance()->setPlayerAchieveTip(news);
}

void useUp(const Ids& materials) {
  for (const long long id : materials) {
    // Pointers from cardOf for these ids should not be used after this.
    user().honourRecordDic.remove(id);
    user().honourCardDic.remove(id);
  }
}

std::string joined(const Ids& ids, const char* between) {
  std::string text;
  // The ids 3, 5 and 8 give "3-5-8"; no ids give an empty text.
  for (const long long id : ids) text += (text.empty() ? "" : between) + std::to_string(id);
  return text;
}

}  // namespace honourGrowth
