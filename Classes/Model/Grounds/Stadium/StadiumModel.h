#pragma once
#include "Model/Grounds/Stadium/BuildingModel.h"

// Requests for the club's grounds and for the stadium on them. getInfo() loads the state of all buildings; "state" is
// that of the stadium. Unless the stadium is being upgraded, state.time is the number of seconds for which it has
// gathered coins.
class StadiumModel : public BuildingModel {
 public:
  StadiumModel() : BuildingModel({.info = 1165, .upgrade = 1167, .finish = 1168}) {}

  BuildingState coachHall, infirmary, advertising, fanShop, office;
  FIELD(int, CoachPropNum)    // above 0: a coach has ended his training
  FIELD(int, InfiPlayerCuer)  // above 0: a cured player waits to be discharged
  FIELD(int, InfyCardTip)     // above 0: medical packs are ready
  FIELD(int, AdvertiseAward)
  // The next three fields are 1 if the building can be entered.
  FIELD(int, AdvertiseOpenStatus)
  FIELD(int, BallfanUserStatus)
  FIELD(int, TeensOpenStatus)
  FIELD(int, TeensStatus)  // red dot of the academy
  // The next two fields are above 0 if there is something to do.
  FIELD(int, FootBallClassAward)
  FIELD(int, PlayerAppoint)
  FIELD(int, TaNewCardTip)  // above 0: training cards are ready
  FIELD(long long, Coin)    // coins just collected

  bool enter(Call<> done) { return getInfo(done); }
  bool getGold(Call<> done) { return post(1166, &StadiumModel::onGetGoldCb, done); }
  // "building" is 1 stadium, 2 coach hall, 3 infirmary, 4 advertising centre, 5 fan shop, 6 office.
  bool cancel(int building, Call<> done) { return post(1230, {{"type", building}}, done); }
  // Asks whether a feature can be used now: only then the response has the code for success. "kind" is 1 office, 2
  // infirmary, 3 a player's stamina, 4 fan shop, 5 advertising centre.
  bool getBuildingTimeLimited(int kind, Call<> done) { return post(1301, {{"type", kind}}, done, Asking); }

 private:
  void readInfo(const Json::Value& data) override;
  void onGetGoldCb(const Json::Value& data);
};
