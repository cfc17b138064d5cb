#pragma once
#include "Scenes/Common/Pops/Pop.h"

// The user agreement and the privacy terms. A player who declines can't play.
class NewUserProtoPop : public Pop {
 public:
  static NewUserProtoPop* show() { return Pop::show<NewUserProtoPop>(); }
  bool init() override;
  bool backKey() override;  // closes only if the terms were accepted before

 private:
  void onLink(Widget* link);
  void onConfirm();
  void onCancel();
};
