#pragma once
#include <vector>

#include "Model/Matches/Career/CareerModel.h"
#include "Net/Pending.h"
#include "Scenes/Matches/Career/CareerCountryCoverView.h"
#include "engine/ui/table.h"

// The world map of the club career: the continents that the player has reached, and the countries of the chosen one.
class NewCareerWorldLayer : public Layer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  struct Continent {
    ControlButton* button;
    Sprite* lock;
  };
  Ref<Node> makeMap();
  void pointAt(Vec place);
  void onGetCareerCountryIdCb(CareerModel& model);
  void tapContinent(Control* button) { choose(button->tag()); }
  void choose(int area);
  void showCountries(int area);
  void showFirstSteps();
  void tapFirstStep(Control* button) { enter(button->parent()->tag()); }
  void enter(int countryId);
  void onLesson(int click);

  std::vector<Continent> continents_;  // area 1 first
  OffsetScroll* view_ = nullptr;
  Node *marker_ = nullptr, *firstSteps_ = nullptr;
  Label* name_ = nullptr;
  CareerCountryCoverView* countries_ = nullptr;
  Vec pointedAt_{445.5f, 294.5f};
  int chosenArea_ = 0, furthestCountry_ = 0;
  Pending<CareerModel> progress_;
};
