#pragma once
#include "Model/Countries/Stars/StarsPositionModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/ScreenPage.h"

class TeamOrderList;
struct PlacedClub;

// Shows which club plays on which line of the player's team in the stars league.
class StarsSortLayer : public ScreenPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void infoCb(StarsPositionModel& model);
  void requestExchange(const PlacedClub& one, const PlacedClub& two);

  ImageView *icon_ = nullptr, *rank_ = nullptr;
  TeamOrderList* order_ = nullptr;
  Pending<StarsPositionModel> request_;
};
