/*
 * Copies the responses of the cheering requests into the model's fields and dictionaries, through
 * tables that pair response names with members. The requests whose handlers call has() go through
 * of(), which sets nullIsMissing_ for the cup; a new request with a checked list must do the same.
 * These handlers store the response's single values before they check its lists, so after a
 * failure for a missing list those values have already changed.
 */
#include "Model/Countries/CupCheer/CsCheerModel.h"

#include "Model/Leagues/Competition/CompetitionReader.h"
#include "Model/Readers/Balances.h"
#include "Model/Readers/RankAwards.h"
#include "Util/Helpers/ServerMark.h"

namespace {

constexpr const char* kListError = "list error";

constexpr FieldOf<CsCheerPreMatchVo> kPreMatch[] = {
    FIELDS(CsCheerPreMatchVo, CountryId1, CountryId2, CountryName1, CountryName2, Icon1, Icon2, MatchTime),
    FIELDS(CsCheerPreMatchVo, CheerLevel1, CheerLevel2, Type, Count1, Count2)};

// The explicit pairs are for members that the response names differently: "time" fills MatchTime,
// and "homeChannel" fills HomeChannelId.
constexpr FieldOf<CsCheerMatchVo> kCheerMatch[] = {
    FIELDS(CsCheerMatchVo, MatchDate, HomeUid, HomeName, HomeScore, HomeSid, VisitingUid, VisitingName),
    FIELDS(CsCheerMatchVo, VisitingScore, VisitingSid, MatchId),
    {"time", &CsCheerMatchVo::mMatchTime},
    {"timeWeek", &CsCheerMatchVo::mMatchTimeWeek},
    {"homeCountryIcon", &CsCheerMatchVo::mHomeIcon},
    {"homeChannel", &CsCheerMatchVo::mHomeChannelId},
    {"visitingCountryIcon", &CsCheerMatchVo::mVisitingIcon},
    {"visitingChannel", &CsCheerMatchVo::mVisitingChannelId}};

Ref<CsCheerMatchVo> readCheerMatch(const Json::Value& entry) {
  const auto match = make<CsCheerMatchVo>();
  read(*match, entry, kCheerMatch);
  // A side whose uid is null gets "0", which keeps it apart from "-1", the mark of a side without
  // a club.
  if (member(entry, "homeUid").isNull()) match->setHomeUid("0");
  if (member(entry, "visitingUid").isNull()) match->setVisitingUid("0");
  // serverMark() needs the channel and sid that read() has just stored, so the names can't be
  // completed earlier.
  match->setHomeName(match->getHomeName() + serverMark(match->getHomeChannelId(), match->getHomeSid()));
  match->setVisitingName(match->getVisitingName() + serverMark(match->getVisitingChannelId(), match->getVisitingSid()));
  // Matches from mineMatch keep this 1; onEnterMatchCb() overwrites it for those from eightMatch.
  match->setMatches(1);
  return match;
}

}  // namespace

bool CsCheerModel::has(const Json::Value& data, const char* name) const {
  return competition::has(data, name) && !(nullIsMissing_ && data[name].isNull());
}

// Serves getCheerInfo() and getCheerInfoByDay(). The day's values are at the top of the response,
// while the phase and its matches are inside cheerResp.
void CsCheerModel::onGetCheerInfoCb(const Json::Value& data) {
  static constexpr FieldOf<CsCheerModel> kDay[] = {FIELDS(CsCheerModel, IsMatchTeam, TopStatus, LastStatus, MatchDay)};
  static constexpr FieldOf<CsCheerModel> kPhase[] = {FIELDS(CsCheerModel, RemainTime),
                                                     {"status", &CsCheerModel::mCheerStatus},
                                                     {"countryId", &CsCheerModel::mCheerCountryId}};
  const Json::Value& phase = member(data, "cheerResp");
  read(*this, data, kDay);
  read(*this, phase, kPhase);
  // Checked before the clear, so a response without the list leaves the earlier matches in place.
  if (!has(phase, "list")) return void(fail(kListError));
  preMatchDic.clear();
  readList(preMatchDic, list(phase, "list"), kPreMatch);
}

