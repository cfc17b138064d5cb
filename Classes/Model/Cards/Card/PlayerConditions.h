#pragma once
#include "Model/Cards/Card/PlayerListModel.h"
#include "Net/Pending.h"

// Loads the condition of all players for PlayerUtil::getAllPlayerZhuangtai(), one request at a time.
class PlayerConditions : public Object {
 public:
  static PlayerConditions* getInstance();
  void fetch();
  void purgeSelf() { zhuangtai_.drop(); }  // called at logout

 private:
  void onGetAllPlayerZhuangtaiCb(PlayerListModel& model);
  Pending<PlayerListModel> zhuangtai_;
};
