#pragma once
#include "Model/Leagues/CrossServer/CrossServerModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The first screen of the cross-server championship: its four stages, or only a picture while the results of the season
// are being counted.
class CrossServerLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void kuafuInfoCb(CrossServerModel& model);
  void createMainLayer();
  void updateMainLayer();
  bool isUnderWay() const;  // if not, a toast says so
  void matchTouchEvent(Widget* picture);
  void zhenrongBtnCallback();
  void rankBtnCallback();
  void guizeCallback();
  void awardCallback();

  CrossServerSeason season_;
  // The two forms of the screen; each is built when a response first needs it.
  Node* settling_ = nullptr;
  Widget* main_ = nullptr;
  ImageView* mask_ = nullptr;
  TextView* state_ = nullptr;
  ControlButton *rank_ = nullptr, *lineup_ = nullptr;
  Pending<CrossServerModel> model_;
};
