#include "Model/Leagues/Cups/CupRankModel.h"

#include "Data/Players/PlayerData.h"
#include "Model/Leagues/Competition/CompetitionReader.h"

namespace {

constexpr FieldOf<CupRankVo> kCupRank[] = {
    FIELDS(CupRankVo, Rank, Uid, TeamName), {"icon", &CupRankVo::mTeamIcon}, {"num", &CupRankVo::mJinqiu}};

// A player without a name of his own gets the name in the player table.
Ref<CupRankVo> readRankedPlayer(const Json::Value& entry, const std::string& ownName) {
  const auto row = make<CupRankVo>();
  read(*row, entry, kCupRank);
  row->setPlayerName(ownName);
  if (const int playerId = integer(entry, "playerId"); ownName.empty() && playerId > 0) {
    PlayerInstanceVo card;
    PlayerData::getInstance()->getPlayerInfoById(playerId, card);
    row->setPlayerName(card.getName());
  }
  return row;
}

Ref<CupRankVo> readNamedPlayer(const Json::Value& entry) { return readRankedPlayer(entry, text(entry, "playerName")); }

}  // namespace

void CupRankModel::onGetRankListCb(const Json::Value& data) {
  setMatchType(integer(data, "matchType"));
  setFall(integer(data, "fall"));
  for (const auto& [name, rows] : {std::pair("sheList", &scorers.rows), {"zhuList", &assists.rows}}) {
    if (!competition::has(data, name)) return void(fail());
    rows->clear();
    for (const Json::Value& entry : list(data, name)) rows->set(rows->count(), readNamedPlayer(entry));
  }
  if (!competition::has(data, "shevo") || !competition::has(data, "zhuvo")) return void(fail());
  scorers.own = readNamedPlayer(data["shevo"]);
  assists.own = readNamedPlayer(data["zhuvo"]);
}

void CupRankModel::onGetHistoryListCb(const Json::Value& data) {
  setMatchType(integer(data, "matchType"));
  if (!competition::has(data, "rankList")) return void(fail());
  history.clear();
  for (const Json::Value& entry : list(data, "rankList")) history.set(history.count(), readRankedPlayer(entry, ""));
}
