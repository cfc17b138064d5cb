#pragma once
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pages/IconHub.h"

class BashenTimer;

// Base of the panels that the activity hub and the daily hub show below their strip. A panel's door has its class name
// and gets the activity's id.
//   class ActivityFestivalLayer : public ActivityPanel {
//    public:
//     using ActivityPanel::ActivityPanel;
//     bool init() override {
//       addBackground("festival_bg.jpg");
//       timer_ = addCountdown({320, top() - 90});
//       addRuleButton({this, &ActivityFestivalLayer::showRules});
//       return true;
//     }
//
//    private:
//     void requestInfo() override { model_.send(this, &ActivityFestivalLayer::onInfo, &Model::info, activityId()); }
//     void onInfo(Model& model) {
//       if (!CommonTip::showFailure(model)) timer_->start(model.getRemainingTime());
//     }
//   };
//   const Door door{"ActivityFestivalLayer", [](int id) { return make<ActivityFestivalLayer>(id); }};
class ActivityPanel : public HubPage {
 public:
  explicit ActivityPanel(int activityId = 0) : activityId_(activityId) {}
  void onEnter() override;
  void onExit() override;
  int activityId() const { return activityId_; }

 protected:
  virtual void requestInfo() {}  // each time that it comes on stage

  // The area lies between top() and the middle area's lower end; buttons stand in the back bar below it.
  float areaBottom() const;
  float areaHeight() const { return top() - areaBottom(); }
  Vec inBar(float x) const;

  // So much of the picture as the area holds, without the part that the strip hides.
  ImageView* addBackground(std::string_view picture);
  BashenTimer* addCountdown(Vec place);
  ControlButton* addRuleButton(Tap tap);
  ControlButton* addRechargeButton();

  // The team has the goods now, and a pop shows them.
  void gain(const GoodsList& goods);
  // A pop of the panel's that goes when the panel leaves the stage; one at a time.
  void keepPop(Node* pop);

 private:
  void goToRecharge();

  int activityId_;
  Weak<Node> pop_;
};
