/*
 * Reads a match between two teams together with the single matches that decide it.
 * readTeamsMatch() fills the outer match and calls readTeamMatch() for each entry of "teamList",
 * while readTeamMatch() also works alone for one entry.
 */
#include "Model/Countries/CupFinals/TeamMatchVo.h"

#include "Util/Helpers/ServerMark.h"
#include "engine/base/json.h"

Ref<TeamMatchVo> readTeamMatch(const Json::Value& entry) {
  static constexpr FieldOf<TeamMatchVo> kMatch[] = {
      FIELDS(TeamMatchVo, Time, TimeWeek, MatchId, MatchDate, MyVisitingStatus, MatchEndStatus, HomeId, HomeName,
             HomeScore, HomeUid, HomeSid, HomeChannel, HomeIcon, HomeInspire, VisitingId, VisitingName, VisitingScore,
             VisitingUid, VisitingSid, VisitingChannel, VisitingIcon, VisitingInspire, MyInspire, MyInspireAdd, Type,
             RemaingTime),
      {"myHomeStatus", &TeamMatchVo::mMyHomeSatus}};
  const auto match = make<TeamMatchVo>();
  read(*match, entry, kMatch);
  // The field starts at -1, which stands for no shoot-out. It is set only when the answer has a
  // value, so a shoot-out after 0:0 stays distinct from none.
  if (!member(entry, "peraltyScore").isNull()) match->setPeraltyScore(integer(entry, "peraltyScore"));
  // This has to follow read(), which supplies the channel and server id that the mark is made
  // from.
  match->setHomeName(nameWithServerMark(match->getHomeName(), match->getHomeChannel(), match->getHomeSid()));
  match->setVisitingName(
      nameWithServerMark(match->getVisitingName(), match->getVisitingChannel(), match->getVisitingSid()));
  return match;
}

void readTeamsMatch(TeamsMatchVo& match, const Json::Value& data, const char* ownId) {
  static constexpr FieldOf<TeamsMatchVo> kMatch[] = {
      FIELDS(TeamsMatchVo, HomeId, HomeScore, HomeIcon, HomeName, VisitingId),
      FIELDS(TeamsMatchVo, VisitingScore, VisitingIcon, VisitingName)};
  read(match, data, kMatch);
  // The member's name depends on the league: the stars league passes "clubId".
  match.setOwnId(integer(data, ownId));
  for (const Json::Value& entry : list(data, "teamList")) {
    const Ref<TeamMatchVo> single = readTeamMatch(entry);
    match.singles.set(single->getType(), single);
  }
}
