/*
 * Checks what the desktop program answers in place of a phone: the text of a toast, a device id
 * that stays the same, the time, the network status and the messages of a login. Ear records what
 * it hears in order, and the messages are pushed by hand, so the test decides when they arrive.
 */
#include "host/desktop/desktophost.h"

#include <gtest/gtest.h>

#include "Base/UiHooks.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/App.h"
#include "Util/Phone/IpcUtil.h"
#include "engine/base/notifications.h"
#include "engine/base/settings.h"

namespace {

struct Ear : Object {
  std::vector<std::string> heard;
  void onMessage(Object* object) {
    const auto* message = as<IpcMsg>(object);
    heard.push_back(message->name + " " + message->param1);
  }
};

TEST(DesktopHost, TheDesktopProgramAnswersTheGameLikeAPhone) {
  IpcUtil::getInstance()->clearAllMessages();  // the queue outlives each test
  DesktopHost app;
  const UiHooks kept = uiHooks;
  // Static, so the hook can write to it without a capture.
  static std::string shown;
  uiHooks.tip = [](const std::string& text) { shown = text; };
  Util::toast("网络");
  EXPECT_EQ(shown, "网络");
  uiHooks = kept;
  const std::string id = Util::getDeviceId();
  EXPECT_FALSE(id.empty());
  EXPECT_EQ(Util::getDeviceId(), id);
  // Milliseconds: a time in seconds would be about a thousand times smaller and fail here.
  EXPECT_GT(Util::getNow(), 1700000000000LL);
  EXPECT_EQ(Util::getNetWorkStatus(), 2);
  EXPECT_FALSE(app::qqLogin());

  auto ear = make<Ear>();
  for (const char* name : {"getAppInfo", "ucLogin", "ucSid"}) notifications::add(name, {ear.get(), &Ear::onMessage});
  app::getAppInfo();
  app::initUcSdk();
  app::ucLogin();
  EXPECT_TRUE(ear->heard.empty()) << "messages arrive in the next frame";
  IpcUtil::getInstance()->pushAllMessages();
  EXPECT_EQ(ear->heard, (std::vector<std::string>{"getAppInfo 0", "ucLogin ", "ucSid " + id}));
  settings::remove("deviceId");
}

}  // namespace
