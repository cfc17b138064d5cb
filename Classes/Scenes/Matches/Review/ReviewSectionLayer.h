#pragma once
#include "Model/Matches/Review/LegendReviewModel.h"
#include "Model/Matches/Review/LegendReviewPveModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Team/ServerStamp.h"

class RioGoldItem;

// The map of a review's run. After each match a notification with the result moves the run on.
class ReviewSectionLayer : public SubLayer {
 public:
  explicit ReviewSectionLayer(const Ref<LRSectionVo>& run) : run_(run) {}
  bool init() override;
  void onEnter() override;

 private:
  void addFoot();
  // With a delay of 0 or more seconds, the stars grow one after the other.
  void updateSecNode(const LRNodeVo& node, float delay = -1);
  void scrollToNode(int number, float seconds = 0);

  void runCb(LegendReviewModel& model);
  void enretBtnCallback();
  void sectionDetailCb(LegendReviewModel& model);
  void refreshStarNum(int more);
  void showSectionPassAnim(int stars);
  void showNextSectionOpen();

  void sweepBtnCallback();
  void requestSweep();
  void sweepCb(LegendReviewPveModel& model);
  void showSweepAward();

  Ref<LRSectionVo> run_;
  ServerStamp loadedState_ = ServerStamp::now();
  bool isPassing_ = false;  // a match was just won: its stars still appear, and the next node is not open yet
  ReviewAwardVo swept_;
  ScrollView* view_ = nullptr;
  Widget* map_ = nullptr;
  Button* sweep_ = nullptr;
  RioGoldItem *stars_ = nullptr, *tickets_ = nullptr;
  Weak<Node> cover_;
  Pending<LegendReviewModel> detail_, check_;
  Pending<LegendReviewPveModel> sweeping_;
};
