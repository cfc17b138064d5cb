/*
 * Connects the engine with the app's Java class. JNI_OnLoad() stores the virtual machine and the
 * class, then installs the host, the log sink and the store of secrets. From then on a call of the
 * host gets the JNIEnv of its thread, builds a signature from the C++ values, calls the static
 * method and converts its answer. The machine and the class are shared by the threads and are
 * written only in JNI_OnLoad().
 */
#include "host/jni/java.h"

#include <cstdio>
#include <cstring>

#include "Util/Phone/App.h"
#include "engine/base/log.h"
#include "engine/base/settings.h"
#include "engine/base/text.h"

namespace {

constexpr const char* kClass = "com/kestrom/goalmere/Goalmere";

JavaVM* machine = nullptr;
jclass appClass = nullptr;

// The signs are in the order of the alternatives in Host::Value: nothing, int, long long and text.
// A new or moved alternative needs a change here and in the switch of call().
const char* signOf(const Host::Value& value) {
  constexpr const char* kSigns[] = {"V", "I", "J", "Ljava/lang/String;"};
  return kSigns[value.index()];
}

// Releases the Java references that a call has created.
class Frame {
 public:
  explicit Frame(JNIEnv* env) : env_(env), open_(env && env->PushLocalFrame(16) == JNI_OK) {}
  ~Frame() {
    if (open_) env_->PopLocalFrame(nullptr);
  }
  explicit operator bool() const { return open_; }

 private:
  JNIEnv* env_;
  bool open_;
};

// Calls the static methods of the app's class.
class JavaHost : public Host {
 public:
  // The kind of value that result holds on entry selects the Java return type: an int there and
  // one text argument give "(Ljava/lang/String;)I". A Java exception can leave a meaningless
  // number in result, so it counts only if true is returned.
  bool call(const std::string& method, std::span<const Value> arguments, Value& result) override {
    JNIEnv* env = java::environment();
    const Frame frame(env);
    if (!frame || !appClass) return false;
    std::string signature = "(";
    std::vector<jvalue> values;
    for (const Value& argument : arguments) {
      signature += signOf(argument);
      values.push_back(valueOf(env, argument));
    }
    signature += std::string(")") + signOf(result);
    const jmethodID id = env->GetStaticMethodID(appClass, method.c_str(), signature.c_str());
    if (!id) {
      // The failed search leaves a Java exception pending, and ordinary JNI calls are not allowed
      // until it is cleared.
      env->ExceptionClear();
      logWarnOnce("the app has no method " + method + signature);
      return false;
    }
    switch (result.index()) {
      case 0:
        env->CallStaticVoidMethodA(appClass, id, values.data());
        break;
      case 1:
        result = static_cast<int>(env->CallStaticIntMethodA(appClass, id, values.data()));
        break;
      case 2:
        result = static_cast<long long>(env->CallStaticLongMethodA(appClass, id, values.data()));
        break;
      default: {
        const auto string = static_cast<jstring>(env->CallStaticObjectMethodA(appClass, id, values.data()));
        // After an exception the returned reference is not valid and must not be read.
        if (!env->ExceptionCheck()) result = java::text(env, string);
      }
    }
    if (!env->ExceptionCheck()) return true;
    env->ExceptionDescribe();
    env->ExceptionClear();
    logWarnOnce("the app's method " + method + " has failed");
    return false;
  }

 private:
  static jvalue valueOf(JNIEnv* env, const Value& argument) {
    jvalue value{};
    if (const int* number = std::get_if<int>(&argument)) value.i = *number;
    if (const long long* number = std::get_if<long long>(&argument)) value.j = *number;
    if (const std::string* text = std::get_if<std::string>(&argument)) value.l = java::string(env, *text);
    return value;
  }
};

// Detaches a thread that was attached for a call. Android ends the app if a thread ends without that.
struct Attached {
  bool isOurs = false;
  ~Attached() {
    if (isOurs) machine->DetachCurrentThread();
  }
};

JavaHost javaHost;

void tellApp(LogLevel level, const std::string& line) {
  constexpr int kInfo = 4, kWarn = 5;  // Android's log levels
  if (!app::log(level == LogLevel::Warn ? kWarn : kInfo, line)) std::fprintf(stderr, "%s\n", line.c_str());
}

class JavaSecrets : public secrets::Store {
 public:
  std::string get(const std::string& key) override { return app::getSecret(key); }
  bool set(const std::string& key, const std::string& value) override { return app::setSecret(key, value); }
  void remove(const std::string& key) override { app::setSecret(key, std::string()); }
} javaSecrets;

}  // namespace

