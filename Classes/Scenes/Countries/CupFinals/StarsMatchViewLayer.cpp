/*
 * Fits the shared view of a team match to the stars league, with three rows, club icons and a
 * replay by the id of a single match.
 */
#include "Scenes/Countries/CupFinals/StarsMatchViewLayer.h"

#include "Control/Doors.h"
#include "Scenes/Matches/Show/ReplayMatches.h"

namespace {

struct StarsViewItem : MatchViewItem {
  StarsViewItem() : MatchViewItem({.thirdPicture = 4}) {}
};

// Must outlive every view, since TeamsMatchView keeps only a reference to it.
constexpr TeamsMatchKind kStarsMatch{.singles = 3,
                                     .row = []() -> Ref<MatchViewItem> { return make<StarsViewItem>(); },
                                     .icons = &AuditUtil::getClubIcon};

const Door starsMatchDoor{"StarsMatchViewLayer", [](int matchId) { return make<StarsMatchViewLayer>(matchId); }};

}  // namespace

StarsMatchViewLayer::StarsMatchViewLayer(int matchId) : TeamsMatchView(matchId, kStarsMatch) {}

void StarsMatchViewLayer::replay(int singleId) { startStarsPvpMatch(nullptr, singleId); }
