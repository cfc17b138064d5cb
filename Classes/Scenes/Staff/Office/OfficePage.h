#pragma once
#include "Scenes/Common/Pages/StaffPage.h"
#include "Scenes/Staff/Office/ClerkGrid.h"

// Base of the pages behind the office's hub.
class OfficePage : public StaffPage {
 protected:
  Sprite* addBackground();
  // The whole screen: title, heading, and the grid in its frame.
  ClerkGrid* setUpGallery(ClerkGrid::Use use, const ClerkGrid::Choose& choose);
  void addBalances();
};
