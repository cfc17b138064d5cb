#pragma once
#include "Scenes/Common/Catalogue/GuideFilter.h"
#include "Scenes/Staff/Coach/CoachPage.h"

// All coaches of the catalogue; the club's own come first, the others are grey.
class StadiumCoachTeamLayer : public CoachPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void showCoaches();
  void screenBtnCallback();
  void onFilter();
  void panelClicked(const CoachInstanceVo& coach);

  GuideFilterCoach filter_;
  FilterGroup applied_ = filter_.types;
  bool filtered_ = false;  // until then also coaches of types that the filter does not know are shown
  CoachGrid* grid_ = nullptr;
};
