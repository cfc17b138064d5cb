#pragma once
#include "Model/Start/Login/RegisterModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

// Asks for the account to be deleted. Leaving it with a marked account leads back to the login.
class AccountLogoutPop : public Pop {
 public:
  bool init() override;
  void close() override;

 private:
  void showPage();
  void confirmBtnCallback();
  void onAccountLogoutCb();

  Widget* root_ = nullptr;
  Pending<RegisterModel> request_;
};
