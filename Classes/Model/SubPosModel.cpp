#include "Model/SubPosModel.h"

void SubPosModel::onGetSubPosStatusList(const Json::Value& data) {
  static constexpr Field kPlace[] = {{"position", &SubPosVo::mPos}, FIELDS(SubPosVo, Type, Level, Status)};
  onGetTrainValueStatus(data);
  if (!member(data, "alternateList").isArray()) {
    setCode(0);
    setMsg("data error");
    return;
  }
  readList(alternateDic, data["alternateList"], kPlace, &SubPosVo::mPos);
}

void SubPosModel::onGetTrainValueStatus(const Json::Value& data) {
  static constexpr Field kStatus[] = {FIELDS(SubPosModel, ValueStatus, CardStatus)};
  read(*this, data, kStatus);
}
