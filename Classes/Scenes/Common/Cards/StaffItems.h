#pragma once
#include "Scenes/Common/Cards/DisplayRecords.h"
#include "Scenes/Common/Cards/LargeItem.h"

// Base of the small squares of coaches and clerks. A mark in their upper left corner shows the progress towards the
// next star.
template <class R>
class StaffSmallItem : public RecordItem<R> {
 public:
  StaffSmallItem() : RecordItem<R>("headbkg.png", {.refusesHidden = true}) {}
  void setGrayEnabled(bool shown) {
    if (Sprite* mask = this->part(kGrey)) mask->setVisible(shown);
  }

 protected:
  enum Part { kLight = 11, kPicture, kGrey = 14 };
  void putStarMark(const char* picture, int have = -1, int need = 0) {
    Sprite* mark = this->putAt(make<Sprite>(picture), {23, this->height() - 15});
    if (have < 0) return;
    auto share = make<Label>(std::to_string(have) + "/" + std::to_string(need), 14.0f, colors::red);
    share->setAnchor(0.5f, 0.5f);
    share->setRotation(-43);
    mark->add(share, 23, 25);
  }
};

// The small square of a coach.
class CoachSmallItem : public StaffSmallItem<ConfigCoachItem> {
 public:
  // If "showLevel" is false, shows the number of cards instead.
  void setConfigData(const Ref<ConfigCoachItem>& item, bool showLevel);
  FIELD(bool, Lineup)

 private:
  void addStarMark();
};

// The large card of a coach.
class CoachBigItem : public LargeItem<ConfigCoachItem> {
 public:
  void setConfigData(const Ref<ConfigCoachItem>& item);
};

// The small square of a clerk.
class ClerkSmallItem : public StaffSmallItem<ConfigClerkItem> {
 public:
  void setConfigData(const Ref<ConfigClerkItem>& item, bool showUpgrade, bool hideCount);
  void showClerkNum();  // shows the number of cards in the upper right corner
};

// The large card of a clerk.
class ClerkBigItem : public LargeItem<ConfigClerkItem> {
 public:
  void setConfigData(const Ref<ConfigClerkItem>& item);
};
