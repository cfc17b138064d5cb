#include "Scenes/Matches/Show/ShownTeams.h"

#include <algorithm>
#include <array>

#include "Data/Club/TeamClub.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Util/Team/Squad.h"
#include "Util/Team/UserData.h"

namespace {

enum class From { Nothing, Nick, Log, Title, OwnClub, OwnTeam };
struct Naming {
  From name, subName = From::Nothing;
};
using Namings = std::array<Naming, 3>;  // by screen

Namings homeNamings(MatchType type) {
  using enum From;
  switch (type) {
    case MatchType::Replay:
    case MatchType::CrossServerReplay:
    case MatchType::StarsPrepare:
      return {{{Nick, Log}, {Nick, Log}, {Nick}}};
    case MatchType::EuroLadder:
      return {{{Nick, Log}, {Nick, Log}, {Log}}};
    case MatchType::First:
      return {{{Log}, {Log}, {Log}}};
    case MatchType::EuroCup:
      return {{{Log, OwnTeam}, {Log, OwnTeam}, {Log}}};
    case MatchType::EuroHistory:
      return {{{Log}, {OwnClub, OwnTeam}, {Log}}};
    default:
      return {{{OwnClub, OwnTeam}, {OwnClub, OwnTeam}, {OwnClub}}};
  }
}

Namings awayNamings(MatchType type) {
  using enum From;
  switch (type) {
    case MatchType::Stage:
    case MatchType::Career:
    case MatchType::Legend:
    case MatchType::EliteClub:
      return {{{Title}, {Title}, {Log}}};
    case MatchType::First:
    case MatchType::EuroCup:
    case MatchType::Smackdown:
    case MatchType::EuroHistory:
      return {{{Log}, {Log}, {Log}}};
    case MatchType::LegendReview:
    case MatchType::LegendStory:
      return {{{Log}, {Nick, Log}, {Nick}}};
    case MatchType::EuroLadder:
      return {{{Nick, Log}, {Nick, Log}, {Log}}};
    case MatchType::Ladder:
      return {{{Nick, Log}, {Nick}, {Nick}}};
    default:
      return {{{Nick, Log}, {Nick, Log}, {Nick}}};
  }
}

std::string ownClubName() {
  if (!user().getClubName().empty()) return user().getClubName();
  TeamClubVo club;
  TeamClub::getInstance()->getTeamClubById(user().teamInfo.getClub(), club);
  return club.getName();
}

std::string nameFrom(From from, const MatchSide& side, const MatchModel& match) {
  switch (from) {
    case From::Nick:
      return side.nickName;
    case From::Log:
      return side.teamName;
    case From::Title:
      return match.title;
    case From::OwnClub:
      return ownClubName();
    case From::OwnTeam:
      return user().teamInfo.getTeamName();
    default:
      return "";
  }
}

ShownTeam shownAs(Naming naming, const MatchSide& side, const MatchModel& match) {
  ShownTeam team{side, oneLine(nameFrom(naming.name, side, match)), oneLine(nameFrom(naming.subName, side, match))};
  if (naming.name == From::OwnClub) team.icon = user().teamInfo.getIcon();
  if (naming.subName == From::OwnTeam) {
    team.uid = user().getUid();
    team.privilege = std::max(user().teamInfo.getPrivilege(), 1);
    team.leagueRank = user().teamInfo.getLeagueRank();
    team.guild = user().teamInfo.getGuildStatus() != 0;
  }
  // Only these modes show a team without privileges as such.
  if (!match.isOneOf({MatchType::Friend, MatchType::CrossServerReplay, MatchType::Peak, MatchType::Ladder}))
    team.privilege = std::max(team.privilege, 1);
  return team;
}

void takeOwnEleven(MatchSide& side) {
  side.formation = user().teamInfo.getformationId();
  side.players.clear();
  // The bench too: a substitute may score.
  for (auto [position, player] : clubSquad().lineup())
    if (position >= 1) side.players.set(position, Ref<PlayerInstanceVo>(&player));
}

}  // namespace

ShownTeams::ShownTeams(const MatchModel& match, Screen screen)
    : home(shownAs(homeNamings(match.type)[screen], match.home, match)),
      away(shownAs(awayNamings(match.type)[screen], match.away, match)) {
  using enum MatchType;
  if (!match.isOneOf({Replay, CrossServerReplay, EuroLadder, StarsPrepare, First, EuroCup, Smackdown}))
    takeOwnEleven(home);
  if (match.type == Business) away.uid.clear();  // a champion is not marked there
}
