#pragma once
#include "Control/GmControl.h"
#include "Data/Names/Currency.h"
#include "Data/Records/MallGoodsVo.h"
#include "Scenes/Common/Labels/GoodsTimer.h"
#include "Scenes/Common/Shop/ShopKind.h"

// The board of one entry of a shop, and the pieces that can stand on it. Its buttons and a package's icon carry the
// entry as their user object.
class ShopRow : public Sprite {
 public:
  static constexpr float kHeight = 121;
  explicit ShopRow(const Ref<MallGoodsVo>& goods);
  const MallGoodsVo& goods() const { return *goods_; }

  // With a handler, the tap on a package goes there.
  void addIcon(const char* origin, const Call<Node*>& packageTapped = {}, bool touchable = true);
  void addPrice(const TextKey& text, float priceX);
  // The price beside its currency; when "discounted" it is struck out, and the lower one follows after the gap.
  void addCoinPrice(Currency coin, Vec place, bool discounted, float gap = 10);
  void addLimit(bool byType, Vec place = {320, 40});  // nothing without a limit
  void addLimit(const TextKey& text, Vec place = {320, 40});
  void addDiscountBadge();
  void addHotBadge();  // nothing for an entry that is not hot
  void addTimer(GoodsTimer::Mode mode, const Call<GoodsTimer*>& end = {});
  ControlButton* addBuyButton(const Tap& tap);  // after the price; disabled when sold out
  void addResetButton(const Tap& tap);

 private:
  void addBadge(const char* picture);
  ControlButton* addButton(const Ref<ControlButton>& button, const char* name);
  Ref<MallGoodsVo> goods_;
  Node* diamonds_ = nullptr;  // the price, when it is in diamonds
};
