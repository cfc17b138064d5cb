/*
 * Plays through the mailbox against a test server and checks the requests that go out, the rows
 * that stay and the number of waiting mails. A test either opens the home screen with the server's
 * own mails and presses "mail", or opens the list by itself with mails written as JSON. Answers,
 * refusals and troubles are set before the press that sends the request they are meant for.
 * Several tests concern the moment after a mail has gone: the next one moves up under the player's
 * finger, and an answer to a person must not be sent by a tap meant for the mail before.
 */
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Home/Email/EmailListCell.h"
#include "Scenes/Home/Email/EmailListLayer.h"
#include "Scenes/Matches/Show/MatchCommon.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Home/Friend/social_fixture.h"

namespace {

class Mail : public SocialWalk {
 protected:
  // The mails are the entries of a JSON array without its brackets, so an empty text gives an
  // empty mailbox. The answer has to be set before the layer is made, since opening it asks for
  // the list; the half second lets the list arrive.
  EmailListLayer* openWith(const std::string& mails) {
    answerWith("1039", "[" + mails + "]");
    EmailListLayer* box = show(make<EmailListLayer>());
    step(0.5f);
    return box;
  }
  // The two seconds come first because a pop may follow a response and is not there at once.
  void confirm() {
    step(2);
    press("ok");
  }
  // Friend requests, as further entries of a list of mails.
  static std::string requests(int count) {
    // Each entry begins with a comma, so the result can only follow another mail: requests(2)
    // gives ,{"id":"1",...},{"id":"2",...}. The ids count from 1, so the mail in front needs a
    // different one.
    std::string mails;
    for (int id = 1; id <= count; ++id) mails += formatted(R"(,{"id":"%d","type":3,"annex":4})", id);
    return mails;
  }
  // This is the number kept by TipUtil, not the number of rows. The two can differ, as some mails
  // stay in the list without being counted.
  static int waiting() { return TipUtil::getInstance()->getMailCount(); }
};

TEST_F(Mail, OneMailIsClaimedThenAllAndTheRedDotDisappears) {
  openHome();
  EXPECT_EQ(waiting(), 5);
  // These are read before the first claim, because the checks below compare gains and not fixed
  // amounts.
  const long long coins = user().teamInfo.getCoin();
  const int drinks = onServer("count(742)").asInt(), stamina = user().teamInfo.getTili();
  press("mail");
  pressIn("mail 1", "claim");
  EXPECT_EQ(user().teamInfo.getCoin(), coins + 20000);
  confirm();
  EXPECT_EQ(waiting(), 4);

  press("claim all");
  // The first "ok" answers the question whether to claim all, the other two close the awards of
  // two mails. With the single claim above that makes three requests 1040.
  for (int pop = 0; pop < 3; ++pop) confirm();
  EXPECT_EQ(net().count("1040"), 3);
  EXPECT_FALSE(has("mail 1"));
  EXPECT_FALSE(node<Control>("claim all")->isEnabled());
  EXPECT_EQ(onServer("count(742)").asInt(), drinks + 3);
  EXPECT_EQ(user().teamInfo.getDiamond(), onServer("club.diamond").asInt());

  press("hy");
  press("claim all");
  confirm();
  // On this tab the gifts go out together, with their ids joined by a hyphen, while 1040 is sent
  // once for each mail. So two pops are enough here: the question and the common result.
  EXPECT_EQ(sent("1610", "newsId"), "4-5");
  EXPECT_EQ(user().teamInfo.getTili(), stamina + 4);
  confirm();
  press("back");
  EXPECT_EQ(waiting(), 0);
  EXPECT_FALSE(node("mail")->child<TipItem>(1)->getIsVisible());
}

TEST_F(Mail, AClaimWhoseResponseWasLostDoesNotBlockTheOtherMails) {
  openHome();
  press("mail");
  net().troubleOnce("1040", TestNet::Trouble::Lost);
  press("claim all");
  confirm();
  press("claim all");
  // One question and two awards, although this tab needs three claims in the first test: the mail
  // whose response was lost brings no further award.
  for (int pop = 0; pop < 3; ++pop) confirm();
  EXPECT_FALSE(has("mail 1"));
  press("hy");
  net().troubleOnce("1610", TestNet::Trouble::Lost);
  press("claim all");
  confirm();
  EXPECT_FALSE(has("mail 1"));
}

TEST_F(Mail, AfterTenWeeksAwayThereIsANewDailyGiftAndPrizesAreAddedUp) {
  setTime("2026-05-13 10:00:00");
  net().answers().ask("1001");
  EXPECT_EQ(onServer("find(ask(1039).data, {title = '每日登录礼包'}).addTime"), "05-13 10:00");
  // This runs in the server's Lua and lists the ids of the prizes in one mail. The prizes of ten
  // seasons come back as three entries, so equal ones are merged and not listed season by season.
  constexpr auto kPrizes = "list(ask(1040, {newsId = 1033}).list, function(one) return one.id end)";
  EXPECT_EQ(compactJson(onServer(kPrizes)), "[714,712,713]") << "of ten seasons";
}

TEST_F(Mail, AHastyTapAfterALostClaimRejectsNoApplicant) {
  playAs(Account::Veteran, "club.mails = {1, 7}");
  openHome();
  press("mail");
  net().troubleOnce("1040", TestNet::Trouble::Lost);
  tap("claim");
  // The applicant moves up when the claimed gift goes, and the waiting time counts from then. So
  // the loop stops at that very frame; the limit of 600 ends it if the gift never goes.
  for (int frame = 0; frame < 600 && has("claim"); ++frame) step();
  // After 0.9 seconds the press still sends nothing. The same press a second later is accepted.
  step(0.9f);
  press("ignore");
  EXPECT_EQ(net().count("1746"), 0);
  step(1);
  press("ignore");
  EXPECT_EQ(net().count("1746"), 1);
}

// The player claims a gift, and goes on tapping the same spot once a second after the next mail has moved up to it.
TEST_F(Mail, CalmTapsOnOneSpotAnswerAPersonOnlyAfterAWarning) {
  // Both are distances from the left edge of a row, each inside one of its buttons.
  constexpr float kIgnoreX = 510, kAgreeX = 570;
  const struct {
    const char *mail, *command;
    float x;
    bool isFromPerson = true;
  } cases[] = {{R"("annex":3)", "1109", kIgnoreX, false},
               {R"("annex":4)", "1117", kIgnoreX},
               {R"("annex":4)", "1116", kAgreeX},
               {R"("annex":7)", "1746", kAgreeX}};
  for (const auto& one : cases) {
    SCOPED_TRACE(one.command);
    openWith(formatted(R"({"id":"a","type":3,"annex":2},{"id":"b","type":3,%s})", one.mail));
    answerWith("1040", R"({"desc":"","list":[]})");
    answerWith(one.command, "{}");
    net().forget();
    // The place is fixed on the screen before the first tap. Afterwards "mail 1" is another mail,
    // and the test is about what the same spot does then.
    const Vec place = node("mail 1")->toWorld(Vec{one.x, 48});
    const auto tapOnce = [&] {
      tapAt(place);
      step(1);
      return net().count(one.command);
    };
    // The first tap claims the gift. The second, a second later, answers a mere notice (1109) but
    // shows a warning if a person is concerned. The third then sends the answer; for the notice
    // the count stays at 1, as its mail has gone.
    EXPECT_EQ(tapOnce(), 0);
    EXPECT_EQ(net().count("1040"), 1);
    EXPECT_EQ(tapOnce(), one.isFromPerson ? 0 : 1);
    EXPECT_EQ(shows("请重新确认"), one.isFromPerson);
    EXPECT_EQ(tapOnce(), 1);
  }
}

TEST_F(Mail, AfterAReloadAGiftCanBeClaimedAtOnceButAnApplicantHasToWait) {
  const struct {
    const char *mails, *button, *command;
    bool waits;
  } cases[] = {{"{2}", "claim", "1040", false},
               {"{7}", "agree", "1746", true},
               {"{12}", "agree", "1116", true}};  // on another tab, to which the page turns by itself
  for (const auto& [mails, button, command, waits] : cases) {
    SCOPED_TRACE(button);
    playAs(Account::Veteran, "club.mails = {1}");
    openHome();
    press("mail");
    // The server's mails are replaced while the page is open. The notification below makes the
    // page load them, which puts a different mail in the first row without any tap of the player.
    onServer(std::string("club.mails = ") + mails);
    notifications::post(EmailListCell::kExpired);
    step(0.5f);
    pressAndWait(button, 1);
    EXPECT_EQ(net().count(command), waits ? 0 : 1);
    // The first press on an applicant has sent nothing, so a second one is needed. The gift has
    // been claimed by the first, and pressing again would find no button.
    if (waits) press(button);
    EXPECT_EQ(net().count(command), 1);
  }
}

// After the claim all visible requests have moved, but those that are then scrolled into view have not.
TEST_F(Mail, ARequestThatIsScrolledIntoViewCanBeAnsweredAtOnce) {
  openWith(R"({"id":"gift","type":3,"annex":2})" + requests(20));
  answerWith("1040", R"({"desc":"","list":[]})");
  answerWith("1116", "{}");
  // The short time keeps the test within the waiting time of the rows that have moved. With a
  // longer one the request below would be accepted in any case.
  pressAndWait("claim", 0.1f);
  drag("mails", {0, 700});
  pressIn("mail 12", "agree");
  EXPECT_EQ(net().count("1116"), 1);
}

// Near its end the list can't keep its scroll position when a mail goes. So the mails above it move down, and not by
// whole rows.
TEST_F(Mail, ARequestThatMovesDownNearTheEndOfTheListHasToWait) {
  // The distance is measured from the end of the list, where the offset is 0. Values that are no
  // multiple of a row leave rows partly visible, so the mails come to rest at different heights.
  for (const float distance : {0.0f, 20.0f, 60.0f, 100.0f}) {
    SCOPED_TRACE(distance);
    openWith(R"({"id":"0","type":3,"annex":4})" + requests(19));
    answerWith("1116", "{}");
    net().forget();
    node<TableView>("mails")->setOffset({0, -distance});
    // The area is taken before the taps because the row is gone after the first. That tap answers
    // mail 18; the second meets the request that has moved down to the same place and must not
    // answer it, so the count stays at 1.
    const Vec place = seen::area(*part<Node>("mail 18", "agree")).middle();
    for (int second = 0; second < 2; ++second) {
      tapAt(place);
      step(1);
    }
    EXPECT_EQ(net().count("1116"), 1);
  }
}

TEST_F(Mail, ARequestCanBeAnsweredAtOnceAfterThePlayerHasTurnedToItsTab) {
  openWith(R"({"id":"letter","type":2,"annex":1})" + requests(20));
  answerWith("1116", "{}");
  press("hy");
  drag("mails", {0, 700});
  // Turning away and back puts other rows where the scrolled ones were. The player has caused this
  // change, so no waiting time applies.
  press("wd");
  press("hy");
  pressIn("mail 4", "agree");
  EXPECT_EQ(net().count("1116"), 1);
}

TEST_F(Mail, AnApplicationStaysInTheListIfTheAnswerWasNotSent) {
  playAs(Account::Veteran, "club.mails = {7}");
  openHome();
  press("mail");
  for (const char* button : {"agree", "ignore"}) {
    // Without a connection the server knows nothing of the answer, so the row has to stay. This
    // differs from a refusal by the server, after which an application does leave the list.
    net().troubleOnce("1746", TestNet::Trouble::NoConnection);
    press(button);
    EXPECT_TRUE(has("mail 1")) << button;
  }
  press("agree");
  EXPECT_FALSE(has("mail 1"));
}

TEST_F(Mail, TheNextMailCanBeHandledAtOnceAfterASuccessfulClaim) {
  playAs(Account::Veteran, "club.mails = {1, 7}");
  openHome();
  press("mail");
  pressIn("mail 1", "claim");
  confirm();
  // Unlike after a lost claim, the applicant who has moved up accepts the first press, once
  // confirm() has closed the award.
  press("agree");
  EXPECT_EQ(net().count("1746"), 1);
}

TEST_F(Mail, AClaimThatWasNotSentCanBeRepeatedAtOnce) {
  openHome();
  press("mail");
  net().troubleOnce("1040", TestNet::Trouble::NoConnection);
  pressIn("mail 1", "claim");
  // A claim that was never sent can't have changed anything on the server, so the list is not
  // loaded again.
  EXPECT_EQ(net().count("1039"), 1);
  pressIn("mail 1", "claim");
  confirm();
  // The attempt without a connection is counted too, which makes two for one successful claim.
  EXPECT_EQ(net().count("1040"), 2);
}

TEST_F(Mail, MailsWhoseDeletionGotNoResponseAreGoneAfterTheReload) {
  openHome();
  answerWith("1039", R"([{"id":"m","type":2,"annex":3,"special":"0"}])");
  press("mail");
  EXPECT_TRUE(has("mail 1"));
  net().troubleOnce("1122", TestNet::Trouble::Lost);
  press("ignore all");
  // The list is emptied between the question and its "ok". The deletion gets no response, so the
  // page learns from the reload that the mail has gone.
  answerWith("1039", "[]");
  press("ok");
  step(2);
  EXPECT_FALSE(has("mail 1"));
}

TEST_F(Mail, TheMailboxIsNotShownAsEmptyBeforeTheMailsAreLoaded) {
  openHome();
  answerWith("1039", "[]");
  // Responses are kept back from here, so the page can be seen while its mails are still unknown.
  // An empty list and a list not yet loaded must not look alike.
  net().hold();
  press("mail");
  EXPECT_FALSE(has("empty"));
  net().release();
  step(0.5f);
  EXPECT_TRUE(has("empty"));
}

TEST_F(Mail, EachButtonSendsItsRequestAndRemovesItsMail) {
  const struct {
    // The closer is the button that closes the pop with the text of the response. It is null for
    // commands that show no pop, and the check for "whole text" relies on that.
    const char *mail, *button, *command, *parameter, *value, *closer;
    // An application to the clan leaves the list even if the server refuses the answer. The other
    // mails stay and can be tried again.
    bool goesWhenRefused = false;
  } kCases[] = {{R"("annex":1)", "open", "1041", "newsId", "m", "ok"},
                {R"("annex":1,"minType":106)", "open", "1041", "newsId", "m", "close"},
                {R"("annex":6)", "open", "1041", "newsId", "m", nullptr},
                {R"("annex":2,"minType":9)", "claim", "1040", "newsId", "m", "ok"},
                {R"("annex":3,"special":"0")", "ignore", "1109", "newsId", "m", nullptr},
                {R"("annex":4)", "agree", "1116", "newsId", "m", nullptr},
                {R"("annex":4)", "ignore", "1117", "newsId", "m", nullptr},
                {R"("annex":4)", "shield", "1622", "toId", "him", nullptr},
                {R"("annex":5)", "ignore", "1109", "newsId", "m", nullptr},
                {R"("annex":7,"fromName":"1-2-3-4")", "agree", "1746", "type", "1", nullptr, true},
                {R"("annex":7)", "ignore", "1746", "type", "2", nullptr, true}};
  for (const auto& one : kCases) {
    SCOPED_TRACE(formatted("%s %s", one.mail, one.button));
    const std::string mail = formatted(R"({"id":"m","type":2,"fromId":"him",%s})", one.mail);
    openWith(mail);
    refuse(one.command, 500);
    press(one.button);
    EXPECT_TRUE(shows("refused"));
    EXPECT_EQ(has("mail 1"), !one.goesWhenRefused);

    // The list is opened again because the refusal may have removed the mail. The second half then
    // starts from the same single mail as the first.
    openWith(mail);
    answerWith(one.command, R"({"desc":"whole text","list":[]})");
    press(one.button);
    EXPECT_EQ(sent(one.command, one.parameter), one.value);
    EXPECT_EQ(shows("whole text"), one.closer != nullptr);
    if (one.closer) press(one.closer);
    EXPECT_FALSE(has("mail 1"));
    EXPECT_EQ(waiting(), 0);
  }
}

TEST_F(Mail, AMessageIsMarkedAsAFriendsAndCanBeReadInFull) {
  const std::string words = "比赛前请把阵容调整好，明天晚上八点半我们在主场准时开球，别忘了带上替补门将和新的队服";
  // The title poses as a notice from customer service. The row still has to say that a friend has
  // written the message.
  openWith(R"({"id":"m","type":3,"annex":5,"title":"客服中心关于您账号异常的重要通知","desc":")" + words + R"("})");
  EXPECT_TRUE(shows("的留言"));
  EXPECT_FALSE(has("long text"));
  // This spot lies on the text of the row, left of its buttons, and opens the full message.
  tapAt(node("mail 1")->toWorld(Vec{200, 50}));
  step(0.5f);
  ASSERT_TRUE(has("long text"));
  EXPECT_NE(text("long text").find(words), std::string::npos);
  press("close");
  EXPECT_TRUE(has("mail 1"));
}

TEST_F(Mail, AnAcceptedApplicantJoinsTheClan) {
  playAs(Account::Veteran, "club.mails = {7}");
  const int members = onServer("#club.clan.members").asInt();
  openHome();
  press("mail");
  pressIn("mail 1", "agree");
  EXPECT_EQ(onServer("#club.clan.members").asInt(), members + 1);
}

TEST_F(Mail, TheMailboxOpensAtTheFirstTabWithMail) {
  // The expected order is tab 3, then 4, then 1, whatever the order in the response; without mail
  // it is tab 2. For example, mails of the types 1 and 4 open tab 4.
  for (const auto& [mails, tab] : {std::pair{"", 2},
                                   {R"({"id":"a","type":1})", 1},
                                   {R"({"id":"a","type":1},{"id":"b","type":4})", 4},
                                   {R"({"id":"a","type":1},{"id":"b","type":4},{"id":"c","type":3})", 3}})
    EXPECT_EQ(openWith(mails)->currentTab(), tab) << mails;
}

TEST_F(Mail, IgnoringAllMailsOfATabKeepsTheProtectedOnes) {
  openWith(R"({"id":"a","type":4,"title":"goes"},{"id":"b","type":4,"ignore":1,"title":"stays"},{"id":"c","type":1})");
  answerWith("1122", "{}");
  press("ignore all");
  press("cancel");
  EXPECT_EQ(net().count("1122"), 0);
  press("ignore all");
  press("ok");
  EXPECT_EQ(sent("1122", "type"), "4");
  EXPECT_TRUE(shows("stays") && !shows("goes"));
  // Two mails are still in the list, the protected one and one on another tab, but neither counts
  // as waiting.
  EXPECT_EQ(waiting(), 0);
  press("xt");
  EXPECT_TRUE(has("mail 1"));
}

TEST_F(Mail, IgnoringAllAffectsTheConfirmedTabEvenIfItsLastMailHasExpired) {
  openWith(R"({"id":"a","type":2},{"id":"b","type":4,"title":"stays"})");
  answerWith("1122", "{}");
  press("ignore all");
  // The last mail of tab 2 goes while the question is open, which leaves mail on tab 4 alone. The
  // "ok" must still mean the tab for which the player was asked, so the request carries type 2.
  answerWith("1039", R"([{"id":"b","type":4,"title":"stays"}])");
  notifications::post("UpdateEmailList");
  step(0.5f);
  press("ok");
  EXPECT_EQ(sent("1122", "type"), "2");
  EXPECT_TRUE(shows("stays"));
}

TEST_F(Mail, ClaimingAllAffectsOnlyTheConfirmedTab) {
  openWith(R"({"id":"a","type":2,"annex":2},{"id":"b","type":4,"annex":2})");
  press("claim all");
  // Mail "b" could be claimed, but it belongs to tab 4 and the question was about tab 2. So
  // nothing may be sent.
  answerWith("1039", R"([{"id":"b","type":4,"annex":2}])");
  notifications::post("UpdateEmailList");
  step(0.5f);
  press("ok");
  EXPECT_EQ(net().count("1040"), 0);
}

TEST_F(Mail, AFailedClaimStopsTheClaimingOfAllMails) {
  openWith(R"({"id":"a","type":2,"annex":2},{"id":"b","type":2,"annex":5})");
  // A response without a list counts as a failure. It ends the round, and ignoring the other mail
  // afterwards must not start it again.
  answerWith("1040", R"({"desc":"no list"})");
  answerWith("1109", "{}");
  press("claim all");
  press("ok");
  EXPECT_TRUE(shows("list error"));
  press("ignore");
  EXPECT_EQ(net().count("1040"), 1);
  EXPECT_TRUE(has("claim"));
}

TEST_F(Mail, ARefusedClaimDoesNotBlockTheOtherMails) {
  openWith(R"({"id":"a","type":2,"annex":2},{"id":"b","type":2,"annex":2},{"id":"c","type":2,"annex":2})");
  const auto claimAll = [this] {
    press("claim all");
    press("ok");
    return sent("1040", "newsId");
  };
  // Each refusal ends the round, and the next round begins with a mail not yet refused: "a", then
  // "b". After "c" succeeds, the same round returns to "a" and "b".
  refuse("1040", 500);
  EXPECT_EQ(claimAll(), "a");
  EXPECT_EQ(claimAll(), "b");
  answerWith("1040", R"({"desc":"","list":[]})");
  EXPECT_EQ(claimAll(), "c");
  for (const char* next : {"a", "b"}) {
    press("ok");
    EXPECT_EQ(sent("1040", "newsId"), next) << "the award may be available by now";
  }
}

TEST_F(Mail, AReloadDuringAClaimDoesNotChangeWhichMailIsRemoved) {
  const std::string read = R"({"id":"a","type":2,"annex":1,"title":"first"})";
  openWith(read);
  answerWith("1041", R"({"list":[]})");
  press("open");
  // The reload puts a newer mail in front while the pop of the first is open. Removing by row
  // number would now take the wrong one.
  answerWith("1039", R"([{"id":"b","type":2,"annex":1,"title":"newer"},)" + read + "]");
  notifications::post("UpdateEmailList");
  confirm();
  EXPECT_TRUE(shows("newer") && !shows("first"));
}

TEST_F(Mail, ExpiringMailsReloadTheListAtMostTwiceAMinute) {
  SchedulerUtil::getInstance()->start();
  // The same answer comes with each reload, so a mail expires again five seconds later. The checks
  // fall at about 3.5, 33.5 and 48.5 seconds: a reload at 5 is followed by the next at 35, not at
  // 10.
  openWith(R"({"id":"a","type":2,"remainingTime":5},{"id":"b","type":2,"remainingTime":40})");
  step(3);
  EXPECT_EQ(net().count("1039"), 1);
  step(30);
  EXPECT_EQ(net().count("1039"), 2);
  step(15);
  EXPECT_EQ(net().count("1039"), 3);
}

TEST_F(Mail, AMessageCanBeAnsweredAndAMatchReportReplayed) {
  playAs(Account::Veteran);
  openHome();
  press("mail");
  press("hy");
  press("reply");
  press("message area");
  keyboard::type("好");
  keyboard::confirm();
  press("send message");
  EXPECT_EQ(sent("1299", "friendUid"), "1-100304");
  press("wd");
  // This is read after the reply, so that the difference below comes from the replay alone.
  const int before = waiting();
  press("replay");
  EXPECT_EQ(sent("1164", "matchId"), "4601");
  EXPECT_TRUE(MatchCommon::getInstance()->model());
  EXPECT_EQ(waiting(), before - 1);
}

}  // namespace
