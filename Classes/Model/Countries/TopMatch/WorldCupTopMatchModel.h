#pragma once
#include "Model/Countries/Shared/CupModel.h"
#include "Model/Countries/TopMatch/TopMatchRecords.h"

// All requests of the top match, an event of the world cup season.
class WorldCupTopMatchModel : public CupModel {
  using Self = WorldCupTopMatchModel;

 public:
  FIELD(int, HomeCount)  // number of cheers for each side, after the player has cheered
  FIELD(int, VisitingCount)
  Dictionary<GoodsExVo> awardDic;  // goods for cheering
  TopMatchMainVo topMatchMainVo;
  TopMatchYuSaiVo yuSaiVo;
  TopMatchXiaoZuVo xiaoZuVo;
  TopMatchTaoTaiVo taoTaiVo;
  TopMatchJueSaiVo jueSaiVo;

  bool geTopMatchMainInfo(Call<> done) { return post(1860, &Self::praseMainInfo, done); }
  bool selectGroup(int matchGroup, Call<> done) {  // 0 gives up the current group
    return post(1861, {{"matchGroup", matchGroup}}, &Self::praseMainInfo, done);
  }
  bool getRankList(int type, Call<> done) { return post(1862, {{"type", type}}, &Self::onGetRankListCb, done, Asking); }
  // In both requests 0 stands for the player's own group.
  bool getXiaozuInfo(int matchGroup, Call<> done) {
    return post(1863, {{"matchGroup", matchGroup}}, &Self::onXiaozuInfoCb, done);
  }
  bool getTaoTaiInfo(int matchGroup, Call<> done) {
    return post(1864, {{"matchGroup", matchGroup}}, &Self::onGetTaoTaiInfoCb, done);
  }
  bool getJueSaiInfo(Call<> done) { return post(1865, &Self::onGetJueSaiInfoCb, done); }
  bool buyMatchCount(Call<> done) { return post(1866, &Self::onBuyMatchCountCb, done); }
  bool getZhuWeiMatch(int matchId, int type, Call<> done) {  // "type" 1 cheers for the home side, 2 for the visitors
    return post(1867, {{"matchId", matchId}, {"type", type}}, &Self::onZhuWeiMatchCb, done);
  }
  bool getYulanMatch(int matchId, Call<> done) {
    return post(1868, {{"matchId", matchId}}, &Self::onYulLanMatchCb, done, Asking);
  }
  bool particMatch(Call<> done) { return post(1869, {}, done); }
  bool getYuSaiInfo(Call<> done) { return post(1871, &Self::onGetYuSaiInfoCb, done); }

 private:
  void praseMainInfo(const Json::Value& data);
  void onXiaozuInfoCb(const Json::Value& data);
  void onGetTaoTaiInfoCb(const Json::Value& data);
  void onGetJueSaiInfoCb(const Json::Value& data);
  void onZhuWeiMatchCb(const Json::Value& data);
  void onGetYuSaiInfoCb(const Json::Value& data);
};
