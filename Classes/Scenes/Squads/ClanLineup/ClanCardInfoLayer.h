#pragma once
#include "Scenes/Cards/CardInfo/CardScreen.h"

class InfoPage;

// The card screen for players of the clan lineup. Its only page shows information.
class ClanCardInfoLayer : public CardScreen {
 public:
  explicit ClanCardInfoLayer(const ConfigCardItem& card);
  void onEnter() override;

 private:
  void addPages() override;
  void notifyUpdateTili(int stamina);

  InfoPage* info_ = nullptr;
};
