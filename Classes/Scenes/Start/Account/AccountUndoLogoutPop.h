#pragma once
#include "Model/Start/Login/RegisterModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

// The account is marked for deletion: the player can take that back, and play on.
class AccountUndoLogoutPop : public Pop {
 public:
  static AccountUndoLogoutPop* show() { return Pop::show<AccountUndoLogoutPop>(); }
  bool init() override;

 private:
  void undoBtnCallback();
  void onAccountUndoLogoutCb(RegisterModel& model);
  Pending<RegisterModel> model_;
};
