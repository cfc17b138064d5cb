#pragma once
#include <vector>

#include "Data/Records/CountAwardVo.h"
#include "Net/BaseModel.h"

struct SignIngData : BaseObject {
  FIELD(int, Id)
  FIELD(int, Day)
  FIELD(int, Status)  // 1: signed
  FIELD(int, PropType)
  FIELD(int, PropId)
  FIELD(int, PropNum)
  FIELD(int, Icon1)
  FIELD(int, Icon2)
  FIELD(std::string, Icon3)
  FIELD(int, VipLevel)
};

struct SignInVo : BaseObject {
  FIELD(int, Type)  // 1: today is signed
  FIELD(int, Day)   // number of days signed this month
  FIELD(int, Month)
  FIELD(int, AddCount)     // number of missed days that were signed later
  FIELD(int, AddSumCount)  // number of missed days that can be signed
  FIELD(int, NewDay)       // number of today
  FIELD(int, ReduDiamond)  // price of signing a missed day
  FIELD(int, MaxSumCount)
  std::vector<Ref<SignIngData>> dayList;
};

struct SignInAddVo : BaseObject {
  FIELD(int, Diamond)
  FIELD(int, ReduDiamond)
  Dictionary<GoodsVo> goodsDic;
};

// Requests for the monthly sign-in: its state, the signature for today, the one for a missed day, and the rewards for
// numbers of days.
class SignInModel : public BaseModel {
 public:
  Ref<SignInVo> signInVo;
  Ref<SignInAddVo> signInAddVo;
  Dictionary<GoodsVo> signInGoodsDic;
  Dictionary<CountAwardVo> countAwardDic;
  Dictionary<GoodsExVo> awardGoodsDic;

  bool getSignInData(Call<> done) { return post(1044, &SignInModel::onGetSignInDataCb, done); }
  bool getSignInAction(Call<> done) { return post(1045, &SignInModel::onGetSignInActionCb, done); }
  bool getSignInAddAction(Call<> done) { return post(1501, &SignInModel::onGetSignInAddActionCb, done); }
  bool getSignInAwardAction(int id, Call<> done) {
    return post(1502, {{"id", id}}, &SignInModel::onGetSignInAwardActionCb, done);
  }

 private:
  void onGetSignInDataCb(const Json::Value& data);
  void onGetSignInActionCb(const Json::Value& data);
  void onGetSignInAddActionCb(const Json::Value& data);
  void onGetSignInAwardActionCb(const Json::Value& data);
};
