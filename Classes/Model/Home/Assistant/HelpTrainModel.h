#pragma once
#include <optional>

#include "Model/Home/Assistant/ChoreRecords.h"
#include "Net/BaseModel.h"

// The assistant's requests, except for those of the trainer.
class HelpTrainModel : public BaseModel {
 public:
  bool getHelpTrainTap(Call<> done) { return post(2055, &HelpTrainModel::onGetHelpTrainTapCb, done); }
  bool getCareerMainInfo(Call<> done) { return post(2056, &HelpTrainModel::onGetCareerMainInfoCb, done, Asking); }
  bool getSaodang(const HelpUserVo& order, Call<> done) {
    return post(2057, parametersOf(order), &HelpTrainModel::onGetSaodangCb, done);
  }
  bool getTeamInfo(Call<> done) { return post(2058, &HelpTrainModel::onGetTeamInfoCb, done, Asking); }
  bool getLingqu(int type, Call<> done) { return post(2059, {{"type", type}}, &HelpTrainModel::onGetLingquCb, done); }
  bool getLevelInfo(int matchId, Call<> done) {
    return post(2060, {{"matchId", matchId}}, &HelpTrainModel::onGetLevelInfoCb, done, Asking);
  }

  FIELD(int, OpenTap)  // one bit for each service with an award to claim
  FIELD(int, MatchStatus)
  FIELD(int, MatchTime)  // seconds left
  FIELD(int, AwardSataus)
  FIELD(long long, PlayerId)  // card of a claimed training; the next two fields are its new values
  FIELD(int, Zhanli)
  FIELD(int, Qianli)

  Dictionary<GoodsExVo> propDic;  // claimed goods
  HelpTrainCareerVo careerInfo;
  HelpTrainLevelVo careerReq;
  HelpCareerLevelVo levelInfo;
  HelpTrainTeamVo teamInfo;
  HelpUserVo teamReq;

 private:
  static Parameters parametersOf(const HelpUserVo& order);
  void onGetHelpTrainTapCb(const Json::Value& data) { setOpenTap(integer(data, "openTab")); }
  void onGetCareerMainInfoCb(const Json::Value& data);
  void onGetSaodangCb(const Json::Value& data);
  void onGetTeamInfoCb(const Json::Value& data);
  void onGetLingquCb(const Json::Value& data);
  void onGetLevelInfoCb(const Json::Value& data);
};
