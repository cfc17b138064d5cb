// Passwords and sessions stay between the player, the protected store and the servers.
#include <filesystem>

#include "Base/ConfigInfo.h"
#include "Scenes/Start/Account/AccountBindPop.h"
#include "Scenes/Start/Account/RegisterAndLoginPop.h"
#include "Scenes/Start/Login/LoginScene.h"
#include "Scenes/Start/Login/LogoScene.h"
#include "engine/base/files.h"
#include "engine/base/settings.h"
#include "tests/Scenes/Start/Login/road.h"

namespace {

// Adds to Road a search for a secret in all the places where it must not turn up: the log, the
// screen and the files that the game has written.
class Secrets : public Road {
 protected:
  void expectHidden(const std::string& secret, Here here = Here::current()) {
    const testing::ScopedTrace trace(here.file, here.line, secret);
    // Also looks for what encodeData() makes of the secret, so a secret that is logged or saved in
    // encoded form fails the test too.
    for (const std::string& form : {secret, ConfigInfo::encodeData(secret)}) {
      EXPECT_FALSE(logged(form));
      EXPECT_FALSE(shows(form));
      // The iterator also yields folders. An entry that gives no text counts as empty instead of
      // ending the test.
      for (const auto& file : std::filesystem::recursive_directory_iterator(files::writableDirectory()))
        EXPECT_EQ(files::readPath(file.path()).value_or("").find(form), std::string::npos) << file.path();
    }
  }
  // The session is put into the JSON as it is, so it must not contain quotes or backslashes.
  void answerAccount(const std::string& request, const std::string& session) {
    net().answer(request, R"({"code":200,"msg":"","data":{"uid":77,"token":")" + session + "\"}}");
  }
};

TEST_F(Secrets, PasswordsAndSessionsAreSentButNeitherShownLoggedNorSaved) {
  toLogin();
  answerAccount("login", "hidden-session");
  RegisterAndLoginPop::show();
  type("InputEmail", "gu@example.cn");
  type("inputPassword", "hidden-word");
  // Checked before the login is sent, when the password exists only in the input field, so that
  // the field itself must not display it.
  expectHidden("hidden-word");
  tap("lg_login_1t");
  step(0.2f);
  // The hidden password still has to reach the server unchanged. Without this check, a login that
  // sends nothing would pass as well.
  EXPECT_EQ(net().last("login")["password"], "hidden-word");
  EXPECT_EQ(ConfigInfo::getInstance()->getToken(), "hidden-session");
  step(3);
  enter();
  expectHome();
  EXPECT_EQ(net().last("1001")["token"], "hidden-session");
  for (const char* secret : {"hidden-word", "hidden-session"}) expectHidden(secret);
  program().toBackground();  // saves the settings
  for (const char* secret : {"hidden-word", "hidden-session"}) expectHidden(secret);
}

TEST_F(Secrets, SecretsOfABoundAccountStayHiddenToo) {
  toLogin();
  net().answer("snsInfobindOfficial",
               R"({"code":200,"msg":"","data":{"bindingUid":78,"bindingToken":"hidden-session","status":1}})");
  AccountBindPop::show();
  type("InputEmail", "gu@example.cn");
  type("inputPassword", "hidden-word");
  tap("btn");
  expectHidden("hidden-word");
  step(0.2f);
  EXPECT_EQ(posted("successAccountBind"), 1);
  // The pop closes after a successful binding, and this closing must not be reported as a
  // cancellation. The test of the close button below covers the opposite case.
  EXPECT_EQ(posted("cancelAccountBind"), 0);
  EXPECT_EQ(net().last("snsInfobindOfficial")["pwd"], "hidden-word");
  EXPECT_EQ(ConfigInfo::getInstance()->getToken(), "hidden-session");
  EXPECT_FALSE(has("InputEmail"));
  for (const char* secret : {"hidden-word", "hidden-session"}) expectHidden(secret);
}

TEST_F(Secrets, TheDevicesIdIsNotLogged) {
  toLogin();
  change("1001", R"("step":2)");
  phone().answer("getDeviceId", {});
  enter();
  step(0.2f);
  // The phone names its id only now, after the login, so request 1273 can carry it only from here
  // on.
  phone().say("getDeviceId", "phone-7");
  step(0.2f);
  EXPECT_EQ(sent("1273", "id"), "phone-7");
  EXPECT_FALSE(logged("phone-7"));
}

TEST_F(Secrets, CancellingTheBindingOfAnAccountIsReported) {
  toLogin();
  AccountBindPop::show();
  tap("img_close");
  EXPECT_EQ(posted("cancelAccountBind"), 1);
  EXPECT_FALSE(has("InputEmail"));
}

TEST_F(Secrets, TheAdvertisingServiceGetsNoSession) {
  // A session is stored first, so the empty token in the request shows that it was left out and
  // not merely that there was none.
  ConfigInfo::getInstance()->saveUidAndTokenToFile(77, "hidden-session");
  show(make<LogoScene>())->addDevInfo(4, "phone-7");
  const Json::Value click = net().last("addata/addata/click");
  EXPECT_EQ(click["imei"], "phone-7");
  EXPECT_EQ(click["token"], "");
}

// ---- the login screen of builds with accounts of their own

TEST_F(Secrets, TheLastAccountLogsInAutomatically) {
  toLogin();
  auto account = make<UserAccountInfo>();
  account->setName("gu@example.cn");
  account->setPassword("hidden-word");
  // The account is first added to the list and then saved by name as the last one used.
  // autoLogin() below depends on both, since this test types neither a name nor a password.
  ConfigInfo::getInstance()->addAccountInfo(account);
  ConfigInfo::getInstance()->saveAccountToFile(account->getName());
  answerAccount("login", "hidden-session");
  const Ref<Scene> scene = LoginScene::scene(LoginScene::OwnAccounts);
  stage::run(scene);
  step();
  tap("denglu001_1t");
  EXPECT_GT(settings::getInt("serverId"), 0) << "the newest one is kept";
  auto* screen = as<LoginScene>(scene->children().front().get());
  // Stops the test here if the scene's first child is not a LoginScene, because autoLogin() is
  // called through this pointer.
  ASSERT_TRUE(screen);
  screen->autoLogin();
  step(0.2f);
  EXPECT_EQ(net().last("login")["password"], "hidden-word");
  EXPECT_EQ(ConfigInfo::getInstance()->getUid(), 77);
  EXPECT_TRUE(shows("gu@example.cn"));
  expectHidden("hidden-word");
}

TEST_F(Secrets, ThePopForBindingAnAccountReturnsTheTypedName) {
  // The Ref keeps the pop alive after the button has closed it, so that the typed name can still
  // be read.
  const Ref<BindEmailPop> pop(show(make<BindEmailPop>()));
  type("account", "gu");
  tap("quding001_1t");
  EXPECT_EQ(pop->account(), "gu");
  EXPECT_FALSE(has("account"));
}

}  // namespace
