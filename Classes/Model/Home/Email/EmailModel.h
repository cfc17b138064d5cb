#pragma once
#include "Data/Club/CommonNews.h"
#include "Data/Records/TeamInfoVo.h"
#include "Model/Home/Email/EmailVo.h"
#include "Net/BaseModel.h"

// The mail box. Also the notices, and with them the state of the account: counts of what is new; money and stamina go
// into team state.
class EmailModel : public BaseModel {
 public:
  // ---- of the notices
  FIELD(int, MailCount)
  FIELD(int, RecruitCount)
  FIELD(int, TiliTime)  // seconds until the stamina is full
  FIELD(int, JingliTime)
  FIELD(int, Vip)
  FIELD(int, ChatMsgNum)
  FIELD(int, WoundCount)
  FIELD(int, RedEnvelopOpenStatus)
  FIELD(bool, Outdated)                    // the balances may be others, and are to be asked for anew
  Dictionary<SystemAfficheVo> afficheDic;  // by id

  // ---- of the mail box
  TextDictionary<EmailVo> emailDic;  // by id
  FIELD(std::string, Desc)           // the whole text of the mail that was opened or claimed
  Dictionary<GoodsExVo> annexDic, allAwardDic;
  std::vector<std::string> claimedIds;  // the mails that "allAwardDic" came from

  enum ClanAnswer { kAgree = 1, kDecline = 2 };

  bool getSystemAfficheList(Call<> done);
  bool getEmailList(Call<> done) { return post(1039, &EmailModel::onGetEmailListCb, done); }
  bool getAnnex(const std::string& id, Call<> done) {
    return post(1040, {{"newsId", id}}, &EmailModel::onGetAnnexCb, done);
  }
  bool viewEmail(const std::string& id, Call<> done) {
    return post(1041, {{"newsId", id}}, &EmailModel::onGetAnnexCb, done);
  }
  // "ids": joined by "-".
  bool getAllEmail(const std::string& ids, Call<> done) {
    return post(1610, {{"newsId", ids}}, &EmailModel::onAllEmailCb, done);
  }
  bool ignoreEmail(const std::string& id, Call<> done) { return post(1109, {{"newsId", id}}, done); }
  bool oneKeyIgnoreEmail(int tab, Call<> done) { return post(1122, {{"type", tab}}, done); }
  bool friendAgree(const std::string& id, Call<> done) { return post(1116, {{"newsId", id}}, done); }
  bool friendReject(const std::string& id, Call<> done) { return post(1117, {{"newsId", id}}, done); }
  bool friendShield(const std::string& uid, Call<> done) { return post(1622, {{"toId", uid}}, done); }
  bool clanEmail(const std::string& id, ClanAnswer answer, Call<> done) {
    return post(1746, {{"newsId", id}, {"type", static_cast<int>(answer)}}, done);
  }

 private:
  void onGetEmailListCb(const Json::Value& data);
  void onGetAnnexCb(const Json::Value& data);
  void onAllEmailCb(const Json::Value& data);
  void onGetSystemAfficheListCb(const Json::Value& data);

  TeamInfoVo asked_;  // the team when the notices were asked for
};
