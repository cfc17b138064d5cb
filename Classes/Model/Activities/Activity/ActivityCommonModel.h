#pragma once
#include <optional>

#include "Model/Activities/Activity/ActivityInfoModel.h"

// One tier of rewards.
struct ActivityCommonVo : BaseObject {
  FIELD(int, ActivityId)
  FIELD(int, Id)
  FIELD(int, SumMoney)  // rebates: reached, and needed; of a single recharge: its amount
  FIELD(int, NeedMoney)
  FIELD(int, Level)        // the others: the team level, or the day
  FIELD(int, AwardStatus)  // 0 not reached, 1 ready, 2 taken
  Dictionary<GoodsExVo> propDic;
};

// One offer of the exchange.
struct ActivityExchangeVo : BaseObject {
  FIELD(int, ActivityId)
  FIELD(int, Id)
  FIELD(int, Count)          // how often it may be taken
  FIELD(int, NewCount)       // and has been
  FIELD(int, NewPackageNum)  // what the player has of the goods offered; the answer to an exchange does not tell
  FIELD(int, AwardStatus)    // 0 not open, 1 open, 2 done
  FIELD(int, RandStatus)
  FIELD(int, PackageType)  // the goods offered
  FIELD(int, PackageId)
  FIELD(int, PackageNum)
  FIELD(int, PackageIcon1)
  FIELD(int, PackageIcon2)
  FIELD(std::string, PackageIcon3)
  FIELD(std::string, PackageName)
  FIELD(std::string, PackageDesc)
  Dictionary<GoodsExVo> exchangePropDic;  // the cost of one; the "level" of each is how many the player has
  Dictionary<GoodsExVo> propDic;          // what a gift package holds
};

// The featured players of a club.
struct SuperStarVo : BaseObject {
  FIELD(int, Club)
  FIELD(int, PlayerId1)
  FIELD(int, PlayerId2)
};

// The activities that are a list of tiers or of offers, and the limited recruitment.
class ActivityCommonModel : public ActivityInfoModel {
 public:
  enum Kind {
    Recharge = 4,
    Consumption = 5,
    Exchange = 6,
    LevelSprint = 12,
    Login = 13,
    SingleRecharge = 54,
    Festival = 67
  };  // their types

  FIELD(int, RedueDiamond)          // rebates: spent so far
  std::optional<int> diamondsLeft;  // after an exchange, with what it has cost and brought
  FIELD(int, RefeshDiamond)         // the price of new offers; below 1: free
  FIELD(int, RefreshStatus)         // 1: there may be new ones
  FIELD(int, ExchangeStatus)        // above 0: one of them has been taken
  FIELD(int, PropNum)               // recruitment
  FIELD(int, PropType)
  FIELD(int, PropId)
  FIELD(int, PropType1)
  FIELD(int, PropId1)
  Dictionary<ActivityCommonVo> activityDic;  // all by id
  Dictionary<ActivityExchangeVo> exchangeDic;
  Dictionary<SuperStarVo> superStarDic;  // by club

  bool getActivityInfo(int activityId, int kind, Call<> done);  // nothing is sent for another kind
  bool getActivityLingqu(int activityId, int id, Call<> done) {
    return post(1139, {{"activityId", activityId}, {"id", id}}, done);
  }
  bool getAward(int activityId, int id, Call<> done) {  // of single recharges
    return post(1676, {{"activityId", activityId}, {"id", id}}, done);
  }
  bool getActivityDuihuan(int activityId, int id, int count, Call<> done) {
    return post(1142, {{"activityId", activityId}, {"id", id}, {"count", count}}, &ActivityCommonModel::onExchanged,
                done);
  }
  bool getActivityRefeshList(int activityId, Call<> done) {
    return post(1799, {{"activityId", activityId}}, &ActivityCommonModel::onNewOffers, done);
  }
  bool getActivityRecruitInfo(int activityId, Call<> done) {
    return post(1170, {{"activityId", activityId}}, &ActivityCommonModel::onRecruit, done);
  }
  bool getActivityNewRecruitInfo(int activityId, Call<> done) {
    return post(1750, {{"activityId", activityId}}, &ActivityCommonModel::onNewRecruit, done);
  }

 private:
  void readOffers(const Json::Value& data);
  void onTiers(const Json::Value& data);
  void onOffers(const Json::Value& data);
  void onNewOffers(const Json::Value& data);
  void onExchanged(const Json::Value& data);
  void onRecruit(const Json::Value& data);
  void onNewRecruit(const Json::Value& data);
};
