#pragma once
#include "Scenes/Common/Pages/PageTarget.h"
#include "Scenes/Games/ClassReview/ReviewPage.h"

class TipItem;

// The categories of classic matches, in a ring of pages. If one is under way, its matches open at once, unless the
// player has just come back from them.
class ClassReviewLayer : public ReviewPage {
 public:
  // The notification with the number of awards that can be claimed.
  static constexpr const char* kAwardsLeft = "CLassReviewUpdateTip";

  explicit ClassReviewLayer(bool back = false) : back_(back) {}
  bool init() override;
  void onEnter() override;

 private:
  void requestEnter() { request_.ask(this, &ClassReviewLayer::enterCb, &ClassReviewModel::getCategoryInfo); }
  void enterCb(ClassReviewModel& model);
  void initMainLayer();
  void updateInfo();
  void updatePageInfo(int page, const CRCateGoryListVo& category);
  void updateTipCallback(int awards);

  void showBefore() { turn(-1); }
  void showNext() { turn(1); }
  void turn(int step);
  void pageScrollCallback();
  void showPage(int page);

  const CRCateGoryListVo* categoryInView() const { return info_->categoryDic.at(currentPage_ - 1); }
  void reviewBtnCb() override;
  void requestSelectCategory(int id);
  void onSelectCategoryCb();
  void openMatches();
  void rewardCallback();

  bool back_, select_ = false;  // select_: a category has just been chosen
  int currentPage_ = 1;
  int ledTo_ = -1;  // index of the category to which the screen last turned automatically
  PageView* pages_ = nullptr;
  PageTarget heading_;
  ImageView* name_ = nullptr;
  TipItem* awardTip_ = nullptr;
};
