#pragma once
#include "Scenes/Common/Goods/AwardPop.h"

// Shows prizes under a title. A tap on a prize shows its description. Without a screen, the pop is added to the running
// scene.
class ItemPopNode : public AwardPop {
 public:
  static ItemPopNode* show(const std::string& title, const GoodsList& goods, Node* screen = nullptr) {
    return overScreen(screen, make<ItemPopNode>(title, goods));
  }
  ItemPopNode(const std::string& title, const GoodsList& goods) : AwardPop(goods, "  " + title, Closed) {
    describesGoods_ = true;
  }
};
