/*
 * Fills the model's records from the responses about the points match. The tables pair JSON keys
 * with members; read() applies one to a single record and readList() to a list of rows. A fixture
 * is put together from three JSON objects, and the goal difference is computed once its row has
 * been read. Qualification and league fixtures both go through readMatches() into one dictionary,
 * chosen by "type".
 */
#include "Model/Matches/PointsMatch/IntegralMatchModel.h"

namespace {

using Match = IntegralSaiChenVo;
using Result = IntegralZhanjiVo;
using Youth = IntegralYouthVo;
constexpr FieldOf<IntegralReadyVo> kPhase[] = {{"status", &IntegralReadyVo::mCurStage},
                                               {"countDown", &IntegralReadyVo::mRemainingTime},
                                               {"showStatus", &IntegralReadyVo::mMatchState}};
constexpr FieldOf<IntegralPrizeVo> kPrize[] = {FIELDS(IntegralPrizeVo, MinRank, MaxRank)};
// Holds the keys at the top level of a fixture. "watchTime" goes to MatchTimeStr, while FIELDS
// reads MatchTime from a key of its own.
constexpr FieldOf<Match> kFixture[] = {
    {"homeUid", &Match::mHomeTeamUid},      {"homeScore", &Match::mHomeTeamScore},
    {"visitUid", &Match::mVisitingTeamUid}, {"visitScore", &Match::mVisitingTeamScore},
    {"round", &Match::mMatchRound},         {"id", &Match::mMatchId},
    {"watchTime", &Match::mMatchTimeStr},   FIELDS(Match, MatchLog, MatchStatus, MatchTime)};
// Both nested user objects have the same four keys, so the choice of table alone decides on which
// side a team is stored.
constexpr FieldOf<Match> kHomeUser[] = {{"teamIcon", &Match::mHomeTeamClub},
                                        {"teamName", &Match::mHomeTeamName},
                                        {"channel", &Match::mHomeTeamChannel},
                                        {"sid", &Match::mHomeTeamSid}};
constexpr FieldOf<Match> kVisitUser[] = {{"teamIcon", &Match::mVisitingTeamClub},
                                         {"teamName", &Match::mVisitingTeamName},
                                         {"channel", &Match::mVisitingTeamChannel},
                                         {"sid", &Match::mVisitingTeamSid}};
constexpr FieldOf<Result> kResult[] = {{"rank", &Result::mRanking},
                                       {"lastRank", &Result::mLastRanking},
                                       {"teamIcon", &Result::mTeamClub},
                                       {"uid", &Result::mTeamUid},
                                       {"win", &Result::mWinNum},
                                       {"draw", &Result::mPingNum},
                                       {"fail", &Result::mLoseNum},
                                       {"goal", &Result::mGoalNum},
                                       {"concede", &Result::mLoseBallNum},
                                       {"score", &Result::mJifenNum},
                                       {"activeStatus", &Result::mActStatus},
                                       FIELDS(Result, TeamName, Channel, Sid)};
// The youth response has its own names for rank and score, so kResult can't be used for it,
// although both lists are called "rankList".
constexpr FieldOf<Youth> kYouth[] = {{"otherRank", &Youth::mRanking},
                                     {"lastOtherRank", &Youth::mLastRanking},
                                     {"teamIcon", &Youth::mTeamClub},
                                     {"uid", &Youth::mTeamUid},
                                     {"win", &Youth::mWinNum},
                                     {"singleScore", &Youth::mSingleRoundJifen},
                                     {"otherScore", &Youth::mJifenNum},
                                     {"activeStatus", &Youth::mActStatus},
                                     FIELDS(Youth, TeamName, Channel, Sid)};
constexpr FieldOf<MatchPreViewVo> kLines[] = {FIELDS(MatchPreViewVo, MatchType, MatchLevel, HomeFormatId, HomeFw,
                                                     HomeMf, HomeDf, VisitingFormatId, VisitingFw, VisitingMf,
                                                     VisitingDf)};

}  // namespace

void IntegralMatchModel::onGetReadyMainInfoCb(const Json::Value& data) {
  read(ready, data, kPhase);
  parseCommonAward(list(data, "propList"), ready.awardDic);
}

void IntegralMatchModel::onGetRankPrizeListCb(const Json::Value& data) {
  constexpr int kResults = 1, kYouths = 2;
  for (const Json::Value& entry : list(data, "awardList")) {
    const int type = integer(entry, "type");
    // Other types must be skipped here, because the choice below would take anything that isn't 1
    // for a youth prize.
    if (type != kResults && type != kYouths) continue;
    Dictionary<IntegralPrizeVo>& prizes = type == kResults ? zhanjiPrizeDic : youthPrizeDic;
    // count() is the next free key, and each dictionary counts for itself: starting empty, the
    // types 1, 2, 1 give the keys 0 and 1 in zhanjiPrizeDic and 0 in youthPrizeDic.
    IntegralPrizeVo& prize = prizes.need(prizes.count());
    read(prize, entry, kPrize);
    parseCommonAward(list(entry, "propList"), prize.awardDic);
  }
}

// Entries of another type use up no key: with the types 2, 1, 2 and an empty dictionary, a call
// for type 2 stores the first and the third entry under 0 and 1.
void IntegralMatchModel::readMatches(const Json::Value& matches, int type) {
  for (const Json::Value& entry : matches) {
    if (integer(entry, "type") != type) continue;
    Match& match = saiChenDic.need(saiChenDic.count());
    read(match, entry, kFixture);
    read(match, member(entry, "homeUser"), kHomeUser);
    read(match, member(entry, "visitUser"), kVisitUser);
  }
}

void IntegralMatchModel::onGetZiGeMatchListCb(const Json::Value& data) {
  // The stage and the awards are read from this response too, by the same code as for
  // getReadyMainInfo().
  onGetReadyMainInfoCb(data);
  readMatches(list(data, "matchList"), 1);
}

void IntegralMatchModel::onGetZhanJiListCb(const Json::Value& data) {
  readList(zhanjiDic, list(data, "rankList"), kResult);
  // Must follow readList(), which sets both operands. 12 goals scored and 15 conceded give -3.
  for (auto [place, row] : zhanjiDic) row.setClearWinNum(row.getGoalNum() - row.getLoseBallNum());
}

void IntegralMatchModel::onGetYouthListCb(const Json::Value& data) {
  readList(youthDic, list(data, "rankList"), kYouth);
}

void IntegralMatchModel::onGetSaiChenListCb(const Json::Value& data) {
  setCurRound(integer(data, "round"));
  readMatches(list(data, "matchList"), 2);
}

void IntegralMatchModel::onGetMatchYuLanCb(const Json::Value& data) { read(preview, data, kLines); }
