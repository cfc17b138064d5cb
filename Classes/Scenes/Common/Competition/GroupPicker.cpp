/*
 * Opens and closes a panel of wheels with a toggle. The first wheel reports through settled() to
 * the picker's own onChoose, while other wheels report only through theirs. While one wheel is
 * touched, the others are locked.
 */
#include "Scenes/Common/Competition/GroupPicker.h"

#include "Util/Helpers/LayoutHelp.h"
#include "engine/base/text.h"
#include "engine/scene/actions.h"

namespace {

constexpr float kToggleRise = 130, kPickerSeconds = 0.2f;

}  // namespace

GroupPicker::GroupPicker(const PickerKind& kind) {
  constexpr float kSingle = 602, kOfSeveral = 284;
  const float foot = LayoutHelp::getInstance()->getOffsetBottom();
  panel_ = add(make<ImageView>(kind.panel), 320, foot + kind.panelY);
  panel_->setVisible(false);
  const float width = kind.wheels > 1 ? kOfSeveral : kSingle;
  // Centres the wheels as a block: two of 284 start at -284 and 0, a single one of 602 at -301.
  const Vec first{width * static_cast<float>(kind.wheels) / -2, kind.wheelY};
  for (size_t number = 1; number <= kind.wheels; ++number) {
    auto* wheel = panel_->add(make<GroupWheel>(width), first + Vec{width * static_cast<float>(number - 1), 0});
    wheel->onTouch(this, &GroupPicker::touched);
    if (number > 1) wheel->setName(formatted("group wheel %d", number));
    wheels_.push_back(wheel);
  }
  // Needs at least one wheel, because wheel() throws for a number that does not exist.
  wheel(1).onChoose = {this, &GroupPicker::settled};

  togglePlace_ = {320, foot + kind.toggleY};
  toggle_ = add(make<CheckBox>(), togglePlace_);
  constexpr const char *kClosed = "ls_main_chakan_1t.png", *kOpen = "ls_main_chakan_2t.png";
  toggle_->load(kClosed, kClosed, kOpen, kOpen, kOpen);
  toggle_->setName("groups");
  toggle_->onChange(this, &GroupPicker::toggled);
}

void GroupPicker::toggled() {
  const bool opens = toggle_->isSelected();
  // Stopping the old actions lets a quick second tap cancel a panel that is still waiting to
  // appear. The target is computed from togglePlace_, not from the current position, so
  // interrupted moves do not add up.
  toggle_->stopActions();
  toggle_->run(act::moveTo(kPickerSeconds, togglePlace_ + Vec{0, opens ? kToggleRise : 0}));
  panel_->stopActions();
  panel_->setVisible(false);
  if (opens) panel_->run(act::sequence({act::delay(kPickerSeconds), act::show()}));
}

// Only one wheel can be turned at a time.
void GroupPicker::touched(Widget* wheel, TouchEvent event) {
  if (event == TouchEvent::Moved) return;
  for (GroupWheel* other : wheels_)
    if (other != wheel) other->setTouchable(event != TouchEvent::Began);
}
