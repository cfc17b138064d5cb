#pragma once
#include "Model/Matches/Smackdown/SmackdownModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Goods/AwardPop.h"

// One of the boxes that are opened by points.
class SmackdownAwardPop : public AwardPop {
 public:
  static constexpr const char* kTaken = "SmackdownLayerAward";  // notification with the award's id

  static void show(const SmackdownAwardVo& award) { Pop::show<SmackdownAwardPop>(award); }
  explicit SmackdownAwardPop(const SmackdownAwardVo& award);

 private:
  void take() override;
  void onLingquCb(SmackdownModel& model);

  int id_;
  Pending<SmackdownModel> claim_;
};
