/*
 * Reads the sponsor's offer into the model. A sponsorship's response brings the next offer as
 * well, so its handler reuses the page's handler before it stores the team's balances.
 */
#include "Model/Home/Daily/ActivityZanzhushangModel.h"

#include "Model/Readers/Balances.h"

void ActivityZanzhushangModel::onGetZanzhushangPageCb(const Json::Value& data) {
  static constexpr FieldOf<ActivityZanzhushangModel> kOffer[] = {FIELDS(BaseModel, Count, Diamond),
                                                                 FIELDS(ActivityZanzhushangModel, Coin, Vip)};
  read(*this, data, kOffer);
}

void ActivityZanzhushangModel::onGetLingZanzhuCb(const Json::Value& data) {
  onGetZanzhushangPageCb(data);
  storeBalances(data, {{"newCoin", &TeamInfoVo::mCoin}, {"newDiamond", &TeamInfoVo::mDiamond}});
}
