#pragma once
#include "engine/ui/widgets.h"

// An icon with a count on its right: "x5" or " 8/33". The node's position is the centre of the icon.
//   stars_ = add(make<RioGoldItem>("lr_star1.png"), 20, y);
//   stars_->setNum(5);
class RioGoldItem : public Widget {
 public:
  // With an "iconWidth" of 0, the icon has its picture's own width.
  explicit RioGoldItem(const std::string& icon, float fontSize = 20, float iconWidth = 30);
  float itemWidth() const;

  void setNum(int count, bool animate = false);  // "animate": pulses if a count other than 0 changes
  void addNum(int delta, bool animate = false);
  void setNum2(int have, int all);

  // Shows "count" icons in a row around "source", which then fly to "target". Both are positions in the window.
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
