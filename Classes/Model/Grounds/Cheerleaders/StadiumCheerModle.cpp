/*
 * Stores what a cheer or a higher cheerleader grade has left in stock, and the pictures chosen for
 * the lines. The single and the one-key form of a request share a callback, so one reader serves
 * both.
 */
#include "Model/Grounds/Cheerleaders/StadiumCheerModle.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/Totals.h"

void StadiumCheerModle::onStadiumCheerLevelUpCb(const Json::Value& data) {
  setId(integer(data, "id"));
  setGrowthNum(totalIn(data, "growthNum").value_or(-1));
  // The key says "breachNum", although the field is named BreathNum.
  setBreathNum(totalIn(data, "breachNum").value_or(-1));
  storeBalances(data, {{"coinNum", &TeamInfoVo::mCoin}});
}

void StadiumCheerModle::onCheerleadingLevelUpCb(const Json::Value& data) {
  static constexpr FieldOf<PropertyVo> kSpent[] = {{"id", &PropertyVo::mPropId}, {"num", &PropertyVo::mPropNum}};
  setCheerleadingLevel(integer(data, "grade"));
  read(prop, member(data, "prop"), kSpent);
}

void StadiumCheerModle::onCheerleadingMianInfoCb(const Json::Value& data) {
  if (!data.isArray()) return;
  for (const Json::Value& entry : data) {
    const int line = integer(entry, "pos"), picture = integer(entry, "img");
    // A pair needs both numbers to be at least 1: pos 4 with img 2 stores 2 under 4, while img 0
    // is skipped and stores nothing for its line.
    if (line >= 1 && picture >= 1) imgDic.set(line, make<Box<int>>(picture));
  }
}
