/*
 * Works out the before and after texts of a remould stage. changeOf() sends main stages to
 * mainChange() and side stages to one of two functions by the kind of tree: the normal tree is
 * compared with the player's table row, the senior one with the card itself and the value picked.
 * heldAt() gives the present values to the senior texts and, in the same form, to the pop.
 */
#include "Scenes/Cards/Remould/StageChange.h"

#include "Base/Texts.h"
#include "Data/Items/Equipment.h"
#include "Data/Players/PlayerData.h"
#include "Data/Players/PlayerSkin.h"
#include "Scenes/Cards/Remould/RemouldTexts.h"
#include "Util/Players/RemouldSteps.h"

namespace {

using remouldTexts::withPercent;
using Stage = PlayerReformAddVo;

StageChange oneLine(std::string before, std::string after = "") { return {{{std::move(before), std::move(after)}}}; }

// A stage that grows per level multiplies its step: at level 3 with step 5 it shows 15 and then
// 20. A complete stage has no next value, so no arrow. At level 0 the first gain stands alone.
StageChange mainChange(const Stage& stage) {
  constexpr int kPerLevel = 1, kFixed = 2;
  const auto gain = [&](int points) { return stage.getDesc() + formatted("+%d", points); };
  if (stage.getMinType() == kFixed) return oneLine(gain(stage.getAddValue1()));
  if (stage.getMinType() != kPerLevel) return {};
  const int level = stage.getCurLevel(), step = stage.getAddValue2();
  if (level < 1) return oneLine(gain(step));
  return oneLine(gain(level * step), remouldSteps::isComplete(stage) ? "" : gain((level + 1) * step));
}

// Compares the stage with the player's row in the table, even if the card has completed the stage.
StageChange sideChange(const Stage& stage, int playerId) {
  PlayerInstanceVo base;
  PlayerData::getInstance()->getPlayerInfoById(playerId, base);
  const int value = stage.getAddValue1();
  switch (stage.getMinType()) {
    case RemouldTree::kPosition:
      return {{{formatted("selfpos%d.png", base.getSelfPosition()), formatted("selfpos%d.png", value)}}, true};
    case RemouldTree::kRelationBonus:
      // The first equipment relation in the list supplies the percentage: with 10 there and 5 in
      // the stage, the line goes from 10% to 15%.
      for (auto [id, any] : relationsOf(base))
        if (const PlayerRelationVo* relation = equipRelationOf(base, any.getRelationId()))
          return oneLine(withPercent(stage.getDesc(), relation->getAddValue1()),
                         withPercent(stage.getDesc(), relation->getAddValue1() + value));
      break;
    case RemouldTree::kSkill:
      return oneLine(remouldTexts::skill(base.getSkillId1()), remouldTexts::skill(value));
    case RemouldTree::kRelationEquip:
      if (const PlayerRelationVo* relation = equipRelationOf(base, value)) {
        EquipmentInstanceVo piece;
        // The last digit isn't part of the equipment id: 12345 looks up 1234.
        Equipment::getInstance()->getEquipInfoById(stage.getAddValue2() / 10, piece);
        return oneLine(relation->getName(), piece.getName());
      }
      break;
    case RemouldTree::kPlayerType:
      return oneLine(remouldTexts::playerType(base.getPlayerType()), remouldTexts::playerType(value));
    case RemouldTree::kSkin:
      return oneLine(stage.getDesc());
    case RemouldTree::kRelationAttribute:
      if (const PlayerRelationVo* relation = equipRelationOf(base, value))
        return oneLine(relation->getAddType1Name(), stage.getDesc());
      break;
  }
  return {};
}

// Returns a copy, or an empty record if the card lacks the relation, so callers need no null test.
// Kinds without a relation, such as a skill, end up at the second equipment too; callers don't use
// the result for them.
PlayerRelationVo relationAt(const Stage& stage, PlayerInstanceVo& card) {
  const Relation which = stage.getMinType() == RemouldTree::kFirstEquipAttribute ? Relation::FirstEquip
                         : stage.getMinType() == RemouldTree::kPlayersAttribute  ? Relation::FirstPlayers
                                                                                 : Relation::SecondEquip;
  const PlayerRelationVo* relation = relationOf(card, which);
  return relation ? *relation : PlayerRelationVo{};
}

StageChange seniorChange(const RemouldTree& tree, const Stage& stage, PlayerInstanceVo& card,
                         const RemouldChoice& choice) {
  const bool chosen = choice.value != 0;
  // Nothing picked and nothing remoulded yet: there is no pair to show, just the hint.
  if (!chosen && stage.getCurLevel() < 1) return oneLine(texts::reinforce("remould_tip"));
  const RemouldHeld held = heldAt(tree, stage, card);
  const PlayerRelationVo relation = relationAt(stage, card);
  // Without a choice the second text is empty, which hides the arrow.
  const auto after = [&](const std::string& name, int percent) { return chosen ? withPercent(name, percent) : ""; };
  switch (stage.getMinType()) {
    case RemouldTree::kFirstEquipAttribute:
    case RemouldTree::kSecondEquipAttribute:
    case RemouldTree::kPlayersAttribute:
      // The two percentages can differ: the first is what the card has, the second comes from
      // heldAt(), which takes it from the stage for equipment. A card at 10 with a stage of 15
      // shows 10% and 15%.
      return oneLine(withPercent(relation.getAddType1Name(), relation.getAddValue1()),
                     after(choice.name, held.percent));
    case RemouldTree::kSecondEquip:
      return oneLine(relation.getName(), choice.name);
    case RemouldTree::kSeniorSkill:
      return oneLine(remouldTexts::skill(card.getSkillId1()), choice.name);
    case RemouldTree::kSkinAttributes:
      return {{{withPercent(remouldTexts::attribute(held.value), held.percent), after(choice.name, held.percent)},
               {withPercent(remouldTexts::attribute(held.value2), held.percent2), after(choice.name2, held.percent2)}}};
  }
  return {};
}

}  // namespace

