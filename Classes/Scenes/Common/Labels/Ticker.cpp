/*
 * Moves notices in two ways. Ticker keeps a queue of panels that its owner fills by index; each
 * roll adds one below the visible area and moves all of them up by one place. TickerStrip moves
 * one notice at a time by hand in step(), and takes the next from its queue when that one has
 * left.
 */
#include "Scenes/Common/Labels/Ticker.h"

#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "engine/scene/actions.h"

Ticker::Ticker(Size size, const TickerKind& kind, const Fill& fill) : kind_(kind), fill_(fill) {
  setSize(size);
  setClipping(true);
}

// If the ticker has left the stage while it was rolling, the lines are now at their final positions.
void Ticker::onEnter() {
  Panel::onEnter();
  for (size_t line = 0; line < lines_.size(); ++line) {
    lines_[line]->stopActions();
    lines_[line]->setPosition(placeOf(line));
  }
}

// Returns where a line rests. With four lines in a height of 144, they rest at 108, 72, 36 and 0;
// when there is a fifth, the first moves to 144, just above the visible area.
Vec Ticker::placeOf(size_t line) const {
  const size_t gone = lines_.size() > kind_.lines ? 1 : 0;
  const float below = static_cast<float>(line + 1) - static_cast<float>(gone);
  return {0, height() * (1 - below / static_cast<float>(kind_.lines))};
}

void Ticker::addLine(size_t index, Vec place) {
  lines_.push_back(add(make<Panel>(width(), height() / static_cast<float>(kind_.lines)), place));
  fill_(*lines_.back(), index);
}

void Ticker::setCount(size_t count) {
  unschedule(&Ticker::rollOn);
  for (Widget* line : lines_) line->remove();
  lines_.clear();
  count_ = count;
  // Afterwards next_ is the first index not yet shown, where rollOn() continues.
  for (next_ = 0; next_ < std::min(count, kind_.lines); ++next_) addLine(next_, placeOf(next_));
  if (count > kind_.lines) schedule(&Ticker::rollOn, kind_.wait, timers::kForEver, kind_.firstWait);
}

void Ticker::rollOn() {
  rollIn(next_);
  // The timer runs only if the count is above the number of visible lines, so count_ can't be 0
  // here.
  next_ = (next_ + 1) % count_;
}

void Ticker::rollIn(size_t index) {
  // Drops the line that the previous roll moved out at the top.
  if (lines_.size() > kind_.lines) {
    lines_.front()->remove();
    lines_.pop_front();
  }
  addLine(index, {0, -height() / static_cast<float>(kind_.lines)});
  for (size_t line = 0; line < lines_.size(); ++line) {
    // Without this, a roll that begins during another one would leave two movements competing for
    // the line.
    lines_[line]->stopActions();
    lines_[line]->run(act::easeOut(act::moveTo(kind_.rollSeconds, placeOf(line)), 2));
  }
}

Ref<Node> noticeOf(std::initializer_list<NoticePart> parts, float size) {
  const auto line = make<Node>();
  float end = 0;
  for (const auto& [text, color] : parts)
    end = rightOf(*addText(*line, oneLine(text), {end, 0}, {.size = size, .color = color}));
  line->setSize(end, 0);
  return line;
}

TickerStrip::TickerStrip(Size size, const StripKind& kind) : kind_(kind) {
  setSize(size);
  setClipping(true);
}

void TickerStrip::push(const Ref<Node>& notice) {
  if (!crossing_)
    start(notice);
  else if (!kind_.most || waiting_.size() < kind_.most)
    waiting_.push_back(notice);
}

void TickerStrip::start(const Ref<Node>& notice) {
  crossing_ = notice;
  const Rect box = add(notice, 0, 0)->box();
  // The box was measured with the notice at 0, so box.x is the distance from its position to its
  // left edge. A centred notice 100 wide has -50 there, and starts 50 beyond the right border,
  // just out of sight.
  notice->setPosition(width() - box.x, (kind_.y > 0 ? kind_.y : height() / 2) - box.middle().y);
  pause_ = kind_.pause;
  schedule(&TickerStrip::step);
}

void TickerStrip::step(float seconds) {
  if (pause_ > 0) return void(pause_ -= seconds);
  const Rect box = crossing_->box();
  // A notice 200 wide that crosses a strip of 640 in 6 seconds moves at 140 points per second.
  const float distance = seconds * (kind_.seconds > 0 ? (width() + box.width) / kind_.seconds : kind_.speed);
  crossing_->setX(crossing_->position().x - distance);
  if (box.x + box.width - distance > 0) return;
  // Keeps the notice alive after remove(), since repeatsLast may send it across again.
  const Ref<Node> left = std::move(crossing_);
  left->remove();
  if (!waiting_.empty()) {
    // start() gets a reference to the queue's front entry, so that entry may be removed only
    // afterwards.
    start(waiting_.front());
    waiting_.pop_front();
  } else if (kind_.repeatsLast) {
    start(left);
  } else {
    // Must come before onIdle(): a push() from there schedules step() again, and that has to last.
    unschedule(&TickerStrip::step);
    onIdle();
  }
}