// The same response name can mean another member here: "status" goes to MatchStage, but to
// CheerStatus in onGetCheerInfoCb().
void CsCheerModel::onEnterMatchCb(const Json::Value& data) {
  static constexpr FieldOf<CsCheerModel> kMatch[] = {
      FIELDS(CsCheerModel, IsMatchTeam, MatchTeamName, CheerLevel1, CheerLevel2, CheerValue1, CheerValue2),
      FIELDS(CsCheerModel, CountryName1, CountryName2, RemainTime),
      {"shoutNeedDiamond", &CsCheerModel::mWhoopDiamond},
      {"nowCheerLevel", &CsCheerModel::mCurCheerLevel},
      {"nowAddValue", &CsCheerModel::mCurCheerAddValue},
      {"countryName", &CsCheerModel::mCheerCountryName},
      {"shoutCount", &CsCheerModel::mWhoopCount},
      {"addValue", &CsCheerModel::mWhoopAddValue},
      {"count1", &CsCheerModel::mCheerCount1},
      {"count2", &CsCheerModel::mCheerCount2},
      {"status", &CsCheerModel::mMatchStage},
      {"maxShoutLevel", &CsCheerModel::mWhoopMaxCount}};
  read(*this, data, kMatch);
  // Clearing first makes count() start at 0, so three entries get the keys 0, 1 and 2.
  mineMatchDic.clear();
  for (const Json::Value& entry : list(data, "mineMatch"))
    mineMatchDic.set(mineMatchDic.count(), readCheerMatch(entry));
  // If this check fails, mineMatchDic is already new while eightMatchDic still holds the earlier
  // bracket.
  if (!has(data, "eightMatch")) return void(fail(kListError));
  competition::readPlaces(member(data, "eightMatch"), eightMatchDic, &readCheerMatch);
  for (auto [place, match] : eightMatchDic) match.setMatches(static_cast<int>(place));
}

// Refreshes the whoop values without loading the match again. The next price comes as
// "nextDiamond" here and as "shoutNeedDiamond" in onEnterMatchCb(); both end in WhoopDiamond.
void CsCheerModel::onWhoopMatchCb(const Json::Value& data) {
  static constexpr FieldOf<CsCheerModel> kWhoop[] = {{"shoutCount", &CsCheerModel::mWhoopCount},
                                                     {"addValue", &CsCheerModel::mWhoopAddValue},
                                                     {"nextDiamond", &CsCheerModel::mWhoopDiamond}};
  read(*this, data, kWhoop);
  takeDiamonds(data);
}

void CsCheerModel::onGetCheerLevelListCb(const Json::Value& data) {
  static constexpr FieldOf<CsCheerLevelVo> kCountry[] = {FIELDS(CsCheerLevelVo, CountryId, CountryName),
                                                         {"level", &CsCheerLevelVo::mCurLevel}};
  static constexpr FieldOf<CsCheerLevelAwardVo> kLevel[] = {
      FIELDS(CsCheerLevelAwardVo, Level, Param1, Param2, NeedDiamond, Status)};
  setIsMatchTeam(integer(data, "isMatchTeam"));
  setMatchTeamCountryId(integer(data, "matchTeamCountryId"));
  if (!has(data, "list")) return void(fail(kListError));
  cheerLevelDic.clear();
  for (const Json::Value& entry : list(data, "list")) {
    // Each country has its own inner list of levels. If the third country lacks it, the first two
    // stay in cheerLevelDic under 0 and 1, and the earlier contents are gone.
    if (!has(entry, "list")) return void(fail(kListError));
    CsCheerLevelVo& country = cheerLevelDic.need(cheerLevelDic.count());
    read(country, entry, kCountry);
    readList(country.levelAwardDic, list(entry, "list"), kLevel);
  }
}

void CsCheerModel::onGetCheerAwardList(const Json::Value& data) { readRankAwards(list(data, "awardList"), awardDic); }

// Also the whole handler of upgradeCheerLevel(), so cheerLevelDic keeps the old levels until
// getCheerLevelList() is called again.
void CsCheerModel::takeDiamonds(const Json::Value& data) { storeBalances(data, {FIELDS(TeamInfoVo, Diamond)}); }
