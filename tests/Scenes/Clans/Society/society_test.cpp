// The society: its home, notice, maintenance, training, members and store, and its two lessons.
#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Clans/Society/SocietyNoticePop.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Home/Chat/ChatLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Tips/TipUtil.h"
#include "engine/ui/editbox.h"
#include "tests/Scenes/Clans/Society/walk.h"
#include "tests/driver/holdings.h"

namespace {

class Society : public SocietyWalk {
 protected:
  // Leaves the pop open with the notice typed, so the caller decides between "modify" and
  // "cancel". A failed ASSERT ends only this helper, not the test that called it.
  void writeNotice(const std::string& notice) {
    press("edit");
    tap("notice area");
    // The field may still hold an earlier text, which is erased before typing.
    ASSERT_TRUE(keyboard::openFor());
    while (!keyboard::openFor()->text().empty()) keyboard::erase();
    keyboard::type(notice);
    keyboard::confirm();
  }
  // The guide's speech is advanced by a tap at a fixed place, so the speech has to be there first.
  void hearGuide() {
    step(1);
    ASSERT_TRUE(has("speech"));
    tapAt({320, 100});
    step(1);
  }
  void tapTwice(const std::string& what) {
    // The place is measured once, before the first tap. That tap may remove the node, and the
    // second one then hits whatever lies behind it.
    const Vec place = seen::area(*node(what)).middle();
    for (int taps = 0; taps < 2; ++taps) {
      tapAt(place);
      step(0.5f);
    }
  }
  void followPointer(const char* to) {
    step(1);
    tapAt(NewbieHelper::middleOf(*node(to)));
    step(1);
  }
  // Starts at the home screen with the given club level and lesson, which together decide which
  // guide begins.
  void comeHomeAt(int level, int lesson) {
    playAs(Account::Manager, formatted("club.level = %d club.step = %d", level, lesson));
    stage::run(GmHomeScene::scene());
    step(2);
  }
};

TEST_F(Society, TheChairmanEditsTheNotice) {
  openSociety();
  EXPECT_EQ(text("chairman"), "星河先锋");
  EXPECT_EQ(text("contribution"), "我的贡献：1280");
  const std::string before = text("notice");
  writeNotice("算了");
  press("cancel");
  EXPECT_EQ(net().count("1272"), 0);

  // A refusal must leave the old notice on the screen and the typed text in the editor.
  net().trouble("1272", TestNet::Trouble::Refused);
  writeNotice("不行");
  press("modify");
  EXPECT_EQ(text("notice"), before);

  press("edit");
  EXPECT_EQ(text("notice area"), "不行") << "the typed text is kept after a refusal";
  press("cancel");

  net().trouble("1272", TestNet::Trouble::None);
  // Markup and a format specifier have to be sent and shown as plain characters; a label that
  // interpreted either would change the text.
  writeNotice("<b>%s</b>");
  press("modify");
  EXPECT_EQ(sent("1272", "desc"), "<b>%s</b>");
  EXPECT_EQ(text("notice"), "<b>%s</b>");
}

TEST_F(Society, TheNoticePopNotifiesOnlyTheScreenOfItsKind) {
  show(make<Layer>());
  constexpr const char* kNotified[] = {"SocietyLayer", "SocietyStadiumContentionLayer", "TeamLayer"};
  // Kinds 0 to 2 are indexes into the list above. The kinds -1 and 3 lie just outside it and must
  // notify no screen, though their pop closes as well.
  for (int kind = -1; kind <= 3; ++kind) {
    forget();
    SocietyNoticePop::show("", kind);
    press("modify");
    EXPECT_FALSE(has("modify"));
    for (int other = 0; other < 3; ++other) EXPECT_EQ(posted(kNotified[other]), other == kind) << kind;
  }
}

TEST_F(Society, ThePanelsOfTheSocietyShowTheirMarksAndStates) {
  // No action is left, so the maintenance has no mark, while the running training has both mark
  // and state. The chairman's edit button is missing with this title. The tips elsewhere must
  // agree with the panels, as checked at the end.
  answerWith("1261", R"({"titleStatus":2,"actionCount":0,"trainStatus":1,"matchStatus":5,"awardStatus":1})");
  openSociety();
  EXPECT_FALSE(has("edit"));
  for (const auto& [panel, mark, state] :
       {std::tuple("maintenance", false, false), {"training", true, true}, {"battle", true, false}}) {
    EXPECT_EQ(part(panel, "mark")->isVisible(), mark) << panel;
    EXPECT_EQ(part(panel, "state")->isVisible(), state) << panel;
  }
  EXPECT_EQ(TipUtil::getInstance()->getSocietyMaintenance(), 0);
  EXPECT_EQ(TipUtil::getInstance()->getSocietyGuildBattle(), 1);
}

TEST_F(Society, StoryAndContentionOpenAtTheirLevels) {
  for (const auto& [level, story, contention] :
       {std::tuple(44, false, false), {45, true, false}, {54, true, false}, {55, true, true}}) {
    playAs(Account::Manager, formatted("club.level = %d", level));
    openSociety();
    EXPECT_EQ(node<Widget>("contention")->isTouchable(), contention) << level;
    press("legend_story");
    EXPECT_EQ(has("zhuanji"), story) << level;
  }
}

TEST_F(Society, TheChatOpensInTheSocietysRoom) {
  openSociety();
  user().setCorpsStatus(2);  // the player is in a team, too, which has its own chat room
  press("chat");
  const auto* chat = as<ChatLayer>(LayerController::getInstance()->getCurSubLayer());
  ASSERT_TRUE(chat);
  EXPECT_EQ(chat->currentTab(), ChatWish::kClub);
}

TEST_F(Society, MaintenanceCostsMoneyAndEarnsContribution) {
  openSociety();
  press("maintenance");
  EXPECT_EQ(textOf("chore2", "price"), "花费20");
  EXPECT_EQ(pictureOf("chore1", "currency"), "coin.png");
  // While the first answer is held back, a second chore is touched directly on its widget. It must
  // be ignored, since only one request may be under way.
  net().hold();
  tap("chore1");
  node<Widget>("chore2")->sendTouch(TouchEvent::Ended);
  net().release();
  step(0.5f);
  EXPECT_EQ(net().count("1263"), 1);
  EXPECT_TRUE(shows("获得10点贡献"));
  EXPECT_FALSE(shows("球迷的礼物"));
  press("chore3");
  EXPECT_TRUE(shows("球迷的礼物"));
  press("close");
  // Two of the five actions are used, by chores 1 and 3.
  EXPECT_EQ(text("actions"), "今日行动力：3/5");
  expectMoneyAsOnServer();
  press("back");
  // The start was 1280; chore 1 adds 10 and chore 3 adds 100.
  EXPECT_EQ(text("contribution"), "我的贡献：1390");
}

TEST_F(Society, ADoubleTapThatClosesAGiftPaysForNoSecondMaintenance) {
  openSociety();
  press("maintenance");
  step(1);
  press("chore3");
  // The first tap closes the gift and the second falls on the maintenance behind it, where it must
  // not buy another chore.
  tapTwice("close");
  EXPECT_FALSE(has("close"));
  EXPECT_EQ(net().count("1263"), 1);
}

TEST_F(Society, AMaintenanceResponseWithoutBalancesChangesNone) {
  // Five diamonds are less than the 20 that chore 2 costs, so an offer appears and no action is
  // used.
  playAs(Account::Manager, "club.diamond = 5");
  openSociety();
  press("maintenance");
  press("chore2");
  EXPECT_EQ(text("actions"), "今日行动力：5/5");
  press("cancel");  // the offer of diamonds
  // The answer has a count and an event but no balances. Reading the missing fields as zero would
  // empty the player's account, which the comparison with the server would show.
  answerWith("1263", R"({"count":4,"eventStatus":1})");
  press("chore1");
  EXPECT_FALSE(has("close"));
  expectMoneyAsOnServer();
}

TEST_F(Society, ThePlayerWhoStartsATrainingPaysAndIsRewarded) {
  const int diamonds = user().teamInfo.getDiamond();
  openSociety();
  press("training");
  press("faqijixun");
  press("ok");
  // The fee is 100, and the state after a new login must match the one shown now.
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 100);
  expectSameAfterNewLogin(*this);
}

