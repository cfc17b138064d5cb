#pragma once
#include "Model/Start/Login/ChannelLoginModels.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

// Binds the store channel's account to one of the game's own accounts, which becomes the saved login.
class AccountBindPop : public Pop {
 public:
  static AccountBindPop* show() { return Pop::show<AccountBindPop>(); }
  bool init() override;

 private:
  void bind();
  void leave();
  void certifyCb(TongbuLoginModel& model);
  EditBox *mail_ = nullptr, *password_ = nullptr;
  Pending<TongbuLoginModel> model_;
};

// Asks for the name of an account.
class BindEmailPop : public Pop {
 public:
  static BindEmailPop* show() { return Pop::show<BindEmailPop>(); }
  bool init() override;
  const std::string& account() const { return account_; }

 private:
  void confirm();
  EditBox* box_ = nullptr;
  std::string account_;
};

class AccountBindSuccessPop : public Pop {
 public:
  static AccountBindSuccessPop* show(int status);  // 1: the account was new
  explicit AccountBindSuccessPop(int status) : status_(status) {}
  bool init() override;

 private:
  int status_;
};
