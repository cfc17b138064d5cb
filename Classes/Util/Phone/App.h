#pragma once
#include "Util/Phone/Host.h"

// A method of the app around the game; on a phone, a static one of its class Goalmere with these types. Called without
// such an app it does nothing.
template <class Signature>
struct AppMethod;

template <class... A>
struct AppMethod<void(A...)> {
  const char* name;

  // False when the app has no such method.
  bool operator()(const A&... arguments) const {
    const Host::Value all[] = {Host::Value(arguments)..., Host::Value()};
    Host::Value nothing;
    return Host::run(name, std::span(all, sizeof...(A)), nothing);
  }
};

template <class R, class... A>
struct AppMethod<R(A...)> {
  const char* name;
  R otherwise{};  // the answer when the app has no such method

  R operator()(const A&... arguments) const {
    const Host::Value all[] = {Host::Value(arguments)..., Host::Value()};
    Host::Value result = otherwise;
    const bool there = Host::run(name, std::span(all, sizeof...(A)), result);
    return there && std::holds_alternative<R>(result) ? std::get<R>(result) : otherwise;
  }
};

// All that the game asks of the app. Text is String in Java, long long is long. What an event is named after answers
// later, through Goalmere's native methods (host/jni/events.cpp).
namespace app {

using Text = std::string;

// ---- the phone
inline const AppMethod<void(int, Text)> log{"log"};  // a line of the game's log, with the priority of Android's
inline const AppMethod<void(Text)> toast{"toast"};
inline const AppMethod<void(Text)> copyStrToClipBoard{"copyStrToClipBoard"};
inline const AppMethod<void(Text)> showWebView{"showWebView"};  // an address, shown inside the app
inline const AppMethod<void(Text)> showWebViewWithBrowser{"showWebViewWithBrowser"};
inline const AppMethod<void()> playVideo{"playVideo"};  // the opening film; onVideoEnd
inline const AppMethod<int()> getNetWorkStatus{"getNetWorkStatus", 2};
inline const AppMethod<int()> getBattery{"getBattery", 100};  // percent
inline const AppMethod<long long()> getNow{"getNow"};         // milliseconds since 1970
inline const AppMethod<Text()> getDeviceIdStr{"getDeviceIdStr"};
inline const AppMethod<void()> getDeviceId{"getDeviceId"};        // getDeviceIdResp
inline const AppMethod<void()> uploadDeviceID{"uploadDeviceID"};  // uploadDeviceIdResp

// Passwords and tokens, in the phone's keystore; an empty value removes one.
inline const AppMethod<Text(Text)> getSecret{"getSecret"};        // key
inline const AppMethod<void(Text, Text)> setSecret{"setSecret"};  // key, value

// ---- start and end
inline const AppMethod<Text()> getCompanyDir{"getCompanyDir"};
inline const AppMethod<void()> getAppInfo{"getAppInfo"};  // getAppInfoResp: code, version, check sum
inline const AppMethod<void()> onUserAgreed{"onUserAgreed"};
inline const AppMethod<void()> initOtherSdkAfterAgree{"initOtherSdkAfterAgree"};
inline const AppMethod<void(Text)> serverDown{"serverDown"};  // the server's notice
// Whether it is a part only, address, what is new, size, number of threads; onUpdateResult.
inline const AppMethod<void(Text, Text, Text, Text, Text)> cdnUpdate{"cdnUpdate"};
inline const AppMethod<void()> commonQuitGame{"commonQuitGame"};
inline const AppMethod<void(Text)> javaQuitGame{"javaQuitGame"};  // after this question

// ---- the store's channel
inline const AppMethod<void()> initUcSdk{"initUcSdk"};  // onLoginAfterInit
inline const AppMethod<void()> ucLogin{"ucLogin"};      // onSendUcSidToServer, or onShowLoginBt when it was cancelled
// Server, player, team, price or "", address that hears of the payment, order, account at the channel; onUcPayResult.
inline const AppMethod<void(Text, Text, Text, Text, Text, Text, Text)> ucPay{"ucPay"};
// Player, team, its level, server, the server's name, day of registration.
inline const AppMethod<void(Text, Text, Text, Text, Text, Text)> ucSdkSubmitExtendData{"ucSdkSubmitExtendData"};

// ---- channels of other stores, each in the app for that store only
inline const AppMethod<void()> qihooLogin{"qihooLogin"}, qihooSwithUser{"qihooSwithUser"};
inline const AppMethod<void()> qqLogin{"qqLogin"};
inline const AppMethod<void(int)> tencentYSDKLogin{"tencentYSDKLogin"};  // always 0
inline const AppMethod<void()> tencentYSDKGameStard{"tencentYSDKGameStard"};
inline const AppMethod<void()> hwLogin{"hwLogin"};
inline const AppMethod<void(int)> checkMissingOrder{"checkMissingOrder"};  // Huawei's, always 0
inline const AppMethod<void(int)> miLogin{"miLogin"};                      // 1: the store reviews the game
inline const AppMethod<void()> baiduLogin{"baiduLogin"}, bdSwithUser{"bdSwithUser"};
inline const AppMethod<void()> kekeLogin{"kekeLogin"}, kekeSwitchUser{"kekeSwitchUser"};
inline const AppMethod<void()> vivoLogin{"vivoLogin"}, vivoSwitchUser{"vivoSwitchUser"};
inline const AppMethod<void()> meizuLogin{"meizuLogin"};
inline const AppMethod<void()> verifyInfo{"verifyInfo"};  // the player's age
// Account, name, area, nickname, picture.
inline const AppMethod<void(Text, Text, Text, Text, Text)> setQihooUserInfo{"setQihooUserInfo"};
inline const AppMethod<void(Text)> yybUpdate{"yybUpdate"}, sdkAppUpdate{"sdkAppUpdate"}, sllUpdate{"sllUpdate"};
inline const AppMethod<void()> UmengCheckUpdate{"UmengCheckUpdate"};  // onUpdateResult

}  // namespace app