TEST_F(Society, ATrainingIsStartedAndEndsWithItsCountdown) {
  // The countdown needs the running scheduler. It starts before the screen opens so that an idle
  // countdown is tried as well.
  SchedulerUtil::getInstance()->start();
  openSociety();
  press("training");
  step(2);
  EXPECT_EQ(net().count("1264"), 1) << "a countdown without time sends no request";
  press("faqijixun");
  EXPECT_TRUE(shows("花费100钻石"));
  // The diamonds arrive as a new balance, whereas the 700 coins come as an award to be added. The
  // remaining 5 seconds run out within the step of 10 below, which triggers the second request
  // 1264 and brings the start button back.
  answerWith("1265", R"({"diamond":5220,"openDiamond":200,"trainStatus":1,"remainTime":5,"trainName":"星河先锋",
                         "joinStatus":1,"awardList":[{"type":3,"id":713,"num":700}]})");
  press("ok");
  EXPECT_EQ(user().teamInfo.getDiamond(), 5220);
  EXPECT_EQ(user().teamInfo.getCoin(), 12860700);
  EXPECT_EQ(text("starter"), "星河先锋 发起了本次集训");
  EXPECT_FALSE(has("faqijixun"));
  step(10);
  EXPECT_EQ(net().count("1264"), 2);
  EXPECT_TRUE(has("faqijixun"));
}

