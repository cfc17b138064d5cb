#pragma once
#include <optional>

#include "Net/BaseModel.h"

// Goods that are sold in numbered shares. One of the numbers wins the goods. Some goods can also be bought whole.
struct ActivitySnatchGoodsVo : BaseObject {
  enum Status { OnSale = 0, Finished = 1, Waiting = 2 };
  FIELD(long long, Id)
  FIELD(std::string, Name)
  FIELD(std::string, EndTime)
  FIELD(int, MallCount)    // number of shares
  FIELD(int, BuyCount)     // number of sold shares
  FIELD(int, MyCount)      // number of the player's shares
  FIELD(int, AllCount)     // how often the goods can be bought whole
  FIELD(int, BuyAllCount)  // how often they were bought whole
  FIELD(int, MallStatus)
  FIELD(long long, RemainTime)  // seconds until the draw
  FIELD(long long, DrawTime)    // server time of the draw
  FIELD(std::string, StartTime)
  Ref<GoodsExVo> prop;
};

// Goods of which a player has bought shares.
struct ActivityPlayerSnatchVo : BaseObject {
  enum Status { OnSale = 1, Waiting = 2, Drawn = 3 };
  FIELD(long long, MallId)
  FIELD(std::string, Name)
  FIELD(int, MallStatus)
  FIELD(int, MyMallStatus)  // not 0: this player has won the goods
  // The next four fields are those of the winner.
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)
  FIELD(int, WinNum)
  FIELD(int, BuyCount)
  Ref<GoodsExVo> prop;
};

struct ActivitySnatchRecordVo : BaseObject {
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)
  FIELD(int, StartId)  // number of the first share; EndId: of the last one
  FIELD(int, EndId)
  FIELD(std::string, BuyTime)
};

// Goods with the player who has won or bought them.
struct ActivitySnatchLegendVo : BaseObject {
  FIELD(long long, MallId)
  FIELD(std::string, Name)
  FIELD(std::string, EndTime)
  FIELD(int, WinStatus)  // 1: the goods have a winner
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)
  FIELD(int, WinNum)
  Ref<GoodsExVo> prop;
};

struct ActivitySnatchWinnerVo : BaseObject {
  static constexpr int kWon = 1;  // a value of Type: won by a share; any other: bought whole
  FIELD(int, Sid)
  FIELD(int, Channel)
  FIELD(std::string, TeamName)
  FIELD(std::string, Name)
  FIELD(int, Type)
};

class ActivitySnatchModel : public BaseModel {
 public:
  enum List { Own = 0, OfAnother = 1 };
  enum Records { Everybodys = 1, Mine = 2 };

  FIELD(int, StartId)  // number of the first share in the last purchase; EndId: of the last share
  FIELD(int, EndId)
  Dictionary<ActivitySnatchGoodsVo> mallDic;  // by id
  Dictionary<ActivitySnatchWinnerVo> winnerDic;
  Dictionary<ActivitySnatchLegendVo> snatchLegendDic, buyLegendDic;
  Dictionary<ActivityPlayerSnatchVo> mySnatchDic;
  Dictionary<ActivitySnatchRecordVo> recordDic;
  Dictionary<GoodsExVo> propDic;  // goods that were bought whole

  bool getSnatchMallInfo(int activityId, Call<> done) {
    return post(1495, {{"activityId", activityId}}, &ActivitySnatchModel::SnatchMallInfoCb, done);
  }
  bool playerSnatch(int mallId, int shares, int activityId, Call<> done) {
    return post(1496, {{"mallId", mallId}, {"num", shares}, {"activityId", activityId}},
                &ActivitySnatchModel::PlayerSnatchCb, done);
  }
  bool buySnatch(int mallId, int activityId, Call<> done) {
    return post(1497, {{"mallId", mallId}, {"activityId", activityId}}, &ActivitySnatchModel::BuySnatchCb, done);
  }
  bool getSnatchLegendInfo(int activityId, Call<> done) {
    return post(1498, {{"activityId", activityId}}, &ActivitySnatchModel::SnatchLegendInfoCb, done);
  }
  bool getBuyLegendInfo(int activityId, Call<> done) {
    return post(1498, {{"activityId", activityId}}, &ActivitySnatchModel::BuyLegendInfoCb, done);
  }
  bool getMySnatchInfo(int activityId, int list, const std::string& uid, Call<> done) {
    return post(1499, {{"activityId", activityId}, {"type", list}, {"winUid", uid}},
                &ActivitySnatchModel::MySnatchInfoCb, done);
  }
  bool getSnatchRecordInfo(int records, int activityId, int mallId, Call<> done) {
    return post(1500, {{"type", records}, {"activityId", activityId}, {"mallId", mallId}},
                &ActivitySnatchModel::SnatchRecordInfoCb, done, Asking);
  }

 private:
  void SnatchMallInfoCb(const Json::Value& data);
  void PlayerSnatchCb(const Json::Value& data);
  void BuySnatchCb(const Json::Value& data);
  void SnatchLegendInfoCb(const Json::Value& data);
  void BuyLegendInfoCb(const Json::Value& data);
  void MySnatchInfoCb(const Json::Value& data);
  void SnatchRecordInfoCb(const Json::Value& data);
};
