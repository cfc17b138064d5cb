#pragma once
#include "Model/Staff/Office/ManagerModel.h"
#include "Net/Pending.h"
#include "Scenes/Staff/Shared/StaffPage.h"

// Inside the office building: the manager's own room and the four departments.
class StadiumManagerLayer : public StaffPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void enterCb(ManagerModel& model);
  void clerkListCb(ManagerModel& model);
  const ManagerBuildingOpenVo* directorOf(int department) const;  // a department is open if its director's position is
  void updateDepartment();
  void departmentBtnTouchCb(Widget* door);
  void managerTeamBtnCb();
  void hunterBtnCb();

  Dictionary<ManagerBuildingOpenVo> openDic_;
  Pending<ManagerModel> openInfo_, clerkList_;
  ImageView* building_ = nullptr;
};
