/*
 * Fills the page of the golden eggs: the club's own numbers, the state of the eggs and the prizes
 * of other clubs.
 */
#include "Model/Countries/WorldCup/WorldGoldenEggModel.h"

void WorldGoldenEggModel::onGetMainInfoCb(const Json::Value& data) {
  static constexpr FieldOf<WorldGoldenEggModel> kMain[] = {
      FIELDS(WorldGoldenEggModel, ActivityTime, PropNum, MaxPropNum, Amount)};
  static constexpr FieldOf<WorldGoldenEggVo> kEgg[] = {FIELDS(WorldGoldenEggVo, Position, AwardStatus)};
  static constexpr FieldOf<WorldGoldenEggLuckVo> kLuck[] = {
      FIELDS(WorldGoldenEggLuckVo, AwardType, ServerId, AwardName, TeamName),
      {"channel", &WorldGoldenEggLuckVo::mChannelId}};
  read(*this, data, kMain);
  // The response has no number of smashes left, only the total and those used: 10 and 3 give 7.
  setRemainCount(static_cast<int>(number(data, "sumCount") - number(data, "useCount")));
  readList(eggDic, member(data, "awardList"), kEgg);
  readList(luckDic, member(data, "teamNameList"), kLuck);
}
