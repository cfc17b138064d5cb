#pragma once
#include "Scenes/Common/Pages/MixedRowList.h"

// A toggle above the back bar that opens a wheel of three rows. Half a second after the player has turned it, the wheel
// settles on the nearest group and tells which; groups count from 1. It places itself.
//   picker_ = add(make<GroupPicker>());
//   picker_->onChoose = {this, &Page::groupChangeCb};
//   picker_->setEntries({"A", "B", "C"}, group);
// The toggle is called "groups", the wheel "group wheel".
class GroupPicker : public Widget {
 public:
  GroupPicker();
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
  void toggled();
  void touched(Widget*, TouchEvent event);
  void scrolled(ScrollView*, ScrollView::Event event);
  void snap();
  void turnToChosen(float seconds);

  std::vector<std::string> names_;
  int chosen_ = 0;
  bool idle_ = true;  // no touch since it last settled
  Vec togglePlace_;
  ImageView* panel_;
  MixedRowList* wheel_;
  CheckBox* toggle_;
};
