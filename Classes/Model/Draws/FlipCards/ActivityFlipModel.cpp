#include "Model/Draws/FlipCards/ActivityFlipModel.h"

void ActivityFlipModel::flipInfoCb(const Json::Value& data) {
  readInfo(data);
  setRemainingTime(integer(data, "remainingTime"));
  readRanks(list(data, "rankList"));
}

void ActivityFlipModel::rankListCb(const Json::Value& data) {
  constexpr FieldOf<ActivityFlipModel> kOwnPlace[] = {FIELDS(ActivityFlipModel, MyRank, MaxRank, Score, MaxScore)};
  read(*this, data, kOwnPlace);
  readRanks(list(data, "rankList"));
}

void ActivityFlipModel::readRanks(const Json::Value& places) {
  constexpr FieldOf<FlipRankVo> kPlace[] = {FIELDS(FlipRankVo, Type, TeamName, Score)};
  rankDic.clear();
  for (const Json::Value& entry : places) {
    const auto place = make<FlipRankVo>();
    read(*place, entry, kPlace);
    parseCommonAward(list(entry, "propList"), place->propDic);
    rankDic.set(place->getType(), place);
  }
}
