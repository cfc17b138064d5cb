#pragma once
#include "Net/BaseModel.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Scenes/Common/Pops/CommonTip.h"

// As CommonTip::showFailure(), for a request that gives something: two of its refusals have to be acknowledged.
inline bool showGainFailure(const BaseModel& model) {
  if (model.getCode() != 4127 && model.getCode() != 4128) return CommonTip::showFailure(model);
  CommonPop::show(model.getMsg(), "");
  return true;
}
