/*
 * Small widgets that keep their own state and report taps through a handler, and a label that
 * blinks. Setting a state from code calls no handler; only a tap does.
 */
#include "Control/SmallControls.h"

#include "engine/scene/actions.h"
#include "engine/ui/layout.h"

namespace {

// The variable exists so that the lambda runs during static initialization and registers the name.
const bool checkBoxIsKnownToLayouts = [] {
  registerWidget("GmCheckBox", [] { return make<GmCheckBox>(); });
  return true;
}();

}  // namespace

bool GmCheckBox::init() {
  setTouchable(true);
  return true;
}

void GmCheckBox::setSelectedState(bool selected) {
  if (selected == selected_) return;
  selected_ = selected;
  setScale(selected ? 1.2f : 1);
}

void GmCheckBox::released(const Touch& touch, bool inside) {
  if (inside) {
    setSelectedState(!selected_);
    change_(this, selected_ ? CheckBox::Event::Selected : CheckBox::Event::Unselected);
  }
  ImageView::released(touch, inside);
}

void BlinkLabel::onEnter() {
  TextView::onEnter();
  run(act::forEver(act::blink(1.5f, 1)));
}

void BlinkLabel::onExit() {
  // Each onEnter() starts an endless blink, so the old one must end here or they would add up.
  stopActions();
  TextView::onExit();
}

GmSwitchButton::GmSwitchButton(std::string_view on, std::string_view off)
    : on_(add(GmControl::createButton(on, on, {this, &GmSwitchButton::flip}))),
      off_(add(GmControl::createButton(off, off, {this, &GmSwitchButton::flip}))) {
  // The switch takes its size from the "on" picture alone.
  setSize(on_->size());
  setButtonStatus(true);
}

void GmSwitchButton::setButtonStatus(bool on) {
  status_ = on;
  on_->setVisible(on);
  off_->setVisible(!on);
}

void GmSwitchButton::flip() {
  setButtonStatus(!status_);
  changed_(this);
}
