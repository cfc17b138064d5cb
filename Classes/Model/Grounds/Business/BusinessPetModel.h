#pragma once
#include "Data/Record.h"
#include "Net/BaseModel.h"

// One of the seven attributes of the mascot in use.
struct BusinessPetVo : BaseObject {
  FIELD(int, Type)  // 1 to 7
  FIELD(std::string, Name)
  FIELD(int, Att)
  FIELD(int, LastAtt)    // with one point more
  FIELD(int, AttStatus)  // 1: it cannot grow
};

// A mascot to choose.
struct BusinessPetInfoVo : BaseObject {
  enum Status { kMissing = 1, kOwned, kInUse };
  static constexpr int kLimited = 1;

  FIELD(int, Type)  // the number of its picture
  FIELD(std::string, Name)
  FIELD(int, Status)
  FIELD(int, Road)  // how it is to be had
};

// What waits in each area of the business game. All are 1 for yes.
struct BusinessPageVo : BaseObject {
  static constexpr int kOpen = 2;

  FIELD(int, Level)  // of the mascot
  FIELD(int, MasCotType)
  FIELD(int, ActivityStatus)  // kOpen: the Olympic area can be played
  FIELD(std::string, Time)    // its dates
  FIELD(int, AwardStatus1)    // America has an award
  FIELD(int, AwardStatus2)    // Europe
  FIELD(int, AwardStatus3)    // the Olympic area
  FIELD(int, AmericaStatus)
  FIELD(int, EuropeStatus)
  FIELD(int, AdventureStatus)
  FIELD(int, MasCotLevelStatus)  // the mascot can be raised
};

// The mascot of the business game.
class BusinessPetModel : public BaseModel {
  using Self = BusinessPetModel;

 public:
  BusinessPageVo page;
  bool pageInfo(Call<> done) { return post(1249, &Self::onPageInfoCb, done); }

  // ---- its growth
  FIELD(int, Level)
  FIELD(int, NeedProp)    // items for the next level
  FIELD(int, NewProp)     // those that the club has
  FIELD(int, LastAddAtt)  // points that the last level gave
  FIELD(int, RemainAtt)   // points to give away; every answer below tells it
  FIELD(int, MasCotType)
  Dictionary<BusinessPetVo> attDic;  // by type; after a point was given, only the one that has changed, without name
  bool petInfo(Call<> done) { return post(1250, &Self::onPetInfoCb, done); }
  bool petUpgreade(Call<> done) { return post(1251, &Self::onPetUpgreadeCb, done); }
  bool petDistribute(int type, Call<> done) { return post(1252, {{"type", type}}, &Self::onPetDistributeCb, done); }
  bool petReset(Call<> done) { return post(1253, &Self::onPetResetCb, done); }

  // ---- the choice
  Dictionary<BusinessPetInfoVo> mascotDic;  // by place in the list
  bool petList(Call<> done) { return post(1467, &Self::onPetListCb, done); }
  bool changePet(int type, Call<> done) { return post(1468, {{"type", type}}, &Self::onPetListCb, done); }

 private:
  void onPageInfoCb(const Json::Value& data);
  void onPetInfoCb(const Json::Value& data);
  void onPetUpgreadeCb(const Json::Value& data);
  void onPetDistributeCb(const Json::Value& data);
  void onPetResetCb(const Json::Value& data);
  void onPetListCb(const Json::Value& data);
};
