#pragma once
#include "Scenes/Common/Competition/GroupWheel.h"

// A toggle above the back bar that opens a wheel of groups. It places itself.
//   picker_ = add(make<GroupPicker>());
//   picker_->onChoose = {this, &Page::groupChangeCb};
//   picker_->setEntries({"A", "B", "C"}, group);
// Two wheels side by side, here of tiers and of their groups; each tells onChoose what it settled on:
//   picker_ = add(make<GroupPicker>(PickerKind{.panel = "nation_bg12.png", .panelY = 143.5f, .wheels = 2}));
//   picker_->wheel(2).onChoose = {this, &Page::groupChangeCb};
//   picker_->wheel(2).setEntries(groups, group);
// The toggle is called "groups", the first wheel "group wheel", the next "group wheel 2".
struct PickerKind {
  const char* panel = "ls_main_panel2.png";
  float panelY = 163.5f, toggleY = 123;  // of their middles, above the window's lower margin
  size_t wheels = 1;
  float wheelY = -66;  // of their lower edges, from the panel's middle
};

class GroupPicker : public Widget {
 public:
  explicit GroupPicker(const PickerKind& kind = {});
  GroupWheel& wheel(size_t number) const { return *wheels_.at(number - 1); }

  // Of the first wheel.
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
