/*
 * Describes the login of each store channel as a constant record and handles their answers with
 * one shared method. A record names the app's methods to call, tells how to recognise a refusal,
 * and has a function that copies the answer's words into the user data. answered() checks the
 * words, stores them, asks for the real name check where the record wants it, and returns the
 * scene that carries on with the stored data.
 */
#include "Scenes/Login/StoreChannels.h"

#include "Scenes/Login/ChannelLoginScenes.h"
#include "Util/FunctionUtil.h"
#include "Util/Host.h"
#include "Util/IpcUtil.h"
#include "Util/UserData.h"

namespace {

using Told = const IpcMsg&;
// Fetched at each use, so building the constants at program start does not touch UserData. The
// functions below capture nothing, which lets them convert to the plain pointer in take.
UserData& user() { return *UserData::getInstance(); }

}  // namespace

// Only "-1" as first word is a refusal. With needed at 0, an empty token is not turned away here.
const StoreChannel StoreChannel::qihoo{
    "qihooLogin", "qihooSwithUser",       "-1", 0, [](Told told) { user().setQihooToken(told.param1); },
    false,        &QihooLoginScene::scene};

// No refusal word and no needed words: whatever the answer holds, it is stored and the exchange
// scene follows. The order of the five words is fixed by the setters below.
const StoreChannel StoreChannel::qq{"qqLogin",
                                    nullptr,
                                    nullptr,
                                    0,
                                    [](Told told) {
                                      user().setPf(told.param1);
                                      user().setPfKey(told.param2);
                                      user().setPayToken(told.param3);
                                      user().setOpenId(told.param4);
                                      user().setAccessToken(told.param5);
                                    },
                                    false,
                                    &QQLoginScene::scene};

// The first three words must be filled. The fourth, the environment, is stored without a check.
const StoreChannel StoreChannel::ysdk{"tencentYSDKLogin",
                                      nullptr,
                                      nullptr,
                                      3,
                                      [](Told told) {
                                        TencentLoginVo& login = user().tencentLoginVo;
                                        login.setOpenId(told.param1);
                                        login.setAccessToken(told.param2);
                                        login.setPlatform(told.param3);
                                        login.setYsdkEnv(told.param4);
                                      },
                                      false,
                                      &TencentLoginScene::scene};

// Refusal rests on the first word being "0" alone, since none of the six words is checked for
// being empty. The real name check is asked for after they are stored.
const StoreChannel StoreChannel::huawei{"hwLogin",
                                        nullptr,
                                        "0",
                                        0,
                                        [](Told told) {
                                          HwLoginVo& login = user().hwLoginVo;
                                          login.setUserId(told.param1);
                                          login.setUserLevel(told.param2);
                                          login.setHwTs(told.param3);
                                          login.setGameAuthSign(told.param4);
                                          login.setOpenIdSign(told.param5);
                                          login.setOpenId(told.param6);
                                        },
                                        true,
                                        &HwLoginScene::scene};

// As with the other records that have needed at 0, only the refusal word, here "0", stops the
// login.
const StoreChannel StoreChannel::xiaomi{"miLogin",
                                        nullptr,
                                        "0",
                                        0,
                                        [](Told told) {
                                          user().miLoginVo.setUid(told.param1);
                                          user().miLoginVo.setSession(told.param2);
                                        },
                                        false,
                                        &MiLoginScene::scene};

const StoreChannel StoreChannel::baidu{"baiduLogin",
                                       "bdSwithUser",
                                       nullptr,
                                       0,
                                       [](Told told) {
                                         user().baiduLoginVo.setUid(told.param1);
                                         user().baiduLoginVo.setToken(told.param2);
                                         user().baiduLoginVo.setVerCode(told.param3);
                                         // The real name status comes as text with the login
                                         // answer itself, and this record does not ask for the
                                         // separate check.
                                         FunctionUtil::getInstance()->setRealNameStatus(toInt(told.param4));
                                       },
                                       false,
                                       &BaiduLoginScene::scene};

// Token and id must both be filled. An answer with a token but an empty second word counts as not
// logged in, and neither is stored.
const StoreChannel StoreChannel::oppo{"kekeLogin",
                                      "kekeSwitchUser",
                                      nullptr,
                                      2,
                                      [](Told told) {
                                        user().kekeLoginVo.setToken(told.param1);
                                        user().kekeLoginVo.setSsoid(told.param2);
                                      },
                                      true,
                                      &KekeLoginScene::scene};

// The name is among the three needed words, so an answer without it is rejected even if id and
// token are there.
const StoreChannel StoreChannel::vivo{"vivoLogin",
                                      "vivoSwitchUser",
                                      nullptr,
                                      3,
                                      [](Told told) {
                                        user().vivoLoginVo.setName(told.param1);
                                        user().vivoLoginVo.setOpenId(told.param2);
                                        user().vivoLoginVo.setAuthToken(told.param3);
                                      },
                                      false,
                                      &VivoLoginScene::scene};

// Needs both words and, once they are stored, asks for the real name check.
const StoreChannel StoreChannel::meizu{"meizuLogin",
                                       nullptr,
                                       nullptr,
                                       2,
                                       [](Told told) {
                                         user().meizuLoginVo.setUid(told.param1);
                                         user().meizuLoginVo.setSessionId(told.param2);
                                       },
                                       true,
                                       &MeizuLoginScene::scene};

Ref<Scene> StoreChannel::answered(Told told) const {
  // The null test must come first, because comparing a string with a null pointer is undefined.
  if (refusal && told.param1 == refusal) return {};
  // Only three words can be checked, so needed must stay between 0 and 3. With needed at 2 and an
  // empty second word, the loop returns at i = 1.
  const std::string* words[] = {&told.param1, &told.param2, &told.param3};
  for (int i = 0; i < needed; ++i)
    if (words[i]->empty()) return {};
  // Nothing is stored before all checks have passed, so a refused login leaves the user data as it
  // was. The exchange scene is made last, when the new words are in place.
  take(told);
  if (asksRealName) host::call("verifyInfo");
  return exchange();
}
