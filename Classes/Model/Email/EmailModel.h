#pragma once
#include "Data/Club/CommonNews.h"
#include "Net/BaseModel.h"

// Notices, and with them the state of the account: counts of what is new, money, stamina.
class EmailModel : public BaseModel {
 public:
  FIELD(int, MailCount)
  FIELD(int, RecruitCount)
  FIELD(int, Tili)
  FIELD(int, Jingli)
  FIELD(int, TiliTime)  // seconds until the stamina is full
  FIELD(int, JingliTime)
  FIELD(int, Vip)
  FIELD(long long, Coin)
  FIELD(int, ChatMsgNum)
  FIELD(int, WoundCount)
  FIELD(int, RedEnvelopOpenStatus)
  Dictionary<SystemAfficheVo> afficheDic;  // by id

  bool getSystemAfficheList(Call<> done) { return post(1037, &EmailModel::onGetSystemAfficheListCb, done, Quiet); }

 private:
  void onGetSystemAfficheListCb(const Json::Value& data);
};
