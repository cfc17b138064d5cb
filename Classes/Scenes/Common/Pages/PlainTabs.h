#pragma once
#include "Scenes/Common/Pages/TabHost.h"

// Tabs over the title strip and the scene's own background.
class PlainTabs : public TabHost {
 public:
  void onEnter() override;

 protected:
  // "background": the scene takes it whenever the screen enters; "" leaves the scene's as it is.
  void setPlainTabs(std::vector<Tab> tabs, int first, const char* background = "bkg019.png");

 private:
  const char* background_ = "";
};
