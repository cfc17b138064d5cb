/*
 * Shows one page at a time below a row of tab buttons. Taps, swipes and jumpToTag() meet in
 * goTo(), which asks mayLeave(), lets showTab() exchange the pages and then calls entered() if the
 * screen is on stage. The tags in open_ give the order of the buttons and of the swipes, while
 * pages_ keeps the pages already made. During a slide both shown_ and leaving_ are children, so
 * endSlide() has to run before another change.
 */
#include "Scenes/Common/Pages/TabHost.h"

#include <algorithm>
#include <cmath>

#include "Control/TouchLevel.h"
#include "Scenes/Common/Pages/PageDots.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "engine/scene/actions.h"
#include "engine/scene/gesture.h"
#include "engine/scene/taps.h"
#include "engine/ui/motion.h"

namespace {

// The header writes this priority as a plain number; the build stops if the two differ.
static_assert(TabHost::Frame{}.swipePriority == touchlevel::kDrags);

constexpr int kWidestTabStyle = 4, kTabButtonsZ = 5, kSlideAction = 7301;
constexpr float kSlideSeconds = 0.2f;

struct TabButtons : Node, WayOut {};

}  // namespace

class TabHost::Swipes : public Gesture, public WayOut {
 public:
  explicit Swipes(TabHost& host) : host_(host) {}
  void ignoreThisTouch() { ignored_ = true; }
  bool touchBegan(const Touch&) override {
    ignored_ = swiping_ = false;
    return true;
  }
  // By a rule of the game, a perfectly level drag is no swipe: the finger has to move a little up or down as well. On a
  // control a swipe has to be longer, since a tap may slip.
  bool isGesture(const Touch& touch, bool onControl) override {
    constexpr float kLeastLean = 7;
    const Vec delta = touch.travelled();
    const float least = onControl ? std::max(host_.frame_.swipeLength, kCardDragStart) : host_.frame_.swipeLength;
    // With a length of 10, a drag of (30, 8) is a swipe, but (30, 7) is too level. Once true,
    // swiping_ stays true until the next touch begins.
    swiping_ |= !ignored_ && isAcross(delta, least) && std::abs(delta.y) > kLeastLean;
    return swiping_;
  }
  void touchEnded(const Touch& touch) override {
    const Vec delta = touch.travelled();
    // The distance is tested again at the end, so a finger that has moved back turns no page.
    if (swiping_ && isAcross(delta, host_.frame_.swipeLength)) host_.swiped(delta.x > 0 ? 1 : -1);
  }

 private:
  static bool isAcross(Vec delta, float least) {
    const float across = std::abs(delta.x);
    return across > std::abs(delta.y) && across > least;
  }

  TabHost& host_;
  bool ignored_ = false, swiping_ = false;
};

// Each host with swipes above the node is told, since hosts can be nested. The mark lasts until
// the next touch begins.
void TabHost::keepTouch(const Node& within) {
  for (Node* above = within.parent(); above; above = above->parent())
    if (auto* host = as<TabHost>(above); host && host->swipes_) host->swipes_->ignoreThisTouch();
}

void TabHost::setTabs(std::vector<Tab> tabs, const Frame& frame, int first) {
  endSlide();
  // shown_ is a plain pointer, so it is cleared before the pages are dropped.
  if (Node* shown = std::exchange(shown_, nullptr)) shown->remove();
  pages_.clear();
  tabs_ = std::move(tabs);
  frame_ = frame;
  // Background, back bar, dots and swipes are created by the first call only. A later call changes
  // the tabs and the values that are read from frame_.
  if (!buttons_) {
    const float middle = width() / 2, offset = LayoutHelp::getInstance()->getOffsetBottom();
    if (*frame.background) add(make<Sprite>(frame.background), Vec{middle, height() / 2}, -2);
    backBar_ = addBackBar(*this);
    buttons_ = add(make<TabButtons>(), Vec{}, kTabButtonsZ);
    if (frame.swipes) {
      if (frame.dots) dots_ = add(make<CommonTabItem>(), Vec{middle, offset + frame.dotsAbove}, 1);
      swipes_ = add(make<Swipes>(*this));
      swipes_->takeTouches(frame.swipePriority, false);
    }
  }
  makeButtons(first);
  // When called from init() the screen is not on stage yet, and onEnter() calls entered() instead.
  if (isOnStage() && current_ != kNoTab) entered(current_);
}

std::vector<int> TabHost::openTags() const {
  std::vector<int> tags;
  for (const Tab& tab : tabs_)
    if (tab.level <= 0 || user().teamInfo.getLevel() >= tab.level) tags.push_back(tab.tag);
  return tags;
}

