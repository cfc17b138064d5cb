#pragma once
#include "Net/BaseModel.h"

// One day of the seven-day login.
struct SignInfoVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Day)
  FIELD(int, Status)  // 0 to come, 1 taken, 2 ready
  Dictionary<GoodsExVo> awardDic;
};

class ActivityDengluModel : public BaseModel {
 public:
  FIELD(int, Day)  // the row that the list is to begin with
  std::vector<Ref<SignInfoVo>> signInfoArray;
  Dictionary<GoodsVo> signAwardDic;

  bool getDengluList(Call<> done) { return post(1099, &ActivityDengluModel::onGetDengluListCb, done); }
  bool signIn(Call<> done) { return post(1100, &ActivityDengluModel::onSignInCb, done); }  // the server knows the day

 private:
  void onGetDengluListCb(const Json::Value& data);
  void onSignInCb(const Json::Value& data);
};
