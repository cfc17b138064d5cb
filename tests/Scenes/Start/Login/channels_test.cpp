// Logins through the stores that this build is not made for.
#include "Base/ConfigInfo.h"
#include "Scenes/Start/Login/ChannelLoginScenes.h"
#include "Scenes/Start/Login/QihooCoverScene.h"
#include "Scenes/Start/Login/StoreChannels.h"
#include "Util/Phone/FunctionUtil.h"
#include "Util/Phone/IpcUtil.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Start/Login/road.h"

namespace {

// A case follows one value from the store to the server. The letter in "value" names the param it
// comes from: "a" is param1 and "d" is param4.
struct Channel {
  const char* name;
  const StoreChannel* channel;
  const char* start;  // method of the app
  const char* request;
  const char* member;  // of the request
  const char* value;
};
class Channels : public Road, public testing::WithParamInterface<Channel> {};

TEST_P(Channels, AStoreLoginIsExchangedForALoginOfTheGame) {
  const Channel& channel = GetParam();
  IpcMsg message;
  std::string* const words[] = {&message.param1, &message.param2, &message.param3,
                                &message.param4, &message.param5, &message.param6};
  // Each param gets a text of its own, from "told-a" in param1 to "told-f" in param6, so two that
  // were mixed up are noticed. The cast is needed because 'a' + i is an int, which cannot be
  // appended to a string.
  for (int i = 0; i < 6; ++i) *words[i] = std::string("told-") + static_cast<char>('a' + i);
  // The account is cleared first, so the uid above 0 at the end must come from this login.
  ConfigInfo::getInstance()->saveUidAndTokenToFile(0, "");
  const Ref<QihooCoverScene> cover = make<QihooCoverScene>(1);
  show(cover);
  // login() merely calls the app. The test then plays the store and hands over the result through
  // onGetUserInfo().
  cover->login(*channel.channel);
  EXPECT_EQ(phone().count(channel.start), 1);
  cover->onGetUserInfo(*channel.channel, message);
  step(0.2f);
  if (channel.channel->asksRealName) {  // the login waits until the store has reported the user's age
    EXPECT_EQ(net().count(channel.request), 0);
    auto age = make<IpcMsg>();
    age->param1 = "25";
    cover->onRealNameStatusCb(age.get());
    step(0.2f);
    EXPECT_EQ(FunctionUtil::getInstance()->getRealNameStatus(), 25);
  }
  EXPECT_EQ(net().last(channel.request)[channel.member], std::string("told-") + channel.value);
  // The values of the store let a user log in, so they must stay out of the log. Their common
  // beginning covers all six with one search.
  EXPECT_FALSE(logged("told-"));
  waitForLogin();
  EXPECT_GT(ConfigInfo::getInstance()->getUid(), 0);
}
// The stores report their values in different orders: the accessToken is param1 for qihoo, param2
// for baidu and param3 for vivo.
INSTANTIATE_TEST_SUITE_P(
    All, Channels,
    testing::Values(Channel{"qihoo", &StoreChannel::qihoo, "qihooLogin", "qihooGetUserInfo", "accessToken", "a"},
                    Channel{"qq", &StoreChannel::qq, "qqLogin", "qqGetUserInfo", "openId", "d"},
                    Channel{"ysdk", &StoreChannel::ysdk, "tencentYSDKLogin", "kqqqGetUserInfo", "ysdkEnv", "d"},
                    Channel{"huawei", &StoreChannel::huawei, "hwLogin", "HWHMSGetAccTokenLoginLCS", "openIdSign", "e"},
                    Channel{"xiaomi", &StoreChannel::xiaomi, "miLogin", "xiaomiGetSession", "session", "b"},
                    Channel{"baidu", &StoreChannel::baidu, "baiduLogin", "baiduGetUserInfo", "accessToken", "b"},
                    Channel{"oppo", &StoreChannel::oppo, "kekeLogin", "oppoGetSsoid", "ssoid", "b"},
                    Channel{"vivo", &StoreChannel::vivo, "vivoLogin", "vivoGetUserInfoKQ3", "accessToken", "c"},
                    Channel{"meizu", &StoreChannel::meizu, "meizuLogin", "mzGetUserInfo", "mzUid", "a"}),
    [](const auto& info) { return std::string(info.param.name); });

TEST_F(Road, AStoreLoginWithoutAUserOffersTheLoginAgain) {
  IpcMsg message;
  // A message with nothing but "0" contains no usable login. accepts() rejects it for vivo, and
  // for xiaomi it brings up the login button without a uid being kept.
  message.param1 = "0";
  EXPECT_FALSE(StoreChannel::vivo.accepts(message)) << "without a session";
  const Ref<QihooCoverScene> cover = make<QihooCoverScene>(1);
  show(cover);
  // The button has to be absent before the message, otherwise its presence afterwards would prove
  // nothing.
  EXPECT_FALSE(has("denglu000_1t"));
  cover->onGetUserInfo(StoreChannel::xiaomi, message);
  EXPECT_TRUE(has("denglu000_1t"));
  EXPECT_EQ(user().miLoginVo.getUid(), "");
  StoreChannel::oppo.askOtherUser();
  EXPECT_EQ(phone().count("kekeSwitchUser"), 1);
}

TEST_F(Road, AHuaweiSessionIsVerifiedBeforeTheLogin) {
  const Ref<QihooCoverScene> cover = make<QihooCoverScene>(1);
  show(cover);
  // Both answers have code 200, so a successful request is not enough: "succ" decides. With 0 the
  // login button appears, with 1 the same scene goes on to the login.
  net().answer("hwGetAccessToken", R"({"code":200,"msg":"","data":{"succ":0}})");
  cover->verifyAccessToken("old");
  step(0.2f);
  EXPECT_TRUE(has("denglu000_1t"));
  net().answer("hwGetAccessToken", R"({"code":200,"msg":"","data":{"succ":1}})");
  cover->verifyAccessToken("good");
  step(0.2f);
  waitForLogin();
}

TEST_F(Road, HuaweiSignaturesAreVerified) {
  const Ref<QihooCoverScene> cover = make<QihooCoverScene>(1);
  show(cover);
  IpcMsg message;
  message.param1 = "hw-7";
  message.param2 = "1234";
  message.param3 = "signature";
  // param1 goes to the server as the playerId, and the signature from param3 is kept in hwLoginVo.
  cover->verifyHwAuthSign(message);
  step(0.2f);
  EXPECT_EQ(net().last("HWgetAccessInfoIsAuth")["playerId"], "hw-7");
  EXPECT_EQ(user().hwLoginVo.getGameAuthSign(), "signature");
}

TEST_F(Road, HuaweisMissingOrdersAreCheckedAfterTheLogin) {
  // This host passes every call on and notes which account is logged in at the moment of
  // checkMissingOrder. Counting the calls afterwards would not show whether the login came first.
  struct Watching : DesktopHost {
    bool call(const std::string& method, std::span<const Value> arguments, Value& result) override {
      if (method == "checkMissingOrder") account = ConfigInfo::getInstance()->getUid();
      return DesktopHost::call(method, arguments, result);
    }
    // It stays at -1 if the call never comes and becomes 0 if it comes before the login. Both fail
    // the check for a uid above 0.
    int account = -1;
  } app;
  ConfigInfo::getInstance()->saveUidAndTokenToFile(0, "");
  Host::use(&app);
  show(HwLoginScene::scene());
  step(0.2f);
  // "app" lives in this function, so the usual host has to be back in place before the test ends.
  Host::use(&phone());
  EXPECT_GT(app.account, 0);
}

TEST_F(Road, AnOlderHuaweiSdkReportsOnlyNameAndAccount) {
  const Ref<QihooCoverScene> cover = make<QihooCoverScene>(1);
  show(cover);
  IpcMsg message;
  message.param1 = "gu";
  // The account "0" means that nobody is logged in, so the button appears. With a real account the
  // same call sends it as the playerId and the login follows.
  message.param2 = "0";
  cover->onGetHwUserInfo(message);
  EXPECT_TRUE(has("denglu000_1t"));
  message.param2 = "hw-7";
  cover->onGetHwUserInfo(message);
  step(0.2f);
  EXPECT_EQ(net().last("HWHMSGetAccTokenLoginLCS")["playerId"], "hw-7");
  waitForLogin();
}

}  // namespace
