#pragma once
#include "Model/Clans/Society/SocietyModel.h"
#include "Net/Pending.h"
#include "Scenes/Clans/Society/SocietyPage.h"
#include "Scenes/Common/Pops/Pop.h"

// The society's daily chore: three kinds of actions, for coins or diamonds. The server decides which are possible.
class SocietyMaintenanceLayer : public SocietyPage {
 public:
  bool init() override;

 private:
  void onEnterLogic() override {
    model_.send(this, &SocietyMaintenanceLayer::onMaintInfo, &SocietyModel::getMaintenanceInfo);
  }
  void onMaintInfo(SocietyModel& model);
  void updatePanel();
  void updateXingdong(int count);
  void requestMaintAction(Widget* button);
  void onMaintAction(SocietyModel& model);

  Widget* chores_ = nullptr;
  TextView* actionLabel_ = nullptr;
  Dictionary<MaintenanceInfoVo> maintDict_;
  int maxCount_ = 0, actionType_ = 0;
  Pending<SocietyModel> model_;
};

// What happened during an action, and what it brought.
class SocietyMaintenancePop : public Pop {
 public:
  explicit SocietyMaintenancePop(Ref<MaintenanceEventVo> event) : event_(std::move(event)) {}
  bool init() override;

 private:
  Ref<MaintenanceEventVo> event_;
};
