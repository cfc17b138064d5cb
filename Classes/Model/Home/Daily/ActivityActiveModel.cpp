/*
 * Copies the player's points, the remaining time and the chests with their goods from the response
 * into the model.
 */
#include "Model/Home/Daily/ActivityActiveModel.h"

void ActivityActiveModel::onGetActivityInfoCb(const Json::Value& data) {
  static constexpr FieldOf<ActiveAwardVo> kChest[] = {FIELDS(ActiveAwardVo, Id, SumMoney, AwardStatus)};
  setPropNum(integer(data, "propNum"));
  setRemainingTime(integer(data, "remainingTime"));
  int place = 0;
  for (const Json::Value& entry : list(data, "awardList")) {
    // The key is the place in the list, not the chest's id.
    ActiveAwardVo& chest = awards.need(++place);
    read(chest, entry, kChest);
    parseCommonAward(list(entry, "propList"), chest.goods);
  }
}
