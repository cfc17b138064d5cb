#pragma once
#include "Scenes/Common/Pops/Pop.h"

// After the login of an account: names it for two seconds, and offers another one, or a guest to bind the account.
class TransitionPop : public Pop {
 public:
  static TransitionPop* show() { return Pop::show<TransitionPop>(); }
  bool init() override;
  void onEnter() override;
  bool backKey() override { return close(), true; }

 private:
  void updateLoginText();
  void closeBtnCallback();
  Label* line_ = nullptr;
  int count_ = 1;
};

// A guest has logged in while real names are asked for: the only way on is to bind the account.
class TouristBindPop : public Pop {
 public:
  static TouristBindPop* show() { return Pop::show<TouristBindPop>(); }
  bool init() override;

 private:
  void bindBtnCallback();
};
