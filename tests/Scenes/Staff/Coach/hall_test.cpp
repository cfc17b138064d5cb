/*
 * Walks through the coach hall: signing coaches, placing them, training them and choosing among
 * them for other purposes. openHall() reaches it through the lineup, whose players' power depends
 * on the placed coaches, while push() puts a single screen on top where the way there does not
 * matter. Many tests disturb the responses, by holding, losing, refusing or emptying them, and
 * then check that nothing is paid twice and that the screen agrees with the server.
 */
#include "Base/Texts.h"
#include "Scenes/Staff/Coach/CoachFacts.h"
#include "Scenes/Staff/Coach/CoachListLayer.h"
#include "Scenes/Staff/Coach/CoachUpgreadeItem.h"
#include "Scenes/Staff/Coach/StadiumCoachLayer.h"
#include "Scenes/Staff/Coach/StadiumCoachSelectLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/EuroCupData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Squads/Lineup/lineup_fixture.h"

namespace {

class CoachHall : public LineupWalk {
 protected:
  // Receives the id that the list hands back through its callback; 0 means that nothing has been
  // chosen.
  struct Picked : Object {
    void take(int coachId) { id = coachId; }
    int id = 0;
  };

  static LayerController& screens() { return *LayerController::getInstance(); }
  // Only for coaches the club has, since the result of at() is dereferenced.
  static const CoachInstanceVo& owned(int id) { return *user().coachDic.at(id); }
  void openHall() {
    openLineup();
    press("head coach");
    press("coach hall");
  }
  void push(const Ref<Layer>& screen) {
    screens().pushSubLayer(screen);
    step(0.5f);
  }
  void choose(int coachId) {
    // The coach may lie outside the visible part of the list, where a press would miss him.
    scrollTo(formatted("coach %d", coachId), "coaches");
    press(formatted("coach %d", coachId));
    press("queding");
  }
  // Returns the ids of the visible coaches, from left to right and row by row.
  std::vector<int> listed() {
    std::vector<int> ids;
    // The rows are read from the nodes on the screen, so the list has to be drawn first.
    draw();
    // Rows are numbered from 1 without gaps, and the first missing number ends the search. "coach
    // " has six characters, so the id begins at index 6.
    for (int number = 1; has(formatted("row %d", number)); ++number)
      for (const auto& cell : node(formatted("row %d", number))->children())
        if (cell->name().starts_with("coach ")) ids.push_back(std::stoi(cell->name().substr(6)));
    return ids;
  }
};

TEST_F(CoachHall, AClubWithoutCoachesHasNoBonusFromThem) {
  playAs(Account::Newcomer, "club.coaches.hallLevel = 1");
  EXPECT_EQ(user().coachInfo.getShemen(), 0);
}

TEST_F(CoachHall, ACoachIsSignedAndPlacedAndTheBonusesFollow) {
  openHall();
  const std::string shooting = text("lab_1");
  EXPECT_EQ(shooting, std::to_string(user().coachInfo.getShemen()));
  EXPECT_TRUE(has("can advance"));
  // Noted before anything is bought or placed, to be compared with the values at the end.
  const int power = at(9).getZhanLi(), diamonds = user().teamInfo.getDiamond();

  press("btn_text_lt");
  ASSERT_TRUE(part("offer 5", "name")->isShown());
  EXPECT_FALSE(part("offer 6", "name")->isShown());
  press("btn_text_shx");
  // New offers cost 20. Signing then costs 200, which makes 220 in all.
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 20);
  EXPECT_TRUE(text("offer 1").find("裴若兰") != std::string::npos) << text("offer 1");
  pressIn("offer 1", "sign");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 220);
  EXPECT_FALSE(part("offer 1", "sign")->isTouchable());
  // The number counts further copies, so it is 0 after the first signing.
  EXPECT_EQ(owned(20000006).getNum(), 0);
  screens().popSubLayer();
  step(0.5f);

  press("position 1");
  choose(20000006);
  EXPECT_EQ(net().last("1214")["positionId"].asString(), "1");
  EXPECT_EQ(text("position 1"), "裴若兰");
  // The new coach is weaker than the one he replaces. That the bonus and the power of a player in
  // the lineup both fall shows that the change reaches the team.
  EXPECT_LT(std::stoi(text("lab_1")), std::stoi(shooting));
  EXPECT_LT(at(9).getZhanLi(), power);
}

