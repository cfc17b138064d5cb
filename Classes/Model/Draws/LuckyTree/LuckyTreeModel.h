#pragma once
#include "Net/BaseModel.h"

struct LuckyTreeTreePrize : BaseObject {
  FIELD(std::string, PopDes)
  FIELD(int, Quality)    // 1: a rare one
  FIELD(int, PopStatus)  // 1: somebody has shaken it off
  Ref<GoodsExVo> goods = make<GoodsExVo>();
};

struct LuckyTreeTreeVo : BaseObject {
  FIELD(int, TreeId)
  FIELD(int, OpenTimes)  // draws until it opens
  FIELD(int, OneConsume)
  FIELD(int, TenConsume)
  FIELD(int, OpenStatus)                        // 0: closed
  FIELD(int, TreeStatus)                        // 1: nothing hangs on it any more
  FIELD(int, Vip)                               // the level that it needs
  Dictionary<LuckyTreeTreePrize> treePrizeDic;  // by place
};

// A reward for so many draws.
struct LuckyTreePrizeVo : BaseObject {
  FIELD(int, PrizeStatus)  // 0 ready, 1 not reached, 2 taken
  FIELD(int, ZsNum)        // the draws
  FIELD(int, PrizeId)
  Dictionary<GoodsExVo> goodsDic;
};

class LuckyTreeModel : public BaseModel {
 public:
  enum DrawType { Once = 1, TenTimes = 2 };

  FIELD(int, CountDownTime)  // seconds
  FIELD(int, LegendaryPoint)
  FIELD(int, LuckDrawNum)
  Dictionary<LuckyTreeTreeVo> treeDic;  // these two by place
  Dictionary<LuckyTreePrizeVo> progressPrizeDic;
  Dictionary<GoodsExVo> drawPropDic;  // what a draw or a claim has brought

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
