#pragma once
#include "Scenes/Common/Catalogue/GuideFilter.h"
#include "Scenes/Staff/Coach/CoachPage.h"

// All coaches of the catalogue. The club's own come first; the others are grey.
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
  // False until the player has used the filter; all types are shown then, even those that the filter lacks.
  bool filtered_ = false;
  CoachGrid* grid_ = nullptr;
};
