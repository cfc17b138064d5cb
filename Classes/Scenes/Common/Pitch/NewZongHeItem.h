#pragma once
#include "engine/ui/widgets.h"

struct HonorRoomVo;

// The ratings of the three lines, and on its other face what the club is worth. Its place is its middle.
class NewZongHeItem : public WidgetLayer {
 public:
  bool init() override;
  void onExit() override;

  void refreshZongHe(int front, int middle, int back);
  // The worth comes from the titles and a rating; 0: the team's own.
  void refreshValue(const HonorRoomVo& titles, int rating);
  static long long worth(const HonorRoomVo& titles, int rating);
  void refeshWorth(int value);
  void refeshWorthBack(int value);  // and turns to that face
  void setWoundState(bool shown);
  void setBtnState(bool enabled);
  void setNewBg();

 private:
  void btnEventCb();
  void refreshItem(bool animated);
  void embrace();  // the pictures at both ends of the number

  Widget *root_ = nullptr, *power_ = nullptr;
  PictureTextView* worth_ = nullptr;
  bool showsWorth_ = false;
};
