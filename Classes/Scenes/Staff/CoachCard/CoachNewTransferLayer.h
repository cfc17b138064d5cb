#pragma once
#include "Model/Staff/Coach/CoachModel.h"
#include "Net/Pending.h"
#include "Scenes/Cards/Transfer/TransferPage.h"
#include "Scenes/Cards/Transfer/TransferPops.h"
#include "Scenes/Common/Cards/StaffItems.h"
#include "Scenes/Staff/CoachCard/CoachCardRules.h"

// Moves a coach's level to another coach, and gives back the items that his studies have cost.
class CoachNewTransferLayer : public TransferPage {
 public:
  explicit CoachNewTransferLayer(int sourceId) : ids_{sourceId, 0} {}
  bool init() override;

 private:
  const CoachInstanceVo* coach(Side side) const;
  void showCards() override;
  void openList(Node* card);
  void updateLeftCard(int coachId) { ids_[kSource] = coachId; }
  void updateRightCard(int coachId) { ids_[kTarget] = coachId; }
  int getTransferViable() const;
  coachTransfer::Outcome outcome() const;
  void toggle(TransferItemVo& option, TransferOptions::Group group) override;
  bool isReady() const override { return coach(kSource) && coach(kTarget); }
  TransferPrice price() const override;
  void onPreview() override;
  void onTransfer() override;
  void warnOrSend();
  void confirmTransferCb(int warning);
  void transferCb(CoachModel& model);

  std::array<int, 2> ids_;
  std::array<CardSlot<CoachBigItem>*, 2> slots_{};
  CommonPlayerInheritConsume::Costs costs_;
  int warnings_ = 0;  // coachTransfer::Warning flags that the player still has to confirm
  Pending<CoachModel> request_;
};

// The preview of a transfer: both coaches afterwards, and the items that are given back.
class CoachNewTransferShowPop : public TransferPreviewPop {
 public:
  explicit CoachNewTransferShowPop(const coachTransfer::Outcome& outcome) : outcome_(outcome) {}
  bool init() override;
  void close() override;

 private:
  void showCoach(Node* card);
  const coachTransfer::Outcome outcome_;
};