TEST_F(Society, ARunningTrainingCanBeJoinedOnce) {
  playAs(Account::Veteran);
  openSociety();
  press("training");
  press("canjiajixun");
  EXPECT_EQ(text("canjiajixun"), "已参加");
  // The button changes from the answer to joining itself; the training is not loaded again.
  EXPECT_EQ(net().count("1264"), 1);
  expectMoneyAsOnServer();
}

TEST_F(Society, ATrainingStartsOnlyWithThePrivilegeAndWithAStartLeft) {
  // Each answer fails another condition: first no start is left, then five are left but the status
  // is 0. Only the second message leads on to the activities, and neither sends the start request
  // 1265.
  answerWith("1264", R"({"trainStatus":2,"trainCount":0})");
  openSociety();
  press("training");
  press("faqijixun");
  EXPECT_TRUE(shows(texts::society("trainstart3")));
  press("back");
  answerWith("1264", R"({"trainStatus":0,"trainCount":5})");
  press("training");
  press("faqijixun");
  EXPECT_TRUE(shows(texts::society("trainstart2")));
  press("ok");
  EXPECT_FALSE(has("faqijixun")) << "the activities cover the training";
  EXPECT_EQ(net().count("1265"), 0);
}

TEST_F(Society, MembersAreListedByPagesSearchedAndBefriended) {
  openSociety();
  press("members");
  EXPECT_FALSE(node<Widget>("row 1")->find<Widget>("so_addf")) << "the player's own";
  pressIn("row 2", "so_addf");
  EXPECT_EQ(sent("1112", "friendUid"), "1-100301");
  const auto lastSearch = [this] { return sent("1274", "teamName") + "/" + sent("1274", "page"); };
  press("so_member_up");
  EXPECT_TRUE(shows(texts::society("pageuptip")));
  // There are three pages, so the third press only shows the tip and the last request is still for
  // page 3.
  for (int i = 0; i < 3; ++i) press("so_member_down");
  EXPECT_TRUE(shows(texts::society("pageudowntip")));
  EXPECT_EQ(lastSearch(), "/3");

  // The refused request for page 2 must not move the page number. Otherwise the next press would
  // ask for page 1.
  net().trouble("1274", TestNet::Trouble::Refused);
  press("so_member_up");
  net().trouble("1274", TestNet::Trouble::None);
  press("so_member_up");
  EXPECT_EQ(lastSearch(), "/2") << "counted from the page that is shown";

  // A changed name makes the next press a new search from page 1 instead of turning the page.
  type("search", "没有");
  press("so_member_down");
  EXPECT_EQ(lastSearch(), "没有/1");
  EXPECT_TRUE(has("nobody"));
  press("so_member_reset");
  EXPECT_EQ(lastSearch(), "/1");
  EXPECT_FALSE(has("nobody"));
}

TEST_F(Society, AnotherPageOfMembersStartsAtTheTopOfTheList) {
  openSociety();
  std::string members = R"({"uid":"1"})";
  // Twenty members make the list long enough to scroll. The check for 100 percent before turning
  // the page gives the later 0 its meaning.
  for (int uid = 2; uid <= 20; ++uid) members += formatted(R"(,{"uid":"%d"})", uid);
  answerWith(1274, R"({"page":2,"list":[)" + members + "]}");
  press("members");
  auto* list = node<ScrollView>("member list");
  list->scrollToEnd();
  ASSERT_EQ(list->percent(), 100);
  press("so_member_down");
  EXPECT_EQ(list->percent(), 0);
}

TEST_F(Society, AClubThatIsNoNobleCanJoinATrainingEachDay) {
  playAs(Account::Newcomer);
  for (const char* day : {"2026-03-04", "2026-03-05"}) {
    // A new day permits another training; on the same day the second request must fail.
    setTime(formatted("%s 10:00:00", day));
    EXPECT_EQ(net().answers().ask("1001")["code"], 200);
    EXPECT_EQ(net().answers().ask("1266")["code"], 200) << day;
    EXPECT_NE(net().answers().ask("1266")["code"], 200) << "once a day";
  }
}

