#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Shown for two seconds after the login of an account. It has the account's name and a button to change the account,
// or, for a guest, to bind it.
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

// Shown after a guest's login while real names are required. The player can only go on by binding the account.
class TouristBindPop : public Pop {
 public:
  static TouristBindPop* show() { return Pop::show<TouristBindPop>(); }
  bool init() override;

 private:
  void bindBtnCallback();
};
