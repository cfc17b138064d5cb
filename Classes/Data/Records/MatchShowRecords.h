#pragma once
#include "Data/Record.h"
#include "Data/Records/GoodsExVo.h"

// What the home screen shows of competitions and events. Times are the server's texts.

struct CareerShowVo : BaseObject {
  FIELD(int, PveMatchPlainId)  // the stage to be played next; 0: the home screen does not show this page
  FIELD(int, PveMatchEliteId)
};
inline constexpr FieldOf<CareerShowVo> kCareerShow[] = {FIELDS(CareerShowVo, PveMatchPlainId, PveMatchEliteId)};

struct ResultShowVo : BaseObject {
  FIELD(int, MatchType)  // 0: the home screen does not show this page
  FIELD(int, MatchRank)
};
inline constexpr FieldOf<ResultShowVo> kResultShow[] = {FIELDS(ResultShowVo, MatchType, MatchRank)};

// A fixture with its two sides.
struct MatchInfoVo : BaseObject {
  FIELD(int, Type)  // 1 the last one played, 2 the next one
  FIELD(int, Fall)  // season
  FIELD(int, MatchId)
  FIELD(int, MatchLogId)
  FIELD(int, MatchType)
  FIELD(int, MatchLevel)
  FIELD(int, MatchGroup)
  FIELD(int, MatchWeek)
  FIELD(std::string, MatchDate)
  FIELD(std::string, MatchTime)
  FIELD(std::string, HomeUid)
  FIELD(std::string, HomeName)
  FIELD(int, HomeIcon)
  FIELD(int, HomeScore)
  FIELD(std::string, HomeWin)  // latest results, "1-3-2": 1 won, 2 drawn, 3 lost
  FIELD(std::string, VisitingUid)
  FIELD(std::string, VisitingName)
  FIELD(int, VisitingIcon)
  FIELD(int, VisitingScore)
  FIELD(std::string, visitingWin)
};
inline constexpr FieldOf<MatchInfoVo> kMatchInfo[] = {
    FIELDS(MatchInfoVo, Type, Fall, MatchId, MatchLogId, MatchType, MatchLevel, MatchGroup, MatchWeek, MatchDate,
           MatchTime, HomeUid, HomeName, HomeIcon, HomeScore, HomeWin, VisitingUid, VisitingName, VisitingIcon,
           VisitingScore, visitingWin)};

struct LadderInfoVo : BaseObject {
  FIELD(int, LadderStatus)  // 1: shown
  FIELD(std::string, LadderTime)
  FIELD(int, LadderMatchStatus)  // 1 top tier, 2 regular season, 0 neither
  FIELD(int, LadderRank)
  FIELD(std::string, LadderRankDesc)
  FIELD(int, LadderScore)
  FIELD(int, LadderEndStatus)  // not 0: counts down
  FIELD(int, LadderRemaining)  // seconds
};
inline constexpr FieldOf<LadderInfoVo> kLadderInfo[] = {FIELDS(LadderInfoVo, LadderStatus, LadderTime,
                                                               LadderMatchStatus, LadderRank, LadderRankDesc,
                                                               LadderScore, LadderEndStatus, LadderRemaining)};

struct TreasureInfoVo : BaseObject {
  FIELD(int, HuntStatus)  // 1: shown
  FIELD(int, HuntScore)
  FIELD(std::string, ActivityHuntTime)
};
inline constexpr FieldOf<TreasureInfoVo> kTreasureInfo[] = {
    FIELDS(TreasureInfoVo, HuntStatus, HuntScore, ActivityHuntTime)};

struct AnnisaryInfoVo : BaseObject {
  FIELD(int, AnnisaryStatus)  // 1: shown
  FIELD(std::string, ActivityAnniTime)
};
inline constexpr FieldOf<AnnisaryInfoVo> kAnnisaryInfo[] = {
    {"anniversaryOpenStatus", &AnnisaryInfoVo::mAnnisaryStatus},
    {"anniversaryOpenTime", &AnnisaryInfoVo::mActivityAnniTime}};

struct NationInfoVo : BaseObject {
  FIELD(int, CountryLeagueStatus)  // above 0: open; the stage of the league
  FIELD(std::string, CountryLeagueTime)
};
inline constexpr FieldOf<NationInfoVo> kNationInfo[] = {FIELDS(NationInfoVo, CountryLeagueStatus, CountryLeagueTime)};

