#pragma once
#include <vector>

#include "Data/Competitions/FuzionWindow.h"
#include "Net/BaseModel.h"

// Small requests that the clock and the red dots send in the background.
class PollingModel : public BaseModel {
 public:
  FIELD(int, AddTiliStatus)
  FIELD(int, AddTiliType)  // hours of the free stamina: 1 from 12:00, 2 from 18:00, 3 from 20:00
  FIELD(int, AnswerStatus)
  FIELD(int, EuropeStatus)
  FIELD(std::string, BigMatchTime)
  FIELD(int, KuafuMatchStatus)
  FIELD(int, CorpsMatchStatus)
  FIELD(int, OpenCorpsStatus)
  FIELD(int, SignStatus)
  FIELD(int, RichStatus)
  FIELD(int, TowerStatus)
  FIELD(int, CupStatus)
  FIELD(int, PveStatus)
  FIELD(int, FiledTime)
  FIELD(int, CoinTime)
  FIELD(int, RechargeStatus)
  FIELD(int, ConsStatus)
  FIELD(int, BootStatus)
  FIELD(int, EqStatus)  // 1: there are enough fragments for a piece of equipment
  FIELD(int, PlayerStatus)
  FIELD(int, ActionCount)
  FIELD(int, CoachStatus)
  FIELD(int, CoachAwakeStatus)  // above 0: a coach can be awakened
  FIELD(int, LevelStatus)
  FIELD(int, BusinessStatus)  // above 0: the business game has a red dot
  FIELD(int, DirectCostStatus)
  FIELD(int, SingleRechargeStatus)
  std::vector<int> coachList;  // seconds left of each coach in training
  Dictionary<FuzionWindow> fuztionTimes;

  bool getServerTime(Call<> done) { return post(1132, &PollingModel::onGetServerTimeCb, done, Quiet); }
  bool getTipNums(Call<> done) { return post(1134, &PollingModel::onGetTipNumsCb, done, Quiet); }
  bool getLingTiliStatus(Call<> done) { return post(1135, &PollingModel::onGetLingTiliStatusCb, done, Quiet); }
  bool getDatiStatus(Call<> done) { return post(1229, &PollingModel::onGetDatiStatusCb, done, Quiet); }
  bool euroCupStatus(Call<> done) { return post(1434, &PollingModel::onGetEuroCupStatus, done, Quiet); }
  bool fuztionStatus(Call<> done) { return post(1460, &PollingModel::onFuztionStatusCb, done, Quiet); }
  bool greenShade(Call<> done) { return post(1461, &PollingModel::onGreenShade, done); }
  bool getUserTip(Call<> done) { return post(1520, &PollingModel::onUserTipCb, done, Quiet); }
  bool getRechargeCostTip(Call<> done) { return post(1521, &PollingModel::onRechargeCostTipCb, done, Quiet); }
  bool getDebrisTip(Call<> done) { return post(1522, &PollingModel::onDebrisTipCb, done, Quiet); }

 private:
  void onGetServerTimeCb(const Json::Value& data);
  void onGetTipNumsCb(const Json::Value& data);
  void onGetLingTiliStatusCb(const Json::Value& data);
  void onGetDatiStatusCb(const Json::Value& data);
  void onGetEuroCupStatus(const Json::Value& data);
  void onFuztionStatusCb(const Json::Value& data);
  void onGreenShade(const Json::Value& data);
  void onUserTipCb(const Json::Value& data);
  void onRechargeCostTipCb(const Json::Value& data);
  void onDebrisTipCb(const Json::Value& data);
};
