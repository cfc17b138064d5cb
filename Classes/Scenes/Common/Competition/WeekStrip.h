#pragma once
#include "engine/ui/scroll.h"

// The weeks of a schedule side by side, counting from 1. Their names are "week 1", "week 2" ...
class WeekStrip : public ImageView {
 public:
  WeekStrip(int weeks, const char* picture, float left = -284);
  void choose(int week);  // marks the week and scrolls to it, without calling onChoose
  Call<int> onChoose;

 private:
  void mark(int week);
  void tapped(Widget* tab);

  ListView* strip_;
  std::vector<TextView*> labels_;
};
