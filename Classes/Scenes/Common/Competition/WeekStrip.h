#pragma once
#include "engine/ui/scroll.h"

// The weeks of a schedule side by side on their panel, from 1. They are called "week 1", "week 2" ...
class WeekStrip : public ImageView {
 public:
  WeekStrip(int weeks, const char* picture, float left = -284);
  void choose(int week);  // and brings it into view, without telling onChoose
  Call<int> onChoose;

 private:
  void mark(int week);
  void tapped(Widget* tab);

  ListView* strip_;
  std::vector<TextView*> labels_;
};
