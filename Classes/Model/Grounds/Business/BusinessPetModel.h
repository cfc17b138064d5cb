#pragma once
#include "Data/Record.h"
#include "Net/BaseModel.h"

// One of the seven attributes of the mascot in use.
struct BusinessPetVo : BaseObject {
  FIELD(int, Type)  // 1 to 7
  FIELD(std::string, Name)
  FIELD(int, Att)
  FIELD(int, LastAtt)    // the value with one point more
  FIELD(int, AttStatus)  // 1: the attribute cannot be raised
};

// A mascot in the list from which the player chooses.
struct BusinessPetInfoVo : BaseObject {
  enum Status { kMissing = 1, kOwned, kInUse };
  static constexpr int kLimited = 1;

  FIELD(int, Type)  // number of the mascot's picture
  FIELD(std::string, Name)
  FIELD(int, Status)
  FIELD(int, Road)  // how the mascot can be won; kLimited: for a limited time
};

// State of the areas of the business game. A status is 1 for yes, unless a comment says otherwise.
struct BusinessPageVo : BaseObject {
  static constexpr int kOpen = 2;

  FIELD(int, Level)  // level of the mascot
  FIELD(int, MasCotType)
  FIELD(int, ActivityStatus)     // kOpen: the Olympic area can be played
  FIELD(std::string, Time)       // the dates on which the Olympic area can be played
  FIELD(int, AwardStatus1)       // America has an award to claim
  FIELD(int, AwardStatus2)       // Europe has an award to claim
  FIELD(int, AwardStatus3)       // the Olympic area has an award to claim
  FIELD(int, AmericaStatus)      // something waits in America
  FIELD(int, EuropeStatus)       // something waits in Europe
  FIELD(int, AdventureStatus)    // there are open adventures
  FIELD(int, MasCotLevelStatus)  // the mascot can be raised
};

// The mascot of the business game.
class BusinessPetModel : public BaseModel {
  using Self = BusinessPetModel;

 public:
  BusinessPageVo page;
  bool pageInfo(Call<> done) { return post(1249, &Self::onPageInfoCb, done); }

  // ---- the mascot's level and attributes
  FIELD(int, Level)
  FIELD(int, NeedProp)    // items for the next level
  FIELD(int, NewProp)     // such items that the club has
  FIELD(int, LastAddAtt)  // points that the last level gave
  FIELD(int, RemainAtt)   // points left to distribute; set by every request of this section
  FIELD(int, MasCotType)
  Dictionary<BusinessPetVo> attDic;  // by type; petDistribute() fills in only the changed attribute, without its name
  bool petInfo(Call<> done) { return post(1250, &Self::onPetInfoCb, done); }
  bool petUpgreade(Call<> done) { return post(1251, &Self::onPetUpgreadeCb, done); }
  bool petDistribute(int type, Call<> done) { return post(1252, {{"type", type}}, &Self::onPetDistributeCb, done); }
  bool petReset(Call<> done) { return post(1253, &Self::onPetResetCb, done); }

  // ---- the choice of a mascot
  Dictionary<BusinessPetInfoVo> mascotDic;  // by index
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
