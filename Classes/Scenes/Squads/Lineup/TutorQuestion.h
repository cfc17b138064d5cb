#pragma once
#include "Control/Doors.h"
#include "Model/Squads/Lineup/SquadLineupModel.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"

// A change of the lineup can be refused for a tutor of the youth academy; the player is then offered the way there.
namespace tutorQuestion {

inline void openAcademy() { openScreen("TeensPlayManagerLayer"); }

// False: the request has succeeded.
inline bool showFailure(const BaseModel& model) {
  if (model.getCode() != SquadLineupModel::kTutorInTheWay) return CommonTip::showFailure(model);
  CsCommonPop::show("", model.getMsg(), &openAcademy, Align::Left);
  return true;
}

}  // namespace tutorQuestion
