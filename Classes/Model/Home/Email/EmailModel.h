#pragma once
#include "Data/Club/CommonNews.h"
#include "Data/Records/TeamInfoVo.h"
#include "Model/Home/Email/EmailVo.h"
#include "Net/BaseModel.h"

// Requests for the mail box and for the notices. The response with the notices also has the state of the account:
// numbers of new things, and money and stamina, which go into the team state.
class EmailModel : public BaseModel {
 public:
  // ---- from the notices
  FIELD(int, MailCount)
  FIELD(int, RecruitCount)
  FIELD(int, TiliTime)  // seconds until the stamina is full
  FIELD(int, JingliTime)
  FIELD(int, Vip)
  FIELD(int, ChatMsgNum)
  FIELD(int, WoundCount)
  FIELD(int, RedEnvelopOpenStatus)
  FIELD(bool, Outdated)                    // whether some balances were not taken over, and have to be requested again
  Dictionary<SystemAfficheVo> afficheDic;  // by id

  // ---- from the mail box
  TextDictionary<EmailVo> emailDic;  // by id
  FIELD(std::string, Desc)           // whole text of the mail that was opened or claimed
  Dictionary<GoodsExVo> annexDic, allAwardDic;
  std::vector<std::string> claimedIds;  // ids of the mails whose goods are in allAwardDic

  enum ClanAnswer { kAgree = 1, kDecline = 2 };

  bool getSystemAfficheList(Call<> done);
  bool getEmailList(Call<> done) { return post(1039, &EmailModel::onGetEmailListCb, done); }
  bool getAnnex(const std::string& id, Call<> done) {
    return post(1040, {{"newsId", id}}, &EmailModel::onGetAnnexCb, done);
  }
  bool viewEmail(const std::string& id, Call<> done) {
    return post(1041, {{"newsId", id}}, &EmailModel::onGetAnnexCb, done);
  }
  // The ids are joined by "-".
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

  TeamInfoVo teamAtRequest_;  // state of the team when the notices were requested
};
