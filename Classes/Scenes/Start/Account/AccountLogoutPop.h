#pragma once
#include "Model/Start/Login/RegisterModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

// Lets the player mark his account for deletion. If it is marked when the pop closes, he is logged out.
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
