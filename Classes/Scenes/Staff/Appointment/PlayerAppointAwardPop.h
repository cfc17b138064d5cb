#pragma once
#include "Model/Staff/Appointment/PlayerAppointModel.h"
#include "Scenes/Common/Pops/Pop.h"

// How a task went and what it brought. Its OK also closes the task's screen.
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
