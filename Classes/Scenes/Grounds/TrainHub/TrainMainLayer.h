#pragma once
#include <vector>

#include "Model/Grounds/FitnessCenter/FitnessCenterModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class TipItem;

// The training hub: the ways to six of the club's training features.
class TrainMainLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void btnTouchCallback(Widget* button);
  void openPreTrain();
  void onUpdateZhanliCb(FitnessCenterModle& model);

  std::vector<TipItem*> tips_;  // in the order of the ways
  Pending<FitnessCenterModle> power_;
};
