/*
 * Lists the euro campaign's screens by name. The history is a layer built from made-up matches,
 * while the country, reset and champion pops are each shown by a small function handed to over.
 */
#include "Scenes/Matches/EuroCampaign/EuroCupHistoryLayer.h"
#include "Scenes/Matches/EuroCampaign/EuroCupLayer.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

Ref<EuroCupHistoryLayer> lastEuroCampaign() {
  EuroCupMatches matches;
  // Starting at 1 keeps every opponent's icon, 30005 to 30011, apart from the 30004 on the other
  // side.
  for (int number = 1; number <= 7; ++number) {
    EuroCupPveVo& match = matches.need(number);
    match.setAtkIcon(30004);
    match.setDefIcon(30004 + number);
    // Cycles through 2, 3 and 1 against a fixed 1, so matches 3 and 6 are draws and the others are
    // won.
    match.setAtkScore(number % 3 + 1);
    match.setDefScore(1);
  }
  return make<EuroCupHistoryLayer>(matches, 2);
}

constexpr int kSpain = 4;
void openEuroCountry() { EuroCupPlayerPop::show(1, kSpain, 30, {}, {}); }
void openEuroReset() { EuroCupResetPop::show(2, 50, {}); }
void openEuroChampion() { EuroCupAnimation::show(EuroCupAnimation::Champion, "西班牙", {}); }

const Screen euroCampaignScreens[] = {{"euro campaign", +[] { return make<EuroCupLayer>(); }},
                                      {"euro campaign history", &lastEuroCampaign},
                                      {"euro campaign country", &over<openEuroCountry>},
                                      {"euro campaign reset", &over<openEuroReset>},
                                      {"euro campaign champion", &over<openEuroChampion>}};

}  // namespace
