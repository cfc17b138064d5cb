#pragma once
#include "Model/Start/Login/RegisterModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

// Shown when the account is marked for deletion. The player can undo that and go on playing.
class AccountUndoLogoutPop : public Pop {
 public:
  static AccountUndoLogoutPop* show() { return Pop::show<AccountUndoLogoutPop>(); }
  bool init() override;

 private:
  void undoBtnCallback();
  void onAccountUndoLogoutCb(RegisterModel& model);
  Pending<RegisterModel> model_;
};
