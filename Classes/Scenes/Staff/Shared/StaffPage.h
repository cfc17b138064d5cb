#pragma once
#include "Data/Names/Currency.h"
#include "Scenes/Common/Pages/SubLayer.h"

class BalanceLabel;

// Base of the screens of the coach hall and of the office.
class StaffPage : public SubLayer {
 protected:
  void addTeamHeading(const std::string& title, float titleBelowTop, const std::string& hint, float hintBelowTop);
  // Adds a title picture, the heading, a frame and the back bar. Returns the area inside the frame, for a grid of
  // coaches or clerks.
  Rect addGallery(const char* picture, const std::string& title, const std::string& hint);
};

// Edges of the window's middle area.
float staffAreaTop();
float staffAreaBottom();

// Shows how much the club has of a currency, just above the back bar, on its left or right side.
BalanceLabel* addStaffBalance(Node& page, const std::string& text, Currency currency, bool left);
// Adds a container whose (0, 0) is the upper left corner of the middle area, for content that reaches "depth" below it.
// In a short window the container gets smaller, so that its content ends above the height "floor". Only the point
// "fixed" below the middle of its upper edge keeps its place.
Panel* addStaffBoard(Node& screen, float depth, float floor, float fixed = 0);
