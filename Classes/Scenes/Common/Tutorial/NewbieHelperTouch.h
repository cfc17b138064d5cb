#pragma once
#include "Scenes/Common/Tutorial/NewbieHelperClick.h"

class LineupView;

// Teaches to drag a player on the pitch: a hand shows the way, and only the pitch gets the touches. It goes when he is
// where he should be, or when there is nobody to drag any more.
class NewbieHelperTouch : public GuideOverlay {
 public:
  // From the first place on the bench to a position of the eleven. The view outlives the lesson.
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
