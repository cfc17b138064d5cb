/*
 * Reads the server's answer to a career match, or to several sweeps at once, into the gains, and
 * sets up the opponent. An answer with a list of awards is treated as sweeps and ends there.
 * Otherwise the drops and cards are read and the away side is filled from a stored lineup. The
 * legend matches differ here only in the table that names this lineup.
 */
#include "Model/Career/PlayerCareerPveModel.h"

#include "Data/Competitions/MatchesLegendMatch.h"
#include "Data/Competitions/PlayerCareerMatch.h"
#include "Data/Competitions/PvePlayer.h"
#include "Data/Records/PlayerBattleVo.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"

namespace {

MatchGains::Drops dropsOf(const Json::Value& from) {
  MatchGains::Drops drops;
  for (const Json::Value& entry : list(from, "dropOutList")) {
    auto goods = make<GoodsExVo>();
    goods->setGoodsId(integer(entry, "p"));
    goods->setLevel(integer(entry, "l"));
    goods->setGoodsNum(integer(entry, "n"));
    goods->setGoodsType(integer(entry, "t"));
    goods->setId(number(entry, "i"));
    drops.push_back(goods);
  }
  return drops;
}

}  // namespace

// Several sweeps at once say what the team has now beside what they brought.
void PlayerCareerPveModel::parseSweeps(const Json::Value& data) {
  // Each sweep keeps its own list of drops, so the list for a single match is emptied.
  gains.drops.clear();
  for (const Json::Value& sweep : list(data, "awardList")) gains.sweeps.push_back(dropsOf(sweep));
  gains.experience = integer(data, "addExperience");
  gains.coin = integer(data, "addCoin");
  readTeam(data);
}

void PlayerCareerPveModel::parseMode(const Json::Value& data) {
  MatchModel::parseMode(data);
  if (member(data, "awardList").isArray()) return parseSweeps(data);
  gains.drops = dropsOf(data);
  for (const Json::Value& entry : list(data, "cardList")) {
    auto card = make<PlayerInstanceVo>();
    card->setPlayerId(integer(entry, "playerId"));
    PlayerUtil::getInstance()->getPlayerInitData(*card, false);
    const bool drawn = number(entry, "type") == 1;
    // Cards of type 1 go to the front and the others keep their order behind them. If there were
    // several of type 1, the last one read would come first.
    gains.cards.insert(drawn ? gains.cards.begin() : gains.cards.end(), card);
  }
  if (matchId() > 0) addOpponent();
}

int PlayerCareerPveModel::lineupId(int matchId) const {
  // The lineup depends on the user's club as well as on the match, unlike in the legend matches.
  return PlayerCareerMatch::getInstance()->getMatchPlayerId(UserData::getInstance()->teamInfo.getClub(), matchId);
}
int MatchesLegendPveModel::lineupId(int matchId) const {
  return MatchesLegendMatch::getInstance()->getMatchPlayerId(matchId);
}

void PlayerCareerPveModel::addOpponent() {
  PlayerBattleVo lineup;
  PvePlayer::getInstance()->getPvePlayers(lineupId(matchId()), lineup);
  away.formation = lineup.getFormationId();
  away.players.clear();
  int place = 0;
  for (const PlayerInstanceVo& player : lineup.players) {
    // Counted for empty entries too, so that players keep their places: ids 7, 0 and 9 fill places
    // 1 and 3.
    ++place;
    if (player.getPlayerId()) away.players.set(place, make<PlayerInstanceVo>(player));
  }
}
