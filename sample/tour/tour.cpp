#include "sample/tour/tour.h"

#include <algorithm>

#include "Control/LayerController.h"
#include "engine/scene/stage.h"
#include "engine/ui/controls.h"
#include "sample/tour/errands.h"
#include "sample/tour/explorer.h"
#include "sample/tour/player.h"
#include "sample/tour/view.h"
#include "sample/world/gallery.h"
#include "sample/world/screen.h"

namespace sample {
namespace {

// Returns the name under which the list of earlier logins shows the account's server.
const char* serverOf(Account account) { return account == Account::Manager ? "s1-星河" : "s2-赤岭"; }

void found(Player& play) {
  play.picture();   // the logo disappears quickly
  play.tap("box");  // after the download of the packages and the store's login
  play.tap("enter001_1t");
  play.tapOn("next step", "club 3");  // the opening story
  play.tap("club 3");
  play.tap("choose club");
  play.type("team name", "云顶新军");
  play.tap("tc_5_1t");
  // does not skip the tutorial; the game asks players who have an advanced club already
  play.tapOn("quxiao001_1t", "more");
  play.watch(1);
  play.followGuide();  // from the first recruited player to the career
  play.tap("back");
  play.waitFor("more");
  play.watch(1);
  if (play.sees("close")) play.tap("close");  // closes the notices
}

// Looks at the parts of the home screen.
void lookRound(Player& play) {
  play.tap("btn");  // the button that shows the next opponents
  play.watch(1.5f);
  play.tap("btn");
  play.tap("more");  // turns the ring of icons to its other side
  play.keep();
  play.tap("more");
}

void playMatches(Player& play) {
  play.watch(1);
  play.picture();  // the home screen
  lookRound(play);
  play.tap("career001");
  play.tap("kaishichuanqi");
  play.tap("play");
  play.waitFor("result jieshu000");  // watches the match to its end
  play.tap("result jieshu000");
  play.tap("play");
  play.tap("tiaoguo000");
  play.tap("result jieshu000");
  play.tap("back");
  play.tap("back");
  play.waitFor("more");
}

std::string toLogin(Game& game, Album& album) {
  Player play(game, album);
  play.waitFor("enter001_1t");
  return play.fault();
}

// If the player has tried to delete his account, that must be undone first.
void enter(Player& play) {
  play.tap("enter001_1t");
  if (play.sees("btn_undo")) {
    play.tap("btn_undo");
    play.tap("enter001_1t");
  }
  play.waitFor("more");
}

std::string toHome(Game& game, Album& album, const std::string& server) {
  Player play(game, album);
  play.tap("server001");
  play.watch(0.5f);  // until the list of servers has opened
  // The tab of the earlier logins can only be tapped while the other one is shown.
  const std::vector<Node*> tab = seen::find("lsdl");
  if (!tab.empty() && as<ControlButton>(tab[0])->isEnabled()) play.tap("lsdl");
  play.tap(server);
  enter(play);
  return play.fault();
}

// The game offers the server of the last login, so none has to be chosen.
std::string exploreNewcomer(Game& game, Album& album, int taps) {
  Explorer newcomer(game, album, [&] {
    Player play(game, album);
    enter(play);
    return play.fault();
  });
  newcomer.keepClub();  // a new club would have to be founded first
  return newcomer.run("HomeLayer", taps);
}

// Explores the screens before the login.
std::string exploreLogin(Game& game, Album& album, int taps) {
  game.start();
  if (std::string fault = toLogin(game, album); !fault.empty()) return fault;
  Explorer login(game, album, [&] { return toLogin(game, album); });
  login.keepClub();
  for (const char* way : {"enter001_1t", "box"}) login.avoid(way);
  return login.run("LoginScene", taps);
}

std::string exploreClub(Game& game, Album& album, const std::string& server, int taps) {
  game.start();
  if (std::string fault = toHome(game, album, server); !fault.empty()) return fault;
  return Explorer(game, album, [&] { return toHome(game, album, server); }).run("HomeLayer", taps);
}

// Each errand begins with a new club, and the clubs are new again afterwards.
void runErrands(Game& game, Album& album, std::span<const Errand> errands) {
  for (const Errand& errand : errands) {
    if (errand.account == Account::Newcomer) {
      album.addFault(formatted("the errand to %s is a newcomer's, who has no club to begin with", errand.screen));
      continue;
    }
    game.forgetClubs();
    game.start();
    if (*errand.before) game.changeClub(errand.account, errand.before);
    const std::string fault = toHome(game, album, serverOf(errand.account));
    album.addFault(fault.empty() ? runErrand(game, album, errand) : fault);
  }
  game.forgetClubs();
}

void showOthersOf(Account account, Game& game, Others& others, const Album& met) {
  Album& album = others.album;
  game.forgetClubs();  // the screens are shown with new clubs
  game.start();
  Album way(game, "");
  if (const std::string fault = toHome(game, way, serverOf(account)); !fault.empty()) return album.addFault(fault);
  std::vector<const Screen*> screens = Screen::all();
  std::erase_if(screens, [&](const Screen* s) { return s->account() != account; });
  // The screens of the login forget who is logged in, so they come last.
  std::stable_partition(screens.begin(), screens.end(),
                        [](const Screen* s) { return !s->name().starts_with("login"); });
  for (const Screen* screen : screens) {
    LayerController::getInstance()->purgeSelf();
    const Ref<Scene> scene = screen->open();
    // A gallery only contains pictures for the tests.
    if (!scene->children().empty() && as<Gallery>(scene->children().back().get())) continue;
    stage::run(scene);
    settle(game);
    game.step(1);
    const Node* top = topScreen();
    const std::string own = top ? seen::className(*top) : "";
    if (own == "Scene") continue;  // it only contains parts of screens
    const std::string shown = !top || met.hasMet(own) || NoWay::to(own) ? own : seen::screenName(*top);
    const char* const whyNoWay = NoWay::to(shown);
    if (met.hasMet(shown)) {
      if (whyNoWay) album.addFault(formatted("%s was met, although %s", shown, whyNoWay));
      continue;
    }
    if (!whyNoWay) {
      others.missed.insert(shown);
      continue;
    }
    std::string name = screen->name();
    std::replace(name.begin(), name.end(), ' ', '-');
    album.add(name, formatted("%s: %s", shown, whyNoWay));
    album.noteWarnings(screen->name());
  }
}

}  // namespace

Album playTour(Game& game, const std::string& folder, int taps, std::span<const Errand> errands) {
  Album album(game, folder);
  game.start();
  Player play(game, album);
  found(play);
  playMatches(play);
  album.addFault(play.fault());
  if (!play.fault().empty()) return album;
  album.addFault(exploreNewcomer(game, album, taps));
  album.addFault(exploreLogin(game, album, taps));
  album.addFault(exploreClub(game, album, serverOf(Account::Manager), taps));
  album.addFault(exploreClub(game, album, serverOf(Account::Veteran), taps));
  std::vector<Errand> left;
  std::ranges::copy_if(errands, std::back_inserter(left), [&](const Errand& e) { return !album.hasMet(e.screen); });
  runErrands(game, album, left);
  return album;
}

Album playErrands(Game& game, const std::string& folder, std::span<const Errand> errands) {
  Album album(game, folder), way(game, "");
  game.start();
  Player play(game, way);
  play.tap("box");  // agrees to the terms, which only appear once
  album.addFault(play.fault());
  runErrands(game, album, errands);
  return album;
}

Others showOthers(Game& game, const std::string& folder, const Album& met) {
  Others others{Album(game, folder), {}};
  for (const Account account : {Account::Manager, Account::Veteran}) showOthersOf(account, game, others, met);
  return others;
}

void searchFor(Game& game, Album& album, std::set<std::string> screens, int taps) {
  const auto areAllMet = [&] {
    std::erase_if(screens, [&](const std::string& screen) { return album.hasMet(screen); });
    return screens.empty();
  };
  unsigned order = 0;
  for (const Account account : {Account::Veteran, Account::Manager, Account::Veteran, Account::Veteran}) {
    if (areAllMet()) return;
    const auto enter = [&] { return toHome(game, album, serverOf(account)); };
    game.forgetClubs();
    game.start();
    if (const std::string fault = enter(); !fault.empty()) return album.addFault(fault);
    Explorer explorer(game, album, enter);
    explorer.search(++order, areAllMet);
    album.addFault(explorer.run("HomeLayer", taps));
  }
  if (areAllMet()) return;
  for (const std::string& screen : screens) album.addFault("no way was found to " + screen);
}

}  // namespace sample
