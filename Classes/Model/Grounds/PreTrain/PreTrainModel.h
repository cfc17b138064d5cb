#pragma once
#include <optional>

#include "Net/BaseModel.h"

// The state of the pre-season training. All gains are in tenths of a percent.
struct PreTrainMainVo : BaseObject {
  FIELD(int, Count)  // number of trainings left
  FIELD(int, AddAll)
  FIELD(int, RemainingTime)
  IntDictionary attDic;  // gain so far, by attribute type
};

// The club's progress with one training item.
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

// Values from which pretrain::baseGain() computes the gain of a training.
struct PreTrainStartVo : BaseObject {
  FIELD(int, MinValue)
  FIELD(int, Rate)
  FIELD(int, Curvature)
  FIELD(int, BaoDi)
  FIELD(int, MinAttValue)
  FIELD(int, PropNum)  // number of stamina drinks
  FIELD(int, Count)    // number of trainings left
  // The percentages between which chance moves the lower end of the gain.
  FIELD(int, FrontMin)
  FIELD(int, FrontMax)
  FIELD(int, BackMin)  // likewise for the upper end of the gain
  FIELD(int, BackMax)
  IntDictionary countDic;  // factor of the gain in percent, by number of players
};

// Requests for the pre-season training. "playerIds" has ids separated by ",".
class PreTrainModel : public BaseModel {
 public:
  int trainingsLeft = 0;  // set together with conDic
  FIELD(int, PropNum)     // number of stamina drinks
  PreTrainMainVo mainVo;
  PreTrainStartVo startVo;
  Dictionary<PreTrainConVo> conDic;      // by index
  Dictionary<PreTrainAwardVo> awardDic;  // by index
  IntDictionary attDic;                  // what a training has gained, by attribute type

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
  // "ranges" has "type-low-high," for each attribute.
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
