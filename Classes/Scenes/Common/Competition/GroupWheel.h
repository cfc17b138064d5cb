#pragma once
#include "Scenes/Common/Pages/MixedRowList.h"

// A wheel that shows three names. Half a second after the player has turned it, it stops at the nearest name and calls
// onChoose with its number, which counts from 1. GroupPicker contains one or more wheels; a single one can also be used
// alone:
//   wheel_ = panel->add(make<GroupWheel>(284.0f), -142, -66);
//   wheel_->onChoose = {this, &Page::groupChangeCb};
//   wheel_->setEntries({"A", "B", "C"}, group);
// With fewer than two names, onChoose is never called.
class GroupWheel : public MixedRowList {
 public:
  static constexpr float kRowHeight = 44;
  explicit GroupWheel(float width = 602);
  void onEnter() override;
  void setEntries(std::vector<std::string> names, int chosen);
  void choose(int group);  // does not call onChoose
  int chosen() const { return chosen_; }
  Call<int> onChoose;  // also called if the wheel stops at the same name as before

  // Returns the group at this scroll position (0 to 100). Returns 0 exactly between two groups, or if there are fewer
  // than two.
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
  bool idle_ = true;  // not touched since the wheel last stopped
};
