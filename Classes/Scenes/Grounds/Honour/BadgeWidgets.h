#pragma once
#include "Data/Items/BadgeInfo.h"
#include "engine/ui/widgets.h"

// A place for a badge in the honour hall: a plus with its number, or the badge.
class BadgeHonourItem : public Widget {
 public:
  bool init() override;
  void setType(int number) { number_->setText(number); }
  void setData(const BadgeVo* badge);  // none: the place is free
  void clearData() { setData(nullptr); }
  Widget& plus() { return *plus_; }  // what a free place answers taps with

 private:
  ImageView *plus_ = nullptr, *board_ = nullptr, *badge_ = nullptr;
  TextView* number_ = nullptr;
};
