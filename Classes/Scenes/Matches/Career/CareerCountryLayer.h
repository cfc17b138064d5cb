#pragma once
#include "Data/Campaigns/PveMatch.h"
#include "Model/Matches/Career/PveModel.h"
#include "Net/Pending.h"
#include "Scenes/Matches/Career/CountryMap.h"

// A country of the club career: its stages on the map, and below it the chosen one, to be played or swept.
class CareerCountryLayer : public Layer {
 public:
  static void open(int countryId);

  explicit CareerCountryLayer(int countryId) : countryId_(countryId) {}
  bool init() override;
  void onEnter() override;
  bool backKey() override;
  void openNextMatch(int stageId);  // selects the stage that opens after this one
  static void drawStarForNum(Node& node, int count);

 private:
  void addPanel();

  void onUserPveMatchCb(PveModel& model);
  void tapStage(int stageId);
  void choose(int stageId, int stars);
  void showRewards(const PveMatchVo& stage);
  void start();
  void sweep();

  int countryId_, chosen_ = 0;
  int ledTo_ = 0;                  // the stage that the results have last selected automatically
  Dictionary<PveMatchVo> stages_;  // by id
  CountryMap* map_ = nullptr;
  Sprite* picture_ = nullptr;
  Label *cost_ = nullptr, *desc_ = nullptr;
  Node* rewards_ = nullptr;
  ControlButton* sweep_ = nullptr;
  Pending<PveModel> results_;
};
