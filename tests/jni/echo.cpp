// Built into a copy of the library for BothWays.java: answers the app's events, checks the results of the app's
// methods, and shows a box to type into.
#include <thread>

#include "Util/Helpers/Util.h"
#include "Util/Phone/App.h"
#include "Util/Phone/IpcUtil.h"
#include "engine/base/log.h"
#include "engine/base/notifications.h"
#include "engine/base/settings.h"
#include "engine/scene/stage.h"
#include "engine/ui/editbox.h"
#include "host/jni/java.h"

namespace {

struct Echo : Object {
  void onMessage(Object* object) {
    const auto* m = as<IpcMsg>(object);
    Util::toast(m->name + "|" + m->param1 + "|" + m->param2 + "|" + m->param3);
  }
};

}  // namespace

extern "C" JNIEXPORT void JNICALL Java_com_kestrom_goalmere_BothWays_echo(JNIEnv* env, jclass) {
  static const Ref<Echo> echo = make<Echo>();
  for (const char* name : {"checkUpdate", "getAppInfo", "video", "ucShowLoginBt", "ucLogin", "ucPayResultResp",
                           "uploadDeviceId", "ucSid", "ucAccountSwitch", "getDeviceId"})
    notifications::add(name, {echo.get(), &Echo::onMessage});
  stage::running()->add(make<EditBox>(Size{200, 40}, ""), Vec{320, 100});
  for (int i = 0; i < 2; ++i) app::playVideo();  // a method that this app lacks
  std::thread([] { logInfo("from a thread of the game"); }).join();
  const std::string token = secrets::get("token");
  secrets::set("token", "新的");
  const jbyteArray bytes = charXToByteArray(env, "令牌");
  const bool fine = ConvertJByteaArrayToChars(env, bytes) == token && byteArrayToCharX(env, bytes).size() == 6 &&
                    token == "令牌" && Util::getDeviceId() == "设备⚽🥅" && Util::getBattery() == 61 &&
                    Util::getNow() == 1700000000123LL && Util::getNetWorkStatus() == 2;
  if (!fine) env->ThrowNew(env->FindClass("java/lang/AssertionError"), "the app's answers are not understood");
}
