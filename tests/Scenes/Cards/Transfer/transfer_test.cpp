/*
 * Tests moving progress from one player card or piece of equipment to another, and turning a piece
 * back. logIn() prepares the club, open() also walks to the transfer screen, and choose() and
 * toggle() then pick both sides and the options. What the screen promises in its preview, cost and
 * warnings is compared with what the club holds after the server's answer. The tables at the end
 * check the calculation for equipment without pressing a button.
 */
#include "Base/Texts.h"
#include "Data/Items/CommonEquipUpgradeInfo.h"
#include "Model/Cards/Transfer/EquipTransfer.h"
#include "Scenes/Cards/Transfer/TransferPanel.h"
#include "tests/driver/holdings.h"
#include "tests/driver/night.h"
#include "tests/support/picks.h"

namespace {

class Transfer : public PickTest {
 protected:
  static constexpr long long kGiver = 9000000020, kTaker = 9000000022, kBoots = 9200000066, kOtherBoots = 9200000065;
  static constexpr int kAllLessonsDone = 100;
  static PlayerInstanceVo& player(long long id) { return user().playerDic.need(id); }
  static EquipmentInstanceVo& piece(long long id) { return user().equipmentDic.need(id); }

  // Enough for tests that ask the server directly or push a panel of their own. The club gets a
  // stock of the items first, and prepare runs after that, so a test can still take them away.
  void logIn(const std::string& prepare = "") {
    playAs(Account::Manager, "gain{[1104] = 500, [1105] = 500, [1127] = 500, [730] = 1, [732] = 1} " + prepare);
    PickTest::SetUp();
  }
  void open(const std::string& prepare = "") {
    logIn(prepare);
    // Lessons follow the help step, so it is set past them before the home screen is shown. A
    // lesson could otherwise take the taps meant for the menu.
    user().setHelpStep(kAllLessonsDone);
    showHome();
    tap("ReinforceLayer");
    step(0.5f);
    press("entry 4");
  }
  float pace() const override { return 0.4f; }
  void choose(const char* side, long long id, const char* rows) {
    press(side);
    const Ids listed = as<PickList>(LayerController::getInstance()->getCurSubLayer())->listed();
    // Rows count from 1, so an id at index 2 is ticked in row 3. An id that is not listed gives a
    // row after the last one.
    tickRow(formatted("%s %d", rows, std::ranges::find(listed, id) - listed.begin() + 1));
    press("queding");
  }
  void toggle(const char* group, int button) { tap(node<Widget>(group)->get(formatted("btn%d", button))); }
};

TEST_F(Transfer, APreviewChangesNothingAndTheTransferCostsWhatWasShown) {
  open("club.cards[9000000020].lock, club.cards[9000000020].td, club.cards[9000000022].td = 0, 5, 90");
  press("transfer");
  EXPECT_TRUE(shows("请先选择传承的双方"));
  choose("source", kGiver, "player");
  choose("target", kTaker, "player");
  // The item amounts are asked for once, however many sides are chosen.
  EXPECT_EQ(net().count("1186"), 1);
  press("btn_yulang");
  EXPECT_EQ(text("lab_fetter"), "目标好感等级：1 → 1");
  // The preview is calculated from the records but must not write to them, so the target still has
  // its old level.
  EXPECT_EQ(player(kTaker).getLevel(), 20);
  press("btn_close");

  // The texts have to be read before the transfer, because the screen shows new amounts
  // afterwards.
  const std::string items = text("lab_pro1"), cost = text("coin cost");
  const long long coin = user().teamInfo.getCoin();
  press("transfer");
  EXPECT_TRUE(shows("部分所选内容无法传承"));
  pressAndWait("ok", 3);
  EXPECT_EQ(net().count("2094"), 2) << "for the preview, and before the transfer";
  // Each option is one bit. The screen has ten of them for players, and 1023 is the sum of the ten
  // lowest bits, so all were sent.
  EXPECT_EQ(net().last("2095")["optionNum"], "1023");
  EXPECT_EQ(player(kGiver).getLevel(), 1);
  EXPECT_GT(player(kTaker).getLevel(), 40);
  EXPECT_EQ(player(kTaker).getGradation(), 4);
  EXPECT_EQ(player(kTaker).getAddDingren(), 90) << "of which the other had less";
  EXPECT_EQ(cost, formatted("消耗：%d", coin - user().teamInfo.getCoin()));
  // The label reads "held/needed", and toInt() takes the number in front. With "500/20" the check
  // expects 500 - 20 = 480 to be held afterwards.
  EXPECT_EQ(toInt(text("lab_pro1")), toInt(items) - toInt(items.substr(items.find('/') + 1)));
  press("transfer");
  EXPECT_TRUE(shows("所选的内容都无法传承"));
}

TEST_F(Transfer, TwoCardsOfOnePlayerKeepTheBondThatTheyShare) {
  // A bond is stored under the id of the player and not of a card. Two cards of one player are
  // therefore source and target of the same bond, and moving it must not clear it.
  logIn("club.bonds[10030110] = {level = 8, exp = 5700}");
  // The id is fetched as text, since card ids are larger than a 32-bit number can hold.
  const std::string twin = onServer("tostring(addCard(10030110).id)").asString();
  const Json::Value after = onServer(formatted(
      "ask(2095, {sourceId = 9000000010, targetId = %s, percentType = 1, optionNum = 32}).targetFetter", twin));
  EXPECT_EQ(after["level"], 8);
}

TEST_F(Transfer, BeforeATransferTheServerChecksWhetherItRaisesThePower) {
  for (const auto& [helps, partly] : {std::pair(false, false), {false, true}, {true, false}}) {
    // A target with gradation 9 is already above the source and gains nothing, while one with 0
    // can be raised. This alone decides whether the transfer helps.
    open(formatted("club.cards[%lld].gradation = %d", kTaker, helps ? 0 : 9));
    user().calcPlayerZhanli(player(kTaker), true);  // the sample server only estimates a card's power
    choose("source", kGiver, "player");
    choose("target", kTaker, "player");
    for (const int button : {1, 2, 3, 4}) toggle("bg3", button);
    // The order matters: button 3 comes last and its tap has no effect, so exactly this option
    // stays chosen.
    for (const int button : {1, 2, 4, 5, 6, 3}) toggle("bg2", button);  // the last chosen option cannot be switched off
    if (partly) toggle("bg3", 4);  // the source has nothing to give for this option
    if (partly) press("transfer");
    // With an option that has nothing to give, "transfer" first opens a question and "ok" sends
    // the request. In the other rounds "transfer" sends it at once.
    pressAndWait(partly ? "ok" : "transfer", 3);
    // The single option left has a value of at most 4, so the sum exceeds 4 only if the extra one
    // is sent along.
    EXPECT_EQ(toInt(sent("2094", "optionNum")) > 4, partly);
    EXPECT_EQ(shows("战力不会提升"), !helps);
    // The count is compared with a bool: one transfer if it helps, and none if the check says that
    // the power does not rise.
    EXPECT_EQ(net().count("2095"), helps);
  }
}

TEST_F(Transfer, EquipmentIsPreviewedAndEachWarningIsConfirmedInTurn) {
  // Both pieces have 6 stars, so the stars of the target cannot rise, and only one remould slot is
  // filled. Each of these facts causes one of the two warnings below.
  open(
      formatted("merge(club.equipment[%lld], {star = 6, level = 40}) merge(club.equipment[%lld], {star = 6}) "
                "club.equipRemoulds[%lld] = {slots = {{addLevel = 2, addType = 5, addValue = 30}}}",
                kBoots, kOtherBoots, kBoots));
  press("zbcc");
  choose("source", kBoots, "equipment");
  choose("target", kOtherBoots, "equipment");
  // The pieces chosen before the pause must still be chosen after it, as the preview is opened
  // without choosing again.
  sleepFor(*this, 11);
  step(1);
  press("btn_yulang");
  press("target after");
  EXPECT_TRUE(shows(" +30"));
  press("back");
  press("btn_close");

  press("transfer");
  EXPECT_TRUE(shows("目标的星级不会提升"));
  press("cancel");
  toggle("bg2", 1);
  press("transfer");
  EXPECT_TRUE(shows("空的改造栏位")) << "the warning that was called off is gone with its option";
  press("cancel");
  toggle("bg2", 1);
  press("transfer");
  // This confirms only the first warning. The second is still open, so no request may have been
  // sent yet.
  press("ok");
  EXPECT_EQ(net().count("2160"), 0);
  onServer(formatted("club.equipment[%lld].playerId = %lld", kOtherBoots, kGiver));  // put on with another phone
  // The client does not know yet that the player wears the piece. His power can rise only if the
  // answer to the transfer makes the client notice it.
  const int power = player(kGiver).getZhanLi();
  pressAndWait("ok", 3);
  EXPECT_GT(player(kGiver).getZhanLi(), power);
  EXPECT_EQ(net().last("2160")["optionNum"], "15360");
  EXPECT_EQ(piece(kBoots).getStar(), 5);
  EXPECT_EQ(piece(kOtherBoots).getLevel(), 40);
  // The value was 2 for the source before, so it has moved as a whole and was not copied.
  EXPECT_EQ(user().getEquipRemouldValue(kBoots), 0);
  EXPECT_EQ(user().getEquipRemouldValue(kOtherBoots), 2);
  expectSameAfterNewLogin(*this);
}

TEST_F(Transfer, ATransferOfEquipmentCostsAndGivesWhatWasShown) {
  constexpr int kAll = 0;
  // The first round sends all four options together, and the others send one each, so that an
  // error in a single option is not hidden by the rest.
  for (const int only : {kAll, 1, 2, 3, 4}) {
    SCOPED_TRACE(only);
    open(formatted(
        "merge(club.equipment[%lld], {star = 9, level = 75, authType = 5, authValue = 300, authCount = 2}) "
        "merge(club.equipment[%lld], {equipmentId = 3125, authType = 6, authValue = 40, authCount = 1}) "
        "local function slot(type, level) return {addType = type, addLevel = level, addValue = 6 * level} end "
        "club.equipRemoulds[%lld] = {slots = {slot(5, 3), slot(6, 3), slot(8, 3), slot(9, 3), slot(10, 2)}}",
        kBoots, kOtherBoots, kBoots));
    press("zbcc");
    choose("source", kBoots, "equipment");
    choose("target", kOtherBoots, "equipment");
    // For a single option the other three are switched off. At least one option stays on
    // throughout, as the screen demands.
    for (int button = 1; button <= 4; ++button)
      if (only != kAll && button != only) toggle("bg2", button);
    // Option 1 has the value 512 << 1 = 1024 and option 4 has 8192. All four add up to 1024 + 2048
    // + 4096 + 8192 = 15360.
    const int options = only == kAll ? 15360 : 512 << only;
    // The outcome has to be calculated now, from the records before the transfer. Afterwards the
    // same records hold the server's result, and both must agree for source and target.
    const equipTransfer::Outcome shown = equipTransfer::outcomeOf(options, piece(kBoots), piece(kOtherBoots));
    const std::string cost = text("coin cost"), items = text("lab_pro1");
    const long long coin = user().teamInfo.getCoin();
    // The number of warnings differs with the options, so questions are confirmed until none is
    // left.
    press("transfer");
    while (has("ok")) press("ok");
    step(3);
    EXPECT_EQ(net().last("2160")["optionNum"], std::to_string(options));
    EXPECT_EQ(cost, formatted("消耗：%d", coin - user().teamInfo.getCoin()));
    EXPECT_EQ(toInt(text("lab_pro1")), toInt(items) - toInt(items.substr(items.find('/') + 1)));
    for (const equipTransfer::Side* side : {&shown.source, &shown.target}) {
      const auto stateOf = [](const EquipmentInstanceVo& one) {
        return std::vector{one.getStar(), one.getLevel(), one.getAuthType(), one.getAuthValue(), one.getAuthCount()};
      };
      const long long id = side->piece.getId();
      EXPECT_EQ(stateOf(piece(id)), stateOf(side->piece));
      // A piece without remoulds may have no entry at all, which counts as zero slots. The check
      // inside the loop stops the test before a missing slot is used.
      const auto* slots = user().equipRemouldDic.at(id);
      EXPECT_EQ(slots ? slots->count() : 0, side->slots.count());
      for (auto [slot, line] : side->slots) {
        ASSERT_TRUE(slots && slots->has(slot));
        EXPECT_EQ(slots->at(slot)->getAddType(), line.getAddType());
      }
    }
  }
}

// Turning a piece back returns the money of its upgrade, which the club has not paid for a piece that it found.
TEST_F(Transfer, OnlyUpgradedEquipmentCanBeTurnedBack) {
  // The first piece gets an id that cannot be turned back and the second an upgraded one, so the
  // same two buttons are refused for one and work for the other.
  open("club.equipment[9200000065].equipmentId, club.equipment[9200000066].equipmentId = 3115, 4115");
  press("zbcc");
  toggle("bg3", 1);
  choose("source", kOtherBoots, "equipment");
  for (const char* button : {"btn_yulang", "transfer"}) {
    press(button);
    EXPECT_TRUE(shows("请先选择可以传承或还原的对象"));
    step(3);
  }
  EXPECT_EQ(net().count("2160"), 0);

  choose("source", kBoots, "equipment");
  EXPECT_EQ(text("coin cost"), "消耗：50000");
  const long long coin = user().teamInfo.getCoin();
  const int stones = static_cast<int>(onServer("club.bag[717]").asInt());
  pressAndWait("transfer", 3);
  EXPECT_EQ(net().last("2160")["optionNum"], "262144");
  EXPECT_EQ(piece(kBoots).getEid(), 3114);
  // The fee of 50000 is paid and the 500000 of the upgrade come back, so the club ends with 450000
  // more.
  EXPECT_EQ(user().teamInfo.getCoin(), coin - 50000 + 500000);
  EXPECT_EQ(onServer("club.bag[717]"), stones) << "these stones are never returned";

  EquipUpgradeVo recipe;
  // The recipe lists items as id and amount, separated by "#". Item 717 has to be left out of what
  // is returned, so only 1124 remains.
  recipe.setPopStr("717-30#1124-2");
  EXPECT_EQ(equipTransfer::outcomeOfReturn(piece(kBoots), recipe).returned.keys(), std::vector{1124LL});
  expectSameAfterNewLogin(*this);
}

TEST_F(Transfer, TheOutcomeForEquipmentDependsOnItsStarsLevelsAndIdentification) {
  using namespace equipTransfer;
  struct State {
    int star, level, identity;
    bool operator==(const State&) const = default;
  };
  const struct {
    int options;
    State source, target;
    bool sameCategory;
    State sourceAfter, targetAfter;
    // A source that gives stars falls to 5, and its level is cut to ten per star: 70 becomes 50.
    // The target keeps the higher of both stars. Levels follow the same limit, so a target with 5
    // stars takes 50 of 70, and the source starts at 1 again even if the target gains nothing. An
    // identification moves whole to a target without one, leaves 1 behind if both have one, and
    // stays where it is between categories.
    int warnings;
  } cases[] = {{kStar, {7, 70, 0}, {6, 1, 0}, true, {5, 50, 0}, {7, 1, 0}, kStarsRaised},
               {kStar, {7, 1, 0}, {8, 1, 0}, true, {5, 1, 0}, {8, 1, 0}, kStarsLost},
               {kStar, {8, 1, 0}, {7, 1, 0}, true, {5, 1, 0}, {8, 1, 0}, 0},
               {kLevel, {7, 70, 0}, {5, 1, 0}, true, {7, 1, 0}, {5, 50, 0}, 0},
               {kLevel, {5, 2, 0}, {5, 30, 0}, true, {5, 1, 0}, {5, 30, 0}, 0},
               {kIdentity, {5, 1, 500}, {5, 1, 400}, true, {5, 1, 1}, {5, 1, 800}, 0},
               {kIdentity, {5, 1, 500}, {5, 1, 0}, true, {5, 1, 0}, {5, 1, 500}, 0},
               {kIdentity, {5, 1, 500}, {5, 1, 0}, false, {5, 1, 500}, {5, 1, 0}, kOtherCategory}};
  const auto pieceOf = [](const State& state) {
    // Works on a copy, so the setters do not change the piece that the club holds. An identity of
    // 0 also gets type 0 and stands for a piece that is not identified.
    Piece made = piece(kBoots);
    made.setStar(state.star);
    made.setLevel(state.level);
    made.setAuthType(state.identity ? 5 : 0);
    made.setAuthValue(state.identity);
    return made;
  };
  const auto stateOf = [](const Side& side) {
    return State{side.piece.getStar(), side.piece.getLevel(), side.piece.getAuthValue()};
  };
  for (const auto& one : cases) {
    SCOPED_TRACE(&one - cases);
    Piece target = pieceOf(one.target);
    // Both pieces are made from the same boots and share their category, so one of them has to be
    // changed for the last case.
    if (!one.sameCategory) target.setCategory(2);
    const Outcome outcome = outcomeOf(one.options, pieceOf(one.source), target);
    EXPECT_EQ(stateOf(outcome.source), one.sourceAfter);
    EXPECT_EQ(stateOf(outcome.target), one.targetAfter);
    EXPECT_EQ(outcome.warnings, one.warnings);
  }
}

TEST_F(Transfer, ExperienceBeyondTheTargetsTopLevelHasToBeConfirmed) {
  constexpr long long kThreeStars = 9000000028;
  // The second kind of item is taken away while the other two are in stock, so choosing kind 2
  // must end with the message about missing items.
  logIn("club.bag[731] = 0");
  push(make<TransferPanel>());
  choose("target", kThreeStars, "player");
  choose("material", kGiver, "player");
  tap(node<Widget>("kind2")->get("select"));
  press("chuancheng");
  EXPECT_TRUE(shows(texts::reinforce("notEnoughProperty")));
  tap(node<Widget>("kind3")->get("select"));
  const int held = toInt(node<Widget>("kind3")->get<TextView>("owned")->text());
  press("chuancheng");
  // The first press only opens the question, so nothing is sent and no item is spent before "ok".
  EXPECT_EQ(net().count("1187"), 0);
  press("ok");
  EXPECT_EQ(net().last("1187")["propId"], "732");
  // Three stars allow ten levels each, so the target stops at 30. The experience above that is
  // lost, and the source still falls to level 1.
  EXPECT_EQ(player(kThreeStars).getLevel(), 30);
  EXPECT_EQ(player(kGiver).getLevel(), 1);
  EXPECT_EQ(toInt(node<Widget>("kind3")->get<TextView>("owned")->text()), held - 1);
  expectSameAfterNewLogin(*this);
}

}  // namespace
