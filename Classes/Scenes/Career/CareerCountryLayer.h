#pragma once
#include "Data/Competitions/PveMatch.h"
#include "Model/Career/PveModel.h"
#include "Net/Pending.h"
#include "Scenes/Career/CareerStageItems.h"

// A country of the club career: its stages on the map, and below it the chosen one, to be played or swept.
class CareerCountryLayer : public Layer {
 public:
  static void open(int countryId);

  explicit CareerCountryLayer(int countryId) : countryId_(countryId) {}
  bool init() override;
  void onEnter() override;
  bool backKey() override;

 private:
  void addStages(Node& map);
  void addPanel();
  int firstStage() const;  // 0: none
  int lastStage() const;

  void onUserPveMatchCb(PveModel& model);
  void setItem(int stageId, CareerStageItem::Status status, int stars);
  void tapStage(Control* button);
  void choose(int stageId, int stars);
  void showRewards(const PveMatchVo& stage);
  void start();
  void sweep();

  int countryId_, chosen_ = 0;
  Dictionary<PveMatchVo> stages_;  // by id
  Dictionary<CareerStageItem> items_;
  Sprite* picture_ = nullptr;
  Label *cost_ = nullptr, *desc_ = nullptr;
  Node* rewards_ = nullptr;
  ControlButton* sweep_ = nullptr;
  Pending<PveModel> results_;
};
