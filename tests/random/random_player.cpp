/*
 * Plays the game with random taps, drags, typed text, lost connections and jumps in time, and
 * fails when something that must hold is broken. begin() chooses the starting point from the seed;
 * play() then draws weighted actions, while explore() just taps new things, and both call check()
 * after each step. leave() ends the trouble and looks for a way out of whatever is open. The first
 * fault sets faulty_, which stops these loops, and story_ keeps the actions for its message. held_
 * and sentBefore_ link changeNetwork() to findDoubles().
 */
#include "tests/random/random_player.h"

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <set>

#include "Control/LayerController.h"
#include "Net/HttpManager.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Common/Pops/ScreenPop.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Common/Tutorial/NewbieHelperClick.h"
#include "Scenes/Common/Tutorial/NewbieHelperTouch.h"
#include "Scenes/Countries/Shared/PipeiPop.h"
#include "Scenes/Home/HomeScreen/HomeLayer.h"
#include "Util/Team/UserData.h"
#include "engine/base/clock.h"
#include "engine/base/files.h"
#include "engine/draw/canvas.h"
#include "engine/scene/actions.h"
#include "engine/ui/editbox.h"
#include "engine/ui/table.h"
#include "sample/tour/view.h"
#include "tests/Scenes/Matches/Show/launches.h"
#include "tests/support/locked.h"

namespace {

// A word may stand anywhere in the node's name or its visible text, so a name like "btn_sure"
// counts. Upper and lower case differ.
bool commits(const Node& node) {
  static const char* const kWords[] = {"sure", "confirm", "queding", "queren", "yes", "tiaoguo", "确定", "确认"};
  const std::string said = node.name() + seen::text(node);
  return std::ranges::any_of(kWords, [&](const char* word) { return said.find(word) != std::string::npos; });
}

}  // namespace

struct RandomPlayer::Action {
  int weight;
  void (RandomPlayer::*act)();
};
// The weights are shares of their sum, 147 here, so tapSomethingNew() gets 60 of 147 draws. play()
// adds them up itself, so a new row needs no other change.
const RandomPlayer::Action RandomPlayer::kActions[] = {
    {20, &RandomPlayer::tapAnything}, {60, &RandomPlayer::tapSomethingNew}, {10, &RandomPlayer::tapTwice},
    {8, &RandomPlayer::tapTwoAtOnce}, {6, &RandomPlayer::dragAnything},     {3, &RandomPlayer::holdAndWait},
    {8, &RandomPlayer::typeOddly},    {5, &RandomPlayer::pressBack},        {3, &RandomPlayer::goAway},
    {2, &RandomPlayer::jumpInTime},   {8, &RandomPlayer::changeNetwork},    {1, &RandomPlayer::loseContext},
    {2, &RandomPlayer::startMatch},   {1, &RandomPlayer::logOut},           {10, &RandomPlayer::wait}};

// "1-40" gives forty seeds and "5" just seed 5. Text without a number leaves the seeds 1 to 4,
// which cover all four starts of begin(). A range that runs backwards gives no seeds.
std::vector<int> RandomPlayer::seeds() {
  int first = 1, last = 4;
  if (const char* wanted = std::getenv("RANDOM_SEEDS"))
    if (std::sscanf(wanted, "%d-%d", &first, &last) == 1) last = first;
  std::vector<int> all;
  for (int seed = first; seed <= last; ++seed) all.push_back(seed);
  return all;
}

int RandomPlayer::actionsWanted(int usually) {
  const char* const wanted = std::getenv("RANDOM_ACTIONS");
  return wanted ? toInt(wanted) : usually;
}

void RandomPlayer::note(const std::string& action) {
  // Read once. The variable only has to exist; its value does not matter.
  static const bool tells = std::getenv("RANDOM_LOG");
  if (tells) std::fprintf(stderr, "%3zu %s\n", story_.size(), action.c_str());
  story_.push_back(action);
}

void RandomPlayer::fail(const std::string& fault) {
  // Reports the first fault alone, since later ones may just follow from it.
  if (std::exchange(faulty_, true)) return;
  std::string story;
  // Starts 25 actions before the end: of 60 actions, 35 to 59 are told. The comparison is needed
  // because the sizes are unsigned and 10 - 25 would wrap around to a huge number.
  for (size_t i = story_.size() > 25 ? story_.size() - 25 : 0; i < story_.size(); ++i)
    story += formatted("%d %s\n", static_cast<int>(i), story_[i]);
  ADD_FAILURE() << "seed " << GetParam() << ": " << fault << "\n" << story << "on the screen:\n" << seen::list();
}

