#pragma once
#include "Net/BaseModel.h"

// One of the day's goods. The player can take one of them.
struct NecessitiesInfoVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, PropId)  // number of the picture
  FIELD(int, PropNum)
  FIELD(int, HotStatus)  // above 0: number of the badge
  FIELD(int, Status)     // 1: taken
};

class NecessitiesModel : public BaseModel {
 public:
  FIELD(int, CountDown)  // seconds
  FIELD(int, Status)     // 1: the player has already chosen today
  FIELD(int, Day)        // 1 to 7
  std::vector<Ref<NecessitiesInfoVo>> goods;
  Dictionary<GoodsExVo> awardDic;
  bool hasPage = false;  // whether the response had the four members above awardDic

  bool getMainInfo(int activityId, Call<> done) {
    return post(2010, {{"activityId", activityId}}, &NecessitiesModel::readPage, done);
  }
  bool getLingquAward(int activityId, int goodsId, Call<> done) {
    return post(2011, {{"activityId", activityId}, {"goodsId", goodsId}}, &NecessitiesModel::onGetLingquAwardCb, done);
  }

 private:
  void readPage(const Json::Value& page);
  void onGetLingquAwardCb(const Json::Value& data);
};
