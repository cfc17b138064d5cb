#pragma once
#include "Data/Names/Codes.h"
#include "Net/BaseModel.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Scenes/Common/Pops/CommonTip.h"

// Whether the server explains why it refuses a reward. The player has to confirm this message.
inline bool isExplainedRefusal(int code) { return code == code::kExplained || code == code::kExplainedToo; }

// Reports a failed request for a reward: an explained refusal in a pop, other failures as a toast. Returns whether the
// request has failed.
inline bool showGainFailure(const BaseModel& model) {
  if (!isExplainedRefusal(model.getCode())) return CommonTip::showFailure(model);
  CommonPop::show(model.getMsg());
  return true;
}