// ---- the game

void RandomPlayer::begin() {
  switch (GetParam() % 4) {
    case 0:
      return goHome(Account::Veteran);
    case 1:  // a new installation, before the login
      net().answers().choose(Account::Newcomer);
      return toLogin();
    case 2:  // in the tutorial
      net().answers().choose(Account::Newcomer);
      onServer("club.step = 3");
      onServer("club.legendStep = 100");
      toLogin();
      enter();
      return step(3);
    default:  // in a match
      goHome(Account::Manager);
      return startMatch();
  }
}

// Logs in anew with the given account and clears the screen. The account is chosen before the
// restart, so that the login already gets its answers.
void RandomPlayer::goHome(Account account) {
  net().answers().choose(account);
  restart();
  waitForLogin();
  enter();
  step(0.3f);
  if (has("btn_undo")) {  // he has asked for the deletion of his account
    tap("btn_undo");
    step(0.5f);
    // Undoing the deletion does not log in by itself, so the login is repeated.
    enter();
  }
  expectHome();
  step(1);
  // Closes one notice at a time and gives the next one half a second to appear, at most ten times.
  for (int notices = 0; notices < 10 && !isOut(); ++notices) {
    if (auto* notice = as<Pop>(sample::topScreen())) notice->close();
    step(0.5f);
  }
}

// Shows a node in the way its type needs. The first matching type wins, so the order of the tests
// matters. A node of another type is not shown, and the result is false.
bool RandomPlayer::visit(const Ref<Node>& made) {
  if (auto* ofScreen = as<ScreenPop>(made.get()))
    ScreenPop::show(Ref<ScreenPop>(ofScreen));
  else if (auto* pop = as<Pop>(made.get()))
    Pop::over(stage::running(), Ref<Pop>(pop));
  else if (auto* page = as<Layer>(made.get()))
    LayerController::getInstance()->pushSubLayer(Ref<Layer>(page));
  else
    return false;
  // Remembers a plain page, which leave() later takes away with popSubLayer(). The weak reference
  // does not keep the page alive.
  if (!as<Pop>(made.get()) && !as<SubLayer>(made.get())) stand_ = Weak<Node>(made.get());
  step(1);
  auto* waits = as<PipeiPop>(sample::topScreen());
  // Usually the screen that opens this pop closes it, but here there is none.
  if (waits && !as<OpponentSearchPop>(waits)) waits->close();
  return true;
}

void RandomPlayer::explore(int taps) {
  // The counts of an earlier call would make controls look used that this one has not tried.
  tapped_.clear();
  for (int i = 0; i < taps && !faulty_ && !stage::hasEnded() && !has("enter001_1t"); ++i) {
    tapSomethingNew();
    check();
    // Back at home, half of the calls stop early, so the number of taps is an upper limit.
    if (as<HomeLayer>(sample::topScreen()) && canTapQuietly("more") && oneIn(2)) return;
  }
}

void RandomPlayer::play(int actions) {
  int sum = 0;
  for (const Action& action : kActions) sum += action.weight;
  for (int i = 0; i < actions && !faulty_ && !HasFatalFailure(); ++i) {
    // Walks through the table and subtracts weights until the rest fits. With 85: minus 20 is 65,
    // minus 60 is 5, and 5 is below 10, so tapTwice() is chosen. The number must be below the sum,
    // or the pointer would run past the table.
    int chosen = below(sum);
    const Action* action = kActions;
    while (chosen >= action->weight) chosen -= (action++)->weight;
    const auto act = action->act;
    (this->*act)();
    check();
    if (i % 50 == 49) leave();
  }
}

// One time in three, table cells join the choice as well. Returns null when there is nothing to
// tap, which callers have to expect.
Node* RandomPlayer::anything() {
  std::vector<Node*> all = seen::tappable();
  if (oneIn(3))
    for (Node* node : seen::all())
      if (as<TableCell>(node)) all.push_back(node);
  return all.empty() ? nullptr : all[static_cast<size_t>(below(static_cast<int>(all.size())))];
}

