#pragma once
#include "Model/Trades/PlayerTransfer/ActivityTransferModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"

// Base of the two panels that turn a player into another one, or hand his relation over. They request the list of pairs
// only once.
class TransferActivity : public ActivityPanel {
 protected:
  using ActivityPanel::ActivityPanel;
  void addListButton();
  int targetOf(int playerId) const;  // id of the player's counterpart; 0: none
  virtual void showDescription(const std::string&) {}

  Dictionary<ActivityTransferVo> transferDic_;
  BashenTimer* timer_ = nullptr;
  Pending<ActivityTransferModel> request_;  // request of the list, or of a transfer

 private:
  void requestInfo() override;
  bool wantsInfo() const override { return !isLoaded_ || transferDic_.empty(); }
  void onActivityInfoCb(ActivityTransferModel& model);
  void onTransferListCb(ActivityTransferModel& model);
  void storeBtnCallback();

  bool isLoaded_ = false;
  Pending<ActivityTransferModel> info_;
};
