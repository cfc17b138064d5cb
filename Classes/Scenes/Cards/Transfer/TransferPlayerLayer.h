/*
 * Declares the page that transfers between two players. It fills in what TransferPage leaves open:
 * the cards, the price and the two actions.
 */
#pragma once
#include "Model/Cards/Reinforce/ReinforceModel.h"
#include "Net/Pending.h"
#include "Scenes/Cards/Transfer/TransferPage.h"

class CardItem;

// Transfers one player's training to another. The server computes the result, also for the preview.
class TransferPlayerLayer : public TransferPage {
 public:
  bool init() override;
  void updateLeftCard(long long id) { choose(kSource, id); }
  void updateRightCard(long long id) { choose(kTarget, id); }

 private:
  PlayerInstanceVo* player(Side side) const;
  void onSource() { openList(kSource); }
  void onTarget() { openList(kTarget); }
  void openList(Side side);
  void choose(Side side, long long id);
  void showCards() override;

  // Unlike the equipment page, no option here works without a target.
  bool isReady() const override { return player(kSource) && player(kTarget); }
  TransferPrice price() const override;
  void onPreview() override;
  void onTransfer() override;
  void send(int mode, void (TransferPlayerLayer::*then)(ReinforceModel&));
  void requestTransfer() { send(ReinforceModel::kTransfer, &TransferPlayerLayer::transferCb); }
  void previewCb(ReinforceModel& model);
  // Asks the server what the transfer would bring; usefulCb() then goes on to requestTransfer(),
  // directly or after a confirmation.
  void requestUserful() { send(ReinforceModel::kCheck, &TransferPlayerLayer::usefulCb); }
  void usefulCb(ReinforceModel& model);
  void transferCb(ReinforceModel& model);

  // Instance ids by Side, 0 while nothing is chosen.
  std::array<long long, 2> ids_{};
  std::array<CardSlot<CardItem>*, 2> slots_{};
  CommonPlayerInheritConsume::Costs costs_;  // of the source's grow type
  // Shared by preview, check and transfer. While it is open, no list opens and no transfer starts.
  Pending<ReinforceModel> request_;
};
