#pragma once
#include "Scenes/Common/Pages/MixedRowList.h"

// A wheel with three names in view. Half a second after the player has turned it, it settles on the nearest one and
// tells which; they count from 1. GroupPicker has one or several under its toggle; it also stands by itself:
//   wheel_ = panel->add(make<GroupWheel>(284.0f), -142, -66);
//   wheel_->onChoose = {this, &Page::groupChangeCb};
//   wheel_->setEntries({"A", "B", "C"}, group);
// With fewer than two names there is no choice, and it never tells.
class GroupWheel : public MixedRowList {
 public:
  static constexpr float kRowHeight = 44;
  explicit GroupWheel(float width = 602);
  void onEnter() override;
  void setEntries(std::vector<std::string> names, int chosen);
  void choose(int group);  // without telling onChoose
  int chosen() const { return chosen_; }
  Call<int> onChoose;  // also when it settles where it was

  // The group at so many percent of the wheel's way; 0 just between two, and where there is no choice.
  static int groupAt(float percent, int count);

 private:
  int count() const { return static_cast<int>(names_.size()); }
  void showRow(Widget& row, size_t index);
  void grabbed() override { idle_ = false; }
  void scrolled(ScrollView*, Event event);
  void snap();
  void turnToChosen(float seconds);

  std::vector<std::string> names_;
  int chosen_ = 0;
  bool idle_ = true;  // no touch since it last settled
};
