#pragma once
#include "Scenes/Common/Pops/Pop.h"

// The filing lines that the login screen shows small.
class IpcInfoPop : public Pop {
 public:
  static IpcInfoPop* show() { return Pop::show<IpcInfoPop>(); }
  bool init() override;
  void autoHide(float delay) { closeAfter(delay); }
};
