#pragma once
#include "Data/Records/GoodsExVo.h"
#include "engine/ui/widgets.h"

struct MovementEvent;

// Presents a badge with its name. When the animation is over, a tap above or below it closes it.
class BadgeGetAnim : public WidgetLayer {
 public:
  static void show(const GoodsExVo& badge);  // over the running scene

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
