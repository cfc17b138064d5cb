/*
 * Turns buff texts into buffs and these into bonuses for a player. The parsers store ids, levels
 * and counts, complete() adds the table values, parseBuffAddData() merges the results into bonuses
 * by key, and Added::add() picks those that fit one player. For teams of the computer,
 * getRobotPlayerData() builds the opponent, and getRobotValue() turns the effect of its players'
 * buffs into a power.
 */
#include "Util/Power/TacticalBuffs.h"

#include <algorithm>

#include "Data/Lineup/Formation.h"
#include "Util/Helpers/JoinIds.h"
#include "Util/Players/Injury.h"
#include "Util/Team/UserData.h"
#include "engine/base/whole.h"

namespace tactical {
namespace {

// Only the numbers from the text are set here; the attributes stay unset until complete() has run.
void put(Buffs& buffs, int id, int level, int count = 0) {
  const auto buff = make<TacticalBuffVo>();
  buff->setId(id);
  buff->setBuffLevel(level);
  buff->setEffectNum(count);
  buffs.set(id, buff);
}

// Reads buffs that have a count. "size": how many numbers an entry has; 0: at least three.
Buffs countedBuffs(std::string_view text, size_t size) {
  Buffs buffs;
  // Size 0 lets entries of other lengths through, so the length must be checked before entry[2] is
  // read. "12@3@2" gives buff 12 at level 3 with count 2, and "12@3@0" is dropped.
  for (const std::vector<int>& entry : splitNumbers(text, "#", "@", size))
    if (entry.size() >= 3 && entry[2]) put(buffs, entry[0], entry[1], entry[2]);
  complete(buffs);
  return buffs;
}

// Returns what a robot's players add, in per mille. The values are kept, since a map of 256 blocks needs them each time
// it is drawn.
int percentOf(int robotId) {
  static config::Recalled<int> known;
  return known.get(robotId, [robotId] {
    Opponent opponent;
    getRobotPlayerData(robotId, opponent);
    int sum = 0;
    // Type 1 counts up and every other type counts down: 50 of type 1 and 20 of type 2 give 30.
    for (auto [id, buff] : opponent.playerBuffs)
      sum += buff.getBuffType() == 1 ? buff.getAddPerCent() : -buff.getAddPerCent();
    return sum;
  });
}

}  // namespace

void complete(Buffs& buffs) {
  // Without the check an empty list of ids would go to the table lookup.
  if (!buffs.empty()) TactialAdvanceData::getInstance()->getBuffDataBuyStr(joinIds(buffs.keys(), ","), buffs);
}

// The pointer leads into the kept dictionary, so the caller does not own it.
const PlayerGrowTypeVo* playerTypeOf(int type) {
  static config::Kept<Dictionary<PlayerGrowTypeVo>> kept;
  return kept.get([](auto& types) { TactialAdvanceData::getInstance()->getAllHonourPlayerGrowType(types); }).at(type);
}

void parseBuffAddData(const TacticalBuffVo& buff, Bonuses& bonuses, Source source) {
  // The growth of all level entries is summed first, because the whole sum is added to each base
  // attribute below.
  int gain = 0;
  power::eachThree(buff.getLevelAttr(), '#', [&](int, int, int value) { gain += value; });
  power::eachThree(buff.getBaseAttr(), '#', [&](int type, int kind, int value) {
    const auto bonus = make<TacticalBuffAddVo>();
    bonus->setBuffId(buff.getId());
    bonus->setMinType(buff.getMinType());
    bonus->setType(type);
    bonus->setLevel(buff.getBuffLevel());
    bonus->setAddType(kind);
    // Level 1 gives the plain base value, and so does level 0. With a base of 100, a growth of 20
    // and level 3 the value is 100 + 20 * 2 = 140.
    bonus->setAddValue(value + gain * std::max(0, buff.getBuffLevel() - 1));
    bonus->setPosition(buff.getPosition());
    bonus->setGrowType(buff.getGrowType());
    bonus->setBuffType(buff.getBuffType());
    const std::string key = config::keyOf(type, kind, buff.getPosition(), buff.getGrowType(), source);
    // The earlier bonus must be read before set() replaces it. Values and levels are summed, while
    // BuffId is that of the buff parsed last.
    if (const TacticalBuffAddVo* other = bonuses.at(key)) {
      bonus->setAddValue(bonus->getAddValue() + other->getAddValue());
      bonus->setLevel(bonus->getLevel() + other->getLevel());
    }
    bonuses.set(key, bonus);
  });
}

Buffs parseBatterPlayerBuffData(const Dictionary<PlayerInstanceVo>& players) {
  constexpr size_t kBest = 5;
  struct Candidate {
    int id, level = 0, latest = 0;
    // One level outweighs any difference in "latest" as long as that stays from 0 to 9999. Level 3
    // with latest 200 scores 39800, level 2 with latest 0 only 30000.
    int score() const { return level * 10000 + 10000 - latest; }
  };
  std::vector<Candidate> candidates;
  for (auto [key, player] : players) {
    const PlayerGrowTypeVo* type = player.getPosition() > 0 ? playerTypeOf(player.getHonourPlayerType()) : nullptr;
    if (!type) continue;
    for (const std::vector<int>& entry : splitNumbers(type->getBuff(), "#", "-", 2)) {
      auto found = std::ranges::find(candidates, entry[0], &Candidate::id);
      // The insertion can move the vector's storage, so the iterator must be taken from its
      // result.
      if (found == candidates.end()) found = candidates.insert(found, {entry[0]});
      found->level += entry[1];
      found->latest = std::max(found->latest, player.getActiveTime());
    }
  }
  // The sort is stable, so candidates with equal scores stay in the order in which they were
  // found.
  std::ranges::stable_sort(candidates, std::greater(), &Candidate::score);
  if (candidates.size() > kBest) candidates.resize(kBest);
  std::vector<long long> ids;
  for (const Candidate& one : candidates) ids.push_back(one.id);
  Buffs known, best;
  TactialAdvanceData::getInstance()->getBuffDataBuyStr(joinIds(ids, ","), known);
  for (const Candidate& one : candidates) {
    TacticalBuffVo* buff = known.at(one.id);
    // The list was cut to five before the lookup, so an id that the tables lack leaves fewer than
    // five buffs; no other candidate moves up.
    if (!buff) continue;
    buff->setBuffLevel(one.level);
    best.set(one.id, Ref(buff));
  }
  return best;
}

Buffs parsePlayerBuffData(std::string_view text) {
  Buffs buffs;
  for (const std::vector<int>& entry : splitNumbers(text, "#", "-", 2)) put(buffs, entry[0], entry[1]);
  complete(buffs);
  return buffs;
}

Buffs parsePlayerGetBuffAddData(std::string_view text) { return countedBuffs(text, 0); }

Buffs getLineupBuff(int formationId) {
  // The name itself is dropped; the call is there to get formationDic filled before the lookup.
  if (user().formationDic.empty()) user().formationName(formationId);
  const FormationVo* formation = user().formationDic.at(formationId);
  return formation ? countedBuffs(formation->getBuff(), 3) : Buffs();
}

void Added::add(const Bonuses& bonuses, int line, int playerType) {
  for (auto [key, bonus] : bonuses) {
    if (bonus.getPosition() != 0 && bonus.getPosition() != line) continue;
    if (bonus.getGrowType() != 0 && bonus.getGrowType() != playerType) continue;
    const int value = bonus.getBuffType() == 2 ? -bonus.getAddValue() : bonus.getAddValue();
    const bool all = bonus.getType() == 0;
    if (bonus.getAddType() == 1) all ? void(allPoints += value) : points.add(bonus.getType(), value);
    if (bonus.getAddType() == 2) all ? void(allRate += value) : rates.add(bonus.getType(), value);
  }
}

void getRobotPlayerData(int robotId, Opponent& opponent) {
  TactialAdvanceData& tables = *TactialAdvanceData::getInstance();
  tables.getRobotInfoById(robotId, opponent.robot);
  // Buffs with a higher MinType, such as tactics, are left out here.
  for (auto [id, buff] : parsePlayerGetBuffAddData(opponent.robot.getBuff()))
    if (buff.getMinType() <= kTeamTypes) opponent.buffs.set(id, Ref(&buff));
  for (const std::vector<int>& entry : splitNumbers(opponent.robot.getPlayerStr(), "#", "-", 2)) {
    const auto player = make<PlayerInstanceVo>();
    player->setPlayerId(entry[0]);
    player->setHonourPlayerType(entry[1]);
    // parseBatterPlayerBuffData() skips players without a position, so they need one above 0 to
    // count.
    player->setPosition(1);
    opponent.players.set(entry[0], player);
  }
  if (opponent.players.empty()) return;
  const std::string ids = joinIds(opponent.players.keys(), ",");
  tables.getAllRecruitPlayerData(opponent.players, ids);
  tables.getMyRecruitPlayerData(opponent.players, ids);
  opponent.playerBuffs = parseBatterPlayerBuffData(opponent.players);
}

long long getRobotValue(int robotId, int factor, int teamValue, const Dictionary<PlayerInstanceVo>& injured) {
  constexpr int kEleven = 11;
  // The value of one player is scaled to a team of eleven. A team value of 1000, a factor of 1200
  // and player buffs of 100 per mille give 1000 * 1.2 * 11 * 1.1 = 14520.
  const float own = static_cast<float>(teamValue) * (static_cast<float>(factor) / 1000) * kEleven;
  const auto value = toWhole<long long>(own * (static_cast<float>(percentOf(robotId)) / 1000 + 1));
  long long light = 0, heavy = 0;
  for (auto [id, player] : injured) {
    light += player.getWound() == 1;
    heavy += player.getWound() == 2;
  }
  // Each injury takes its loss in percent from one eleventh of the value. With a loss of 10, one
  // injured player costs 14520 * 10 / 1100 = 132. Both kinds are taken from the full value, so
  // they do not compound.
  constexpr int kWhole = 100 * kEleven;
  return value - value * light * kLightInjuryLoss / kWhole - value * heavy * kHeavyInjuryLoss / kWhole;
}

}  // namespace tactical