TEST_F(Society, ATrainingIsNamedAfterTheMemberWhoStartedItWhateverClubThePlayerChooses) {
  for (int club = 1; club <= 12; ++club) {
    // The training is asked for before the club is chosen, so its starter is settled first and may
    // not take on the player's new club name.
    playAs(Account::Newcomer, formatted("ask(1264) ask(1003, {clubId = %d})", club));
    EXPECT_EQ(onServer("ask(1264).trainName"), onServer("rival(1).teamName")) << club;
    EXPECT_NE(onServer("ask(1264).trainName"), onServer("club.teamName")) << club;
  }
  // A multiple assignment in Lua: it grants the privilege, covers the fee of 100 and removes the
  // running training, so that the player can be the next starter.
  onServer("club.privilege, club.diamond, club.society.training = 2, 100, nil");
  EXPECT_EQ(onServer("ask(1265).trainName"), onServer("club.teamName"));
}

TEST_F(Society, TheChairmanAppointsAndDismissesOfficers) {
  openSociety();
  press("members");
  press("ghls");
  EXPECT_EQ(text("officer 1"), "星河先锋");
  // Type 1 appoints and type 2 dismisses. The fourth officer fills the last place, so row 5 is
  // turned down and keeps its button.
  pressIn("row 4", "so_appoint");
  EXPECT_EQ(sent("1276", "appointUid") + " " + sent("1276", "type"), "1-100303 1");
  EXPECT_EQ(text("officer 4"), textOf("row 4", "name"));
  pressIn("row 5", "so_appoint");
  EXPECT_TRUE(shows("名额已满"));
  EXPECT_TRUE(node<Widget>("row 5")->find<Widget>("so_appoint"));
  pressIn("row 2", "so_removal");
  EXPECT_EQ(sent("1276", "type"), "2");
  // The officers close ranks after a dismissal: the member of row 3 moves up to the second place,
  // with no new request for the list.
  EXPECT_EQ(text("officer 2"), textOf("row 3", "name"));
  EXPECT_EQ(net().count("1275"), 1);

  answerWith("1275", R"({"appointStatus":0,"list":[{"uid":"a","type":2},{"uid":"b","type":3}]})");
  // Changing the tab and returning loads the new answer, whose appointStatus 0 removes both
  // buttons.
  press("cyck");
  press("ghls");
  EXPECT_TRUE(has("row 2"));
  EXPECT_FALSE(has("so_appoint") || has("so_removal"));
}

TEST_F(Society, ContributionPaysForGoodsAndLeavesPrestigeUnchanged) {
  openSociety();
  // A distinct value shows at once if the purchase writes its balance to prestige; the goods cost
  // 300 of the 1280 contribution.
  user().teamInfo.setPrestige(77);
  press("btn_text_gxsc");
  step(1);
  press("buy 106001");
  EXPECT_EQ(sent("1034", "goodsId"), "106001");
  EXPECT_EQ(text("balance"), "贡献：980");
  EXPECT_EQ(user().teamInfo.getPrestige(), 77);
}

TEST_F(Society, TheLessonOnSocietiesLeadsToTheMaintenance) {
  comeHomeAt(35, 24);
  followPointer("SocietyLayer");
  hearGuide();
  followPointer("SocietyLayer");
  hearGuide();
  hearGuide();
  followPointer("maintenance");
  // The first tap ends the guide, and the second reaches the chores behind it, where it must start
  // none.
  tapTwice("点击继续");
  EXPECT_EQ(net().count("1263"), 0) << "the price behind the guide was not to be read";
  EXPECT_EQ(user().getHelpStep(), 31);
  EXPECT_TRUE(canTap("chore2"));
}

TEST_F(Society, TheLessonOnTheStoryLeadsThroughTheStory) {
  // Level 45 is the first at which the story opens, so the lesson can lead into it.
  comeHomeAt(45, 25);
  hearGuide();
  followPointer("SocietyLayer");
  followPointer("legend_story");
  step(2);
  EXPECT_TRUE(shows("选一个章节"));
  hearGuide();
  // The lesson is recorded as done while the story is open, and its button has to be free to tap
  // again.
  EXPECT_EQ(user().getHelpStep(), 29);
  EXPECT_TRUE(canTap("zhuanji"));
}

}  // namespace
