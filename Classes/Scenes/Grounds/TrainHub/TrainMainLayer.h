#pragma once
#include <vector>

#include "Model/Grounds/FitnessCenter/FitnessCenterModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class TipItem;

// The training hub, which leads to six training features of the club.
class TrainMainLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void btnTouchCallback(Widget* button);
  void openPreTrain();
  void onUpdateZhanliCb(FitnessCenterModle& model);

  std::vector<TipItem*> tips_;  // red dots, in the order of the buttons
  Pending<FitnessCenterModle> power_;
};
