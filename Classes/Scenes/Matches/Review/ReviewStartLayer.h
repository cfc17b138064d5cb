#pragma once
#include "Model/Matches/Review/LegendReviewModel.h"
#include "Model/Matches/Review/LegendReviewPveModel.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Common/Pops/Pop.h"

bool startLegnedReviewMatch(Node* screen, int driveId, Call<LegendReviewPveModel&> done);

// The next opponent of a review's run.
class ReviewStartLayer : public SubLayer {
 public:
  explicit ReviewStartLayer(const Ref<LRSectionDetailVo>& detail) : detail_(detail) {}
  bool init() override;
  void onEnter() override;

 private:
  void updateStartPanel(Widget& panel);
  void startBtnCallback();
  void startMatch(Object* buff);
  void matchCb(LegendReviewPveModel& match);

  Ref<LRSectionDetailVo> detail_;
  int price_ = 0;  // of the chosen buff, in stars; they go when the match has been played
};

// Three buffs to buy for the match, or none. The choice posts "LegendReviewStart" with its LRNodeBuffInfo.
class ReviewStartPop : public Pop {
 public:
  ReviewStartPop(const std::vector<int>& buffIds, int stars);
  bool backKey() override { return close(), true; }  // no match

 private:
  void addBuff(Widget& slot, int id);
  void startBtnCallback(Widget* slot);

  int stars_;
};
