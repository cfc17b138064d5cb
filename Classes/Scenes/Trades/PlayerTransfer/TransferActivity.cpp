/*
 * Two separate requests fill the panel: one answer brings the remaining time and the description,
 * the other the pairs of players, which targetOf looks up and the bar button passes to a pop.
 */
#include "Scenes/Trades/PlayerTransfer/TransferActivity.h"

#include "Scenes/Common/Labels/BashenTimer.h"
#include "Scenes/Trades/PlayerTransfer/ActivityTransferPop.h"

void TransferActivity::addListButton() {
  addBarButton("zhuanhuishichang", {this, &TransferActivity::storeBtnCallback});
}

int TransferActivity::targetOf(int playerId) const {
  const ActivityTransferVo* pair = transferDic_.at(playerId);
  return pair ? pair->getToId() : 0;
}

void TransferActivity::requestInfo() {
  info_.ask(this, &TransferActivity::onActivityInfoCb, &ActivityTransferModel::getActivityInfo, activityId());
  request_.ask(this, &TransferActivity::onTransferListCb, &ActivityTransferModel::getTransferList);
}

// timer_ starts out null and is not created here, so a subclass has to set it before this answer
// arrives.
void TransferActivity::onActivityInfoCb(ActivityTransferModel& model) {
  isLoaded_ = true;
  timer_->start(model.getRemainingTime());
  showDescription(model.getDesc());
}

void TransferActivity::onTransferListCb(ActivityTransferModel& model) {
  noteLoaded();
  transferDic_ = model.transferDic;
}

void TransferActivity::storeBtnCallback() { ActivityTransferPop::show(parent(), transferDic_); }
