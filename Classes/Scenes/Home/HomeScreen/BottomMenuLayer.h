#pragma once
#include "Base/Page.h"
#include "Scenes/Clans/Clan/ClanEntry.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "engine/ui/controls.h"

// The main tabs at the foot of the home screen. The menu also handles "bottommenu", the notification by which any
// screen switches to a main tab, even while the menu is off stage.
class BottomMenuLayer : public Layer, public WayOut {
 public:
  BottomMenuLayer() = default;
  explicit BottomMenuLayer(const Control::Handler& chosen) : chosen_(chosen) {}
  // Creates a menu whose tabs call "chosen" instead of switching the main tab.
  static Ref<BottomMenuLayer> createWithTarget(const Control::Handler& chosen) { return make<BottomMenuLayer>(chosen); }
  bool init() override;
  void onEnter() override;
  void setBkgType(int skin);
  void updateClanBtn();  // greys the clans' button below the level that opens the clans

 private:
  class Tab;
  struct Entry;
  Tab* item(int tag) const;
  void addEntry(const Entry& entry);
  void goTo(int tab);  // handles the notification "bottommenu"
  void select(int tag);
  void menuCallback(Control* chosen) { chooseTab(chosen->tag()); }
  void chooseTab(int tag);
  void cupCallback();
  void stadiumCallback() { clan_->open(); }
  void updateTip();

  Ref<ClanEntry> clan_ = make<ClanEntry>();
  Control::Handler chosen_{this, &BottomMenuLayer::menuCallback};
  ControlButton* clanButton_ = nullptr;
  Sprite* panel_ = nullptr;
  Node* menu_ = nullptr;
  TipItem *recruitTip_ = nullptr, *careerTip_ = nullptr, *matchTip_ = nullptr, *cupTip_ = nullptr,
          *lineupTip_ = nullptr;
  int lastSelectTag_ = 1, bkgType_ = 0;
};
