#pragma once
#include "Scenes/Clans/Society/SocietyPage.h"

// The screen for the club's biography: only a frame, without content.
class SocietyClubBiographyLayer : public SocietyPage {
 public:
  bool init() override {
    addFrame();
    return true;
  }
};
