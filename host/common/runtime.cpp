/*
 * Opens files, settings, graphics, sound and stage in turn, runs one application on them and
 * closes them again. launch() installs the application and steps the stage once by zero seconds;
 * the destructor lets go of it before settings, sound and graphics are closed. In between,
 * toBackground() and toForeground() stop and resume connections, stage loop and sound, and share
 * inBackground_, so that repeating either has no effect.
 */
#include "host/common/runtime.h"

#include "engine/audio/audio.h"
#include "engine/base/files.h"
#include "engine/base/mainthread.h"
#include "engine/base/settings.h"
#include "engine/base/single.h"
#include "engine/draw/picture.h"
#include "engine/net/connections.h"
#include "engine/net/httpclient.h"
#include "engine/scene/stage.h"

Runtime::Runtime(const Setup& setup) {
  files::setRoot(setup.resources.empty() ? setup.data : setup.resources);
  files::setWritableDirectory(setup.data);
  files::setSearchPaths({});
  settings::reload();
  graphics::open(setup.device);
  if (setup.sound) audio::open();
  stage::open(setup.width, setup.height);
}

// The order matters: each of these may still use what is closed after it.
Runtime::~Runtime() {
  stage::close();
  HttpClient::shutdown();
  // toBackground() may have set this, and a program can end without coming back to the foreground.
  connections::asleep = false;
  runWaitingOnMain();  // releases objects that were kept until the next frame
  application_ = nullptr;
  singles::drop();
  settings::flush();
  audio::close();
  pictures::dropUnused();
  graphics::close();
  files::setStandIns(nullptr);
  files::setSearchPaths({});
}

void Runtime::launch() { launch(makeApplication()); }

void Runtime::launch(std::unique_ptr<Application> application) {
  application_ = std::move(application);
  application_->launched();
  stage::step(0);
}

void Runtime::toBackground() {
  // exchange() returns the old value, so a second call in a row leaves before anything is stopped
  // twice.
  if (std::exchange(inBackground_, true)) return;
  connections::asleep = true;
  touches::cancel();
  if (application_) application_->enteredBackground();
  audio::sleep();
  stage::stopLoop();
  graphics::keepDrawn();
  settings::flush();
}

void Runtime::toForeground() {
  if (!std::exchange(inBackground_, false)) return;
  connections::asleep = false;
  stage::startLoop();
  audio::wake();
  if (application_) application_->willEnterForeground();
}
