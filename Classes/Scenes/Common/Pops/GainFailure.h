#pragma once
#include "Net/BaseModel.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Scenes/Common/Pops/CommonTip.h"

// Two refusals of a request that gives something have to be acknowledged.
inline bool isExplainedRefusal(int code) { return code == 4127 || code == 4128; }

// As CommonTip::showFailure(), for such a request.
inline bool showGainFailure(const BaseModel& model) {
  if (!isExplainedRefusal(model.getCode())) return CommonTip::showFailure(model);
  CommonPop::show(model.getMsg(), "");
  return true;
}