TEST_F(CoachHall, TacticsCountAllCoachesAndFormationsThoseWithAPosition) {
  playAs(Account::Manager, "club.coaches.hallLevel = 7");
  openHall();
  EXPECT_EQ(text("position 5"), "9级开启");
  press("coach_zs");
  EXPECT_EQ(text("lab_2"), "+16%");  // three stars of quality 2 and of quality 3, and one of quality 1
  EXPECT_EQ(text("lab_5"), "+15%");  // five stars of quality 3
  // The value is kept in tenths of a percent, so 150 is shown as +15%.
  EXPECT_EQ(user().coachInfo.tactics[5], 150);
  press("coach_zx");
  // The pages have labels of the same name, so the label is looked up within the current page.
  const auto formation = [&](const char* label) {
    auto* pages = node<PageView>("pageView");
    return pages->page(pages->current())->get<TextView>(label)->text();
  };
  EXPECT_EQ(formation("lab1_3"), "+5.25%");  // levels 10, 8 and 3
  // A drag to the right leads to page 2 and one to the left back to page 1, where the first value
  // must appear again.
  for (const auto& [way, shown] : {std::pair{300.0f, "+12"}, {-300.0f, "+5.25%"}}) {
    drag("pageView", {way, 0});
    step(1);
    EXPECT_EQ(formation("lab1_3"), shown);
    EXPECT_EQ(node<PageView>("pageView")->current(), way > 0 ? 2 : 1);
  }
}

TEST_F(CoachHall, TheEuroCupTeamHasItsOwnCoachesAndLeavesTheClubsAlone) {
  showHome();
  const int clubs = user().coachInfo.getShemen();
  push(make<StadiumCoachLayer>(true));
  EXPECT_FALSE(has("coach_chakan"));
  EXPECT_EQ(text("lab_1"), std::to_string(EuroCupData::getInstance()->coachInfo.getShemen()));
  // Opening the other team's coaches must not overwrite the club's bonuses, which were noted
  // before.
  EXPECT_EQ(user().coachInfo.getShemen(), clubs);
  press("position 2");
  choose(20000006);
  EXPECT_EQ(text("position 2"), "裴若兰");
  // 1214 places a coach of the club, so it must not be sent for this team.
  EXPECT_EQ(net().count("1214"), 0);
}

TEST_F(CoachHall, AFinishedTrainingIsCollectedAndSpeedingUpALongOneNeedsAConfirmation) {
  playAs(Account::Manager, "club.coaches.list[7].level = 1");
  openHall();
  // The countdowns only run once the clock has been started.
  SchedulerUtil::getInstance()->start();
  press("jinxiu");
  pressIn("slot 2", "add");
  EXPECT_FALSE(has("coach 20000107")) << "this coach is already in training";
  choose(20000203);
  EXPECT_EQ(part("slot 2", "countdown")->shownText(), "00:01:00");
  pressIn("slot 2", "action");
  // The event reminds of the end of this training. It exists while the training runs and is gone
  // once it has been collected.
  EXPECT_TRUE(TipUtil::getInstance()->timeEventDic.has("coachtime2"));
  // Three seconds more than the minute that the training takes.
  step(63);
  EXPECT_TRUE(part("slot 2", "success")->isShown());
  pressIn("slot 2", "action");
  EXPECT_TRUE(has("coach improved"));
  EXPECT_EQ(owned(20000203).getLevel(), 2);
  EXPECT_FALSE(TipUtil::getInstance()->timeEventDic.has("coachtime2"));
  // Closes the pop for the improved coach, which covers the slots.
  tapAt({320, 100});
  step(0.5f);
  EXPECT_EQ(part("slot 2", "countdown")->shownText(), "00:28:00");

  // The cost is read from the label before the press, so that the diamonds paid can be compared
  // with what was shown.
  const int diamonds = user().teamInfo.getDiamond(), cost = std::stoi(part<Node>("slot 1", "cost")->shownText());
  pressIn("slot 1", "action");
  EXPECT_EQ(net().count("1210"), 0);
  press("ok");
  EXPECT_EQ(net().count("1210"), 1);
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - cost);
  EXPECT_EQ(owned(20000107).getLevel(), 19);
}

