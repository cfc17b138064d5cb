#pragma once
#include "Model/Trades/PlayerTransfer/ActivityTransferModel.h"
#include "Scenes/Common/Pages/PlayerPickList.h"

// The owned players who may become another, to choose one. OK without a tick answers nobody.
class ActivityTransferListLayer : public PlayerPickList {
 public:
  ActivityTransferListLayer(const Dictionary<ActivityTransferVo>& pairs, long long chosen, const Call<long long>& done);
  bool init() override;

 private:
  Score scoreOf(const Card& player, bool ticked) const override;
  bool isLocked(const Card& player) const override { return player.getPosition() > 0; }
  void fetchFailed() override { showPicks(); }  // a stale squad may hold cards that cannot go any more
  void showRow(Widget& row, const Pick& pick) override;
  void ticksChanged() override { kind_.unticks = false; }  // only the tick that was there before can be taken back
  void chosen(const Ids& ids) override;

  const Dictionary<ActivityTransferVo> pairs_;
  const Call<long long> done_;
};

// The same for the players whose relations may move: all of the list, owned or not.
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
