#pragma once
#include "Model/Grounds/Business/BusinessExtendModel.h"
#include "Scenes/Squads/Lineup/ClubSquadView.h"

// The club that holds a cell, before it is challenged.
class BusinessViewLayer : public ClubSquadView {
 public:
  BusinessViewLayer(int area, int cell) : area_(area), cell_(cell) {}
  bool init() override;

 private:
  void load() override;
  void viewCb(BusinessExtendModel& model);
  void tiaozhanBtnCallback();

  const int area_, cell_;
  Pending<BusinessExtendModel> request_;
};
