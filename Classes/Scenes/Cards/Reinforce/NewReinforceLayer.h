#pragma once
#include "Scenes/Common/Pages/TabHost.h"

// The training of one player: level, star and sublimation as pages side by side, or promotion alone.
//   pushSubLayer(make<NewReinforceLayer>(NewReinforceLayer::kEvolve, player.getId()));
class NewReinforceLayer : public TabHost {
 public:
  static constexpr int kLevelUp = 0, kEvolve = 1, kPromote = 4, kSublime = 5;

  // If the club's level has not unlocked the tab yet, the first tab is shown, without the player.
  explicit NewReinforceLayer(int tab = kLevelUp, long long playerId = 0) : firstTab_(tab), handedOver_(playerId) {}
  bool init() override;
  void onEnter() override;

 private:
  template <class Page>
  Maker trainingPage();
  void entered(int tag) override;
  void selectNewPlayer(long long id) { selectedUid_ = id; }
  void keepPage() { keepsPage_ = true; }
  void notificationCallback(int lesson);

  int firstTab_;
  long long handedOver_;       // the constructor's player, until he is shown
  long long selectedUid_ = 0;  // the player last shown on any page; the next page shows him too
  bool keepsPage_ = false;
};
