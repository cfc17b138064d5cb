/*
 * Checks the tutorial at two depths. The first tests put single stages on an empty layer and call
 * the guide directly; the later ones play a new account from its first start, where follow() looks
 * for a hint, obeys it and looks again. Progress lives in two places, the saved step in user() and
 * the step and stage in the guide, and most checks compare one of them after a tap. The failure
 * tests add refusals, shortages or restarts and expect that the beginning still ends at step 14.
 */
#include <cstdlib>
#include <set>

#include "Base/Texts.h"
#include "Base/UiHooks.h"
#include "Data/Club/CommonOpenLevel.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Scenes/Common/Tutorial/NewbieHelperOpen.h"
#include "Scenes/Common/Tutorial/NewbieHelperPop.h"
#include "Scenes/Common/Tutorial/NewbieHelperTouch.h"
#include "Scenes/Matches/Show/LevelUp.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Common/Tutorial/hints.h"
#include "tests/Scenes/Start/Login/road.h"

namespace {

class Tutorial : public GameTest {
 protected:
  // The guide is a single object that outlives a test, so its step and stage are set back here.
  // The saved step 3 decides which lesson may begin.
  Tutorial() {
    show(make<Layer>());
    user().setHelpStep(3);
    guide().setHelpStep(0);
    guide().setSubHelpStep(0);
  }
  static NewbieHelper& guide() { return *NewbieHelper::getInstance(); }
  // Gives a hint half a second to come up before it is tapped.
  void lookAndTapAt(Vec place) {
    step(0.5f);
    tapAt(place);
  }
};

TEST_F(Tutorial, ALessonGoesOnStageByStage) {
  guide().checkHelpStep(4, {100, 100});
  EXPECT_FALSE(has("speech")) << "the player is not there yet";
  guide().checkHelpStep(3, {320, 500});
  EXPECT_TRUE(has("speech"));
  back();
  EXPECT_TRUE(has("speech")) << "the back key does not leave the screen of a lesson";
  lookAndTapAt({320, 100});  // the guide speaks on
  lookAndTapAt({320, 100});  // and then points
  EXPECT_FALSE(has("speech"));
  EXPECT_EQ(guide().getSubHelpStep(), 2);
  lookAndTapAt({50, 1000});
  EXPECT_EQ(posted("bottommenu"), 0) << "beside the ring nothing happens";
  lookAndTapAt({320, 500});
  EXPECT_EQ(posted("bottommenu"), 1);
  // The guide is at stage 2, so a call for stage 4 would leave out stage 3 and is ignored.
  guide().checkHelpStep(3, 4, {});
  EXPECT_EQ(guide().getSubHelpStep(), 2) << "no stage is skipped";
}

TEST_F(Tutorial, ANewLoginBeforeTheFirstLineupRemovesNoPlayer) {
  playAs(Account::Newcomer, "club.step = 3");
  // A paid draw and a free one.
  onServer("(function() ask(1036, {type = 1, recruitType = 1}) ask(1036, {type = 1}) end)()");
  // Eleven players, the paid draw and the free one make 13. The free draw may be made again, but
  // it replaces its earlier card, so the number of cards does not grow.
  EXPECT_EQ(onServer("#ask(1001).player.playerBattleInstance"), 13);
  EXPECT_EQ(onServer("#ask(1036, {type = 1}).list"), 1) << "the lesson's draw is free again";
  EXPECT_EQ(onServer("#list(club.cards)"), 13);
}

TEST_F(Tutorial, LessonsFollowEachOther) {
  // The way a lesson ends depends on the place: from the home screen step 6 leads straight to 9,
  // elsewhere to 7.
  const struct {
    int now;
    bool home;
    int next;
  } cases[] = {{3, true, 4}, {6, true, 9}, {6, false, 7}, {13, true, 14}, {15, false, 16}};
  for (const auto& c : cases) {
    guide().setHelpStep(c.now);
    c.home ? guide().endCurHelpStep() : guide().endCurHelpStep3();
    EXPECT_EQ(user().getHelpStep(), c.next) << c.now;
  }
}

TEST_F(Tutorial, ANewLevelAnnouncesWhatItOpens) {
  NewbieHelperLevel::show(39, 40, true);
  EXPECT_EQ(user().getHelpStep(), 31);
  tap("go");
  EXPECT_FALSE(has("go"));
  EXPECT_EQ(posted("bottommenu"), 1);
  NewbieHelperLevel::show(40, 41, true);  // opens nothing
  EXPECT_TRUE(shows("41"));
  EXPECT_FALSE(has("go"));
  // The plain message needs no tap; it leaves by itself after about three seconds.
  step(3.1f);
  EXPECT_FALSE(shows("41"));
}

TEST_F(Tutorial, EachLevelHasItsLessonAndEachLessonItsPosition) {
  // A level without a lesson of its own keeps the latest one that has opened: 11 still gives 14,
  // as 10 does, and 73 gives 27.
  const struct { int level, lesson; } cases[] = {{10, 14}, {11, 14}, {40, 31}, {45, 25}, {72, 27}, {73, 27}};
  for (const auto& [level, lesson] : cases) {
    NewbieHelperLevel::changeStep(level);
    EXPECT_EQ(user().getHelpStep(), lesson) << level;
  }
  EXPECT_EQ(NewbieHelperClick::getPositionWithTag(302), (Vec{587, 50}));
}

TEST_F(Tutorial, SeveralNewLevelsAtOnceSkipNoLessonOrGift) {
  user().teamInfo.setLevel(13);
  TipUtil& tips = *TipUtil::getInstance();
  const int packages = tips.getLevelPackage(), duels = tips.getDuikangCount();
  // The rise from 6 to 13 passes over several openings in one go. What lies between must be
  // counted, not only what belongs to level 13.
  showLevelupTips(6, 13);
  EXPECT_EQ(tips.getLevelPackage(), packages + 1);
  EXPECT_EQ(tips.getDuikangCount(), duels + 1);
  NewbieHelperLevel::show(6, 13, true);
  EXPECT_TRUE(shows(CommonOpenLevel::getInstance()->getLevelDesc(10)));
  tap("go");
  // Both lessons passed on the way begin one after the other. The club is at level 13, so 16 has
  // to wait.
  for (const int lesson : {14, 15}) {
    EXPECT_EQ(user().getHelpStep(), lesson);
    EXPECT_TRUE(guide().checkHelpStepWithLevel(lesson, {320, 480})) << lesson;
    guide().endCurHelpStep3();
  }
  EXPECT_FALSE(guide().checkHelpStepWithLevel(16, {320, 480})) << "lesson 16 only begins at level 15";
}

TEST_F(Tutorial, TheListOfFeaturesToComeIsReportedOnce) {
  user().setHelpStep(13);
  guide().checkHelpStep(13, {});
  lookAndTapAt({320, 200});  // the guide has spoken
  EXPECT_EQ(user().getHelpStep(), 14);
  // The response is held back while the player taps twice. The second tap falls into this gap and
  // must not send the report again.
  net().hold();
  lookAndTapAt({320, 200});
  lookAndTapAt({320, 200});
  net().release();
  step(0.5f);
  EXPECT_EQ(net().count("1292"), 1);
  EXPECT_FALSE(has("features to come"));
  lookAndTapAt({320, 200});
  const int before = posted("bottommenu");
  lookAndTapAt(node("here")->toWorld(node("here")->size().middle()));
  EXPECT_EQ(posted("bottommenu"), before + 1) << "to the career";
}

TEST_F(Tutorial, AStageFromTheLessonsFileGoesOnWhenItsLitPlaceIsTapped) {
  const Vec place{320, 500}, beside{60, 900};
  // Sets the guide to the stage before showing it, since a tap counts on from the guide's own
  // stage and not from the one shown.
  const auto shownAt = [&](int stage, Vec point) {
    guide().setHelpStep(6);
    guide().setSubHelpStep(stage);
    NewbieHelperClickPop::show(6, stage, point);
    step(0.1f);
  };
  shownAt(0, place);
  EXPECT_TRUE(has("speech") && has("here"));
  lookAndTapAt(beside);
  EXPECT_TRUE(has("here")) << "only the light place counts";
  const int tabs = posted("bottommenu");
  lookAndTapAt(place);
  EXPECT_FALSE(has("here"));
  EXPECT_EQ(posted("bottommenu"), tabs + 1);

  // This stage has a hand but no words, and its tap leads to another tab than stage 0.
  shownAt(2, place);
  EXPECT_FALSE(has("speech"));
  lookAndTapAt(place);
  EXPECT_EQ(posted("playercareer"), 1);

  for (const int stage : {1, 5}) {  // words alone; a stage that the file does not have
    shownAt(stage, place);
    EXPECT_FALSE(has("here"));
    lookAndTapAt(beside);
    EXPECT_EQ(guide().getSubHelpStep(), stage + 1);
    EXPECT_TRUE(has("speech")) << "the guide speaks on";
    lookAndTapAt(beside);
    // If the guide has gone on to a hand, it is tapped away, so that the next round begins with a
    // clear screen.
    if (has("here")) tapAt(place);
  }

  // A text without lesson and stage stands alone: one tap removes it and nothing follows.
  NewbieHelperClickPop::show("so");
  EXPECT_EQ(text("speech"), "so");
  lookAndTapAt(beside);
  EXPECT_FALSE(has("speech"));
}

TEST_F(Tutorial, TheLastStageOfTheFileEndsTheLesson) {
  user().setAffiche(false);
  // Where the last stage leads depends on the saved step and on whether a place was given. From 11
  // it goes to 13 and opens the notices, which are closed again before the next case. A saved 13
  // stays as it is, while 14 is set to 6.
  const struct {
    int saved;
    Vec point;
    int next;
  } cases[] = {{11, {}, 13}, {5, {}, 6}, {14, {1, 1}, 6}, {13, {1, 1}, 13}};
  for (const auto& [saved, point, next] : cases) {
    user().setHelpStep(saved);
    guide().setHelpStep(5);
    NewbieHelperClickPop::show(6, 1, point);
    step(0.1f);
    lookAndTapAt({60, 900});
    EXPECT_EQ(user().getHelpStep(), next) << saved;
    EXPECT_EQ(has("close"), saved == 11) << "the notices";
    if (has("close")) press("close");
  }
}

// Plays a new account from its first start, and taps only where the tutorial points.
class FirstLessons : public Road {
 protected:
  void arriveHome() {
    // The account and its script are chosen before the launch, so that the first login already
    // finds them. The window gets its size before the layout is computed from it.
    net().answers().choose(Account::Newcomer);
    onServer("club.legendStep = 100");
    launch();
    stage::open(640, windowHeight_);
    LayoutHelp::getInstance()->initLayout();
    waitForLogin();
    makeTeam();
  }
  static NewbieHelper& guide() { return *NewbieHelper::getInstance(); }

