/*
 * Turns what a player wears into percentages. A skin raises single attribute kinds, and its
 * remould has to be applied before its bonus is read. Kits work in two steps: addUpKits() fills a
 * table of tenths of a percent by kind, and kitPercent() picks the kinds that apply to one player
 * and adds them up.
 */
#include "Util/Power/Outfit.h"

#include "Data/Growth/PlayerDataReform.h"
#include "Data/Items/TeamClothData.h"
#include "Data/Players/PlayerSkin.h"
#include "Data/Records/ClothInfoVo.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Helpers/Util.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/ClubIcons.h"
#include "Util/Team/UserData.h"

namespace power {

// With the text "12-1#30-2", skin 12 gives its first bonus and skin 30 its second.
Kinds<int> skinPercents(const PlayerInstanceVo& player, const TextDictionary<Box<int>>& attributes,
                        const std::function<const Dictionary<ReformUserVo>*(int battleId)>& choicesOf) {
  Kinds<int> sums{};
  if (player.getSkinAttr() == "0-0#0-0") return sums;
  const auto worn = Util::numbers(player.getSkinAttr(), "#", "-");
  if (worn.size() != 2) return sums;
  // Both parts are checked before either counts, so "12-1#0-0" gives nothing at all.
  for (const auto& part : worn)
    if (part.size() != 2 || part[0] <= 0) return sums;
  for (const auto& part : worn) {
    PlayerSkinVo skin;
    PlayerSkin::getInstance()->getPlayerSkinInfoById(part[0], skin);
    // Either branch may change the local copy of the skin, so it must run before the kinds and
    // values are read below.
    if (skin.getType() == 1 || skin.getType() == 2)
      PlayerUtil::getInstance()->seniorRemouldPlayerSkinChange(player, skin, &attributes);
    else
      remouldSkin(skin, choicesOf(skin.getBattleId()));
    if (part[1] == 1) sums.add(skin.getAddType1(), skin.getAddValue1());
    if (part[1] == 2) sums.add(skin.getAddType2(), skin.getAddValue2());
  }
  return sums;
}

// A choice of 70015 means kind 7 and 15 percent. Without a row for the stage or a matching choice,
// the skin keeps its own values.
void remouldSkin(PlayerSkinVo& skin, const Dictionary<ReformUserVo>* choices) {
  constexpr int kRemouldSkin = 3, kSkinStage = 8, kKind = 10000;  // kKind: a value contains kind * 10000 + percent
  if (skin.getType() != kRemouldSkin || !choices) return;
  Dictionary<PlayerNewReformVo> options;
  PlayerDataReform::getInstance()->getPlayerNewReformDataByPlayerId(skin.getBattleId(), options);
  const PlayerNewReformVo* option = options.at(kSkinStage);
  const ReformUserVo* choice = option ? choices->at(pairKey(kSkinStage, option->getAddValue1())) : nullptr;
  if (!choice) return;
  skin.setAddType1(choice->getAddValue2() / kKind);
  skin.setAddType2(choice->getAddValue3() / kKind);
  skin.setAddValue1(choice->getAddValue2() % kKind);
  skin.setAddValue2(choice->getAddValue3() % kKind);
}

// With 10 for everybody, 20 for the own club and 5 for the line, the result is 3.5 percent.
double kitPercent(const PlayerInstanceVo& player, const IntDictionary& bonuses, int club, int formationId,
                  bool specialsAreTheUsers) {
  constexpr int kEverybody = 0, kOwnClub = 99;
  if (!isStarter(player)) return 0;
  const auto value = [&](int kind) { return numberIn(bonuses.at(kind)); };
  int sum = value(kEverybody);
  if (club == clubOfIcon(player.getClub())) sum += value(kOwnClub);
  const bool anyClub = specialsAreTheUsers && PlayerUtil::getIsVipPlayer(player.getPlayerId(), player.getBindPlayer());
  const int playsFor = anyClub ? user().teamInfo.getIcon() : player.getClubAdd();
  if (isGeneralClub(playsFor)) sum += value(playsFor);
  if (const int line = linesOf(user().formationName(formationId)).at(player.getPosition())) sum += value(line);
  return sum / 10.0;
}

void addUpKits(const Dictionary<ClothInfoVo>& kits, int club, int wornId, IntDictionary& bonuses) {
  bonuses.clear();
  for (const int type : {99, 1, 2, 4, 8, 0, 20888, 21000}) bonuses.set(type, make<Box<int>>(0));
  for (auto [id, owned] : kits) {
    TeamClothVo kit;
    TeamClothData::getInstance()->getTeamClothInfo(owned.getDebrisId(), club, kit);
    const int value = kit.getAddGrow() + kit.getAddGrow() * owned.getLevel();
    // Types not preset above are ignored. A kit of level 2 that grows by 5 is worth 15 when worn
    // and 7 otherwise.
    if (Box<int>* sum = bonuses.at(kit.getAddType())) sum->value += owned.getDebrisId() == wornId ? value : value / 2;
  }
}

}  // namespace power
