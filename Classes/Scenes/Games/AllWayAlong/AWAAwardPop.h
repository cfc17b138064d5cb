/*
 * Keeps the awards by tab and then by id, and shows one tab at a time in a single list.
 */
#pragma once
#include "Scenes/Common/Boards/ClaimList.h"
#include "Scenes/Games/AllWayAlong/AWAPop.h"

// The awards for votes, in three tabs.
class AWAAwardPop : public AWAPop {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void requestList() { request_.ask(this, &AWAAwardPop::enterCb, &AllWayAlongModel::getAwardList); }
  void enterCb(AllWayAlongModel& model);
  void updateListView();
  Claim claimOf(const AwardVo& award) const;
  void selectBtnCallback(Widget* button);
  void requestLignqu(const Claim& award);
  void onLignquCb(AllWayAlongModel& model);

  Dictionary<Dictionary<AwardVo>> awards_;
  // The award whose claim was sent last; onLignquCb marks it as taken.
  Ref<AwardVo> claimed_;
  int selectIdx_ = 0;
  ClaimList* list_ = nullptr;
};
