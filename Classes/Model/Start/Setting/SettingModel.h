#pragma once
#include "Data/Records/TeamRecords.h"
#include "Net/BaseModel.h"

// A background of the home screen.
struct SkinVo : BaseObject {
  FIELD(int, Type)
  FIELD(int, SkinStatus)  // 1: the player may choose it
  FIELD(std::string, Name)
};

// The player's settings that the server keeps, and the notice board.
class SettingModel : public BaseModel {
 public:
  enum EmailState { NoEmail = 1, EmailBound = 2 };

  FIELD(int, EmailStatus)  // a value of EmailState
  FIELD(std::string, Email)
  FIELD(int, OfficialStatus)  // 1: the official account is offered
  FIELD(int, EmailAwardStatus)
  FIELD(int, NewSkinType)  // background in use
  FIELD(std::string, CustomerUrl)
  Dictionary<SkinVo> skinDic;           // by type
  Dictionary<LoginNoticeVo> noticeDic;  // by id

  bool getStatus(Call<> done) { return post(1226, &SettingModel::onStatusCb, done); }
  bool getEmailCode(const std::string& email, Call<> done) { return post(1227, {{"email", email}}, done); }
  bool getBindEmail(const std::string& code, Call<> done) {
    return post(1228, {{"emailCode", code}}, &SettingModel::onBindEmailCb, done);
  }
  bool getOfficialAccount(Call<> done) { return post(1345, {}, done, Asking); }
  bool getSkinSelect(int type, Call<> done) { return post(1562, {{"type", type}}, &SettingModel::readSkins, done); }
  bool getNoticeInfo(Call<> done) { return post(1047, &SettingModel::onNoticeInfoCb, done, Asking); }

 private:
  void onStatusCb(const Json::Value& data);
  void onBindEmailCb(const Json::Value& data);
  void readSkins(const Json::Value& data);
  void onNoticeInfoCb(const Json::Value& data);
};
