/*
 * Adds the sample world and, if asked to, the sample server to a Runtime. The base class has
 * opened the engine before the constructor's body runs, so the body can already look for files. It
 * then loads the keys, starts the server from them and points the game's addresses at it.
 */
#include "host/desktop/program.h"

#include "Base/Keys.h"
#include "engine/base/files.h"
#include "engine/base/log.h"
#include "engine/base/text.h"
#include "engine/draw/ink.h"
#include "host/desktop/places.h"
#include "sample/server/server.h"
#include "sample/world/ink.h"
#include "sample/world/world.h"

Program::Program(const Options& options)
    : Runtime({options.width, options.height, options.data, options.resources, options.device, options.sound}) {
  if (!options.world.empty()) world_ = std::make_unique<sample::World>(options.world);
  // The painted inks are used only with a sample world and if the game's files lack this picture.
  const bool paintedRows = world_ && files::find("panel007.png").empty();
  font::setInk(paintedRows ? &sample::readableInk : nullptr);
  font::setHintInk(paintedRows ? &sample::inkOnPale : nullptr);
  files::setStandIns(world_.get());
  readKeys(options.resources);
  constexpr std::string_view kHere = sample::Server::kHere;
  if (options.server && keys().updateBaseUrl.starts_with(kHere)) {
    logInfo("the sample server is used instead of %s", keys().updateBaseUrl);
    // The port is the same at each start, since the game remembers the address of its server.
    server_ = std::make_unique<sample::Server>(
        sample::Server::Options{.world = options.world,
                                .signingKeys = keys().signing,
                                .port = toInt(keys().updateBaseUrl.substr(kHere.size())),
                                .clubs = options.data + kClubs,
                                .gameRuns = true,
                                .showsProgress = options.showsProgress});
    // Replaced only now, since the port was taken from the old address.
    keys().updateBaseUrl = server_->address() + "update/";
    keys().cdnBaseUrl = server_->address() + "cdn";
  }
}

// Static, because main() needs the keys before a Program exists. A resource folder without a key
// file falls back to the project's.
void Program::readKeys(const std::string& resources) {
  const std::string own = resources + kKeyFile;
  loadKeys(files::isFile(own) ? own : places::sources() + kKeyFile);
}

Program::~Program() {
  font::setInk(nullptr);
  font::setHintInk(nullptr);
}
