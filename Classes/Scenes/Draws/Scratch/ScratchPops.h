#pragma once
#include "Model/Draws/Scratch/ActivityScratchModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

class ListView;

// Base of the two pops of the scratch cards: a list on a board.
class ScratchPop : public Pop {
 public:
  explicit ScratchPop(int activityId) : activityId_(activityId) {}

 protected:
  Widget* build(const char* layout);

  int activityId_;
  ListView* list_ = nullptr;
  Pending<ActivityScratchModel> model_;
};

// The prizes, with the number of each.
class ActivityScratchAwardPop : public ScratchPop {
 public:
  using ScratchPop::ScratchPop;
  bool init() override;
  void onEnter() override;

 private:
  void enterCb(ActivityScratchModel& model);
};

// The tasks that earn cards.
class ActivityScratchTaskPop : public ScratchPop {
 public:
  using ScratchPop::ScratchPop;
  bool init() override;
  void onEnter() override;

 private:
  void enterCb(ActivityScratchModel& model);
  void addTask(const ActiveScratchTaskVo& task);
  void jumpBtnCallback(Widget* button);

  Widget* layout_ = nullptr;
};
