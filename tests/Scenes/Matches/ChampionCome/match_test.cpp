/*
 * Gives the Launcher two more kinds of matches, both with a scripted answer and no native one.
 */
#include "Scenes/Matches/ChampionCome/ChampionComeMatch.h"
#include "tests/Scenes/Matches/Show/launches.h"

namespace {

// The start call takes the champion 12 before the activity 7, so swapped arguments would show in
// the parameters. In the second row GreenMatch::Review has to be sent as type 2.
const Launches kChampions{{.name = "champion comes",
                           .start = STARTS(startCTIPveMatch(screen, 12, 7, done)),
                           .command = 2002,
                           .parameters = R"({"activityId":"7","championPlayerId":"12"})",
                           .luaTypeName = "championcome",
                           .scripted = R"({"luaMatchStatus":1,$played})"},
                          {.name = "green training",
                           .start = STARTS(startGreenPveMatch(screen, 3, GreenMatch::Review, done)),
                           .command = 2172,
                           .parameters = R"({"bossId":"3","type":"2"})",
                           .luaTypeName = "greenChallenge",
                           .scripted = R"({"luaMatchStatus":1,$played})"}};

}  // namespace
