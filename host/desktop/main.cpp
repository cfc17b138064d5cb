/*
 * Turns the command line into one kind of run: the game in a window, a tour, chosen errands, a
 * picture of one screen or a printed list of screens. read() fills the Options, main() completes
 * them with keys, sample world, data folder and window, and then starts the run. Runs that find
 * faults return 1, while a wrong option ends the program with 2. Both ways of opening a chosen
 * screen go through visit(), whose wait function decides how time passes.
 */
#include <chrono>
#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <filesystem>
#include <map>
#include <optional>
#include <string>
#include <thread>

#include "Base/Keys.h"
#include "Control/LayerController.h"
#include "Data/NewDatabases.h"
#include "Data/Table.h"
#include "engine/base/files.h"
#include "engine/base/log.h"
#include "engine/draw/pages.h"
#include "engine/draw/picture.h"
#include "engine/scene/stage.h"
#include "host/desktop/desktophost.h"
#include "host/desktop/keyring.h"
#include "host/desktop/places.h"
#include "host/desktop/play.h"
#include "host/desktop/program.h"
#include "host/desktop/tourgame.h"
#include "host/desktop/window.h"
#include "sample/maker/maker.h"
#include "sample/server/server.h"
#include "sample/tour/seen.h"
#include "sample/tour/tour.h"
#include "sample/tour/view.h"
#include "sample/tour/visit.h"

