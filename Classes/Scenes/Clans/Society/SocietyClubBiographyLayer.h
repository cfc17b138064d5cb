#pragma once
#include "Scenes/Clans/Society/SocietyPage.h"

// The place of the club's biography: a frame without content.
class SocietyClubBiographyLayer : public SocietyPage {
 public:
  bool init() override {
    addFrame();
    return true;
  }
};
