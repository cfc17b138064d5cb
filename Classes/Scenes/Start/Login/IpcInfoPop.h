#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Enlarges the legal registration lines of the login screen.
class IpcInfoPop : public Pop {
 public:
  static IpcInfoPop* show() { return Pop::show<IpcInfoPop>(); }
  bool init() override;
  void autoHide(float delay) { closeAfter(delay); }
};
