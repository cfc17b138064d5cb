#pragma once
#include "Scenes/Cards/CardInfo/CardScreen.h"

class InfoPage;

// The card of a player of the clan lineup: one page, only to look at.
class ClanCardInfoLayer : public CardScreen {
 public:
  explicit ClanCardInfoLayer(const ConfigCardItem& card);
  void onEnter() override;

 private:
  void addPages() override;
  void notifyUpdateTili(int stamina);

  InfoPage* info_ = nullptr;
};
