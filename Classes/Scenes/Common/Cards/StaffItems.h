#pragma once
#include "Data/Records/DisplayRecords.h"
#include "Scenes/Common/Cards/LargeItem.h"

// The heads of coaches and clerks; a mark says how far they are from their next star.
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

class CoachSmallItem : public StaffSmallItem<ConfigCoachItem> {
 public:
  void setConfigData(const Ref<ConfigCoachItem>& item, bool showLevel);  // else the count of cards
  FIELD(bool, Lineup)

 private:
  void addStarMark();
};

class CoachBigItem : public LargeItem<ConfigCoachItem> {
 public:
  void setConfigData(const Ref<ConfigCoachItem>& item);
};

class ClerkSmallItem : public StaffSmallItem<ConfigClerkItem> {
 public:
  void setConfigData(const Ref<ConfigClerkItem>& item, bool showUpgrade, bool hideCount);
  void showClerkNum();  // the cards held, in the upper right corner
};

class ClerkBigItem : public LargeItem<ConfigClerkItem> {
 public:
  void setConfigData(const Ref<ConfigClerkItem>& item);
};