TEST_F(CoachHall, AQuickSecondTapOnStartDoesNotPayToSpeedUpTheTraining) {
  openHall();
  press("jinxiu");
  pressIn("slot 2", "add");
  choose(20000203);
  // The button that starts the training later speeds it up at the same point. The place is
  // therefore worked out once and tapped three times.
  const Vec place = seen::area(*part("slot 2", "action")).middle();
  net().hold();
  tapAt(place);
  // The response is held longer than the pause between two quick taps. The tap a tenth of a second
  // after it arrives must still be ignored, so the wait has to count from the change of the button
  // and not from the first tap.
  step(0.6f);
  net().release();
  step(0.1f);
  EXPECT_TRUE(part<Node>("slot 2", "cost")->isShown());
  tapAt(place);
  EXPECT_EQ(net().count("1210"), 0);
  step(1);
  tapAt(place);
  EXPECT_EQ(net().count("1210"), 1);
}

TEST_F(CoachHall, AStartedTrainingIsShownEvenIfItsResponseWasLost) {
  openHall();
  press("jinxiu");
  pressIn("slot 2", "add");
  choose(20000203);
  // The server starts the training, but the game gets no response and has to find out about it by
  // itself within three seconds.
  net().troubleOnce("1209", TestNet::Trouble::Lost);
  pressIn("slot 2", "action");
  step(3);
  EXPECT_TRUE(part<Node>("slot 2", "cost")->isShown());
  EXPECT_EQ(owned(20000107).getStatus(), kCoachInTraining);
}

TEST(CoachTraining, ASpeedUpCostsADiamondForEachMinuteBegun) {
  // Minutes are rounded up: 60 seconds cost 1 and 61 cost 2, while a finished training costs
  // nothing.
  for (const auto& [seconds, cost] : {std::pair{0, 0}, {59, 1}, {60, 1}, {61, 2}, {12000, 200}, {12001, 201}})
    EXPECT_EQ(CoachUpgreadeItem::speedCost(seconds), cost) << seconds;
}

TEST_F(CoachHall, SeniorCoachesNeedTheLevelAndCostVouchers) {
  playAs(Account::Manager, "club.vip = 9; club.bag[781] = 1300; club.coachOffers.round = 1");
  openHall();
  press("btn_text_lt");
  press("gjlt");
  EXPECT_TRUE(shows(texts::stadium("senior_coach_not_open")));
  EXPECT_FALSE(has("vouchers"));
  // Raises the level in the game alone, which is enough to open the page that was refused at 9.
  user().teamInfo.setVip(10);
  press("gjlt");
  pressIn("senior 20000006", "sign");
  EXPECT_EQ(net().count("2260"), 0) << "a pop for the number of goods comes first";
  // Raises the number to two. At 400 each, 1300 vouchers become 500, and the two coaches count as
  // one with one further copy.
  press("btn_add");
  press("btn_duihuan");
  EXPECT_EQ(owned(20000006).getNum(), 1);
  EXPECT_FALSE(part("senior 20000006", "new")->isShown());
  // The remaining 500 pay for just one coach, so he is signed without the question for a number.
  // This leaves 100, too few for the last press to send a third request.
  pressIn("senior 20000006", "sign");
  EXPECT_EQ(owned(20000006).getNum(), 2);
  EXPECT_EQ(text("vouchers"), "教练券：100");
  pressIn("senior 20000006", "sign");
  EXPECT_EQ(net().count("2260"), 2);
  press("ptlt");
  EXPECT_FALSE(part("offer 1", "new")->isShown());
}

TEST_F(CoachHall, NoSeniorCoachIsSignedBeforeHisPriceIsKnown) {
  playAs(Account::Manager, "club.vip = 10; club.bag[781] = 1300");
  openHall();
  // The offers, and with them the price, fail to load once. The first press on "sign" therefore
  // sends no purchase, and by the second the price is known.
  net().troubleOnce("1205", TestNet::Trouble::Refused);
  press("btn_text_lt");
  press("gjlt");
  pressIn("senior 20000006", "sign");
  EXPECT_EQ(net().count("2260"), 0);
  EXPECT_EQ(text("vouchers"), "教练券：1300");
  pressIn("senior 20000006", "sign");
  EXPECT_TRUE(has("btn_duihuan")) << "a pop for the number of goods comes first";
}

