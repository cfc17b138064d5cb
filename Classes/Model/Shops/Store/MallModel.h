#pragma once
#include <optional>

#include "Data/Records/MallGoodsVo.h"
#include "Net/BaseModel.h"

struct MallStatusVo : BaseObject {
  FIELD(int, MallType)
  FIELD(int, Status)  // 1: open
};

// Requests about the open shops and their goods. Entries are bought by their own id, not by that of their goods.
class MallModel : public BaseModel {
 public:
  static constexpr int kClosed = 9068;  // response code: the shop has closed

  Dictionary<MallStatusVo> mallStatusDic;  // by mall type
  Dictionary<MallGoodsVo> mallGoodsDic;    // by id; after a purchase only that entry, with id and bought count
  FIELD(int, RemainingTime)                // seconds until the shop closes
  // What the club has left of the shop's currency ("score") and, after a purchase, of diamonds. The bought goods are
  // added afterwards, so only shops that sell for diamonds use "diamonds".
  std::optional<int> diamonds, score;
  FIELD(int, ResetDiamond, -1)  // price of the next reset; -1: missing in the response

  bool getMallList(Call<> done) { return post(1568, &MallModel::onMallListCb, done, Asking); }
  bool getNewMallGoodsList(int mallType, Call<> done) {
    return post(1569, {{"mallType", mallType}}, &MallModel::onNewMallGoodsListCb, done);
  }
  bool buySomething(int entryId, int count, Call<> done) {
    return post(1034, {{"goodsId", entryId}, {"num", count}}, &MallModel::onSomethingBought, done);
  }
  bool resetGoods(int entryId, Call<> done) {
    return post(1182, {{"goodsId", entryId}}, &MallModel::onResetGoodsCb, done);
  }

 private:
  void onMallListCb(const Json::Value& data);
  void onNewMallGoodsListCb(const Json::Value& data);
  void onSomethingBought(const Json::Value& data);
  void onResetGoodsCb(const Json::Value& data);
};
