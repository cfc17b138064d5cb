/*
 * Drives the chat of the world, the club and the team against canned or simulated answers. A room
 * loads its first lines with one request (1143, or 1740 for the team), then polls for new ones
 * (1145 or 1742) and sends lines with 1144 or 1741. Polled lines wait in a queue and appear one
 * after the other. Many tests delay, refuse or lose an answer and then check that a line is
 * neither missing, shown twice nor sent twice. The last one measures memory, for which it needs
 * glibc's mallinfo2.
 */
#include <malloc.h>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Chat/ChatRow.h"
#include "Scenes/Common/Chat/TeamChatRoom.h"
#include "Scenes/Home/Chat/ChatLayer.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/clock.h"
#include "sample/world/screen.h"
#include "tests/Scenes/Home/Friend/social_fixture.h"

namespace {

class Chat : public SocialWalk {
 protected:
  void openChat() {
    openHome();
    press("chat");
  }
  void openTeams() {
    openScreen("ChatLayer", ChatWish{ChatWish::kTeam, true});
    step(0.5f);
  }
  // The canned lines come with the first request, and the polls bring nothing until a test sets
  // another answer for 1145. This has to be set before the chat opens, as opening it sends the
  // first request.
  void openWith(const std::string& world, const std::string& club = "") {
    answerWith("1143", formatted(R"({"worldNewsList":[%s],"clubNewsList":[%s]})", world, club));
    answerWith("1145", "{}");
    openChat();
  }
  // Lines of one sender, with ids from "first" on.
  static std::string lines(int first, int count, const char* uid = "1-100301") {
    std::string all;
    for (int id = first; id < first + count; ++id)
      all += formatted(R"(%s{"newsId":%d,"uid":"%s","teamName":"club","desc":"line %d"})", id > first ? "," : "", id,
                       uid, id);
    return all;
  }
  ListView& rows() { return *node<ListView>("messages"); }
  // A negative index counts from the end, so -1 is the newest line.
  ChatRow& row(int index) { return *as<ChatRow>(rows().row(index < 0 ? rows().count() + index : index)); }
  void say(const std::string& line) {
    type("input", line);
    press("send line");
  }
};

TEST_F(Chat, ASentLineAppearsAndTheButtonIsDisabledForTenSeconds) {
  openChat();
  EXPECT_EQ(TipUtil::getInstance()->getChatMsgNum(), 0);
  const int horns = onServer("count(1002)").asInt();
  press("send line");
  EXPECT_EQ(net().count("1144"), 0);
  // The line holds an emoji with a skin tone, a tag, a format sign and an ampersand. All of them
  // must come back as typed, not be read as markup or as a format.
  say("大家好👍🏽，<c3>%s&");
  EXPECT_EQ(sent("1144", "type"), "0");
  EXPECT_EQ(row(-1).find("text")->shownText(), "大家好👍🏽，<c3>%s&");
  EXPECT_EQ(row(-1).find("text")->color(), (Color{83, 243, 250}));
  EXPECT_FALSE(row(-1).isTouchable());
  EXPECT_EQ(text("horns"), formatted("x%d", horns - 1));
  EXPECT_EQ(node<EditBox>("input")->text(), "");
  EXPECT_EQ(text("cool-down"), "10s");
  press("gh");
  // After 9.4 seconds the rest is shown as 0s, but the button has to stay disabled until the full
  // ten are over. The wait also goes on after the change to the club's room.
  step(9.4f);
  EXPECT_EQ(text("cool-down"), "0s");
  EXPECT_FALSE(node<Control>("send line")->isEnabled());
  step(1);
  say("协会好");
  EXPECT_EQ(sent("1144", "type"), "1");
  EXPECT_TRUE(shows("协会好"));
  EXPECT_LE(draw().drawCalls, 40);
}

TEST_F(Chat, OnlyATrainingThatCanBeJoinedIsAnnounced) {
  const auto announcer = [this] {
    // Lua function that is called at once. It returns the team name of the first club line with
    // jump 32, or "nobody" if there is none.
    return onServer("(function() for _, line in ipairs(ask(1143).clubNewsList) do "
                    "if line.jump == 32 then return line.teamName end end return 'nobody' end)()");
  };
  onServer("club.privilege = 0");
  EXPECT_EQ(announcer(), "nobody");
  setTime("2026-03-05 09:00:00");
  EXPECT_EQ(announcer(), onServer("ask(1264).trainName"));
  EXPECT_EQ(onServer("ask(1266).awardStatus"), 1);
}

TEST_F(Chat, TheLinesAreInTheOrderOfTheirTimes) {
  onServer("ask(1144, {type = 0, desc = 'early'})");
  setTime("2026-03-04 10:05:00");
  onServer("ask(1144, {type = 0, desc = 'late'})");
  setTime("2026-03-04 10:07:00");
  openChat();
  std::vector<std::string> times, own;
  for (int i = 0; i < rows().count(); ++i) {
    const ChatMessageVo& message = row(i).message();
    times.push_back(message.getTime());
    if (message.getUid() == user().getUid()) own.push_back(message.getDesc());
  }
  // The times are compared as text, which matches their order in time because year, month, day and
  // clock time follow each other with fixed widths.
  EXPECT_TRUE(std::ranges::is_sorted(times));
  EXPECT_EQ(own, (std::vector<std::string>{"early", "late"}));
}

TEST_F(Chat, TextTypedWhileALineIsBeingSentStaysInTheInput) {
  openChat();
  // Each of the two rooms keeps its own draft: "gh" gets another text, and "shijie" brings back
  // the first one.
  type("input", "大家好");
  press("gh");
  type("input", "大家好，协会");
  press("shijie");
  net().hold();
  press("send line");
  // The input changes while the answer to the line is still held back. The answer may clear the
  // text that was sent, but not the one typed since.
  tap("input");
  keyboard::type("明天见");
  keyboard::confirm();
  net().release();
  step(0.5f);
  EXPECT_EQ(sent("1144", "desc"), "大家好");
  EXPECT_EQ(node<EditBox>("input")->text(), "明天见");
  press("gh");
  EXPECT_EQ(node<EditBox>("input")->text(), "大家好，协会") << "nothing was sent from there";
}

TEST_F(Chat, ShieldingASenderRemovesHisLinesFromBothRoomsAndTheQueue) {
  openWith(lines(1, 2) + "," + lines(3, 1, "1-100302") + "," + lines(4, 1, "1-100303"), lines(5, 2));
  answerWith("1145", formatted(R"({"worldNewsList":[%s]})", lines(10, 40)));
  press("message 3");
  press("shield");
  EXPECT_EQ(sent("1622", "toId"), "1-100302");
  step(1);
  notifications::post("ShieldFriend", make<Box<std::string>>("1-100301"));
  step(3);
  ASSERT_EQ(rows().count(), 1);
  press("message 4");
  press("report");
  EXPECT_EQ(sent("1623", "id"), "4");
  // Reporting a line does not remove it, unlike shielding its sender.
  EXPECT_EQ(rows().count(), 1);
  press("gh");
  EXPECT_EQ(rows().count(), 0);
}

TEST_F(Chat, PolledLinesAppearOneByOneAndPollingPausesBehindAnotherScreen) {
  openWith(lines(1, 60));
  // Of 60 lines the newest 51 are kept, so the first row is 60 - 51 + 1 = 10. After ten more lines
  // it is 20.
  EXPECT_EQ(rows().count(), 51);
  EXPECT_EQ(row(0).message().getNewsId(), 10);
  answerWith("1145", formatted(R"({"worldNewsList":[%s]})", lines(61, 10)));
  step(2);
  EXPECT_EQ(net().count("1145"), 1);
  EXPECT_NEAR(row(-1).message().getNewsId(), 62, 1);
  press("gh");
  // The queue of the world's room goes on while the club's room is shown, so all ten lines are
  // there on the return without another poll.
  step(8);
  press("shijie");
  EXPECT_EQ(net().count("1145"), 1);
  EXPECT_EQ(row(0).message().getNewsId(), 20);

  press("message 70");
  press("view club");
  step(30);
  const int polls = net().count("1145");
  EXPECT_LE(polls, 2);
  refuse("1145", 500);
  press("back");
  step(30);
  // Coming back starts the polling again without loading the first lines anew. The refused poll
  // then ends it, even though 30 seconds pass.
  EXPECT_EQ(net().count("1145"), polls + 1) << "no further poll after a failure";
  EXPECT_EQ(net().count("1143"), 1);
}

TEST_F(Chat, NewLinesDoNotScrollAwayWhatThePlayerReadsUntilHeWrites) {
  openWith(lines(1, 60));
  answerWith("1145", formatted(R"({"worldNewsList":[%s]})", lines(61, 30)));
  drag("messages", {0, -900});
  const auto top = [&] { return row(0).toWorld({}).y; };
  const float before = top();
  step(20);
  EXPECT_EQ(row(0).message().getNewsId(), 10);
  EXPECT_EQ(row(-1).message().getNewsId(), 90);
  EXPECT_NEAR(top(), before, 1);
  // Silences the polls so that the player's own line is the last row. Writing it cuts the rows to
  // the limit again and returns the list to its end.
  answerWith("1145", "{}");
  say("我回来了");
  EXPECT_EQ(row(-1).message().getDesc(), "我回来了");
  EXPECT_EQ(rows().count(), ChatRoom::kMostRows);
  EXPECT_EQ(rows().innerPosition().y, 0);
}

TEST_F(Chat, ASlowDragScrollsBackWhileNewLinesArrive) {
  openWith(lines(1, 60));
  answerWith("1145", formatted(R"({"worldNewsList":[%s]})", lines(61, 60)));
  step(2.5f);
  // Lines arrive during the one-second drag. If one of them moved the list back to its end, the
  // drag of 90 would not get the 75 checked below.
  dragAt(rows().toWorld(rows().size().middle()), {0, -90}, 1);
  EXPECT_LE(rows().innerPosition().y, -75);
}

TEST_F(Chat, ALostResponseDoesNotStopTheChat) {
  const struct {
    const char* screen;
    const char *first, *poll, *send;
  } rooms[] = {{"chat of the world", "1143", "1145", "1144"}, {"chat of the team", "1740", "1742", "1741"}};
  for (const auto& [screen, first, poll, line] : rooms) {
    stage::run((*std::ranges::find(Screen::all(), screen, &Screen::name))->open());
    net().troubleOnce(first, TestNet::Trouble::NoConnection);
    step(12);
    EXPECT_EQ(net().count(first), 2) << screen;
    // First a poll and then a sent line gets no answer. Only the line leaves the account in doubt,
    // since the server may have taken a horn for it. Comparing the pointers is enough here,
    // because the list holds copies of the same two.
    for (const char* lost : {poll, line}) {
      user().setDoubtful(false);
      net().troubleOnce(lost, TestNet::Trouble::Lost);
      say("在吗");
      step(25);
      EXPECT_EQ(user().getDoubtful(), lost == line) << lost << ": the line may have cost a horn";
      const int polls = net().count(poll);
      step(12);
      EXPECT_GT(net().count(poll), polls) << lost;
    }
  }
}

TEST_F(Chat, ALineWhoseResponseWasLostIsShownOnce) {
  openChat();
  const int horns = onServer("count(1002)").asInt();
  // With the polls blocked as well, they can't be what confirms the line. It still has to appear
  // once and cost one horn, also in a chat that is opened anew and gets it from the server.
  net().setSlow("1145", 60 * 60);  // the polls get no response either
  step(4);
  net().troubleOnce("1144", TestNet::Trouble::Lost);
  say("大家好");
  step(25);
  for (const bool isNew : {false, true}) {
    if (isNew) openScreen("ChatLayer", ChatWish{});
    step(1);
    int mine = 0;
    for (int i = 0; i < rows().count(); ++i) mine += row(i).message().getDesc() == "大家好";
    EXPECT_EQ(mine, 1) << isNew;
    EXPECT_EQ(text("horns"), formatted("x%d", horns - 1));
  }
}

TEST_F(Chat, LeavingBeforeTheResponseToALineIsNoLostOrder) {
  openChat();
  net().setSlow("1144", 60 * 60);
  say("大家好");
  // The player leaves on purpose while the answer is pending, which must not count as a lost order
  // or keep the next chat from sending.
  press("back");
  EXPECT_FALSE(user().getDoubtful());
  net().setSlow("1144", 0);
  openScreen("ChatLayer", ChatWish{});
  step(1);
  say("再见");
  step(1);
  EXPECT_EQ(row(-1).message().getDesc(), "再见");
}

TEST_F(Chat, ALineSentBeforeTheFirstMessagesAreLoadedStays) {
  net().setSlow("1143", 4 * 60);
  openChat();
  say("大家好");
  ASSERT_EQ(rows().count(), 1);
  // The first messages arrive during this time and include the line that is already shown. They
  // have to be joined with the rows without doubling it.
  step(10);
  EXPECT_GT(rows().count(), 2);
  int mine = 0;
  for (int i = 0; i < rows().count(); ++i) mine += row(i).message().getDesc() == "大家好";
  EXPECT_EQ(mine, 1);
}

// The player has sent the same text before, and taps the button until the input is empty.
TEST_F(Chat, RepeatedTapsAfterALostResponseSendALineOnlyOnce) {
  const struct {
    ChatWish wish;
    const char *first, *poll, *send;
  } kinds[] = {{{}, "1143", "1145", "1144"}, {{ChatWish::kTeam, true}, "1740", "1742", "1741"}};
  for (const auto& [wish, first, poll, send] : kinds) {
    int said = 0;
    for (const auto trouble : {TestNet::Trouble::Lost, TestNet::Trouble::NoConnection}) {
      SCOPED_TRACE(std::string(send) + " " + std::to_string(static_cast<int>(trouble)));
      for (const char* slow : {"1001", first, poll}) net().setSlow(slow, 0);
      openHome();
      openScreen("ChatLayer", wish);
      step(1);
      say("大家好");
      // Lets the ten seconds of the disabled button pass, so that the second, equal line can be
      // sent. Forgetting the requests afterwards makes the counts below cover that line alone.
      step(11);
      net().forget();
      for (const char* slow : {"1001", first, poll}) net().setSlow(slow, 60);
      net().troubleOnce(send, trouble);
      say("大家好");
      for (int tap = 0; tap < 20 && !node<EditBox>("input")->text().empty(); ++tap) touch("send line");
      EXPECT_EQ(node<EditBox>("input")->text(), "");
      // Without a connection the line did not reach the server and has to be sent again. If just
      // the answer was lost, the server has the line, and a second request would post it twice.
      EXPECT_EQ(net().count(send), trouble == TestNet::Trouble::NoConnection ? 2 : 1);
      step(3);
      int shown = 0;
      for (int i = 0; i < rows().count(); ++i) shown += row(i).message().getDesc() == "大家好";
      // Both passes of a room add two equal lines, so 2 are expected after the first and 4 after
      // the second. Raising the number inside the check is fine, as the macro evaluates its
      // arguments once.
      EXPECT_EQ(shown, said += 2);
    }
  }
}

TEST_F(Chat, ATeamsLineWhoseResponseWasLostIsShownEvenIfPollsGetNoResponse) {
  openHome();
  openTeams();
  net().setSlow("1742", 60 * 60);
  // Gives a poll time to start and stay open, so the lost line has to be recovered while that poll
  // is still waiting.
  step(4);
  net().troubleOnce("1741", TestNet::Trouble::Lost);
  say("大家好");
  step(5);
  EXPECT_EQ(row(-1).message().getDesc(), "大家好");
}

TEST_F(Chat, EarlierLinesArriveWithTheNextPollIfTheirRequestWasRefused) {
  net().troubleOnce("1143", TestNet::Trouble::Refused);
  openChat();
  EXPECT_EQ(rows().count(), 0);
  say("在吗");
  step(12);
  // The own line was on screen before the poll brought the earlier ones, so it must not be added a
  // second time.
  EXPECT_GT(rows().count(), 2);
  int mine = 0;
  for (int i = 0; i < rows().count(); ++i) mine += row(i).message().getDesc() == "在吗";
  EXPECT_EQ(mine, 1);
}

TEST_F(Chat, ALineCanBeSentAndTypedWhileAPollIsOpen) {
  openChat();
  net().hold();
  step(3);
  ASSERT_EQ(net().count("1145"), 1);
  say("你好");
  EXPECT_EQ(net().count("1144"), 1) << "the line is sent although a poll is open";
  type("input", "我是新来的");
  net().release();
  step(0.5f);
  EXPECT_EQ(node<EditBox>("input")->text(), "我是新来的");
}

TEST_F(Chat, AHornCanBeBoughtWhenNoneIsLeft) {
  // Without a horn the line is not sent but a purchase is offered. The text has to stay in the
  // input meanwhile, as the second press sends it without typing it again.
  playAs(Account::Manager, "club.bag[1002] = nil");
  openChat();
  say("有人吗");
  press("buy");
  EXPECT_EQ(text("horns"), "x1");
  press("send line");
  EXPECT_EQ(row(-1).message().getDesc(), "有人吗");
}

TEST_F(Chat, APlayerBelowTheChatsLevelCanOnlyRead) {
  // Level 19 is the last one that can't write. The notice about an empty line appears from level
  // 20 on; below that the press must not get so far.
  for (const int level : {19, 20}) {
    user().teamInfo.setLevel(level);
    show(make<ChatLayer>());
    press("send line");
    EXPECT_EQ(node<EditBox>("input")->isEnabled(), level == 20);
    EXPECT_EQ(shows(texts::popup("sendnull")), level == 20);
  }
}

TEST_F(Chat, NoticesAndRedEnvelopesCanBeOpened) {
  user().teamInfo.setLevel(34);
  answerWith(
      "1143",
      R"({"clubNewsList":[{"newsId":1,"type":1,"teamName":"</c4><c3>%n","desc":"got <c2>gold</c2> &amp; silver","jump":32,"time":"noon"},
      {"newsId":2,"type":3,"uid":"0","teamIcon":10,"desc":"gift"},{"newsId":3,"type":50001,"uid":"0","teamIcon":11}]})");
  show(make<ChatLayer>(ChatWish{ChatWish::kClub}));
  step(0.5f);
  // Tags and format signs in a name are shown as they are, while the description's tags are taken
  // out and its "&amp;" becomes "&". A time that can't be read, such as "noon", is left out.
  EXPECT_TRUE(shows("</c4><c3>%ngot gold & silver"));
  EXPECT_FALSE(shows("noon"));
  press("jump");
  EXPECT_TRUE(shows(texts::friends("societyopen")));
  EXPECT_FALSE(row(1).isTouchable());
  EXPECT_TRUE(row(2).isTouchable());
  for (const char* command : {"1760", "2017"}) refuse(command, 500);
  pressIn("message 2", "red envelope");
  pressIn("message 3", "red envelope");
  // Type and id are joined here: "22" is type 2 for message 2, and "23" is type 2 for message 3.
  // The kind of envelope decides which of the two requests is sent.
  EXPECT_EQ(sent("1760", "type") + sent("1760", "chatId"), "22");
  EXPECT_EQ(sent("2017", "type") + sent("2017", "chatId"), "23");
}

