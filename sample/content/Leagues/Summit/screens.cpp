/*
 * Lists the summit's screens by name. The layers are made with fixed arguments, while the pops
 * each have an open function that prepares their data and is handed to over as a template
 * argument. The buff prices read their entry from the shared buff table, whereas the preview and
 * the honours fill in records of their own.
 */
#include "Scenes/Leagues/Summit/SummitAdjustPop.h"
#include "Scenes/Leagues/Summit/SummitAdjustSurePop.h"
#include "Scenes/Leagues/Summit/SummitCheerPop.h"
#include "Scenes/Leagues/Summit/SummitHonorPop.h"
#include "Scenes/Leagues/Summit/SummitLineupLayer.h"
#include "Scenes/Leagues/Summit/SummitMatchLayer.h"
#include "Scenes/Leagues/Summit/SummitMatchPreviewPop.h"
#include "Scenes/Leagues/Summit/SummitPrizeLayer.h"
#include "Scenes/Leagues/Summit/SummitRankLayer.h"
#include "Scenes/Leagues/Summit/SummitSaiMainLayer.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

// Shared by the cheer, the buffs and the preview, so that these pops agree on the season.
constexpr int kSummitSeason = 7;

void openSummitCheer() { Pop::show<SummitCheerPop>(kSummitSeason); }
void openSummitAdjust() { Pop::show<SummitAdjustPop>(kSummitSeason, SummitAdjustPop::Adjusted()); }

void openSummitPrice() {
  Dictionary<SummitBuffVo> buffs;
  CommonGlobalLeagueBuff::getInstance()->getAllBuffInfo(buffs);
  // Takes whichever buff comes first, so the table must hold at least one by the time this runs.
  Pop::show<SummitAdjustSurePop>(*buffs.first(), 97, Call<>());
}

void openSummitPreview() {
  MatchPreViewVo lines;
  lines.setHomeFormatId(8), lines.setVisitingFormatId(11);
  // The figures cover all three outcomes: home leads in Fw with 412 to 377, Mf is level at 388,
  // and the visitors lead in Df with 402 to 365.
  lines.setHomeFw(412), lines.setHomeMf(388), lines.setHomeDf(365);
  lines.setVisitingFw(377), lines.setVisitingMf(388), lines.setVisitingDf(402);
  SummitMatchPreviewPop::show(lines, {.home = {"星河竞技", "2-1", 20101, 0, 2, 1},
                                      .away = {"赤岭流浪者", "3-1", 20508, 0, 3, 101},
                                      .stage = {Fixture::Stage::kSummit, 1, 2, 9, kSummitSeason}});
}

// Sixteen seasons are stored under their own numbers, more than the three winners, who therefore
// repeat every third season.
void openSummitHonours() {
  constexpr std::pair<const char*, int> kWinners[] = {{"银杉镇", 20317}, {"赤岭流浪者", 20508}, {"星河竞技", 20101}};
  Dictionary<SummitHonorVo> seasons;
  for (int number = 16; number >= 1; --number) {
    SummitHonorVo& season = seasons.need(number);
    season.setSeaSon(number);
    season.setTeamName(kWinners[number % 3].first);
    season.setTeamIcon(kWinners[number % 3].second);
    // The remainder plus one keeps the sid within 1 to 3; season 16 gets 2.
    season.setChannel(1), season.setSid(number % 3 + 1);
    // Stays within 38 to 46: season 16 gives 112 % 9 = 4, hence 42.
    season.setScore(38 + number * 7 % 9);
  }
  SummitHonorPop::show(seasons);
}

const Screen summitScreens[] = {{"summit hub", +[] { return make<SummitMatchLayer>(); }},
                                {"summit schedule", +[] { return make<SummitSaiMainLayer>(2, 1, true); }},
                                {"summit table", +[] { return make<SummitRankLayer>(3, 2); }},
                                {"summit prizes", +[] { return make<SummitPrizeLayer>(); }},
                                {"summit lineup", +[] { return make<SummitLineupLayer>(); }},
                                {"summit cheer", &over<openSummitCheer>},
                                {"summit buffs", &over<openSummitAdjust>},
                                {"summit buff price", &over<openSummitPrice>},
                                {"summit preview", &over<openSummitPreview>},
                                {"summit honours", &over<openSummitHonours>}};

}  // namespace
