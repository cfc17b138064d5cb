/*
 * Sends requests from models and screens through Pending and HttpManager, with FakeHttp in place
 * of the network, and checks what is sent, what the screen receives, what the player sees and what
 * is logged. A test opens a request, which FakeHttp keeps in sent and waiting, and then ends it
 * with answer() or fail(). The fixture turns the loading and tip hooks into lines in shown, so
 * that their order can be compared too. TearDown expects no open requests, so a test has to answer
 * its requests or destroy the screens that own them.
 */
#include <gtest/gtest.h>

#include "Base/ConfigInfo.h"
#include "Base/Keys.h"
#include "Base/UiHooks.h"
#include "Data/CoreHooks.h"
#include "Net/Pending.h"
#include "Net/ZpCrypto.h"
#include "Util/Phone/Host.h"
#include "Util/Phone/ShareUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/files.h"
#include "engine/base/log.h"
#include "engine/base/settings.h"
#include "engine/scene/taps.h"
#include "tests/support/fake_http.h"

namespace {

struct ShopModel : BaseModel {
  bool buy(int goodsId, const std::string& note, Call<> done) {
    // The list has b before a, and its values are numbers. The signing test relies on both to see
    // that nested members are sorted and sent as text.
    return post(1609, {{"goodsId", goodsId}, {"note", note}, {"list", {{"b", 2}, {"a", 1}}}}, &ShopModel::buyCb, done);
  }
  bool look(Call<> done) { return post(1610, &ShopModel::buyCb, done, Quiet); }
  bool log(int type) { return report(1638, {{"type", type}}); }
  bool list(Call<> done) { return post(1611, &ShopModel::listCb, done); }
  // coins stays at -1 unless buyCb stores a number, which tells a rejected response from an
  // accepted one without a "coin", where it becomes 0.
  int coins = -1, handled = 0;

