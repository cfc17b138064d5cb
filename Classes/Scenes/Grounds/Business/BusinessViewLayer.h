#pragma once
#include "Model/Grounds/Business/BusinessExtendModel.h"
#include "Scenes/Squads/Lineup/ClubSquadView.h"

// Shows the club that holds a cell, before the player challenges it.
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
