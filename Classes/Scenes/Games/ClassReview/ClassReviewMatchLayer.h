#pragma once
#include "Scenes/Games/ClassReview/ReviewPage.h"
#include "Util/Team/ServerStamp.h"

// The three matches of a category. The player takes a side, and plays the match again.
class ClassReviewMatchLayer : public ReviewPage {
 public:
  // If the screen of categories stays below this one, overCategories is true. Otherwise the way back creates that
  // screen again.
  ClassReviewMatchLayer(const Ref<WorldCupCategoryVo>& info, bool overCategories) : pasParent_(overCategories) {
    info_ = info;
  }
  bool init() override;
  void onEnter() override;
  void leftItemCb(Object* sender) override;

 private:
  void requestEnter() { request_.send(this, &ClassReviewMatchLayer::enterCb, &ClassReviewModel::getCategoryInfo); }
  void enterCb(ClassReviewModel& model);
  void updateMatchInfo();
  void showRewards();

  void imgMatchCallback(Widget* picture);
  void showCurrentMatch(int place);
  void showNames(const CRMatchListVo& match);
  void showSide(const CRMatchListVo& match);
  CRMatchListVo* selected() const { return info_->matchDic.at(currentSelect_); }
  Widget* slotAt(int place) const { return ground_->get(formatted("img_match%d", place + 1)); }

  void btnEvent(Widget* button);
  void selectCountryCb(ClassReviewModel& model);
  void reviewBtnCb() override;
  void guizeCallback();

  bool pasParent_, enterMatch_ = false;
  ServerStamp loadedState_ = ServerStamp::now();  // when the matches were loaded
  int currentSelect_ = -1;
  Ref<CRMatchListVo> sentMatch_;
  int sentSide_ = 0;
  ImageView* title_ = nullptr;
  Widget *ground_ = nullptr, *board_ = nullptr;
  ImageView* rewards_ = nullptr;
  Panel* icons_ = nullptr;
};
