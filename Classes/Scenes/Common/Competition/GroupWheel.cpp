#include "Scenes/Common/Competition/GroupWheel.h"

#include <cmath>

#include "Scenes/Common/Labels/Names.h"

namespace {

float percentOfGroup(int group, int count) { return static_cast<float>((group - 1) * 100.0 / (count - 1)); }

}  // namespace

GroupWheel::GroupWheel(float width) : MixedRowList({width, 3 * kRowHeight}) {
  setName("group wheel");
  setBounces(false);
  setFill({this, &GroupWheel::showRow});
  onScroll(this, &GroupWheel::scrolled);
}

void GroupWheel::onEnter() {
  MixedRowList::onEnter();
  choose(chosen_);
}

void GroupWheel::setEntries(std::vector<std::string> names, int chosen) {
  if (names == names_ && chosen == chosen_) return;  // does not disturb a player who is turning the wheel
  names_ = std::move(names);
  // There is an empty row at both ends, so that the first and the last name can reach the middle.
  setRows(names_.size() + 2, kRowHeight);
  choose(chosen);
}

void GroupWheel::choose(int group) {
  chosen_ = group;
  if (isDragging()) return;
  idle_ = true;
  unschedule(&GroupWheel::snap);
  turnToChosen(0);
}

void GroupWheel::turnToChosen(float seconds) {
  if (count() > 1 && chosen_ >= 1 && chosen_ <= count()) scrollTo(percentOfGroup(chosen_, count()), seconds, false);
}

int GroupWheel::groupAt(float percent, int count) {
  if (count < 2) return 0;
  for (int group = 1; group <= count; ++group)
    if (std::abs(percent - percentOfGroup(group, count)) < 50.0 / (count - 1)) return group;
  return 0;
}

void GroupWheel::showRow(Widget& row, size_t index) {
  if (index >= 1 && index <= names_.size())
    keepClear(row.add(make<TextView>(names_[index - 1], 16.0f, colors::black), width() / 2, kRowHeight / 2));
}

void GroupWheel::scrolled(ScrollView*, Event event) {
  if (event != Event::Scrolling) return;
  unschedule(&GroupWheel::snap);
  if (!idle_) schedule(&GroupWheel::snap, 0.5f);
}

// Called repeatedly until no finger holds the wheel.
void GroupWheel::snap() {
  if (isDragging()) return;
  unschedule(&GroupWheel::snap);
  const int group = groupAt(percent(), count());
  if (!group) return;
  idle_ = true;
  chosen_ = group;
  turnToChosen(0.2f);
  onChoose(group);
}
