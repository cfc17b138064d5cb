// The functions of the app's drawing surface, the Java class com.kestrom.goalmere.GameSurface. All must be called on
// the thread that called start().
#include "Base/Keys.h"
#include "engine/base/files.h"
#include "engine/draw/canvas.h"
#include "engine/net/connections.h"
#include "engine/scene/backkey.h"
#include "engine/scene/stage.h"
#include "engine/ui/editbox.h"
#include "engine/ui/typing.h"
#include "host/common/display.h"
#include "host/common/phonefont.h"
#include "host/common/phonekeyboard.h"
#include "host/common/runtime.h"
#include "host/jni/java.h"

#define ENTRY(type, name) extern "C" JNIEXPORT type JNICALL Java_com_kestrom_goalmere_GameSurface_##name

namespace {

std::unique_ptr<Runtime> program;
Display display;
bool draws = false;
int covered = 0;  // pixels of the display that the phone's keyboard covers

}  // namespace

// Starts the game. Without "drawing" it needs no OpenGL context, and nothing is visible. Throws IllegalStateException
// if the resources contain no settings.
ENTRY(void, start)
(JNIEnv* env, jclass, jstring data, jstring resources, jint width, jint height, jboolean drawing) {
  program = nullptr;
  draws = drawing;
  display = {.width = width, .height = height};
  covered = 0;
  const std::string folder = java::text(env, resources), keyFile = folder + Runtime::kKeyFile;
  loadKeys(keyFile);
  if (keys().updateBaseUrl.empty()) {
    const std::string fault = "The game's keys and addresses are missing or broken: " + keyFile;
    env->ThrowNew(env->FindClass("java/lang/IllegalStateException"), fault.c_str());
    return;
  }
  font::setFinder([] { return phoneFonts("/system"); });
  // The HTTP library does not find a phone's own certificates, so the resources can contain some.
  const std::string certificates = folder + "/config/certificates.pem";
  connections::certificates = files::isFile(certificates) ? certificates : "";
  program =
      std::make_unique<Runtime>(Runtime::Setup{.width = width,
                                               .height = height,
                                               .data = java::text(env, data),
                                               .resources = folder,
                                               .device = drawing ? graphics::Device::OpenGl : graphics::Device::Null,
                                               .sound = draws});
  program->launch();
}

// Runs one frame. Returns false when the game has ended and the app may close.
ENTRY(jboolean, frame)(JNIEnv*, jclass, jfloat seconds) {
  if (!program) return false;
  stage::step(seconds);
  phoneKeyboard::clear(display, covered);
  if (draws) stage::draw();
  return !stage::hasEnded();
}

ENTRY(void, stop)(JNIEnv*, jclass) { program = nullptr; }

// Called after each new surface except for the first. Its OpenGL context has nothing of what was drawn before.
ENTRY(void, newContext)(JNIEnv*, jclass) { graphics::contextLost(); }

ENTRY(void, press)(JNIEnv*, jclass, jfloat x, jfloat y) { display.press({x, y}); }
ENTRY(void, move)(JNIEnv*, jclass, jfloat x, jfloat y) { touches::move(display.toStage({x, y})); }
ENTRY(void, lift)(JNIEnv*, jclass, jfloat x, jfloat y) { touches::lift(display.toStage({x, y})); }
ENTRY(void, cancel)(JNIEnv*, jclass) { touches::cancel(); }

// Returns false if nothing in the game has handled the key. The app can then ask whether to leave.
ENTRY(jboolean, backKey)(JNIEnv*, jclass) {
  if (!keyboard::openFor()) return pressBackKey();
  keyboard::dismiss();
  return true;
}

ENTRY(jint, inputType)(JNIEnv*, jclass) { return phoneKeyboard::inputType(); }
// These return the text in the open edit box, and where it is seen: left, top, width and height in pixels. Null if no
// box is open.
ENTRY(jstring, typedText)(JNIEnv* env, jclass) {
  const EditBox* box = keyboard::openFor();
  return box ? java::string(env, box->text()) : nullptr;
}
ENTRY(jintArray, typingPlace)(JNIEnv* env, jclass) {
  const jintArray place = keyboard::openFor() ? env->NewIntArray(4) : nullptr;
  if (!place) return nullptr;
  const Rect box = display.toPixels(keyboard::place());
  const jint sides[] = {static_cast<jint>(box.x), static_cast<jint>(box.y), static_cast<jint>(box.width),
                        static_cast<jint>(box.height)};
  env->SetIntArrayRegion(place, 0, 4, sides);
  return place;
}
ENTRY(void, keyboardCovers)(JNIEnv*, jclass, jint pixels) { covered = std::clamp(pixels, 0, display.height); }
ENTRY(void, type)(JNIEnv* env, jclass, jstring text) { keyboard::type(java::text(env, text)); }
ENTRY(void, erase)(JNIEnv*, jclass) { keyboard::erase(); }
ENTRY(void, confirm)(JNIEnv*, jclass) { keyboard::confirm(); }
ENTRY(void, dismiss)(JNIEnv*, jclass) { keyboard::dismiss(); }

ENTRY(void, pause)(JNIEnv*, jclass) {
  if (program) program->toBackground();
}
ENTRY(void, resume)(JNIEnv*, jclass) {
  if (program) program->toForeground();
}
