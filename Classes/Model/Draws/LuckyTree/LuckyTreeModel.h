#pragma once
#include "Net/BaseModel.h"

struct LuckyTreeTreePrize : BaseObject {
  FIELD(std::string, PopDes)
  FIELD(int, Quality)    // 1: a rare prize
  FIELD(int, PopStatus)  // 1: the prize has already been shaken off the tree
  Ref<GoodsExVo> goods = make<GoodsExVo>();
};

struct LuckyTreeTreeVo : BaseObject {
  FIELD(int, TreeId)
  FIELD(int, OpenTimes)  // number of draws after which the tree opens
  FIELD(int, OneConsume)
  FIELD(int, TenConsume)
  FIELD(int, OpenStatus)                        // 0: closed
  FIELD(int, TreeStatus)                        // 1: no prize is left on the tree
  FIELD(int, Vip)                               // VIP level that the tree needs
  Dictionary<LuckyTreeTreePrize> treePrizeDic;  // by index
};

// A reward for a number of draws.
struct LuckyTreePrizeVo : BaseObject {
  FIELD(int, PrizeStatus)  // 0: can be claimed, 1: not reached, 2: claimed
  FIELD(int, ZsNum)        // number of draws that it needs
  FIELD(int, PrizeId)
  Dictionary<GoodsExVo> goodsDic;
};

class LuckyTreeModel : public BaseModel {
 public:
  enum DrawType { Once = 1, TenTimes = 2 };

  FIELD(int, CountDownTime)  // seconds
  FIELD(int, LegendaryPoint)
  FIELD(int, LuckDrawNum)
  // The next two dictionaries have the indexes of the response as keys.
  Dictionary<LuckyTreeTreeVo> treeDic;
  Dictionary<LuckyTreePrizeVo> progressPrizeDic;
  Dictionary<GoodsExVo> drawPropDic;  // goods of a draw or a claim

  bool getLuckyTreeInfo(int activityId, Call<> done) {
    return post(2087, {{"activityId", activityId}}, &LuckyTreeModel::onGetLuckyTreeInfoCb, done, Asking);
  }
  bool luckDrawInfo(int activityId, int drawType, int treeId, Call<> done) {
    return post(2088, {{"activityId", activityId}, {"drawType", drawType}, {"treeId", treeId}},
                &LuckyTreeModel::onLuckDrawInfoCb, done);
  }
  bool getPrizeInfo(int activityId, int awardId, Call<> done) {
    return post(2089, {{"activityId", activityId}, {"awardId", awardId}}, &LuckyTreeModel::onLuckDrawInfoCb, done);
  }

 private:
  void onGetLuckyTreeInfoCb(const Json::Value& data);
  void onLuckDrawInfoCb(const Json::Value& data) { parseCommonAward(member(data, "propList"), drawPropDic); }
};
