#pragma once
#include "Model/Staff/Appointment/PlayerAppointModel.h"
#include "Scenes/Common/Pops/Pop.h"

// Shows the result and the awards of a task. The OK button also closes the task's screen.
class PlayerAppointAwardPop : public Pop {
 public:
  explicit PlayerAppointAwardPop(const TaskFinishVo& result) : result_(result) {}
  bool init() override;

 private:
  void showGrade();
  void showAwards();
  void quedingBtnCalback();

  TaskFinishVo result_;
};
