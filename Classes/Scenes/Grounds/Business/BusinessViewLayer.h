#pragma once
#include "Model/Grounds/Business/BusinessExtendModel.h"
#include "Scenes/Squads/Lineup/ClubSquadView.h"

// The club that holds a cell, before it is challenged.
class BusinessViewLayer : public ClubSquadView {
 public:
  BusinessViewLayer(int area, int cell, const Call<>& challenge) : area_(area), cell_(cell), challenge_(challenge) {}
  bool init() override;

 private:
  void load() override;
  void viewCb(BusinessExtendModel& model);
  void tiaozhanBtnCallback();

  const int area_, cell_;
  const Call<> challenge_;
  Pending<BusinessExtendModel> request_;
};
