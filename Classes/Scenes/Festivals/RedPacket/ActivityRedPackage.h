/*
 * requestInfo asks the model to enter, and the award status in the response chooses the page that
 * updatePage shows. touchEvent asks for the award through the same Pending and gets its answer in
 * onAwardCb.
 */
#pragma once
#include "Model/Festivals/RedPacket/ActivityRedPackageModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"

// One large red package that the player opens.
class ActivityRedPackage : public ActivityPanel {
 public:
  bool init() override;

 private:
  void requestInfo() override { model_.ask(this, &ActivityRedPackage::onEnterCb, &ActivityRedPackageModel::enter); }
  void onEnterCb(ActivityRedPackageModel& model) { updatePage(model.getAwardStatus()); }
  void touchEvent() { model_.ask(this, &ActivityRedPackage::onAwardCb, &ActivityRedPackageModel::award); }
  void onAwardCb(ActivityRedPackageModel& model);
  void updatePage(int status);
  void palyAnimation();
  void stopAnimation();

  Pending<ActivityRedPackageModel> model_;
  ImageView *package_ = nullptr, *caption_ = nullptr;
  Vec rest_;
};
