#pragma once
#include "Scenes/Common/Pages/SubLayer.h"

// Base of most main tabs. They have no background of their own: the scene shows one for each tab. The back bar leads to
// the home tab.
class MainTab : public SubLayer {
 public:
  explicit MainTab(int background) : background_(background) {}  // tag for BackfroundController::switchByTag()
  void onEnter() override;
  void leftItemCb(Object*) override;

 protected:
  void addBars(std::string_view titleKey);  // adds the title, if there is one, and the back bar
  void addDiamonds();                       // shows the club's diamonds above the back bar

 private:
  int background_;
};
