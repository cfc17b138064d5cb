#pragma once
#include "Model/Matches/Smackdown/SmackdownModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/TabHost.h"

// The awards for the final ranking, with a tab for each number of goals that the visitors may score.
class SmackdownAwardLayer : public TabHost {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void entered(int tag) override;
  void onFinalAwardList(SmackdownModel& model);

  SmackdownModel::FinalAwards awards_;
  Pending<SmackdownModel> request_;
};
