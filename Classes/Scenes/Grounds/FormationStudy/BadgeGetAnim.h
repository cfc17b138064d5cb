#pragma once
#include "Data/Records/GoodsExVo.h"
#include "engine/ui/widgets.h"

struct MovementEvent;

// Presents a badge with its name. After the animation, a tap above or below the badge closes it.
class BadgeGetAnim : public WidgetLayer {
 public:
  static void show(const GoodsExVo& badge);  // adds it to the running scene

  explicit BadgeGetAnim(const GoodsExVo& badge);
  ~BadgeGetAnim() override;
  bool init() override;
  bool backKey() override { return blankTouchCallback(), true; }

 private:
  void showEnd(const MovementEvent& event);
  void blankTouchCallback();

  Ref<GoodsExVo> badge_;
  bool finished_ = false;
};
