#pragma once
#include "Model/Grounds/Business/BusinessRecords.h"
#include "engine/ui/widgets.h"

// A cell on the square map. An award that waits glows below it.
class MapBlock : public PointWidget {
 public:
  static constexpr float kSide = 107;

  MapBlock();
  void setInfo(const BusinessInfoVo& info);
  ImageView& cell() const { return *cell_; }  // takes the touches

 private:
  void showAnima();
  void stopAnima();
  ImageView *light_, *cell_;
};
