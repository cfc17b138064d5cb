#pragma once
#include "Control/Doors.h"
#include "Model/Squads/Lineup/SquadLineupModel.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"

// The server refuses changes of the lineup that concern a tutor of the youth academy. The player can then open the
// academy.
namespace tutorQuestion {

inline void openAcademy() { openScreen("TeensPlayManagerLayer"); }

// Returns whether the request has failed, and shows the reason.
inline bool showFailure(const BaseModel& model) {
  if (model.getCode() != SquadLineupModel::kTutorInTheWay) return CommonTip::showFailure(model);
  CsCommonPop::show("", model.getMsg(), &openAcademy, Align::Left);
  return true;
}

}  // namespace tutorQuestion
