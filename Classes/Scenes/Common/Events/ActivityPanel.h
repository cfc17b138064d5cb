#pragma once
#include <optional>

#include "Control/GmControl.h"
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pages/IconHub.h"
#include "Util/Team/ServerStamp.h"

class BashenTimer;
class CommonTimer;

// Base of the panels that the activity hub and the daily hub show below their strip. A panel's door has its class name
// and gets the activity's id.
//   class ActivityLuckLayer : public ActivityPanel {
//    public:
//     using ActivityPanel::ActivityPanel;
//     bool init() override {
//       addBackground("luck_bg.jpg");
//       timer_ = addCountdown({320, top() - 90});
//       addRuleButton({this, &ActivityLuckLayer::showRules});
//       return true;
//     }
//
//    private:
//     void requestInfo() override { model_.ask(this, &ActivityLuckLayer::onInfo, &Model::info, activityId()); }
//     void onInfo(Model& model) { timer_->start(model.getRemainingTime()); }
//   };
//   const Door door{"ActivityLuckLayer", [](int id) { return make<ActivityLuckLayer>(id); }};
class ActivityPanel : public HubPage {
 public:
  explicit ActivityPanel(int activityId = 0) : activityId_(activityId) {}
  void onEnter() override;
  void onExit() override;
  int activityId() const { return activityId_; }

 protected:
  virtual void requestInfo() {}  // each time that it comes on stage
  // Unless it keeps what it shows: one that asks only while it has no rows answers rows_.empty() here, and one that
  // opens a screen from which the player comes back to the same state calls keepOnReturn() before. Both note in the
  // answer that they were told, and ask again when that is old.
  virtual bool wantsInfo() const { return true; }
  virtual void resumed() {}  // in place of requestInfo()
  void keepOnReturn() { keeps_ = true; }
  void noteTold() { told_.note(); }

  // The area lies between top() and the middle area's lower end; buttons stand in the back bar below it.
  float areaBottom() const;
  float areaHeight() const { return top() - areaBottom(); }
  Vec inBar(float x) const;

  // The background of the whole scene while the panel is on stage; afterwards it is the home screen's again.
  void setSceneBackground(const std::string& picture);
  // So much of the picture as the area holds, without the part that the strip hides.
  ImageView* addBackground(std::string_view picture);
  // The same from another row of the picture on, flush with the area; its children count from its lower left corner.
  Sprite* addGround(std::string_view picture, float firstRow = 157);
  // So much of a picture that stands on the window's lower edge as the area holds; the answer is where it would end.
  float addStandingGround(std::string_view picture);
  // For what reaches so far down from the strip; its (0, 0) is the lower left corner. In a short window it is smaller,
  // so that "foot" stays free.
  Panel* addFitting(float depth, float foot);
  BashenTimer* addCountdown(Vec place, std::optional<Color> color = {});
  // One that follows the game clock and is empty at zero; the text takes days, hours, minutes and seconds.
  CommonTimer* addClock(Vec place, const char* textKey);
  TextView* addDescription(Vec upperLeft);
  ControlButton* addBarButton(const char* captionKey, Tap tap);  // in the middle of the back bar
  ControlButton* addRuleButton(Tap tap);
  ControlButton* addRechargeButton();

  // The team has the goods now, and a pop shows them; "done" runs when it is closed, at once without goods.
  void gain(const GoodsList& goods, const Call<>& done = {});
  // Whether the club has so many diamonds; else a pop leads to where more are to be had.
  static bool affords(long long diamonds);
  // A pop of the panel's that goes when the panel leaves the stage; one at a time.
  void keepPop(Node* pop);
  void goToRecharge();

 private:
  int activityId_;
  bool keeps_ = false;
  ServerStamp told_;  // what it shows
  std::string sceneBackground_;
  Weak<Node> pop_;
};
