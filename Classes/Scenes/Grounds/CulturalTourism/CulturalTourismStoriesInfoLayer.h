#pragma once
#include "Model/Grounds/CulturalTourism/CulturalTourismModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Team/ServerStamp.h"

struct StoryCosts {
  int points;                 // story points that the club has
  int diamonds, storyPoints;  // price of one story
};

std::string storyPicture(const CulturalTourismStoriseVo& story);

// One story, which the player unlocks with story points and diamonds.
class CulturalTourismStoriesInfoLayer : public SubLayer {
 public:
  CulturalTourismStoriesInfoLayer(const CulturalTourismStoriseVo& story, const StoryCosts& costs)
      : story_(story), costs_(costs) {}
  bool init() override;
  void onEnter() override;

 private:
  void addBalances();
  void updateView();
  void addCosts();
  void updateCost();
  void mainInfoCb(CulturalTourismModle& model);
  void activeBtnCallback();
  void activeCb(CulturalTourismModle& model);

  CulturalTourismStoriseVo story_;
  StoryCosts costs_;
  ServerStamp loadedState_ = ServerStamp::now();  // when the story and its costs were loaded
  Pending<CulturalTourismModle> request_;
  Widget* root_ = nullptr;
  Sprite* picture_ = nullptr;
  Label *points_ = nullptr, *diamonds_ = nullptr, *caption_ = nullptr;
};
