#pragma once
#include "Scenes/Staff/Office/ClerkGrid.h"
#include "Scenes/Staff/Shared/StaffPage.h"

// Base of the pages that open from the office's main page.
class OfficePage : public StaffPage {
 protected:
  Sprite* addBackground();
  // Builds the whole screen: title, heading, and the grid in its frame.
  ClerkGrid* setUpGallery(ClerkGrid::Use use, const ClerkGrid::Choose& choose);
  void addBalances();
};