Ref<ControlButton> TabHost::makeButton(const Tab& tab, int count) {
  auto button = GmControl::createTitleButton(tab.title, std::min(count, kWidestTabStyle));
  // Five tabs get the style for four, squeezed to 4/5 of its width.
  if (count > kWidestTabStyle) button->setScale(static_cast<float>(kWidestTabStyle) / static_cast<float>(count), 1);
  return button;
}

void TabHost::makeButtons(int first) {
  open_ = openTags();
  buttons_->removeAll();
  current_ = kNoTab;
  if (open_.empty()) return;
  // In a width of 640, four tabs have a step of 160 and their middles at 80, 240, 400 and 560.
  const float step = width() / static_cast<float>(open_.size()), top = LayoutHelp::getInstance()->getMidLayoutTop();
  float x = step / 2;
  for (const int tag : open_) {
    const auto button = makeButton(*std::ranges::find(tabs_, tag, &Tab::tag), static_cast<int>(open_.size()));
    button->setTouchPriority(frame_.buttonPriority);
    button->onTap(this, &TabHost::onButton);
    buttons_->add(button, Vec{std::round(x), top - button->height() / 2}, 0, tag);
    x += step;
  }
  madeButtons();
  showTab(hasTab(first) ? first : open_.front(), 0);
}

ControlButton* TabHost::tabButton(int tag) const {
  return buttons_ && tag != kNoTab ? buttons_->child<ControlButton>(tag) : nullptr;
}

Node* TabHost::makePage(int tag) {
  if (!pages_.has(tag) && hasTab(tag)) {
    const Maker& maker = std::ranges::find(tabs_, tag, &Tab::tag)->page;
    // A maker that returns null leaves no entry, so the next call tries again.
    if (const Ref<Node> made = maker ? maker() : nullptr) pages_.set(tag, made);
  }
  return pages_.at(tag);
}

void TabHost::onEnter() {
  SubLayer::onEnter();
  // The team may have reached a new level while the screen was away. Pages already made are kept.
  if (openTags() != open_) makeButtons(current_);
  if (current_ != kNoTab) entered(current_);
}

// Ends the slide first, so that the leaving page does not enter again with the screen.
void TabHost::onExit() {
  endSlide();
  SubLayer::onExit();
}

void TabHost::swiped(int direction) {
  const auto count = std::ssize(open_);
  if (count < 2) return;
  const auto at = std::ranges::find(open_, current_) - open_.begin();
  // A drag to the right goes to the previous tab. From the first of three, (0 - 1 + 3) % 3 = 2 is
  // the last; adding count keeps the result from being negative.
  goTo(open_[static_cast<size_t>((at - direction + count) % count)], direction);
}

void TabHost::goTo(int tag, int direction) {
  if (tag == current_ || !hasTab(tag) || !mayLeave(tag)) return;
  showTab(tag, direction);
  const taps::CausedByTap byItself(false);  // the page's requests count as its own questions, not as orders by the tap
  if (isOnStage()) entered(tag);
}

void TabHost::showTab(int tag, int direction) {
  endSlide();
  current_ = tag;
  for (const int other : open_) {
    tabButton(other)->setEnabled(other != tag);
    tabButton(other)->setHighlighted(other == tag);
  }
  if (dots_) {
    dots_->setVisible(open_.size() > 1);
    dots_->refreshTab(static_cast<int>(open_.size()), static_cast<int>(std::ranges::find(open_, tag) - open_.begin()));
  }
  // The visible page is kept even with freshPages, since makeButtons() may choose its tab again.
  if (frame_.freshPages && pages_.at(tag) != shown_) pages_.remove(tag);
  Node* next = makePage(tag);
  if (next == shown_) return;
  leaving_ = std::exchange(shown_, next);
  const Vec delta{width() * static_cast<float>(direction), 0};
  if (direction == 0 || !leaving_ || !next) {
    endSlide();
    add(Ref(next), Vec{});
    return;
  }
  leaving_->run(act::moveBy(kSlideSeconds, delta), kSlideAction);
  // With direction -1 and a width of 640, the old page moves to -640 while the new one comes from
  // 640.
  add(Ref(next), Vec{-delta.x, 0});
  next->run(act::sequence({act::moveTo(kSlideSeconds, {}), act::call(this, &TabHost::endSlide)}), kSlideAction);
}

// Also cuts a slide short: the old page goes, and the new one jumps to its final place. Without a
// leaving page it does nothing.
void TabHost::endSlide() {
  Node* left = std::exchange(leaving_, nullptr);
  if (!left) return;
  left->remove();
  if (!shown_) return;
  shown_->stopAction(kSlideAction);
  shown_->setPosition(0, 0);
}
