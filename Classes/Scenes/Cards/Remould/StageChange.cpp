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

StageChange mainChange(const Stage& stage) {
  constexpr int kPerLevel = 1, kFixed = 2;
  const auto gain = [&](int points) { return stage.getDesc() + format("+%d", points); };
  if (stage.getMinType() == kFixed) return oneLine(gain(stage.getAddValue1()));
  if (stage.getMinType() != kPerLevel) return {};
  const int level = stage.getCurLevel(), step = stage.getAddValue2();
  if (level < 1) return oneLine(gain(step));
  return oneLine(gain(level * step), remouldSteps::isComplete(stage) ? "" : gain((level + 1) * step));
}

// Compared with the player as the table has him, also when the stage is done.
StageChange sideChange(const Stage& stage, int playerId) {
  PlayerInstanceVo base;
  PlayerData::getInstance()->getPlayerInfoById(playerId, base);
  const int value = stage.getAddValue1();
  switch (stage.getMinType()) {
    case RemouldTree::kPosition:
      return {{{format("selfpos%d.png", base.getSelfPosition()), format("selfpos%d.png", value)}}, true};
    case RemouldTree::kBondBonus:
      for (auto [id, any] : bondsOf(base))
        if (const PlayerRelationVo* bond = equipBondOf(base, any.getRelationId()))
          return oneLine(withPercent(stage.getDesc(), bond->getAddValue1()),
                         withPercent(stage.getDesc(), bond->getAddValue1() + value));
      break;
    case RemouldTree::kSkill:
      return oneLine(remouldTexts::skill(base.getSkillId1()), remouldTexts::skill(value));
    case RemouldTree::kBondEquip:
      if (const PlayerRelationVo* bond = equipBondOf(base, value)) {
        EquipmentInstanceVo piece;
        Equipment::getInstance()->getEquipInfoById(stage.getAddValue2() / 10, piece);
        return oneLine(bond->getName(), piece.getName());
      }
      break;
    case RemouldTree::kPlayerType:
      return oneLine(remouldTexts::playerType(base.getPlayerType()), remouldTexts::playerType(value));
    case RemouldTree::kSkin:
      return oneLine(stage.getDesc());
    case RemouldTree::kBondAttribute:
      if (const PlayerRelationVo* bond = equipBondOf(base, value))
        return oneLine(bond->getAddType1Name(), stage.getDesc());
      break;
  }
  return {};
}

PlayerRelationVo bondAt(const Stage& stage, PlayerInstanceVo& card) {
  const Bond which = stage.getMinType() == RemouldTree::kFirstEquipAttribute ? Bond::FirstEquip
                     : stage.getMinType() == RemouldTree::kPlayersAttribute  ? Bond::FirstPlayers
                                                                             : Bond::SecondEquip;
  const PlayerRelationVo* bond = bondOf(card, which);
  return bond ? *bond : PlayerRelationVo{};
}

StageChange seniorChange(const RemouldTree& tree, const Stage& stage, PlayerInstanceVo& card,
                         const RemouldChoice& choice) {
  const bool chosen = choice.value != 0;
  if (!chosen && stage.getCurLevel() < 1) return oneLine(texts::reinforce("remould_tip"));
  const RemouldHeld held = heldAt(tree, stage, card);
  const PlayerRelationVo bond = bondAt(stage, card);
  const auto after = [&](const std::string& name, int percent) { return chosen ? withPercent(name, percent) : ""; };
  switch (stage.getMinType()) {
    case RemouldTree::kFirstEquipAttribute:
    case RemouldTree::kSecondEquipAttribute:
    case RemouldTree::kPlayersAttribute:
      return oneLine(withPercent(bond.getAddType1Name(), bond.getAddValue1()), after(choice.name, held.percent));
    case RemouldTree::kSecondEquip:
      return oneLine(bond.getName(), choice.name);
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
  const PlayerRelationVo bond = bondAt(stage, card);
  switch (stage.getMinType()) {
    case RemouldTree::kFirstEquipAttribute:
    case RemouldTree::kSecondEquipAttribute:  // the first time raises the bonus: any attribute is new
      return {.value = stage.getCurLevel() < 1 ? 0 : bond.getAddType1(), .percent = stage.getAddValue1()};
    case RemouldTree::kSecondEquip:
      return {bond.getRelation1Id()};
    case RemouldTree::kSeniorSkill:
      return {card.getSkillId1()};
    case RemouldTree::kPlayersAttribute:
      return {.value = bond.getAddType1(), .percent = bond.getAddValue1()};
    case RemouldTree::kSkinAttributes: {
      PlayerSkinVo skin;
      PlayerSkin::getInstance()->getPlayerSkinInfoById(tree.skinId(), skin);
      const auto [first, second] =
          skinChoiceOf(card.getPlayerId(), tree.skinId()).value_or(std::pair(skin.getAddType1(), skin.getAddType2()));
      return {first, second, skin.getAddValue1(), skin.getAddValue2()};
    }
  }
  return {};
}
