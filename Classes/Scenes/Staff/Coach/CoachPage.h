#pragma once
#include "Scenes/Staff/Coach/CoachGrid.h"
#include "Scenes/Staff/Shared/StaffPage.h"

// Base of the screens of the coach hall.
class CoachPage : public StaffPage {
 protected:
  void addBackground();
  void addTeamHeading(float titleBelowTop, float hintBelowTop);
  // Builds the whole screen: a title picture, the heading, and the grid in its frame.
  CoachGrid* setUpGallery(const char* title, const CoachGrid::Look& look, const CoachGrid::Choose& choose);
};
