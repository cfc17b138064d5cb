/*
 * Turns the replies about scratch cards into the records of the model: the state of the card with
 * two lists of winners, the prizes just won, the table of prizes and the tasks. Each handler
 * serves one request and fills its own members, so no reply depends on another having come first.
 */
#include "Model/Draws/Scratch/ActivityScratchModel.h"

void ActivityScratchModel::onGetScratchInfoCb(const Json::Value& data) {
  static constexpr FieldOf<ActiveScratchVo> kCard[] = {
      FIELDS(ActiveScratchVo, RemainingTime, Count, RemainingCount, AwardType, UserCount)};
  static constexpr FieldOf<ActiveScratchWinVo> kWinner[] = {FIELDS(ActiveScratchWinVo, TeamName, AwardType, AwardName)};
  read(*scratchVo, data, kCard);
  readList(scratchVo->teamListOne, member(data, "teamListOne"), kWinner);
  readList(scratchVo->teamListTwo, member(data, "teamListTwo"), kWinner);
}

void ActivityScratchModel::onGetScratchFinishCb(const Json::Value& data) {
  parseCommonAward(list(data, "awardList"), finishAwardDic);
}

void ActivityScratchModel::onGetRewardInfoCb(const Json::Value& data) {
  static constexpr FieldOf<ActiveScratchAwardVo> kPrize[] = {FIELDS(ActiveScratchAwardVo, Type, Count, UseCount)};
  const Json::Value& entries = list(data, "awardList");
  readList(rewardDic, entries, kPrize);
  // readList() numbers the records from 0 in the order of the list, so the same count pairs entry
  // 0 with record 0 and gives each prize its own goods.
  int place = 0;
  for (const Json::Value& entry : entries)
    if (ActiveScratchAwardVo* prize = rewardDic.at(place++)) parseCommonAward(list(entry, "propList"), prize->propList);
}

void ActivityScratchModel::onGetTaskInfoCb(const Json::Value& data) {
  static constexpr FieldOf<ActiveScratchTaskVo> kTask[] = {
      FIELDS(ActiveScratchTaskVo, Type, Name, NeedCount, TaskCount, Jump, AwardCount, UserCount)};
  readList(taskDic, member(data, "taskList"), kTask);
}
