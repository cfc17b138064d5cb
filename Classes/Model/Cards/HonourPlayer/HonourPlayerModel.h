#pragma once
#include "Net/BaseModel.h"

// Requests about the club's honour players. What their answers tell is in the team state when they call back.
class HonourPlayerModel : public BaseModel {
 public:
  FIELD(long long, HonorId)  // who was bound or brought up to date
  FIELD(long long, OpenStatus)
  Dictionary<GoodsExVo> awardDic;  // the goods that a bind's answer lists; not applied here

  bool getHonourOpneStatus(Call<> done) { return post(2197, &HonourPlayerModel::onGetHonourOpneStatusCb, done); }
  // Follows him, or no more.
  bool focusHonourPlayer(long long honourId, Call<> done) { return post(2198, {{"id", honourId}}, done); }
  bool focusSomePlayer(const std::string& honourIds, Call<> done) { return post(2241, {{"id", honourIds}}, done); }

  // He joins the squad beside the card "localId", with its equipment and its relations where these are 1. His entry in
  // honourCardDic is left to the caller.
  bool getHonourPlayerBind(long long localId, long long honourId, int equipHerit, int relationHerit, Call<> done) {
    return post(
        2199,
        {{"localId", localId}, {"honorId", honourId}, {"equipHerit", equipHerit}, {"relationHerit", relationHerit}},
        &HonourPlayerModel::onGetHonourPlayerBindCb, done);
  }
  // His entries in playerDic and honourCardDic are left to the caller.
  bool getRemoveBind(long long honourId, Call<> done) {
    return post(2200, {{"honorId", honourId}}, &HonourPlayerModel::onGetRemoveBindCb, done);
  }
  // He takes over what the player whom he is bound to has learnt since.
  bool getTongBuData(long long honourId, Call<> done) {
    return post(2201, {{"honorId", honourId}}, &HonourPlayerModel::onGetTongBuDataCb, done);
  }

  bool getRemoveAllHonourData(Call<> done) { return post(2203, {}, done); }
  // The ids are joined by "#". The caller takes the sold ones out of the team state.
  bool honorPlayerSell(const std::string& honourIds, Call<> done) {
    return post(2304, {{"condition", honourIds}}, &HonourPlayerModel::onHonorPlayerSellCb, done);
  }

 private:
  void onGetHonourOpneStatusCb(const Json::Value& data);
  void onGetHonourPlayerBindCb(const Json::Value& data);
  void onGetRemoveBindCb(const Json::Value& data);
  void onGetTongBuDataCb(const Json::Value& data);
  void onHonorPlayerSellCb(const Json::Value& data);
};
