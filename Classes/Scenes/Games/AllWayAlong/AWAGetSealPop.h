/*
 * Keeps the tasks and the one being claimed, and fills a list of rows from them.
 */
#pragma once
#include "Scenes/Games/AllWayAlong/AWAPop.h"
#include "engine/ui/rows.h"

// The tasks that are rewarded with seals.
class AWAGetSealPop : public AWAPop {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void requestList() { request_.ask(this, &AWAGetSealPop::enterCb, &AllWayAlongModel::getSealTaskList); }
  void enterCb(AllWayAlongModel& model);
  void showTask(Widget& row, size_t index);
  void getAwardBtnCallback(size_t index);
  void onGetAwardCb();

  Dictionary<SealTaskVo> tasks_;
  // The task of the last claim, set once its request is accepted.
  Ref<SealTaskVo> claimed_;
  RowList* list_ = nullptr;
};
