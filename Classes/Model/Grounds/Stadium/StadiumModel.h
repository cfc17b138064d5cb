#pragma once
#include "Model/Grounds/Stadium/BuildingModel.h"

// The club's grounds as a whole, and the stadium on them. Its state is the stadium's: while that stands, the time is
// how long its coins have been gathering. The same answer brings all other buildings.
class StadiumModel : public BuildingModel {
 public:
  StadiumModel() : BuildingModel({.info = 1165, .upgrade = 1167, .finish = 1168}) {}

  BuildingState coachHall, infirmary, advertising, fanShop, office;
  FIELD(int, CoachPropNum)    // above 0: a coach has ended his training
  FIELD(int, InfiPlayerCuer)  // a cured player waits to be discharged
  FIELD(int, InfyCardTip)     // medical packs are ready
  FIELD(int, AdvertiseAward)
  FIELD(int, AdvertiseOpenStatus)  // these three: 1 when it may be entered
  FIELD(int, BallfanUserStatus)
  FIELD(int, TeensOpenStatus)
  FIELD(int, TeensStatus)         // the academy's red dot
  FIELD(int, FootBallClassAward)  // these two: there is something to do
  FIELD(int, PlayerAppoint)
  FIELD(int, TaNewCardTip)  // training cards are ready
  FIELD(long long, Coin)    // just collected

  bool enter(Call<> done) { return getInfo(done); }
  bool getGold(Call<> done) { return post(1166, &StadiumModel::onGetGoldCb, done); }
  // 1 stadium, 2 coach hall, 3 infirmary, 4 advertising centre, 5 fan shop, 6 office.
  bool cancel(int building, Call<> done) { return post(1230, {{"type", building}}, done); }
  // A good answer means that it may be used now: 1 office, 2 infirmary, 3 a player's stamina, 4 fan shop, 5
  // advertising centre.
  bool getBuildingTimeLimited(int kind, Call<> done) { return post(1301, {{"type", kind}}, done, Asking); }

 private:
  void readInfo(const Json::Value& data) override;
  void onGetGoldCb(const Json::Value& data);
};
