#pragma once
#include "Data/Records/MallGoodsVo.h"
#include "Net/BaseModel.h"

// Requests for the shop of the euro cup. Each purchase buys one entry, by the id of the entry.
class CsStoreModel : public BaseModel {
 public:
  enum OpenStatus { NoCountdown = 0, Counts = 1 };
  FIELD(int, Status)
  FIELD(int, RemainTime)             // seconds left
  FIELD(int, EuropeScore)            // the club's score, with which it pays
  Dictionary<MallGoodsVo> goodsDic;  // by entry id
  int boughtId = 0;                  // id of the bought entry; 0: nothing was delivered

  bool getMallGoodsList(Call<> done) { return post(1421, &CsStoreModel::onGetMallGoodsListCb, done); }
  bool buyCsEuroPlayer(int entryId, Call<> done) {
    return post(1422, {{"goodsId", entryId}}, &CsStoreModel::onBoughtCsEuroPlayer, done);
  }

 private:
  void onGetMallGoodsListCb(const Json::Value& data);
  void onBoughtCsEuroPlayer(const Json::Value& data);
};
