#pragma once
#include <functional>

#include "Scenes/Common/Competition/GroupPicker.h"

inline constexpr Color kChosenColor{17, 247, 247};  // of a page's title, and of the chosen week or stage

// The groups of a stage, which count from 1. Without "title", the title line stays empty.
struct Groups {
  int count = 0;
  std::function<std::string(int)> name{}, title{};
};

// Base of pages that show one group of a competition. They have a title line, and a picker for the group, which is
// drawn over the page's content. All positions are window coordinates.
class GroupPage : public Widget {
 public:
  struct Frame {
    bool picker = true;
    Color titleColor = kChosenColor;
    float titleDepth = 85;  // distance from the top of the middle area
  };
  explicit GroupPage(const Frame& frame);
  void setGroups(Groups groups, int chosen);
  Call<int> onGroup;

 protected:
  static float top();  // upper edge of the middle area
  // Returns the height of a list that begins "depth" below top(). It grows in taller windows, and ends above the
  // picker's toggle.
  float listHeight(float depth, float inShortestWindow) const;

 private:
  void showTitle(int group);
  void picked(int group);

  Groups groups_;
  TextView* title_;
  GroupPicker* picker_ = nullptr;
};
