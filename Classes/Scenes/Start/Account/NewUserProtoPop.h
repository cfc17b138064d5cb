#pragma once
#include "Scenes/Common/Pops/Pop.h"

// The user agreement and the privacy terms: whoever declines cannot play.
class NewUserProtoPop : public Pop {
 public:
  static NewUserProtoPop* show() { return Pop::show<NewUserProtoPop>(); }
  bool init() override;
  bool backKey() override;  // only the button declines

 private:
  void onLink(Widget* link);
  void onConfirm();
  void onCancel();
};
