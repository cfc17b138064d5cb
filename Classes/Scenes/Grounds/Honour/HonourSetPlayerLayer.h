/*
 * Declares the list page on which the home player is picked, as overrides of the general player
 * list plus one request of its own.
 */
#pragma once
#include "Control/Doors.h"
#include "Model/Grounds/Honour/HonourModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/PlayerPickList.h"

// Chooses, among starters and substitutes, the player whom the honour hall shows.
class HonourSetPlayerLayer : public PlayerPickList {
 public:
  explicit HonourSetPlayerLayer(long long homePlayer) : homePlayerId_(homePlayer) {}
  bool init() override;
  void onEnter() override;

 private:
  bool fetch() override { return false; }
  Score scoreOf(const Card& player, bool ticked) const override;
  void showRow(Widget& row, const Pick& pick) override;
  void showInfo(const Pick& pick) override { openScreen("NewCardInfoLayer", itemOf(pick)); }
  void chosen(const Ids& ids) override;
  void onSetHomePlayerCb();
  void updatePlayerInfo();

  // Set in the constructor and not changed later; chosen compares with it to save a request that
  // would change nothing.
  long long homePlayerId_;
  Pending<HonourModel> request_;
};
