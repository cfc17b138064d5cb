/*
 * Declares a common base that keeps the tabs and the first choice from construction until init(),
 * and three screens that only supply them.
 */
#pragma once
#include "Scenes/Common/Pages/TabHost.h"

// The screens behind the dressing room's first three buttons.
class CardTabs : public TabHost {
 public:
  // Callers pass these as the tab to open first.
  enum { kOwned = 0, kFragments = 1 };
  bool init() override;

 protected:
  CardTabs(std::vector<Tab> tabs, int first) : tabs_(std::move(tabs)), first_(first) {}

 private:
  std::vector<Tab> tabs_;
  int first_;
};

struct CardPlayerLayer : CardTabs {
  explicit CardPlayerLayer(int tab = kOwned);
};
struct CardEquipLayer : CardTabs {
  explicit CardEquipLayer(int tab = kOwned);
};
struct CardSkinLayer : CardTabs {
  CardSkinLayer();
};
