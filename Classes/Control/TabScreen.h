#pragma once

// A screen with pages that others can lead to, once it is open:
//   if (auto* store = dynamic_cast<TabScreen*>(LayerController::getInstance()->getCurSubLayer()))
//   store->jumpToTag(1001);
class TabScreen {
 public:
  virtual ~TabScreen() = default;
  virtual void jumpToTag(int tag) = 0;
};
