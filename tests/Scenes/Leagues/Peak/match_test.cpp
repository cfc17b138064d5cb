/*
 * Describes a peak match as data for the shared launch tests: how it starts, the command it sends,
 * its native and scripted answers, and the text it must show.
 */
#include "Scenes/Leagues/Peak/PeakMatch.h"
#include "tests/Scenes/Matches/Show/launches.h"

namespace {

const Launches kPeak{{.name = "peak",
                      .start = STARTS(startPeakMatch(screen, done)),
                      .command = 1359,
                      .luaTypeName = "peak",
                      .native = R"({"score":2,"integral":35,"privilege":1,"leagueRank":3,"nickName":"rivals",
                                    "oppPlayerList":$eleven,$playback})",
                      .shows = "获得积分 35",
                      .scripted = R"({"luaMatchStatus":1,$played})"}};

}  // namespace
