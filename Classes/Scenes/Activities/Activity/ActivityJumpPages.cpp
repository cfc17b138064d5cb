// Pages for activities that are played on another screen, with a button that leads there.
#include "Control/Doors.h"
#include "Data/Names/Tabs.h"
#include "Model/Activities/Activity/ActivityInfoModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Labels/BashenTimer.h"
#include "Scenes/Common/Labels/CommonTimer.h"

namespace {

// Shared course of the pages below: the derived class names its request and its target tab, builds
// its pictures in init and puts its own values on screen in updateInfo. The base does the asking,
// the description and the button.
class ActivityJumpPage : public ActivityPanel {
 protected:
  using Request = bool (ActivityInfoModel::*)(int, Call<>);

  // The request is a pointer to a member of ActivityInfoModel, so one requestInfo serves pages
  // that load different data.
  ActivityJumpPage(int activityId, Request request, int tab)
      : ActivityPanel(activityId), request_(request), tab_(tab) {}
  // Each init must call this, since onActivityInfoCb writes to description_ without a check for
  // null.
  void addFoot(float descriptionY) {
    description_ = addDescription({51, descriptionY});
    addBarButton("qianwang", {this, &ActivityJumpPage::jumpCallback});
  }
  // Runs on each answer, after the description is set. The timers it uses are made in init.
  virtual void updateInfo(const ActivityInfoModel& model) = 0;

 private:
  void requestInfo() override { model_.ask(this, &ActivityJumpPage::onActivityInfoCb, request_, activityId()); }
  void onActivityInfoCb(ActivityInfoModel& model) {
    description_->setText(model.getDesc());
    updateInfo(model);
  }
  void jumpCallback() { goToTab(tab_); }

  Request request_;
  int tab_;
  TextView* description_ = nullptr;
  Pending<ActivityInfoModel> model_;
};

// Its heading is text from the model in a picture font, so it stays empty until the first answer.
// The button leads to the career tab.
class ActivityCareerLayer : public ActivityJumpPage {
 public:
  explicit ActivityCareerLayer(int id)
      : ActivityJumpPage(id, &ActivityInfoModel::getActivityCareerInfo, tab::kCareer) {}
  bool init() override {
    addGround("sy_bkg.jpg", 155);
    title_ = add(make<PictureTextView>("", "careerfnt.fnt"), 320, top() - 192);
    timer_ = addCountdown({320, top() - 242}, colors::yellow);
    addFoot(top() - 616);
    return true;
  }

 private:
  void updateInfo(const ActivityInfoModel& model) override {
    title_->setText(model.getTitle());
    timer_->start(model.getRemainingTime());
  }

  PictureTextView* title_ = nullptr;
  BashenTimer* timer_ = nullptr;
};

// The heading is a fixed picture, so an answer changes just the countdown and the description. It
// shares the matches tab with the peak page.
class ActivityWorldRankLayer : public ActivityJumpPage {
 public:
  explicit ActivityWorldRankLayer(int id)
      : ActivityJumpPage(id, &ActivityInfoModel::getActivityWorldRankInfo, tab::kMatches) {}
  bool init() override {
    addGround("wr_bkg.jpg", 167);
    add(make<ImageView>("wr_act_title.png"), 320, top() - 154);
    timer_ = addCountdown({320, top() - 204}, colors::yellow);
    addFoot(top() - 557);
    return true;
  }

 private:
  void updateInfo(const ActivityInfoModel& model) override { timer_->start(model.getRemainingTime()); }

  BashenTimer* timer_ = nullptr;
};

// Unlike the other two pages it fills the scene's background and places its foot from the middle
// of the page: the description lies 210 below the middle, on a plate centred 300 below it. Its
// clock is a CommonTimer, which takes the time through setLeftTime and not start.
class ActivityPeakLayer : public ActivityJumpPage {
 public:
  explicit ActivityPeakLayer(int id) : ActivityJumpPage(id, &ActivityInfoModel::getActivityPeakInfo, tab::kMatches) {}
  bool init() override {
    const Vec middle = size().middle();
    setSceneBackground("peak_bg.jpg");
    add(make<ImageView>("peak_title_bg.png"), middle.x, top() - 190);
    add(make<ImageView>("peak_title.png"), middle.x, top() - 190);
    timer_ = addClock({middle.x, top() - 240}, "active_time");
    // Added before the foot, so that the description is drawn over this plate.
    add(make<ImageView>("peak_des_bg.png"), middle.x, middle.y - 300);
    addFoot(middle.y - 210);
    return true;
  }

 private:
  void updateInfo(const ActivityInfoModel& model) override { timer_->setLeftTime(model.getRemainingTime()); }

  CommonTimer* timer_ = nullptr;
};

// The names of these doors are the ones that the table of the activity centre uses for its pages;
// a name changed here must change there too. The id comes from the hub and goes into the request.
const Door careerPageDoor{"ActivityCareerLayer", [](int id) { return make<ActivityCareerLayer>(id); }};
const Door worldRankPageDoor{"ActivityWorldRankLayer", [](int id) { return make<ActivityWorldRankLayer>(id); }};
const Door peakPageDoor{"ActivityPeakLayer", [](int id) { return make<ActivityPeakLayer>(id); }};

}  // namespace
