#pragma once
#include "Scenes/Common/Pages/TabHost.h"

// A TabHost whose tabs are on the strip for titles. It has no background of its own.
class PlainTabs : public TabHost {
 public:
  void onEnter() override;

 protected:
  // "background" is the picture that the scene shows when this screen enters. "": the scene keeps its present picture.
  void setPlainTabs(std::vector<Tab> tabs, int first, const char* background = "bkg019.png");

 private:
  const char* background_ = "";
};