namespace {

// read() fills this, but main() still changes it: without a display it turns on headless or tour,
// and the window's real size replaces the requested one.
struct Options {
  Program::Options program;
  bool headless = false, tour = false;
  std::string pictures = places::sources() + "/build/tour";
  std::vector<sample::Errand> errands;  // if there are any, the tour consists of these alone
  const Screen* screen = nullptr;       // the screen on which the game opens
  bool listsScreens = false;
  sample::Account account = sample::Account::ByServer;  // ByServer: the account for which the screen is made
};

// std::exit() does not unwind the stack, so objects that live in main() at this point are not
// destroyed.
[[noreturn]] void leave(const std::string& fault) {
  std::fprintf(stderr, "%s\n./run --help tells the options.\n", fault.c_str());
  std::exit(2);
}

// Reports mistakes that would otherwise look like network errors.
void check(const std::string& resources) {
  if (!std::filesystem::is_directory(resources)) leave("There is no folder " + resources);
  if (!files::isFile(resources + Program::kKeyFile))
    logInfo("%s has no config/settings.json: the project's own settings are used", resources);
  Program::readKeys(resources);
  // The key comes from the file that readKeys() has just loaded, and areReadable() depends on it,
  // so these three steps keep their order.
  config::setKey(keys().database);
  if (!config::areReadable(resources + "/"))
    leave("The databases in " + resources + " can't be used: does databaseKey in config/settings.json fit them?");
}

// Appends the errands of a feature, of a screen or, for "all", every one. Repeated --errand
// options add up, and an errand that matches two of them is listed twice. A list that has not
// grown means that the name is unknown.
void addErrands(Options& options, const std::string& name) {
  const size_t before = options.errands.size();
  std::ranges::copy_if(sample::Errands::all(), std::back_inserter(options.errands), [&](const sample::Errand& errand) {
    return name == "all" || errand.feature == name || errand.screen == name;
  });
  if (options.errands.size() == before) leave("No errand is for " + name);
}

const Screen* screenOf(const std::string& name) {
  const auto found = std::ranges::find(Screen::all(), name, &Screen::name);
  if (found == Screen::all().end()) leave("No screen is named " + name + "; --screen alone lists them.");
  return *found;
}

sample::Account accountOf(const std::string& name) {
  if (name == "manager") return sample::Account::Manager;
  if (name == "veteran") return sample::Account::Veteran;
  leave("--account wants manager or veteran.");
}

// Works from left to right and acts on some options at once: --help exits, and --resources is
// checked before later options are read. --headless and --tour share one picture folder, so the
// last one given counts.
Options read(int count, char** arguments) {
  Options options;
  for (int i = 1; i < count; ++i) {
    const std::string name = arguments[i];
    // An optional value is taken only if it does not look like an option: in "--tour --size
    // 640x1386", --tour keeps the default folder.
    const bool isFollowed = i + 1 < count && arguments[i + 1][0] != '-';
    // Takes the next argument even if it begins with a dash. The increment of i keeps the loop
    // from reading it again as an option.
    const auto value = [&]() -> std::string {
      if (i + 1 >= count) leave(name + " wants a value.");
      return arguments[++i];
    };
    if (name == "--help") {
      std::fputs(files::readPath(places::sources() + "/host/desktop/help.txt").value_or("").c_str(), stdout);
      std::exit(0);
    } else if (name == "--headless") {
      options.headless = true;
      if (isFollowed) options.pictures = arguments[++i];
    } else if (name == "--screen") {
      if (isFollowed)
        options.screen = screenOf(arguments[++i]);
      else
        options.listsScreens = true;
    } else if (name == "--account") {
      options.account = accountOf(value());
    } else if (name == "--tour") {
      options.tour = true;
      if (isFollowed) options.pictures = arguments[++i];
    } else if (name == "--errand") {
      options.tour = true;
      addErrands(options, value());
    } else if (name == "--size") {
      const std::string size = value();
      char end = 0;
      int &width = options.program.width, &height = options.program.height;
      // The %c catches leftovers: 640x1386 fills two fields and passes, 640x1386px fills three and
      // is refused.
      if (std::sscanf(size.c_str(), "%dx%d%c", &width, &height, &end) != 2 || width < 100 || height < 100 ||
          width > 8192 || height > 8192)
        leave("--size wants something like 640x1386, each between 100 and 8192.");
    } else if (name == "--data") {
      options.program.data = value();
    } else if (name == "--resources") {
      check(options.program.resources = value());
    } else {
      leave("Unknown option: " + name);
    }
  }
  return options;
}

bool hasDisplay() { return std::getenv("DISPLAY") || std::getenv("WAYLAND_DISPLAY"); }

// Plays the errands chosen with --errand, without the tour's search for further screens.
int playErrands(const Options& options) {
  TourGame game(options.program);
  const size_t found = sample::playErrands(game, options.pictures, options.errands).faults().size();
  // The negated bool adds 1 if a picture could not be written, so such a run fails even if the
  // errands went well.
  const size_t faults = found + !game.hasWrittenPictures();
  std::printf("%zu errands, %zu faults\n", options.errands.size(), faults);
  return faults == 0 ? 0 : 1;
}

// Works in three passes: the tour fills an album, showOthers() gets that album and returns a
// second one with the names it missed, and searchFor() looks for these. Faults are added up only
// after the last pass.
int playTour(const Options& options) {
  TourGame game(options.program);
  constexpr int kTaps = 1000000;  // practically no limit
  sample::Album album = sample::playTour(game, options.pictures, kTaps);
  const auto [others, missed] = sample::showOthers(game, options.pictures + "/others", album);
  for (const std::string& screen : missed) std::printf("searches for %s\n", screen.c_str());
  // Output to a pipe is buffered, so without this the names might not appear until the search is
  // over.
  std::fflush(stdout);
  sample::searchFor(game, album, missed, kTaps);
  constexpr size_t kPictureBudget = 128;  // MB
  // The shift rounds down to whole MB, so the budget is exceeded only from 129 MB on.
  const size_t held = pages::mostBytes() >> 20;
  std::printf("pictures held at most %zu MB of %zu\n", held, kPictureBudget);
  const size_t faults =
      album.faults().size() + others.faults().size() + (held > kPictureBudget) + !game.hasWrittenPictures();
  std::printf("%zu screens met, %zu others, %zu faults\n", album.screens().size(), others.screens().size(), faults);
  return faults == 0 ? 0 : 1;
}

int fail(const std::string& fault) {
  std::fprintf(stderr, "%s\n", fault.c_str());
  return 1;
}

// An account given with --account goes before the screen's own. options.screen must be set unless
// --account was given.
sample::Account accountFor(const Options& options) {
  return options.account == sample::Account::ByServer ? options.screen->account() : options.account;
}

// Screens for a newcomer are opened after he has founded his club.
constexpr const char* kFounded = "club.step, club.legendStep = 100, 100";

std::string visit(const Options& options, const Finger::Wait& wait) {
  return sample::visit(*options.screen, accountFor(options), options.program.world, wait);
}

// Plays without a visible window: it opens the chosen screen, lets the game run two more seconds
// and writes one picture. The path goes to stdout and warnings to stderr, so a script can read the
// path alone.
int takePicture(const Options& options) {
  TourGame game(options.program);
  game.start();
  game.changeClub(sample::Account::Newcomer, kFounded);
  const auto wait = [&](float seconds) { game.step(seconds); };
  if (const std::string fault = visit(options, wait); !fault.empty()) return fail(fault);
  game.step(2);
  std::string file = options.screen->name() + ".png";
  // Done before the folder is put in front, so that spaces in the folder's own name stay.
  std::ranges::replace(file, ' ', '-');
  file = options.pictures + "/" + file;
  if (!files::makeFolder(options.pictures)) return fail("cannot write " + file);
  game.picture(file);
  for (const std::string& line : game.warnings()) std::fprintf(stderr, "warning: %s\n", line.c_str());
  if (!game.hasWrittenPictures()) return 1;
  std::printf("%s\n", file.c_str());
  return 0;
}

// Prints all screens, each with the class of its topmost layer.
int listScreens(const Options& options) {
  // Filled in two passes by account but printed in the order of Screen::all(), which is why the
  // classes are kept until the end.
  std::map<const Screen*, std::string> classes;
  // A newcomer has no club yet, so his screens are opened with the veteran's account.
  for (const bool isManagers : {true, false}) {
    TourGame game(options.program);
    game.start();
    bool isLoggedIn = false;
    const auto wait = [&](float seconds) { game.step(seconds); };
    for (const Screen* screen : Screen::all()) {
      // The first pass takes the manager's screens, the second all others: a newcomer's screen
      // gives false != true and is skipped at first, then false != false and is opened.
      if ((screen->account() == sample::Account::Manager) != isManagers) continue;
      const auto account = isManagers ? sample::Account::Manager : sample::Account::Veteran;
      // Only the first screen of a pass goes through visit() with the account; the later ones are
      // opened directly in the game that is then running.
      if (std::exchange(isLoggedIn, true))
        stage::run(screen->open());
      else if (const std::string fault = sample::visit(*screen, account, options.program.world, wait); !fault.empty())
        return fail(fault);
      game.step(0.1f);
      classes[screen] = seen::className(*sample::topScreen());
      // Clears the layers before the next screen is opened.
      LayerController::getInstance()->purgeSelf();
    }
  }
  for (const Screen* screen : Screen::all())
    std::printf("%-40s %-34s %s/%s\n", screen->name().c_str(), classes[screen].c_str(), screen->area().c_str(),
                screen->feature().c_str());
  return 0;
}

}  // namespace

