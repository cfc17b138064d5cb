#pragma once
#include "Data/Records/UserAccountInfo.h"
#include "Model/Start/Login/RegisterModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

class AccountListPage;
class LoginPage;
class RegisterPage;

// The game's own accounts: login, registration, binding a guest's account to a name, and the accounts of this phone.
class RegisterAndLoginPop : public Pop {
 public:
  static RegisterAndLoginPop* show() { return Pop::show<RegisterAndLoginPop>(); }
  RegisterAndLoginPop();
  ~RegisterAndLoginPop() override;
  bool init() override;
  void close() override;

  // ---- called by the pages
  void handLogin();
  void registBtnCallback();
  void onceRegistBtnCallback();
  void forgetBtnCallback();
  void findBtnCallback();
  void listBtnCallback();
  void backBtnCallback();
  void pickAccount(const UserAccountInfo& account);
  void deleteAccount(const Ref<UserAccountInfo>& account);

  // Creates a guest's account for this phone and logs in with it. This build has no button for it.
  void touristRegistBtnCallback();

 private:
  enum class Page { Login, Register, Forget, Find, Accounts };
  void turnTo(Page page);
  void loginPage();
  Ref<Node> helpPage(bool found);
  void logIn(const std::string& account, const std::string& password);
  void logInAsGuest(const std::string& account, const std::string& password);
  void tourLoginCallback();
  void onTouristRegCb(RegisterModel& model);
  void onAccRegCb(RegisterModel& model);
  void onRegisterCb(RegisterModel& model);
  void onTouristRegBindCb(RegisterModel& model);
  void saveAccount();
  void showRefusal(const RegisterModel& model);
  static bool bindsGuest();

  Page page_ = Page::Login;
  Ref<Node> shown_;
  Ref<LoginPage> login_;  // these pages are kept, together with the typed texts
  Ref<RegisterPage> register_;
  Ref<AccountListPage> accounts_;
  std::string account_, password_;  // sent with the open request
  // The next two fields are the account that is restored if no other logs in.
  int uidBefore_ = 0;
  std::string tokenBefore_;
  Pending<RegisterModel> request_;
};
