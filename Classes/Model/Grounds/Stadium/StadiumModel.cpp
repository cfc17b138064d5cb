/*
 * Spreads one response about the grounds over the states of six buildings and the flags for their
 * hints, then raises the levels in the user's team record to match. Collected coins take a
 * separate path, through Coin to the team's balance.
 */
#include "Model/Grounds/Stadium/StadiumModel.h"

#include <algorithm>

#include "Util/Team/UserData.h"

void StadiumModel::readInfo(const Json::Value& data) {
  const Json::Value &coaches = member(data, "coachvo"), &ads = member(data, "adCentervo"),
                    &shop = member(data, "fansShopvo");
  state = readState(member(data, "fieldvo"), "fieldStatus", "fieldTime");
  coachHall = readState(coaches);
  infirmary = readState(member(data, "roomvo"));
  advertising = readState(ads, "adCenterStatus", "adCenterTime");
  // The shop renames only its status; its time still comes as "levelTime", the default name.
  fanShop = readState(shop, "fansShopStatus");
  office = readState(member(data, "managerBuildingvo"));
  setCoachPropNum(integer(coaches, "propNum"));
  setInfiPlayerCuer(integer(data, "leaveHospitalStatus"));
  setInfyCardTip(integer(data, "medicalCenterStatus"));
  setAdvertiseAward(integer(ads, "advetiseAwardStatus"));
  setAdvertiseOpenStatus(integer(ads, "openStatus"));
  setBallfanUserStatus(integer(shop, "useStatus"));
  setFootBallClassAward(integer(data, "footBallClassAward"));
  setPlayerAppoint(integer(data, "palyerAppoint"));
  setTeensStatus(integer(data, "academyFreedomStatus"));
  setTeensOpenStatus(integer(data, "academyOpenStatus"));
  setTaNewCardTip(integer(data, "assistantCenterStatus"));
  TeamInfoVo& team = user().teamInfo;
  // Levels only rise here: with 3 stored and 2 received, 3 stays, while a received 4 replaces it.
  for (const auto& [level, building] : {std::pair(&TeamInfoVo::mStadiumLevel, &state),
                                        {&TeamInfoVo::mCoachHallLevel, &coachHall},
                                        {&TeamInfoVo::mInfirmaryLevel, &infirmary},
                                        {&TeamInfoVo::mAdvertiseLevel, &advertising},
                                        {&TeamInfoVo::mBallfanLevel, &fanShop},
                                        {&TeamInfoVo::mManagerBuildingLevel, &office}})
    team.*level = std::max(team.*level, building->level);
}

void StadiumModel::onGetGoldCb(const Json::Value& data) {
  // The response has the amount collected, not the new balance, so it is added: 500 coins and 120
  // collected make 620. A negative amount counts as 0 and can't lower the balance.
  setCoin(std::max(0LL, number(data, "coin")));
  user().teamInfo.setCoin(user().teamInfo.getCoin() + getCoin());
}
