/*
 * Turns the server's record of a summit match into the general Fixture that the screens work with,
 * and offers helpers that show its clubs. Names, crests and server tags are all derived from a
 * Fixture::Side, so the helpers work alike for the home club and the visitors.
 */
#include "Scenes/Leagues/Summit/SummitFixture.h"

#include "Scenes/Common/Labels/Names.h"
#include "Util/Clock/Moments.h"
#include "Util/Helpers/ServerMark.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"
#include "engine/ui/widgets.h"

// "played" is worked out at the moment of conversion, from the match's time string. "own" is true
// if the user's club is on either side. The season isn't read from the record but comes from the
// caller.
Fixture fixtureOf(const SummitSaiChenVo& match, int season) {
  const std::string own = user().getUid();
  return {
      .home = {match.getHomeTeamName(), match.getHomeTeamUid(), match.getHomeTeamClub(), match.getHomeTeamScore(),
               match.getHomeTeamSid(), match.getHomeTeamChannel()},
      .away = {match.getVisitingTeamName(), match.getVisitingTeamUid(), match.getVisitingTeamClub(),
               match.getVisitingTeamScore(), match.getVisitingTeamSid(), match.getVisitingTeamChannel()},
      .id = match.getMatchLog(),
      .matchId = match.getMatchId(),
      .played = Util::checkTimeStatus(match.getMatchTimeStr()),
      .own = own == match.getHomeTeamUid() || own == match.getVisitingTeamUid(),
      .time = match.getMatchTime(),
      .stage = {Fixture::Stage::kSummit, match.getMatchGroup(), match.getMatchLevel(), match.getMatchRound(), season}};
}

std::string serverTag(int channel, int sid) {
  return channel == kAndroidChannel ? formatted("S%d", sid) : channel == kIosChannel ? formatted("A%d", sid) : "";
}

std::string taggedName(const Fixture::Side& side) { return Util::getStrBySid(side.name, side.channel, side.sid); }

std::string crestOf(const Fixture::Side& side) {
  return AuditUtil::getInstance()->getClubIcon(side.icon, "icondefault.png");
}

void showSummitClubs(Widget& box, const Fixture& fixture) {
  // The prefix selects the widgets of one side, so both clubs need the same set of names in the
  // layout.
  const auto show = [&](const std::string& prefix, const Fixture::Side& side) {
    box.get<ImageView>(prefix + "Icon")->load(crestOf(side));
    putName(*box.get<TextView>(prefix + "Name"), side.name);
    box.get<TextView>(prefix + "Sid")->setText(serverTag(side.channel, side.sid));
  };
  show("zhu", fixture.home);
  show("ke", fixture.away);
}
