/*
 * Turns a card's attack, defence and goalkeeping training levels into bonuses, and reports what
 * the levels cost. The bonus methods go through find, which looks up records held in levels_ by
 * track and level. The summed costs and the highest level are queried from the database directly.
 */
#include "Data/Growth/CommonSuperTrain.h"

namespace {

constexpr FieldOf<PlayerSuperTrainVo> kSuperTrainLevelFields[] = {
    FIELDS(PlayerSuperTrainVo, Id, Type, Level, PropOne, PropOneCount, PropTwo, PropTwoCount, AddOneType, AddOneAttri,
           AddOneValue, AddTwoType, AddTwoAttri, AddTwoValue)};
const Table<PlayerSuperTrainVo> superTrainTable{Db::Player, "common_super_train", kSuperTrainLevelFields};

// Every type other than 1 and 2 gives the goalkeeping level, so callers must pass only 1 to 3.
int levelOf(const PlayerInstanceVo& card, int type) {
  return type == 1 ? card.getDAtkLevel() : type == 2 ? card.getDDefLevel() : card.getDGkLevel();
}

}  // namespace

const TextDictionary<PlayerSuperTrainVo>& CommonSuperTrain::getAllSuperTrainData() {
  return levels_.get(
      [](auto& levels) { superTrainTable.all(levels, by(&PlayerSuperTrainVo::mType, &PlayerSuperTrainVo::mLevel)); });
}

const PlayerSuperTrainVo* CommonSuperTrain::find(int type, int level) {
  // Null stands for "no bonus", which callers must check. Level 0 is an untrained track and is
  // answered without a lookup.
  return level > 0 ? getAllSuperTrainData().at(config::keyOf(type, level)) : nullptr;
}

void CommonSuperTrain::getCommonSuperTrain(int type, int level, PlayerSuperTrainVo& training) {
  if (level <= 0) return;
  const PlayerSuperTrainVo* found = find(type, level);
  // A positive level without a record resets the caller's data to an empty record, so no values of
  // an earlier level remain.
  training = found ? *found : PlayerSuperTrainVo();
}

double CommonSuperTrain::getPlayerAdd(int mode, int attribute, const PlayerInstanceVo& card) {
  // Attributes outside these ranges, such as 11 to 13 and 16, belong to no track and get a bonus
  // of 0.
  const int type = attribute >= 5 && attribute <= 7     ? 1
                   : attribute >= 8 && attribute <= 10  ? 2
                   : attribute == 14 || attribute == 15 ? 3
                                                        : 0;
  const PlayerSuperTrainVo* found = type ? find(type, levelOf(card, type)) : nullptr;
  if (!found) return 0;
  if (mode == 1) return found->getAddOneValue();
  // The stored rate is in hundredths of a percent, so 250 becomes 2.5.
  return mode == 2 ? static_cast<float>(found->getAddTwoValue()) / 100.0f : 0;
}

void CommonSuperTrain::getPlayerAllValueAdd(int& flat, int& rate, const PlayerInstanceVo& card) {
  for (const int type : {1, 2, 3})
    if (const PlayerSuperTrainVo* found = find(type, levelOf(card, type))) {
      // A value of 10 adds 30 for attack or defence and 20 for goalkeeping. The factors must match
      // the attribute ranges in getPlayerAdd. Both results are added to what the caller passes in,
      // so they must be initialised.
      flat += found->getAddOneValue() * (type == 3 ? 2 : 3);  // number of attributes in the track
      rate += found->getAddTwoValue();
    }
}

void CommonSuperTrain::getTotleCosat(int type, int level, int& propOne, int& propTwo) {
  config::query(
      Db::Player,
      "select sum(prop_one_count), sum(prop_two_count) from common_super_train where type = ? and level <= ?",
      [&](const config::Row& row) {
        propOne = row.integer(0);
        propTwo = row.integer(1);
      },
      type, level);
}

int CommonSuperTrain::getMaxTrainLevel() {
  return config::integer(Db::Player, "select max(level) from common_super_train where type = 1");
}
