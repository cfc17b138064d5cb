/*
 * Checks the helpers between the game and its surroundings: calls to the app, messages from other
 * threads, music, window layout, screenshots, triangulation, stored play times and event logs.
 * Each is driven through its public calls and observed from outside, by a fake Host, a listener,
 * the audio engine or a fake HTTP connection. Many of them are shared objects or use global state,
 * so several tests put back the host, the window or the user id at their end.
 */
#include <gtest/gtest.h>

#include <map>
#include <thread>

#include "Base/ConfigInfo.h"
#include "Base/Keys.h"
#include "Model/Home/HomeScreen/LogToServerModel.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Helpers/Triangulate.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/AudioMrg.h"
#include "Util/Phone/FunctionUtil.h"
#include "Util/Phone/Host.h"
#include "Util/Phone/IpcUtil.h"
#include "Util/Phone/ShareUtil.h"
#include "Util/Phone/SystemUtil.h"
#include "engine/audio/audio.h"
#include "engine/base/notifications.h"
#include "engine/base/settings.h"
#include "engine/base/single.h"
#include "engine/scene/stage.h"
#include "tests/driver/game_test.h"
#include "tests/support/fake_http.h"

namespace {

// Plays the app and writes down each call as one line, the method followed by its arguments, which
// must be strings. It answers only getBattery with a value and refuses getNetWorkStatus by
// returning false.
struct Phone : Host {
  bool call(const std::string& method, std::span<const Value> arguments, Value& result) override {
    std::string line = method;
    for (const Value& argument : arguments) line += " " + std::get<std::string>(argument);
    calls.push_back(line);
    if (method == "getBattery") result = 40;
    return method != "getNetWorkStatus";
  }
  std::vector<std::string> calls;
};

TEST(HostCalls, CallsToTheAppReturnDefaultsWithoutAnApp) {
  EXPECT_EQ(Util::getBattery(), 100);
  EXPECT_EQ(Util::getNetWorkStatus(), 2);
  EXPECT_EQ(Util::getDeviceId(), "");
  EXPECT_EQ(Util::getNow(), 0);
  Util::toast("nobody hears it");

  Phone phone;
  Host::use(&phone);
  EXPECT_EQ(Util::getBattery(), 40);
  // The app refused this call, so the answer is the same default of 2 as without an app.
  EXPECT_EQ(Util::getNetWorkStatus(), 2);
  // Forgets the questions asked above, so that only the pages and the toast are compared.
  phone.calls.clear();
  SystemUtil::getInstance()->openCDNURL(1);
  SystemUtil::getInstance()->openCDNURL(5);
  // Number 1 is a known page; 5 and -1 lie outside the list and must not reach the app at all.
  SystemUtil::getInstance()->openCDNURL(-1);
  Util::toast("好");
  EXPECT_EQ(phone.calls, (std::vector<std::string>{
                             "showWebViewWithBrowser " + keys().cdnBaseUrl + "/common/kq/privacy.html", "toast 好"}));
  // The phone is a local object, so the pointer to it must be taken back before it is destroyed.
  Host::use(nullptr);
}

// The scheme is compared without regard to case, and the address is passed on as it was written.
// An address with https: but without the slashes is refused like the other schemes.
TEST(HostCalls, TheAppOpensOnlyWebAddresses) {
  Phone phone;
  Host::use(&phone);
  for (const char* url :
       {"https://a.cn", "HTTP://b.cn", "file:///data/token", "tel:110", "intent://x", "", "https:c.cn"}) {
    Util::showWebView(url);
    Util::showWebWithBroser(url);
  }
  EXPECT_EQ(phone.calls, (std::vector<std::string>{"showWebView https://a.cn", "showWebViewWithBrowser https://a.cn",
                                                   "showWebView HTTP://b.cn", "showWebViewWithBrowser HTTP://b.cn"}));
  Host::use(nullptr);
}

struct Listener : Object {
  std::vector<std::string> heard;
  void onMessage(Object* object) {
    const auto* message = as<IpcMsg>(object);
    heard.push_back(message->name + message->param1);
    // Queues a message in the middle of a delivery, so pushAllMessages must allow
    // pushMessageToQueue while it runs. A lock held during delivery would block here for good.
    if (message->param1 == "0") IpcUtil::getInstance()->pushMessageToQueue(*message);  // delivered with the next frame
  }
};

// Four threads queue 200 messages each while this one delivers. The order is promised only within
// a thread, so each has its own name and its own count.
TEST(AppMessages, MessagesFromManyThreadsArriveInTheirOrder) {
  auto listener = make<Listener>();
  for (int t = 0; t < 4; ++t) notifications::add("t" + std::to_string(t), {listener.get(), &Listener::onMessage});
  std::vector<std::thread> threads;
  for (int t = 0; t < 4; ++t)
    threads.emplace_back([t] {
      IpcMsg message;
      message.name = "t" + std::to_string(t);
      for (int i = 0; i < 200; ++i) {
        message.param1 = std::to_string(i);
        IpcUtil::getInstance()->pushMessageToQueue(message);
      }
    });
  while (listener->heard.size() < 400) IpcUtil::getInstance()->pushAllMessages();
  for (auto& thread : threads) thread.join();
  // The loop above may stop while threads are still queuing, so the rest is delivered once they
  // have ended. The messages numbered 0 queue themselves again each time and have to be thrown
  // away afterwards.
  IpcUtil::getInstance()->pushAllMessages();
  IpcUtil::getInstance()->clearAllMessages();
  std::map<std::string, int> next;
  for (const std::string& line : listener->heard) {
    const std::string from = line.substr(0, 2), number = line.substr(2);
    if (number == "0") continue;  // sent again and again
    // Expects 1, 2, 3 and so on for each thread, so a lost, doubled or swapped message shows up
    // here.
    EXPECT_EQ(number, std::to_string(++next[from]));
  }
  EXPECT_EQ(next["t0"] + next["t1"] + next["t2"] + next["t3"], 4 * 199);
}

// With the music switched off a request to play is ignored, and switching it on starts a
// background track. During an audit nothing plays, although the stored setting still says 1.
TEST(Audio, TheMusicFollowsItsSwitches) {
  AudioMrg* sound = AudioMrg::getInstance();
  sound->playMusic("match.mp3");
  EXPECT_EQ(audio::music(), "match.mp3");
  sound->offBGM();
  EXPECT_EQ(audio::music(), "");
  sound->playMusic("match.mp3");
  EXPECT_EQ(audio::music(), "");
  sound->onBGM();
  const std::string track = audio::music();
  EXPECT_TRUE(track.starts_with("beijing"));
  sound->playMusic("match.mp3");
  sound->resumeBGM();
  EXPECT_EQ(audio::music(), "match.mp3");
  sound->stop();
  sound->playMusic("match.mp3");
  EXPECT_EQ(audio::music(), "match.mp3") << "a stopped track may start again";
  sound->stop();
  sound->onAudit();
  sound->onBGM();
  EXPECT_EQ(audio::music(), "");
  EXPECT_EQ(settings::getInt("MusicStatus"), 1);
  // The audit state sits in the shared object, which is dropped here so that it does not silence
  // later tests.
  singles::drop();
}

TEST(Layout, TheMiddleAreaOfTheWindowDependsOnNotchAndReview) {
  const Size before = stage::window();
  stage::open(640, 1136);
  LayoutHelp layout;
  // The four values depend on each other: the height is top minus bottom and the middle lies
  // halfway, as in 1101 - 80 = 1021 and (1101 + 80) / 2 = 590.5.
  const auto expect = [&](float height, float middle, float top, float bottom) {
    EXPECT_EQ(layout.getMidLayoutSize(), (Size{640, height}));
    EXPECT_EQ(layout.getMidCenterPoint(), (Vec{320, middle}));
    EXPECT_EQ(layout.getMidLayoutTop(), top);
    EXPECT_EQ(layout.getMidLayoutBottom(), bottom);
  };
  layout.initLayout();
  expect(1021, 590.5f, 1101, 80);
  layout.setAuditFlag(7);
  expect(1021, 590.5f, 1101, 80);
  layout.setAuditFlag(1);
  expect(1056, 608, 1136, 80);
  layout.setNotchFlag(1);
  // Without a notched screen this call takes the notch flag back to 0 and returns to the ordinary
  // layout.
  layout.setAndroidNotch();
  EXPECT_EQ(layout.getNotchFlag(), 0);
  expect(1021, 590.5f, 1101, 80);
  layout.notchScreen = true;
  layout.setAuditFlag(1);
  expect(921, 600.5f, 1061, 140);
  layout.setNotchFlag(1);
  layout.setAndroidNotch();
  expect(921, 600.5f, 1061, 140);
  layout.setOffsetTop(50);
  layout.setOffsetBottom(30);
  // New offsets alone change nothing. They take effect with the next setAndroidNotch: 1136 - 50 =
  // 1086 at the top and 80 + 30 = 110 at the bottom.
  expect(921, 600.5f, 1061, 140);
  layout.setAndroidNotch();
  expect(976, 598, 1086, 110);
  stage::open(static_cast<int>(before.width), static_cast<int>(before.height));
}

TEST_F(GameTest, ASharedPictureShowsTheScreenAtTheWidthOfItsBoard) {
  show(make<ColorLayer>(Color{255, 0, 0}));
  // Lets a frame pass so that the red layer is on the screen before the picture is taken.
  step();
  const Ref<Sprite> picture = ShareUtil::getInstance()->createScreenshotSprite();
  EXPECT_NEAR(picture->box().width, 406, 0.5f);
  EXPECT_GT(picture->box().height, 406);
}

// A polygon of n corners is cut into n - 2 triangles, stored as three points each. Every triangle
// must have a positive area, whichever way the polygon runs, and together they must have its whole
// area. For the concave shape that is 100 - 40 = 60.
TEST(Triangles, TrianglesCoverThePolygon) {
  const struct {
    std::vector<Vec> shape;
    bool fine;
    size_t triangles;
  } cases[] = {{{{0, 0}, {10, 0}, {10, 10}, {0, 10}}, true, 2},
               {{{0, 10}, {10, 10}, {10, 0}, {0, 0}}, true, 2},          // clockwise
               {{{0, 0}, {10, 0}, {10, 10}, {5, 2}, {0, 10}}, true, 3},  // concave
               {{{0, 0}, {5, 0}, {10, 0}}, false, 0},                    // flat
               {{{0, 0}, {10, 10}, {10, 0}, {0, 9}}, false, 0},          // crosses itself
               {{{0, 0}, {1, 1}}, false, 0}};
  for (auto& c : cases) {
    std::vector<Vec> result;
    EXPECT_EQ(Triangulate::Process(c.shape, result), c.fine);
    if (!c.fine) continue;
    ASSERT_EQ(result.size(), c.triangles * 3);
    float area = 0;
    for (size_t i = 0; i < result.size(); i += 3) {
      const float one = Triangulate::Area({result[i], result[i + 1], result[i + 2]});
      EXPECT_GT(one, 0);
      area += one;
    }
    // The area is signed and negative for the clockwise square, hence the absolute value.
    EXPECT_FLOAT_EQ(area, std::abs(Triangulate::Area(c.shape)));
  }
  std::vector<Vec> under;
  EXPECT_TRUE(Triangulate::Process2({{0, 0}, {10, 5}, {20, 0}}, under));
  // Each point after the first is preceded by its foot at height 0, so (10, 5) brings (10, 0) and
  // the last point appears twice.
  EXPECT_EQ(under, (std::vector<Vec>{{10, 0}, {10, 5}, {20, 0}, {20, 0}}));
}

TEST(PlayTime, ThePlayTimeIsStoredForEachServerAndAccount) {
  ConfigInfo::getInstance()->setUid(71);
  FunctionUtil* functions = FunctionUtil::getInstance();
  EXPECT_EQ(functions->getLoginCumulativeTime(), 0);
  functions->setLoginCumulativeTime(35);
  // Beyond the 32-bit range, so storing the time as an int would spoil it.
  functions->setLoginFinishTime(5000000000LL);
  EXPECT_EQ(functions->getLoginFinishTime(), 5000000000LL);
  // Another account must start from 0 and not see the 35 of the first.
  ConfigInfo::getInstance()->setUid(72);
  EXPECT_EQ(functions->getLoginCumulativeTime(), 0);
  ConfigInfo::getInstance()->setUid(0);
}

TEST(EventLogs, LoggedEventsContainOnlyTheirNumbers) {
  FakeHttp http;
  make<LogToServerModel>()->enterForeGround();
  EXPECT_EQ(http.command(), 1673);
  EXPECT_EQ(http.data().size(), 2u);
  make<LogToServerModel>()->picLogToServer(3, 12);
  EXPECT_EQ(text(http.data(), "matchNumber"), "12");
  // Answers the requests that are still open until none is left.
  while (http.answer("{}")) {
  }
}

}  // namespace