TEST_F(Chat, ALongNameIsCutAndALongTextIsShownWhole) {
  const std::string many(3000, 'x');
  openWith(formatted(R"({"newsId":1,"teamName":"%s","desc":"%s"})", many, many));
  EXPECT_LT(row(0).find("sender")->width(), 300);
  EXPECT_EQ(row(0).find("text")->shownText(), many);
  EXPECT_GT(row(0).height(), row(0).find("text")->height());
}

TEST_F(Chat, TheTeamsRoomSendsItsOwnRequests) {
  // Two entries share newsId 1, so three rows remain, with the later entry "d" in place of "a". A
  // name gets its server as a suffix: S7 for sid 7 alone, A7 with channel 101, and none without a
  // sid.
  answerWith("1740", R"({"list":[{"newsId":1,"teamName":"a","sid":7,"channel":101},{"newsId":2,"teamName":"b","sid":7},
                                {"newsId":3,"teamName":"c","uid":"1-100301"},{"newsId":1,"teamName":"d","sid":7,"channel":101}]})");
  openHome();
  user().setCorpsStatus(2);
  press("chat");
  EXPECT_TRUE(has("shijie") && has("gh")) << "the team's room has its own button, on the team's page";
  press("back");
  openTeams();
  EXPECT_FALSE(has("shijie"));
  ASSERT_EQ(rows().count(), 3);
  EXPECT_TRUE(has("b_S7") && has("c") && has("d_A7"));
  notifications::post("ShieldFriend", make<Box<std::string>>("1-100301"));
  EXPECT_EQ(rows().count(), 2);
  say("加油");
  EXPECT_EQ(row(-1).message().getDesc(), "加油");
  EXPECT_TRUE(has("cool-down"));
  net().forget();
  step(21);
  EXPECT_EQ(net().count("1742"), 2);
  EXPECT_EQ(net().count("1145"), 0);

  press("back");
  refuse("1740", 8349);
  openTeams();
  // This refusal is not shown as an error. It changes the stored corps status from 2 to 1 instead.
  EXPECT_EQ(user().getCorpsStatus(), 1);
  EXPECT_FALSE(shows("refused"));
}

