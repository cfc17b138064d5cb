#pragma once
#include "engine/ui/widgets.h"

struct HonorRoomVo;

// Shows the ratings of attack, midfield and defence; its other side shows the value of the club. The node's position is
// its centre.
class NewZongHeItem : public WidgetLayer {
 public:
  bool init() override;
  void onExit() override;

  void refreshZongHe(int front, int middle, int back);
  // Shows the club's value, which is computed from its titles and a rating. 0: the team's present rating.
  void refreshValue(const HonorRoomVo& titles, int rating);
  static long long worth(const HonorRoomVo& titles, int rating);
  void refeshWorth(int value);
  void refeshWorthBack(int value);  // also turns to the side with the value
  void setWoundState(bool shown);
  void setBtnState(bool enabled);
  void setNewBg();

 private:
  void btnEventCb();
  void refreshItem(bool animated);
  void embrace();  // places the pictures at both ends of the number

  Widget *root_ = nullptr, *power_ = nullptr;
  PictureTextView* worth_ = nullptr;
  bool showsWorth_ = false;
};
