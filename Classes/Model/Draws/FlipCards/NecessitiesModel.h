#pragma once
#include "Net/BaseModel.h"

// One of the day's goods, of which the player takes one.
struct NecessitiesInfoVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, PropId)  // its picture
  FIELD(int, PropNum)
  FIELD(int, HotStatus)  // above 0: a badge
  FIELD(int, Status)     // 1: taken
};

class NecessitiesModel : public BaseModel {
 public:
  FIELD(int, CountDown)  // seconds
  FIELD(int, Status)     // 1: the day's choice is made
  FIELD(int, Day)        // 1 to 7
  std::vector<Ref<NecessitiesInfoVo>> goods;
  Dictionary<GoodsExVo> awardDic;
  bool hasPage = false;  // the answer has told the four above awardDic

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
