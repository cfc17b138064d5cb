#include "Scenes/Start/Login/StoreChannels.h"

#include <algorithm>

#include "Scenes/Start/Login/ChannelLoginScenes.h"
#include "Util/Phone/App.h"
#include "Util/Phone/FunctionUtil.h"
#include "Util/Phone/IpcUtil.h"
#include "Util/Team/UserData.h"

namespace {

using StoreMessage = const IpcMsg&;

}  // namespace

const StoreChannel StoreChannel::qihoo{.start = [] { app::qihooLogin(); },
                                       .switchUser = [] { app::qihooSwithUser(); },
                                       .shows = Nothing,
                                       .refusal = "-1",
                                       .needed = 0,
                                       .take = [](StoreMessage message) { user().setQihooToken(message.param1); },
                                       .asksRealName = false,
                                       .exchange = &QihooLoginScene::scene};

const StoreChannel StoreChannel::qq{.start = [] { app::qqLogin(); },
                                    .switchUser = nullptr,
                                    .shows = Loading,
                                    .refusal = nullptr,
                                    .needed = 0,
                                    .take =
                                        [](StoreMessage message) {
                                          user().setPf(message.param1);
                                          user().setPfKey(message.param2);
                                          user().setPayToken(message.param3);
                                          user().setOpenId(message.param4);
                                          user().setAccessToken(message.param5);
                                        },
                                    .asksRealName = false,
                                    .exchange = &QQLoginScene::scene};

const StoreChannel StoreChannel::ysdk{.start = [] { app::tencentYSDKLogin(0); },
                                      .switchUser = nullptr,
                                      .shows = Nothing,
                                      .refusal = nullptr,
                                      .needed = 3,
                                      .take =
                                          [](StoreMessage message) {
                                            TencentLoginVo& login = user().tencentLoginVo;
                                            login.setOpenId(message.param1);
                                            login.setAccessToken(message.param2);
                                            login.setPlatform(message.param3);
                                            login.setYsdkEnv(message.param4);
                                          },
                                      .asksRealName = false,
                                      .exchange = &TencentLoginScene::scene};

const StoreChannel StoreChannel::huawei{.start = [] { app::hwLogin(); },
                                        .switchUser = nullptr,
                                        .shows = Neither,
                                        .refusal = "0",
                                        .needed = 0,
                                        .take =
                                            [](StoreMessage message) {
                                              HwLoginVo& login = user().hwLoginVo;
                                              login.setUserId(message.param1);
                                              login.setUserLevel(message.param2);
                                              login.setHwTs(message.param3);
                                              login.setGameAuthSign(message.param4);
                                              login.setOpenIdSign(message.param5);
                                              login.setOpenId(message.param6);
                                            },
                                        .asksRealName = true,
                                        .exchange = &HwLoginScene::scene};

const StoreChannel StoreChannel::xiaomi{.start = [] { app::miLogin(FunctionUtil::getInstance()->getIsShenHe()); },
                                        .switchUser = nullptr,
                                        .shows = NoRow,
                                        .refusal = "0",
                                        .needed = 0,
                                        .take =
                                            [](StoreMessage message) {
                                              user().miLoginVo.setUid(message.param1);
                                              user().miLoginVo.setSession(message.param2);
                                            },
                                        .asksRealName = false,
                                        .exchange = &MiLoginScene::scene};

const StoreChannel StoreChannel::baidu{.start = [] { app::baiduLogin(); },
                                       .switchUser = [] { app::bdSwithUser(); },
                                       .shows = NoButton,
                                       .refusal = nullptr,
                                       .needed = 0,
                                       .take =
                                           [](StoreMessage message) {
                                             user().baiduLoginVo.setUid(message.param1);
                                             user().baiduLoginVo.setToken(message.param2);
                                             user().baiduLoginVo.setVerCode(message.param3);
                                             FunctionUtil::getInstance()->setRealNameStatus(toInt(message.param4));
                                           },
                                       .asksRealName = false,
                                       .exchange = &BaiduLoginScene::scene};

const StoreChannel StoreChannel::oppo{.start = [] { app::kekeLogin(); },
                                      .switchUser = [] { app::kekeSwitchUser(); },
                                      .shows = NoButton,
                                      .refusal = nullptr,
                                      .needed = 2,
                                      .take =
                                          [](StoreMessage message) {
                                            user().kekeLoginVo.setToken(message.param1);
                                            user().kekeLoginVo.setSsoid(message.param2);
                                          },
                                      .asksRealName = true,
                                      .exchange = &KekeLoginScene::scene};

const StoreChannel StoreChannel::vivo{.start = [] { app::vivoLogin(); },
                                      .switchUser = [] { app::vivoSwitchUser(); },
                                      .shows = NoButton,
                                      .refusal = nullptr,
                                      .needed = 3,
                                      .take =
                                          [](StoreMessage message) {
                                            user().vivoLoginVo.setName(message.param1);
                                            user().vivoLoginVo.setOpenId(message.param2);
                                            user().vivoLoginVo.setAuthToken(message.param3);
                                          },
                                      .asksRealName = false,
                                      .exchange = &VivoLoginScene::scene};

const StoreChannel StoreChannel::meizu{.start = [] { app::meizuLogin(); },
                                       .switchUser = nullptr,
                                       .shows = Button,
                                       .refusal = nullptr,
                                       .needed = 2,
                                       .take =
                                           [](StoreMessage message) {
                                             user().meizuLoginVo.setUid(message.param1);
                                             user().meizuLoginVo.setSessionId(message.param2);
                                           },
                                       .asksRealName = true,
                                       .exchange = &MeizuLoginScene::scene};

bool StoreChannel::accepts(StoreMessage message) const {
  if (refusal && message.param1 == refusal) return false;
  const std::string* words[] = {&message.param1, &message.param2, &message.param3};
  return std::none_of(words, words + needed, [](const std::string* word) { return word->empty(); });
}

void StoreChannel::askOtherUser() const {
  if (switchUser) switchUser();
}
