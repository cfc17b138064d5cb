// Every registered screen, treated as a player may treat it. A new screen is covered from its first day.
// For the screens of one feature: --gtest_filter='*/Cloth_*'.
#include <algorithm>
#include <cstdlib>
#include <set>

#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/Pop.h"
#include "engine/base/json.h"
#include "engine/scene/actions.h"
#include "engine/ui/builtinlayout.h"
#include "engine/ui/layoutfile.h"
#include "tests/driver/firstsight.h"
#include "tests/driver/holdings.h"
#include "tests/driver/layoutcheck.h"
#include "tests/driver/purses.h"
#include "tests/driver/screens.h"
#include "tests/support/locked.h"

namespace {

using loops::Screens;

// Checks that each control gets the touches on it unless something is in front of it: no list takes the touches of its
// rows, and no pop those of its list.
void expectTouchesInFront() {
  const std::vector<Node*> drawn = seen::all();
  std::vector<Ref<Node>> nodes;
  for (Node* node : seen::tappable()) {
    const auto* control = as<Control>(node);
    if ((!control || control->isEnabled()) && !as<TouchEffectLayer>(node)) nodes.emplace_back(node);
  }
  for (const Ref<Node>& node : nodes) {
    const Rect area = seen::area(*node);
    if (!node->isShown() || area.width < 1 || area.height < 1) continue;
    touches::press(area.middle());
    const std::vector<Node*> holders = seen::holders();
    const auto isInFront = [&](const Node* holder) {
      return as<TouchCover>(holder) || holder->isBelow(node.get()) ||
             (!node->isBelow(holder) && std::ranges::count(std::ranges::find(drawn, node.get()), drawn.end(), holder));
    };
    if (!holders.empty() && std::ranges::none_of(holders, isInFront))
      ADD_FAILURE() << "the touch on " << seen::describe(*node) << " went to " << seen::describe(*holders.back());
    touches::cancel();
  }
}

TEST_P(Screens, LeaveNoNodesTimersOrActionsWhenClosed) {
  open();
  EXPECT_FALSE(isTouchLocked());
  close();  // objects that are created once and then kept exist from here on
  const int nodes = Node::alive(), timers = timers::count(), actions = actions::count();
  open();
  close();
  EXPECT_EQ(Node::alive(), nodes) << "nodes stay behind";
  EXPECT_EQ(timers::count(), timers) << "timers stay behind";
  EXPECT_EQ(actions::count(), actions) << "actions stay behind";
}

TEST_P(Screens, ShowTheSameMoneyAndItemsAsTheServerInFewDrawCalls) {
  open();
  std::string file = GetParam()->name() + ".png";
  std::replace(file.begin(), file.end(), ' ', '-');
  picture(file);
  const Canvas::Counts counts = draw();
  EXPECT_GT(counts.quads, 0);
  EXPECT_LE(counts.drawCalls, 40);

  if (GetParam()->account() == Account::Newcomer) return;  // a newcomer has no club yet
  expectMoneyAsOnServer();
  if (countsOfItems().empty()) return;
  playAs(GetParam()->account(), "for item in pairs(club.bag) do club.bag[item] = 9000 + item % 997 end");
  open();
  for (const auto& [item, count] : countsOfItems()) EXPECT_EQ(onServer(formatted("count(%d)", item)), count) << item;
}

// Pops that the back key leaves open: they end by themselves, or have to be watched first.
constexpr std::string_view kStayOnBackKey[] = {
    // These screens search for an opponent.
    "BestWorldCupStartPop", "CsFuzionEntryPop", "CsFuzionMatchPop", "CsLadderPop", "FootballClassStartPop",
    "LadderStartPop", "NationStartPop", "PeakBattlePop", "StarsPreparePop",
    // These screens draw a prize, or still show a result.
    "FaResultPop", "GloryRoadPop", "HaomenZhaomuPop",
    "StoryPlotLayer",          // a story, with its own "skip"
    "ResourcesDownloadLayer",  // takes a moment to stop
};

TEST_P(Screens, CloseTheirPopOnTheBackKey) {
  open();
  const std::vector<Node*> shown = seen::all();
  const auto front = std::ranges::find_if(shown.rbegin(), shown.rend(), [](const Node* node) { return as<Pop>(node); });
  if (front == shown.rend()) return;
  const Weak<Node> pop(*front);
  const std::string name = seen::className(**front);
  back();
  step(1);
  EXPECT_TRUE(!pop || std::ranges::count(kStayOnBackKey, name) > 0) << name << " stays";
}

TEST_P(Screens, StayUsableAfterATapOnEachControl) {
  // These stay until the player picks a card, agrees, or skips the story.
  const std::set<std::string> waiting{"", "HaomenZhaomuPop", "the cover of FlipJoyLayer", "NewUserProtoPop",
                                      "StoryPlotLayer"};
  net().hurryNews();
  open();
  expectTouchesInFront();
  const size_t count = tappable().size();
  for (size_t i = 0; i < count; ++i) {
    if (i > 0) open();
    const std::vector<Node*> nodes = tappable();
    if (i >= nodes.size()) break;
    SCOPED_TRACE(seen::describe(*nodes[i]));
    const std::vector<Weak<Node>> before = covers();
    tapAsBuyer(*this, seen::area(*nodes[i]).middle());
    EXPECT_FALSE(isTouchLocked());
    EXPECT_EQ(takerUnderShade(), "");
    expectTouchesInFront();
    answerQuestion(nodes);
    const std::string stays = staysOver(before);
    EXPECT_TRUE(waiting.contains(stays)) << stays << " stays";
  }
}

// Until its data is loaded, a page has the prices and free tries of its layout. A control that changes the club is
// tapped several times, so that the free tries that the club really has are used up.
TEST_P(Screens, SellNothingBeforeTheirDataIsLoaded) {
  constexpr int kFreeTries = 4;
  const auto openInVain = [&] {
    net().trouble("", TestNet::Trouble::NoConnection);
    net().forget();
    open();
    net().trouble("", TestNet::Trouble::None);
    return net().sent().size();
  };
  const auto changesTheClub = [&](size_t control) {
    const size_t asked = openInVain();
    const std::vector<Node*> nodes = tappable();
    if (control >= nodes.size()) return false;
    SCOPED_TRACE(seen::describe(*nodes[control]));
    tapAsBuyer(*this, seen::area(*nodes[control]).middle());
    answerQuestion(nodes);
    return !changingCommands(net(), asked).empty();
  };
  if (openInVain() == 0) return;
  const size_t count = tappable().size();
  for (size_t i = 0; i < count; ++i) {
    if (!changesTheClub(i)) continue;
    for (int tries = 0; tries < kFreeTries && !HasFailure(); ++tries) {
      playAs(GetParam()->account());
      if (!changesTheClub(i)) break;
    }
    TestNet::answers().reset();
    playAs(GetParam()->account());
  }
}

TEST_P(Screens, StayUsableAfterFailedResponses) {
  for (const auto trouble : {TestNet::Trouble::NoConnection, TestNet::Trouble::Garbage, TestNet::Trouble::Refused}) {
    net().trouble("", trouble);
    open();
    tapEverywhere();
    EXPECT_FALSE(isTouchLocked());
    net().trouble("", TestNet::Trouble::None);
    open();
    net().trouble("", trouble);
    const Holdings before = Holdings::inTeamState();
    tapEverywhere();
    EXPECT_FALSE(isTouchLocked());
    EXPECT_EQ(Holdings::inTeamState().differencesFrom(before), "");
  }
}

// Damages a few members of the responses for each screen, always the same. With ALL_SPOILED_ANSWERS=1: every member in
// every way; with a larger number: about that many cases for each screen, spread over all members and ways.
TEST_P(Screens, StayUsableAfterCorruptResponses) {
  constexpr size_t kFew[] = {1, 4, 16, 34, 59, 77, 110, 151};  // the whole data twice, then each kind of damage once
  const char* const wish = std::getenv("ALL_SPOILED_ANSWERS");
  const size_t most = wish ? std::strtoul(wish, nullptr, 10) : 0;
  const auto spoil = [&](size_t choice) {
    SCOPED_TRACE(choice);
    net().spoil(choice);
    open();
    tapEverywhere();
    ASSERT_FALSE(isTouchLocked());
  };
  spoil(kFew[0]);
  if (!wish) {
    for (size_t i = 1; i < std::min(std::size(kFew), net().spoilings()) && !HasFatalFailure(); ++i) spoil(kFew[i]);
  } else {
    // The step is odd, since otherwise some kinds of damage would never occur.
    const size_t step = (most > 1 ? net().spoilings() / most : 1) | 1;
    for (size_t choice = 0; choice < net().spoilings() && !HasFatalFailure(); choice += step) spoil(choice);
  }
  takeWarnings();  // about pictures that such responses name, and about requests that follow from them
}

// A layout may be missing in the resources, or be empty. A broken one counts as missing.
TEST_P(Screens, StayUsableIfALayoutIsMissingOrEmpty) {
  std::set<std::string, std::less<>> asked;
  std::string lost;
  LayoutFile::Found instead;
  LayoutFile::setSpy([&](std::string_view file, const LayoutFile::Found& found) {
    if (lost.empty() && !BuiltInLayout::find(file)) asked.emplace(file);
    return file == lost ? instead : found;
  });
  open();
  for (const std::string& file : std::set(asked))
    for (const auto& left : {LayoutFile::Found(), std::make_shared<const LayoutFile>()}) {
      SCOPED_TRACE(file + (left ? " is empty" : " is missing"));
      lost = file, instead = left;
      open();
      EXPECT_FALSE(isTouchLocked());
    }
  close();
  LayoutFile::setSpy(nullptr);
  takeWarnings();  // about the missing widgets
}

// Names can be as long as players may type them when they create a club or a clan.
TEST_P(Screens, HaveRoomForTheLongestNames) {
  net().nameAll("星河竞技");  // as long as the name of the player's own club, which came with the login
  open();
  const Sight usual("星河");
  if (!usual.hasNames()) return;
  net().nameAll("星河万里洛阳城南\n牡丹足球俱乐部");  // with a line break, as in pasted text
  playAs(GetParam()->account());
  open();
  for (const std::string& fault : Sight("星河").crowdedSince(usual)) ADD_FAILURE() << fault;
  for (const std::string& text : texts()) EXPECT_EQ(text.find("城南\n"), std::string::npos) << text;
}

TEST_P(Screens, LeaveNothingOfTheClubForTheNextLogin) {
  open();
  tapEverywhere();
  net().hold();  // the responses to the following requests arrive after the logout
  tapEverywhere();
  const FirstSight next = FirstSight::afterLogout(*this);
  static const FirstSight usual = [this] {
    playAs(Account::Newcomer);  // the account that can leave the least behind
    return FirstSight::afterLogout(*this);
  }();
  next.expectSameAs(usual);
}

TEST_F(GameTest, NoPageSaysThatItIsEmptyBeforeItsDataIsLoaded) {
  const struct {
    const char *screen, *says;
  } kCases[] = {{"fan shop", "还没有顾客留言"}, {"flip eight cards", "lab_empty"}, {"clan home", "队长还没有写下公告"}};
  for (const auto& [name, says] : kCases) {
    SCOPED_TRACE(name);
    const Screen* screen = *std::ranges::find(Screen::all(), name, &Screen::name);
    playAs(screen->account());
    net().hold();
    stage::run(screen->open());
    step(0.5f);
    EXPECT_GT(net().waiting(), 0u);
    EXPECT_FALSE(has(says));
    net().release();
  }
}

}  // namespace
