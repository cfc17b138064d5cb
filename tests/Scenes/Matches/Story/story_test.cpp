// The legend story: its list, a story's map, the plot before a match, sweeps and awards.
#include <unistd.h>

#include "Control/LayerController.h"
#include "Scenes/Common/Labels/RioGoldItem.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Labels/TyperLabel.h"
#include "Scenes/Matches/Story/LegendStoryLayer.h"
#include "Scenes/Matches/Story/StoryDetailLayer.h"
#include "Scenes/Matches/Story/StoryPlotLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/files.h"
#include "tests/Scenes/Matches/Show/launches.h"
#include "tests/Scenes/Matches/Story/walk.h"
#include "tests/driver/holdings.h"

namespace {

// The 2 and 7 given to the start call must arrive in command 1577 as the strings categoryId and
// matchNumber.
const Launches kStoryMatch{
    {.name = "legend story",
     .start = STARTS(startLegnedStoryMatch(screen, 2, 7, done)),
     .command = 1577,
     .parameters = R"({"categoryId":"2","matchNumber":"7"})",
     .luaTypeName = "legendstory",
     .native = R"({"nickName":"老对手","awardList":[{"type":3,"id":717,"num":5}],"oppPlayerList":$eleven,$playback})",
     .shows = "老对手",
     .scripted = R"({"luaMatchStatus":1,"awardStatus":1,$playback})"}};

class Story : public CampaignWalk {
 protected:
  void openMap() {
    goHome();
    press("SocietyLayer");
    press("legend_story");
    step(0.5f);
    pressIn("category 1", "picture");
  }
  // A star counts as lit when its "lit" picture stands at exactly full scale. One that is still
  // growing is not counted, so let the animation end before calling this.
  int litStars(const char* section) {
    int lit = 0;
    for (const char* star : {"star1", "star2", "star3"}) lit += part(section, star)->get("lit")->scaleX() == 1;
    return lit;
  }
  // A tap on a line that is still being typed just completes it, so a second tap is needed to go
  // on. Without the check a finished line would be tapped twice and the next one disturbed.
  void readLine() {
    if (node<TyperLabel>("line")->isTyping()) tap("next");
    tap("next");
    step(0.2f);
  }
  bool isOpen(const char* section) { return node<Widget>(section)->isTouchable() && canTap(section); }
  // Taps "ok" on the question for the package and waits for the notification that follows
  // unpacking. That is "ReloadPanel" after the resources button and "EnterPlot" after the start
  // button.
  void acceptDownload(const char* arrival) {
    files::addSearchPath(files::writableDirectory() + "story01");  // as the program's start does
    tap("ok");
    // step() moves the game's clock and usleep() gives the unpacking real time. The 5000 tries, at
    // least 5 s in all, keep a failed download from hanging the test.
    for (int tries = 0; tries < 5000 && posted(arrival) == 0; ++tries) {  // unpacking takes real time
      step();
      usleep(1000);
    }
    // A failed ASSERT leaves just this helper, and the calling test runs on.
    ASSERT_EQ(posted(arrival), 1);
  }
  void downloadPackage() {
    press("resources");
    acceptDownload("ReloadPanel");
  }
};

// The plot has four lines. The second one saves step 2 with command 1576, the last one saves step
// 100, and the match request 1577 must not go out before that. The win adds two stars, 8 + 2 = 10
// of 33, and unlocks section5.
TEST_F(Story, APlotAndAWinLightTheStarsAndOpenTheNextSection) {
  openMap();
  EXPECT_EQ(text("stars"), " 8/33");
  EXPECT_FALSE(isOpen("section5"));
  downloadPackage();
  press("section4");
  press("plot review");
  EXPECT_TRUE(shows("通关后才能回顾剧情"));
  press("kaishi");
  EXPECT_EQ(text("speaker"), "老记者");
  readLine();
  EXPECT_EQ(net().count("1576"), 0);
  readLine();
  EXPECT_EQ(sent("1576", "step"), "2");
  readLine();
  EXPECT_EQ(net().count("1577"), 0);
  readLine();
  watchMatch();
  EXPECT_EQ(sent("1576", "step"), "100");
  EXPECT_EQ(sent("1577", "matchNumber"), "4");
  step(3);
  EXPECT_EQ(litStars("section4"), 2);
  EXPECT_EQ(text("stars"), " 10/33");
  EXPECT_EQ(text("attempts"), "剩余挑战次数：4");
  EXPECT_TRUE(isOpen("section5"));
  press("back");
  EXPECT_EQ(part("category 1", "score")->shownText(), ".10/33");
  EXPECT_FALSE(part("category 2", "picture")->isTouchable());
  expectSameAfterNewLogin(*this);  // a first win brings a card
}

TEST_F(Story, AnAwardIsClaimedOnceAndItsRedDotsDisappear) {
  playAs(Account::Manager, "club.story.left = 0");
  openMap();
  EXPECT_EQ(TipUtil::getInstance()->getLegendPastStatus(), 1);
  // The dot and, below, the claim button are kept as pointers, so that the checks after the claim
  // look at the same objects and not at newly found ones.
  const TipItem* dot = node("xjjl")->child<TipItem>(1);
  EXPECT_TRUE(dot->getIsVisible());
  const auto diamonds = user().teamInfo.getDiamond();
  press("xjjl");
  EXPECT_FALSE(part("award2", "claim")->isTouchable());
  Widget* claim = part("award1", "claim");
  press(claim);
  EXPECT_EQ(sent("1580", "Id"), "108");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds + 40);
  EXPECT_FALSE(claim->isTouchable());
  EXPECT_FALSE(dot->getIsVisible());
  LayerController::getInstance()->popSubLayer();
  step(1);
  EXPECT_EQ(TipUtil::getInstance()->getLegendPastStatus(), 0);
}

