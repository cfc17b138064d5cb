#pragma once
#include "Net/BaseModel.h"

// One day of the seven-day login.
struct SignInfoVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Day)
  FIELD(int, Status)  // 0: still to come, 1: claimed, 2: can be claimed
  Dictionary<GoodsExVo> awardDic;
};

class ActivityDengluModel : public BaseModel {
 public:
  FIELD(int, Day)  // the row with which the list begins
  std::vector<Ref<SignInfoVo>> signInfoArray;
  Dictionary<GoodsVo> signAwardDic;

  bool getDengluList(Call<> done) { return post(1099, &ActivityDengluModel::onGetDengluListCb, done); }
  bool signIn(Call<> done) { return post(1100, &ActivityDengluModel::onSignInCb, done); }  // the server knows the day

 private:
  void onGetDengluListCb(const Json::Value& data);
  void onSignInCb(const Json::Value& data);
};
