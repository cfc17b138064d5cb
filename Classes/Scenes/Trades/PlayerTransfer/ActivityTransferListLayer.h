#pragma once
#include "Model/Trades/PlayerTransfer/ActivityTransferModel.h"
#include "Scenes/Common/Pages/PlayerPickList.h"

// A list of the owned players who can become another one, for the choice of one. "OK" without a tick calls nothing.
class ActivityTransferListLayer : public PlayerPickList {
 public:
  ActivityTransferListLayer(const Dictionary<ActivityTransferVo>& pairs, long long chosen, const Call<long long>& done);
  bool init() override;

 private:
  Score scoreOf(const Card& player, bool ticked) const override;
  bool isLocked(const Card& player) const override { return player.getPosition() > 0; }
  void fetchFailed() override { showPicks(); }  // shows the squad as it is known here, which may be out of date
  void showRow(Widget& row, const Pick& pick) override;
  void ticksChanged() override { kind_.unticks = false; }  // only the tick from the start can be removed
  void chosen(const Ids& ids) override;

  const Dictionary<ActivityTransferVo> pairs_;
  const Call<long long> done_;
};

// A list of the players whose relations can be handed over. It shows them all, owned or not.
class TransferRelationListLayer : public PickList {
 public:
  TransferRelationListLayer(const Dictionary<ActivityTransferVo>& pairs, int chosen, const Call<long long>& done);
  bool init() override;

 private:
  void gather() override;
  void showRow(Widget& row, const Pick& pick) override;
  void showInfo(const Pick& pick) override;
  void ticksChanged() override { kind_.unticks = false; }
  void chosen(const Ids& ids) override;

  const Dictionary<ActivityTransferVo> pairs_;
  const Call<long long> done_;
};
