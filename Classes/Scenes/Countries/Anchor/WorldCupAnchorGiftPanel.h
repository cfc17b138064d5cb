#pragma once
#include "Model/Countries/Anchor/WorldCupAnchorRecords.h"
#include "engine/ui/widgets.h"

// Four gifts for the anchor: from what the club has, or for diamonds.
class WorldCupAnchorGiftPanel : public Widget {
 public:
  WorldCupAnchorGiftPanel();
  void updateInfo(const Dictionary<WorldCupAnchorGiftInfoVo>& gifts);
  void showAddScoreAnim(int score);  // over the last one given

  Call<int> onGift;

 private:
  static constexpr int kSlots = 4;
  void showAmount(int slot, const WorldCupAnchorGiftInfoVo& gift);
  void propImgTouchCb(Widget* button);
  void give(int slot, int giftId);
  void confirmed() { give(askedSlot_, askedGift_); }

  Button* buttons_[kSlots];
  Ref<Node> amounts_[kSlots];
  int givenSlot_ = -1, askedSlot_ = 0, askedGift_ = 0;  // the latter two wait for the player's yes
};

// The best bag that waits to be opened.
class WorldCupAnchorPackagePanel : public Widget {
 public:
  WorldCupAnchorPackagePanel();
  void onEnter() override;
  void updateInfo(int high, int middle, int normal);

  Call<> onOpen;

 private:
  void pkgTouchCb() { onOpen(); }
  ImageView* bag_;
  PictureTextView* count_;
};
