#pragma once
#include <optional>

#include "Net/BaseModel.h"

// All gains of the pre-season training are tenths of a percent.
struct PreTrainMainVo : BaseObject {
  FIELD(int, Count)  // trainings left
  FIELD(int, AddAll)
  FIELD(int, RemainingTime)
  IntDictionary attDic;  // attribute type: gain so far
};

// How the club stands with one training item.
struct PreTrainConVo : BaseObject {
  static constexpr int kOpen = 1;
  FIELD(int, Id)
  FIELD(int, Status)
  FIELD(int, Num)  // progress towards opening it
};

struct PreTrainAwardVo : BaseObject {
  static constexpr int kReady = 1, kActivated = 2;
  FIELD(int, Id)
  FIELD(int, NewNum)
  FIELD(int, NeedNum)
  FIELD(int, Status)
};

// From these the game works out what a training gains: see pretrain::baseGain.
struct PreTrainStartVo : BaseObject {
  FIELD(int, MinValue)
  FIELD(int, Rate)
  FIELD(int, Curvature)
  FIELD(int, BaoDi)
  FIELD(int, MinAttValue)
  FIELD(int, PropNum)   // stamina drinks
  FIELD(int, Count)     // trainings left
  FIELD(int, FrontMin)  // by how many percent chance moves the low end of the gain
  FIELD(int, FrontMax)
  FIELD(int, BackMin)  // and the high end
  FIELD(int, BackMax)
  IntDictionary countDic;  // number of players: factor in percent
};

// The pre-season training. "playerIds" are joined by ",".
class PreTrainModel : public BaseModel {
 public:
  int trainingsLeft = 0;  // with the items
  FIELD(int, PropNum)     // stamina drinks
  PreTrainMainVo mainVo;
  PreTrainStartVo startVo;
  Dictionary<PreTrainConVo> conDic;      // by place
  Dictionary<PreTrainAwardVo> awardDic;  // by place
  IntDictionary attDic;                  // attribute type: what a training has gained

  bool getPreTrainMainInfo(Call<> done) { return post(1615, &PreTrainModel::onPreTrainMainInfoCb, done); }
  bool getPreTrainConInfo(int category, Call<> done) {
    return post(1616, {{"type", category}}, &PreTrainModel::onPreTrainConInfoCb, done);
  }
  bool getPreTrainAwardInfo(Call<> done) { return post(1617, &PreTrainModel::onPreTrainAwardInfoCb, done); }
  bool getPreTrainAwardActive(int id, Call<> done) {
    return post(1618, {{"id", id}}, &PreTrainModel::onPreTrainAwardInfoCb, done);
  }
  bool getPreTrainStartInfo(Call<> done) { return post(1619, &PreTrainModel::onPreTrainStartInfoCb, done, Asking); }
  bool getPreTrainFullTili(const std::string& playerIds, Call<> done) {
    return post(1620, {{"playerId", playerIds}}, &PreTrainModel::onPreTrainFullTiliCb, done);
  }
  // "ranges": "type-low-high," for each attribute.
  bool getPreTrainBegin(const std::string& playerIds, int id, const std::string& ranges, Call<> done) {
    return post(1621, {{"playerId", playerIds}, {"id", id}, {"addValue", ranges}}, &PreTrainModel::onPreTrainBeginCb,
                done, Animated);
  }

 private:
  void onPreTrainMainInfoCb(const Json::Value& data);
  void onPreTrainConInfoCb(const Json::Value& data);
  void onPreTrainAwardInfoCb(const Json::Value& data);
  void onPreTrainStartInfoCb(const Json::Value& data);
  void onPreTrainFullTiliCb(const Json::Value& data) { setPropNum(integer(data, "propNum")); }
  void onPreTrainBeginCb(const Json::Value& data);
};
