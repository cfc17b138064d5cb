#pragma once

// A screen whose page other screens can choose, even while it is not shown:
//   if (auto* lineup = dynamic_cast<TabScreen*>(LayerController::getInstance()->getMainLayerByTag(tab::kLineup)))
//     lineup->jumpToTag(1);
class TabScreen {
 public:
  virtual ~TabScreen() = default;
  virtual void jumpToTag(int tag) = 0;
};
