// A reward for being in the game at certain times of the day.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Offers/Recharge/ActivityOnTimeGatherModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Tips/TipUtil.h"

namespace {

using Gathering = ActivityOnTimeGatherModle;

// Shows a time window, a clock and the goods that can be collected within the window.
// onActivityInfoCb takes status, goods and times from one answer and renews the clock, the window,
// the button and the tip flag. The status steers the rest: it picks the clock's texts and decides
// whether a tap on the button sends a request or shows a message. After collecting, the panel asks
// for its info again.
class OnTimeGatherLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    const float middle = width() / 2, centre = areaBottom() + areaHeight() / 2;
    addBackground("otg_bg.jpg");
    add(make<ImageView>("cr_time_bg.png"), middle, centre + 220);
    timer_ = addClock({middle, centre + 220}, "left_time");
    timer_->thenAsk({this, &OnTimeGatherLayer::requestInfo});
    caption_ = add(make<ImageView>("otg_time_des.png"), middle, bottom() + 78);
    start_ = addTime("start", middle - 131);
    end_ = addTime("end", middle + 1);
    // Empty times hide the caption and both numbers until an answer brings them.
    showWindow("", "");
    goods_ = add(make<Panel>(640.0f, bottom() + 60), middle, centre + 14);
    button_ = addBarButton("lingqu", {this, &OnTimeGatherLayer::lignquCallback});
    return true;
  }

 private:
  PictureTextView* addTime(const char* name, float x) {
    auto* time = add(make<PictureTextView>("", "otg_time_num.png", 20.0f, 33.0f, '0'), x, bottom() + 80);
    time->setName(name);
    return time;
  }

  void requestInfo() override {
    model_.ask(this, &OnTimeGatherLayer::onActivityInfoCb, &Gathering::getActivityInfo, activityId());
  }

  void onActivityInfoCb(Gathering& model) {
    // Stored first, because showTimeLeft reads status_ and not the model.
    status_ = model.getStatus();
    awards_ = model.awardDic;
    showTimeLeft(model.getRemainingTime());
    showWindow(model.getStartTime(), model.getEndTime());
    showGoods(*goods_, awards_, {.first = {0, -5}, .width = 90, .step = 135, .centred = true, .origin = "2"});
    // The button stays enabled while the window is closed, so that a tap can explain why nothing
    // is given. It is disabled only for Taken. A status outside the known range leaves it alone.
    if (status_ >= Gathering::Closed && status_ <= Gathering::Ready) button_->setEnabled(status_ != Gathering::Taken);
    TipUtil::getInstance()->setOnTimeGatherStatus(status_ == Gathering::Ready);
  }

  // The clock counts to the next window while closed, and otherwise to the end of this one.
  void showTimeLeft(int seconds) {
    const bool closed = status_ == Gathering::Closed;
    // With no time left the clock is blanked, except when closed. Then 0 seconds goes on to the
    // end, where the clock gets activity_over as its end text.
    if (seconds <= 0 && !closed) return timer_->setDes("");
    if (status_ < Gathering::Closed || status_ > Gathering::Ready) return;
    // Format and end text are set before the time, so the clock starts with the right ones.
    timer_->setCustomFormat(texts::activity(closed ? "next_time" : "left_time"), CommonTimer::HoursMinutesSeconds);
    timer_->setEndText(closed ? texts::activity("activity_over") : "");
    timer_->setLeftTime(seconds);
  }

  void showWindow(const std::string& start, const std::string& end) {
    // One missing time hides the whole line, caption included.
    const bool known = !start.empty() && !end.empty();
    start_->setText(start);
    end_->setText(end);
    // The casts are needed because a braced list of different pointer types has no common element
    // type to deduce.
    for (Node* node : {static_cast<Node*>(caption_), static_cast<Node*>(start_), static_cast<Node*>(end_)})
      node->setVisible(known);
  }

  void lignquCallback() {
    if (status_ == Gathering::Closed) CommonTip::show(texts::activity("lingqu_error"));
    if (status_ == Gathering::Taken) CommonTip::show(texts::activity("yilingqu"));
    if (status_ == Gathering::Ready)
      model_.ask(this, &OnTimeGatherLayer::onActivityLingquCb, &Gathering::getAward, activityId());
  }

  void onActivityLingquCb() {
    // The callback gets no model, so the goods shown are those of the last info. They are shown
    // before requestInfo, whose answer replaces awards_.
    gainGoods(awards_);
    requestInfo();
    CommonTip::show(texts::activity("lingqu"));
  }

  // Closed until the first answer, so an early tap shows a message and sends no request.
  int status_ = Gathering::Closed;
  Dictionary<GoodsExVo> awards_;
  CommonTimer* timer_ = nullptr;
  ImageView* caption_ = nullptr;
  PictureTextView *start_ = nullptr, *end_ = nullptr;
  Panel* goods_ = nullptr;
  ControlButton* button_ = nullptr;
  Pending<Gathering> model_;
};

const Door gatheringDoor{"OnTimeGatherLayer", [](int id) { return make<OnTimeGatherLayer>(id); }};

}  // namespace
