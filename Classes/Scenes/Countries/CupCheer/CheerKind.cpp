/*
 * Holds the two constant descriptions from which the shared cheering screens take their server
 * commands, text keys, switches and the factories for the screens that follow. A screen keeps only
 * a reference to its description, so these objects must outlive it, as globals do. Day captions
 * and rules are reached through function pointers in the tables, while showPhase is a free
 * function that sets up a countdown label.
 */
#include "Scenes/Countries/CupCheer/CheerKind.h"

#include "Base/Texts.h"
#include "Scenes/Common/Events/ActivityPop.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Countries/CupCheer/CheerAwardLayer.h"
#include "Scenes/Countries/CupCheer/CheerMatchLayer.h"

namespace {

constexpr int kEuroRules = 121;

std::string euroDay(int day) {
  constexpr int kLastDays[] = {5, 9, 13, 16, 20, 22, 23};  // last match day of each stage
  if (day < 1) return "";
  // The last days must ascend, because the first one that is not before the day wins. Day 10
  // passes 5 and 9, stops at 13 and gives cheerMatch3; day 24 passes all of them and gets an empty
  // caption.
  for (int stage = 1; const int last : kLastDays) {
    if (day <= last) return texts::cseurocup(formatted("cheerMatch%d", stage));
    ++stage;
  }
  return "";
}

std::string starsDay(int day) {
  constexpr int kLastRound = 3;
  constexpr const char* kLater[] = {"finallevel1", "finallevel1", "finallevel2", "finallevel3"};
  if (day < 1 || day > kLastRound + std::ssize(kLater)) return "";
  // Later days index kLater from 0: day 4 gives 4 - 3 - 1 = 0 and day 7 gives 3, the last entry.
  return texts::cseurocup(day <= kLastRound ? formatted("cheerMatch%d", day) : kLater[day - kLastRound - 1]);
}

}  // namespace

const CheerKind kEuroCheers{
    .commands = kEuroCheerCommands,
    .dayCaption = &euroDay,
    .showRules = [] { ActivityPop::show(kEuroRules); },
    .titleAroundVs = false,
    .ownTeam = "cheer5",
    .ownTeamWhoops = true,
    .pollRestarts = true,
    .levelLines = {{"cheerAward1", "cheerAward2", &CsCheerLevelAwardVo::mParam1},
                   {"cheerAward3", "cheerAward4", &CsCheerLevelAwardVo::mParam2}},
    .firstLevelLines = {{"cheerAward1", "cheerAward2", &CsCheerLevelAwardVo::mParam1},
                        {"cheerAward3", "cheerAward4", &CsCheerLevelAwardVo::mParam2}},
    .match = [](const CheerMatch& match) -> Ref<Layer> { return make<CsCheerMatchLayer>(match); },
    .awards = [](const CheerMatch& match) -> Ref<Layer> { return make<CsCheerAwardLayer>(match); }};

// At level 0 the two numbers trade places: mParam2 is on the upper line and mParam1 on the lower.
const CheerKind kStarsCheers{
    .commands = kStarsCheerCommands,
    .dayCaption = &starsDay,
    .showRules = [] { CsImagePop::show("st_img6.png"); },
    .titleAroundVs = true,
    .ownTeam = "starscheer5",
    .ownTeamWhoops = false,
    .pollRestarts = false,
    .levelLines = {{"cheerAward1", "cheerAward2", &CsCheerLevelAwardVo::mParam1},
                   {"starscheerAward3", "starscheerAward4", &CsCheerLevelAwardVo::mParam2}},
    .firstLevelLines = {{"starscheerAward3", "starscheerAward4", &CsCheerLevelAwardVo::mParam2},
                        {"starscheerAward5", "starscheerAward4", &CsCheerLevelAwardVo::mParam1}},
    .match = [](const CheerMatch& match) -> Ref<Layer> { return make<StarsCheerMatchLayer>(match); },
    .awards = [](const CheerMatch& match) -> Ref<Layer> { return make<StarsCheerAwardLayer>(match); }};

void showPhase(CommonTimer& timer, int phase, long long seconds) {
  constexpr int kChoosing = 1, kWaiting = 2, kLast = 5;
  const std::string text = phase >= 0 && phase <= kLast ? texts::cseurocup(formatted("cheerPreTime%d", phase)) : "";
  // The seconds matter in these two phases only. Phase 3 shows just its text, and phase 6 would
  // show an empty one.
  if (phase != kChoosing && phase != kWaiting) return timer.setDes(text);
  timer.setCustomFormat(text, CommonTimer::HoursMinutesSeconds);
  timer.setLeftTime(seconds);
}
