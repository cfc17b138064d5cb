#pragma once
#include "Scenes/Common/Pages/SubLayer.h"

// A main tab beside the home tab: it stands before the scene's background, and its back bar leads home.
class MainTab : public SubLayer {
 public:
  explicit MainTab(int background) : background_(background) {}  // as BackfroundController counts them
  void onEnter() override;
  void leftItemCb(Object*) override;

 protected:
  void addBars(std::string_view titleKey);  // "": no title
  void addDiamonds();                       // what the player has, above the back bar

 private:
  int background_;
};
