#pragma once
#include <functional>

#include "Scenes/Common/Competition/GroupPicker.h"

inline constexpr Color kChosenColor{17, 247, 247};  // of a page's title, and of the chosen week or stage

// The groups of a stage, from 1. One without a title leaves the title line empty.
struct Groups {
  int count = 0;
  std::function<std::string(int)> name{}, title{};
};

// Base of the pages that show one group of a competition: a title line, which follows the picker at once, and the
// picker, which lies over whatever the page adds. Places are those of the window.
class GroupPage : public Widget {
 public:
  struct Frame {
    bool picker = true;
    Color titleColor = kChosenColor;
    float titleDepth = 85;  // below the top of the middle area
  };
  explicit GroupPage(const Frame& frame);
  void setGroups(Groups groups, int chosen);
  Call<int> onGroup;

 protected:
  static float top();  // of the middle area
  // Of a list that begins so far below top(): it grows in taller windows, and ends above the picker's toggle.
  float listHeight(float depth, float inShortestWindow) const;

 private:
  void showTitle(int group);
  void picked(int group);

  Groups groups_;
  TextView* title_;
  GroupPicker* picker_ = nullptr;
};
