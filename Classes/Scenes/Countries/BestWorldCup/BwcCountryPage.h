#pragma once
#include "Scenes/Common/Pages/PageTarget.h"
#include "Scenes/Countries/BestWorldCup/BwcPhasePage.h"

class ControlButton;

// The countries to choose from, and above them the players whom the selected one lends.
class BwcCountryPage : public BwcPhasePage {
 public:
  explicit BwcCountryPage(BestWorldCupLayer& cup);
  void show(const BWCMainInfoVo& info) override;

 private:
  void updateCountrys();
  void countryCallback(Widget* country);
  void choose(int countryId);
  void updateCards(const BWCCountryVo* country);
  void cardTapped(Node* card);
  void arrowBtnCallback(Control* arrow);
  void updateBtnStatus();

  BWCMainInfoVo info_;
  int chosen_ = 0;
  PageView* cards_;
  PageTarget heading_;
  ControlButton *earlier_, *later_;
};
