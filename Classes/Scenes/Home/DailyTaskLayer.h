#pragma once
#include "Model/DailyTaskModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pop.h"
#include "Scenes/Common/SubLayer.h"
#include "engine/ui/scroll.h"

// The tasks of the day: six chests over the points that they give, fixed tasks, and random ones that can be exchanged.
class DailyTaskLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void requestTaskList();
  void requestTaskRefresh();
  void onTaskListCb(DailyTaskModel& model);
  void onTaskRefresh(DailyTaskModel& model);
  void updatePackageList();
  void updateTaskList();
  void addTask(const DailyTaskVo& task);
  void giftTouchEvent(Widget* chest);
  void awardTaken(Object* package);
  void jumpToLayerById(Widget* button);

  Widget* head_ = nullptr;
  ListView* list_ = nullptr;
  Ref<DailyTaskModel> state_;
  Pending<DailyTaskModel> model_;
};

// What a chest holds; it can be taken here once the points are reached.
class DailyTaskPop : public Pop {
 public:
  static DailyTaskPop* show(const DailyTaskPackageVo& package) { return Pop::show<DailyTaskPop>(package); }
  explicit DailyTaskPop(const DailyTaskPackageVo& package);
  bool init() override;

 private:
  void requestLingqu();
  void onLingquCb(DailyTaskModel& model);
  Ref<DailyTaskPackageVo> package_;
  Pending<DailyTaskModel> model_;
};
