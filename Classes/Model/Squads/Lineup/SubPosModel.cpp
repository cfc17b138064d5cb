#include "Model/Squads/Lineup/SubPosModel.h"

void SubPosModel::onGetSubPosStatusList(const Json::Value& data) {
  static constexpr Field kPlace[] = {{"position", &SubPosVo::mPos}, FIELDS(SubPosVo, Type, Level, Status)};
  onGetTrainValueStatus(data);
  if (const Json::Value& places = member(data, "alternateList"); places.isArray())
    readList(alternateDic, places, kPlace, &SubPosVo::mPos);
  else
    fail();
}

void SubPosModel::onGetTrainValueStatus(const Json::Value& data) {
  static constexpr Field kStatus[] = {FIELDS(SubPosModel, ValueStatus, CardStatus)};
  read(*this, data, kStatus);
}
