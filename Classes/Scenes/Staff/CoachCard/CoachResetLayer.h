#pragma once
#include "Model/Staff/Coach/CoachModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/ScreenPage.h"

class CoachBigItem;

// Takes either stars or levels of awakening from a coach of the best quality, and shows what is given back for them.
class CoachResetLayer : public ScreenPage {
 public:
  explicit CoachResetLayer(int coachId) : coachId_(coachId) {}
  bool init() override;
  void onEnter() override;

 private:
  const CoachInstanceVo* coach() const;
  void updateLeftCard(int coachId);
  void updatePanel();
  void onCount(Widget* button);
  void leftCardCallback();
  void resetBtnCallback();
  void onResetCb(CoachModel& model);

  int coachId_;
  int stars_ = 0, awakenings_ = 0;  // number of stars or awakenings that the player wants to take back
  std::pair<int, int> shown_;       // the coach's stars and awakenings
  CoachBigItem* card_ = nullptr;
  Widget *root_ = nullptr, *starPanel_ = nullptr, *awakePanel_ = nullptr;
  Pending<CoachModel> request_;
};
