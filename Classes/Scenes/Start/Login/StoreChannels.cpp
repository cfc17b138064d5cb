#include "Scenes/Start/Login/StoreChannels.h"

#include <algorithm>

#include "Scenes/Start/Login/ChannelLoginScenes.h"
#include "Util/Phone/App.h"
#include "Util/Phone/FunctionUtil.h"
#include "Util/Phone/IpcUtil.h"
#include "Util/Team/UserData.h"

namespace {

using Told = const IpcMsg&;

}  // namespace

const StoreChannel StoreChannel::qihoo{.start = [] { app::qihooLogin(); },
                                       .switchUser = [] { app::qihooSwithUser(); },
                                       .shows = Nothing,
                                       .refusal = "-1",
                                       .needed = 0,
                                       .take = [](Told told) { user().setQihooToken(told.param1); },
                                       .asksRealName = false,
                                       .exchange = &QihooLoginScene::scene};

const StoreChannel StoreChannel::qq{.start = [] { app::qqLogin(); },
                                    .switchUser = nullptr,
                                    .shows = Loading,
                                    .refusal = nullptr,
                                    .needed = 0,
                                    .take =
                                        [](Told told) {
                                          user().setPf(told.param1);
                                          user().setPfKey(told.param2);
                                          user().setPayToken(told.param3);
                                          user().setOpenId(told.param4);
                                          user().setAccessToken(told.param5);
                                        },
                                    .asksRealName = false,
                                    .exchange = &QQLoginScene::scene};

const StoreChannel StoreChannel::ysdk{.start = [] { app::tencentYSDKLogin(0); },
                                      .switchUser = nullptr,
                                      .shows = Nothing,
                                      .refusal = nullptr,
                                      .needed = 3,
                                      .take =
                                          [](Told told) {
                                            TencentLoginVo& login = user().tencentLoginVo;
                                            login.setOpenId(told.param1);
                                            login.setAccessToken(told.param2);
                                            login.setPlatform(told.param3);
                                            login.setYsdkEnv(told.param4);
                                          },
                                      .asksRealName = false,
                                      .exchange = &TencentLoginScene::scene};

const StoreChannel StoreChannel::huawei{.start = [] { app::hwLogin(); },
                                        .switchUser = nullptr,
                                        .shows = Neither,
                                        .refusal = "0",
                                        .needed = 0,
                                        .take =
                                            [](Told told) {
                                              HwLoginVo& login = user().hwLoginVo;
                                              login.setUserId(told.param1);
                                              login.setUserLevel(told.param2);
                                              login.setHwTs(told.param3);
                                              login.setGameAuthSign(told.param4);
                                              login.setOpenIdSign(told.param5);
                                              login.setOpenId(told.param6);
                                            },
                                        .asksRealName = true,
                                        .exchange = &HwLoginScene::scene};

const StoreChannel StoreChannel::xiaomi{.start = [] { app::miLogin(FunctionUtil::getInstance()->getIsShenHe()); },
                                        .switchUser = nullptr,
                                        .shows = NoRow,
                                        .refusal = "0",
                                        .needed = 0,
                                        .take =
                                            [](Told told) {
                                              user().miLoginVo.setUid(told.param1);
                                              user().miLoginVo.setSession(told.param2);
                                            },
                                        .asksRealName = false,
                                        .exchange = &MiLoginScene::scene};

const StoreChannel StoreChannel::baidu{.start = [] { app::baiduLogin(); },
                                       .switchUser = [] { app::bdSwithUser(); },
                                       .shows = NoButton,
                                       .refusal = nullptr,
                                       .needed = 0,
                                       .take =
                                           [](Told told) {
                                             user().baiduLoginVo.setUid(told.param1);
                                             user().baiduLoginVo.setToken(told.param2);
                                             user().baiduLoginVo.setVerCode(told.param3);
                                             FunctionUtil::getInstance()->setRealNameStatus(toInt(told.param4));
                                           },
                                       .asksRealName = false,
                                       .exchange = &BaiduLoginScene::scene};

const StoreChannel StoreChannel::oppo{.start = [] { app::kekeLogin(); },
                                      .switchUser = [] { app::kekeSwitchUser(); },
                                      .shows = NoButton,
                                      .refusal = nullptr,
                                      .needed = 2,
                                      .take =
                                          [](Told told) {
                                            user().kekeLoginVo.setToken(told.param1);
                                            user().kekeLoginVo.setSsoid(told.param2);
                                          },
                                      .asksRealName = true,
                                      .exchange = &KekeLoginScene::scene};

const StoreChannel StoreChannel::vivo{.start = [] { app::vivoLogin(); },
                                      .switchUser = [] { app::vivoSwitchUser(); },
                                      .shows = NoButton,
                                      .refusal = nullptr,
                                      .needed = 3,
                                      .take =
                                          [](Told told) {
                                            user().vivoLoginVo.setName(told.param1);
                                            user().vivoLoginVo.setOpenId(told.param2);
                                            user().vivoLoginVo.setAuthToken(told.param3);
                                          },
                                      .asksRealName = false,
                                      .exchange = &VivoLoginScene::scene};

const StoreChannel StoreChannel::meizu{.start = [] { app::meizuLogin(); },
                                       .switchUser = nullptr,
                                       .shows = Button,
                                       .refusal = nullptr,
                                       .needed = 2,
                                       .take =
                                           [](Told told) {
                                             user().meizuLoginVo.setUid(told.param1);
                                             user().meizuLoginVo.setSessionId(told.param2);
                                           },
                                       .asksRealName = true,
                                       .exchange = &MeizuLoginScene::scene};

bool StoreChannel::accepts(Told told) const {
  if (refusal && told.param1 == refusal) return false;
  const std::string* words[] = {&told.param1, &told.param2, &told.param3};
  return std::none_of(words, words + needed, [](const std::string* word) { return word->empty(); });
}

void StoreChannel::askOtherUser() const {
  if (switchUser) switchUser();
}
