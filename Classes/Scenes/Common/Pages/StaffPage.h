#pragma once
#include "Data/Names/Currency.h"
#include "Scenes/Common/Pages/SubLayer.h"

class BalanceLabel;

// Base of the screens of the coach hall and of the office.
class StaffPage : public SubLayer {
 protected:
  void addTeamHeading(const std::string& title, float titleBelowTop, const std::string& hint, float hintBelowTop);
  // A title picture, the heading, a frame and the back bar; answers where the grid goes.
  Rect addGallery(const char* picture, const std::string& title, const std::string& hint);
};

// The middle area of the window.
float staffAreaTop();
float staffAreaBottom();

// What the club holds, on the strip above the back bar.
BalanceLabel* addStaffBalance(Node& page, const std::string& text, Currency currency, bool left);
// A holder whose (0, 0) is the upper left corner of the middle area, for what reaches "depth" below that. On a short
// phone it shrinks towards the point "fixed" below the top, so as to end above "floor".
Panel* addStaffBoard(Node& screen, float depth, float floor, float fixed = 0);
