#pragma once
#include "Net/BaseModel.h"

// What the shops sell.
class MallModel : public BaseModel {
 public:
  FIELD(long long, Coin)  // what is left of them after a purchase; the diamonds are in getDiamond()
  FIELD(int, Score)

  bool buySomething(int entryId, int count, Call<> done) {  // by the shop's entry, not by the goods
    return post(1034, {{"goodsId", entryId}, {"num", count}}, &MallModel::onSomethingBought, done);
  }

 private:
  void onSomethingBought(const Json::Value& data);
};
