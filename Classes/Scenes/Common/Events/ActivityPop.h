#pragma once
#include "Scenes/Common/Pops/CsCommonPop.h"

// Shows a picture of rules by its tag, from 100 to 125; any touch closes it. For other tags the screen only gets dark
// for a second.
class ActivityPop : public CsImagePop {
 public:
  static constexpr int kNewPlayerLetter = 114;

  static ActivityPop* show(int tag) { return Pop::show<ActivityPop>(tag); }
  explicit ActivityPop(int tag);
  bool init() override;

 private:
  int pictureTag_;
};
