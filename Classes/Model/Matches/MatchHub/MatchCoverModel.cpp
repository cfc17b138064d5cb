/*
 * Fills one flat record with the state of all competitions. Values at the top level of the
 * response are read first, then kBlocks is worked through in order, with one table of fields for
 * each nested block. A missing required block ends the reading with a failure.
 */
#include "Model/Matches/MatchHub/MatchCoverModel.h"

namespace {

using Cover = MatchCoverVo;

// Pairs are for values whose key differs from the field's name, such as "toukonHeatCount" for
// LfsStatus.
constexpr FieldOf<Cover> kCover[] = {
    FIELDS(Cover, RichStatus, TowerStatus, CupStatus, StoryStatus, PeakCount, GreenGrassAward, CoachRich, CoachTower,
           CoachEurope, CoachPeak, LadderStatus, GreenGrassOpen, GreenGrassTime, TacticalMatchStage,
           TacticalMatchAwardStatus, PrepareStatus, TacticalMatchTime, OpenSeverFirstDay),
    {"peakCoachSweepStauts", &Cover::mPeakSweepStauts},
    {"ladderTime", &Cover::mLadderRemainingTime},
    {"countryLeagueStatus", &Cover::mNationStatus},
    {"countryLeagueTime", &Cover::mNationTime},
    {"championIncomingStatus", &Cover::mChampionStatus},
    {"championIncomingAwardStatus", &Cover::mChampionAward},
    {"championIncomingTime", &Cover::mChampionTime},
    {"toukonHeatCount", &Cover::mLfsStatus}};
// Blocks use the same keys for different things: "startTime" is in this block, in "extend" and in
// "swcBoardVo". Each block therefore needs its own table, which leads to separate fields.
constexpr FieldOf<Cover> kWorldRank[] = {{"startTime", &Cover::mWorldRankStartTime},
                                         {"endTime", &Cover::mWorldRankEndTime}};
constexpr FieldOf<Cover> kRichFamily[] = {FIELDS(Cover, RecruitStatus, RemainingTime, Status)};
constexpr FieldOf<Cover> kLeague[] = {{"remainingTime", &Cover::mLeagueRemainingTime},
                                      {"status", &Cover::mLeagueStatus}};
constexpr FieldOf<Cover> kBusiness[] = {{"startTime", &Cover::mBussinessStartTime},
                                        {"endTime", &Cover::mBussinessEndTime}};
constexpr FieldOf<Cover> kGloryRoad[] = {{"status", &Cover::mGloryRoad}};
constexpr FieldOf<Cover> kBestWorldCup[] = {
    {"openStatus", &Cover::mBwcStatus}, {"awardStatus", &Cover::mBwcAward}, {"startTime", &Cover::mBwcTime}};
// "showStatus" decides whether the competition is shown, and "status" is its stage. Swapping them
// would break the rule that IntegralStatus below 0 hides it.
constexpr FieldOf<Cover> kIntegral[] = {{"showStatus", &Cover::mIntegralStatus},
                                        {"status", &Cover::mIntegralStage},
                                        {"activityTime", &Cover::mIntegralTime}};
constexpr FieldOf<Cover> kGreenTrain[] = {{"openStatus", &Cover::mGreenTrainStatus},
                                          {"awardStatus", &Cover::mGreenTrainAward},
                                          {"activityTime", &Cover::mGreenTrainTime}};
constexpr FieldOf<Cover> kSummit[] = {{"userLevel", &Cover::mSummitLevel},
                                      {"round", &Cover::mSummitRound},
                                      {"season", &Cover::mSummitSeason},
                                      {"status", &Cover::mSummitStatus},
                                      {"weekDay", &Cover::mSummitWeekDay}};
constexpr FieldOf<Cover> kQualifying[] = {
    {"season", &Cover::mQSeason}, {"status", &Cover::mQStatus}, {"time", &Cover::mQTime}};

// An entry without a third value is optional, since required defaults to false. A new block needs
// its table above and an entry here.
constexpr struct {
  const char* name;
  Fields<Cover> fields;
  bool required = false;
} kBlocks[] = {{"worldRank", kWorldRank, true},  {"richFamily", kRichFamily, true}, {"league", kLeague, true},
               {"extend", kBusiness, true},      {"gloryRoad", kGloryRoad, true},   {"swcBoardVo", kBestWorldCup},
               {"imBoardVo", kIntegral},         {"greenBoardVo", kGreenTrain},     {"globalLeagueBoardVo", kSummit},
               {"qualifyingStatus", kQualifying}};

// A block that is null counts as present but empty. The number 0 means that there is no block.
bool hasBlock(const Json::Value& data, const char* name) {
  // For example, "league": null and "league": {} count as present, while "league": 0 and a
  // response without "league" don't. The test for a number comes first, so that an object is never
  // converted to one.
  return data.isObject() && data.isMember(name) && !(data[name].isNumeric() && number(data[name]) == 0);
}

}  // namespace

void MatchCoverModel::onGetMatchStatusCb(const Json::Value& data) {
  read(status, data, kCover);
  for (const auto& block : kBlocks) {
    // What was read before stays in status. If "gloryRoad" is missing, for instance, the top-level
    // values and the four blocks before it are already stored, and the optional blocks after it
    // aren't read.
    if (block.required && !hasBlock(data, block.name)) return void(fail("data format error"));
    read(status, member(data, block.name), block.fields);
  }
}
