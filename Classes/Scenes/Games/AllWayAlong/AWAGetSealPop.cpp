/*
 * Lists the tasks with their progress and claims the seals of a finished one. Entering the pop
 * requests the tasks, enterCb sets the number of rows, and the list calls showTask to fill a row
 * from tasks_. A successful claim changes the row at once, before the tasks are requested again.
 */
#include "Scenes/Games/AllWayAlong/AWAGetSealPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Boards/ClaimList.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Games/AllWayAlong/AllWayAlongLayer.h"

bool AWAGetSealPop::init() {
  if (!setUpForm("AWAGetSealPop.json")) return false;
  list_ = putList(make<RowList>("AWAGetSealItem.json", RowList::Fill(this, &AWAGetSealPop::showTask)));
  list_->onButton("btn", this, &AWAGetSealPop::getAwardBtnCallback);
  return true;
}

void AWAGetSealPop::onEnter() {
  AWAPop::onEnter();
  requestList();
}

void AWAGetSealPop::enterCb(AllWayAlongModel& model) {
  tasks_ = model.sealTaskDic;
  list_->setCount(static_cast<size_t>(tasks_.count()));
}

void AWAGetSealPop::showTask(Widget& row, size_t index) {
  // The row's index is also the key in tasks_, so the keys have to run from 0 without gaps.
  const SealTaskVo* task = tasks_.at(static_cast<int>(index));
  if (!task) return;
  row.get<TextView>("lab_des")->setText(task->getTaskDesc());
  auto* progress = row.get<TextView>("lab_count");
  progress->setText(formatted("(%d/%d)", task->getCount(), task->getNeedCount()));
  // 3 of 5 stays white, 5 of 5 turns green.
  progress->setColor(task->getCount() < task->getNeedCount() ? colors::white : colors::green);
  row.get<TextView>("lab_awad")->setText(texts::allWayAlong("awardDes", task->getAwardNum()));
  showClaimButton(*row.get<Button>("btn"), kStates.stateOf(task->getTaskStatus()), false, kAwardButtons);
}

void AWAGetSealPop::getAwardBtnCallback(size_t index) {
  SealTaskVo* task = tasks_.at(static_cast<int>(index));
  if (task && task->getTaskId() > 0 &&
      request_.ask(this, &AWAGetSealPop::onGetAwardCb, &AllWayAlongModel::getSealTaskAward, task->getTaskId()))
    claimed_ = Ref(task);
}

void AWAGetSealPop::onGetAwardCb() {
  // Set by getAwardBtnCallback when it sent the request that is answered here.
  claimed_->setTaskStatus(kStates.taken);
  list_->refresh();
  CommonTip::show(texts::allWayAlong("lingquSucceed"));
  notifications::post(AllWayAlongLayer::kUpdate);
  requestList();
}
