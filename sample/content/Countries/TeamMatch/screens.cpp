/*
 * Lists named screens for the team league, from registration to the awards. Registration, play and
 * the end are one layer under different accounts, made by inTeam so that the club has a team
 * first. The semi-finals get a layer of their own here, which fills the page with three made-up
 * matches.
 */
#include "Model/Countries/CupFinals/CseuMatchVo.h"
#include "Scenes/Common/Competition/GroupTabs.h"
#include "Scenes/Countries/TeamMatch/TeamAwardLayer.h"
#include "Scenes/Countries/TeamMatch/TeamJuesai.h"
#include "Scenes/Countries/TeamMatch/TeamMatchLayer.h"
#include "Scenes/Countries/TeamMatch/TeamMatchViewLayer.h"
#include "Scenes/Countries/TeamMatch/TeamSortLayer.h"
#include "Scenes/Countries/TeamMatch/TeamXiaozuHome.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/content/Countries/Team/founded.h"
#include "sample/world/screen.h"

namespace {

// Makes the home first and then selects the fixtures, since the tabs are looked up inside it.
Ref<TeamXiaozuHome> teamFixtures() {
  const auto home = make<TeamXiaozuHome>(4, 2);
  home->find<GroupTabs>("group tabs")->select(GroupTabs::kFixtures);
  return home;
}

// Shows only this page, with both semi-finals played and the final still open.
class TeamSemiFinals : public SubLayer {
 public:
  bool init() override {
    addSeasonFrame(*this);
    Dictionary<CseuMatchVo> matches;
    const char* const names[] = {"银杉镇", "云顶城", "风车堡", "港湾联"};
    // Indexes into names: the semi-finals are 0-1 and 2-3, and the final is 0-3. The final must
    // agree with the winners that the scores below produce.
    const int home[] = {0, 2, 0}, away[] = {1, 3, 3};
    for (int place = 1; place <= 3; ++place) {
      CseuMatchVo& match = matches.need(place);
      const int host = home[place - 1], guest = away[place - 1];
      match.setHomeName(names[host]), match.setHomeCountryIcon(30002 + host);
      match.setVisitingName(names[guest]), match.setVisitingCountryIcon(30002 + guest);
      // Whole-number division gives 2:0 for place 1 and 1:2 for place 2, so clubs 0 and 3 go
      // through. Place 3 has id 0, which leaves the final open, though the formulas still set 0:4.
      match.setMatchId(place < 3 ? place : 0), match.setHomeScore(2 / place), match.setVisitingScore(2 * place - 2);
      match.setMatchDate("03-05"), match.setTime("22:00");
    }
    add(make<TeamJuesaiBanjuesai>())->setParam(matches);
    return true;
  }
};

constexpr auto kPlays = sample::Account::Manager;
// The knock-out and the final are the same layer with a different second number, 7 and 9. The
// final to come differs from the final in its account alone.
const Screen teamMatchScreens[] = {
    {"team league registration", &inTeam<TeamMatchLayer>, sample::Account::Newcomer},
    {"team league in play", &inTeam<TeamMatchLayer>, kPlays},
    {"team league over", &inTeam<TeamMatchLayer>},
    {"team league order", &inTeam<TeamSortLayer>},
    {"team league table", +[] { return make<TeamXiaozuHome>(1, 1); }},
    {"team league fixtures", &teamFixtures, kPlays},
    {"team league knock-out", +[] { return make<TeamJuesai>(1, 7); }},
    {"team league semi-finals", +[] { return make<TeamSemiFinals>(); }},
    {"team league final", +[] { return make<TeamJuesai>(1, 9); }},
    {"team league final to come", +[] { return make<TeamJuesai>(1, 9); }, kPlays},
    {"team league awards", +[] { return overHomeGround(make<TeamAwardLayer>()); }},
    {"team league match", +[] { return make<TeamMatchViewLayer>(10010021); }},
    {"team league match to come", +[] { return make<TeamMatchViewLayer>(10000050); }, kPlays}};

}  // namespace