void RandomPlayer::tapAnything() {
  Node* const node = anything();
  note("tap " + nameOf(node));
  if (node) tapAt(seen::area(*node).middle());
  // Waits 0 to 0.45 seconds, so the next action can come while something still moves.
  step(0.05f * static_cast<float>(below(10)));
}

// Chosen at random among all that can be tapped. Controls that were seldom tapped, or that confirm something, are
// preferred, since they lead deeper into the game. Ways out and the bars around a screen lead away from it.
const sample::Thing* RandomPlayer::somethingNew(const sample::View& view) {
  using Kind = sample::Thing::Kind;
  const Node* const top = sample::topScreen();
  std::map<std::string, int> alike;
  // Counts how many things are alike, so that a long list of equal buttons does not crowd out a
  // single one.
  for (const sample::Thing& thing : view.things) ++alike[thing.like];
  std::multimap<double, const sample::Thing*> drawn;
  for (const sample::Thing& thing : view.things) {
    const Node& node = *thing.node.get();
    // Four alike things that were tapped once weigh 1 / (2 * 2) = 0.25 each. The key of tapped_
    // must be built as in tapSomethingNew(), or the taps would not count.
    double weight = 1 / (std::sqrt(alike[thing.like]) * (1 + tapped_[view.screen + thing.like]));
    // Compares by order: a kind declared after Cover gets this small weight too.
    if (thing.kind >= Kind::Cover) weight = 0.04;
    if (thing.kind == Kind::Scroll) weight /= 4;
    // A weight of 0.25 becomes 0.8, and even a button tapped many times keeps at least 0.3.
    if (commits(node)) weight = 2 * weight + 0.3;
    if (as<CheckBox>(&node)) weight += 0.15;
    if (&node != top && !node.isBelow(top)) weight /= 20;
    // Draws a weighted random order: the map sorts by lot, and a large weight makes a small lot
    // likely. For a random number of 0.5, weight 0.25 gives 2.77 and weight 0.8 gives 0.87, which
    // comes first. The number runs from 0.0001 to 0.9999, so the logarithm is finite and no lot is
    // zero.
    drawn.emplace(-std::log((1 + below(9999)) / 1e4) / weight, &thing);
  }
  Finger finger([this](float seconds) { step(seconds); });
  for (const auto& [lot, thing] : drawn) {
    if (!thing->node) continue;
    const bool isWide = thing->kind == Kind::Cover || thing->kind == Kind::Scroll;
    // reach() can let the game run on, and the node may disappear meanwhile, so it is tested
    // before and after. An empty answer means that the finger gets there. Covers and scrolling
    // areas need no such test.
    if ((isWide || finger.reach(*thing->node.get()).empty()) && thing->node) return thing;
  }
  return nullptr;
}

void RandomPlayer::tapSomethingNew() {
  // Has to stay alive as long as chosen is used, which points into its things.
  const sample::View view = sample::look();
  const sample::Thing* const chosen = somethingNew(view);
  if (!chosen) return oneIn(4) ? pressBack() : wait();
  note("tap " + chosen->id + " in " + view.screen);
  ++tapped_[view.screen + chosen->like];
  const Rect area = seen::area(*chosen->node.get());
  if (chosen->kind == sample::Thing::Kind::Scroll)
    dragAt(area.middle(), {-0.45f * area.width, 0.45f * area.height}, 0.1f);
  else
    tapAt(chosen->kind == sample::Thing::Kind::Cover ? Vec{4, 400} : area.middle());
  // The tap may have opened an edit box; it is filled and closed at once, so the keyboard does not
  // stay in the way.
  if (keyboard::openFor()) keyboard::type("5"), keyboard::confirm();
  step(0.2f);
  step(0.5f);
}

void RandomPlayer::tapTwice() {
  Node* const node = anything();
  note("tap twice " + nameOf(node));
  if (!node) return;
  // Taken once, because the first tap may remove the node. The second tap then meets whatever is
  // there now.
  const Vec place = seen::area(*node).middle();
  const bool sameFrame = oneIn(2);
  for (int i = 0; i < 2; ++i) {
    touches::press(place);
    if (!sameFrame) step();
    touches::lift(place);
  }
  step(0.1f);
}

