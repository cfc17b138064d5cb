#pragma once
#include "Model/Countries/WorldTour/WorldCupTourModel.h"
#include "engine/ui/widgets.h"

// A line of dots between two cities.
class WorldCupTourLine : public Widget {
 public:
  WorldCupTourLine(Vec from, Vec to);  // the node's position has to be the middle between both cities
};

// A plane that flies from one city to another, with or without a trail of dots.
class WorldCupTourFlyAnim : public Widget {
 public:
  WorldCupTourFlyAnim(Vec from, Vec to, bool hasLine);
  Call<> onEnd;  // called when the plane has arrived and is removed

 private:
  void update(float seconds);
  void addDots(float travelled);

  Vec start_, delta_;
  bool hasLine_;
  float distance_, elapsed_ = 0;
  int segments_, dots_ = 0;
  ImageView* plane_;
};

// The map of the tour. City n has the n-th position; the map has no positions for further cities.
class WorldCupTourMapPanel : public Panel {
 public:
  WorldCupTourMapPanel();
  void onEnter() override;
  void onExit() override;
  void updateInfo(const Dictionary<WorldCupTourCityVo>& cities, int curCityId);
  bool showPlaneAnim(int fromCityId, int toCityId, bool hasLine);  // returns false if one of the cities has no position

  Call<int> onCity;  // called when the player taps a city that the club has reached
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
