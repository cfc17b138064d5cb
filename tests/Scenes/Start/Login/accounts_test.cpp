// The pop of the game's own accounts, with the pops that follow it.
#include "Base/ConfigInfo.h"
#include "Scenes/Start/Account/RegisterAndLoginPop.h"
#include "Util/Phone/SystemUtil.h"
#include "engine/base/settings.h"
#include "engine/base/text.h"
#include "tests/Scenes/Start/Login/road.h"

namespace {

ConfigInfo& config() { return *ConfigInfo::getInstance(); }

// Puts an account into the phone's list without a login. The one added last counts as the latest
// and fills the pop's input field.
void remember(const std::string& name, const std::string& password) {
  auto account = make<UserAccountInfo>();
  account->setName(name);
  account->setPassword(password);
  config().addAccountInfo(account);
}

class Accounts : public Road {
 protected:
  RegisterAndLoginPop* open(const std::vector<std::string>& remembered = {}) {
    toLogin();
    // The names have to be stored before the pop is shown, because it takes its first name from
    // them. They all share one password.
    for (const std::string& name : remembered) remember(name, "secret7");
    RegisterAndLoginPop* pop = RegisterAndLoginPop::show();
    step(0.1f);
    return pop;
  }
};

TEST_F(Accounts, AnAccountIsRegisteredAndRemembered) {
  open();
  tap("lg_regist_1t");
  step(0.1f);
  picture("login-register.png");
  // With empty fields this gives a message and sends nothing.
  tap("confirm");
  EXPECT_TRUE(shows("请输入账号"));
  EXPECT_EQ(net().count("register"), 0);
  type("RegisterEmail", "north_star");
  type("RegisterPassword", "secret7");
  type("RegisterPassword2", "secret7");
  tap("confirm");
  step(0.2f);
  EXPECT_EQ(net().last("register")["email"], "north_star");
  EXPECT_FALSE(has("confirm"));
  EXPECT_TRUE(shows("north_star，欢迎回到球场"));
  EXPECT_EQ(config().getLatestAccountInfo()->getName(), "north_star");
  EXPECT_GT(config().getUid(), 0);
  // The greeting goes away by itself after about two seconds.
  step(2.1f);
  EXPECT_FALSE(shows("欢迎回到球场"));
}

TEST_F(Accounts, ARefusalIsShownAndKeepsWhatWasTyped) {
  open();
  tap("lg_regist_1t");
  type("RegisterEmail", "north_star");
  type("RegisterPassword", "secret7");
  type("RegisterPassword2", "secret7");
  // The request itself succeeds, but its code is a refusal. The pop has to show the server's
  // message and stay open, and the typed name must outlast going back and forth.
  net().answer("register", R"({"code":4022,"msg":"密码太简单","data":{}})");
  tap("confirm");
  step(0.2f);
  EXPECT_TRUE(shows("密码太简单"));
  EXPECT_TRUE(has("confirm"));
  tap("lg_back");
  tap("lg_regist_1t");
  EXPECT_EQ(text("RegisterEmail"), "north_star") << "the typed text stays";
}

TEST_F(Accounts, AccountsOfThisPhoneCanBePickedAndDeleted) {
  // One account more than the list keeps, so the oldest drops out.
  open({"first_fan", "second_fan", "third_fan", "fourth_fan", "fifth_fan", "sixth_fan"});
  EXPECT_EQ(text("InputEmail"), "sixth_fan");
  tap("lg_xl_btn");
  step(0.1f);
  picture("login-saved-accounts.png");
  EXPECT_FALSE(has("account first_fan")) << "only five are kept";
  tap("delete third_fan");
  tap("ok");
  step(0.1f);
  EXPECT_FALSE(has("account third_fan"));
  // Picking an account only fills the field. The login that follows sends it and makes it the
  // latest.
  tap("account fourth_fan");
  EXPECT_EQ(text("InputEmail"), "fourth_fan");
  tap("lg_login_1t");
  step(0.2f);
  EXPECT_EQ(net().last("login")["email"], "fourth_fan");
  EXPECT_EQ(config().getLatestAccountInfo()->getName(), "fourth_fan");
}

TEST_F(Accounts, ClosingTheAccountPopKeepsTheFormerAccount) {
  open();
  // Opening the pop clears the uid in favour of the account to come. Closing it without a login
  // has to bring the former account back, or enter() would not reach the home screen.
  const int uid = config().getUid();
  EXPECT_EQ(uid, 0) << "another one is to come";
  tap("lg_close");
  enter();
  expectHome();
}

TEST_F(Accounts, ALoginResponseWithoutAUserDoesNotLogTheFormerAccountIn) {
  open({"second_fan"});
  // A successful code without a user in the data. The uid must stay 0, so that entering the game
  // does not log in with the former account.
  net().answer("login", R"({"code":200,"msg":"","data":{}})");
  tap("lg_login_1t");
  step(3);
  EXPECT_EQ(config().getUid(), 0);
  enter();
  EXPECT_EQ(logins(), 0);
}

TEST_F(Accounts, OneTapCreatesAGuestAccount) {
  RegisterAndLoginPop* pop = open();
  // The callback is called directly instead of through a button. It makes up a name, logs in with
  // it and closes the pop.
  pop->touristRegistBtnCallback();
  step(0.3f);
  const std::string name = config().getLatestAccountInfo()->getName();
  EXPECT_FALSE(name.empty());
  EXPECT_EQ(net().last("login")["email"], name);
  EXPECT_FALSE(has("lg_login_1t"));
}

TEST_F(Accounts, TheAppCanLogInAGuest) {
  config();
  open();
  const std::string device = SystemUtil::getInstance()->getDeviceId();
  // A guest's name and password are stored per channel and device, so the keys have to be built
  // from both before the notification makes the pop read them.
  settings::setText(formatted("%d-%s-account", config().getChannelId(), device), "guest_77");
  settings::setText(formatted("%d-%s-password", config().getChannelId(), device), "secret7");
  notifications::post("TourLogin");
  step(0.2f);
  EXPECT_EQ(net().last("login")["email"], "guest_77");
  // The password must not turn up in the log.
  EXPECT_FALSE(logged("secret7"));
}

TEST_F(Accounts, HelpForALostPasswordIsTwoTapsAway) {
  open();
  tap("lg_forget");
  tap("lg_find1_1t");
  step(0.1f);
  picture("login-password-help.png");
  // The help lies two layers deep, and each tap goes back by one.
  tap("lg_back");
  tap("lg_back");
  EXPECT_TRUE(has("lg_login_1t"));
}

}  // namespace
