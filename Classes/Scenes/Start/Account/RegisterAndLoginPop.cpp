#include "Scenes/Start/Account/RegisterAndLoginPop.h"

#include "Base/ConfigInfo.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Start/Account/AccountPages.h"
#include "Scenes/Start/Login/TransitionPop.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Phone/SystemUtil.h"
#include "engine/base/settings.h"
#include "engine/base/text.h"

namespace {

ConfigInfo& config() { return *ConfigInfo::getInstance(); }

// Called when another account is used, so that it gets the pops that the old one has already seen.
void forgetPrompts() {
  config().setTouristStatus(0);
  config().setTouristPop(0);
  config().setRealNamePopStatus(0);
}

}  // namespace

RegisterAndLoginPop::RegisterAndLoginPop() = default;
RegisterAndLoginPop::~RegisterAndLoginPop() = default;

bool RegisterAndLoginPop::init() {
  constexpr int kShade = 100;
  if (!setUp({.board = "lg_bkg.png"})) return false;
  setOpacity(kShade);
  const Vec middle = board()->size().middle();
  addButton("lg_close.png", "lg_close.png", middle.x + 242, middle.y + 184, {this, &Pop::close});
  observe("TourLogin", &RegisterAndLoginPop::tourLoginCallback);
  if (config().getOfficialStatus() == 1 && bindsGuest())
    registBtnCallback();
  else
    loginPage();
  return true;
}

void RegisterAndLoginPop::close() {
  if (config().getUid() == 0 && uidBefore_ != 0) config().saveUidAndTokenToFile(uidBefore_, tokenBefore_);
  config().setHandTouristBind(0);
  Pop::close();
}

bool RegisterAndLoginPop::bindsGuest() {
  return config().getTouristStatus() == 1 && config().getHandTouristBind() == 1;
}

// ---- pages

void RegisterAndLoginPop::turnTo(Page page) {
  const Ref<Node> before = shown_;
  if (before) before->remove();
  page_ = page;
  switch (page) {
    case Page::Login:
      if (!login_) login_ = make<LoginPage>(this);
      shown_ = login_;
      break;
    case Page::Register:
      if (!register_) register_ = make<RegisterPage>(this);
      register_->setBinds(bindsGuest());
      shown_ = register_;
      break;
    case Page::Accounts:
      if (!accounts_) accounts_ = make<AccountListPage>(this);
      accounts_->refresh();
      shown_ = accounts_;
      break;
    default:
      shown_ = helpPage(page == Page::Find);
  }
  const bool covers = page == Page::Accounts;  // the list of accounts has a board of its own
  board()->setVisible(!covers);
  if (covers)
    add(shown_, size().middle());
  else
    board()->add(shown_, board()->size().middle());
}

// Clears the saved login, because the player is about to use another account. If he closes the pop without a new login,
// close() restores the old one.
void RegisterAndLoginPop::loginPage() {
  if (config().getUid() != 0) {
    uidBefore_ = config().getUid();
    tokenBefore_ = config().getToken();
  }
  config().saveUidAndTokenToFile(0, "");
  turnTo(Page::Login);
}

Ref<Node> RegisterAndLoginPop::helpPage(bool found) {
  struct HelpPage : AccountPage {
    HelpPage(RegisterAndLoginPop* pop, bool found) : AccountPage(*pop) {
      add(make<Sprite>("lg_find_title.png"), 0, 182);
      addButton("lg_back.png", "lg_back.png", {-242, 184}, pop, &RegisterAndLoginPop::backBtnCallback);
      if (found)
        add(make<Sprite>("lg_forget_text_new.png"));
      else
        addButton("lg_find1_1t.png", "lg_find1_2t.png", {}, pop, &RegisterAndLoginPop::findBtnCallback);
    }
  };
  return make<HelpPage>(this, found);
}

void RegisterAndLoginPop::registBtnCallback() { turnTo(Page::Register); }
void RegisterAndLoginPop::forgetBtnCallback() { turnTo(Page::Forget); }
void RegisterAndLoginPop::findBtnCallback() { turnTo(Page::Find); }
void RegisterAndLoginPop::listBtnCallback() { turnTo(Page::Accounts); }

void RegisterAndLoginPop::backBtnCallback() {
  if (page_ == Page::Find) return forgetBtnCallback();
  if (page_ == Page::Register && config().getHandTouristBind() == 1) {
    register_->clear();
    config().setHandTouristBind(0);
  }
  loginPage();
}

void RegisterAndLoginPop::pickAccount(const UserAccountInfo& account) {
  const Ref<UserAccountInfo> picked = make<UserAccountInfo>(account);
  if (login_ && login_->account->text() != picked->getName()) forgetPrompts();
  loginPage();
  login_->fill(*picked);
}

void RegisterAndLoginPop::deleteAccount(const Ref<UserAccountInfo>& account) {
  config().deleteAccountInfo(*account);
  if (accounts_) accounts_->refresh();
}

