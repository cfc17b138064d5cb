#pragma once
#include "Data/Campaigns/LegendReviewData.h"
#include "Model/Matches/Review/LegendReviewModel.h"
#include "Model/Matches/Review/LegendReviewPveModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Util/Team/ServerStamp.h"

bool startLegnedReviewMatch(Node* screen, int driveId, Call<LegendReviewPveModel&> done);

// The next opponent of a review's run.
class ReviewStartLayer : public SubLayer {
 public:
  explicit ReviewStartLayer(const Ref<LRSectionDetailVo>& detail) : detail_(detail) {}
  bool init() override;
  void onEnter() override;

 private:
  void detailCb(LegendReviewModel& model);
  void updateStartPanel(Widget& panel);
  void startBtnCallback();
  void startMatch(const LRNodeBuffInfo* buff);
  void matchCb(LegendReviewPveModel& match);

  Ref<LRSectionDetailVo> detail_;
  ServerStamp loadedState_ = ServerStamp::now();
  Pending<LegendReviewModel> request_;
  int price_ = 0;  // price of the chosen buff, in stars; subtracted after the match
};

// Offers three buffs for the match. The user buys one of them, or none.
class ReviewStartPop : public Pop {
 public:
  using Chosen = Call<const LRNodeBuffInfo*>;
  ReviewStartPop(const std::vector<int>& buffIds, int stars, const Chosen& chosen);
  bool backKey() override { return close(), true; }  // closes without starting the match

 private:
  void addBuff(Widget& slot, int id);
  void startBtnCallback(Widget* slot);

  const int stars_;
  const Chosen chosen_;
};
