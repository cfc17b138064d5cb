#pragma once
#include "Control/TapItem.h"
#include "Scenes/Common/Cards/DisplayRecords.h"
#include "engine/draw/label.h"

// A player's large card, plain or with a skin.
class CardItem : public TapItem {
 public:
  CardItem();
  void setConfigData(const Ref<ConfigCardItem>& item, bool useZonghe2 = false);  // null clears the card
  void clearData() { setConfigData({}); }
  bool getEmpty() const { return empty_; }
  ConfigCardItem* item() const { return item_.get(); }
  void updateZonghe(int rating);
  void setCountryIcon(int countryId);  // shows a flag instead of the club's badge; below 1: no flag
  void setGrayEnabled(bool grey);
  void setOpacity(int opacity) override;  // of a dark layer over the card
  void setBackground(const std::string& picture) { board_->load(picture); }

 private:
  struct Look;
  static const Look kPlain, kSkinned;
  const PlayerInstanceVo& player() const { return item_->playerVo; }
  void build(const Look& look, const std::string& back, const std::string& frame, const std::string& art);
  void addStars(const Look& look);
  template <class T>
  T* put(const Ref<T>& mark, Vec place, float scale = 1);

  Sprite *board_, *mask_, *frame_ = nullptr, *badge_ = nullptr;
  BitmapLabel* rating_ = nullptr;
  Ref<ConfigCardItem> item_;
  bool empty_ = true;
};
