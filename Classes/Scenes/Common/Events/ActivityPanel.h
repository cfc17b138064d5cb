#pragma once
#include <optional>

#include "Control/GmControl.h"
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pages/IconHub.h"
#include "Util/Team/ServerStamp.h"

class BashenTimer;
class CommonTimer;

// Base of the pages that the hubs for activities and for daily tasks show below their strip of icons. The door of a
// page has the name of its class, and gets the activity's id.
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
  virtual void requestInfo() {}  // loads the page's data; called each time the page enters
  // Pages that keep their data need not load it each time: return false here while the data is complete, or call
  // keepOnReturn() before opening a screen from which the player comes back. Such pages must call noteLoaded() when a
  // response has arrived; outdated data is loaded again in any case.
  virtual bool wantsInfo() const { return true; }
  virtual void resumed() {}  // called instead of requestInfo() if the data is kept
  void keepOnReturn() { keeps_ = true; }
  void noteLoaded() { loadedState_.note(); }

  // The area for content, from top() to the lower edge of the middle area. Buttons are on the back bar below it:
  // inBar().
  float areaBottom() const;
  float areaHeight() const { return top() - areaBottom(); }
  Vec inBar(float x) const;

  // Sets the background of the whole scene while the page is on stage. When it leaves, the background of the home
  // screen returns.
  void setSceneBackground(const std::string& picture);
  // Adds the part of a background that is visible in the area, without the upper part that the strip of icons would
  // hide.
  ImageView* addBackground(std::string_view picture);
  // Does the same, but shows the picture from "firstRow" on. Positions on it count from the lower left corner of the
  // area.
  Sprite* addGround(std::string_view picture, float firstRow = 157);
  // For pictures that begin at the lower edge of the window: adds the part that is visible in the area. Returns the
  // height at which the whole picture would end.
  float addStandingGround(std::string_view picture);
  // Adds a container for content that reaches "depth" below the strip of icons; its (0, 0) is the lower left corner. In
  // a short window it shrinks, so that "foot" stays free at the lower end.
  Panel* addFitting(float depth, float foot);
  BashenTimer* addCountdown(Vec place, std::optional<Color> color = {});
  // Adds a countdown that shows nothing at zero. Its text gets days, hours, minutes and seconds.
  CommonTimer* addClock(Vec place, const char* textKey);
  TextView* addDescription(Vec upperLeft);
  ControlButton* addBarButton(const char* captionKey, Tap tap);  // in the middle of the back bar
  ControlButton* addRuleButton(Tap tap);
  ControlButton* addRechargeButton();

  // Adds the goods to the club's data and shows them in a pop. Calls "done" when the pop is closed, or at once if there
  // are no goods.
  void gain(const GoodsList& goods, const Call<>& done = {});
  // Returns whether the club has this number of diamonds. If not, opens a pop that leads to where they are sold.
  static bool affords(long long diamonds);
  // Removes this pop when the page leaves the stage, or when keepPop() is called with the next one.
  void keepPop(Node* pop);
  void goToRecharge();

 private:
  int activityId_;
  bool keeps_ = false;
  ServerStamp loadedState_;  // the state of the server when noteLoaded() was called
  std::string sceneBackground_;
  Weak<Node> pop_;
};