TEST_F(CoachHall, ASeniorCoachIsSignedEvenIfTheResponseLacksTheVouchers) {
  playAs(Account::Manager, "club.vip = 10; club.bag[781] = 500");
  openHall();
  press("btn_text_lt");
  press("gjlt");
  // The request succeeds but brings no data. The coach is added all the same, while the vouchers
  // keep their old number because no new one was given.
  net().trouble("2260", TestNet::Trouble::EmptyData);
  pressIn("senior 20000006", "sign");
  ASSERT_EQ(net().count("2260"), 1);
  EXPECT_TRUE(user().coachDic.has(20000006));
  EXPECT_EQ(text("vouchers"), "教练券：500");
}

TEST_F(CoachHall, ExpiredOffersAreLoadedAgainAndAResponseWithoutBalancesTakesNothing) {
  openHall();
  press("btn_text_lt");
  const long long coins = user().teamInfo.getCoin();
  // This code means that the offers have expired. They are loaded a second time instead of being
  // signed.
  net().answer("1207", R"({"code":4206,"msg":"过期"})");
  pressIn("offer 1", "sign");
  EXPECT_EQ(net().count("1205"), 2);
  net().trouble("1207", TestNet::Trouble::EmptyData);
  pressIn("offer 1", "sign");
  EXPECT_EQ(user().teamInfo.getCoin(), coins);

  // Two different answers in turn show that the second display keeps nothing of the first.
  for (const auto& [id, name] : {std::pair{20000003, "马克西姆"}, {20000010, "范登贝克"}}) {
    net().answer("1245", formatted(R"({"code":200,"data":{"list":[{"coachId":%d}]}})", id));
    press("bqzz");
    EXPECT_TRUE(has(name));
    EXPECT_EQ(has("马克西姆"), id == 20000003);
    press("ok");
  }
}

TEST_F(CoachHall, EachPurposeListsItsOwnCoaches) {
  playAs(Account::Manager,
         "merge(club.coaches.list[8], {star = 7, level = 44, awaken = 6, num = 4}); gain{[776] = 70}");
  showHome();
  push(make<StadiumCoachSelectLayer>(CoachChoice{.purpose = CoachChoice::Advance}));
  EXPECT_EQ(listed(), std::vector{20000203});
  push(make<StadiumCoachSelectLayer>(CoachChoice{.purpose = CoachChoice::Awaken}));
  EXPECT_EQ(listed(), std::vector{20000107});
  press("coach 20000107");
  // The choice is reported by an event to whoever opened the screen.
  EXPECT_EQ(posted("selectedAwakeCoach"), 1);
  EXPECT_EQ(net().count("1212"), 1);

  const auto picked = make<Picked>();
  const auto picker = make<CoachListLayer>(Call<int>(picked.get(), &Picked::take));
  picker->setTransferMaterialCard(20000002, 20000019);
  push(picker);
  // The two coaches given to the picker are not offered to themselves.
  EXPECT_EQ(listed(), (std::vector{20000107, 20000007, 20000009, 20000011, 20000028, 20000203}));
  screens().popSubLayer();
  // The same picker is used again, so the new purpose has to replace the earlier one completely:
  // 20000002 is back in the list, and 20000007 is now missing.
  picker->setResetCard(20000007);
  push(picker);
  EXPECT_EQ(listed(), (std::vector{20000107, 20000002}));
  press("coach 20000002");
  EXPECT_EQ(picked->id, 20000002);
  // The list closes itself after the choice.
  EXPECT_FALSE(picker->isOnStage());
}

TEST_F(CoachHall, TheCatalogueBeginsWithTheClubsOwnAndIsFilteredByType) {
  openHall();
  press("coach_chakan");
  auto ids = listed();
  // Only the beginning is compared. If there were fewer coaches, resize would fill up with zeros
  // and the comparison would fail.
  ids.resize(6);
  EXPECT_EQ(ids, (std::vector{20000107, 20000007, 20000002, 20000003, 20000006, 20000010}));
  press("btn_text_sx");
  press("type_1");
  press("ok");
  ids = listed();
  ids.resize(3);
  EXPECT_EQ(ids, (std::vector{20000107, 20000003, 20000205}));
}

}  // namespace
