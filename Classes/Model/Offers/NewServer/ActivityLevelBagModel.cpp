/*
 * Reads the gift bags through one method, whether they are the whole data of the list response or
 * the levelList of a claim, which also brings the gained goods.
 */
#include "Model/Offers/NewServer/ActivityLevelBagModel.h"

#include "Model/Readers/Gained.h"
#include "Model/Readers/Lists.h"

void ActivityLevelBagModel::readBags(const Json::Value& bags) {
  static constexpr FieldOf<ActivityLevelBagVo> kBag[] = {{"id", &ActivityLevelBagVo::mLevelId},
                                                         FIELDS(ActivityLevelBagVo, Name, Status, Level)};
  if (!bags.isArray()) return;
  for (const Json::Value& entry : bags) {
    const auto bag = make<ActivityLevelBagVo>();
    read(*bag, entry, kBag);
    parseCommonAward(member(entry, "propList"), bag->goodsArray);
    bagDic.set(bag->getLevelId(), bag);
  }
}

void ActivityLevelBagModel::onGetLevelBagCb(const Json::Value& data) {
  // This check comes first, so a response without the list changes neither dictionary.
  if (!hasList(data, "list")) return void(fail("list error"));
  readGained(member(data, "list"), gainDic);
  readBags(member(data, "levelList"));
}
