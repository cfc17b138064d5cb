#pragma once
#include "Model/Games/ClassReview/ClassReviewModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// Base of the two screens of the classic matches: the background, the number of choices left, and the button that leads
// to the next step.
class ReviewPage : public SubLayer {
 public:
  bool init() override;

 protected:
  virtual void reviewBtnCb() = 0;
  Node* addCorner(const char* picture, Tap tap);  // adds a button in the lower right corner
  void showCount();

  Ref<WorldCupCategoryVo> info_ = make<WorldCupCategoryVo>();
  ControlButton* review_ = nullptr;
  Pending<ClassReviewModel> request_;

 private:
  Label* count_ = nullptr;
};
