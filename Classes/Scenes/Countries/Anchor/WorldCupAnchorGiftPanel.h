#pragma once
#include "Model/Countries/Anchor/WorldCupAnchorRecords.h"
#include "engine/ui/widgets.h"

// Four gifts for the anchor, given from the club's own items or for diamonds.
class WorldCupAnchorGiftPanel : public Widget {
 public:
  WorldCupAnchorGiftPanel();
  void updateInfo(const Dictionary<WorldCupAnchorGiftInfoVo>& gifts);
  void showAddScoreAnim(int score);  // rises from the gift that was given last

  Call<int> onGift;

 private:
  static constexpr int kSlots = 4;
  void showAmount(int slot, const WorldCupAnchorGiftInfoVo& gift);
  void propImgTouchCb(Widget* button);
  void give(int slot, int giftId);
  void confirmed() { give(chosenSlot_, chosenGift_); }

  Button* buttons_[kSlots];
  Ref<Node> amounts_[kSlots];
  // chosenSlot_ and chosenGift_ belong to a gift that the player has to confirm
  int givenSlot_ = -1, chosenSlot_ = 0, chosenGift_ = 0;
};

// Shows the best of the bags that can be opened.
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
