#pragma once
#include "Control/GmControl.h"
#include "Data/Names/Currency.h"
#include "Data/Records/MallGoodsVo.h"
#include "Scenes/Common/Labels/GoodsTimer.h"
#include "Scenes/Common/Shop/ShopKind.h"

// A row with one entry of a shop, and the parts that it can have. Its buttons and a package's icon have the entry as
// their user object.
class ShopRow : public Sprite {
 public:
  static constexpr float kHeight = 121;
  explicit ShopRow(const Ref<MallGoodsVo>& goods);
  const MallGoodsVo& goods() const { return *goods_; }

  // If "packageTapped" is set, it is called by a tap on a package.
  void addIcon(const char* origin, const Call<Node*>& packageTapped = {}, bool touchable = true);
  void addPrice(const TextKey& text, float priceX);
  // Shows the price beside its currency. If "discounted" is true, the price is crossed out, and the reduced one follows
  // after "gap".
  void addCoinPrice(Currency coin, Vec place, bool discounted, float gap = 10);
  void addLimit(bool byType, Vec place = {320, 40});  // does nothing if there is no limit
  void addLimit(const TextKey& text, Vec place = {320, 40});
  void addDiscountBadge();
  void addHotBadge();  // does nothing if the entry is not marked as hot
  void addTimer(GoodsTimer::Mode mode, const Call<GoodsTimer*>& end = {});
  // Call it after adding the price. The button is disabled if the goods are sold out.
  ControlButton* addBuyButton(const Tap& tap);
  void addResetButton(const Tap& tap);

 private:
  void addBadge(const char* picture);
  ControlButton* addButton(const Ref<ControlButton>& button, const char* name);
  Ref<MallGoodsVo> goods_;
  Node* diamonds_ = nullptr;  // the price, if it is in diamonds
};
