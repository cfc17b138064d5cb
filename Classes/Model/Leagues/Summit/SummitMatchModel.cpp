/*
 * Turns the summit's responses into records. Tables at the top pair each key of a response with
 * the member that takes its value, and the handlers below apply them, so a renamed key is changed
 * in its table only. The main page, the adjustment page and the cheer page share curMatchVo, which
 * setMatchInfoData fills. Values that the server doesn't send in the needed form, such as the goal
 * difference, are worked out after the rows are read.
 */
#include "Model/Leagues/Summit/SummitMatchModel.h"

#include "Model/Leagues/Competition/CompetitionReader.h"

namespace {

// The keys differ from the member names, so each pair is written out: "performance" is the present
// value and "toPerformance" the next one.
constexpr FieldOf<SummitMainVo> kMain[] = {{"level", &SummitMainVo::mCurLevel},
                                           {"group", &SummitMainVo::mCurGroup},
                                           {"season", &SummitMainVo::mCurSeason},
                                           {"performance", &SummitMainVo::mPerformance},
                                           {"toPerformance", &SummitMainVo::mNextPerformance}};
using Match = SummitSaiChenVo;
// Serves both the single current match and the rows of the schedule. Two pairs are easy to
// confuse. "id" goes into MatchLog, which getMatchYuLan needs, and not into MatchId. "showTime" is
// the text to show, while "time" goes into MatchTimeStr, the full date.
constexpr FieldOf<Match> kMatch[] = {{"homeUid", &Match::mHomeTeamUid},
                                     {"homeName", &Match::mHomeTeamName},
                                     {"homeIcon", &Match::mHomeTeamClub},
                                     {"homeScore", &Match::mHomeTeamScore},
                                     {"homeChannel", &Match::mHomeTeamChannel},
                                     {"homeSid", &Match::mHomeTeamSid},
                                     {"visitUid", &Match::mVisitingTeamUid},
                                     {"visitName", &Match::mVisitingTeamName},
                                     {"visitIcon", &Match::mVisitingTeamClub},
                                     {"visitScore", &Match::mVisitingTeamScore},
                                     {"visitChannel", &Match::mVisitingTeamChannel},
                                     {"visitSid", &Match::mVisitingTeamSid},
                                     {"id", &Match::mMatchLog},
                                     {"level", &Match::mMatchLevel},
                                     {"group", &Match::mMatchGroup},
                                     {"round", &Match::mMatchRound},
                                     {"showTime", &Match::mMatchTime},
                                     {"time", &Match::mMatchTimeStr},
                                     FIELDS(Match, MatchStatus, MatchId)};
constexpr FieldOf<SummitAdjustVo> kAdjust[] = {{"num", &SummitAdjustVo::mAdjustNum},
                                               {"beforePerformance", &SummitAdjustVo::mCurPerform},
                                               {"afterPerformance", &SummitAdjustVo::mNextPerform},
                                               FIELDS(SummitAdjustVo, AdjustStatus)};
constexpr FieldOf<SummitHeldBuffVo> kHeldBuff[] = {FIELDS(SummitHeldBuffVo, Type, BuffId)};
constexpr FieldOf<SummitCheerVo> kCheer[] = {
    FIELDS(SummitCheerVo, PropId, PropNum, PropRemainNum, CheerType, HomeSupport, VisitSupport, OtherSupport)};
constexpr FieldOf<MatchPreViewVo> kPreview[] = {FIELDS(MatchPreViewVo, MatchType, MatchLevel, HomeFormatId, HomeFw,
                                                       HomeMf, HomeDf, VisitingFormatId, VisitingFw, VisitingMf,
                                                       VisitingDf)};
// SummitRankVo itself adds only Channel and Sid; the other members come from LeagueRankVo. The net
// goals have no key here because onGetMatchRankInfoCb works them out.
constexpr FieldOf<SummitRankVo> kRank[] = {FIELDS(SummitRankVo, Rank, TeamName, Score, Channel, Sid),
                                           {"uid", &SummitRankVo::mTeamUid},
                                           {"win", &SummitRankVo::mTotalWin},
                                           {"draw", &SummitRankVo::mTotalDraw},
                                           {"fail", &SummitRankVo::mTotalLose},
                                           {"goal", &SummitRankVo::mTotalGoal},
                                           {"concede", &SummitRankVo::mTotalShiQiu},
                                           {"club", &SummitRankVo::mTeamIcon}};
constexpr FieldOf<SummitHonorVo> kHonor[] = {FIELDS(SummitHonorVo, Id, TeamName, Score, Channel, Sid),
                                             {"season", &SummitHonorVo::mSeaSon},
                                             {"uid", &SummitHonorVo::mTeamUid},
                                             {"icon", &SummitHonorVo::mTeamIcon}};

}  // namespace