 private:
  void buyCb(const Json::Value& data) {
    coins = integer(data, "coin");
    ++handled;
  }
  // Calling fail() rejects a response whose code was 200, which also adds a second line to the
  // log.
  void listCb(const Json::Value& data) {
    if (!member(data, "list").isArray()) fail();
  }
};

struct Phone : Host {
  // Keeps the method and its first argument, for example "toast 网络". That argument has to be text,
  // since std::get throws for any other kind of value.
  bool call(const std::string& method, std::span<const Value> arguments, Value&) override {
    called = method + " " + std::get<std::string>(arguments[0]);
    return true;
  }
  std::string called;
};

struct Screen : Object {
  Pending<ShopModel> pending;
  // Empty in most tests. Once it is set, it can be the last reference to the screen and keeps it
  // alive until onBought() releases it.
  Ref<Screen> self;
  int calls = 0, code = -1, coins = 0, short_ = 0;
  std::string msg;
  bool open(int goods = 5) { return pending.send(this, &Screen::onBought, &ShopModel::buy, goods, "衬衫"); }
  // Everything is copied out of the model first, because releasing self can destroy the screen
  // together with pending. Nothing may touch a member after that line.
  void onBought(ShopModel& model) {
    ++calls;
    code = model.getCode();
    msg = model.getMsg();
    coins = model.coins;
    short_ = model.getGoodsID();
    self = {};  // the screen closes in its own callback
  }
};

// Stands in for the check that runs before a request caused by a tap. Filling in a reason keeps
// the request from being sent.
struct OrderGate : Object {
  void holdBack(std::string& why) { why = "?"; }
};

std::vector<std::string> shown;

class Requests : public testing::Test {
 protected:
  // Copied while the fixture is constructed, before SetUp() replaces the hooks, so TearDown() can
  // put the earlier ones back.
  const UiHooks kept_ = uiHooks;
  void SetUp() override {
    shown.clear();
    uiHooks.loading = [](bool on, const std::string& text) { shown.push_back(on ? "+" + text : "-"); };
    uiHooks.tip = [](const std::string& text) { shown.push_back(text); };
    ConfigInfo::getInstance()->setUid(100234);
    ConfigInfo::getInstance()->setToken("t0");
    settings::setInt("serverId", 3);
  }
  void TearDown() override {
    uiHooks = kept_;
    settings::reload();
    EXPECT_EQ(HttpManager::getInstance()->openRequests(), 0);
  }
  FakeHttp http;
};

TEST_F(Requests, ARequestIsSignedExactlyAsItIsSent) {
  Screen screen;
  ASSERT_TRUE(screen.open());
  const std::string body = http.sent[0].body;
  const int ts = http.ts();
  // The members are in alphabetical order at both levels, numbers have become text, and the token
  // and uid have been added. The uid joins the server and the player from SetUp(): 3 and 100234
  // give "3-100234".
  const std::string data = R"({"goodsId":"5","list":{"a":"1","b":"2"},"note":"衬衫","token":"t0","uid":"3-100234"})";
  // The signature covers exactly the text of data, so any later change in spacing or order would
  // invalidate it. The remainder of ts divided by 5 picks the key: a ts ending in 7 uses
  // signing[2].
  const std::string sign = ZpCrypto::MD5String(data + "#" + keys().signing[ts % 5]);
  EXPECT_EQ(body, R"({"data":)" + data + R"(,"sign":")" + sign + R"(","ts":)" + std::to_string(ts) + "}\n");
  EXPECT_TRUE(http.sent[0].url.ends_with("game?acid=1609&ver="));
  http.answer(R"({"code":200,"data":{"coin":"70"}})");
  EXPECT_EQ(screen.coins, 70);

  keys().escapedJson = true;
  screen.open();
  EXPECT_NE(http.sent[1].body.find(R"("note":"\u886c\u886b")"), std::string::npos);
  keys().escapedJson = false;
}

TEST_F(Requests, EveryKindOfResponseReachesTheScreenOnce) {
  // Each row is a response and what the screen must see afterwards. With code 200, an empty list
  // or null counts as empty data, but a number or missing data becomes code 0 with "data error". A
  // 304 keeps its code and may still carry a goodsId, while code 500 needs no data.
  struct {
    const char* answer;  // null: the connection fails
    int code;
    const char* msg;
    int coins, goods;
  } cases[] = {
      {R"({"code":200,"data":{}})", 200, "", 0, 0},
      {R"({"code":"200","data":{"coin":{"x":1}}})", 200, "", 0, 0},
      {R"({"code":200,"data":[]})", 200, "", 0, 0},
      {R"({"code":200,"data":null})", 200, "", 0, 0},
      {R"({"code":200,"data":0})", 0, "data error", -1, 0},
      {R"({"code":200})", 0, "data error", -1, 0},
      {R"({"code":304,"msg":"不足","data":{"count":3,"goodsId":7}})", 304, "不足", -1, 7},
      {R"({"code":304,"msg":"不足","data":null})", 304, "不足", -1, 0},
      {R"({"code":306,"msg":"不足"})", 0, "data error", -1, 0},
      {R"({"code":500})", 500, "data error", -1, 0},
      {R"({"code":500,"msg":null})", 500, "", -1, 0},
      {R"({"code":4000,"msg":"token"})", 4000, "token", -1, 0},
      {R"([1,2])", 0, "data error", -1, 0},
      {R"("text")", 0, "data error", -1, 0},
      {"<html>502</html>", 0, "data error", -1, 0},
      {"", 0, "data error", -1, 0},
      {nullptr, 0, "", -1, 0},
  };
  for (auto& c : cases) {
    SCOPED_TRACE(c.answer ? c.answer : "no connection");
    Screen screen;
    ASSERT_TRUE(screen.open());
    EXPECT_FALSE(screen.open()) << "one at a time";
    c.answer ? http.answer(c.answer) : http.fail();
    EXPECT_EQ(screen.calls, 1);
    EXPECT_EQ(screen.code, c.code);
    EXPECT_EQ(screen.msg, c.msg);
    EXPECT_EQ(screen.coins, c.coins);
    EXPECT_EQ(screen.short_, c.goods);
    EXPECT_TRUE(screen.open()) << "free again";
    // Forgets the request just opened by the "free again" check. Otherwise the next answer would
    // go to it and not to the request of the next screen.
    http.waiting.clear();
  }
}

TEST_F(Requests, TheLogSaysHowEachRequestEnded) {
  std::vector<std::string> log;
  setLogSink([&](LogLevel, const std::string& line) { log.push_back(line); });
  Screen screen;
  for (const char* answer : {R"({"code":200,"data":{"coin":70}})", R"({"code":304,"msg":"不足"})", R"({"code":200})",
                             R"({"code":500})", "[1,2]", "<html>502</html>"}) {
    screen.open();
    http.answer(answer);
  }
  screen.open();
  http.fail();
  // The expected line for this address ends before the question mark, so the token does not get
  // into the log.
  HttpManager::getInstance()->doPost(&screen, {}, "http://sample/list?token=t0", {}, false);
  http.answer("{}", 200);
  // The temporary screen is gone at the end of this statement while its request still waits, which
  // produces the "no longer needed" line.
  make<Screen>()->open();
  {
    const Ref<OrderGate> gate = make<OrderGate>();
    coreHooks.tapped = {gate.get(), &OrderGate::holdBack};
    const taps::CausedByTap tap(true);
    screen.open();
    // Removes the request of the destroyed screen, which is first in the queue, so that fail()
    // does not act on that one.
    http.waiting.erase(http.waiting.begin());
    http.fail();
    // The hook holds a plain pointer to gate, so it has to be cleared before gate is released at
    // the end of the block.
    coreHooks.tapped = {};
  }
  ConfigInfo::getInstance()->saveLatestServerInfo(1, "一区", "");
  screen.open();
  http.fail();
  // The sink refers to the local log and must be gone before the test returns. The log has -1 for
  // a failed connection, although the screen gets code 0 for it.
  setLogSink({});
  EXPECT_EQ(log, (std::vector<std::string>{
                     "command 1609: code 200", "command 1609: code 304, the response has no \"data\"",
                     "command 1609: code 200, the response has no \"data\"", "command 1609: code 500",
                     "command 1609: code 0, the response is a list",
                     "command 1609: code 0, the response is not valid JSON, or too large",
                     "command 1609: code -1, no connection", "http://sample/list: code 0, the response has no \"code\"",
                     "command 1609: the response is no longer needed, and will be ignored",
                     "command 1609: not sent, since the data of the club has to be loaded again first",
                     "command 1609: not sent, since no game server is chosen yet"}));
}

TEST_F(Requests, TheLogLineOfARefusedResponseContainsNoValues) {
  std::vector<std::string> log;
  setLogSink([&](LogLevel, const std::string& line) { log.push_back(line); });
  const Ref<ShopModel> model = make<ShopModel>();
  for (const char* answer : {R"({"code":200,"data":{"name":"王先生","coin":7}})", R"({"code":200,"data":0})",
                             R"({"code":200,"data":{"list":[]}})"}) {
    model->list({});
    http.answer(answer);
  }
  setLogSink({});
  // Each of the two rejected responses writes a line with its code and a line with the reason, and
  // the accepted one writes a single line: 2 + 2 + 1 = 5.
  ASSERT_EQ(log.size(), 5u) << testing::PrintToString(log);
  EXPECT_TRUE(log[1].starts_with("command 1611: response rejected by request_test.cpp:")) << log[1];
  // Only the names of the members are listed. The player's name and the number of coins stay out
  // of the log.
  EXPECT_TRUE(log[1].ends_with(", the members of its data are: coin name")) << log[1];
  EXPECT_TRUE(log[3].ends_with(", the members of its data are: none")) << log[3];
  EXPECT_EQ(log[4], "command 1611: code 200");
}

// A short text can need fifty times as much memory once it is parsed.
TEST_F(Requests, AResponseWithTooManyOrTooDeeplyNestedValuesIsRejected) {
  const auto repeated = [](const std::string& part, int times) {
    std::string all;
    for (int i = 0; i < times; ++i) all += part;
    return all;
  };
  const struct {
    std::string list;
    // The length of the text does not decide. The first row has 6,000,000 characters inside one
    // string and passes, since brackets and commas in a string are not values. The last has only
    // 200,000 characters but is nested 100,000 deep and is rejected.
    int code;
  } cases[] = {{"\"" + repeated("a,[{\\\"", 1000000) + "\"", 200},
               {repeated("[],", 300000) + "0", 200},
               {repeated("[],", 1000000) + "0", 0},
               {repeated("[", 100000) + repeated("]", 100000), 0}};
  for (const auto& c : cases) {
    Screen screen;
    screen.open();
    http.answer(R"({"code":200,"data":{"coin":1,"list":[)" + c.list + "]}}");
    EXPECT_EQ(screen.code, c.code) << c.list.substr(0, 20);
  }
}

TEST_F(Requests, AFailureShowsItsMessageAndOnlyASuccessCallsTheHandler) {
  Screen screen;
  // Unlike send(), ask() deals with failures itself: it shows the message as a tip, after the
  // loading sign has gone, and does not call onBought().
  const auto ask = [&] { return screen.pending.ask(&screen, &Screen::onBought, &ShopModel::buy, 5, ""); };
  for (const char* answer :
       {R"({"code":500,"msg":"售罄"})", R"({"code":304,"msg":"不足","data":{}})", R"({"code":200})"}) {
    ASSERT_TRUE(ask());
    http.answer(answer);
  }
  EXPECT_EQ(shown, (std::vector<std::string>{"+Loading", "-", "售罄", "+Loading", "-", "不足", "+Loading", "-",
                                             "data error"}));
  EXPECT_EQ(screen.calls, 0);
  shown.clear();
  ASSERT_TRUE(ask());
  http.answer(R"({"code":200,"data":{"coin":"70"}})");
  EXPECT_EQ(screen.coins, 70);
  EXPECT_EQ(shown, (std::vector<std::string>{"+Loading", "-"}));
}

TEST_F(Requests, TheEleventhOpenRequestIsRefusedAndCanBeSentLater) {
  std::vector<Ref<Screen>> screens;
  for (int i = 0; i < 11; ++i) screens.push_back(make<Screen>());
  for (int i = 0; i < 10; ++i) EXPECT_TRUE(screens[i]->open());
  EXPECT_FALSE(screens[10]->open());
  // Ten open requests share one loading sign, so it appears once and goes away only when the last
  // of them has ended.
  EXPECT_EQ(shown, (std::vector<std::string>{"+Loading", "all slots occupied"}));
  const int ts = http.ts();
  http.answer(R"({"code":200,"data":{}})");
  EXPECT_TRUE(screens[10]->open());
  // The refused attempt leaves no gap: the next request that is sent has the ts right after that
  // of the tenth.
  EXPECT_EQ(http.ts(), ts + 1);
  while (http.answer(R"({"code":200,"data":{}})")) {
  }
  for (auto& screen : screens) EXPECT_EQ(screen->calls, 1);
  EXPECT_EQ(shown.back(), "-");
  EXPECT_EQ(shown.size(), 3u);
}

TEST_F(Requests, TheResponsesForAClosedScreenAreIgnored) {
  auto first = make<Screen>(), second = make<Screen>();
  first->open();
  second->open();
  // From here the second screen is held only by itself, so the plain pointer stays valid until its
  // callback has run.
  second->self = second;
  Screen* closing = second.get();
  second = {};
  first = {};
  EXPECT_EQ(shown, std::vector<std::string>{"+Loading"});
  http.answer(R"({"code":200,"data":{}})");
  EXPECT_EQ(shown, std::vector<std::string>{"+Loading"});
  // Writes to the screen to show that it still exists after the answer meant for the first one has
  // been ignored.
  closing->code = 0;
  http.answer(R"({"code":200,"data":{}})");  // closes the second screen in its own callback
  EXPECT_EQ(shown.back(), "-");
}

TEST_F(Requests, WithoutNetworkAPopEndsTheFirstStepsOfTheTutorial) {
  const std::string folder = files::writableDirectory();
  files::writePath(folder + "/network.xml", "<plist><dict><key>netError</key><string>网络</string></dict></plist>");
  const auto paths = files::searchPaths();
  files::addSearchPathFirst(folder);
  uiHooks.lastPop = [](const std::string& text) { shown.push_back("pop " + text); };
  Phone phone;
  Host::use(&phone);
  user().setServerTime(1);
  // Step 5 gives a pop and step 12 a toast. In shown that makes "-" and the pop, or just "-",
  // because the toast goes to the phone. Step 5 has to come first, since phone.called is not
  // emptied between the rounds.
  for (int step : {5, 12}) {
    user().setHelpStep(step);
    Screen screen;
    screen.open();
    shown.clear();
    http.fail();
    EXPECT_EQ(screen.code, 0);
    EXPECT_EQ(screen.msg, "网络");
    EXPECT_EQ(phone.called, step < 12 ? "" : "toast 网络");
    EXPECT_EQ(shown.size(), step < 12 ? 2u : 1u);
  }
  // A pop also needs a step and a server time other than 0. With either at 0 the player gets the
  // toast.
  for (const auto& [step, time] : {std::pair{0, 1}, {5, 0}, {0, 0}}) {
    user().setHelpStep(step);
    user().setServerTime(time);
    Screen screen;
    screen.open();
    phone.called = "";
    http.fail();
    EXPECT_EQ(phone.called, "toast 网络") << "after the last lesson and before a login the player can try again";
  }
  Host::use(nullptr);
  files::setSearchPaths(paths);
  remove((folder + "/network.xml").c_str());
}

TEST_F(Requests, AReportIsSentEvenIfItsModelIsDestroyed) {
  // The model is destroyed at the end of this line, yet the report remains open and has to be
  // answered below.
  EXPECT_TRUE(make<ShopModel>()->log(4));
  EXPECT_EQ(http.command(), 1638);
  EXPECT_EQ(text(http.data(), "type"), "4");
  http.answer("{}");
  EXPECT_TRUE(shown.empty());
}

TEST_F(Requests, AGetRequestIsSentWithoutAnEnvelope) {
  struct Asker : Object {
    int code = 0;
    // Receives the whole response and not just its data, so the code is read here directly.
    void answered(const Json::Value& answer) { code = integer(answer, "code"); }
  } asker;
  EXPECT_TRUE(HttpManager::getInstance()->doGet(&asker, {&asker, &Asker::answered}, "http://sample/list", true));
  EXPECT_EQ(http.sent[0].url, "http://sample/list");
  EXPECT_FALSE(http.sent[0].post);
  EXPECT_EQ(http.sent[0].body, "");
  http.answer(R"({"code":200})");
  EXPECT_EQ(asker.code, 200);
  EXPECT_EQ(shown, (std::vector<std::string>{"+Loading", "-"}));
}

TEST_F(Requests, OnlyOneShareIsReportedAtATime) {
  ShareUtil& share = *ShareUtil::getInstance();
  share.shareSeason();
  share.shareCommon("title", "text", "icon", "address", 1);
  EXPECT_EQ(http.command(), 1505);
  EXPECT_EQ(http.sent.size(), 1u);
  http.answer(R"({"code":500,"msg":"明天再来"})");
  EXPECT_EQ(shown, std::vector<std::string>{"明天再来"});
  share.shareLineup();
  EXPECT_EQ(http.sent.size(), 2u);
  // ShareUtil outlives the test, so its request must be answered here or TearDown() would find it
  // open.
  http.answer(R"({"code":200,"data":{}})");
}

TEST_F(Requests, AwardsAreReadTogetherWithTheirContents) {
  Dictionary<GoodsExVo> goods;
  BaseModel::parseCommonAward(parseJson(R"([{"type":3,"id":"41","num":2},{"type":16,"icon3":"a.png",
      "propList":[{"id":1,"optionalId":1},{"id":2,"optionalId":2},{"id":3,"optionalId":3}]}])"),
                              goods);
  ASSERT_EQ(goods.count(), 2);
  EXPECT_EQ(goods.at(0)->getGoodsId(), 41);
  EXPECT_EQ(goods.at(1)->getIcon3(), "a.png");
  ASSERT_EQ(goods.at(1)->propList.count(), 3);
  EXPECT_EQ(goods.at(1)->propList.at(2)->getOptionalId(), 3);
  // A value that is not a list also empties the dictionary, so awards from an earlier response
  // cannot remain.
  BaseModel::parseCommonAward(Json::Value(0), goods);
  EXPECT_TRUE(goods.empty());
}

}  // namespace
