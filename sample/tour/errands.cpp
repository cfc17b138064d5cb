/*
 * Collects what features register about screens that are hard to reach, and carries out single
 * errands. Constructors of static objects fill three registries: errands, side doors, and reasons
 * why no control leads to a screen. runErrand() splits the taps into steps, and takeStep() turns
 * each into calls of a Player, whose fault becomes the result.
 */
#include "sample/tour/errands.h"

#include <algorithm>
#include <filesystem>
#include <map>

#include "Control/Doors.h"
#include "engine/base/text.h"
#include "sample/tour/player.h"

namespace sample {
namespace {

// Built at the first call, so that static objects of other files can register in any order of
// initialisation.
std::vector<Errand>& registered() {
  static std::vector<Errand> all;
  return all;
}

std::map<std::string, const char*>& reasons() {
  static std::map<std::string, const char*> all;
  return all;
}

std::vector<std::string>& sideDoors() {
  static std::vector<std::string> all;
  return all;
}

void takeStep(Player& play, std::string step) {
  if (step.starts_with('<')) return play.turnBack(step.substr(1));
  if (step.starts_with('@')) return void(openScreen(step.substr(1)));
  std::string list;
  // "infoSheet>develop" scrolls the list "infoSheet" to "develop", then taps it.
  if (const size_t arrow = step.find('>'); arrow != std::string::npos) {
    list = step.substr(0, arrow);
    step.erase(0, arrow + 1);
  }
  const size_t slash = step.find('/');
  const std::string whole = step.substr(0, slash);
  if (!list.empty()) play.scrollTo(whole, list);
  slash == std::string::npos ? play.tap(whole) : play.tapPart(whole, step.substr(slash + 1));
}

}  // namespace

Errands::Errands(std::vector<Errand> errands, const char* file) {
  const std::string feature = std::filesystem::path(file).parent_path().filename();
  for (Errand& errand : errands) errand.feature = feature;
  std::vector<Errand>& all = registered();
  // Keeps the list sorted by feature; errands of the same feature stay in the order of
  // registration.
  all.insert(std::ranges::upper_bound(all, feature, {}, &Errand::feature), errands.begin(), errands.end());
}

std::span<const Errand> Errands::all() { return registered(); }

SideDoor::SideDoor(const char* screen) { sideDoors().push_back(std::string("@") + screen); }
const std::vector<std::string>& SideDoor::all() { return sideDoors(); }

NoWay::NoWay(std::vector<const char*> screens, const char* why) {
  // Stores the pointer only, so the text must outlive the registry, as a literal does.
  for (const char* screen : screens) reasons()[screen] = why;
}

const char* NoWay::to(const std::string& screen) {
  const auto found = reasons().find(screen);
  return found == reasons().end() ? nullptr : found->second;
}

std::string runErrand(Game& game, Album& album, const Errand& errand) {
  Player play(game, album);
  play.closeNotices(errand.screen);
  play.setGoal(errand.screen);
  const std::string taps = errand.taps;
  // With "a, b", "to" is 1, then "from" is 3 and "to" is npos, which ends the loop after "b".
  // Empty taps would otherwise give one empty step.
  for (size_t from = 0, to = 0; !taps.empty() && to != std::string::npos; from = to + 2) {
    to = taps.find(", ", from);
    takeStep(play, taps.substr(from, to - from));
  }
  game.arrives() ? play.arrive() : play.watch(6);
  return play.fault().empty() ? "" : formatted("on the way to %s: %s", errand.screen, play.fault());
}

}  // namespace sample
