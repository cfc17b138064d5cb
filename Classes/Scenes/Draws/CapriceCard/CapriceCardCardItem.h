#pragma once
#include "Control/TapItem.h"
#include "Data/Items/CapriciousCardInfo.h"

// A capricious card with its state on a screen.
struct CapriceCardConfigItem : BaseObject {
  FIELD(bool, Selected)  // whether the card is in the collection
  FIELD(bool, Combine)   // whether the card is still missing, but can be combined now
  CapriciousCardMapVo card;
};

// The picture of a capricious card: its face, or its back while it is missing in the collection.
class CapriceCardCardItem : public TapItem {
 public:
  CapriceCardCardItem();
  explicit CapriceCardCardItem(const Ref<CapriceCardConfigItem>& item) : CapriceCardCardItem() { setConfigData(item); }
  void setConfigData(const Ref<CapriceCardConfigItem>& item);
  CapriceCardConfigItem* item() const { return item_.get(); }

  bool touchBegan(const Touch& touch) override;
  void touchMoved(const Touch& touch) override;
  void touchEnded(const Touch& touch) override;
  void touchCancelled(const Touch& touch) override;

 private:
  enum Back { Plain = 1, Released = 2, Pressed = 3 };
  void showBack(Back back);
  void addFace();
  void addSigns(float inset);

  Sprite* ground_;
  Ref<CapriceCardConfigItem> item_;
};
