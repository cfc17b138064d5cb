// The festival login: an award for each day.
#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Activities/Activity/ActivityCommonModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/ClaimList.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pops/CommonTip.h"

namespace {

// Keeps one login row per day in a ClaimList. requestInfo asks for the activity, and
// onActivityInfoCb fills the clock, the description and the list from the answer. A tap on a row
// reaches claim, and its answer marks the row and loads everything again.
class ActivityFestivalLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    const float middle = width() / 2;
    addBackground("jieri_bg.jpg");
    add(make<ImageView>("jiri_title.png"), middle, top() - 78);
    add(make<ImageView>("cr_time_bg.png"), middle, top() - 161);
    timer_ = addClock({middle, top() - 161}, "huodongtime");
    description_ = addDescription({60, top() - 200});
    list_ = add(make<ClaimList>(rowKind(), Size{602, areaHeight() - 264}), 19, areaBottom() + 10);
    list_->setName("days");
    list_->onClaim = {this, &ActivityFestivalLayer::claim};
    return true;
  }

 private:
  static ClaimKind rowKind() {
    constexpr const char* kPicture = "model_line4.png";
    constexpr float kOverlap = 6, kLeastHeight = 60;
    // An ImageView is made just to measure the picture, because the row's size and the offsets of
    // its text and goods depend on it.
    const Size picture = make<ImageView>(kPicture)->size();
    // Rows overlap by 6 but stay at least 60 high: a picture 90 high gives a row of 84, and one of
    // 50 gives 60 instead of 44.
    const float height = std::max(picture.height - kOverlap, kLeastHeight);
    return {.row = {picture.width, height},
            .picture = kPicture,
            .text = {12, kOverlap / 2 - 22},
            .goods = {.first = {52, -height / 2 - 15}, .step = 110, .origin = "2"},
            .button = {-73, 0}};
  }

  void requestInfo() override {
    model_.ask(this, &ActivityFestivalLayer::onActivityInfoCb, &ActivityCommonModel::getActivityInfo, activityId(),
               ActivityCommonModel::Festival);
  }

  void onActivityInfoCb(ActivityCommonModel& model) {
    timer_->setLeftTime(model.getRemainingTime());
    description_->setText(model.getDesc());
    std::vector<Claim> days;
    for (auto [id, day] : model.activityDic)
      days.push_back({.id = day.getId(),
                      .state = ClaimNumbers().stateOf(day.getAwardStatus()),
                      .text = texts::activity("awardday", day.getLevel()),
                      .goods = day.propDic});
    // The rows are built anew from each answer, so their states follow the model and not earlier
    // marks.
    list_->show(std::move(days));
  }

  // The day is copied when ask returns true; otherwise claimed_ keeps its former value.
  void claim(const Claim& day) {
    if (model_.ask(this, &ActivityFestivalLayer::onActivityLingquCb, &ActivityCommonModel::getActivityLingqu,
                   activityId(), day.id))
      claimed_ = day;
  }

  // Works from the copy in claimed_, because the answer to the claim carries no day. The row is
  // marked at once, before the new list arrives.
  void onActivityLingquCb() {
    list_->markTaken(claimed_.id);
    gainGoods(claimed_.goods);
    requestInfo();
    CommonTip::show(texts::activity("lingqu"));
  }

  CommonTimer* timer_ = nullptr;
  TextView* description_ = nullptr;
  ClaimList* list_ = nullptr;
  Claim claimed_;
  Pending<ActivityCommonModel> model_;
};

const Door festivalDoor{"ActivityFestivalLayer", [](int id) { return make<ActivityFestivalLayer>(id); }};

}  // namespace