// Makes a new record for each match instead of overwriting the old one, so a Ref that a caller
// still holds keeps its old values. Without an entry of the given name, curMatchVo isn't touched
// here.
void SummitMatchModel::setMatchInfoData(const Json::Value& data, const char* name) {
  if (!competition::has(data, name)) return;
  curMatchVo = make<SummitSaiChenVo>();
  read(*curMatchVo, data[name], kMatch);
}

void SummitMatchModel::onGetMainInfoCb(const Json::Value& data) {
  read(mainVo, data, kMain);
  setMatchInfoData(data, "matchInfo");
}

void SummitMatchModel::onGetAdjustMainInfoCb(const Json::Value& data) {
  setMatchInfoData(data, "matchInfo");
  readList(buffDic, list(data, "buffList"), kHeldBuff, &SummitHeldBuffVo::mType);
  read(adjustVo, data, kAdjust);
}

// The result goes into the model's own three fields, not into adjustVo or buffDic. Those keep what
// the last getAdjustMainInfo brought, so a caller can compare the values before and after; to
// bring them up to date, getAdjustMainInfo must be sent again.
void SummitMatchModel::onAdjustBuffCb(const Json::Value& data) {
  setNewBuffId(integer(data, "buffId"));
  setAdjustNum(integer(data, "num"));
  setAfterPerformance(text(data, "afterPerformance"));
}

void SummitMatchModel::onGetMatchPrizeInfoCb(const Json::Value& data) {
  for (const Json::Value& entry : list(data, "awardList")) {
    // The running count is the key, as neither level nor rank alone identifies an award: starting
    // from an empty dictionary, the awards get 0, 1, 2 in the server's order.
    SummitPrizeVo& prize = prizeDic.need(prizeDic.count());
    prize.setLevel(integer(entry, "level"));
    // The server calls the rank "no".
    prize.setRank(integer(entry, "no"));
    parseCommonAward(list(entry, "propList"), prize.awardDic);
  }
}

void SummitMatchModel::onGetMatchYuLanCb(const Json::Value& data) { read(preViewVo, data, kPreview); }

void SummitMatchModel::onGetMatchHonorInfoCb(const Json::Value& data) {
  readList(honorDic, list(data, "rankList"), kHonor);
}

void SummitMatchModel::onGetMatchRankInfoCb(const Json::Value& data) {
  // The record type is named explicitly because mRank is declared in LeagueRankVo: the type of the
  // member pointer names that class and not SummitRankVo.
  readList<SummitRankVo>(rankDic, list(data, "rankList"), kRank, &SummitRankVo::mRank);
  // Needs both totals, so it runs after all rows are read. A club with 12 goals scored and 15
  // conceded gets -3.
  for (auto [rank, row] : rankDic) row.setNetGoal(row.getTotalGoal() - row.getTotalShiQiu());
}

// The fixtures use the same table as the current match, so a row of the schedule can be used
// wherever curMatchVo can. The season here goes into the model's CurSeason; the one in mainVo
// comes from getMainInfo.
void SummitMatchModel::onGetSaiChenInfoCb(const Json::Value& data) {
  setCurSeason(integer(data, "season"));
  setCurRound(integer(data, "todayRound"));
  readList(saiChenDic, list(data, "scheduleList"), kMatch);
}

// Handles the response to the cheer page and to a cheer itself, so both must have the same form.
// The match is under "matchVo" here, while the other pages use "matchInfo".
void SummitMatchModel::onCheerMatchCb(const Json::Value& data) {
  setMatchInfoData(data, "matchVo");
  read(cheerVo, data, kCheer);
}
