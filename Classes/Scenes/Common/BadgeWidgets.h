#pragma once
#include "Data/BadgeInfo.h"
#include "engine/ui/widgets.h"

// A place for a badge in the honour hall: a plus with its number, or the badge.
class BadgeHonourItem : public Widget {
 public:
  bool init() override;
  void setType(int number) { number_->setText(number); }
  void setData(const BadgeVo* badge);  // none: the place is free
  void clearData() { setData(nullptr); }

 private:
  ImageView *plus_ = nullptr, *board_ = nullptr, *badge_ = nullptr;
  TextView* number_ = nullptr;
};

// A badge in the list; its box says whether it has a place.
class BadgeHonourCell : public Panel {
 public:
  BadgeHonourCell() : Panel(640, 122) {}
  bool init() override;
  void setData(const BadgeListlVo& badge);
  int getId() const { return id_; }
  bool isSelected() const { return selected_; }
  void onChoose(const Call<BadgeHonourCell*>& call) { chosen_ = call; }

 private:
  void checkBoxEvent() { chosen_(this); }
  ImageView *badge_ = nullptr, *place_ = nullptr, *check_ = nullptr;
  TextView *name_ = nullptr, *about_ = nullptr, *missing_ = nullptr;
  int id_ = 0;
  bool selected_ = false;
  Call<BadgeHonourCell*> chosen_;
};
