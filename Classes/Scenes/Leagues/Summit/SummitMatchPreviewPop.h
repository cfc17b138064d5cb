#pragma once
#include "Scenes/Common/Competition/Fixture.h"
#include "Scenes/Common/Competition/MatchPreviewPop.h"

// The preview of a summit fixture, with the title of its level and each club's server.
class SummitMatchPreviewPop : public MatchPreviewPop {
 public:
  static SummitMatchPreviewPop* show(const MatchPreViewVo& preview, const Fixture& fixture);

 private:
  void setConfigData(const MatchPreViewVo& preview, const Fixture& fixture);
};
