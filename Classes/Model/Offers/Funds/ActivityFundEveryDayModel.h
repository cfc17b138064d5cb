#pragma once
#include "Net/BaseModel.h"

struct ActiveFundVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Icon)
  FIELD(std::string, Name)
  Dictionary<GoodsExVo> propDic;  // goods that the fund pays each day
};

// A notice about a club that has drawn a fund.
struct ActiveFundMarqueeVo : BaseObject {
  FIELD(std::string, TeamName)
  FIELD(std::string, FundName)
  FIELD(std::string, ColorName)
};

// Requests for the daily fund. Coins are invested once, and a draw decides what they pay.
class ActivityFundEveryDayModel : public BaseModel {
 public:
  enum Status { Open = 0, Waiting = 1, Ready = 2 };

  FIELD(int, Id)  // id of the drawn fund; below 1: none
  FIELD(int, Status)
  FIELD(int, Time)                   // seconds left while Status is Waiting
  Dictionary<ActiveFundVo> fundDic;  // by index, from 1
  Dictionary<GoodsExVo> awardDic;    // goods of a claim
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
