#pragma once
#include "Data/Items/BadgeInfo.h"
#include "engine/ui/widgets.h"

// A slot for a badge in the honour hall: shows the badge, or a plus with the slot's number.
class BadgeHonourItem : public Widget {
 public:
  bool init() override;
  void setType(int number) { number_->setText(number); }
  void setData(const BadgeVo* badge);  // null: the slot is empty
  void clearData() { setData(nullptr); }
  Widget& plus() { return *plus_; }  // takes the taps on an empty slot

 private:
  ImageView *plus_ = nullptr, *board_ = nullptr, *badge_ = nullptr;
  TextView* number_ = nullptr;
};
