/*
 * Lists named screens for the fuzion matches: the main layer, a room, awards, pops and a group
 * table. The pops go through over, and the group is a single item filled with made-up clubs and
 * set over the home ground.
 */
#include "Scenes/Countries/Fuzion/CsFuRankPop.h"
#include "Scenes/Countries/Fuzion/CsFuzionAwardLayer.h"
#include "Scenes/Countries/Fuzion/CsFuzionInfo.h"
#include "Scenes/Countries/Fuzion/CsFuzionMainLayer.h"
#include "Scenes/Countries/Fuzion/CsFuzionMatchLayer.h"
#include "Scenes/Countries/Fuzion/CsFuzionPops.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

constexpr int kSampleHouse = 504;

void openFuzionRanks() { Pop::show<CsFuRankPop>(); }
void openFuzionEntry() { Pop::show<CsFuzionEntryPop>(); }
// The stage is a template argument because over takes a function without parameters, so each stage
// needs its own instance.
template <CsFuzionMatchPop::Stage stage>
void openFuzionBreak() {
  Pop::show<CsFuzionMatchPop>(9, stage);
}

// Builds a table of four clubs that agrees with itself: place 1 has 3 wins, no defeat and 9
// points, place 4 has no win, 3 defeats and 0 points. Place 2 is marked as the player's own club.
Ref<Layer> fuzionGroup() {
  const auto screen = make<WidgetLayer>();
  auto* group = screen->add(make<CsFuzionGroupItem>(), 320, 480);
  group->setType(2);
  Dictionary<CseuMatchRankVo> rows;
  const char* const clubs[] = {"银杉镇", "云顶城", "风车堡", "港湾联"};
  for (int place = 1; place <= 4; ++place) {
    CseuMatchRankVo& club = rows.need(place);
    club.setTeamName(clubs[place - 1]), club.setTeamSid(place), club.setCountryIcon(30003 + place);
    club.setWin(4 - place), club.setFail(place - 1), club.setScore(12 - 3 * place), club.setMine(place == 2);
  }
  group->updateInfo(rows);
  return overHomeGround(screen);
}

const Screen fuzionScreens[] = {
    {"fuzion", +[] { return make<CsFuzionMainLayer>(); }},
    {"fuzion room", +[] { return make<CsFuzionMatchLayer>(kSampleHouse, 2); }},
    {"fuzion awards", +[] { return make<CsFuzionAwardLayer>(); }},
    {"fuzion ranks", &over<&openFuzionRanks>},
    {"fuzion entry", &over<&openFuzionEntry>},
    {"fuzion break", &over<&openFuzionBreak<CsFuzionMatchPop::First>>},
    {"fuzion break before the first stage", &over<&openFuzionBreak<CsFuzionMatchPop::Waiting>>},
    {"fuzion break while others play", &over<&openFuzionBreak<CsFuzionMatchPop::Playing>>},
    {"fuzion group", &fuzionGroup}};

}  // namespace
