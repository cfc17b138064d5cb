// Pops that ask, texts with mark-up, counters and the pitch.
#include "Data/Lineup/SubPos.h"
#include "Data/Players/PlayerDataItem.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Cards/RelationWidgets.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Scenes/Common/Labels/SuperRichText.h"
#include "Scenes/Common/Pages/PageArrows.h"
#include "Scenes/Common/Pages/PageTarget.h"
#include "Scenes/Common/Pages/RoundPages.h"
#include "Scenes/Common/Pitch/LineupView.h"
#include "Scenes/Common/Pitch/LineupWidgets.h"
#include "Scenes/Common/Pops/SetNamePop.h"
#include "Scenes/Common/Pops/TiliAllPop.h"
#include "Util/Team/EuroCupData.h"
#include "Util/Team/UserData.h"
#include "engine/ui/scroll.h"
#include "tests/driver/game_test.h"

namespace {

// Screen is the target of the callbacks that the widgets report to; it stores the last name and
// counts the calls, so a test can tell one report from two.
struct Widgets : GameTest {
  struct Screen : Layer {
    void named(const std::string& name) { answer = name; }
    void changed(LineupView*) { ++changes; }
    void drink() { ++drinks; }
    std::string answer;
    int changes = 0, drinks = 0;
  };
  Screen* screen = nullptr;
  void SetUp() override { screen = show(make<Screen>()); }
};

TEST_F(Widgets, ANameHasOneToEightCharacters) {
  SetNamePop* pop = SetNamePop::show("名称", "主力", {screen, &Screen::named});
  step(0.1f);
  tap("ok");
  EXPECT_EQ(screen->answer, "主力");
  EditBox box({10, 10}, "");
  // The map sorts its keys, so the empty name runs first, then the eight characters, then the
  // nine. Eight of these characters take 24 bytes in UTF-8, so the limit can't be one of bytes.
  // The answer is set back in each round, which keeps the accepted eight from leaking into the
  // round with nine.
  for (const auto& [typed, answer] : std::map<std::string, std::string>{
           {"一二三四五六七八九", "主力"}, {"一二三四五六七八", "一二三四五六七八"}, {"", "主力"}}) {
    screen->answer = "主力";
    box.setText(typed);
    pop->editBoxReturned(&box);
    tap("ok");
    EXPECT_EQ(screen->answer, answer);
    step(3);
  }
}

TEST_F(Widgets, ALongNameDoesNotOverlapItsNeighbour) {
  // The neighbour stands at scoreX; size and shown are the font size and the text expected once
  // the name has been fitted.
  struct Case {
    const char* name;
    float scoreX, size;
    const char* shown;
  };
  const std::string family = "👨‍👩‍👧";  // five code points
  for (const auto& [name, scoreX, size, shown] : {
           // If each glyph is as wide as the font size, nine at 16.67 take 150 and end just before
           // the neighbour at 154. Before 104 even size 14 would need 126, so the size stops there
           // and the text is cut. The four characters here take 80 and keep size 20 although the
           // neighbour stands at 60.
           Case{"星河先锋", 60, 20, "星河先锋"},  // a usual name keeps its size
           {"星河先锋足球俱乐部", 300, 20, "星河先锋足球俱乐部"},
           {"星河先锋足球俱乐部", 154, 16.67f, "星河先锋足球俱乐部"},
           {"星河先锋足球俱乐部", 104, 14, "星河先锋足球…"},
       }) {
    SCOPED_TRACE(formatted("%s %g", name, scoreX));
    Layer* row = show(make<Layer>());
    auto* label = row->add(make<Label>("", 20.0f), 0, 100);
    label->setAnchor(0, 0.5f);
    putName(*label, name);
    row->add(make<Label>("7"), scoreX, 100)->setAnchor(0, 0.5f);  // the neighbour is added after the name
    // The name is fitted during the step, not inside putName, or the neighbour added later
    // couldn't count.
    step();
    EXPECT_NEAR(label->fontSize(), size, 0.1f);
    EXPECT_EQ(label->text(), shown);
    putName(*label, "星河");  // the next name in the same row of a list
    step();
    EXPECT_EQ(label->fontSize(), 20);
    // Both calls come before the next step, so the limit of the second must win over the fit that
    // the first one asked for.
    putName(*label, name);
    putName(*label, name, 70);  // a given width takes precedence
    step();
    EXPECT_LE(label->width(), 70);
  }
  // The cut may fall between two families but not inside one. Removing the whole families must
  // therefore leave just the tail; a split one would leave some of its code points behind.
  for (float width = 30; width < 200; width += 5) {
    std::string cut = oneLine(family + family + family + family + "队", 20, width);
    ASSERT_TRUE(cut.ends_with("…") || cut.ends_with("队"));
    EXPECT_EQ(replaceAll(cut, family, ""), cut.ends_with("队") ? "队" : "…");
  }
}

TEST_F(Widgets, ANameKeepsItsSizeBesideANeighbourThatAListCutsOff) {
  // The neighbour sits at height 100 of the list. A list 80 high hides it, so the name keeps size
  // 20; one 120 high shows it, and the name shrinks as it does before a neighbour at 154 in the
  // test above.
  for (const auto& [listHeight, size] : {std::pair{80.0f, 20.0f}, {120.0f, 16.67f}}) {
    SCOPED_TRACE(listHeight);
    Layer* page = show(make<Layer>());
    auto* list = page->add(make<ScrollView>());
    list->setSize(Size{640, listHeight});
    list->add(make<TextView>("7", 20.0f), 154, 100)->setAnchor(0, 0.5f);
    auto* label = page->add(make<Label>("", 20.0f), 0, 100);
    label->setAnchor(0, 0.5f);
    putName(*label, "星河先锋足球俱乐部");
    step();
    EXPECT_NEAR(label->fontSize(), size, 0.1f);
  }
}

TEST_F(Widgets, MarkUpBecomesRowsAndBrokenMarkUpStaysReadable) {
  const auto render = [](const char* markup) {
    auto text = make<SuperRichText>();
    text->renderHtml(markup, 300);
    return text;
  };
  // The height of one row is the unit for the checks below.
  const float row = render("一")->getRealSize().height;
  EXPECT_FLOAT_EQ(render("一<BR/>二")->getRealSize().height, 2 * row);
  // Tags and attributes are matched without regard to case.
  EXPECT_GT(render("<fOnT sIzE=\"40\">一</fOnT>")->getRealSize().height, row);
  // An unknown tag vanishes together with its content, while the entity is decoded.
  EXPECT_EQ(render("<?xml version=\"1.0\"?>进<u>藏</u>球&lt;")->shownText(), "进球<");
  EXPECT_EQ(render("<FONT COLOR=\"FF0000\">没有结束")->shownText(), "没有结束");
  EXPECT_EQ(render("<FONT>a</FONT> <FONT>b</FONT>")->shownText(), "a b");
  // The width is that of the widest row, here the second one with two characters.
  EXPECT_FLOAT_EQ(render("一<BR/>一二")->getRealSize().width, 2 * render("一")->getRealSize().width);
}

TEST_F(Widgets, DigitsRollToTheNewValue) {
  auto* counter = screen->add(make<ScrollNumItem>());
  // Reads where the four digits stand, from the thousands to the units. Digit d rests near 26 + 25
  // * d, so 1234 gives 51, 76, 101 and 126. The cast drops fractions, which is why a rolled 5 may
  // read 150 instead of 151.
  const auto heights = [&] {
    std::vector<int> all;
    for (const char* name : {"num1", "num2", "num3", "num4"})
      all.push_back(static_cast<int>(counter->find(name)->position().y));
    return all;
  };
  counter->setValue(1234);
  EXPECT_EQ(heights(), (std::vector{51, 76, 101, 126}));
  // The first value stands at once, without a step; this second one rolls, and "img" is visible
  // until the roll has ended.
  counter->setValue(1250);
  EXPECT_TRUE(counter->find("img")->isVisible());
  step(1.5f);
  EXPECT_EQ(heights(), (std::vector{51, 76, 150, 26}));
  EXPECT_FALSE(counter->find("img")->isVisible());
}

TEST_F(Widgets, TwoPlayersOfTheLineupSwapPositionsByADrag) {
  UserData& club = user();
  club.updatePlayerBattleDic();
  Dictionary<SubPosVo> places;
  SubPos::getInstance()->getAllSubPos(places);
  auto* view = screen->add(make<LineupView>(), 0, 200);
  view->setDataWithArrayAndFormationId(club.playerBattleDic, 1);
  view->setDataTibu(places, club.playerBattleDic);
  view->onChange({screen, &Screen::changed});
  step(2);
  const auto before = view->getPositions();
  ASSERT_GE(before.size(), 11u);
  // Both points are taken before the drag, because the swap changes which card stands where.
  const Vec from = view->cardAt(10)->toWorld(view->cardAt(10)->size().middle()),
            to = view->cardAt(3)->toWorld(view->cardAt(3)->size().middle());
  dragAt(from, to - from);
  step(1);
  auto expected = before;
  std::swap(expected[10], expected[3]);
  EXPECT_EQ(view->getPositions(), expected);
  EXPECT_EQ(screen->changes, 1);
  // A card dropped outside the lineup goes back, and the screen hears of no change.
  dragAt(to, {0, 2000});  // onto nothing
  step(1);
  EXPECT_EQ(view->getPositions(), expected);
  EXPECT_EQ(screen->changes, 1);
}

TEST_F(Widgets, TheLineupReportsWhatTwoPlayersWouldGainBySwapping) {
  struct Heard : Object {
    int gain = 0;
    void take(int value) { gain = value; }
  };
  const auto heard = make<Heard>();
  notifications::add("deltaZhanli", {heard.get(), &Heard::take});
  // Without coaches the expected gains follow from the powers of the two players alone.
  user().coachDic.clear();
  EuroCupData::getInstance()->coachDic.clear();
  constexpr int kKeeper = 8, kField = 7;
  Dictionary<PlayerInstanceVo> players;
  for (const auto& [position, suits, power] : {std::tuple{1, kKeeper, 1000}, {10, kField, 2000}, {12, kField, 900}}) {
    PlayerInstanceVo& player = players.need(position);
    player.setPosition(position);
    player.setSelfPosition(suits);
    player.setZhanLi(power);
    // The second power is ten times the first, so the gain shows which of the two was used.
    player.setZhanLi2(10 * power);
  }
  Dictionary<SubPosVo> bench;
  bench.need(12).setPos(12);
  auto* view = screen->add(make<LineupView>(), 0, 200);
  view->setDataWithArrayAndFormationId(players, 1);
  view->setDataTibu(bench, players);
  const struct {
    int first, second;
    bool euroCup;
    int gain;
  } cases[] = {{1, 10, false, 100 - 1000 + 200 - 2000}, {10, 1, true, -27000}, {10, 12, false, 900 - 2000}};
  for (const auto& c : cases) {
    view->handleZhanli(*view->cardAt(c.first), *view->cardAt(c.second), c.euroCup);
    EXPECT_EQ(heard->gain, c.gain) << c.first << " and " << c.second;
  }
}

TEST_F(Widgets, EachPartOfABonusCanBeUpdatedAlone) {
  constexpr int kAttribute = 1;
  auto* line = screen->add(make<SelfRelationValue>(20.0f, SelfRelationValue::Colors{}), 100, 300);
  // Values are in tenths of a percent, so 125 reads +12.5% and 30 reads +3.0%, but the last
  // argument is in whole percent. A part of zero is left out, so the club's part is missing here.
  line->updateValue(kAttribute, 125, 30, 0, 5);
  const std::string name = PlayerDataItem::getInstance()->nameOf(kAttribute);
  EXPECT_EQ(texts(), (std::vector<std::string>{name, "+12.5%", "(+3.0%)", "(+5.0%)"}));
  const float before = line->width();
  line->updateAddValue(1250);
  // Zero removes this part from the line, and the club's 41 then appears in front of the untouched
  // last part.
  line->updateAddEx(0);
  line->updateClubAddEx(41);
  EXPECT_EQ(texts(), (std::vector<std::string>{name, "+125.0%", "(+4.1%)", "(+5.0%)"}));
  EXPECT_GT(line->width(), before);
}

TEST_F(Widgets, TwoQuickTapsOnAnArrowTurnTwoPages) {
  auto* pages = screen->add(make<PageView>());
  pages->setSize(640, 300);
  for (int page = 0; page < 4; ++page) pages->addPage(make<Panel>());
  auto* arrows = screen->add(make<PageArrows>(*pages, Vec{50, 400}, Vec{590, 400}));
  pages->onTurn(arrows, &PageArrows::refresh);
  // The second tap comes 0.1 seconds after the first and must still count, so the pages end at 2
  // and not at 1.
  for (int i = 0; i < 2; ++i) {
    tap("page on");
    step(0.1f);
  }
  step(1);
  EXPECT_EQ(pages->current(), 2);
}

TEST_F(Widgets, QuickTapsTurnPagesInACircle) {
  // Keeps the last page that turnedTo reports and ignores a result of zero.
  struct Round : Layer {
    void turned() {
      if (const int page = turnedTo(*pages)) shown = page;
    }
    PageView* pages = add(make<PageView>());
    int shown = 0;
  };
  auto* round = screen->add(make<Round>());
  round->pages->setSize(640, 300);
  for (int page = 0; page < 5; ++page) round->pages->addPage(make<Panel>());
  round->pages->onTurn(round, &Round::turned);
  round->pages->jumpToPage(1);
  PageTarget heading;
  // Five taps from page 1 run through 2, 3, 1, 2 and 3. The five pages of the view thus count as a
  // circle of three.
  for (int taps = 0; taps < 5; ++taps) {
    heading.turn(*round->pages, 1);
    step(0.1f);
  }
  step(1);
  EXPECT_EQ(round->shown, 3) << "1, 2, 3 and again";
}

TEST_F(Widgets, StaminaDrinksAreUsedOnlyIfThereAreEnough) {
  // The price is three drinks. The screen serves both rounds and its count isn't reset, so the
  // round that must fail has to come first.
  for (const int owned : {2, 3}) {
    net().answer("1067", R"({"code":200,"data":{"propNum":)" + std::to_string(owned) + "}}");
    TiliAllPop::show(3, {screen, &Screen::drink});
    step(0.5f);
    tap("ok");
    EXPECT_EQ(screen->drinks, owned == 3);
    step(3);
  }
}

}  // namespace
