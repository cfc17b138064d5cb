#pragma once
#include "Scenes/Cards/CardInfo/CardScreen.h"

class InfoPage;

// The card screen for players of the best world cup: equipment and information.
class BwcCardInfoLayer : public CardScreen {
 public:
  explicit BwcCardInfoLayer(const ConfigCardItem& card);
  void onEnter() override;

 private:
  void addPages() override;
  void notifyUpdateTili(int stamina);

  InfoPage* info_ = nullptr;
};
