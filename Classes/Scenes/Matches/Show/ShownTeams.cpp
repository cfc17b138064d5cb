/*
 * Builds the two teams of a match as one screen shows them. The kind of match says, for each
 * screen and side, where the name and the line below it come from, and shownAs() looks these up in
 * the side, the match or the user's own data. A home side that came without players gets the
 * user's own formation and line-up afterwards.
 */
#include "Scenes/Matches/Show/ShownTeams.h"

#include <algorithm>

#include "Data/Club/TeamClub.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Util/Team/Squad.h"
#include "Util/Team/UserData.h"

namespace {

std::string ownClubName() {
  if (!user().getClubName().empty()) return user().getClubName();
  TeamClubVo club;
  TeamClub::getInstance()->getTeamClubById(user().teamInfo.getClub(), club);
  return club.getName();
}

std::string nameFrom(TeamNames::From from, const MatchSide& side, const MatchModel& match) {
  switch (from) {
    case TeamNames::Nick:
      return side.nickName;
    case TeamNames::Log:
      return side.teamName;
    case TeamNames::Title:
      return match.title;
    case TeamNames::OwnClub:
      return ownClubName();
    case TeamNames::OwnTeam:
      return user().teamInfo.getTeamName();
    default:
      return "";
  }
}

ShownTeam shownAs(TeamNames names, const MatchSide& side, const MatchModel& match, bool marked) {
  ShownTeam team{side, oneLine(nameFrom(names.name, side, match)), oneLine(nameFrom(names.below, side, match))};
  if (names.name == TeamNames::OwnClub) team.icon = user().teamInfo.getIcon();
  // The user's own team name below marks the side as the user's, so uid, rank, privilege and guild
  // come from the user's data and replace those in the match.
  if (names.below == TeamNames::OwnTeam) {
    team.uid = user().getUid();
    team.privilege = user().teamInfo.getPrivilege();
    team.leagueRank = user().teamInfo.getLeagueRank();
    team.guild = user().teamInfo.getGuildStatus() != 0;
    marked = true;
  }
  // A marked team has at least privilege 1: 0 becomes 1, while 3 stays 3.
  if (marked) team.privilege = std::max(team.privilege, 1);
  return team;
}

void takeOwnEleven(MatchSide& side) {
  side.formation = user().teamInfo.getformationId();
  side.players.clear();
  // The bench is included, since a substitute may score.
  for (auto [position, player] : clubSquad().lineup())
    if (position >= 1) side.players.set(position, Ref<PlayerInstanceVo>(&player));
}

}  // namespace

ShownTeams::ShownTeams(const MatchModel& match, const MatchKind& kind, Screen screen)
    : home(shownAs(kind.home[screen], match.home, match, kind.marksAll)),
      away(shownAs(kind.away[screen], match.away, match, kind.marksAll)) {
  // This changes the copy in home, so the match itself keeps its empty side.
  if (!match.home.hasPlayers) takeOwnEleven(home);
}
