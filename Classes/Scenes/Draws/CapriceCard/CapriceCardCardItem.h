#pragma once
#include "Control/TapItem.h"
#include "Data/Items/CapriciousCardInfo.h"

// A capricious card as a screen shows it.
struct CapriceCardConfigItem : BaseObject {
  FIELD(bool, Selected)  // in the collection
  FIELD(bool, Combine)   // not yet, but it can be combined now
  CapriciousCardMapVo card;
};

// The playing card: its face, or the back of one that is still missing.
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
