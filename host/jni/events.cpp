// What the app tells the game, on threads of its own: one message each, for the main thread.
#include "Util/IpcUtil.h"
#include "engine/base/log.h"
#include "engine/scene/stage.h"
#include "host/jni/java.h"

#define ENTRY(name) extern "C" JNIEXPORT void JNICALL Java_com_kestrom_goalmere_Goalmere_##name
#define LOG(name, ...) logInfo("Java_com_kestrom_goalmere_Goalmere_" name, ##__VA_ARGS__)

namespace {

void push(const char* name, std::string param1 = "", std::string param2 = "", std::string param3 = "") {
  IpcMsg message;
  message.name = name;
  message.param1 = std::move(param1);
  message.param2 = std::move(param2);
  message.param3 = std::move(param3);
  IpcUtil::getInstance()->pushMessageToQueue(message);
}

}  // namespace

ENTRY(quitGame)(JNIEnv*, jclass) {
  LOG("quitGame");
  IpcUtil::getInstance()->clearAllMessages();
  stage::end();
}

ENTRY(onUpdateResult)(JNIEnv*, jclass, jint result) {
  LOG("onUpdateResult");
  logInfo("onUpdateResult:%d", result);
  push("checkUpdate", std::to_string(result));
}

ENTRY(getAppInfoResp)(JNIEnv* env, jclass, jint code, jstring version, jstring info) {
  const std::string a = java::text(env, version), b = java::text(env, info);
  LOG("getAppInfoResp:%d,%s,%s", code, a, b);
  push("getAppInfo", std::to_string(code), a, b);
}

ENTRY(onVideoEnd)(JNIEnv*, jclass) {
  LOG("onVideoEnd");
  push("video");
}

ENTRY(onShowLoginBt)(JNIEnv*, jclass) {
  LOG("onShowLoginBt");
  push("ucShowLoginBt");
}

ENTRY(onLoginAfterInit)(JNIEnv*, jclass) {
  LOG("onLoginAfterInit");
  push("ucLogin");
}

ENTRY(onUcPayResult)(JNIEnv*, jclass, jint result) {
  LOG("onUcPayResult:%d", result);
  push("ucPayResultResp", std::to_string(result));
}

ENTRY(uploadDeviceIdResp)(JNIEnv* env, jclass, jstring id) {
  LOG("uploadDeviceIdResp");
  push("uploadDeviceId", java::text(env, id));
}

ENTRY(onSendUcSidToServer)(JNIEnv* env, jclass, jstring session) {
  LOG("onSendUcSidToServer");
  push("ucSid", java::text(env, session));
}

ENTRY(onAccountSwitch)(JNIEnv* env, jclass, jstring account) {
  const std::string text = java::text(env, account);
  LOG("onAccountSwitch:%s", text);
  push("ucAccountSwitch", text);
}

ENTRY(getDeviceIdResp)(JNIEnv* env, jclass, jstring id) {
  LOG("getDeviceIdResp");
  push("getDeviceId", java::text(env, id));
}
