/*
 * Reads the state of the bench places; both responses carry the card status, so the list's
 * callback begins with the other one.
 */
#include "Model/Squads/Lineup/SubPosModel.h"

#include "Model/Readers/Lists.h"

void SubPosModel::onGetSubPosStatusList(const Json::Value& data) {
  static constexpr FieldOf<SubPosVo> kPlace[] = {{"position", &SubPosVo::mPos}, FIELDS(SubPosVo, Type, Level, Status)};
  onGetTrainValueStatus(data);
  // A missing list counts as a failure, but the card status has been set by then.
  if (hasList(data, "alternateList"))
    readList(alternateDic, data["alternateList"], kPlace, &SubPosVo::mPos);
  else
    fail();
}

void SubPosModel::onGetTrainValueStatus(const Json::Value& data) { setCardStatus(integer(data, "cardStatus")); }
