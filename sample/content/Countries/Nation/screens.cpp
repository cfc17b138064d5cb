/*
 * Lists named screens for the nation cup, from the choice of a country to the semi-finals. Layers
 * are made directly, and the rules, the match-up and the preview are pops opened through over.
 */
#include "Scenes/Countries/Nation/NationJueSaiLayer.h"
#include "Scenes/Countries/Nation/NationMainLayer.h"
#include "Scenes/Countries/Nation/NationPreviewPop.h"
#include "Scenes/Countries/Nation/NationRankLayer.h"
#include "Scenes/Countries/Nation/NationRulerPop.h"
#include "Scenes/Countries/Nation/NationStartPop.h"
#include "Scenes/Countries/Nation/NationXiaoZuLayer.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

constexpr int kSampleCountry = 2;

void openNationRules() { NationRulerPop::show(1); }
void openNationStart() { NationStartPop::show(); }

// Fills the preview by hand, so no match data is loaded here. The home side leads the first pair
// of values, 412 to 377, the second is level at 388, and the visitors lead the third, 402 to 365.
void openNationPreview() {
  MatchPreViewVo lines;
  lines.setHomeFormatId(4), lines.setVisitingFormatId(9);
  lines.setHomeFw(412), lines.setHomeMf(388), lines.setHomeDf(365);
  lines.setVisitingFw(377), lines.setVisitingMf(388), lines.setVisitingDf(402);
  NationMatchVo match;
  match.setMatchType(4), match.setMatchNumber(2);
  match.setHomeName("银杉镇"), match.setHomeIcon(20317);
  match.setVisitingName("赤岭流浪者"), match.setVisitingIcon(20508);
  NationPreviewPop::show(lines, match, NationPreviewPop::Group, 1, 2);
}

// The rank layer serves two screens: a country number gives its club ranks, and 0 gives the ranks
// of the countries.
const Screen nationScreens[] = {
    {"nation choice", +[] { return make<NationMainLayer>(); }, sample::Account::Manager},
    {"nation qualifying", +[] { return make<NationMainLayer>(); }},
    {"nation club ranks", +[] { return make<NationRankLayer>(kSampleCountry); }},
    {"nation country ranks", +[] { return make<NationRankLayer>(0); }},
    {"nation match-up", &over<openNationStart>},
    {"nation groups", +[] { return make<NationXiaoZuLayer>(); }},
    {"nation semi-finals", +[] { return make<NationJueSaiLayer>(NationJueSaiLayer::SemiFinals); }},
    {"nation preview", &over<openNationPreview>},
    {"nation rules", &over<openNationRules>}};

}  // namespace
