/*
 * Calculates what a player gains from his fight spirits, his skins and the team's kit. One
 * template goes through the worn spirits and hands each bonus to its caller, which either collects
 * the single bonuses or adds them up by kind. Both callers thus count the same pieces and suits.
 * They use the user's own spirits unless another dictionary is passed. The functions for skins and
 * kit supply the user's data to the power calculations.
 */
#include "Data/Items/FightSpiritData.h"
#include "Data/Players/PlayerSkin.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/TeamRecords.h"
#include "Util/Power/Outfit.h"
#include "Util/Team/UserData.h"

// The bonuses of fight spirits, skins and kit for a player.

namespace {

// Goes through the fight spirits that the player wears. Calls text(bonuses, times, withNames) for each of their lists
// of bonuses, and suit(type, pieces, times) for the bonus of two or four pieces of one type. Six pieces get the bonus
// for two twice, and that for four once.
template <class Text, class Suit>
void eachSpiritBonus(const PlayerInstanceVo& player, const UserData::FightSpirits& all, Text&& text, Suit&& suit) {
  // At most six spirits count, so there can be no more than six types either. The loop stops at
  // the sixth, which keeps the arrays within bounds.
  constexpr int kMost = 6;
  int types[kMost] = {}, counts[kMost] = {}, kinds = 0, worn = 0;
  for (auto [id, spirit] : all) {
    if (spirit.getPlayerId() <= 0 || spirit.getPlayerId() != player.getId() || spirit.getUid() != player.getUid())
      continue;
    // The place of this type among those met so far, or "kinds" if it is new. Spirits of the types
    // 7, 9 and 7 give the types 7 and 9 with the counts 2 and 1.
    const int place = static_cast<int>(std::find(types, types + kinds, spirit.getType()) - types);
    if (place == kinds) types[kinds++] = spirit.getType();
    ++counts[place];
    text(spirit.getInitial(), 1, false);
    // This list counts once for each star, unlike the initial one, which counts once in total.
    text(spirit.getEvolution(), spirit.getStar(), true);
    // The bonuses of 2 to 6 stars have a field each; those of 7 to 9 stars are in one text.
    const std::string* const stars[] = {&spirit.getTwoStars(), &spirit.getThreeStars(), &spirit.getFourStars(),
                                        &spirit.getFiveStars(), &spirit.getSixStars()};
    // The lists of the lower stars stay in force: a spirit with 4 stars gets those for 2, 3 and 4.
    for (int star = 2; star <= std::min(spirit.getStar(), 6); ++star) text(*stars[star - 2], 1, false);
    if (spirit.getStar() > 6) {
      const auto high = FightSpiritData::getInstance()->makeStarAdd(spirit.getStarsAdd());
      // The first entry belongs to 7 stars, hence the index star - 7. Stars above 9 add nothing
      // more.
      for (int star = 7; star <= std::min(spirit.getStar(), 9); ++star)
        text(high[static_cast<size_t>(star - 7)], 1, false);
    }
    if (++worn == kMost) break;
  }
  // Odd pieces add nothing: three of a type count like two, and five like four.
  for (int place = 0; place < kinds; ++place) {
    const int count = counts[place];
    if (count >= 2) suit(types[place], 2, count == 6 ? 2 : 1);
    if (count >= 4) suit(types[place], 4, 1);
  }
}

}  // namespace

int UserData::caleFightSpiritAddZhanli(const Card& player, FightSpiritAdds& adds, const FightSpirits* worn) {
  FightSpiritData* tables = FightSpiritData::getInstance();
  eachSpiritBonus(
      player, worn ? *worn : fightSpiritDic,
      [&](const std::string& text, int times, bool names) { tables->getProDetal(text, adds, times, names); },
      [&](int type, int count, int times) {
        FSSuitVo suit;
        suit.setType(type);
        suit.setCount(count);
        tables->getSuitInfo(suit, &adds, times);
      });
  int flat = 0;
  // Only bonuses of value type 1 are points that can be added to a power. The others remain in
  // "adds" for the caller.
  for (auto [key, add] : adds)
    if (add.getAddValueType() == 1) flat += add.getAddValue();
  return flat;
}

UserData::SpiritPower UserData::spiritPower(const Card& player, const FightSpirits* worn) {
  SpiritPower sums;
  // Way 1 gives points, which are summed whatever their kind; way 2 gives a percentage for one
  // kind. Other ways are ignored.
  const auto add = [&](int kind, int way, int value) {
    if (way == 1) sums.flat += value;
    if (way == 2) sums.percent.add(kind, value);
  };
  eachSpiritBonus(
      player, worn ? *worn : fightSpiritDic,
      [&](const std::string& text, int times, bool) {
        // A value of 5 in a list that counts three times adds 15.
        power::eachThree(text, '|', [&](int kind, int way, int value) { add(kind, way, value * times); });
      },
      [&](int type, int count, int times) {
        FSSuitVo suit;
        suit.setType(type);
        suit.setCount(count);
        FightSpiritData::getInstance()->getSuitInfo(suit, nullptr, 0);
        add(suit.getAddType(), suit.getAddValueType(), suit.getAddValue() * times);
        // A suit can have a second bonus; a type of 0 means that it has none.
        if (suit.getAddType1() > 0) add(suit.getAddType1(), suit.getAddValueType1(), suit.getAddValue1() * times);
      });
  return sums;
}

UserData::Kinds<int> UserData::skinPercents(const Card& player) {
  return power::skinPercents(player, seniorRemouldDic,
                             [this](int battleId) { return playerReformAddDic.at(battleId); });
}

void UserData::getRemouldSkinData(PlayerSkinVo& skin) {
  power::remouldSkin(skin, playerReformAddDic.at(skin.getBattleId()));
}

// An entry in the dictionary is not enough: the skin counts only if its status is 1.
bool UserData::isPlayerHasSkin(int skinId) {
  const PlayerSkinDataVo* skin = skinId > 0 ? playerSkinDic.at(skinId) : nullptr;
  return skin && skin->getDebrisStatus() == 1;
}

double UserData::getPercentByCloth(const Card& player) {
  return power::kitPercent(player, clothAddDic, teamInfo.getClub(), teamInfo.getformationId());
}
