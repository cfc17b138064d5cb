#pragma once
#include <optional>

#include "Net/BaseModel.h"

// Goods at a reduced price. Some of them are also sold in a rush, at a still lower price.
struct DoubleElevenVo : BaseObject {
  enum Rush { Running = 0, Coming = 1, Over = 2 };
  FIELD(long long, Id)
  FIELD(std::string, PropName)
  // The next three fields are prices in diamonds.
  FIELD(int, OriginPrice)
  FIELD(int, BuyPrice)
  FIELD(int, RushPrice)
  FIELD(int, BuyNum)
  FIELD(int, MaxBuyNum)
  FIELD(int, RushNum)           // number left for all players
  FIELD(int, CountDown)         // seconds until the rush begins or ends
  FIELD(long long, FinishTime)  // server time at which CountDown ends
  FIELD(int, CanRush)           // 1: there is a rush for these goods
  FIELD(int, RushStatus)
  Ref<GoodsExVo> prop = make<GoodsExVo>();
  bool hasRush() const { return getCanRush() == 1; }
};

// A buyer in a rush, with the time that he needed.
struct DoubleElevenShouSuVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Rank)  // from 1
  FIELD(std::string, Name)
  FIELD(int, Icon)
  FIELD(int, ChannelId)
  FIELD(int, Sid)
  FIELD(std::string, Time)
};

class DoubleElevenModel : public BaseModel {
 public:
  FIELD(int, RemainingTime)             // seconds
  std::optional<int> totleDiamond;      // the club's new diamonds; they already include the bought goods
  Dictionary<DoubleElevenVo> goodsDic;  // by index
  Dictionary<GoodsExVo> buyAwardDic, snapupAwardDic;
  Dictionary<DoubleElevenShouSuVo> rankDic;

  bool getMainInfo(int activityId, Call<> done) {
    return post(1958, {{"activityId", activityId}}, &DoubleElevenModel::onMainInfoCb, done);
  }
  bool getBuyGood(int activityId, int goodsId, Call<> done) {
    return post(1959, {{"activityId", activityId}, {"goodsId", goodsId}}, &DoubleElevenModel::onBuyGoodCb, done);
  }
  bool getSnapupGood(int activityId, int goodsId, Call<> done) {
    return post(1960, {{"activityId", activityId}, {"goodsId", goodsId}}, &DoubleElevenModel::onSnapupGoodCb, done);
  }
  bool getRank(int activityId, int goodsId, Call<> done) {
    return post(1961, {{"activityId", activityId}, {"goodsId", goodsId}}, &DoubleElevenModel::onRankCb, done, Asking);
  }

 private:
  void onMainInfoCb(const Json::Value& data);
  void onBuyGoodCb(const Json::Value& data) { readBought(data, buyAwardDic); }
  void onSnapupGoodCb(const Json::Value& data) { readBought(data, snapupAwardDic); }
  void readBought(const Json::Value& data, Dictionary<GoodsExVo>& goods);
  void onRankCb(const Json::Value& data);
};