TEST_F(Chat, TheTeamsRoomKeepsPollingIfItReloadsBeforeAFailedRequestIsRepeated) {
  openHome();
  net().troubleOnce("1143", TestNet::Trouble::NoConnection);
  openTeams();
  net().troubleOnce("1741", TestNet::Trouble::Lost);
  say("加油");
  step(20);
  EXPECT_EQ(net().count("1143"), 2);
  // The failed request of the world's chat is repeated although the team's room is open, but its
  // success must not start the world's polls.
  EXPECT_EQ(net().count("1145"), 0) << "the world's room isn't there";
}

TEST_F(Chat, EachKindOfTeamRoomHasItsOwnRequestsAndLook) {
  ChatCommands commands = kTeamChatCommands;
  // The extra parameters have to be sent together with the text, hence "5hello" below. This kind
  // shows horns, but sending takes none and does not disable the button.
  commands.parameters = [] { return Parameters{{"countryId", 5}}; };
  show(make<TeamChatRoom>(TeamChatKind{
      .commands = commands, .room = {.horns = true, .badges = ChatKind::Badges::Privileges}, .coolsDown = false}));
  step(0.5f);
  const std::string horns = text("horns");
  EXPECT_NE(horns, "x0");
  EXPECT_FALSE(shows(texts::friends("systemmsg")));
  answerWith("1741", "{}");
  say("hello");
  EXPECT_EQ(sent("1741", "countryId") + sent("1741", "desc"), "5hello");
  EXPECT_EQ(text("horns"), horns);
  EXPECT_FALSE(has("cool-down"));
}