  // Follows the tutorial until it has shown no hint for "patience" seconds, or up to this stage of a lesson.
  void follow(float patience, int lesson = 0, int stage = 0) {
    // Silence is counted in seconds, a quarter per look, and starts again with each hint.
    for (float silence = 0; silence < patience; silence += 0.25f) {
      step(0.25f);
      // Returns before the tap, so the hint of that stage is still on the screen for the caller.
      // The comparison accepts later stages too, because one may pass between two looks.
      if (lesson && user().getHelpStep() == lesson && guide().getSubHelpStep() >= stage) return;
      if (canTap("close")) tap("close");  // notices that are new since the login
      const bool speaks = has("speech"), points = has("here"), drags = has("drag"), announces = has("features to come");
      if (!speaks && !points && !drags && !announces) continue;
      silence = 0;
      ++shown_;
      step(0.75f);
      // Lesson and stage share one number: lesson 9 at stage 12 gives 912. It names the pictures,
      // which are only taken if the environment variable is set, and the failures.
      const int now = guide().getHelpStep() * 100 + guide().getSubHelpStep();
      if (std::getenv("LESSON_PICTURES")) picture(formatted("lesson-%02d-%d.png", shown_, now));
      // The count runs on over several calls until a test sets it back. A failure here leaves only
      // this method, not the test.
      ASSERT_LT(shown_, 150) << "the tutorial turns in circles at " << now;
      // Words go before the hand, as they have to be tapped away first. The list of features is
      // tapped itself only while no hand points.
      if (speaks || (announces && !points))
        tapAt({320, 200});
      else if (points)
        tapAt(hints::pointed(*this, std::to_string(now)));
      else if (has("drag"))  // the hand comes and goes
        dragPlayer();
    }
  }
  void dragPlayer() {
    const auto* lesson = as<NewbieHelperTouch>(node("drag")->parent());
    ASSERT_TRUE(lesson);
    const Vec from = lesson->from();
    // dragAt() takes a start and a distance, so the target is given less the start. The first drop
    // is wrong on purpose and must leave the lesson open, with its places still valid for the
    // second.
    dragAt(from, Vec{320, 700} - from);
    step(1);
    EXPECT_TRUE(has("drag")) << "only one place is right";
    dragAt(from, lesson->to() - from);
    step(1);
    EXPECT_FALSE(has("drag"));
  }
  // The client loses its state and logs in again, so whatever follows rests on what was saved.
  void goOnAfterRestart() {
    restart();
    waitForLogin();
    tap("enter001_1t");
    expectHome();
  }
  // Follows the tutorial while something fails or is missing, and returns home whenever no more hints come. Expects
  // that all lessons end and cost no diamonds.
  void outlast() {
    const int diamonds = onServer("club.diamond").asInt();
    shown_ = 0;
    // One visit may end without progress, so the tutorial gets up to eight, each from the home
    // screen, where a lesson can begin anew.
    for (int visits = 0; visits < 8 && user().getHelpStep() < 14; ++visits) {
      follow(100);
      hints::goHome(*this);
    }
    EXPECT_EQ(user().getHelpStep(), 14);
    // Here the number must be exactly the same, not just no smaller.
    EXPECT_EQ(onServer("club.diamond").asInt(), diamonds) << "the tutorial has spent diamonds without a question";
  }
  // Has to be set before arriveHome(), which opens the window with it.
  float windowHeight_ = 1386;
  int shown_ = 0;
};

class Newcomer : public FirstLessons, public testing::WithParamInterface<float> {
 protected:
  Newcomer() { windowHeight_ = GetParam(); }
};

TEST_P(Newcomer, ANewPlayerCanPlayTheWholeTutorial) {
  arriveHome();
  if (GetParam() < 1000) onServer("club.luaMatch = 1");  // here the scripts play the matches
  EXPECT_EQ(user().teamInfo.getLevel(), 1);
  EXPECT_EQ(user().playerDic.count(), 11);
  follow(200);
  EXPECT_EQ(user().getHelpStep(), 14) << "all lessons of the beginning are over";
  // The lessons add exactly one player to the eleven of the start.
  EXPECT_EQ(user().playerDic.count(), 12);
  EXPECT_TRUE(has("strip")) << "the last hint leads to the career";

  // Later lessons come with the team's level; none holds the player up.
  tap("back");
  follow(2);
  for (const int level : {10, 12, 15, 17, 20, 23, 25, 28, 30, 32, 35, 40, 45, 60, 68, 72}) {
    const int reached = GetParam() < 1000 ? level + 1 : level;  // a sweep can bring two at once
    user().teamInfo.setLevel(reached);
    // In the low window level 10 is announced as a rise from 9 to 11, so the lesson of 10 must
    // come although the club is already past it.
    NewbieHelperLevel::show(level - 1, reached, true);
    step(1);
    if (has("go")) tap("go");
    step(3);
    tap("career001");
    step(0.5f);
    tap("back");
    follow(2);
    if (level == 17) {  // this lesson ends in a match
      ASSERT_EQ(net().count("1090"), 1);
      // The match has to end before the next level is announced. Its end buttons are tapped as
      // they appear, until the page behind it is back.
      for (int wait = 0; wait < 200 && !has("attempts"); ++wait) {
        for (const char* button : {"jieshu000", "result jieshu000"})
          if (canTap(button)) tap(button);
        follow(1);
      }
    }
    for (int screens = 0; screens < 3 && has("back"); ++screens) tap("back");  // a lesson has led elsewhere
  }
  EXPECT_EQ(user().getHelpStep(), 28);
  EXPECT_TRUE(canTap("career001")) << "nothing covers the menu";
}

TEST_P(Newcomer, TheTutorialGoesOnWhereTheGameWasEnded) {
  arriveHome();
  onServer("club.club = 4");  // a club whose best player has position 10
  const struct {
    int lesson, stage, next;
  } ends[] = {{3, 4, 3}, {4, 4, 3}, {5, 4, 3}, {5, 5, 6}, {6, 7, 9}, {9, 6, 9}, {9, 13, 10}, {10, 7, 13}, {13, 0, 13}};
  // Each case goes on from the last. Ending at stage 4 of lesson 4 leads back to lesson 3, and
  // follow() then plays both again on its way to lesson 5.
  for (const auto& [lesson, stage, next] : ends) {
    follow(200, lesson, stage);
    goOnAfterRestart();
    EXPECT_EQ(user().getHelpStep(), next) << lesson << " " << stage;
  }
  follow(200);
  EXPECT_EQ(user().getHelpStep(), 14);
  // Repeated lessons must not bring a second recruit.
  EXPECT_EQ(user().playerDic.count(), 12);
  EXPECT_EQ(user().teamInfo.getLevel(), 3);
  user().updatePlayerBattleDic();
  // Stops here if the position is empty, because the next check reads the player.
  ASSERT_TRUE(user().playerBattleDic.at(10));
  EXPECT_EQ(user().playerBattleDic.at(10)->getPlayerId(), 10030410);
}

TEST_P(Newcomer, ANewPlayerSeesAMessageWhenTheNetworkFails) {
  arriveHome();
  step(1);
  // An empty name stands for all commands. The poll below fails in silence, while the same failure
  // after a tap must be reported.
  net().trouble("", TestNet::Trouble::NoConnection);
  net().forget();
  notifications::post("HomeNotifyMatchInfo");
  step(1);
  EXPECT_GT(net().count("1627"), 0);
  EXPECT_FALSE(has("exit")) << "a failed poll shows no message";
  // The connection is needed again to reach the stage whose tap shall fail.
  net().trouble("", TestNet::Trouble::None);
  follow(200, 3, 4);
  net().trouble("", TestNet::Trouble::NoConnection);
  tapAt(hints::pointed(*this, "the recruit"));
  step(1);
  if (std::getenv("LESSON_PICTURES")) picture("lesson-no-network.png");
  EXPECT_TRUE(canTap("exit")) << "the message is above the lesson";
  EXPECT_EQ(find(texts::network("netError")).size(), 1u) << "the message is shown once";
  // A further question while the message is open must not put a second window on top.
  ask(uiHooks.lastPop, "again");
  EXPECT_EQ(find("exit").size(), 1u);
}

TEST_F(FirstLessons, TheHandPointsAgainAtAnActionThatWasRefused) {
  arriveHome();
  // Each row names a stage and the command that its tap sends. After the refusal the hand must be
  // at the same place again, and once the command works the next row continues from there.
  constexpr struct {
    int lesson, stage;
    const char* command;
  } kRefusals[] = {{3, 4, "1036"}, {4, 5, "1106"}, {5, 4, "1012"}, {6, 5, "1073"}, {9, 12, "1008"}};
  for (const auto& [lesson, stage, command] : kRefusals) {
    follow(200, lesson, stage);
    net().trouble(command, TestNet::Trouble::Refused);
    step(1);
    const Vec place = hints::pointed(*this, command);
    tapAt(place);
    step(1);
    EXPECT_EQ(hints::pointed(*this, command), place);
    net().trouble(command, TestNet::Trouble::None);
  }
  follow(200);
  EXPECT_EQ(user().playerDic.count(), 12);
  EXPECT_EQ(user().getHelpStep(), 14);
}

TEST_F(FirstLessons, TheFirstLessonsEndWhateverTheServerRefuses) {
  arriveHome();
  // The first run only collects the names of the commands, without those of the arrival. For each
  // of them the account starts afresh, and the refusal begins once the player is at home.
  net().forget();
  follow(200);
  std::set<std::string> commands;
  for (const TestNet::Request& request : net().sent()) commands.insert(request.name);
  for (const std::string& command : commands) {
    SCOPED_TRACE(command);
    net().answers().reset();
    arriveHome();
    net().trouble(command, TestNet::Trouble::Refused);
    outlast();
    net().trouble(command, TestNet::Trouble::None);
  }
}

TEST_F(FirstLessons, TheFirstLessonsEndForAClubThatLacksStaminaCoinsOrItems) {
  for (const char* lack : {"club.tili = 0", "club.coin = 0", "club.bag = {}"}) {
    SCOPED_TRACE(lack);
    net().answers().reset();
    arriveHome();
    onServer(lack);
    // The script changes only the server, so the client has to start again to see the shortage.
    goOnAfterRestart();
    outlast();
  }
}

TEST_F(FirstLessons, ALostMatchIsRepeatedOnlyOnceInTheTutorial) {
  arriveHome();
  // Overwrites each result with a defeat by 0 to 2 without a star. Two matches in all mean one try
  // and one repeat; after that the tutorial goes on despite the defeat.
  onServer(
      "extend(1073, function(data, asked, club) club.career.stars[asked.matchId] = 0 "
      "data.matchLog.atkScore, data.matchLog.defScore, data.matchLog.star = 0, 2, 0 end)");
  outlast();
  EXPECT_EQ(net().count("1073"), 2) << "the next lesson needs no further match";
}

TEST_F(FirstLessons, TheFirstLessonsGoOnWhereverTheGameIsEnded) {
  arriveHome();
  const int diamonds = onServer("club.diamond").asInt();
  constexpr struct { int lesson, lastStage; } kStages[] = {{3, 6}, {4, 7}, {5, 5}, {6, 5}, {9, 12}, {10, 5}, {13, 0}};
  // The last stage is included, so lesson 3 is ended seven times, at 0 to 6. The restart may fall
  // back to an earlier lesson, and follow() has to work its way forward to the next stage each
  // time.
  for (const auto& [lesson, last] : kStages)
    for (int stage = 0; stage <= last; ++stage) {
      // Set back for each restart, or the hints of all rounds together could reach the limit in
      // follow().
      shown_ = 0;
      follow(200, lesson, stage);
      EXPECT_EQ(user().getHelpStep(), lesson) << "stage " << stage;
      goOnAfterRestart();
    }
  follow(200);
  EXPECT_EQ(user().getHelpStep(), 14);
  EXPECT_EQ(user().playerDic.count(), 12);
  EXPECT_EQ(onServer("club.diamond").asInt(), diamonds) << "the tutorial has spent diamonds without a question";
}

INSTANTIATE_TEST_SUITE_P(Windows, Newcomer, testing::Values(1386.0f, 960.0f),
                         [](const auto& window) { return "High" + std::to_string(static_cast<int>(window.param)); });

}  // namespace
