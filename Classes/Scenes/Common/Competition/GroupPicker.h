#pragma once
#include "Scenes/Common/Competition/GroupWheel.h"

// The look of a GroupPicker: a toggle above the back bar that opens a wheel with groups. The picker sets its own
// position.
//   picker_ = add(make<GroupPicker>());
//   picker_->onChoose = {this, &Page::groupChangeCb};
//   picker_->setEntries({"A", "B", "C"}, group);
// There can be two wheels side by side, for example for tiers and their groups. Each has its own onChoose:
//   picker_ = add(make<GroupPicker>(PickerKind{.panel = "nation_bg12.png", .panelY = 143.5f, .wheels = 2}));
//   picker_->wheel(2).onChoose = {this, &Page::groupChangeCb};
//   picker_->wheel(2).setEntries(groups, group);
// The name of the toggle is "groups", those of the wheels are "group wheel" and "group wheel 2".
struct PickerKind {
  const char* panel = "ls_main_panel2.png";
  float panelY = 163.5f, toggleY = 123;  // height of their centres above the window's lower margin
  size_t wheels = 1;
  float wheelY = -66;  // lower edge of the wheels, from the panel's centre
};

// Lets the player choose a group. The comment of PickerKind has examples.
class GroupPicker : public Widget {
 public:
  explicit GroupPicker(const PickerKind& kind = {});
  GroupWheel& wheel(size_t number) const { return *wheels_.at(number - 1); }

  // These belong to the first wheel.
  void setEntries(std::vector<std::string> names, int chosen) { wheel(1).setEntries(std::move(names), chosen); }
  void choose(int group) { wheel(1).choose(group); }
  int chosen() const { return wheel(1).chosen(); }
  Call<int> onChoose;

 private:
  void toggled();
  void touched(Widget* wheel, TouchEvent event);
  void settled(int group) { onChoose(group); }

  Vec togglePlace_;
  ImageView* panel_;
  std::vector<GroupWheel*> wheels_;
  CheckBox* toggle_;
};