int main(int count, char** arguments) {
  Options options = read(count, arguments);
  // Decided after all options are known, because a chosen screen turns into a picture and anything
  // else into a tour. Listing the screens needs no window.
  if (!options.headless && !options.tour && !options.listsScreens && !hasDisplay()) {
    std::printf(options.screen ? "There is no display, so this leaves a picture.\n"
                               : "There is no display, so the tour plays by itself.\n");
    (options.screen ? options.headless : options.tour) = true;
  }
  const std::string& own = options.program.resources;
  Program::readKeys(own);
  // These runs depend on the sample server, which Program starts only if the address begins with
  // kHere.
  if ((options.tour || options.screen || options.listsScreens) &&
      !keys().updateBaseUrl.starts_with(sample::Server::kHere))
    leave("The tour and --screen need the sample server, but config/settings.json names " + keys().updateBaseUrl);
  // A world made with the player's own resources gets a separate folder, so that the two kinds
  // don't mix.
  options.program.world = places::build() + (own.empty() ? "/world" : "/own-world");
  // Faults in the world are printed but don't stop the program.
  const auto faults = sample::makeWorld(places::sources() + "/sample", options.program.world, own);
  for (const std::string& fault : faults) std::fprintf(stderr, "%s\n", fault.c_str());
  options.program.server = true;
  options.program.showsProgress = !options.tour;
  if (options.tour || options.screen || options.listsScreens) {  // these start without saved data
    // The fixed name at the end protects a folder given with --data: for "--data /x --tour" only
    // /x/tour-data is deleted, not /x.
    options.program.data = (options.program.data.empty() ? places::build() : options.program.data) +
                           (options.tour ? "/tour-data" : "/screen-data");
    files::removeTree(options.program.data);
  }
  // Only an ordinary game can still be without a folder here. It gets the user's lasting one, so
  // that progress is kept between runs.
  if (options.program.data.empty()) options.program.data = places::data();
  if (!files::makeFolder(options.program.data)) leave("This folder cannot be made: " + options.program.data);

  if (options.listsScreens) return listScreens(options);

  // Without this variable, SDL turns Ctrl+C into an event, which nobody reads here.
  if (options.tour || (options.screen && options.headless)) setenv("SDL_NO_SIGNAL_HANDLERS", "1", 1);
  // Declared before the game objects, so it is destroyed after them: they need its OpenGL context
  // until their end.
  GlWindow window(options.program.width, options.program.height, options.headless || options.tour, "Goalmere");
  if (!window.isOpen()) return 1;
  // The drawable size in pixels, which differs from the request if the window was shrunk or the
  // display is dense.
  options.program.width = window.width();
  options.program.height = window.height();
  options.program.device = graphics::Device::OpenGl;
  if (options.tour) return options.errands.empty() ? playTour(options) : playErrands(options);
  if (options.screen && options.headless) return takePicture(options);
  options.program.sound = !options.headless;
  // Both this and the keyring register themselves when they are made, so they come before Program
  // and outlive it.
  DesktopHost app;
  std::optional<Keyring> keyring;
  if (!options.screen) keyring.emplace();  // a single screen must not change the player's own login
  Program program(options.program);
  // Without a readable picture the window keeps its default icon.
  if (Pixels icon; pictures::decode(files::read("icondefault.png").value_or(""), icon)) window.setIcon(std::move(icon));
  program.launch();
  if (options.screen) {
    program.server()->run(kFounded, sample::Account::Newcomer);
    std::error_code thereAlready;  // matches need the scripts, which no update has downloaded yet
    // The link stands in the data folder, where downloads are kept. With the error code a failed
    // link does not throw.
    if (!files::exists("Script/main.lua"))
      std::filesystem::create_directory_symlink(places::sources() + "/sample/content/Matches/Show/Script",
                                                options.program.data + "/Script", thereAlready);
    // Sleeps for as long as it steps, so the game's time keeps up with the clock. Nothing is drawn
    // until play() takes over.
    const auto wait = [](float seconds) {
      std::this_thread::sleep_for(std::chrono::duration<float>(seconds));
      stage::step(seconds);
    };
    if (const std::string fault = visit(options, wait); !fault.empty()) return fail(fault);
  }
  play(program, window);
  return 0;
}
