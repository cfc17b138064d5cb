#pragma once
#include "Scenes/Common/Pages/TabHost.h"

// A TabHost whose tabs are on the strip for titles. The scene shows the background.
class PlainTabs : public TabHost {
 public:
  void onEnter() override;

 protected:
  // "background" is the scene's picture from the moment when the screen enters. "" keeps the present one.
  void setPlainTabs(std::vector<Tab> tabs, int first, const char* background = "bkg019.png");

 private:
  const char* background_ = "";
};
