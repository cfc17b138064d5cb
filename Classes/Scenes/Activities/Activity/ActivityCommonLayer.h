#pragma once
#include "Model/Activities/Activity/ActivityCommonModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"

class LabelCoin;

// Base of the five plain activities: a frame with title, countdown and description, and below them a list of tiers or
// of offers.
class ActivityCommonLayer : public ActivityPanel {
 public:
  using Kind = ActivityCommonModel::Kind;
  bool init() override;

 protected:
  // "below" is the free space under the frame
  ActivityCommonLayer(int activityId, Kind kind, const char* title, float below = 20)
      : ActivityPanel(activityId), kind_(kind), title_(title), below_(below) {}
  void requestInfo() override;
  virtual void showInfo(ActivityCommonModel& model) = 0;

  Size listSize() const;
  Vec listPlace() const;
  void showDiamonds(const char* captionKey, int diamonds, float x);  // at the lower edge

  Pending<ActivityCommonModel> model_;  // for all requests of the panel

 private:
  float frameHeight() const;
  void onActivityInfoCb(ActivityCommonModel& model);

  Kind kind_;
  const char* title_;
  float below_;
  BashenTimer* timer_ = nullptr;
  TextView *description_ = nullptr, *caption_ = nullptr;
  LabelCoin* diamonds_ = nullptr;
};
