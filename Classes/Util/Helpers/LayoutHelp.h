#pragma once
#include "engine/base/object.h"
#include "engine/scene/geometry.h"

// The measures by which screens place their parts: the window, and the middle area between the bottom menu and the top
// bar.
class LayoutHelp : public Object {
 public:
  static LayoutHelp* getInstance();
  void init() { initLayout(); }

  void initLayout();            // measures the window again
  void setAuditFlag(int flag);  // 1: uses the layout for the store's review, without the top bar
  void setAndroidNotch();       // has to be called after a change of the offsets

  Size getWinSize() const { return winSize_; }
  float getWinWidth() const { return winSize_.width; }
  float getWinHeight() const { return winSize_.height; }

  Vec getMidCenterPoint() const { return midCenterPoint_; }
  Size getMidLayoutSize() const { return midLayoutSize_; }
  float getAfficheHeight() const { return afficheHeight_; }  // kept free for a bar of notices
  float getMidLayoutTop() const { return midLayoutTop_; }
  float getMidLayoutBottom() const { return midLayoutBottom_; }
  float getOffsetTop() const { return offsetTop_; }  // kept free for the screen's cut-out
  float getOffsetBottom() const { return offsetBottom_; }
  int getNotchFlag() const { return notchFlag_; }

  // Only tests call these. They do not update the other measures.
  void setMidCenterPoint(Vec centre) { midCenterPoint_ = centre; }
  void setMidLayoutSize(Size size) { midLayoutSize_ = size; }
  void setAfficheHeight(float height) { afficheHeight_ = height; }
  void setMidLayoutTop(float top) { midLayoutTop_ = top; }
  void setMidLayoutBottom(float bottom) { midLayoutBottom_ = bottom; }
  void setOffsetTop(float offset) { offsetTop_ = offset; }
  void setOffsetBottom(float offset) { offsetBottom_ = offset; }
  void setNotchFlag(int flag) { notchFlag_ = flag; }

  bool notchScreen = false;

 private:
  void placeMiddle(float height);

  Size winSize_, midLayoutSize_;
  Vec midCenterPoint_;
  float midLayoutTop_ = 0, midLayoutBottom_ = 0, offsetTop_ = 0, offsetBottom_ = 0, afficheHeight_ = 0;
  int notchFlag_ = 0;
};
