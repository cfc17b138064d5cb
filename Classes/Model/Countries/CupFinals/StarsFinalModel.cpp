/*
 * Turns the answers for the stars league's finals into a group table, bracket matches and a
 * schedule. The constructor hands the base class the row layout and the match reader for this
 * league, and each callback then fills its own result. The knock-out answer is taken in two steps,
 * first both halves and then the last stages.
 */
#include "Model/Countries/CupFinals/StarsFinalModel.h"

#include "engine/base/text.h"

namespace {

// The club's name and icon are mapped by hand because their JSON names differ from the fields. The
// club's icon therefore ends up in CountryIcon.
constexpr FieldOf<CseuMatchRankVo> kStarsRow[] = {
    FIELDS(CseuMatchRankVo, Uid, TeamSid, Channel, Rank, Win, Draw, Fail, Goal, Fumble),
    FIELDS(CseuMatchRankVo, Clean, Score),
    {"clubName", &CseuMatchRankVo::mTeamName},
    {"clubIcon", &CseuMatchRankVo::mCountryIcon}};

}  // namespace

StarsFinalModel::StarsFinalModel() : FinalsModel({&readCseuMatch<CseuAnswer::StarsFinals>, kStarsRow, false}) {}

void StarsFinalModel::onXiaozuInfoCb(const Json::Value& data) {
  // The matches are stored only if readTable() accepts the answer.
  if (readTable(data)) readMatches(list(data, "finalMatchList"), matchDic);
}

void StarsFinalModel::onTaotaiInfoCb(const Json::Value& data) {
  for (const int half : {1, 2}) {
    const std::string name = formatted("elMatch%d", half);
    if (!has(data, name.c_str())) return void(fail());
    // The clearing waits until "elMatch1" is known to exist, so an answer without it leaves the
    // old bracket in place.
    if (half == 1) elMatchDic.clear();
    // An empty half gets no entry here, so readers of elMatchDic must expect a half to be absent.
    if (member(data, name).size() > 0) readStage(member(data, name), elMatchDic.need(half));
  }
  readLastStages(data);
}

void StarsFinalModel::onScheduleInfoCb(const Json::Value& data) {
  static constexpr FieldOf<MatchListVo> kMatch[] = {
      FIELDS(MatchListVo, GroupName, HomeIcon, HomeMyStatus, HomeName, HomeScore, MatchStatus, Time),
      FIELDS(MatchListVo, VisitingIcon, VisitingMyStatus, VisitingName, VisitingScore)};
  scheduleVo->setMatchStatus(integer(data, "matchStatus"));
  scheduleVo->setMatchLevel(integer(data, "matchLevel"));
  for (const Json::Value& levelEntry : list(data, "matchLevelList")) {
    MatchLevelListVo& level = scheduleVo->matchLevelList.need(scheduleVo->matchLevelList.count());
    level.setMatchLevel(integer(levelEntry, "matchLevel"));
    for (const Json::Value& dayEntry : list(levelEntry, "groupMatch")) {
      GroupMatchVo& day = level.groupMatchList.need(level.groupMatchList.count());
      day.setMatchDate(text(dayEntry, "matchDate"));
      readList(day.matchList, list(dayEntry, "matchList"), kMatch);
    }
  }
}
