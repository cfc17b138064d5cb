/*
 * Declares a pop-up that keeps plain pointers to its layout and claim button, both set in init,
 * and sends its requests for the tasks and the reward through request_.
 */
#pragma once
#include "Model/Grounds/FormationStudy/FormationStudyModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

// The reward for a book whose sections are all completed.
class FormationTaskPop : public Pop {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void onTaskCb(FormationStudyModel& model);
  void showTask(int place, int section, int status);
  void showClaim(int status);
  void claim();
  void onAwardCb(FormationStudyModel& model);

  Widget* layout_ = nullptr;
  Button* claim_ = nullptr;
  Pending<FormationStudyModel> request_;
};
