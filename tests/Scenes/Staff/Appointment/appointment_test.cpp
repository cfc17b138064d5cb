/*
 * Tests the tasks on which a club sends its players for a time in return for awards. Most tests
 * walk from the training hub to a task, choose players, send them and then bring the end about.
 * For that they move two clocks: the end of the task on the server, and the server time that the
 * game counts with. The last three tests check the rules directly, namely the rate of a player,
 * the grade of a finished task and the choice of candidates.
 */
#include "Base/Texts.h"
#include "Scenes/Grounds/Stadium/StadiumTexts.h"
#include "Scenes/Staff/Appointment/AppointRules.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Grounds/TrainHub/rooms_fixture.h"
#include "tests/driver/holdings.h"

namespace {

class Appointments : public TrainingRoomTest {
 protected:
  // The script changes the club before the hub is entered, so the page already opens with the
  // changed tasks.
  void arrive(const std::string& prepare = "") {
    enterHub(prepare);
    press("appointments");
  }
  void openTask(int place) { pressIn(formatted("task %d", place), "cellbg"); }
  // Adds up the status itself, which works as a count as long as it is 0 or 1.
  static int away() {
    int count = 0;
    for (auto [id, player] : user().playerDic) count += player.getOutStatus();
    return count;
  }
};

TEST_F(Appointments, PlayersAreSentAndTheirAwardsCollectedWhenTheTimeIsOver) {
  arrive();
  openTask(2);
  // Nobody has been chosen yet, so this press brings a message instead of a request.
  press("Btn_Appoint");
  EXPECT_TRUE(shows(texts::stadium("qybz")));
  press("btn_select");
  const int stamina = team().getTili();
  // While the responses are held back, the button gets a tap and then the end of another touch.
  // Only one request may result, or the stamina would be paid twice.
  net().hold();
  tap("Btn_Appoint");
  node<Button>("Btn_Appoint")->sendTouch(TouchEvent::Ended);
  net().release();
  step(0.5f);
  ASSERT_EQ(net().count("1952"), 1);
  EXPECT_EQ(appoint::playersOf(net().last("1952")["playerId"].asString()).size(), 2u);
  EXPECT_EQ(team().getTili(), stamina - 2);
  EXPECT_TRUE(has("countdown"));
  back();
  step(0.5f);
  EXPECT_EQ(away(), 2);
  // Either text is right, depending on how much time has passed since the start.
  EXPECT_TRUE(shows("00:59:5") || shows("01:00:00"));

  // Both sides must agree that the task is over: the server has to give the awards, and the game
  // has to see its countdown end.
  onServer("club.appointments.tasks[2].ends = now()");
  SchedulerUtil::getInstance()->serverTime += 3600;
  // Clears the counts, so that the single 1949 below is the reload caused by the countdown.
  net().forget();
  step(5);
  EXPECT_EQ(net().count("1949"), 1);
  EXPECT_EQ(TipUtil::getInstance()->getPlayerAppoint(), 1);
  const long long coins = team().getCoin();
  openTask(2);
  press("Btn_finsh");
  EXPECT_EQ(team().getCoin(), coins + 40000);
  // The game's balance is compared with the server's, since the awards may contain diamonds as
  // well.
  EXPECT_EQ(team().getDiamond(), onTheServer("club.diamond"));
  press("ok");
  EXPECT_EQ(text("taskcount"), "1/5");
  EXPECT_EQ(away(), 0);
  EXPECT_EQ(TipUtil::getInstance()->getPlayerAppoint(), 0);
  expectSameAfterNewLogin(*this);
}

TEST_F(Appointments, TheTasksAreLoadedAgainOnlyAfterACountdownHasEnded) {
  net().answer("1949", R"({"code":200,"data":{"taskList":[{"taskId":1,"position":1,"taskStatus":1,"countDown":5}]}})");
  arrive();
  // Runs for six seconds at most in steps of a tenth and stops as soon as zero is shown. At that
  // moment the list must still have been loaded just once.
  for (int tick = 0; tick < 60 && !shows("00:00:00"); ++tick) step(0.1f);
  EXPECT_TRUE(shows("00:00:00"));
  EXPECT_EQ(net().count("1949"), 1);
  step(3);
  EXPECT_EQ(net().count("1949"), 2);
}

TEST_F(Appointments, TheEndOfATaskIsLoadedAgainAfterARefusalAndCostsNothing) {
  arrive("club.appointments.tasks[2].ends = now() + 50 * HOUR");
  // Hours are not cut off at a day: 50 hours are shown as 49:59:5x a moment later.
  EXPECT_TRUE(shows("49:59:5"));
  const int diamonds = team().getDiamond();
  SchedulerUtil::getInstance()->serverTime += 50 * 3600;  // the game's clock is ahead of the server's
  net().troubleOnce("1949", TestNet::Trouble::Refused);
  net().forget();
  EXPECT_TRUE(waitFor("refused by the test"));
  // The first reload was refused and the server's task was still running. It ends only now, so the
  // second request is the one that finds it finished.
  onServer("club.appointments.tasks[2].ends = now()");
  step(13);
  EXPECT_EQ(net().count("1949"), 2);
  EXPECT_EQ(TipUtil::getInstance()->getPlayerAppoint(), 1);
  EXPECT_EQ(onTheServer("club.diamond"), diamonds);
}

TEST_F(Appointments, ATaskThatTheTablesDoNotKnowIsLeftOut) {
  // The known task has position 2 but appears as "task 1": the shown tasks are numbered without a
  // gap for the unknown one.
  net().answer("1949", R"({"code":200,"data":{"taskList":[{"taskId":99999,"position":1},{"taskId":1,"position":2}]}})");
  arrive();
  EXPECT_TRUE(has("task 1"));
  EXPECT_FALSE(has("task 2"));
}

TEST_F(Appointments, AWeakGroupOfPlayersNeedsAConfirmationAndCanBeCalledBack) {
  // Lowers those who are not lined up to four stars, which makes the chosen group weak enough for
  // the question.
  arrive("for id, card in pairs(club.cards) do if card.position == 0 then card.star = 4 end end");
  openTask(2);
  press("slot 1");
  press("tick", 2);
  press("tick", 3);
  press("queding");
  EXPECT_EQ(net().count("1950"), 1) << "the server's empty slots would replace the choice";
  press("Btn_Appoint");
  // The first press only asks; the players are sent with "ok".
  EXPECT_EQ(net().count("1952"), 0);
  press("ok");
  EXPECT_FALSE(has("Btn_Appoint"));

  onServer("club.appointments.tasks[2].ends = now()");
  SchedulerUtil::getInstance()->serverTime += 3600;
  step(4);
  EXPECT_TRUE(has("Btn_finsh"));
  // A task that is already over can still be called back, after a question. This frees the players
  // on the server as well and sets the rate back to 0%.
  press("Btn_cancel");
  EXPECT_TRUE(shows(texts::stadium("cancel_task_tip")));
  press("ok");
  EXPECT_EQ(text("rate"), "0%");
  EXPECT_TRUE(has("Btn_Appoint"));
  EXPECT_TRUE(onServer("club.appointments.tasks[2].players").isNull());
}

TEST_F(Appointments, AwardsThatCameDuringTheQuestionAreNotGivenUp) {
  arrive();
  // "ok" is tapped before and after the end of the task was loaded.
  for (const auto& [task, late] : {std::pair{2, 1.0f}, {3, 4.0f}}) {
    openTask(task);
    press("btn_select");
    press("Btn_Appoint");
    press("Btn_cancel");
    onServer(formatted("club.appointments.tasks[%d].ends = now()", task));
    // Four hours are enough to end either task, whatever time is left on it.
    SchedulerUtil::getInstance()->serverTime += 4 * 3600;
    step(late);
    press("ok");
    EXPECT_EQ(net().count("1953"), 0) << task;
    step(3);
    EXPECT_TRUE(has("Btn_finsh")) << task;
    press("back");
  }
}

TEST_F(Appointments, NobodyIsSentOnTheNextTaskFromThePageOfACollectedOne) {
  arrive();
  openTask(2);
  press("btn_select");
  press("Btn_Appoint");
  onServer("club.appointments.tasks[2].ends = now()");
  SchedulerUtil::getInstance()->serverTime += 3600;
  step(4);
  const long long coins = team().getCoin();
  // The server carries out the collection, but its response does not arrive. The game still has to
  // end up with the coins and the count, without offering the next task on this page.
  net().troubleOnce("1954", TestNet::Trouble::Lost);
  press("Btn_finsh");
  step(3);
  EXPECT_FALSE(has("Btn_Appoint"));
  EXPECT_EQ(text("taskcount"), "1/5");
  EXPECT_EQ(team().getCoin(), coins + 40000);
}

TEST_F(Appointments, MissingStaminaIsBoughtOnTheSpot) {
  arrive("club.tili = 0");
  openTask(2);
  press("btn_select");
  press("Btn_Appoint");
  // The button is still there, so the players were not sent without stamina.
  EXPECT_TRUE(has("Btn_Appoint"));
  press("buy");
  step(1);
  EXPECT_EQ(text("stamina"), texts::stadium("huoli", 60));
}

TEST_F(Appointments, RefreshesCostDiamondsOnceTheFreeOnesAreUsed) {
  arrive();
  const int diamonds = team().getDiamond();
  // The first two refreshes are free and the third costs 20.
  press("refresh");
  press("refresh");
  EXPECT_FALSE(has("free refreshes"));
  EXPECT_EQ(text("refresh price"), "20");
  press("refresh");
  EXPECT_EQ(team().getDiamond(), diamonds - 20);
  // This response names no balance, so the diamonds stay as they are: the game does not subtract
  // the price itself.
  net().answer("1951", R"({"code":200,"data":{"freeFreshNum":0,"taskList":[]}})");
  press("refresh");
  EXPECT_EQ(team().getDiamond(), diamonds - 20);
}

TEST_F(Appointments, APlayersRateComesFromStarsLevelAndPosition) {
  TaskaAditionVo bonus;
  bonus.mStar4 = 1, bonus.mStar8 = 5, bonus.mPosition = 6, bonus.mSpecifcPosition = 200, bonus.mOtherPosition = 100;
  bonus.mLevel50 = 10, bonus.mLevel60 = 20, bonus.mLevel70 = 30, bonus.mLevel80 = 40;
  const struct {
    int star, level, position, rate;
  } cases[] = {{3, 50, 1, 110}, {4, 51, 2, 221}, {8, 70, 3, 235}, {9, 80, 8, 140}, {4, 81, 4, 201}};
  for (const auto& [star, level, position, rate] : cases) {
    PlayerInstanceVo player;
    player.mStar = star, player.mLevel = level, player.mSelfPosition = position;
    EXPECT_EQ(appoint::rateOf(player, bonus), rate) << star << " " << level;
  }
  // A player who is found gets at least 100 for his position alone, yet the whole group ends at
  // 100.
  EXPECT_EQ(appoint::rateOf(appoint::Ids{9000000001, 9000000002, 7}, bonus), 100);
}

TEST_F(Appointments, TheGradeOfATaskFollowsTheRateThatWasShown) {
  const struct {
    int star, level, line, rate, grade;  // of both players; the task favours defenders
  } cases[] = {{8, 80, 4, 100, 3}, {7, 50, 4, 100, 3}, {7, 50, 1, 64, 2},
               {6, 60, 1, 56, 1},  {4, 80, 4, 64, 2},  {4, 81, 1, 12, 1}};
  for (const auto& [star, level, line, rate, grade] : cases) {
    SCOPED_TRACE(formatted("%d %d %d", star, level, line));
    // The script takes the first two cards of the wanted line in order of their ids, gives them
    // the stars and level of the case and places them in a task that has just ended.
    playAs(Account::Manager, formatted(R"(local players = {}
      for id, card in sorted(club.cards) do
        if #players < 2 and playerRow(card).position == %d then
          players[#players + 1], card.star, card.level = id, %d, %d
        end
      end
      club.appointments.tasks[2] = {taskId = 2, players = players, ends = now()})",
                                       line, star, level));
    TaskaAditionVo bonus;
    PlayerAppointData::getInstance()->getTaskaAditionVoById(2, bonus);
    // The rate is computed in the game from the players the server names, so a difference between
    // the two sides' rules would show in the grade.
    const std::string sent = onServer("ask(1950, {position = 2}).playerId").asString();
    EXPECT_EQ(appoint::rateOf(appoint::playersOf(sent), bonus), rate);
    const Json::Value result = onServer("ask(1954, {position = 2})");
    EXPECT_EQ(result["taskCompleteStatus"].asInt(), grade);
    // The extra award comes only with the highest grade.
    EXPECT_EQ(result["extraAward"].empty(), grade < 3);
  }
}

TEST_F(Appointments, OnlyFreePlayersAreChosenThoseWhoFitFirst) {
  user().playerDic.clear();
  const auto add = [](long long id, int star, int position) -> PlayerInstanceVo& {
    PlayerInstanceVo& player = user().playerDic.need(id);
    player.mId = id, player.mStar = star, player.mSelfPosition = position;
    return player;
  };
  // 4 and 5 drop out because of their stars, 3 and 9. Players 6 to 10 each have one reason not to
  // be free: a wound, another task, a place in the lineup, a recruitment or the campaign.
  add(1, 8, 4), add(2, 4, 1), add(3, 5, 3), add(4, 3, 1), add(5, 9, 1);
  add(6, 6, 1).setWound(1), add(7, 6, 1).setOutStatus(1), add(8, 6, 1).setPosition(12);
  add(9, 6, 1).setRecruit(1), add(10, 6, 1).setHonourStaus(1);
  EXPECT_EQ(appoint::candidates(1), (appoint::Ids{3, 2, 1}));
}

}  // namespace