// One purchase is left and 25 diamonds pay for it: 25 - 20 = 5. The bought attempt is swept at
// once with command 1600, so the next press finds neither an attempt nor a purchase.
TEST_F(Story, TheLastAttemptIsBoughtAndSwept) {
  playAs(Account::Manager, "club.story.left = 0; club.story.buys = 1; club.story.stars[1] = {3}; club.diamond = 25");
  openMap();
  press("section1");
  press("saodang");
  EXPECT_TRUE(shows("花费20钻石购买一次吗？今日还可购买1次"));
  press("ok");
  EXPECT_EQ(user().teamInfo.getDiamond(), 5);
  EXPECT_EQ(net().count("1600"), 1);
  step(3);
  press("ok");
  press("saodang");
  EXPECT_TRUE(shows("今日的挑战次数已用完"));
  press("back");
  EXPECT_EQ(text("attempts"), "剩余挑战次数：0");
  expectSameAfterNewLogin(*this);
}

// The second condition is club level 60. At 59 the answer lists one award and at 60 two, for a
// played match (1577) as for a sweep (1600). The # is Lua's length operator.
TEST_F(Story, TheSecondAwardNeedsBothConditions) {
  for (const auto& [level, awards] : {std::pair{59, 1}, {60, 2}}) {
    onServer(formatted("club.level = %d", level));
    for (const int command : {1577, 1600})
      EXPECT_EQ(onServer(formatted("#ask(%d, {categoryId = 1, matchNumber = 1}).awardList", command)), awards)
          << command << " at level " << level;
  }
}

// The match and the sweep together must leave 40 signatures. The coins are set afterwards, so that
// learning the skill does not fail for want of money.
TEST_F(Story, AWinAndASweepBringSignaturesForTheClubsSkills) {
  playAs(Account::Newcomer, "club.level = 45");
  for (const int command : {1577, 1600}) onServer(formatted("ask(%d, {categoryId = 1, matchNumber = 1})", command));
  EXPECT_EQ(onServer("club.clubSkills.signatures"), 40);
  onServer("club.coin = 100000");
  EXPECT_EQ(onServer("#ask(1583, {skillId = 1}).skillList"), 9) << "the first skill is learnt";
}

