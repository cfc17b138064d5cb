#pragma once
#include "Model/Trades/PlayerTransfer/ActivityTransferModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"

// What the two panels share that move something from one player of a list to another. The list is asked for once.
class TransferActivity : public ActivityPanel {
 protected:
  using ActivityPanel::ActivityPanel;
  void addListButton();
  int targetOf(int playerId) const;  // 0: none
  virtual void showDescription(const std::string&) {}

  Dictionary<ActivityTransferVo> transferDic_;
  BashenTimer* timer_ = nullptr;
  Pending<ActivityTransferModel> request_;  // the list, or a transfer

 private:
  void requestInfo() override;
  bool wantsInfo() const override { return !isTold_ || transferDic_.empty(); }
  void onActivityInfoCb(ActivityTransferModel& model);
  void onTransferListCb(ActivityTransferModel& model);
  void storeBtnCallback();

  bool isTold_ = false;
  Pending<ActivityTransferModel> info_;
};
