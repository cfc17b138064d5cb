#pragma once
#include "Model/Countries/WorldTour/WorldCupTourModel.h"
#include "engine/ui/widgets.h"

// Dots from one place to the next.
class WorldCupTourLine : public Widget {
 public:
  WorldCupTourLine(Vec from, Vec to);  // it stands in the middle between them
};

// A plane on its way, with a trail or without.
class WorldCupTourFlyAnim : public Widget {
 public:
  WorldCupTourFlyAnim(Vec from, Vec to, bool hasLine);
  Call<> onEnd;  // it is gone then

 private:
  void update(float seconds);
  void addDots(float travelled);

  Vec start_, way_;
  bool hasLine_;
  float distance_, elapsed_ = 0;
  int segments_, dots_ = 0;
  ImageView* plane_;
};

// The route of the tour. City n stands on the n-th place; further ones are not shown.
class WorldCupTourMapPanel : public Panel {
 public:
  WorldCupTourMapPanel();
  void onEnter() override;
  void onExit() override;
  void updateInfo(const Dictionary<WorldCupTourCityVo>& cities, int curCityId);
  bool showPlaneAnim(int fromCityId, int toCityId, bool hasLine);  // false: one of them has no place

  Call<int> onCity;  // a city that has been reached was tapped
  Call<> onFlyEnd;

 private:
  static constexpr int kPlaces = 11;
  Button* placeOf(int cityId) const { return cityId >= 1 && cityId <= kPlaces ? places_[cityId - 1] : nullptr; }
  void startFlagAnim();
  void playceImgTouch(Widget* place);
  void flyEnded() { onFlyEnd(); }

  int curCityId_ = 0;
  ImageView *map_, *flag_;
  Button* places_[kPlaces];
  Widget* lines_[kPlaces - 1];
  Weak<Node> flight_;
};
