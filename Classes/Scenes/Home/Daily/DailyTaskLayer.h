#pragma once
#include "Model/Home/Daily/DailyTaskModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"

class ChestBar;

// The tasks of the day: six chests for the points from the tasks, fixed tasks, and random ones that the player can
// replace.
class DailyTaskLayer : public ActivityPanel {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void requestInfo() override;
  void requestTaskRefresh();
  void onTaskListCb(DailyTaskModel& model);
  void onTaskRefresh(DailyTaskModel& model);
  void updatePackageList();
  void updateTaskList();
  void updateRandTask();
  void addRefresh(Widget& panel);
  void addTask(Widget& panel, const DailyTaskVo& task, float left, bool mayBeClosed);
  void giftTouchEvent(int chest);
  void notificationCallback(int package);
  void jumpToLayerById(Widget* button);

  ChestBar* chests_ = nullptr;
  TextView *points_ = nullptr, *national_ = nullptr;
  ListView* list_ = nullptr;
  bool hasRandom_ = false;  // whether the last row is the panel of the random tasks
  Ref<DailyTaskModel> state_;
  Pending<DailyTaskModel> model_;
};
