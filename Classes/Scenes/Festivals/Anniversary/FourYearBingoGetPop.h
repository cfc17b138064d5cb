#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Where the bingo's tickets come from, with the ways there.
class FourYearBingoGetPop : public Pop {
 public:
  static FourYearBingoGetPop* show() { return Pop::show<FourYearBingoGetPop>(); }
  bool init() override;

 private:
  void goBtnCallback(Widget* button);
};
