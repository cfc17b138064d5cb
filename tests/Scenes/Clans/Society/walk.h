/*
 * Gives society tests a way from home to the society screen, and reads the text or picture shown
 * inside a named row.
 */
#pragma once
#include "tests/Scenes/Matches/Story/walk.h"

class SocietyWalk : public CampaignWalk {
 protected:
  void openSociety() {
    goHome();
    press("SocietyLayer");
  }
  std::string textOf(const std::string& whole, const char* name) { return part(whole, name)->shownText(); }
  std::string pictureOf(const std::string& whole, const char* name) {
    return as<ImageView>(part(whole, name))->pictureName();
  }
};
