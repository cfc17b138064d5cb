#pragma once
#include "Model/Matches/ChampionCome/ChampionComeModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/ClaimPop.h"

// The rewards of the challenges: gifts for their number, and awards for each champion.
class ChampionComeAwardPop : public ClaimPop {
 public:
  static constexpr char kClaimed[] = "ChampionUpdateAward";  // notification: 1 while more can be claimed, else 0
  explicit ChampionComeAwardPop(int activityId);
  bool init() override;
  void onEnter() override;

 private:
  void enterCb(ChampionComeModel& model);
  void updateAwardPer();
  void updateListView();
  int countReady() const;
  void openGift(int number);
  void claim(const Claim& award) override { requestLingqu(teamAwards_.at(award.id)); }
  void requestLingqu(ChanpionAwardVo* award);
  void onLignquCb(ChampionComeModel& model);

  int activityId_;
  Dictionary<ChanpionAwardVo> countAwards_, teamAwards_;
  Ref<ChanpionAwardVo> claimed_;
  GiftBar* bar_ = nullptr;
  Pending<ChampionComeModel> request_;
};
