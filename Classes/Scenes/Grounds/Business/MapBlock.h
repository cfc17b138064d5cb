#pragma once
#include "Model/Grounds/Business/BusinessRecords.h"
#include "engine/ui/widgets.h"

// A cell on the square map. A light below it shows that its award can be claimed.
class MapBlock : public PointWidget {
 public:
  static constexpr float kSide = 107;

  MapBlock();
  void setInfo(const BusinessInfoVo& info);
  ImageView& cell() const { return *cell_; }  // the part that takes touches

 private:
  void showAnima();
  void stopAnima();
  ImageView *light_, *cell_;
};
