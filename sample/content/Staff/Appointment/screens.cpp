/*
 * Registers three appointment screens. The task comes from the shared appointment data, while the
 * result is put together from fixed JSON.
 */
#include "Scenes/Staff/Appointment/AppointTask.h"
#include "Scenes/Staff/Appointment/PlayerAppoint.h"
#include "Scenes/Staff/Appointment/PlayerAppointAwardPop.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

Ref<AppointTask> sampleTask() {
  PlayerAppointVo task;
  // Set before the lookup, so the call for id 8 already finds the position in the task.
  task.setPosition(5);
  PlayerAppointData::getInstance()->getTaskDetailById(8, task);
  return make<AppointTask>(task);
}

// Shows the pop-up itself and returns nothing, so over<> has to wrap it to give the list a screen.
void showTaskResult() {
  TaskFinishVo result;
  result.setFinishStatus(3);
  BaseModel::parseCommonAward(parseJson(R"([{"type":3,"id":713,"num":60000},{"type":3,"id":742,"num":3}])"),
                              result.basicAwardDic);
  BaseModel::parseCommonAward(parseJson(R"([{"type":3,"id":714,"num":15}])"), result.extraAwardDic);
  Pop::show<PlayerAppointAwardPop>(result);
}

const Screen appointmentScreens[] = {{"appointments", +[] { return make<PlayerAppoint>(); }},
                                     {"appointment task", &sampleTask},
                                     {"appointment result", &over<showTaskResult>}};

}  // namespace
