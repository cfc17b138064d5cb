#pragma once
#include "Net/BaseModel.h"

struct RedInfoVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
};

// Somebody has won.
struct RedRebateNoticeVo : BaseObject {
  FIELD(std::string, Name)
  FIELD(std::string, Hb)
  FIELD(int, Channel)
  FIELD(int, Qufu)  // the server
  FIELD(std::string, AfterStr)
};

// Red packets that draw from a pool of diamonds which all clubs share.
class RedRebateModel : public BaseModel {
 public:
  enum Status { Waiting = 0, Open = 1 };

  FIELD(int, Status)
  FIELD(int, Remaining)  // seconds until it opens
  FIELD(std::string, ActivityStr)
  FIELD(int, FreeNum)    // free openings left
  FIELD(int, OtherNumZ)  // openings earned by recharging, and
  FIELD(int, OtherNumK)  // what is left of them
  FIELD(int, DiamondN)   // in the pool
  FIELD(int, Recharge)
  FIELD(int, AddNum)
  Dictionary<RedInfoVo> redInfoDic;
  Dictionary<RedRebateNoticeVo> noticeDic;
  Dictionary<GoodsExVo> awardDic, userAwardDic;  // of this opening; of all

  bool getRedRebateInfo(int activityId, Call<> done) {
    return post(1523, {{"activityId", activityId}}, &RedRebateModel::onGetRedRebateInfoCb, done);
  }
  // One packet, or the number of packets with the id 0.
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