// The channel receives lines faster than it shows them.
TEST_F(Chat, AnHourOfBusyChatDoesNotIncreaseTheUsedMemory) {
  answerWith("1145", formatted(R"({"worldNewsList":[%s],"clubNewsList":[%s]})", lines(1, 30), lines(1, 2)));
  show(make<ChatLayer>());
  int polls = 0;
  // Simulates minutes in frames of half a second, 120 to the minute. The recorded requests are
  // added up and then forgotten in every frame, since a growing record would itself look like a
  // leak.
  const auto after = [&](int minutes) {
    constexpr float kFrame = 0.5f;
    for (int frame = 0; frame < minutes * 120; ++frame) {
      wallClock::advance(kFrame);
      net().deliver();
      stage::step(kFrame);
      if (frame % 60 == 0) stage::draw();
      polls += net().count("1145");
      net().forget();
      forget();
    }
    return std::tuple{Node::alive(), timers::count(), static_cast<size_t>(mallinfo2().uordblks)};
  };
  // The first six minutes fill the rows, queues and caches. What the following hour adds to that
  // state is what counts, so the nodes must stay equal, while timers and bytes have a small
  // margin.
  const auto [nodes, ticking, bytes] = after(6);
  const auto [nodesLater, tickingLater, bytesLater] = after(60);
  // Proves that the chat was busy all the time: 66 minutes are 3960 seconds, so there was on
  // average a poll at least every 11.3 seconds.
  EXPECT_GT(polls, 350);
  EXPECT_EQ(nodesLater, nodes);
  EXPECT_LE(tickingLater, ticking + 2);
  EXPECT_LE(bytesLater, bytes + 100'000);
}

}  // namespace
