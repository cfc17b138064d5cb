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

Ref<TeamXiaozuHome> teamFixtures() {
  const auto home = make<TeamXiaozuHome>(4, 2);
  home->find<GroupTabs>("group tabs")->select(GroupTabs::kFixtures);
  return home;
}

constexpr auto kPlays = sample::Account::Manager;
const Screen teamMatchScreens[] = {
    {"team league registration", &inTeam<TeamMatchLayer>, sample::Account::Newcomer},
    {"team league in play", &inTeam<TeamMatchLayer>, kPlays},
    {"team league over", &inTeam<TeamMatchLayer>},
    {"team league order", &inTeam<TeamSortLayer>},
    {"team league table", +[] { return make<TeamXiaozuHome>(1, 1); }},
    {"team league fixtures", &teamFixtures, kPlays},
    {"team league knock-out", +[] { return make<TeamJuesai>(1, 7); }},
    {"team league final", +[] { return make<TeamJuesai>(1, 9); }},
    {"team league final to come", +[] { return make<TeamJuesai>(1, 9); }, kPlays},
    {"team league awards", +[] { return overHomeGround(make<TeamAwardLayer>()); }},
    {"team league match", +[] { return make<TeamMatchViewLayer>(10010021); }},
    {"team league match to come", +[] { return make<TeamMatchViewLayer>(10000050); }, kPlays}};

}  // namespace
