/*
 * Lets a test open one registered screen, operate its controls and compare what it shows and
 * sends. Controls are found through the visible nodes and then tapped by position, since a tap may
 * replace the nodes. Callers take a snapshot first, of covers, controls, sights or the number of
 * requests sent, and later ask what is new since then. At the end the fixture is instantiated with
 * the list of all screens, so each loop becomes one test per screen.
 */
#include "tests/driver/screens.h"

#include <algorithm>
#include <array>
#include <cctype>
#include <cstdlib>
#include <map>
#include <regex>

#include "Control/GmProgressHUD.h"
#include "Scenes/Common/Pages/IconHub.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Home/HomeScreen/Refresher.h"
#include "engine/base/clock.h"
#include "engine/base/text.h"
#include "engine/draw/sprite.h"
#include "engine/scene/reentry.h"
#include "engine/ui/editbox.h"
#include "tests/Scenes/Matches/Show/launches.h"
#include "tests/driver/deeds.h"
#include "tests/driver/purses.h"
#include "tests/driver/spots.h"

namespace loops {
namespace {

// Screens that do not send their requests again: the sample prepares them by taps, or they come before the home screen,
// or they move on by themselves.
constexpr std::string_view kPreparedByTaps[] = {"club skill break",
                                                "club skill locked",
                                                "club skill top",
                                                "club skill upgrade",
                                                "login server list",
                                                "login story",
                                                "login story download",
                                                "merchant",
                                                "peak awards",
                                                "pre-training run",
                                                "qualifying pick",
                                                "qualifying ranking",
                                                "smackdown box",
                                                "smackdown ranks",
                                                "special training result",
                                                "stars schedule",
                                                "store scout drawn",
                                                "team league in play",
                                                "team league over",
                                                "team league registration",
                                                "teams member lineup",
                                                "teams own"};

}  // namespace

// Compares the whole name. It reads GetParam(), so it can only be asked while such a test runs.
bool Screens::isPreparedByTaps() { return std::ranges::count(kPreparedByTaps, GetParam()->name()) > 0; }

Screens::Screens() : GameTest(GetParam()->account()) {
  Launcher::useScript();  // some matches are only played by scripts
}

void Screens::beginAnew(const std::string& prepare) {
  // The time and the answers are set before the login, so that the new club already begins with
  // them.
  setTime("2026-03-04 10:00:00");
  TestNet::answers().reset();
  playAs(GetParam()->account(), prepare);
}

void Screens::open() {
  stage::run(GetParam()->open());
  step(2);
}

void Screens::openRefreshed() {
  const Ref<Scene> scene = GetParam()->open();
  // Added before the scene runs, so it is there from the start. Unlike open(), this takes no step:
  // the caller lets the time pass.
  scene->add(make<Refresher>());
  stage::run(scene);
}

void Screens::pass(float seconds, float step) {
  // Whole steps only, so the time is rounded up: 1.2 seconds in steps of 0.5 take three steps. In
  // each step the clock moves first, then answers arrive, then the scene runs.
  for (; seconds > 0; seconds -= step) {
    wallClock::advance(step);
    net().deliver();
    stage::step(step);
  }
}

void Screens::comeBack(Node& page) {
  // Collected before any page is opened, so that opened() may change the scene without disturbing
  // the search. The references keep the pages alive meanwhile.
  std::vector<Ref<HubPage>> ofHub;
  for (Node* node : seen::all())
    if (auto* own = as<HubPage>(node); own && (own == &page || own->isBelow(&page))) ofHub.emplace_back(own);
  for (const Ref<HubPage>& own : ofHub) own->opened();
  if (as<Scene>(&page))
    stage::enterAgain();
  else
    stage::enterAgain(page);
}

std::vector<Weak<Node>> Screens::covers() {
  std::vector<Weak<Node>> all;
  for (Node* node : seen::all()) {
    const auto* cover = as<TouchCover>(node);
    // A pop counts only while it takes touches, and a cover only while it is up; the other two
    // kinds count whenever they are visible.
    if ((as<Pop>(node) && node->takesTouches()) || (cover && cover->isUp()) || as<TouchDisabled>(node) ||
        as<TouchPostNotify>(node))
      all.emplace_back(node);
  }
  return all;
}

std::string Screens::staysOver(const std::vector<Weak<Node>>& before) {
  constexpr int kMostTries = 12;
  // Each try presses back and waits a second, then looks at all covers anew, since closing one may
  // reveal or open another. After twelve tries the cover that is still found is named. A
  // TouchCover is described by its parent, which tells more than its own class.
  for (int tries = 0;; ++tries) {
    const std::vector<Weak<Node>> now = covers();
    const auto isNew = [&](const Weak<Node>& cover) { return std::ranges::count(before, cover) == 0; };
    const auto found = std::ranges::find_if(now, isNew);
    if (found == now.end()) return "";
    const Node& cover = *found->get();
    if (tries == kMostTries)
      return as<TouchCover>(&cover) ? "the cover of " + seen::className(*cover.parent()) : seen::className(cover);
    back();
    pass(1, 0.1f);
    awaitUnpacking();
  }
}

void Screens::tapEverywhere() {
  // All places are noted before the first tap, because a tap can remove the nodes. Places whose
  // control has gone meanwhile are tapped all the same.
  std::vector<Vec> places;
  for (const Node* node : tappable()) places.push_back(seen::area(*node).middle());
  for (const Vec place : places) tapAt(place);
  step(2);
}

bool Screens::saysYes(const Node* control) {
  return std::ranges::count(std::array{"ok", "Button_3", "sureBtn"}, control->name()) > 0;
}

void Screens::answerQuestion(const std::vector<Node*>& before) {
  const std::vector<Node*> nodes = tappable();
  // A slider means that the question asks for an amount.
  if (std::ranges::any_of(nodes, [](Node* node) { return as<Slider>(node); })) return;
  // Only the first new "yes" is tapped, and as a buyer, so that a price is checked as well.
  for (const Node* node : nodes)
    if (saysYes(node) && std::ranges::count(before, node) == 0) return tapAsBuyer(*this, seen::area(*node).middle());
}

Node* Screens::answerTo(const Pop& question, bool chooses) {
  std::vector<Node*> answers = tappable();
  // Leaves out what lies outside the pop, its lists, and the controls that would close it without
  // an answer.
  std::erase_if(answers, [&](const Node* node) {
    return node == &question || !node->isBelow(&question) || as<ScrollView>(node) || closes(*node);
  });
  if (answers.empty()) return nullptr;
  const auto yes = std::ranges::find_if(answers, &Screens::saysYes);
  // With the controls A, B and "ok" in this order, the result is A if the player chooses first,
  // otherwise "ok". Without an "ok" it is B, the last one.
  return chooses ? answers.front() : yes != answers.end() ? *yes : answers.back();
}

void Screens::tapAndType(Vec place) {
  tapAt(place);
  if (EditBox* const box = keyboard::openFor()) {
    // Read before the text is erased: "3" becomes "4".
    const int number = toInt(box->text());
    while (!box->text().empty()) keyboard::erase();
    keyboard::type(std::to_string(number + 1));
    keyboard::confirm();
  }
  step();
}

std::vector<TestNet::Request> Screens::sentSince(size_t asked) {
  // "asked" is a number of requests noted earlier and must not exceed the present number.
  return {net().sent().begin() + static_cast<std::ptrdiff_t>(asked), net().sent().end()};
}

std::string Screens::orderSince(size_t asked) {
  const std::vector<TestNet::Request> sent = sentSince(asked);
  const std::vector<std::string> done = sent.empty() ? std::vector<std::string>() : deeds(*this);
  // Goes through the requests in the order of sending, so the result is the earliest one that is
  // among the deeds.
  const auto order = std::ranges::find_if(sent, [&](const auto& one) { return std::ranges::count(done, one.name); });
  return order == sent.end() ? "" : order->name;
}

std::vector<size_t> Screens::someOf(const std::vector<Node*>& controls) {
  std::map<std::string, std::vector<size_t>> alike;
  for (size_t i = 0; i < controls.size(); ++i)
    alike[formatted("%s %.0f", seen::className(*controls[i]), controls[i]->height())].push_back(i);
  std::vector<size_t> some;
  // For three buttons of one height at 0 to 2, a single taller one at 3 and a list at 4, the
  // result has 2 and 4: a control without a like is left out unless it is a list. The groups come
  // in the order of their keys, not of the indices.
  for (const auto& [kind, places] : alike) {
    if (std::getenv("ALL_CHOICES"))
      some.insert(some.end(), places.begin(), places.end());
    else if (places.size() > 1 || as<ScrollView>(controls[places[0]]))
      some.push_back(places.back());
  }
  return some;
}

std::string Screens::shownOn(const Node& node) {
  const auto* image = as<ImageView>(&node);
  const auto* sprite = as<Sprite>(&node);
  std::string shown = node.shownText();
  if (image) shown += image->pictureName();
  if (sprite && sprite->hasPicture()) shown += sprite->picture()->name();
  return shown;
}

std::set<std::string> Screens::sight() {
  // Matches "12:05" as well as "3天". Such a text is dropped as a whole, since it would differ at
  // each look.
  static const std::regex kTime("[0-9](:[0-9]|天|时|分|秒)");
  constexpr const char* kGlow = "headeft";
  std::set<std::string> all;
  const Node* toast = nullptr;
  for (const Node* node : seen::all()) {
    if (as<Toast>(node)) toast = node;
    // Relies on a toast being listed before the nodes inside it.
    if (toast && node->isBelow(toast)) continue;
    const std::string shown = shownOn(*node);
    if (shown.empty() || shown.starts_with(kGlow) || std::regex_search(shown, kTime)) continue;
    Vec at;
    const Node* in = node;
    // Climbs to the nearest parent with a name of its own and adds up the positions on the way. A
    // name that equals the text does not count, as it would change with the text. A node with its
    // own name is at 0, 0.
    for (; in->parent() && (in->name().empty() || in->name() == in->shownText()); in = in->parent())
      at = at + in->position();
    // Dividing by four hides small shifts: 99 and 101 both give 25.
    all.insert(formatted("%s: %s at %.0f, %.0f", in->name(), shown, at.x / 4, at.y / 4));
  }
  return all;
}

std::set<std::string> Screens::sightAfter(float seconds) {
  pass(seconds);
  step();  // lists lay themselves out when they are drawn
  return sight();
}

std::set<std::string> Screens::without(std::set<std::string> all, const std::set<std::string>& known) {
  std::erase_if(all, [&](const std::string& what) { return known.contains(what); });
  return all;
}

// Without this GoogleTest reports a failure if no test uses the fixture or no screen is
// registered.
GTEST_ALLOW_UNINSTANTIATED_PARAMETERIZED_TEST(Screens);
INSTANTIATE_TEST_SUITE_P(All, Screens, testing::ValuesIn(Screen::all()), [](const auto& info) {
  std::string name = info.param->name();
  // Test names may not contain spaces or hyphens: "club skill break" becomes "clubskillbreak". Two
  // screens of one feature must therefore differ in their letters or digits.
  std::erase_if(name, [](unsigned char c) { return !std::isalnum(c); });
  return info.param->feature() + "_" + name;
});

}  // namespace loops
