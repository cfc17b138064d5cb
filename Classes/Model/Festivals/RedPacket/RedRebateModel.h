#pragma once
#include "Net/BaseModel.h"

struct RedInfoVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
};

// A notice about a player who has won.
struct RedRebateNoticeVo : BaseObject {
  FIELD(std::string, Name)
  FIELD(std::string, Hb)
  FIELD(int, Channel)
  FIELD(int, Qufu)  // number of the server
  FIELD(std::string, AfterStr)
};

// Requests for the red packets that pay from a pool of diamonds. All clubs share the pool.
class RedRebateModel : public BaseModel {
 public:
  enum Status { Waiting = 0, Open = 1 };

  FIELD(int, Status)
  FIELD(int, Remaining)  // seconds until the packets can be opened
  FIELD(std::string, ActivityStr)
  FIELD(int, FreeNum)    // number of free openings left
  FIELD(int, OtherNumZ)  // number of openings earned by recharging
  FIELD(int, OtherNumK)  // number of these openings left
  FIELD(int, DiamondN)   // diamonds in the pool
  FIELD(int, Recharge)
  FIELD(int, AddNum)
  Dictionary<RedInfoVo> redInfoDic;
  Dictionary<RedRebateNoticeVo> noticeDic;
  Dictionary<GoodsExVo> awardDic, userAwardDic;  // goods of this opening, and of all openings

  bool getRedRebateInfo(int activityId, Call<> done) {
    return post(1523, {{"activityId", activityId}}, &RedRebateModel::onGetRedRebateInfoCb, done);
  }
  // Opens one packet. With hbid 0 it opens as many packets as clickNum says.
  bool getOpenRed(int hbid, int clickNum, int activityId, Call<> done) {
    return post(1524, {{"hbid", hbid}, {"clickNum", clickNum}, {"activityId", activityId}},
                &RedRebateModel::onGetOpenRenCb, done);
  }
  bool getNoticeInfo(int activityId, Call<> done) {
    return post(1525, {{"activityId", activityId}}, &RedRebateModel::onGetNoticeInfoCb, done, Quiet);
  }

 private:
  void onGetRedRebateInfoCb(const Json::Value& data);
  void onGetOpenRenCb(const Json::Value& data);
  void onGetNoticeInfoCb(const Json::Value& data);
};