// The changed answer of 1577 gives zero stars, which makes the match a lost one. There is a single
// attempt: if the refused request had used it up, the second start could not lead to a match. The
// loss then takes it, from 1 to 0.
TEST_F(Story, ALostMatchCostsAnAttemptAndAfterARefusedOneThePlotIsNotRepeated) {
  playAs(Account::Manager, "club.story.left = 1; extend(1577, function(data) data.matchLog.star = 0 end)");
  openMap();
  downloadPackage();
  press("section4");
  net().troubleOnce("1577", TestNet::Trouble::Refused);
  press("kaishi");
  press("skip");
  EXPECT_EQ(net().count("1577"), 1);
  press("kaishi");
  // The plot was finished before the refused request, so the second start goes straight to the
  // match.
  EXPECT_FALSE(has("skip"));
  watchMatch();
  step(2);
  EXPECT_EQ(text("attempts"), "剩余挑战次数：0");
}

// Unlike a refused request, a lost one has been carried out by the server and just its answer is
// missing. The map must therefore learn of the win by itself and show the same result as after a
// watched match: two stars, 10/33 and section5 open.
TEST_F(Story, AWonMatchCountsEvenIfItsResponseWasLost) {
  openMap();
  press("section4");
  press("kaishi");
  net().troubleOnce("1577", TestNet::Trouble::Lost);
  press("cancel");
  step(2);
  press("plot review");
  EXPECT_FALSE(shows("通关后才能回顾剧情"));
  press("cancel");
  press("back");
  EXPECT_EQ(litStars("section4"), 2);
  EXPECT_EQ(text("stars"), " 10/33");
  EXPECT_EQ(text("attempts"), "剩余挑战次数：4");
  EXPECT_TRUE(isOpen("section5"));
}

// With 1577 refused no match begins, and the count of requests tells whether the question came
// first. Declining it sends the first request, and the next press sends the second without asking.
// A day later the press asks again, so the count stays at 2.
TEST_F(Story, TheMissingPackageIsOfferedOnceADay) {
  net().trouble("1577", TestNet::Trouble::Refused);
  openMap();
  press("section4");
  press("kaishi");
  press("cancel");
  EXPECT_EQ(net().count("1577"), 1);
  press("kaishi");
  EXPECT_EQ(net().count("1577"), 2);
  SchedulerUtil::getInstance()->serverTime += 24 * 3600;
  press("kaishi");
  acceptDownload("EnterPlot");
  EXPECT_TRUE(has("skip"));
  EXPECT_EQ(net().count("1577"), 2);
}

// "cancel" is an answer and starts the match without the package. Going back is no answer: nothing
// is sent, and the question is not put off until the next day.
TEST_F(Story, ClosingTheQuestionForThePackageStartsNoMatch) {
  openMap();
  press("section4");
  press("kaishi");
  back();
  step(1);
  EXPECT_FALSE(has("cancel"));
  press("kaishi");  // the question comes again, since the player has not answered it
  SchedulerUtil::getInstance()->serverTime += 24 * 3600;  // "ok" is tapped after midnight
  acceptDownload("EnterPlot");
  EXPECT_TRUE(has("skip"));
  EXPECT_EQ(net().count("1577"), 0);
}

// "plot over" is the notification that the layer posts at its end. A line moves on when the server
// has accepted the step, so the speaker stays the same while 1576 is refused.
TEST_F(Story, ASavedPlotResumesAndWaitsForTheServer) {
  show(make<StoryPlotLayer>(1, StoryPlotLayer::Saved{1, 4, 2, "plot over"}));
  net().trouble("1576", TestNet::Trouble::Refused);
  readLine();
  EXPECT_EQ(text("speaker"), "老队长");
  net().trouble("1576", TestNet::Trouble::None);
  net().answer("1576", R"({"code":200,"data":{"step":2}})");
  readLine();
  EXPECT_EQ(text("speaker"), "老记者");
  step(20);  // the plot goes on without a tap
  // The three requests are the refused one, the accepted one and a single attempt to end the plot.
  EXPECT_EQ(net().count("1576"), 3) << "an end that was not taken is not sent again and again";
  EXPECT_EQ(posted("plot over"), 0);
  net().answer("1576", "");
  press("skip");
  EXPECT_EQ(posted("plot over"), 1);
  EXPECT_FALSE(has("skip"));
}

