/*
 * Draws the map of the old glory road from nodes and the dotted lines between them. An item is
 * built from a layout in init and redrawn by setInfo, which stores the node so that onEnter can
 * set the arrow again. A line creates its dots in the constructor. Its animation then swaps their
 * pictures in a repeating action, and next_ remembers which dot is lit next.
 */
#include "Scenes/Matches/Glory/GloryItem.h"

#include <cmath>
#include <numbers>

#include "engine/base/text.h"
#include "engine/scene/actions.h"
#include "engine/ui/layout.h"

bool GloryItem::init() {
  add(loadLayout("gloryItem.json"));
  // The touch area covers the ball, even while the ball is hidden.
  const Widget& ball = *get("ball");
  touchArea_ = add(make<PointWidget>(), ball.position());
  touchArea_->setSize(ball.size());
  return true;
}

void GloryItem::onEnter() {
  Widget::onEnter();
  if (!node_) return;
  const int kind = node_->getNodeType();
  setGoImg((kind == GloryNodeVo::Start || kind == GloryNodeVo::Ordinary) &&
           node_->getNodeStatus() == GloryNodeVo::Passed);
}

void GloryItem::setInfo(const Ref<GloryNodeVo>& node) {
  constexpr int kStars = 3;
  // Null is stored too, so a later onEnter returns early and leaves the arrow as it is.
  node_ = node;
  if (!node) return;
  const bool isStart = node->getNodeType() == GloryNodeVo::Start, isFinal = node->getNodeType() == GloryNodeVo::Final;
  const bool isCurrent = node->getNodeStatus() == GloryNodeVo::Current;
  const bool isPassed = node->getNodeStatus() == GloryNodeVo::Passed;
  touchArea_->setTag(node->getId());
  touchArea_->setName("node " + node->getName());
  auto* letter = get<PictureTextView>("letter");
  letter->setStrip(isPassed ? "glr_num1.png" : "glr_num2.png", 45, 55, 'A');
  letter->setText(node->getName());
  get("plate")->setY(isStart ? -45 : -65);
  get<TextView>("caption")->setText(node->getTitle());
  get<ImageView>("ground")->load(isStart || isCurrent || isPassed ? "glr_item_bkg.png" : "glr_item_bkg2.png");
  for (int i = 0; i < kStars; ++i) {
    auto* star = get<ImageView>(formatted("star%d", i + 1));
    star->setVisible(!isStart);
    // With two stars, star1 and star2 load glr_star2.png and star3 loads glr_star1.png.
    star->load(i < node->getStar() ? "glr_star2.png" : "glr_star1.png");
  }
  get("boss")->setVisible(isFinal && (isCurrent || isPassed));
  get("ball")->setVisible(isCurrent);
  setGoImg(isCurrent && !isFinal);
}

void GloryItem::setGoImg(bool on) {
  constexpr Vec kRest{0, 88}, kLift{0, 10};
  Widget& arrow = *get("arrow");
  // A stopped loop can leave the arrow partly lifted. Without the reset to kRest, each restart
  // would begin from there and the arrow would drift.
  arrow.stopActions();
  arrow.setPosition(kRest);
  arrow.setVisible(on);
  if (on)
    arrow.run(act::forEver(act::sequence({act::delay(0.1f), act::moveBy(0.3f, kLift), act::moveBy(0.3f, kLift * -1)})));
}

GloryLine::GloryLine(Vec from, Vec to) {
  constexpr float kApart = 30;
  const Vec delta = to - from;
  // With x before y, atan2 measures from the y axis, and the -90 makes a line to the right the
  // zero. A delta of (100, 0) gives 90 - 90 = 0, and (0, 100) gives 0 - 90 = -90.
  const float degrees = std::atan2(std::trunc(delta.x), std::trunc(delta.y)) * 180 / std::numbers::pi_v<float> - 90;
  // The + 1 yields at least one dot even for a zero distance, which the modulo in playAnimCb
  // relies on. A length of 100 gives 100 / 30 + 1 = 4.33, so 4 dots.
  const int count = static_cast<int>(std::hypot(delta.x, delta.y) / kApart + 1);
  for (int i = 0; i < count; ++i) {
    const float part = static_cast<float>(i) / static_cast<float>(count);
    // Offsets count from the middle of the line. For a delta of (100, 0) and 4 dots, x is -50,
    // -25, 0 and 25, so the far end stays free.
    dots_.push_back(add(make<ImageView>("glr_dot1.png"), delta * (part - 0.5f)));
    dots_.back()->setRotation(degrees);
  }
}

void GloryLine::showAll(const char* picture) {
  for (ImageView* dot : dots_) dot->load(picture);
}

void GloryLine::playAnim() {
  // Stops a loop that is still running, as two of them would move the light at double speed.
  stopActions();
  showAll("glr_dot2.png");
  run(act::forEver(act::sequence({act::delay(0.3f), act::call(this, &GloryLine::playAnimCb)})));
}

void GloryLine::stopPlayAnim() {
  stopActions();
  next_ = 0;
  showAll("glr_dot1.png");
}

void GloryLine::playAnimCb() {
  showAll("glr_dot2.png");
  dots_[next_]->load("glr_dot3.png");
  next_ = (next_ + 1) % dots_.size();
}