void RandomPlayer::tapTwoAtOnce() {
  Node *const one = anything(), *const other = anything();
  note("tap at once " + nameOf(one) + " and " + nameOf(other));
  if (!one) return;
  // Both places are known before the first touch, and both taps fall into the same frame, so the
  // game cannot react in between with a step.
  const Vec places[] = {seen::area(*one).middle(), seen::area(*other).middle()};
  for (const Vec place : places) {
    touches::press(place);
    touches::lift(place);
  }
  step(0.1f);
}

void RandomPlayer::dragAnything() {
  Node* const node = anything();
  const Vec delta{static_cast<float>(below(800) - 400), static_cast<float>(below(1600) - 800)};
  note(formatted("drag %s by %d, %d", nameOf(node), static_cast<int>(delta.x), static_cast<int>(delta.y)));
  if (node) dragAt(seen::area(*node).middle(), delta, 0.05f * static_cast<float>(1 + below(8)));
}

void RandomPlayer::holdAndWait() {
  Node* const node = anything();
  note("hold down " + nameOf(node));
  if (!node) return;
  const Vec place = seen::area(*node).middle();
  touches::press(place);
  step(static_cast<float>(below(4)));
  // The back key comes while the finger is still down.
  if (oneIn(3)) back();
  if (oneIn(4))
    touches::cancel();
  else
    touches::lift(place);
  step();
}

void RandomPlayer::typeOddly() {
  // Among ordinary numbers and a name are texts that break careless code: format signs, quotes,
  // markup, a UTF-8 character cut after two of its three bytes, 5000 letters, and a number too
  // large for 64 bits.
  static const std::string kTexts[] = {"",
                                       " ",
                                       "%s %n %d %s",
                                       "\n\r\n",
                                       "'\"; drop table player; --",
                                       "</string>{\"a\":[}",
                                       "⚽🏆👨‍👩‍👧",
                                       "\xe4\xb8",
                                       std::string(5000, 'x'),
                                       "99999999999999999999",
                                       "-1",
                                       "0",
                                       "3",
                                       "云顶新军"};
  std::vector<Node*> boxes;
  for (Node* node : seen::all())
    if (as<EditBox>(node)) boxes.push_back(node);
  if (boxes.empty() && !keyboard::openFor()) return tapAnything();
  const std::string& text = kTexts[below(static_cast<int>(std::size(kTexts)))];
  note("type " + text.substr(0, 40));
  if (!boxes.empty()) tapAt(seen::area(*boxes[static_cast<size_t>(below(static_cast<int>(boxes.size())))]).middle());
  if (!keyboard::openFor()) return;
  // Without erasing, the text is added to what the box already contains.
  if (oneIn(2))
    for (int i = 0; i < 100; ++i) keyboard::erase();
  keyboard::type(text);
  step();
  if (oneIn(3)) return;  // it stays open
  oneIn(2) ? keyboard::confirm() : keyboard::dismiss();
  step();
}

void RandomPlayer::pressBack() {
  note("back key");
  back();
  if (oneIn(3)) back();
  step(0.1f);
}

void RandomPlayer::goAway() {
  static const int kSeconds[] = {0, 5, 3600, 86400, 31 * 86400};
  const int seconds = kSeconds[below(5)];
  note(formatted("away for %d seconds", seconds));
  // This touch is not lifted here, so the program goes to the background with a finger down.
  if (oneIn(3)) touches::press({320, 500});
  program().toBackground();
  // The clock moves between the two calls, so the game finds the time changed when it returns, and
  // perhaps its graphics context lost.
  wallClock::advance(seconds);
  if (oneIn(2)) graphics::contextLost();
  program().toForeground();
  step(0.2f);
}

void RandomPlayer::jumpInTime() {
  const std::tm now = wallClock::date(wallClock::seconds());
  // The first jump ends one second before midnight: at 22:30:15 it is 86400 - 81015 - 1 = 5384
  // seconds. The two seconds after the jump then cross into the next day.
  const int kJumps[] = {86400 - now.tm_hour * 3600 - now.tm_min * 60 - now.tm_sec - 1, 3600, -3600, 31 * 86400};
  const int seconds = kJumps[below(4)];
  note(formatted("time jumps by %d seconds", seconds));
  wallClock::advance(seconds);
  step(2);
}

