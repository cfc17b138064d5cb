/*
 * Adds an optional button to the shared lineup view and decides, from the state of the cup at the
 * time of the tap, which screen it opens.
 */
#include "Scenes/Countries/EuroCup/CseuLineupLayer.h"

#include "Control/Doors.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Util/Team/EuroCupData.h"
#include "Util/Team/UserData.h"

namespace {

// The number passed when the screen is opened serves as a flag: any value but 0 adds the button.
const Door euroLineupDoor{"CseuLineupLayer", [](int jumps) { return make<CseuLineupLayer>(jumps != 0); }};

}  // namespace

bool CseuLineupLayer::init() {
  if (!CupLineupView::init()) return false;
  if (!jumps_) return true;
  auto* jump = add(
      GmControl::createButton("cseu_fuz_btn1_1t.png", "cseu_fuz_btn1_2t.png", {this, &CseuLineupLayer::jumpCallback}),
      560, barButtonY());
  jump->setName("jump");
  return true;
}

// A club that plays for a country goes to the preparation of the country's team, others go to their own lineup.
void CseuLineupLayer::jumpCallback() {
  constexpr int kOpen = 1, kWaiting = 1, kTeamsPlay = 2, kInTeam = 2;
  enum PrepareLayer { BeforeFinals = 1, InFinals = 3 };
  const EuroCupData& cup = *EuroCupData::getInstance();
  // All four conditions have to hold. In that case a final status of 1 passes 1 to the screen, any
  // other passes 3.
  if (user().getEuropeStatus() == kOpen && cup.getMatchStatus() == kTeamsPlay && cup.getLadderStatus() != kWaiting &&
      cup.getLadderTeamStatus() == kInTeam)
    openScreen("CsPrepareLayer", cup.getFinalStatus() == kWaiting ? BeforeFinals : InFinals);
  else
    openScreen("NewLineupLayer");
}
