/*
 * Gives the coach screens their shared background and team heading, and can build a complete
 * gallery around a CoachGrid.
 */
#include "Scenes/Staff/Coach/CoachPage.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Util/Team/UserData.h"

namespace {

std::string coachTeamTitle() { return texts::stadium("coachteamtitle", oneLine(user().teamInfo.getTeamName())); }

}  // namespace

void CoachPage::addBackground() { add(make<Sprite>("coach_bkg1.jpg"), size().middle(), -2); }

void CoachPage::addTeamHeading(float titleBelowTop, float hintBelowTop) {
  StaffPage::addTeamHeading(coachTeamTitle(), titleBelowTop, texts::stadium("coachteaminfo"), hintBelowTop);
}

// The gallery has to come before the grid, because addGallery returns the area that gives the grid
// its size and place.
CoachGrid* CoachPage::setUpGallery(const char* title, const CoachGrid::Look& look, const CoachGrid::Choose& choose) {
  addBackground();
  const Rect area = addGallery(title, coachTeamTitle(), texts::stadium("coachteaminfo"));
  return add(make<CoachGrid>(Size{area.width, area.height}, look, choose), area.x, area.y);
}
