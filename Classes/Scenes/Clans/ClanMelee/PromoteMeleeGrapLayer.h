#pragma once
#include "Model/Clans/ClanMelee/PromoteMeleeModel.h"
#include "Net/Pending.h"
#include "Scenes/Clans/Clan/ClanPage.h"
#include "Util/Team/ServerStamp.h"

class CommonTimer;
class MeleeMap;

// The map of the melee, where points are attacked and given up. When the melee ends, its result takes the map's place.
class PromoteMeleeGrapLayer : public ClanPage {
 public:
  explicit PromoteMeleeGrapLayer(const Ref<PromoteMeleeMainVo>& state) : state_(state) {}
  bool init() override;
  void onEnter() override;

 private:
  void addTitle();
  void take(const Ref<PromoteMeleeMainVo>& state);
  void updateTimeLab();
  void timerCb();
  void poll();
  void onStateCb(PromoteMeleeModel& model);
  void onPolled(PromoteMeleeModel& model);
  void onLoadedAgain(PromoteMeleeModel& model);
  void onReloadCb(PromoteMeleeModel& model);
  void tellOutcome();
  void leaveIfEnded();

  void openPoint(int number);
  void btnTouchCb(int action);
  void challenge();
  void buyCountCb();
  void onBuyCountCb();
  void requestTiaozhan(MatchesPromoteMeleeModel::Attack attack);
  void tiaozhanCb(MatchesPromoteMeleeModel& model);
  void onAttackRefused(const BaseModel& model);
  void showStandings();
  void showRules();

  Ref<PromoteMeleeMainVo> state_;
  // When state_ was loaded; polls don't count, since one may be older than an order.
  ServerStamp loadedState_ = ServerStamp::now();
  long long endTime_ = 0;             // when the present status ends, in server time
  Ref<PromoteMeleeGrapVo> selected_;  // as it was when it was tapped
  bool attacking_ = false;
  // The next two fields are results that the player hasn't been shown yet.
  bool pointTaken_ = false;
  int matchScore_ = 0;
  MeleeMap* map_ = nullptr;
  TextView* phase_ = nullptr;
  CommonTimer* timer_ = nullptr;
  Pending<PromoteMeleeModel> request_, refresh_, poll_;
};
