#pragma once
#include "Net/BaseModel.h"

struct ActiveFundVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Icon)
  FIELD(std::string, Name)
  Dictionary<GoodsExVo> propDic;  // what it pays each day
};

// Somebody has drawn a fund.
struct ActiveFundMarqueeVo : BaseObject {
  FIELD(std::string, TeamName)
  FIELD(std::string, FundName)
  FIELD(std::string, ColorName)
};

// The daily fund: coins are invested once, a draw decides what they pay.
class ActivityFundEveryDayModel : public BaseModel {
 public:
  enum Status { Open = 0, Waiting = 1, Ready = 2 };

  FIELD(int, Id)  // the fund drawn; below 1: none
  FIELD(int, Status)
  FIELD(int, Time)                   // while it waits, in seconds
  Dictionary<ActiveFundVo> fundDic;  // 1, 2, 3 ...
  Dictionary<GoodsExVo> awardDic;    // claimed
  std::vector<Ref<ActiveFundMarqueeVo>> marquee;

  bool getFundEveryDayInfo(Call<> done) {
    return post(1687, &ActivityFundEveryDayModel::onGetFundEveryDayInfoCb, done);
  }
  bool getInvest(Call<> done) { return post(1688, &ActivityFundEveryDayModel::onGetInvestCb, done); }
  bool getReward(int fund, Call<> done) {
    return post(1689, {{"id", fund}}, &ActivityFundEveryDayModel::onGetRewardCb, done);
  }
  bool getMarquee(Call<> done) { return post(1690, &ActivityFundEveryDayModel::onGetMarqueeCb, done, Quiet); }

 private:
  void onGetFundEveryDayInfoCb(const Json::Value& data);
  void onGetInvestCb(const Json::Value& data);
  void onGetRewardCb(const Json::Value& data) { parseCommonAward(member(data, "awardList"), awardDic); }
  void onGetMarqueeCb(const Json::Value& data);
};
