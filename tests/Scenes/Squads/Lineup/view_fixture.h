/*
 * Pushes a view as a sub layer, going to the home screen first if no layer is current, and reaches
 * into its pitch. shownAt needs a card at the position, because it dereferences what cardAt
 * returns.
 */
#pragma once
#include "Scenes/Squads/Lineup/SquadView.h"
#include "tests/Scenes/Squads/Lineup/lineup_fixture.h"

// Lineups that can only be viewed, opened over the home screen.
class ViewWalk : public LineupWalk {
 protected:
  static constexpr int kSpecialPlayer = 10007915;

  template <class T>
  T* open(const Ref<T>& view) {
    if (!top()) showHome();
    LayerController::getInstance()->pushSubLayer(view);
    step(0.5f);
    return view.get();
  }
  static Layer* top() { return LayerController::getInstance()->getCurLayer(); }
  LineupView& shownPitch() { return *node<LineupView>("pitch"); }
  PlayerInstanceVo& shownAt(int position) { return shownPitch().cardAt(position)->item()->playerVo; }
};
