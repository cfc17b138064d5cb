#pragma once
#include "Data/Club/ManagerData.h"
#include "Net/BaseModel.h"

// Tells whether a position of a department can be filled.
struct ManagerBuildingOpenVo : BaseObject {
  static int key(int department, int position) { return department * 10 + position; }
  bool isOpen() const { return mOpenStatus == 1; }
  FIELD(int, OpenStatus)
  FIELD(int, Department)
  FIELD(int, Position)
  FIELD(std::string, Desc)  // the condition that opens the position
};

// A clerk on offer.
struct ClerkRecruitVo : BaseObject {
  static constexpr int kNew = 1;                         // a value of ClerkStatus: the club does not own the clerk
  static constexpr int kForDiamonds = 1, kForCoins = 2;  // values of BuyType
  static constexpr int kOpen = 0, kSigned = 1;           // values of RecruitStatus
  FIELD(int, RecruitId)
  FIELD(int, ClerkId)
  FIELD(int, ClerkStatus)
  FIELD(int, ClerkStar)
  FIELD(int, ClerkNum)
  FIELD(int, NeedStarNum)  // cards needed for the clerk's next star
  FIELD(int, BuyType)
  FIELD(int, Price)
  FIELD(int, RecruitStatus)
};

// Requests for the positions of the office, its clerks and their recruitment.
class ManagerModel : public BaseModel {
 public:
  FIELD(int, RefreshDiamond)
  FIELD(int, CurNum)         // cards left after a promotion
  FIELD(bool, ClerksListed)  // whether the response had a list of clerks, even an empty one
  Dictionary<ManagerBuildingOpenVo> openPositionDic;
  Dictionary<ClerkRecruitVo> recruitDic;
  Dictionary<ClerkInstanceVo> managerListDic;

  bool getBuildingOpenInfo(Call<> done) { return post(1926, &ManagerModel::onGetBuildingOpenInfoCb, done); }
  bool getRecruitList(Call<> done) { return post(1927, &ManagerModel::readOffers, done); }
  bool refreshRecruitList(Call<> done) { return post(1928, &ManagerModel::onGetRecruitListCb, done); }
  bool signClerk(int recruitId, Call<> done) {
    return post(1929, {{"recruitId", recruitId}}, &ManagerModel::onClerkSignedCb, done);
  }
  bool getClerkList(Call<> done) { return post(1930, &ManagerModel::onGetClerkListCb, done); }
  bool upgradeClerk(int managerId, Call<> done) {
    return post(1931, {{"managerId", managerId}}, &ManagerModel::onUpgradeClerkCb, done);
  }
  bool selectClerk(int position, int managerId, Call<> done) {
    return post(1932, {{"position", position}, {"managerId", managerId}}, done);
  }

 private:
  void onGetBuildingOpenInfoCb(const Json::Value& data);
  void readOffers(const Json::Value& data);
  void onGetRecruitListCb(const Json::Value& data);  // for responses after a payment
  void onClerkSignedCb(const Json::Value& data);
  void onGetClerkListCb(const Json::Value& data);
  void onUpgradeClerkCb(const Json::Value& data) { setCurNum(integer(data, "num")); }
};