// The skip must not wait for the slow answer, and the end must be posted once, not a second time
// for the step still under way.
TEST_F(Story, APlotCanBeSkippedWhileAStepIsBeingSaved) {
  show(make<StoryPlotLayer>(1, StoryPlotLayer::Saved{1, 4, 2, "plot over"}));
  net().setSlow("1576", 60);
  readLine();
  press("skip");
  step(1);
  EXPECT_EQ(posted("plot over"), 1);
}

TEST_F(Story, ReplayingAPlotSendsNothing) {
  openMap();
  downloadPackage();
  press("section3");
  // Opening the map and the section may have sent requests. Forgetting them makes the counts below
  // speak of the replay alone.
  net().forget();
  press("plot review");
  for (int i = 0; i < 4; ++i) readLine();
  EXPECT_FALSE(has("skip"));
  EXPECT_EQ(net().count("1576") + net().count("1577"), 0);
}

// The level is raised behind the page's back, so the second condition can appear as met just if
// the page checks it again on return.
TEST_F(Story, TheConditionsAreCheckedAgainAfterTheLineupWasOpened) {
  openMap();
  press("section4");
  EXPECT_FALSE(part("condition2", "met")->isVisible());
  press("lineup");
  onServer("club.level = 60");
  press("back");
  EXPECT_TRUE(part("condition2", "met")->isVisible());
}

TEST_F(Story, ShortListsOfMatchesAndAnEarlyClosedMapBlockNoTouches) {
  net().answer("1574", R"({"code":200,"data":{"matchList":[{"matchNumber":1,"matchStatus":0}]}})");
  openMap();
  EXPECT_EQ(node<ScrollView>("map")->percent(), 100);
  // The list is read when the map opens, so the new answer needs a way back and in again.
  net().answer("1574", R"({"code":200,"data":{"matchList":[{"matchNumber":1,"matchStatus":1}]}})");
  press("back");
  pressIn("category 1", "picture");
  // While the three stars are being shown the map takes no touches, and 1.5 s later it does again.
  // A second result with one star must not lower the total of 3/3. Closing the map during that
  // second animation must lift the block too, or the page below would stay dead.
  notifications::post("LegendStoryPass", 3);
  EXPECT_FALSE(canTap("section1"));
  step(1.5f);
  EXPECT_EQ(litStars("section1"), 3);
  EXPECT_TRUE(canTap("section1"));
  notifications::post("LegendStoryPass", 1);
  EXPECT_EQ(text("stars"), " 3/3");
  LayerController::getInstance()->popSubLayer();
  step(0.2f);
  EXPECT_TRUE(canTap("zhuanji"));
}

TEST_F(Story, AStorysPictureIsShownAndReportedToTheServer) {
  playAs(Account::Manager, "club.story.stars[1] = {}");
  openMap();
  press("photo1");
  EXPECT_EQ(text("caption"), "草根岁月：出发前的合影");
  EXPECT_EQ(sent("1585", "matchNumber"), "1");
}

// Clubs 3 and 12 have page numbers of their own, 20402 and 20404. Numbers without such an entry,
// here 13 and 0, go into the address unchanged.
TEST_F(Story, EachClubHasItsAlbum) {
  for (const auto& [club, page] : {std::pair(3, 20402), {12, 20404}, {13, 13}, {0, 0}})
    EXPECT_EQ(LegendStoryLayer::getZhuanjiUrl(club),
              user().getStaticUrl() + "app/kq/amazeui/zhuanji/" + std::to_string(page) + ".html");
}

// The first count, 5, is no change and does not pulse. Going to 7 does, and setting 7 again does
// not. The step of one second lets a pulse end, so that hasActions() in the next round speaks of
// that round alone.
TEST_F(Story, ACounterPulsesOnlyWhenACountChanges) {
  auto* item = show(make<Layer>())->add(make<RioGoldItem>("rio_img7.png"), 100, 100);
  for (const auto& [count, pulses] : {std::pair(5, false), {7, true}, {7, false}}) {
    item->setNum(count, true);
    EXPECT_EQ(item->children().front()->hasActions(), pulses) << count;
    step(1);
    EXPECT_TRUE(shows(formatted("x%d", count)));
  }
}

}  // namespace
