#pragma once
#include "Net/BaseModel.h"

// The owned players as the server sees them.
class PlayerListModel : public BaseModel {
 public:
  // The condition and the injuries of all cards, written into the team state.
  bool getPlayerZhuangtai(Call<> done) { return post(1152, &PlayerListModel::onGetPlayerZhuangtaiCb, done, Quiet); }
  // Those who got hurt lately.
  bool getNewWoundList(Call<> done) { return post(1216, &PlayerListModel::onGetNewWoundListCb, done, Quiet); }

 private:
  void onGetNewWoundListCb(const Json::Value& data);
  void onGetPlayerZhuangtaiCb(const Json::Value& data);
};
