#pragma once
#include "Scenes/Cards/CardInfo/CardDoors.h"
#include "Scenes/Common/Pages/TabHost.h"

// Level and star of one honour player, in two tabs.
class HorReinforceLayer : public TabHost {
 public:
  enum Page { kLevel, kStar };
  explicit HorReinforceLayer(const PlayerWish& wish = {}) : wish_(wish) {}
  bool init() override;
  void onEnter() override;
  void leftItemCb(Object* sender) override;

 private:
  template <class Panel>
  Maker growthPage();
  void entered(int tag) override;
  void setIsNeedUpdateCard(int needed) { showsChosen_ = needed == 1; }
  void selectNewPlayer(long long id) { wish_.id = id; }

  PlayerWish wish_;
  int enteredTab_ = kNoTab;
  bool showsChosen_ = true;  // the tab that is entered shows the player who was chosen on the other tab
};
