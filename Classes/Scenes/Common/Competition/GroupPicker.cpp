#include "Scenes/Common/Competition/GroupPicker.h"

#include <cmath>

#include "Util/Helpers/LayoutHelp.h"
#include "engine/scene/actions.h"

namespace {

constexpr Size kWheelRow{602, 44};
constexpr float kToggleRise = 130, kPickerSeconds = 0.2f, kSnapAfter = 0.5f;

float percentOfGroup(int group, int count) { return static_cast<float>((group - 1) * 100.0 / (count - 1)); }

}  // namespace

GroupPicker::GroupPicker() {
  const float foot = LayoutHelp::getInstance()->getOffsetBottom();
  panel_ = add(make<ImageView>("ls_main_panel2.png"), 320, foot + 163.5f);
  panel_->setVisible(false);
  const Size view{kWheelRow.width, 3 * kWheelRow.height};
  wheel_ = panel_->add(make<MixedRowList>(view, MixedRowList::Fill(this, &GroupPicker::showRow)), view.middle() * -1);
  wheel_->setName("group wheel");
  wheel_->setBounces(false);
  wheel_->onTouch(this, &GroupPicker::touched);
  wheel_->onScroll(this, &GroupPicker::scrolled);

  togglePlace_ = {320, foot + 123};
  toggle_ = add(make<CheckBox>(), togglePlace_);
  constexpr const char *kClosed = "ls_main_chakan_1t.png", *kOpen = "ls_main_chakan_2t.png";
  toggle_->load(kClosed, kClosed, kOpen, kOpen, kOpen);
  toggle_->setName("groups");
  toggle_->onChange(this, &GroupPicker::toggled);
}

void GroupPicker::onEnter() {
  Widget::onEnter();
  choose(chosen_);
}

void GroupPicker::setEntries(std::vector<std::string> names, int chosen) {
  names_ = std::move(names);
  wheel_->setRows(names_.size() + 2, kWheelRow.height);  // a blank row lets the first and the last reach the middle
  choose(chosen);
}

void GroupPicker::choose(int group) {
  chosen_ = group;
  if (wheel_->isDragging()) return;
  idle_ = true;
  unschedule(&GroupPicker::snap);
  turnToChosen(0);
}

void GroupPicker::turnToChosen(float seconds) {
  if (count() > 1 && chosen_ >= 1 && chosen_ <= count())
    wheel_->scrollTo(percentOfGroup(chosen_, count()), seconds, false);
}

int GroupPicker::groupAt(float percent, int count) {
  if (count < 2) return 0;
  for (int group = 1; group <= count; ++group)
    if (std::abs(percent - percentOfGroup(group, count)) < 50.0 / (count - 1)) return group;
  return 0;
}

void GroupPicker::showRow(Widget& row, size_t index) {
  if (index >= 1 && index <= names_.size())
    row.add(make<TextView>(names_[index - 1], 16.0f, colors::black), kWheelRow.middle());
}

void GroupPicker::toggled() {
  const bool opens = toggle_->isSelected();
  toggle_->stopActions();
  toggle_->run(act::moveTo(kPickerSeconds, togglePlace_ + Vec{0, opens ? kToggleRise : 0}));
  panel_->stopActions();
  panel_->setVisible(false);
  if (opens) panel_->run(act::sequence({act::delay(kPickerSeconds), act::show()}));
}

void GroupPicker::touched(Widget*, TouchEvent event) {
  if (event == TouchEvent::Began) idle_ = false;
}

void GroupPicker::scrolled(ScrollView*, ScrollView::Event event) {
  if (event != ScrollView::Event::Scrolling) return;
  unschedule(&GroupPicker::snap);
  if (!idle_) schedule(&GroupPicker::snap, kSnapAfter);
}

// It comes again for as long as a finger holds the wheel.
void GroupPicker::snap() {
  if (wheel_->isDragging()) return;
  unschedule(&GroupPicker::snap);
  const int group = groupAt(wheel_->percent(), count());
  if (!group) return;
  idle_ = true;
  chosen_ = group;
  turnToChosen(kPickerSeconds);
  onChoose(group);
}