void RandomPlayer::changeNetwork() {
  using T = TestNet::Trouble;
  static const struct {
    const char* name;
    T trouble;
  } kTroubles[] = {{"well", T::None},       {"lost", T::NoConnection}, {"failing", T::Error500},
                   {"garbage", T::Garbage}, {"refusing", T::Refused},  {"null", T::NullData},
                   {"empty", T::EmptyData}, {"silent", T::Silence},    {"with holes", T::Holes}};
  if (oneIn(3)) {
    held_ = !held_;
    note(held_ ? "answers are late" : "answers come");
    held_ ? net().hold() : net().release();
    // findDoubles() looks at requests from here on, so those sent before the change are not
    // compared.
    sentBefore_ = net().sent().size();
    return step(0.1f);
  }
  // Half of the draws take the first entry and the others any of the nine, so the network is well
  // in 5 of 9 cases.
  const auto& chosen = kTroubles[oneIn(2) ? 0 : below(static_cast<int>(std::size(kTroubles)))];
  note(std::string("the network is ") + chosen.name);
  net().trouble("", chosen.trouble);
}

void RandomPlayer::loseContext() {
  note("the graphics context is lost");
  graphics::contextLost();
  step();
}

void RandomPlayer::startMatch() {
  if (stage::depth() != 1 || as<GuideOverlay>(sample::topScreen()) || BaseModel::getServerUrl().empty() ||
      net().waiting() > 0)
    return;  // no control starts a match during another match or a lesson, before the login, or under the loading sign
  const std::vector<Launch>& all = launches();
  const Launch& launch = all[static_cast<size_t>(below(static_cast<int>(all.size())))];
  note(std::string("match: ") + launch.name);
  // Where a launch has both answers, chance decides; otherwise the one it has is used. The answer
  // must be in place before start() asks for it.
  const bool scripted = launch.scripted && (!launch.native || oneIn(2));
  net().answer(std::to_string(launch.command), matchAnswer(scripted ? launch.scripted : launch.native));
  launch.start(sample::topScreen(), {});
  step(static_cast<float>(below(30)));
}

void RandomPlayer::logOut() {
  note("logout");
  notifications::post("gameLogout");
  sentBefore_ = net().sent().size();  // the senders are gone, so the same requests may be sent again
  step(1);
}

void RandomPlayer::wait() {
  const int seconds = below(8);
  note(formatted("wait %d seconds", seconds));
  // The extra tenth lets the game run on even when 0 seconds are drawn.
  step(static_cast<float>(seconds) + 0.1f);
}

// ---- what has to hold

void RandomPlayer::check() {
  // After an end there is no club or screen to examine, so the other checks wait for the next
  // action.
  if (stage::hasEnded()) return startAgain();
  const TeamInfoVo& team = user().teamInfo;
  if (team.getCoin() < 0 || team.getDiamond() < 0 || team.getTili() < 0 || team.getJingli() < 0)
    fail(formatted("the club has %s euros, %d diamonds, %d stamina, %d energy", std::to_string(team.getCoin()),
                   team.getDiamond(), team.getTili(), team.getJingli()));
  // Only while answers are held back: once an answer has come, the same request may rightly be
  // sent again.
  if (held_) findDoubles();
  if (const std::string taker = takerUnderShade(); !taker.empty()) fail("it takes the touches: " + taker);
  for (const std::string& warning : takeWarnings())
    if (warning.find("script") == std::string::npos) fail("warning: " + warning);  // scripts are not always downloaded
}

// Finds requests that spend or give something and were sent twice before the response arrived.
void RandomPlayer::findDoubles() {
  std::set<std::string> once;
  const auto& sent = net().sent();
  for (size_t i = std::min(sentBefore_, sent.size()); i < sent.size(); ++i) {
    // Requests that change no club may be repeated; the others count as equal when both name and
    // data agree.
    if (!net().answers().hasChangedAClub(sent[i].name)) continue;
    if (!once.insert(sent[i].name + compactJson(sent[i].data)).second)
      fail("asked for twice: " + sent[i].name + compactJson(sent[i].data));
  }
}

bool RandomPlayer::isLocked() { return sample::isCovered() || isTouchLocked(); }

