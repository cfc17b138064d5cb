#pragma once
#include "Net/BaseModel.h"

// Requests for the club's honour players. Before the callback, the response's data is written into team state.
class HonourPlayerModel : public BaseModel {
 public:
  FIELD(long long, HonorId)  // id of the player who was bound or synchronised
  FIELD(long long, OpenStatus)
  Dictionary<GoodsExVo> awardDic;  // the items that a bind has cost, with the counts that the club has left

  bool getHonourOpneStatus(Call<> done) { return post(2197, &HonourPlayerModel::onGetHonourOpneStatusCb, done); }
  // Follows the player, or stops following him.
  bool focusHonourPlayer(long long honourId, Call<> done) { return post(2198, {{"id", honourId}}, done); }
  bool focusSomePlayer(const std::string& honourIds, Call<> done) { return post(2241, {{"id", honourIds}}, done); }

  // Binds the honour player to the squad player "localId", and adds a card for him to the squad. He inherits equipment
  // or relations if equipHerit or relationHerit is 1. The caller has to update honourCardDic.
  bool getHonourPlayerBind(long long localId, long long honourId, int equipHerit, int relationHerit, Call<> done) {
    return post(
        2199,
        {{"localId", localId}, {"honorId", honourId}, {"equipHerit", equipHerit}, {"relationHerit", relationHerit}},
        &HonourPlayerModel::onGetHonourPlayerBindCb, done);
  }
  // The caller has to update the player's entries in playerDic and honourCardDic.
  bool getRemoveBind(long long honourId, Call<> done) {
    return post(2200, {{"honorId", honourId}}, &HonourPlayerModel::onGetRemoveBindCb, done);
  }
  // The honour player takes over what the player he is bound to has learnt since.
  bool getTongBuData(long long honourId, Call<> done) {
    return post(2201, {{"honorId", honourId}}, &HonourPlayerModel::onGetTongBuDataCb, done);
  }

  bool getRemoveAllHonourData(Call<> done) { return post(2203, {}, done); }
  // "honourIds" are joined by "#". The caller has to remove the sold players from team state.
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
