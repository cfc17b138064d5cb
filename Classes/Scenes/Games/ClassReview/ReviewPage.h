#pragma once
#include "Model/Games/ClassReview/ClassReviewModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// What the two screens of the classic matches share: the ground, the count, and the button that goes on.
class ReviewPage : public SubLayer {
 public:
  bool init() override;

 protected:
  virtual void reviewBtnCb() = 0;
  Node* addCorner(const char* picture, Tap tap);  // a button beside it
  void showCount();

  Ref<WorldCupCategoryVo> info_ = make<WorldCupCategoryVo>();
  ControlButton* review_ = nullptr;
  Pending<ClassReviewModel> request_;

 private:
  Label* count_ = nullptr;
};
