/*
 * Turns the missed goods into entries of taskDic and stores the result of getting some of them
 * back. The response uses other names than the members do, so the tables pair them by hand. The
 * conditions read here are what isFree later counts.
 */
#include "Model/Trades/ResFindBack/ResFindBackModel.h"

namespace {

constexpr FieldOf<ResFindBackVo> kMissed[] = {
    {"trickId", &ResFindBackVo::mTaskId}, {"name", &ResFindBackVo::mTitle}, {"diamond", &ResFindBackVo::mNeedDiamond}};
constexpr FieldOf<FreeFindVo> kCondition[] = {{"points", &FreeFindVo::mPoint1},
                                              {"demand", &FreeFindVo::mPoint2},
                                              {"jumpId", &FreeFindVo::mJumpId},
                                              {"taskName", &FreeFindVo::mTaskDes}};

}  // namespace

bool ResFindBackVo::isFree() const {
  int met = 0;
  for (auto [place, condition] : missionDic) met += condition.isMet();
  // A single condition that is met gives 1 of 1, which is free; 1 of 2 is not, but 2 of 2 is.
  // Without conditions nothing is met, so the answer is false.
  return met == 2 || (met == 1 && missionDic.count() == 1);
}

void ResFindBackModel::onResTaskListCb(const Json::Value& data) {
  setTip(integer(data, "missionStatus"));
  int place = -1;
  for (const Json::Value& entry : list(data, "userTrick")) {
    // Skipped entries are counted too, so a key is the entry's position in "userTrick": if entry 0
    // has no missions, the first key is 1.
    ++place;
    if (member(entry, "missions").isNull()) continue;
    const auto missed = make<ResFindBackVo>();
    read(*missed, entry, kMissed);
    parseCommonAward(list(entry, "awardList"), missed->awardDic);
    readList(missed->missionDic, list(entry, "missions"), kCondition);
    taskDic.set(place, missed);
  }
}

void ResFindBackModel::onFindBackCb(const Json::Value& data) {
  if (!member(data, "diamond").isNull()) findBackVo.newDiamond = integer(data, "diamond");
  parseCommonAward(list(data, "propList"), findBackVo.propDic);
}
