#pragma once
#include "Scenes/Common/Catalogue/GuideFilter.h"
#include "Scenes/Staff/Office/OfficePage.h"

// All clerks of the game by department, the club's own first.
class ManagerTeamLayer : public OfficePage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void showClerks();
  void screenBtnCallback();
  void notificationCallback();
  void panelClicked(const ClerkInstanceVo& clerk);

  GuideFilterClerk filter_;
  FilterGroup shown_ = filter_.departments;
  ClerkGrid* grid_ = nullptr;
};