// Ends all trouble, lets the held answers arrive, and gives the game up to 60 more seconds to
// accept touches. held_ is reset together with release(), or the next change would switch the
// wrong way.
void RandomPlayer::makePeace() {
  net().trouble("", TestNet::Trouble::None);
  net().release();
  held_ = false;
  if (keyboard::openFor()) keyboard::dismiss();
  step(1);
  for (int seconds = 0; seconds < 60 && isLocked(); ++seconds) step(1);
  if (isLocked()) fail("the game takes no touches");
}

// The program has ended by itself, as after a lost connection: the player starts it again.
void RandomPlayer::startAgain() {
  note("the game has ended; it is started again");
  // The network must work again before the restart, because the login needs its answers.
  net().trouble("", TestNet::Trouble::None);
  net().release();
  held_ = false;
  restart();
  waitForLogin();
}

// Tries up to 150 times to get out, the surest ways first: the page that visit() has opened, an
// exit, what a lesson asks for, and then the back key or a random control.
void RandomPlayer::leave() {
  note("peace");
  makePeace();
  std::set<int> lessons;
  Finger finger([this](float seconds) { step(seconds); });
  for (int tries = 0; tries < 150 && !faulty_; ++tries) {
    if (stage::hasEnded()) startAgain();
    if (isOut()) return;
    const NewbieHelper& guide = *NewbieHelper::getInstance();
    // Step 3 with part 2 becomes 302. More than eight different numbers mean that the lessons
    // advance, so the player is not stuck and the search ends without a fault.
    lessons.insert(guide.getHelpStep() * 100 + guide.getSubHelpStep());
    if (lessons.size() > 8) return;  // the tutorial goes on
    if (tries % 10 == 9)
      note(formatted("in %s, lesson %d.%d", seen::className(*sample::topScreen()), guide.getHelpStep(),
                     guide.getSubHelpStep()));
    if (stand_ && stand_ == LayerController::getInstance()->getCurSubLayer()) {
      LayerController::getInstance()->popSubLayer();
    } else if (has("exit")) {
      tap("exit");
    } else if (const auto* lesson = has("drag") ? as<NewbieHelperTouch>(find("drag")[0]->parent()) : nullptr) {
      dragAt(lesson->from(), lesson->to() - lesson->from());
    } else if (has("here")) {
      tapAt(seen::area(*find("here")[0]).middle());
    } else if (oneIn(3)) {
      back();
    } else {
      const sample::View view = sample::look();
      // In half of these tries any control within reach will do; in the others just the ways back.
      const bool anyWay = oneIn(2);  // a question whether to leave is not always cancelled
      std::vector<Node*> ways;
      for (const sample::Thing& thing : view.things)
        if (thing.node && (thing.kind == sample::Thing::Kind::WayBack || anyWay) &&
            finger.reach(*thing.node.get()).empty())
          ways.push_back(thing.node.get());
      if (ways.empty())
        tapAt({320, 200});
      else
        tapAt(seen::area(*ways[static_cast<size_t>(below(static_cast<int>(ways.size())))]).middle());
    }
    if (keyboard::openFor()) keyboard::dismiss();
    // The first 75 tries wait half a second each and the later ones three, which leaves time for
    // something slow to finish.
    step(tries < 75 ? 0.5f : 3);
  }
  // Also reached when a fault has ended the loop, but then fail() returns at once and the first
  // fault stays the one reported.
  fail("there is no way out");
}

void RandomPlayer::expectNothingStays() {
  check();
  // After a fault the game may be in any state, and counting what is left would only add noise.
  if (faulty_) return;
  close();
  step(1);
  if (HttpManager::getInstance()->openRequests() > 0) step();  // the clock may just have sent its poll
  EXPECT_EQ(HttpManager::getInstance()->openRequests(), 0) << net().sent().back().name;
  if (std::getenv("RANDOM_LOG"))
    std::fprintf(stderr, "nodes %d timers %d actions %d\n", Node::alive(), timers::count(), actions::count());
  // Limits instead of zero: a few objects may remain, while those that pile up during a long run
  // are noticed.
  EXPECT_LT(Node::alive(), 300);
  EXPECT_LT(timers::count(), 30);
  EXPECT_LT(actions::count(), 10);
}
