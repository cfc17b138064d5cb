#pragma once
#include "tests/driver/game_test.h"

// Taps twice at the same place, half a second apart, like a player who does not look at what the first tap has changed.
inline void tapHastily(GameTest& game, const std::string& what, GameTest::Here here = GameTest::Here::current()) {
  const Node* const node = game.node(what, 1, here);
  if (!node) return;
  const Vec place = seen::area(*node).middle();
  game.tap(what, 1, here);
  game.step(0.5f);
  game.tapAt(place);
  game.step(1);
}
