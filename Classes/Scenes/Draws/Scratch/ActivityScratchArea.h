#pragma once
#include "engine/ui/widgets.h"

class DrawnPicture;
class TouchCover;

// A cover that the player rubs off a prize with a finger. When enough of it is gone, the rest dissolves, and
// "ScratchFinish" is posted.
//   area_ = ground->add(make<ActivityScratchArea>(), place);
//   area_->initPaint(ActivityScratchArea::Prize);  // for each card
class ActivityScratchArea : public Panel {
 public:
  enum Card { Blank = 0, Prize = 1 };  // what is under the cover; decides how much of the cover must be rubbed off

  ActivityScratchArea();
  void onEnter() override;
  void onExit() override;
  void initPaint(Card card);
  bool isCovered() const { return state_ == Covered; }

 private:
  enum State { Covered, Dissolving, Finished };
  void touchCallback(Widget*, TouchEvent event);
  void myUpdate();
  bool isClear() const;
  void callBack();
  void laterPostNotify();
  void initPaintAgagin();
  void updateLater() { initPaint(card_); }

  Card card_ = Blank;
  State state_ = Covered;
  Ref<Sprite> cover_;
  Ref<DrawNode> brush_;
  DrawnPicture* covering_ = nullptr;
  TouchCover* touchCover_;
};
