// The functions with which the app's Java part reports events. They run on the app's threads, so each sends a message
// to the main thread.
#include "Util/Phone/IpcUtil.h"
#include "engine/base/log.h"
#include "engine/scene/stage.h"
#include "host/jni/java.h"

// The virtual machine finds a native method by its exported name, made of package, class and
// method. ENTRY(onVideoEnd) ends in _onVideoEnd, so the name given here must equal the one
// declared in Java.
#define ENTRY(name) extern "C" JNIEXPORT void JNICALL Java_com_kestrom_goalmere_Goalmere_##name
// The preprocessor joins the prefix to name, so name must be a string literal.
#define LOG(name, ...) logInfo("Java_com_kestrom_goalmere_Goalmere_" name, ##__VA_ARGS__)

ENTRY(quitGame)(JNIEnv*, jclass) {
  LOG("quitGame");
  // Waiting messages are discarded first, then the stage is told to end. This function sends no
  // message of its own.
  IpcUtil::getInstance()->clearAllMessages();
  stage::end();
}

ENTRY(onUpdateResult)(JNIEnv*, jclass, jint result) {
  LOG("onUpdateResult");
  logInfo("onUpdateResult:%d", result);
  IpcUtil::tell("checkUpdate", std::to_string(result));
}

ENTRY(getAppInfoResp)(JNIEnv* env, jclass, jint code, jstring version, jstring info) {
  // The Java references are valid only until this function returns, so the texts are copied before
  // the message is sent.
  const std::string a = java::text(env, version), b = java::text(env, info);
  LOG("getAppInfoResp:%d,%s,%s", code, a, b);
  IpcUtil::tell("getAppInfo", std::to_string(code), a, b);
}

ENTRY(onVideoEnd)(JNIEnv*, jclass) {
  LOG("onVideoEnd");
  IpcUtil::tell("video");
}

ENTRY(onShowLoginBt)(JNIEnv*, jclass) {
  LOG("onShowLoginBt");
  IpcUtil::tell("ucShowLoginBt");
}

ENTRY(onLoginAfterInit)(JNIEnv*, jclass) {
  LOG("onLoginAfterInit");
  IpcUtil::tell("ucLogin");
}

ENTRY(onUcPayResult)(JNIEnv*, jclass, jint result) {
  LOG("onUcPayResult:%d", result);
  // The desktop's sample store sends this message too, with "0" for a paid and "-1" for an unpaid
  // purchase.
  IpcUtil::tell("ucPayResultResp", std::to_string(result));
}

ENTRY(uploadDeviceIdResp)(JNIEnv* env, jclass, jstring id) {
  LOG("uploadDeviceIdResp");
  IpcUtil::tell("uploadDeviceId", java::text(env, id));
}

ENTRY(onSendUcSidToServer)(JNIEnv* env, jclass, jstring session) {
  LOG("onSendUcSidToServer");
  IpcUtil::tell("ucSid", java::text(env, session));
}

ENTRY(onAccountSwitch)(JNIEnv* env, jclass, jstring account) {
  LOG("onAccountSwitch");  // without the text: some stores send a session
  IpcUtil::tell("ucAccountSwitch", java::text(env, account));
}

ENTRY(getDeviceIdResp)(JNIEnv* env, jclass, jstring id) {
  LOG("getDeviceIdResp");
  IpcUtil::tell("getDeviceId", java::text(env, id));
}
