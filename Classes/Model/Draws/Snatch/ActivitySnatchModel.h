#pragma once
#include <optional>

#include "Net/BaseModel.h"

// Goods that are sold in numbered shares; one of the numbers wins them. A few can be bought whole.
struct ActivitySnatchGoodsVo : BaseObject {
  enum Status { OnSale = 0, Finished = 1, Waiting = 2 };
  FIELD(long long, Id)
  FIELD(std::string, Name)
  FIELD(std::string, EndTime)
  FIELD(int, MallCount)    // shares,
  FIELD(int, BuyCount)     // sold ones,
  FIELD(int, MyCount)      // the player's
  FIELD(int, AllCount)     // so many can be bought whole,
  FIELD(int, BuyAllCount)  // and so many were
  FIELD(int, MallStatus)
  FIELD(long long, RemainTime)  // seconds until the draw,
  FIELD(long long, DrawTime)    // which is then on the game clock
  FIELD(std::string, StartTime)
  Ref<GoodsExVo> prop;
};

// Goods of which a player bought shares.
struct ActivityPlayerSnatchVo : BaseObject {
  enum Status { OnSale = 1, Waiting = 2, Drawn = 3 };
  FIELD(long long, MallId)
  FIELD(std::string, Name)
  FIELD(int, MallStatus)
  FIELD(int, MyMallStatus)  // not 0: that player has won them
  FIELD(int, Channel)       // these four are the winner's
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
  FIELD(int, StartId)  // of the shares
  FIELD(int, EndId)
  FIELD(std::string, BuyTime)
};

// Goods with their winner, or with their buyer.
struct ActivitySnatchLegendVo : BaseObject {
  FIELD(long long, MallId)
  FIELD(std::string, Name)
  FIELD(std::string, EndTime)
  FIELD(int, WinStatus)  // 1: somebody has won them
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)
  FIELD(int, WinNum)
  Ref<GoodsExVo> prop;
};

struct ActivitySnatchWinnerVo : BaseObject {
  static constexpr int kWon = 1;  // else bought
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

  FIELD(int, StartId)  // of the shares bought last
  FIELD(int, EndId)
  Dictionary<ActivitySnatchGoodsVo> mallDic;  // by id
  Dictionary<ActivitySnatchWinnerVo> winnerDic;
  Dictionary<ActivitySnatchLegendVo> snatchLegendDic, buyLegendDic;
  Dictionary<ActivityPlayerSnatchVo> mySnatchDic;
  Dictionary<ActivitySnatchRecordVo> recordDic;
  Dictionary<GoodsExVo> propDic;  // bought whole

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
