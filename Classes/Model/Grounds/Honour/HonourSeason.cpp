/*
 * Reads one season's matches and outstanding players, and finds a player by type. Each player
 * starts from the player table, and the response's values are laid over it. take() empties both
 * dictionaries first, so nothing of an earlier season remains even if a list is absent.
 */
#include "Model/Grounds/Honour/HonourSeason.h"

#include "Data/Players/PlayerData.h"
#include "Util/Team/UserData.h"

namespace {

void readSeasonPlayer(PlayerInstanceVo& player, const Json::Value& entry) {
  constexpr FieldOf<PlayerInstanceVo> kDeed[] = {FIELDS(PlayerInstanceVo, Id, PlayerType),
                                                 {"num", &PlayerInstanceVo::mNumber},
                                                 {"zhanli2", &PlayerInstanceVo::mZhanLi}};
  constexpr FieldOf<PlayerInstanceVo> kGrown[] = {FIELDS(PlayerInstanceVo, Gradation, Level, SkinId, Star),
                                                  {"star", &PlayerInstanceVo::mHonourStar}};
  // Here type 1 means the table's values, while the honour hall's player uses 2 for that, so the
  // two constants cannot be merged.
  constexpr int kAsInTable = 1;
  PlayerData::getInstance()->getPlayerInfoById(integer(entry, "playerId"), player);
  read(player, entry, kDeed);
  if (integer(entry, "type") == kAsInTable) {
    player.setLevel(1);
    player.setGradation(0);
    player.setSkinId(0);
    player.setZonghe(player.getCommentBase());
    return;
  }
  read(player, entry, kGrown);
  player.setZonghe(integer(entry, "zhanli") / 100);
  // The lookup needs the card id read through kDeed; a card that the user does not own keeps its
  // position.
  if (const PlayerInstanceVo* own = user().playerDic.at(player.getId())) player.setSelfPosition(own->getSelfPosition());
}

}  // namespace

void HonourSeasonInfoVo::take(const Json::Value& data) {
  constexpr FieldOf<HonourMatchVo> kMatch[] = {
      FIELDS(HonourMatchVo, Win, Draw, Fail, Type, LogStatus, MatchLevel, MatchGroup, MatchRank, MatchWeek)};
  matchDic.clear();
  readList(matchDic, member(data, "matchList"), kMatch);
  seasonPlayerDic.clear();
  if (const Json::Value& players = member(data, "playerList"); players.isArray())
    for (Json::ArrayIndex i = 0; i < players.size(); ++i) {
      if (integer(players[i], "playerId") <= 0) continue;
      const auto player = make<PlayerInstanceVo>();
      readSeasonPlayer(*player, players[i]);
      // The key is the place in the response, so skipped entries leave gaps: player ids 5, 0, 7
      // are stored at 0 and 2.
      seasonPlayerDic.set(i, player);
    }
  setMatchStatus(integer(data, "matchStatus"));
}

// If several players have the type, the last one in the dictionary wins; null means none has it.
// The dictionary holds the player, so do not keep the pointer across take().
const PlayerInstanceVo* HonourSeasonInfoVo::best(PlayerType type) const {
  const PlayerInstanceVo* last = nullptr;
  for (auto [place, player] : seasonPlayerDic)
    if (player.getPlayerType() == type) last = &player;
  return last;
}
