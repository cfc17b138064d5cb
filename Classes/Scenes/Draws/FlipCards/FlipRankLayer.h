/*
 * Declares a layer that requests the rankings for one activity on entry and keeps them for its
 * list to draw from.
 */
#pragma once
#include "Model/Draws/FlipCards/ActivityFlipModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class MixedRowList;

// The ranking of the flipped cards.
class FlipRankLayer : public SubLayer {
 public:
  explicit FlipRankLayer(int activityId) : activityId_(activityId) {}
  bool init() override;
  void onEnter() override;

 private:
  void onGetRankInfoCb(ActivityFlipModel& model);
  void setLayerLabel(const ActivityFlipModel& model);
  void fillRow(Node& cell, size_t index);

  int activityId_;
  std::vector<Ref<FlipRankVo>> ranks_;
  // The nodes from here on are made in init() and stay null until then.
  MixedRowList* list_ = nullptr;
  Sprite* empty_ = nullptr;
  Label *myRank_ = nullptr, *myScore_ = nullptr, *description_ = nullptr;
  Pending<ActivityFlipModel> request_;
};
