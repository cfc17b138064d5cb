#pragma once
#include "Net/BaseModel.h"

struct GreenTrainInfoVo : BaseObject {
  FIELD(std::string, TimeStr)  // the time, as a text to be shown
  FIELD(int, IsCanBuy)         // 0: more challenges can be bought
  FIELD(int, CurTimes)         // number of challenges left
  FIELD(int, TotalTimes)
  FIELD(int, ZuanCost)  // diamonds for more challenges
};

struct GreenTrainBossVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
  FIELD(std::string, BossDes)
  FIELD(int, Club)
  FIELD(int, CurProgress)
  FIELD(int, MaxProgress)
  FIELD(int, BossState, 2)  // set by the screen; a number in the picture's name: 0 open, 1 beaten, 2 locked
  FIELD(int, HadGift)       // 0 ready, 1 locked, 2 taken
  Dictionary<GoodsExVo> awardDic;
};

struct GreenTrainRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(int, ClubId)
  FIELD(std::string, UserName)
  FIELD(int, JinDu)        // progress
  FIELD(std::string, Uid)  // "": nobody has this rank
  Dictionary<GoodsExVo> awardDic;
};

class GreenTrainModel : public BaseModel {
 public:
  GreenTrainInfoVo info;
  bool hasInfo = false;                  // whether the response had the values of "info"
  Dictionary<GreenTrainBossVo> bossDic;  // by index
  Dictionary<GreenTrainRankVo> rankDic;  // by rank, in the order of the response
  Dictionary<GoodsExVo> prizeDic;
  FIELD(int, MyJinDu)

  bool getMainInfo(Call<> done) { return post(2168, &GreenTrainModel::onCommonCb, done); }
  bool getRankInfo(int boss, Call<> done) {
    return post(2169, {{"bossId", boss}}, &GreenTrainModel::onGetRankInfoCb, done);
  }
  bool buyTimes(Call<> done) { return post(2170, &GreenTrainModel::onBuyTimesCb, done); }
  bool getPrize(int boss, Call<> done) { return post(2171, {{"bossId", boss}}, &GreenTrainModel::onGetPrizeCb, done); }

 private:
  void onCommonCb(const Json::Value& data);
  void onGetRankInfoCb(const Json::Value& data);
  void onBuyTimesCb(const Json::Value& data);
  void onGetPrizeCb(const Json::Value& data);
};