// ---- requests

void RegisterAndLoginPop::handLogin() {
  for (Label* refusal : {login_->accountHint, login_->passwordHint}) refusal->setText("");
  logIn(login_->account->code(), login_->password->text());
}

void RegisterAndLoginPop::logIn(const std::string& account, const std::string& password) {
  if (request_.waiting()) return;
  account_ = account;
  password_ = password;
  request_.send(this, &RegisterAndLoginPop::onAccRegCb, &RegisterModel::accLogin, account_, password_);
}

void RegisterAndLoginPop::touristRegistBtnCallback() {
  request_.ask(this, &RegisterAndLoginPop::onTouristRegCb, &RegisterModel::accTouristReg, config().getChannelId(),
               SystemUtil::getInstance()->getDeviceId());
}

void RegisterAndLoginPop::onTouristRegCb(RegisterModel& model) {
  logInAsGuest(model.getUsername(), model.getPassword());
}

// Called when the app has stored a guest's account for this phone in the settings.
void RegisterAndLoginPop::tourLoginCallback() {
  const auto noted = [device = SystemUtil::getInstance()->getDeviceId()](const char* key) {
    return settings::getText(formatted(key, config().getChannelId(), device));
  };
  logInAsGuest(noted("%d-%s-account"), noted("%d-%s-password"));
}

void RegisterAndLoginPop::logInAsGuest(const std::string& account, const std::string& password) {
  if (request_.waiting()) return;
  account_ = account;
  password_ = password;
  if (page_ == Page::Login) {
    UserAccountInfo guest;
    guest.setName(account);
    guest.setPassword(password);
    login_->fill(guest);
    login_->setRemembers();
  }
  saveAccount();
  config().saveTouristStatusToFile(1);
  config().setHandTouristBind(0);
  logIn(account, password);
}

void RegisterAndLoginPop::onceRegistBtnCallback() {
  if (request_.waiting() || !register_->check()) return;
  account_ = register_->account->code();
  password_ = register_->password->text();
  if (config().getOfficialStatus() == 1 && bindsGuest())
    request_.send(this, &RegisterAndLoginPop::onTouristRegBindCb, &RegisterModel::accTouristBind, account_, password_,
                  SystemUtil::getInstance()->getDeviceId());
  else
    request_.send(this, &RegisterAndLoginPop::onRegisterCb, &RegisterModel::accReg, account_, password_,
                  config().getChannelId());
}

void RegisterAndLoginPop::onRegisterCb(RegisterModel& model) {
  if (model.getCode() == code::kSuccess) forgetPrompts();
  onAccRegCb(model);
}

void RegisterAndLoginPop::onAccRegCb(RegisterModel& model) {
  if (model.getCode() != code::kSuccess) return showRefusal(model);
  uidBefore_ = 0;
  config().saveUidAndTokenToFile(model.getUid(), model.getToken());
  config().saveTouristStatusToFile(model.getTouristStatus());
  if (login_) config().saveAutoLoginStatusToFile(login_->logsInAlone());
  saveAccount();
  close();
  if (config().getRealNameOpen() == 1 && config().getTouristStatus() == 1)
    TouristBindPop::show();
  else
    TransitionPop::show();
}

void RegisterAndLoginPop::onTouristRegBindCb(RegisterModel& model) {
  if (model.getCode() != code::kSuccess) return showRefusal(model);
  constexpr int kGrace = 2 * 24 * 3600;  // seconds
  UserAccountInfo guest;
  guest.setName(config().getAccount());
  config().deleteAccountInfo(guest);
  config().saveTouristStatusToFile(0);
  config().setRealNameDayTime(0);
  config().setRealNameTotlteTime(0);
  config().setRealNameEndTime(SchedulerUtil::getInstance()->serverTime + kGrace);
  saveAccount();
  close();
  TransitionPop::show();
}

void RegisterAndLoginPop::saveAccount() {
  config().saveAccountToFile(account_);
  config().savePasswordToFile(ConfigInfo::encodeData(password_));
  auto account = make<UserAccountInfo>();
  account->setName(account_);
  if (!login_ || login_->remembers()) account->setPassword(password_);
  config().addAccountInfo(account);
}

// Errors about the account or the password appear below their fields. Errors about the name of a new account also
// appear as a toast. The codes are those of the account service.
void RegisterAndLoginPop::showRefusal(const RegisterModel& model) {
  const int code = model.getCode();
  const std::string& why = model.getMsg();
  if (page_ == Page::Login) {
    if (code == 4002) return login_->accountHint->setText(why);
    if (code == 4003) return login_->passwordHint->setText(why);
  } else if (page_ == Page::Register) {
    if (code == 4022) return register_->showRefusal(register_->passwordHint, why);
    if (code == 4023 || code == 4004) register_->showRefusal(register_->accountHint, why);
  }
  CommonTip::show(why);
}
