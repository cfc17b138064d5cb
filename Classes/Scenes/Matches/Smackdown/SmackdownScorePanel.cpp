/*
 * Shows the user's points on a bar with three award boxes above it, and keeps the boxes in step
 * with the state of the event. takeAwards supplies the awards once; after that, follow and onTaken
 * change their status, and showBoxes redraws from it. The bar and the numbers on the boxes come
 * from kBoxMarks, while a box opens according to the score in its award.
 */
#include "Scenes/Matches/Smackdown/SmackdownScorePanel.h"

#include "Scenes/Common/Labels/ValueLabels.h"
#include "Scenes/Matches/Smackdown/SmackdownAwardPop.h"
#include "engine/scene/actions.h"

namespace {

struct BoxMark {
  float x;
  int points, fill;
};
// The boxes aren't spaced in proportion to their points, so each has its own fill: the first 6000
// points fill 18131, but the next 12000 add only 15715.
constexpr BoxMark kBoxMarks[] = {{-35, 6000, 18131}, {107, 18000, 33846}, {250, 50000, SmackdownScorePanel::kFullBar}};
constexpr float kBoxScale = 0.75f;
constexpr int kTextBelowBar = 3;

}  // namespace

// Finds the two marks around the points and interpolates between them. For 12000 these are 6000
// and 18000, so the fill is 6000 * 15715 / 12000 + 18131 = 25988. Above the last mark the loop
// ends with the last two marks, and the result goes on rising past kFullBar. The product is a long
// long because it would outgrow an int from about 151000 points.
int SmackdownScorePanel::fillOf(int points) {
  BoxMark from{}, to{};
  for (const BoxMark& mark : kBoxMarks) {
    from = to;
    to = mark;
    if (points <= mark.points) break;
  }
  const long long gone = std::max(points, -1) - from.points;
  return static_cast<int>(gone * (to.fill - from.fill) / (to.points - from.points) + from.fill);
}

bool SmackdownScorePanel::init() {
  add(make<ImageView>("smack_jifen.png"), -229, -25);
  bar_ = add(make<PowerProgressBar>("progress006.png", "progress006_bg.png", kTextBelowBar), 40, -25);
  bar_->setName("points");
  showPoints(0);
  for (int i = 0; i < std::ssize(boxes_); ++i) {
    auto* box = boxes_[i] = add(make<ImageView>(formatted("dt_%d_1t.png", i + 1)), Vec{kBoxMarks[i].x, 8}, 0, i);
    box->setName(formatted("box %d", i + 1));
    box->setScale(kBoxScale);
    box->onTap(this, &SmackdownScorePanel::boxTapped);
    box->add(make<TextView>(std::to_string(kBoxMarks[i].points), 24.0f), 0, 50);
  }
  return true;
}

void SmackdownScorePanel::onEnter() {
  ImageView::onEnter();
  observe(SmackdownAwardPop::kTaken, &SmackdownScorePanel::onTaken);
}

void SmackdownScorePanel::showPoints(int points) { bar_->updateBar(fillOf(points), points, kFullBar); }

void SmackdownScorePanel::takeAwards(const Dictionary<SmackdownAwardVo>& awards) {
  if (!awards_.empty()) return;
  // The order of the dictionary decides which award belongs to which box; awards beyond the third
  // are dropped.
  for (auto [id, award] : awards)
    if (awards_.size() < boxes_.size()) awards_.emplace_back(&award);
  showBoxes();
}

void SmackdownScorePanel::follow(const SmackdownStateVo& state, SmackdownStage stage) {
  // NotOpen locks every box, even a taken one. In the other stages a taken box stays taken, and a
  // ready one is never locked again.
  for (const auto& award : awards_) {
    if (stage.kind == SmackdownStage::NotOpen)
      award->setAwardStatus(SmackdownAwardVo::Locked);
    else if (award->getAwardStatus() != SmackdownAwardVo::Taken && state.getMyRank() > 0 &&
             state.getNewScore() >= award->getScore())
      award->setAwardStatus(SmackdownAwardVo::Ready);
  }
  showBoxes();
}

void SmackdownScorePanel::showBoxes() {
  for (int i = 0; i < std::ssize(awards_); ++i) {
    const int status = awards_[i]->getAwardStatus();
    const bool ready = status == SmackdownAwardVo::Ready;
    ImageView& box = *boxes_[i];
    // A ready box may be caught in mid-pulse, so its action is stopped and its scale reset before
    // the new picture is loaded.
    box.stopActions();
    box.setScale(kBoxScale);
    box.load(formatted("dt_%d_%dt.png", i + 1, ready ? 2 : status == SmackdownAwardVo::Taken ? 3 : 1));
    if (ready) box.run(act::forEver(act::sequence({act::scaleTo(0.5f, kBoxScale), act::scaleTo(0.5f, 0.8f)})));
  }
}

void SmackdownScorePanel::boxTapped(Widget* box) {
  // The tag is the index given in init. Until takeAwards has been called, awards_ is empty and
  // taps do nothing.
  if (box->tag() < std::ssize(awards_)) SmackdownAwardPop::show(*awards_[box->tag()]);
}

void SmackdownScorePanel::onTaken(Object* id) {
  const auto* taken = as<Box<int>>(id);
  for (const auto& award : awards_)
    if (taken && award->getId() == taken->value) award->setAwardStatus(SmackdownAwardVo::Taken);
  showBoxes();
}
