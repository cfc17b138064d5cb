/*
 * Reads the qualifying contest's responses and sends the lineup chosen for it. Several parts of
 * the responses describe a standing of the same type but name its fields differently, so each has
 * its own table from names to fields. Polling and the main information start a new record each
 * time, while the award and ranking lists grow row by row through addNextRank().
 */
#include "Model/Leagues/Qualifying/QualifyingModel.h"

#include "Model/Readers/Lists.h"
#include "Model/Squads/Lineup/LineupParameters.h"

namespace {

using Standing = QualifyingInfoVo;
using Poll = QualifyingPollingVo;

constexpr FieldOf<Standing> kThisSeason[] = {
    {"matchstatus", &Standing::mMatchSatus}, {"garde", &Standing::mDan1},     {"level", &Standing::mDan2},
    {"round", &Standing::mSeason},           {"type", &Standing::mNewSeason}, FIELDS(Standing, Star, Settlement)};
// Read from the same response as kThisSeason, under "last" names, into a record of its own.
constexpr FieldOf<Standing> kLastSeason[] = {{"lastGarde", &Standing::mDan1},
                                             {"lastLevel", &Standing::mDan2},
                                             {"lastStar", &Standing::mStar},
                                             {"lastId", &Standing::mSeason}};
constexpr FieldOf<Standing> kRankedClub[] = {{"grade", &Standing::mDan1},    {"level", &Standing::mDan2},
                                             {"name", &Standing::mTeamName}, {"icon", &Standing::mClub},
                                             {"serverNo", &Standing::mSid},  FIELDS(Standing, Star, Channel)};
constexpr FieldOf<Poll> kPoll[] = {
    {"matchstatus", &Poll::mMatchSatus},
    FIELDS(Poll, RemainTime, MyFirst, IsMyTurn, Turn, MyPlayerIds, OppositionsPlayersIds, PlayerList),
    FIELDS(Poll, MyDan1, MyDan2, MyStar, MySid, MyChannel),
    FIELDS(Poll, OppoDan1, OppoDan2, OppoStar, OppoIcon, OppoSid, OppoChannel, OppoTeamName),
    FIELDS(Poll, Formation, Escape, MatchId, Prepare)};

// Appends a row under the next rank: after 3 rows the new one gets 4. The ranks must run from 1
// without gaps, since with ranks 1 and 3 the count of 2 would lead back to row 3.
Standing& addNextRank(Dictionary<Standing>& rows) {
  const int rank = rows.count() + 1;
  Standing& row = rows.need(rank);
  row.setRank(rank);
  return row;
}

}  // namespace

bool QualifyingModel::getSavelineup(int formationId, const std::map<int, long long>& playerIdsByPosition, bool byHand,
                                    Call<> done) {
  return post(2282, lineupParameters(formationId, playerIdsByPosition), done, byHand ? Ordered : Quiet);
}

void QualifyingModel::onGetPollingInfoCb(const Json::Value& data) {
  pollingVo = make<QualifyingPollingVo>();
  read(*pollingVo, data, kPoll);
}

void QualifyingModel::onGetMainInfoCb(const Json::Value& data) {
  mainInfoVo = make<QualifyingInfoVo>();
  read(*mainInfoVo, data, kThisSeason);
  parseCommonAward(member(data, "awardList"), mainInfoVo->awardDic);
  // Last season's standing is read just when the type is 1; otherwise lastSeasonInfoVo stays as it
  // was.
  if (mainInfoVo->getNewSeason() != 1) return;
  lastSeasonInfoVo = make<QualifyingInfoVo>();
  read(*lastSeasonInfoVo, data, kLastSeason);
}

void QualifyingModel::onGetRankInfoCb(const Json::Value& data) {
  constexpr int kLeastRanks = 10;
  for (const Json::Value& entry : list(data, "awardList")) {
    Standing& tier = addNextRank(seasonAwardDic);
    tier.setDan1(integer(entry, "levels"));
    parseCommonAward(member(entry, "propList"), tier.awardDic);
  }
  if (!hasList(data, "rankList")) return;
  // Clubs take their rank from their order in the list. If 3 came into an empty dictionary, the
  // loop after this would add blank rows for ranks 4 to 10.
  for (const Json::Value& entry : list(data, "rankList")) read(addNextRank(seasonRankDic), entry, kRankedClub);
  while (seasonRankDic.count() < kLeastRanks) addNextRank(seasonRankDic);
}
