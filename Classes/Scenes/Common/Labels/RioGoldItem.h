#pragma once
#include "engine/ui/widgets.h"

// An icon, whose middle is the item's place, and a count behind it: "x5" or " 8/33".
//   stars_ = add(make<RioGoldItem>("lr_star1.png"), 20, y);
//   stars_->setNum(5);
class RioGoldItem : public Widget {
 public:
  explicit RioGoldItem(const std::string& icon, float fontSize = 20, float iconWidth = 30);  // width 0: as it is
  float itemWidth() const;

  void setNum(int count, bool animate = false);  // pulses when a count other than 0 changes
  void addNum(int delta, bool animate = false);
  void setNum2(int have, int all);

  // So many icons appear in a row around "source" and fly to "target"; both are places in the window.
  void playAnim(int count, Vec source, Vec target);

 private:
  void show(int count);
  void pulse();
  void updateNum() { show(pendingCount_); }

  Widget* container_;
  ImageView* icon_;
  TextView* label_;
  int shownCount_ = 0, pendingCount_ = 0;
};
