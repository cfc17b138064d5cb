/*
 * Keeps a number between 0 and a limit that is asked for anew at each change. Taps go through
 * step() and typed text through editBoxChanged(); both end in take(), which clamps, shows and
 * reports the number. The class stores the number only as the label's text, so show() sets where
 * the next tap starts.
 */
#include "Scenes/Home/Help/HelpCounter.h"

#include <algorithm>

#include "Scenes/Home/Help/HelpTexts.h"

HelpCounter* HelpCounter::on(Widget& row, int touchPriority, Limits limits, Changed changed) {
  HelpCounter* counter = row.addNode(make<HelpCounter>(row, touchPriority, std::move(limits), std::move(changed)));
  row.get("sub")->onTap(counter, &HelpCounter::decrease);
  row.get("add")->onTap(counter, &HelpCounter::increase);
  return counter;
}

HelpCounter::HelpCounter(Widget& row, int touchPriority, Limits limits, Changed changed)
    : limits_(std::move(limits)),
      changed_(std::move(changed)),
      label_(row.get<TextView>("lab")),
      box_(add(make<EditBox>(Size{72, 40}, "EMPTY.png"))) {
  box_->setName("count");
  box_->setFont(24, colors::white);
  box_->setMode(EditBox::Mode::Number);
  box_->setTouchPriority(touchPriority);
  box_->setDelegate(this);
}

void HelpCounter::step(int by) {
  const std::optional<Limit> limit = limits_();
  if (!limit) return;
  const long long wanted = toLong(label_->text()) + by;
  if (wanted < 0)
    helpToast(limit->tooFew);
  else if (wanted > limit->most)
    helpToast(limit->tooMany);
  // Runs after a message too: at 5 of 5, a tap on "add" shows tooMany, and the callback gets 5
  // again.
  take(wanted, *limit);
}

void HelpCounter::take(long long wanted, const Limit& limit) {
  // A negative limit counts as 0, since std::clamp needs a lower bound that doesn't exceed the
  // upper one.
  const int count = static_cast<int>(std::clamp<long long>(wanted, 0, std::max(limit.most, 0)));
  show(count);
  changed_(count);
}

// While the player types, the box is outside the window, and the label shows the number.
void HelpCounter::editBoxBegan(EditBox*) {
  constexpr float kOutOfSight = 2000;
  box_->setText(label_->text());
  box_->setX(kOutOfSight);
}

void HelpCounter::editBoxChanged(EditBox*, const std::string&) {
  if (const std::optional<Limit> limit = limits_()) take(box_->number().value_or(0), *limit);
}

void HelpCounter::editBoxReturned(EditBox*) {
  // Takes the final text before the box is emptied, since editBoxChanged() reads the box and not
  // its argument.
  editBoxChanged(box_, box_->text());
  box_->setText("");
  box_->setX(0);
}
