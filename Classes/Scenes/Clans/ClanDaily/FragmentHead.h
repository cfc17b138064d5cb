#pragma once
#include "Scenes/Common/Goods/GoodsItems.h"

// The fragment of a player; a tap shows his card.
class FragmentHead : public DebrisItem {
 public:
  explicit FragmentHead(const Ref<ConfigDebrisItem>& item);

 private:
  void showCardInfo();
  const int playerId_;
};
