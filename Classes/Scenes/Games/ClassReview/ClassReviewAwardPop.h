/*
 * Ties loading the list of awards and claiming one of them to a single Pending.
 */
#pragma once
#include "Model/Games/ClassReview/ClassReviewModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/ClaimPop.h"

// The awards for completed classic matches.
class ClassReviewAwardPop : public ClaimPop {
 public:
  bool init() override;
  void onEnter() override;
  void close() override;

 private:
  void requestEnter() { request_.ask(this, &ClassReviewAwardPop::enterCb, &ClassReviewModel::getAwardList); }
  void enterCb(ClassReviewModel& model);
  void claim(const Claim& award) override;
  void onLignquCb(ClassReviewModel& model);

  // Carries the award's id from claim() to onLignquCb(), which marks that entry as taken.
  int claimed_ = 0;
  Pending<ClassReviewModel> request_;
};
