#pragma once
#include "Scenes/Common/Goods/AwardPop.h"

// A look at prizes under a title; a tap on them tells what they are. Over a screen, or over the running scene.
class ItemPopNode : public AwardPop {
 public:
  static ItemPopNode* show(const std::string& title, const GoodsList& goods, Node* screen = nullptr) {
    return overScreen(screen, make<ItemPopNode>(title, goods));
  }
  ItemPopNode(const std::string& title, const GoodsList& goods) : AwardPop(goods, "  " + title, Closed) {
    tellsGoods_ = true;
  }
};
