#pragma once
#include <optional>

#include "Model/Activities/Activity/ActivityInfoModel.h"

// One tier of rewards.
struct ActivityCommonVo : BaseObject {
  FIELD(int, ActivityId)
  FIELD(int, Id)
  FIELD(int, SumMoney)  // amount reached of NeedMoney; for a single recharge: its amount
  FIELD(int, NeedMoney)
  FIELD(int, Level)        // for other activities: the team level, or the day
  FIELD(int, AwardStatus)  // 0: not reached, 1: can be claimed, 2: claimed
  Dictionary<GoodsExVo> propDic;
};

// One offer of the exchange.
struct ActivityExchangeVo : BaseObject {
  FIELD(int, ActivityId)
  FIELD(int, Id)
  FIELD(int, Count)          // how often the offer can be taken
  FIELD(int, NewCount)       // how often the offer has been taken
  FIELD(int, NewPackageNum)  // number of the offered goods that the player has; missing in the response to an exchange
  FIELD(int, AwardStatus)    // 0: not open, 1: open, 2: done
  FIELD(int, RandStatus)
  FIELD(int, PackageType)  // type of the offered goods, which the next fields describe
  FIELD(int, PackageId)
  FIELD(int, PackageNum)
  FIELD(int, PackageIcon1)
  FIELD(int, PackageIcon2)
  FIELD(std::string, PackageIcon3)
  FIELD(std::string, PackageName)
  FIELD(std::string, PackageDesc)
  // The price of one exchange. The Level of each entry is the number of these goods that the player has.
  Dictionary<GoodsExVo> exchangePropDic;
  Dictionary<GoodsExVo> propDic;  // content of a gift package
};

// The featured players of a club.
struct SuperStarVo : BaseObject {
  FIELD(int, Club)
  FIELD(int, PlayerId1)
  FIELD(int, PlayerId2)
};

// Requests for the activities that are a list of tiers or of offers, and for the limited recruitment.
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
  };  // types of the activities

  FIELD(int, RedueDiamond)          // diamonds that the club has spent, for the rebates
  std::optional<int> diamondsLeft;  // the club's diamonds after an exchange, including its price and goods
  FIELD(int, RefeshDiamond)         // price of new offers; below 1: free
  FIELD(int, RefreshStatus)         // 1: the player can get new offers
  FIELD(int, ExchangeStatus)        // above 0: one of the offers has been taken
  // The next five fields belong to the recruitment.
  FIELD(int, PropNum)
  FIELD(int, PropType)
  FIELD(int, PropId)
  FIELD(int, PropType1)
  FIELD(int, PropId1)
  // The next two dictionaries have ids as keys.
  Dictionary<ActivityCommonVo> activityDic;
  Dictionary<ActivityExchangeVo> exchangeDic;
  Dictionary<SuperStarVo> superStarDic;  // by club

  bool getActivityInfo(int activityId, int kind, Call<> done);  // sends nothing for any other kind
  bool getActivityLingqu(int activityId, int id, Call<> done) {
    return post(1139, {{"activityId", activityId}, {"id", id}}, done);
  }
  bool getAward(int activityId, int id, Call<> done) {  // for single recharges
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
