#pragma once
#include "Data/Names/Codes.h"
#include "Net/BaseModel.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Scenes/Common/Pops/CommonTip.h"

// Two refusals of a request that gives something have to be acknowledged.
inline bool isExplainedRefusal(int code) { return code == code::kExplained || code == code::kExplainedToo; }

// As CommonTip::showFailure(), for such a request.
inline bool showGainFailure(const BaseModel& model) {
  if (!isExplainedRefusal(model.getCode())) return CommonTip::showFailure(model);
  CommonPop::show(model.getMsg());
  return true;
}
