/*
 * Fills the model from two replies: the state of the offer with the latest winners, and the
 * outcome of a try. A try writes only the diamonds won and the balance; the tries used and the
 * next stake stay as they were until the info is requested again.
 */
#include "Model/Draws/Slots/ActivityPlutusCatModel.h"

#include "Model/Readers/Balances.h"

void ActivityPlutusCatModel::onGetPlutusCatInfoCb(const Json::Value& data) {
  using Cat = ActivityPlutusCatModel;
  static constexpr FieldOf<Cat> kCatInfo[] = {FIELDS(Cat, RemainingTime, MaxDiamond),
                                              {"count", &Cat::mPlutusCount},
                                              {"maxCount", &Cat::mPlutusMaxCount},
                                              {"diamond", &Cat::mNeedDiamond},
                                              {"vip", &Cat::mNextVip}};
  static constexpr FieldOf<PlutusCatMsg> kWinner[] = {FIELDS(PlutusCatMsg, Name, Diamond)};
  read(*this, data, kCatInfo);
  readList(messages, member(data, "newList"), kWinner);
}

void ActivityPlutusCatModel::onPlutusExchangeCb(const Json::Value& data) {
  setAddDiamond(integer(data, "addDiamond"));
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
}
