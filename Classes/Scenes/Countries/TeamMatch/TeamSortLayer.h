#pragma once
#include "Model/Countries/TeamMatch/TeamMatchModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class TeamOrderList;
struct PlacedClub;

// The order in which the clubs of the player's team play. Only the leader can change it.
class TeamSortLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void requestInfo() { request_.ask(this, &TeamSortLayer::infoCb, &TeamMatchModel::lineupInfo); }
  void infoCb(TeamMatchModel& model);
  void requestExchange(const PlacedClub& one, const PlacedClub& two);
  void exchangeCb() { requestInfo(); }

  TeamOrderList* order_ = nullptr;
  Pending<TeamMatchModel> request_;
};
