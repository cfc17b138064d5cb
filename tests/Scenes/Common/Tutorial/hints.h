#pragma once
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "tests/driver/game_test.h"

// Helpers for tests that follow the hints of the tutorial.
namespace hints {

inline bool isOnControl(GameTest& game, Vec place) {
  return std::ranges::any_of(game.tappable(), [&](Node* control) {
    constexpr float kLargest = 500;  // above that it is a screen that swallows touches
    return control->height() < kLargest && seen::area(*control).contains(place);
  });
}

// Returns where the tutorial's hand points.
inline Vec pointed(GameTest& game, const std::string& when) {
  EXPECT_EQ(game.find("here").size(), 1u) << "one hand at a time, at " << when;
  const Vec place = NewbieHelper::middleOf(*game.node("here"));
  EXPECT_TRUE(isOnControl(game, place)) << "the hand points at nothing at " << when;
  return place;
}

// Leaves one screen after the other until the home screen is open, where the next lesson may begin.
inline void goHome(GameTest& game) {
  const auto isHome = [&] { return game.canTap("career001") || game.has("speech") || game.has("here"); };
  constexpr int kLongestMatch = 150;
  for (int seconds = 0; seconds < kLongestMatch && !isHome(); ++seconds) {
    for (const char* way : {"tiaoguo000", "jieshu000", "result jieshu000", "cancel", "close"})
      if (game.canTap(way)) game.press(way);
    game.back();
    game.step(1);
  }
  EXPECT_TRUE(isHome()) << "the player cannot get home from " << testing::PrintToString(game.texts());
}

}  // namespace hints
