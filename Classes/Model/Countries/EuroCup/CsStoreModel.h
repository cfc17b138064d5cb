#pragma once
#include "Data/Records/MallGoodsVo.h"
#include "Net/BaseModel.h"

// The shop of the euro cup. Entries are bought by their own id, one at a time.
class CsStoreModel : public BaseModel {
 public:
  enum OpenStatus { NoCountdown = 0, Counts = 1 };
  FIELD(int, Status)
  FIELD(int, RemainTime)             // seconds
  FIELD(int, EuropeScore)            // what the club has to pay with
  Dictionary<MallGoodsVo> goodsDic;  // by id
  int boughtId = 0;                  // 0: nothing was delivered

  bool getMallGoodsList(Call<> done) { return post(1421, &CsStoreModel::onGetMallGoodsListCb, done); }
  bool buyCsEuroPlayer(int entryId, Call<> done) {
    return post(1422, {{"goodsId", entryId}}, &CsStoreModel::onBoughtCsEuroPlayer, done);
  }

 private:
  void onGetMallGoodsListCb(const Json::Value& data);
  void onBoughtCsEuroPlayer(const Json::Value& data);
};
