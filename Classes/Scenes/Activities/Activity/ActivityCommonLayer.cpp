/*
 * Builds the frame that the plain activities share and fills its common parts. The answer to
 * requestInfo starts the countdown, sets the description and then goes to showInfo, where the
 * derived panel shows its own part. The countdown and the diamonds stay hidden until there is
 * something to show.
 */
#include "Scenes/Activities/Activity/ActivityCommonLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/BashenTimer.h"
#include "Scenes/Common/Labels/CoinLabels.h"

bool ActivityCommonLayer::init() {
  const float middle = width() / 2;
  addBackground("sr_bg.jpg");
  auto* frame = add(make<ImageView>("model_frame.png"), middle, top() - frameHeight() / 2);
  frame->setNineSlice({20, 244, 586, 430});
  frame->setSize(626, frameHeight());
  add(make<ImageView>(title_), middle, top() - 38);
  add(make<ImageView>("ms_reward.png"), middle, top() - 219);
  timer_ = addCountdown({middle, top() - 90}, colors::red);
  timer_->setVisible(false);
  description_ = addDescription({middle - 270, top() - 118});
  caption_ = add(make<TextView>("", 18.0f), 10, areaBottom() + 14);
  caption_->setAnchor(0, 0.5f);
  diamonds_ = add(make<LabelCoin>("0", 20.0f, Currency::Diamond));
  diamonds_->setName("diamonds");
  diamonds_->setColor({236, 172, 36});
  diamonds_->setVisible(false);
  return true;
}

float ActivityCommonLayer::frameHeight() const { return areaHeight() - below_; }
// The list ends 20 above the frame's lower edge and 244 below its top. With a frame of 680 it is
// 416 high and begins at top() - 660, so that it reaches up to top() - 244.
Size ActivityCommonLayer::listSize() const { return {570, frameHeight() - 264}; }
Vec ActivityCommonLayer::listPlace() const { return {width() / 2 - 285, top() - frameHeight() + 20}; }

void ActivityCommonLayer::requestInfo() {
  // The activity's id and kind together select the data, since one model serves all these panels.
  model_.ask(this, &ActivityCommonLayer::onActivityInfoCb, &ActivityCommonModel::getActivityInfo, activityId(), kind_);
}

void ActivityCommonLayer::onActivityInfoCb(ActivityCommonModel& model) {
  timer_->start(model.getRemainingTime());
  timer_->setVisible(true);
  description_->setText(model.getDesc());
  showInfo(model);
}

void ActivityCommonLayer::showDiamonds(const char* captionKey, int diamonds, float x) {
  caption_->setText(texts::activity(captionKey));
  diamonds_->setText(std::to_string(diamonds));
  diamonds_->setAnchor(0, 0.5f);
  diamonds_->setPosition(x, areaBottom() + 35);
  diamonds_->setVisible(true);
}
