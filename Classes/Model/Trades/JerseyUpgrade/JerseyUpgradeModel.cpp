/*
 * Stores the replies to the two upgrade requests. The reply to an upgrade brings the same
 * countdown and counts as the main one, so it goes through onMainInfoCb before its own fields are
 * read.
 */
#include "Model/Trades/JerseyUpgrade/JerseyUpgradeModel.h"

#include "Model/Readers/EquipmentReader.h"

void JerseyUpgradeModel::onMainInfoCb(const Json::Value& data) {
  setRemainTime(integer(data, "countDown"));
  setRemainNumber(integer(data, "maxNum") - integer(data, "curNum"));
}

void JerseyUpgradeModel::onUpgradeEquipCb(const Json::Value& data) {
  onMainInfoCb(data);
  if (!member(data, "diamond").isNull()) diamond = integer(data, "diamond");
  const Json::Value& gained = member(data, "getEquip");
  if (gained.isObject()) {
    newEquip = readPiece(gained);
    newEquip->setPid(0);
  }
  parseCommonAward(list(data, "propList"), propDic);
}
