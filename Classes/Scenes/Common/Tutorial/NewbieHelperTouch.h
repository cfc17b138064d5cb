#pragma once
#include "Scenes/Common/Tutorial/NewbieHelperClick.h"

class LineupView;

// Teaches how to drag a player's card on the pitch: a hand shows the movement, and only the pitch gets touches. Closes
// when the card is at its new position, or if there is no card to drag.
class NewbieHelperTouch : public GuideOverlay {
 public:
  // The card has to be dragged from the first place on the bench to "toPosition" in the lineup. "view" must outlive the
  // lesson.
  static void show(int toPosition, LineupView* view);
  NewbieHelperTouch(Vec from, Vec to, int toPosition, LineupView* view);

  Vec from() const { return from_; }
  Vec to() const { return to_; }

  bool touchBegan(const Touch& touch) override;
  void touchMoved(const Touch& touch) override;
  void touchEnded(const Touch& touch) override;
  void touchCancelled(const Touch& touch) override;

 private:
  void leave();
  void touchEndCb();
  Vec from_, to_;
  int toPosition_;
  LineupView* view_;
};
