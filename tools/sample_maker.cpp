/*
 * Fills a folder with the sample's world and, if asked, serves it on this machine. The keys are
 * loaded first, because serve() takes the database and signing keys from them. Faults from
 * makeWorld() are printed and end the program with 1 before a server starts.
 */
#include <unistd.h>

#include <cstdio>
#include <string>

#include "Base/Keys.h"
#include "Data/Table.h"
#include "engine/base/files.h"
#include "engine/base/text.h"
#include "host/desktop/places.h"
#include "sample/maker/maker.h"
#include "sample/server/server.h"
#include "sample/world/world.h"

namespace {

constexpr char kHelp[] =
    "usage: sample-maker <folder sample> <folder to fill> [--serve [port]]\n"
    "Merges the content of all features. With --serve it then answers on this machine until it is ended.\n";

int serve(const std::string& world, int port) {
  // The server calculates the powers of clubs like the game, from the same tables and files.
  sample::World files(world);
  files::setStandIns(&files);
  files::setWritableDirectory(world + "/db");
  config::setKey(keys().database);
  const sample::Server server({.world = world, .signingKeys = keys().signing, .port = port});
  // With port 0, whichever port the server got is accepted.
  if (port > 0 && server.port() != port) {
    std::fprintf(stderr, "Port %d is in use, maybe by the game on this machine: end that program first.\n", port);
    return 1;
  }
  std::printf("%supdate/\n", server.address().c_str());
  // Output to a pipe is buffered, and as the loop below never ends, a waiting reader would not get
  // the address without this.
  std::fflush(stdout);
  while (true) pause();
}

}  // namespace

int main(int count, char** arguments) {
  const bool serves = count > 3 && std::string(arguments[3]) == "--serve";
  if (count < 3 || (count > 3 && !serves)) {
    std::fputs(kHelp, stderr);
    return 2;
  }
  loadKeys(places::sources() + "/config/settings.json");
  const auto faults = sample::makeWorld(arguments[1], arguments[2]);
  for (const std::string& fault : faults) std::fprintf(stderr, "%s\n", fault.c_str());
  if (!faults.empty()) return 1;
  return serves ? serve(arguments[2], count > 4 ? toInt(arguments[4]) : 8907) : 0;
}
