/*
 * Keeps the training slots, the price of a formation study and the length of a new training, and
 * passes the diamonds left after a speed-up to the team state.
 */
#include "Model/Staff/Coach/CoachUpgreadeModel.h"

#include "Model/Readers/Balances.h"
#include "engine/base/json.h"

void CoachUpgreadeModel::onGetListCb(const Json::Value& data) {
  static constexpr FieldOf<CoachTrainVo> kSlot[] = {FIELDS(CoachTrainVo, TrainId, CoachId, LevelTime, CoachLevel)};
  setStudyFormatDiamond(integer(data, "studyFormatDiamond"));
  trainDic.clear();
  readList(trainDic, member(data, "trainList"), kSlot, &CoachTrainVo::mTrainId);
}

// The slots in trainDic stay as they are until getList() loads them again.
void CoachUpgreadeModel::onTrainCb(const Json::Value& data) { setLevelTime(integer(data, "levelTime")); }

void CoachUpgreadeModel::onSpeedCb(const Json::Value& data) { storeBalances(data, {FIELDS(TeamInfoVo, Diamond)}); }
