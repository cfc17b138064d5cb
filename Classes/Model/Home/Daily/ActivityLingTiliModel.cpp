/*
 * Collects the stamina times for the page, and after a claim takes over the team's stamina and the
 * goods received.
 */
#include "Model/Home/Daily/ActivityLingTiliModel.h"

#include "Model/Readers/Totals.h"

void ActivityLingTiliModel::onGetTiliPageCb(const Json::Value& data) {
  static constexpr FieldOf<LingTiliVo> kEntry[] = {FIELDS(LingTiliVo, Id, Status, Diamond, Tili)};
  for (const Json::Value& entry : list(data, "list")) read(*entries.emplace_back(make<LingTiliVo>()), entry, kEntry);
  // This entry comes as an object outside the list, and goes behind the others if present.
  if (const Json::Value& third = member(data, "threevo"); !third.isNull())
    read(*entries.emplace_back(make<LingTiliVo>()), third, kEntry);
}

void ActivityLingTiliModel::onGetLingTiliCb(const Json::Value& data) {
  tili = totalIn(data, "tili");
  parseCommonAward(list(data, "propList"), claimAwardDic);
}
