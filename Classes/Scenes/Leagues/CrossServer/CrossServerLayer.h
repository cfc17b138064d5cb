#pragma once
#include "Model/Leagues/CrossServer/CrossServerModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The way into the cross-server championship: its four stages, or a picture while the season is being settled.
class CrossServerLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void kuafuInfoCb(CrossServerModel& model);
  void createMainLayer();
  void updateMainLayer();
  bool isUnderWay() const;  // else the toast says so
  void matchTouchEvent(Widget* picture);
  void zhenrongBtnCallback();
  void rankBtnCallback();
  void guizeCallback();
  void awardCallback();

  CrossServerSeason season_;
  // The two forms; each is built when an answer first calls for it.
  Node* settling_ = nullptr;
  Widget* main_ = nullptr;
  ImageView* mask_ = nullptr;
  TextView* state_ = nullptr;
  ControlButton *rank_ = nullptr, *lineup_ = nullptr;
  Pending<CrossServerModel> model_;
};
