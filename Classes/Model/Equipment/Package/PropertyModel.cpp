/*
 * Stores the answers about item numbers and sales: single numbers in PropNum, lists in propNumDic,
 * and the coins after a sale in the team's balances.
 */
#include "Model/Equipment/Package/PropertyModel.h"

#include "Model/Readers/Balances.h"

namespace {

constexpr FieldOf<PropertyVo> kCount[] = {{"id", &PropertyVo::mPropId}, {"num", &PropertyVo::mPropNum}};

}  // namespace

void PropertyModel::onGetPropertyNumCb(const Json::Value& data) {
  static constexpr FieldOf<PropertyModel> kAnswer[] = {FIELDS(PropertyModel, PropNum, GuideStatus)};
  read(*this, data, kAnswer);
}
void PropertyModel::onGetTexunPropCb(const Json::Value& data) { setPropNum(integer(data, "num")); }
void PropertyModel::onSalePropertysCb(const Json::Value& data) { storeBalances(data, {FIELDS(TeamInfoVo, Coin)}); }
void PropertyModel::onGetSomePropertyCb(const Json::Value& data) {
  // Only the items of the latest answer remain, so a reader must expect an id to be absent.
  propNumDic.clear();
  readList(propNumDic, member(data, "list"), kCount, &PropertyVo::mPropId);
}
