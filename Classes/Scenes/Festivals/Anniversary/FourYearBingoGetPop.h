#pragma once
#include "Scenes/Common/Pops/Pop.h"

// The sources of the bingo's tickets, each with a button that leads there.
class FourYearBingoGetPop : public Pop {
 public:
  static FourYearBingoGetPop* show() { return Pop::show<FourYearBingoGetPop>(); }
  bool init() override;

 private:
  void goBtnCallback(Widget* button);
};
