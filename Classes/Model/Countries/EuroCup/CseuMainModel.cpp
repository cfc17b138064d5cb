/*
 * Fills the phases of the cup and the ranking of its scorers. The club's own row and the rows of
 * the list both go through readBootRank(), which adds the player's name from the local player
 * data.
 */
#include "Model/Countries/EuroCup/CseuMainModel.h"

#include "Data/Players/PlayerData.h"
#include "Model/Leagues/Competition/CompetitionReader.h"

namespace {

constexpr FieldOf<CseuMainModel> kEuroCup[] = {
    FIELDS(CseuMainModel, LadderStatus, MatchStatus, LadderTeamStatus, CheerStatus, FinalStatus),
    FIELDS(CseuMainModel, LadderTime, PlayerMatchTime, FinalMatchTime, CheerTime, BigMatchTime)};
constexpr FieldOf<CseuBootRankVo> kBootRank[] = {
    FIELDS(CseuBootRankVo, Rank, PlayerId, Uid, TeamName, CountryId, CountryIcon),
    {"channel", &CseuBootRankVo::mChannelId},
    {"sid", &CseuBootRankVo::mServerId},
    {"num", &CseuBootRankVo::mScore}};

void readBootRank(CseuBootRankVo& row, const Json::Value& entry) {
  read(row, entry, kBootRank);
  PlayerInstanceVo card;
  // Without a valid id the card stays blank, and its name still overwrites the row's. This matters
  // for ownRank, which is reused for each answer.
  if (row.getPlayerId() > 0) PlayerData::getInstance()->getPlayerInfoById(row.getPlayerId(), card);
  row.setPlayerName(card.getName());
}

}  // namespace

void CseuMainModel::onInfoCb(const Json::Value& data) { read(*this, data, kEuroCup); }

void CseuMainModel::onRankInfoCb(const Json::Value& data) {
  readBootRank(ownRank, member(data, "rankvo"));
  // ownRank is already updated here, but the old rankDic survives an answer without a list.
  if (!competition::has(data, "rankList")) return void(fail());
  rankDic.clear();
  for (const Json::Value& entry : list(data, "rankList")) readBootRank(rankDic.need(rankDic.count()), entry);
}
