#pragma once
#include "Util/Phone/Host.h"

// A method of the app around the game. On a phone it is a static method of the app's class Goalmere, with these types.
// Without such an app a call does nothing.
template <class Signature>
struct AppMethod;

template <class... A>
struct AppMethod<void(A...)> {
  const char* name;

  // Returns false if the app has no such method.
  bool operator()(const A&... arguments) const {
    const Host::Value all[] = {Host::Value(arguments)..., Host::Value()};
    Host::Value nothing;
    return Host::run(name, std::span(all, sizeof...(A)), nothing);
  }
};

template <class R, class... A>
struct AppMethod<R(A...)> {
  const char* name;
  R otherwise{};  // the result if the app has no such method

  R operator()(const A&... arguments) const {
    const Host::Value all[] = {Host::Value(arguments)..., Host::Value()};
    Host::Value result = otherwise;
    const bool there = Host::run(name, std::span(all, sizeof...(A)), result);
    return there && std::holds_alternative<R>(result) ? std::get<R>(result) : otherwise;
  }
};

// All methods of the app that the game calls. In Java, Text is String, and long long is long. A name such as
// "onVideoEnd" in a comment is the event by which the app responds later: a native method of Goalmere
// (host/jni/events.cpp).
namespace app {

using Text = std::string;

// ---- the phone
inline const AppMethod<void(int, Text)> log{"log"};  // a line of the game's log, with the priority of Android's
inline const AppMethod<void(Text)> toast{"toast"};
inline const AppMethod<void(Text)> copyStrToClipBoard{"copyStrToClipBoard"};
inline const AppMethod<void(Text)> showWebView{"showWebView"};  // opens an address inside the app
inline const AppMethod<void(Text)> showWebViewWithBrowser{"showWebViewWithBrowser"};
inline const AppMethod<void()> playVideo{"playVideo"};                  // the opening film; event: onVideoEnd
inline const AppMethod<int()> getNetWorkStatus{"getNetWorkStatus", 2};  // 1: paid mobile data
inline const AppMethod<int()> getBattery{"getBattery", 100};            // percent
inline const AppMethod<long long()> getNow{"getNow"};                   // milliseconds since 1970
inline const AppMethod<Text()> getDeviceIdStr{"getDeviceIdStr"};
inline const AppMethod<void()> getDeviceId{"getDeviceId"};        // event: getDeviceIdResp
inline const AppMethod<void()> uploadDeviceID{"uploadDeviceID"};  // event: uploadDeviceIdResp

// Passwords and tokens in the phone's keystore. Setting an empty value removes one.
inline const AppMethod<Text(Text)> getSecret{"getSecret"};        // key
inline const AppMethod<void(Text, Text)> setSecret{"setSecret"};  // key, value

// ---- start and end
inline const AppMethod<Text()> getCompanyDir{"getCompanyDir"};
inline const AppMethod<void()> getAppInfo{"getAppInfo"};      // event: getAppInfoResp, with code, version and check sum
inline const AppMethod<void()> onUserAgreed{"onUserAgreed"};  // not called at present
// Called at each start, even before the player has agreed to the terms.
inline const AppMethod<void()> initOtherSdkAfterAgree{"initOtherSdkAfterAgree"};
inline const AppMethod<void(Text)> serverDown{"serverDown"};  // shows the server's notice
// Arguments: whether the update is partial, address, news, size, number of threads. Event: onUpdateResult.
inline const AppMethod<void(Text, Text, Text, Text, Text)> cdnUpdate{"cdnUpdate"};
inline const AppMethod<void()> commonQuitGame{"commonQuitGame"};
inline const AppMethod<void(Text)> javaQuitGame{"javaQuitGame"};  // first asks the player to confirm this text

// ---- the store's channel
inline const AppMethod<void()> initUcSdk{"initUcSdk"};  // event: onLoginAfterInit
// Event: onSendUcSidToServer, or onShowLoginBt if the player has cancelled.
inline const AppMethod<void()> ucLogin{"ucLogin"};
// Arguments: server, player, team, price or "", address to notify of the payment, order, account at the channel. Event:
// onUcPayResult.
inline const AppMethod<void(Text, Text, Text, Text, Text, Text, Text)> ucPay{"ucPay"};
// Arguments: player, team, its level, server, the server's name, day of registration.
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
inline const AppMethod<void()> verifyInfo{"verifyInfo"};  // requests the player's age
// Arguments: account, name, area, nickname, picture.
inline const AppMethod<void(Text, Text, Text, Text, Text)> setQihooUserInfo{"setQihooUserInfo"};
inline const AppMethod<void(Text)> yybUpdate{"yybUpdate"}, sdkAppUpdate{"sdkAppUpdate"}, sllUpdate{"sllUpdate"};
inline const AppMethod<void()> UmengCheckUpdate{"UmengCheckUpdate"};  // event: onUpdateResult

}  // namespace app
