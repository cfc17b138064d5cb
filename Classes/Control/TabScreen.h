#pragma once

// A screen with pages that others can lead to, once it is open:
//   if (auto* lineup = dynamic_cast<TabScreen*>(LayerController::getInstance()->getMainLayerByTag(tab::kLineup)))
//     lineup->jumpToTag(1);
class TabScreen {
 public:
  virtual ~TabScreen() = default;
  virtual void jumpToTag(int tag) = 0;
};
