#pragma once
#include "Scenes/Coach/CoachGrid.h"
#include "Scenes/Common/Pages/SubLayer.h"

// Base of the screens of the coach hall.
class CoachPage : public SubLayer {
 protected:
  void addBackground();
  void addBackBar();
  void addTeamHeading(float titleBelowTop, float hintBelowTop);
  // The whole screen: a title picture, the heading, and the grid in its frame.
  CoachGrid* setUpGallery(const char* title, const CoachGrid::Look& look, const CoachGrid::Choose& choose);
};

// The middle area of the window.
float coachAreaTop();
float coachAreaBottom();

// Puts a button on the back bar.
ControlButton* addCoachBarButton(Node& screen, const Ref<ControlButton>& button, float x);
Ref<ImageView> makeCoachFrame(Size size);
// A holder whose (0, 0) is the upper left corner of the middle area, for what reaches "depth" below that. On a short
// phone it shrinks towards the point "fixed" below the top, so as to end above "floor".
Panel* addCoachBoard(Node& screen, float depth, float floor, float fixed = 0);