StageChange changeOf(const RemouldTree& tree, const Stage& stage, PlayerInstanceVo& card, const RemouldChoice& choice) {
  if (stage.getType() == RemouldTree::kMainType) return mainChange(stage);
  return tree.kind() == RemouldTree::kNormal ? sideChange(stage, card.getPlayerId())
                                             : seniorChange(tree, stage, card, choice);
}

RemouldHeld heldAt(const RemouldTree& tree, const Stage& stage, PlayerInstanceVo& card) {
  const PlayerRelationVo relation = relationAt(stage, card);
  switch (stage.getMinType()) {
    case RemouldTree::kFirstEquipAttribute:
    case RemouldTree::kSecondEquipAttribute:  // the first remould raises the bonus, so any attribute may be picked
      // With attribute 3 on the card, level 0 returns 0 and level 1 returns 3, which the pop then
      // ticks and refuses as unchanged.
      return {.value = stage.getCurLevel() < 1 ? 0 : relation.getAddType1(), .percent = stage.getAddValue1()};
    case RemouldTree::kSecondEquip:
      return {relation.getRelation1Id()};
    case RemouldTree::kSeniorSkill:
      return {card.getSkillId1()};
    case RemouldTree::kPlayersAttribute:
      return {.value = relation.getAddType1(), .percent = relation.getAddValue1()};
    case RemouldTree::kSkinAttributes: {
      PlayerSkinVo skin;
      PlayerSkin::getInstance()->getPlayerSkinInfoById(tree.skinId(), skin);
      // The player's own pick of attributes goes before the skin's default pair; the percentages
      // are the skin's in both cases.
      const auto [first, second] =
          skinChoiceOf(card.getPlayerId(), tree.skinId()).value_or(std::pair(skin.getAddType1(), skin.getAddType2()));
      return {first, second, skin.getAddValue1(), skin.getAddValue2()};
    }
  }
  return {};
}
