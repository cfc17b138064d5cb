/*
 * Sends the academy's requests and keeps their answers as members for the caller to read. A
 * request passes its message number, its parameters and in most cases a private handler that fills
 * the members. Requests with the same form of answer share a handler, so a change to one handler
 * can affect several requests. Members are shared as well: read them once the request that fills
 * them is answered, before another one replaces their contents.
 */
#pragma once
#include "Model/Staff/Teens/TeensReader.h"
#include "Net/BaseModel.h"

// All requests of the youth academy. Requests without a player id are about the player whom the club follows.
class TeensModel : public BaseModel {
  using Self = TeensModel;

 public:
  // ---- home
  bool getHasSignLayer(int updateStatus, Call<> done) {
    return post(2122, {{"updateStatus", updateStatus}}, &Self::onGetHasSignPlayerCb, done);
  }
  FIELD(int, FocusStatus)
  FIELD(int, AssessmentId)
  FIELD(int, TeensStatus)  // 1: a red dot
  // The followed player, the player with a new tutor, or the source of an inheritance. Can be null.
  Ref<TeensPlayerVo> teensPlayerVo;
  Dictionary<TeensTalkVo> talkDic;  // by type

  // ---- trial players
  bool getTrialSignInfo(Call<> done) { return post(2105, &Self::onGetTrialSignInfoCb, done); }
  // Differs from getTrialSignInfo() only in the message number; the answer goes to the same
  // members.
  bool refreshSignInfo(Call<> done) { return post(2106, &Self::onGetTrialSignInfoCb, done); }
  bool signPlayer(long long playerId, const std::string& name, Call<> done) {
    return post(2107, {{"playerId", playerId}, {"name", name}}, &Self::onGetTrialSignInfoCb, done);
  }
  TeensTrialSigningVo trialSigningVo;
  // The trial handler and the squad handler both write here. Records of trial players lack fields
  // that signed players have, such as age and contract.
  Dictionary<TeensPlayerVo> playerDic;  // by index; trial players or signed players

  // ---- signed players
  bool getPlayerManageInfo(Call<> done) { return post(2108, &Self::onGetPlayerManageInfoCb, done); }
  bool chooseContract(long long playerId, int contractId, Call<> done) {
    return post(2111, {{"playerId", playerId}, {"contractId", contractId}}, &Self::onGetPlayerManageInfoCb, done);
  }
  bool followPlayer(long long playerId, Call<> done) {
    return post(2112, {{"playerId", playerId}}, &Self::onGetPlayerManageInfoCb, done);
  }
  // No handler is given, so the answer itself fills no member here. The player's new state reaches
  // playerDic with the next request that reads the squad.
  bool promoteATeam(long long playerId, Call<> done) { return post(2124, {{"playerId", playerId}}, done); }
  bool comeBackTeens(long long playerId, Call<> done) { return post(2125, {{"playerId", playerId}}, done); }
  bool gaiName(long long id, const std::string& name, Call<> done) {
    return post(2204, {{"id", id}, {"name", name}}, &Self::onGaiNameCb, done);
  }
  bool inheritPlayer(long long sourceId, long long targetId, Call<> done) {
    return post(2164, {{"sourceId", sourceId}, {"targetId", targetId}}, &Self::onInheritPlayerCb, done);
  }
  FIELD(std::string, SkinStr)  // skins that a retired player leaves to the club
  FIELD(std::string, TeensName)
  Ref<TeensPlayerVo> targetPlayerVo;
  Dictionary<GoodsExVo> goodsDic;  // items returned by an inheritance, or items left after a training

  // ---- tutors
  bool getTutorInfo(long long playerId, Call<> done) {
    return post(2109, {{"playerId", playerId}}, &Self::onGetTutorInfoCb, done);
  }
  bool chooseTutor(long long playerId, long long supervisorId, Call<> done) {
    return post(2110, {{"playerId", playerId}, {"supervisorId", supervisorId}}, &Self::onChooseTutorCb, done);
  }
  Dictionary<TeensTutorVo> tutorDic;  // by index

  // ---- daily training
  static constexpr int kContractOver = 9620;  // code of a response
  bool getDayTrainInfo(Call<> done) { return post(2113, &Self::praseDayTrainInfo, done); }
  // The answer has the form of getDayTrainInfo() and refreshes the whole of dayTrainVo.
  bool getTrainBreak(Call<> done) { return post(2114, &Self::praseDayTrainInfo, done); }
  bool getTrainPromote(int trainProp, int propNum, Call<> done) {
    return post(2115, {{"trainProp", trainProp}, {"propNum", propNum}}, &Self::onGetTrainPromoteCb, done);
  }
  bool getTrainTarget(int trainType, Call<> done) { return post(2121, {{"trainType", trainType}}, done); }
  TeensDayTrainVo dayTrainVo;
  // This value and the two below come from getTrainPromote(). They are kept apart from dayTrainVo,
  // whose TrainCurNum and CurGoodWill still hold what its own last response brought.
  FIELD(int, CurTrainNum)
  FIELD(int, CurGoodWill)
  FIELD(int, MaxGoodWill)

  // ---- report and assessments
  enum ChoiceFor { kAssessment = 1, kChange = 2 };
  bool getPlayerReportInfo(Call<> done) { return post(2116, &Self::prasePlayerReportInfo, done, Asking); }
  // playerAttr has the form that PointSpread::code() builds: 3-2#5-1 means two points for kind 3
  // and one for kind 5.
  bool getAttrDistribute(const std::string& playerAttr, Call<> done) {
    return post(2117, {{"playerAttr", playerAttr}}, &Self::prasePlayerReportInfo, done);
  }
  bool getResetAttr(Call<> done) { return post(2118, &Self::prasePlayerReportInfo, done); }
  // The parameter "assessmentId" carries the code of an item here, not the number of an
  // assessment.
  bool getPlayerKaohe(const std::string& itemCode, Call<> done) {
    return post(2119, {{"assessmentId", itemCode}}, &Self::prasePlayerReportInfo, done);
  }
  bool getResetTrainTarget(int id, const std::string& itemCode, Call<> done) {
    return post(2120, {{"id", id}, {"assessmentId", itemCode}}, &Self::prasePlayerReportInfo, done);
  }
  // choiceFor takes a value of ChoiceFor: kAssessment for the item of the next assessment, kChange
  // for a change that is not paid yet. No handler reads the answer, so reportVo keeps its
  // contents.
  bool getSelectKaoheItem(const std::string& choice, int choiceFor, Call<> done) {
    return post(2123, {{"assessmentTemp", choice}, {"assessmentType", choiceFor}}, done);
  }
  TeensPlayerReportVo reportVo;

 private:
  void readPlayers(const Json::Value& data, TeensForm form);
  void onGetHasSignPlayerCb(const Json::Value& data);
  void onGetTrialSignInfoCb(const Json::Value& data);
  void onGetPlayerManageInfoCb(const Json::Value& data);
  void onGaiNameCb(const Json::Value& data);
  void onInheritPlayerCb(const Json::Value& data);
  void onGetTutorInfoCb(const Json::Value& data);
  void onChooseTutorCb(const Json::Value& data);
  void praseDayTrainInfo(const Json::Value& data);
  void onGetTrainPromoteCb(const Json::Value& data);
  void prasePlayerReportInfo(const Json::Value& data);
};