extern "C" JNIEXPORT jint JNICALL JNI_OnLoad(JavaVM* vm, void*) {
  // environment() reads this, so it must be set first.
  machine = vm;
  JNIEnv* env = java::environment();
  // The class is looked up here, since threads that the game starts cannot find the app's classes.
  if (const jclass local = env->FindClass(kClass))
    appClass = static_cast<jclass>(env->NewGlobalRef(local));
  else
    env->ExceptionClear();
  Host::use(&javaHost);
  setLogSink(tellApp);
  secrets::setStore(&javaSecrets);
  return JNI_VERSION_1_6;
}

namespace java {

JNIEnv* environment() {
  struct Into {  // a desktop's jni.h needs a void**, a phone's a JNIEnv**
    JNIEnv** env;
    operator void**() const { return reinterpret_cast<void**>(env); }
    operator JNIEnv**() const { return env; }
  };
  // Its destructor runs as the thread ends. A thread that Java started is attached already, so
  // isOurs stays false and it isn't detached here.
  thread_local Attached attached;
  JNIEnv* env = nullptr;
  if (!machine) return nullptr;
  if (machine->GetEnv(reinterpret_cast<void**>(&env), JNI_VERSION_1_6) == JNI_EDETACHED)
    attached.isOurs = machine->AttachCurrentThreadAsDaemon(Into{&env}, nullptr) == JNI_OK;
  return env;
}

std::string text(JNIEnv* env, jstring string) {
  if (!string) return "";
  std::u16string units(static_cast<size_t>(env->GetStringLength(string)), 0);
  env->GetStringRegion(string, 0, static_cast<jsize>(units.size()), reinterpret_cast<jchar*>(units.data()));
  std::string result;
  for (size_t i = 0; i < units.size(); ++i) {
    char32_t point = units[i];
    const bool pair = point >= 0xd800 && point < 0xdc00 && i + 1 < units.size() && (units[i + 1] & 0xfc00) == 0xdc00;
    // In hexadecimal, D83D DE00 gives 10000 + F400 + 200 = 1F600. Half a pair on its own goes to
    // utf8() as it is.
    if (pair) point = 0x10000 + ((point & 0x3ff) << 10) + (units[++i] & 0x3ff);
    result += utf8(point);
  }
  return result;
}

jstring string(JNIEnv* env, const std::string& text) {
  std::vector<jchar> units;
  for (char32_t point : codePoints(text)) {
    if (point >= 0x10000) {
      // The reverse of text(): 1F600 less 10000 is F600, whose upper bits give D83D and whose
      // lower ten give DE00. The first half must be stored before point is overwritten.
      units.push_back(static_cast<jchar>(0xd800 + ((point - 0x10000) >> 10)));
      point = 0xdc00 + ((point - 0x10000) & 0x3ff);
    }
    units.push_back(static_cast<jchar>(point));
  }
  return env->NewString(units.data(), static_cast<jsize>(units.size()));
}

}  // namespace java

std::vector<char> byteArrayToCharX(JNIEnv* env, jbyteArray array) {
  std::vector<char> bytes(static_cast<size_t>(env->GetArrayLength(array)));
  env->GetByteArrayRegion(array, 0, static_cast<jsize>(bytes.size()), reinterpret_cast<jbyte*>(bytes.data()));
  return bytes;
}

std::string ConvertJByteaArrayToChars(JNIEnv* env, jbyteArray array) {
  const std::vector<char> bytes = byteArrayToCharX(env, array);
  return {bytes.begin(), bytes.end()};
}

jbyteArray charXToByteArray(JNIEnv* env, const char* text) {
  // The length ends at the first zero byte, so text must contain one. ConvertJByteaArrayToChars()
  // takes its length from the array instead and keeps zero bytes.
  const auto length = static_cast<jsize>(std::strlen(text));
  const jbyteArray array = env->NewByteArray(length);
  // NewByteArray() gives null when memory is short; the caller then gets null with a Java
  // exception pending.
  if (array) env->SetByteArrayRegion(array, 0, length, reinterpret_cast<const jbyte*>(text));
  return array;
}
