/*
 * Loads, saves and changes the lineup of the tactical campaign, which is kept in HonourUserData. A
 * load reads the team's value and buffs with readTeam(), then builds each card in readPlayer()
 * from the response and the recruit tables. The response to a save goes through readTeam() alone,
 * so the buffs are renewed while the players stay as they are. The commands have formats of their
 * own, hence the functions for their parameters.
 */
#include "Model/Squads/TacticalLineup/TacticalLineupModel.h"

#include "Model/Readers/Lists.h"
#include "Model/Squads/TacticalLineup/TacticalPlayers.h"
#include "Util/Team/HonourUserData.h"

namespace {

// Also called for the response to a save.
void readTeam(const Json::Value& data) {
  static constexpr FieldOf<TacticalBuffVo> kBuff[] = {
      {"buffId", &TacticalBuffVo::mId}, {"level", &TacticalBuffVo::mBuffLevel}, {"num", &TacticalBuffVo::mEffectNum}};
  HonourUserData& team = *HonourUserData::getInstance();
  team.setTeamValue(integer(data, "initVal"));
  team.teamBuffDic.clear();
  team.teamBuffProArray.clear();
  tactical::Buffs buffs;
  readList(buffs, list(data, "buffList"), kBuff, &TacticalBuffVo::mId);
  // The response gives only id, level and number. The type that the loop below sorts by isn't
  // among them, so complete() has to run first.
  tactical::complete(buffs);
  // Types up to kTeamTypes go into teamBuffDic, higher ones into teamBuffProArray. The Ref keeps a
  // buff alive after the local dictionary is gone.
  for (auto [id, buff] : buffs)
    (buff.getMinType() > tactical::kTeamTypes ? team.teamBuffProArray : team.teamBuffDic).set(id, Ref(&buff));
}

Ref<PlayerInstanceVo> readPlayer(const Json::Value& entry, int place) {
  Ref<PlayerInstanceVo> player = readTacticalPlayer(entry, place);
  player->setHonourStatusBuff(text(entry, "buff"));
  // The lookup in the tables expects a dictionary by player id, so the single player is wrapped in
  // one.
  Dictionary<PlayerInstanceVo> named;
  named.set(player->getPlayerId(), player);
  TactialAdvanceData& tables = *TactialAdvanceData::getInstance();
  tables.getMyRecruitPlayerData(named, std::to_string(player->getPlayerId()));
  tables.getTacticalPlayerInfoById(player->getPlayerId(), *player);
  // Has to stay after the lookups, so that it copies the star the player ends up with.
  player->setInitStar(player->getStar());
  return player;
}

bool onGetTacticalLineupInfoCb(const Json::Value& data) {
  HonourUserData& team = *HonourUserData::getInstance();
  readTeam(data);
  team.setFormationId(integer(data, "formatId"));
  // Without a player list the load still succeeds: value, buffs and formation are new, while the
  // players and their sync flag stay.
  if (!hasList(data, "playerList")) return true;
  team.playerDic.clear();
  int place = 0;
  for (const Json::Value& entry : list(data, "playerList")) {
    // Places count from 1 in the order of the list.
    const Ref<PlayerInstanceVo> player = readPlayer(entry, ++place);
    // Stored by getId(), whereas the tables are searched by getPlayerId().
    team.playerDic.set(player->getId(), player);
  }
  team.setPlayerSyncFlag(0);
  return true;
}

// Puts starters and bench into one text, with the id before the position: player 501 at 1 and 502
// at 2 give "501-1#502-2". lineupParameters() writes its bench the other way round, and skips
// positions below 1, which this function doesn't.
Parameters savedLineup(int formationId, const std::map<int, long long>& idsByPosition) {
  std::string players;
  for (const auto& [position, id] : idsByPosition)
    players += (players.empty() ? "" : "#") + std::to_string(id) + "-" + std::to_string(position);
  return {{"formatId", formationId}, {"playerBattle", players}};
}

// Each seat is sent with both id and position, so an empty place needs neither its position as id
// nor a fixed order, as it does in LineupRequests::swapParameters().
Parameters swappedSeats(const Squad::Seat& pressed, const Squad::Seat& selected) {
  return {{"playerA", pressed.id},
          {"playerB", selected.id},
          {"positionA", pressed.position},
          {"positionB", selected.position}};
}

}  // namespace

// "playerA" names the player to take off as well as the pressed seat of a swap.
constinit const LineupRequests TacticalLineupModel::kRequests{.load = 2176,
                                                              .save = 2177,
                                                              .swap = 2179,
                                                              .takeOff = 2180,
                                                              .loaded = &onGetTacticalLineupInfoCb,
                                                              .saved = &readTeam,
                                                              .saving = &savedLineup,
                                                              .swapping = &swappedSeats,
                                                              .takenOff = "playerA"};
