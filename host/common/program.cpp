/*
 * Starts the parts of the game in the order in which they need each other, and ends them with the
 * stage first and the graphics near the end. Launching and changes between foreground and
 * background are passed on to the application.
 */
#include "host/common/program.h"

#include "Base/Keys.h"
#include "engine/audio/audio.h"
#include "engine/base/mainthread.h"
#include "engine/base/settings.h"
#include "engine/base/single.h"
#include "engine/base/text.h"
#include "engine/draw/picture.h"
#include "engine/net/httpclient.h"
#include "engine/scene/stage.h"
#include "host/common/places.h"
#include "sample/server/server.h"
#include "sample/world/world.h"

Program::Program(const Options& options) {
  files::setRoot(options.resources.empty() ? options.data : options.resources);
  files::setWritableDirectory(options.data);
  files::setSearchPaths({});
  if (!options.world.empty()) world_ = std::make_unique<sample::World>(options.world);
  // The files keep a plain pointer to the world, which is why the destructor clears it before
  // world_ goes.
  files::setStandIns(world_.get());
  const std::string keyFile = "/config/settings.json", own = options.resources + keyFile;
  loadKeys(files::isFile(own) ? own : places::sources() + keyFile);
  settings::reload();
  constexpr std::string_view kHere = "http://127.0.0.1:";
  if (options.server && keys().updateBaseUrl.starts_with(kHere)) {
    // The same port at each start, since the game remembers the address of its server.
    server_ = std::make_unique<sample::Server>(
        sample::Server::Options{.world = options.world,
                                .signingKeys = keys().signing,
                                .port = toInt(keys().updateBaseUrl.substr(kHere.size())),
                                .newPlayer = options.newPlayer});
    // Done before launch(), so that the game sees the addresses of the running server from its
    // first request.
    keys().updateBaseUrl = server_->address() + "update/";
    keys().cdnBaseUrl = server_->address() + "cdn";
  }
  graphics::open(options.device);
  if (options.sound) audio::open();
  stage::open(options.width, options.height);
}

// Each of these may still call what comes after it.
Program::~Program() {
  stage::close();
  HttpClient::shutdown();
  runWaitingOnMain();  // what was to be let go in the next frame
  // Goes before the singletons, since the application's destructor may still use them.
  application_ = nullptr;
  singles::drop();
  settings::flush();
  audio::close();
  pictures::dropUnused();
  graphics::close();
  files::setStandIns(nullptr);
  files::setSearchPaths({});
}

void Program::launch() { launch(makeApplication()); }

void Program::launch(std::unique_ptr<Application> application) {
  application_ = std::move(application);
  application_->launched();
  // One step without elapsed time, right after the first scene was set.
  stage::step(0);
}

void Program::toBackground() {
  // A repeated call has no effect, so the application gets each change once.
  if (std::exchange(inBackground_, true)) return;
  touches::cancel();
  if (application_) application_->enteredBackground();
  stage::stopLoop();
  graphics::keepDrawn();
  settings::flush();
}

void Program::toForeground() {
  if (!std::exchange(inBackground_, false)) return;
  // The loop runs again before the application is told, the reverse of toBackground().
  stage::startLoop();
  if (application_) application_->willEnterForeground();
}