struct FourYearInfoVo : BaseObject {
  FIELD(int, AnniversaryStatus4)  // 1: shown
  FIELD(std::string, AnniversaryTime4)
};
inline constexpr FieldOf<FourYearInfoVo> kFourYearInfo[] = {
    FIELDS(FourYearInfoVo, AnniversaryStatus4, AnniversaryTime4)};

struct PromoteMeleeInfoVo : BaseObject {
  FIELD(int, PmStatus)  // not 0: shown
  FIELD(std::string, PmTime)
  FIELD(int, JoinStatus)  // not 0: may not enter
};
inline constexpr FieldOf<PromoteMeleeInfoVo> kPromoteMeleeInfo[] = {FIELDS(PromoteMeleeInfoVo, PmStatus, PmTime),
                                                                    {"myJoinStatus", &PromoteMeleeInfoVo::mJoinStatus}};

struct AdFensVo : BaseObject {
  FIELD(int, Status)
};

struct BestWorldCupVo : BaseObject {
  FIELD(int, BwcStatus)
  FIELD(std::string, BwcTime)
  FIELD(int, BwcMatch)  // stage of the competition
  FIELD(int, BwcLevel)
  FIELD(int, BwcScore)
  FIELD(int, AwardStatus)
};
inline constexpr FieldOf<BestWorldCupVo> kBestWorldCup[] = {{"openStatus", &BestWorldCupVo::mBwcStatus},
                                                            {"startTime", &BestWorldCupVo::mBwcTime},
                                                            {"competeStatus", &BestWorldCupVo::mBwcMatch},
                                                            {"score", &BestWorldCupVo::mBwcScore},
                                                            {"awardStatus", &BestWorldCupVo::mAwardStatus}};

struct IntegralMatchVo : BaseObject {
  FIELD(int, OpenStatus)  // 0 also means open
  FIELD(std::string, OpenTime)
  FIELD(int, CurStage)
  // Returns whether the page of the present stage opens at once.
  bool isAutoJump() const { return getCurStage() > 1 && getOpenStatus() > 0; }
};
inline constexpr FieldOf<IntegralMatchVo> kIntegralMatch[] = {{"showStatus", &IntegralMatchVo::mOpenStatus},
                                                              {"activityTime", &IntegralMatchVo::mOpenTime},
                                                              {"status", &IntegralMatchVo::mCurStage}};

struct SummitMatchVo : BaseObject {
  FIELD(int, Status)
  FIELD(int, CurLevel)
  FIELD(int, SeaSon)
  FIELD(int, Round)
};
inline constexpr FieldOf<SummitMatchVo> kSummitMatch[] = {FIELDS(SummitMatchVo, Status, Round),
                                                          {"userLevel", &SummitMatchVo::mCurLevel},
                                                          {"season", &SummitMatchVo::mSeaSon}};

// A package that is on sale for a short time.
struct TimeMerchantVo : BaseObject {
  FIELD(int, RechargeId)
  FIELD(std::string, Pid)  // id of the product in the store
  FIELD(int, Money)
  FIELD(int, OldMoney)
  FIELD(int, Price)
  FIELD(int, Status)  // 2: bought
  FIELD(int, Id)
  FIELD(int, Score)
  FIELD(long long, Time)  // server time at which the sale ends; 0: not known yet
  FIELD(bool, Open)
  Dictionary<GoodsExVo> propDic;
};
inline constexpr FieldOf<TimeMerchantVo> kTimeMerchant[] = {
    FIELDS(TimeMerchantVo, RechargeId, Pid, Money, Price, Status, Id)};

// The strengths of two sides before their match.
struct MatchPreViewVo : BaseObject {
  FIELD(int, MatchType)
  FIELD(int, MatchLevel)
  FIELD(int, TopMatchStatus)  // 1: the next two fields are set
  FIELD(int, TopHomeScore)
  FIELD(int, TopVisitingScore)
  FIELD(int, HomeFormatId)
  FIELD(int, HomeFw)
  FIELD(int, HomeMf)
  FIELD(int, HomeDf)
  FIELD(int, VisitingFormatId)
  FIELD(int, VisitingFw)
  FIELD(int, VisitingMf)
  FIELD(int, VisitingDf)
};
inline constexpr FieldOf<MatchPreViewVo> kMatchPreView[] = {
    FIELDS(MatchPreViewVo, MatchType, MatchLevel, TopMatchStatus, TopHomeScore, TopVisitingScore, HomeFormatId, HomeFw,
           HomeMf, HomeDf, VisitingFormatId, VisitingFw, VisitingMf, VisitingDf)};
