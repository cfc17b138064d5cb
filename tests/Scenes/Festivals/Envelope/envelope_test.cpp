// Red envelopes: they are sent from the activities' panels, and opened in the chat.
#include "Control/Doors.h"
#include "Model/Festivals/Envelope/ActivityRedEnvelopModel.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Team/UserData.h"
#include "engine/base/clock.h"
#include "tests/driver/game_test.h"
#include "tests/driver/hasty.h"
#include "tests/driver/holdings.h"

namespace {

// Puts panels on an empty layer or opens envelopes from the chat, and leaves the amounts to the
// server of the test.
class Envelopes : public GameTest {
 protected:
  void openPanel(const char* door, int id) {
    show(make<Layer>())->add(makeScreen(door, id));
    step(0.5f);
  }
  // Opens an envelope of this type, which is the last message of the world chat.
  void openFromChat(int type) {
    // The answer holds a single message, so the "red envelope" pressed below can only be this one.
    answerWith("1143", R"({"worldNewsList":[{"newsId":12,"uid":"1-2","teamName":"a","desc":"b","type":)" +
                           std::to_string(type) + "}]}");
    showHome();
    press("chat");
    press("red envelope");
    step(0.5f);
  }
  // The field keeps its old amount, so it is emptied before typing; otherwise the digits would be
  // added to it. The amount counts once the keyboard is confirmed.
  void edit(const char* button, const std::string& amount) {
    press(button);
    keyboard::openFor()->setText("");
    keyboard::type(amount);
    keyboard::confirm();
    step(0.1f);
  }
  static long long diamonds() { return user().teamInfo.getDiamond(); }
};

TEST_F(Envelopes, AnEnvelopeOfDiamondsIsSentAndTheTabsSwitchTheRankings) {
  openPanel("ActivityRedEnvelope", 5270);
  press("send 1");
  EXPECT_EQ(sent("1759", "type"), "1");
  // One request from opening the panel and one after sending. Changing the tab below adds none, so
  // both rankings come from the same answer.
  EXPECT_EQ(net().count("1758"), 2);
  EXPECT_EQ(text("left"), "2");
  EXPECT_EQ(text("total"), "500");
  press("tab 2");
  EXPECT_TRUE(shows("我已获得"));
  EXPECT_EQ(net().count("1758"), 2);
  expectSameAfterNewLogin(*this);
}

TEST_F(Envelopes, TheChatShowsTheClubsOwnEnvelope) {
  openPanel("ActivityRedEnvelope", 5270);
  press("send 0");
  showHome();
  press("chat");
  press("red envelope", 3);  // the third envelope in the chat, after two of other clubs
  EXPECT_TRUE(shows(user().teamInfo.getTeamName() + " 的世界红包"));
}

TEST_F(Envelopes, AnOpenedEnvelopeNamesTheClubThatSentIt) {
  const Json::Value lines = onServer("ask(1143).worldNewsList");
  int envelopes = 0;
  for (const Json::Value& line : lines) {
    const bool hasPhrase = line["type"] == 50000;
    // Two kinds are envelopes: type 2, and 50000 with a phrase. They are opened by different
    // commands, which also name the sender in different fields.
    if (line["type"] != 2 && !hasPhrase) continue;
    ++envelopes;
    const std::string opened =
        formatted(hasPhrase ? "ask(2017, {chatId = %d}).teamName" : "ask(1760, {chatId = %d}).usedTeamName",
                  line["newsId"].asInt());
    EXPECT_EQ(onServer(opened), line["teamName"]);
  }
  // Without this the test would pass if the chat held no envelopes at all.
  EXPECT_GE(envelopes, 2);
}

TEST_F(Envelopes, NobodyOpensAnEnvelopeBeforeItIsSent) {
  // Each entry has the command that sends, the one that opens, and the field with the time at
  // which a taker opened it.
  for (const auto& [send, open, time] :
       {std::tuple("1759, {type = 0}", 1760, "gainTime"),
        {"2016, {type = 1, awardDiamond = 100, passwordId = 1}", 2017, "updateTime"}}) {
    onServer(formatted("ask(%s)", send));
    // The last entry of the Lua list is the envelope just sent.
    const Json::Value sent = onServer("club.chat.sent[#club.chat.sent].message");
    const Json::Value takers = onServer(formatted("ask(%d, {chatId = %d}).awardList", open, sent["newsId"].asInt()));
    EXPECT_GT(takers.size(), 0u);
    // The times are compared as text, which is right only for a fixed width with the largest unit
    // first.
    for (const Json::Value& taker : takers) EXPECT_GE(taker[time].asString(), sent["time"].asString()) << open;
    // Asking again later must give the same takers at the same times, not a list made anew from
    // the current clock.
    wallClock::advance(90);
    EXPECT_EQ(onServer(formatted("ask(%d, {chatId = %d}).awardList", open, sent["newsId"].asInt())), takers)
        << "the times stay";
  }
}

TEST_F(Envelopes, AnEnvelopeInTheChatGivesItsDiamondsOnce) {
  const long long before = diamonds();
  openFromChat(2);
  press("claim");
  EXPECT_EQ(diamonds(), before + 38);
  EXPECT_TRUE(shows("你获得了 38 钻石"));
  press("close");
  press("red envelope");
  // Opened a second time, the envelope shows its result and no button, so the diamonds cannot be
  // added twice.
  EXPECT_FALSE(has("claim"));
  EXPECT_EQ(diamonds(), before + 38);
  expectSameAfterNewLogin(*this);
}

TEST_F(Envelopes, AnEnvelopeOfAnotherClubPaysOnceADayHoweverOftenTheChatIsOpened) {
  const long long before = diamonds();
  // Goes through the home screen each time, so the chat is opened anew and not merely continued.
  const auto openEnvelope = [this] {
    showHome();
    press("chat");
    press("red envelope");
    step(0.5f);
  };
  openEnvelope();
  press("claim");
  openEnvelope();
  EXPECT_TRUE(shows("你获得了 38 钻石"));
  EXPECT_FALSE(has("claim"));
  EXPECT_EQ(diamonds(), before + 38);

  const auto inChat = [this] {
    // Collects the ids of the envelopes. Ordinary messages may have no type, which counts as 0,
    // and the nil leaves them out.
    return onServer(
        "list(ask(1143).worldNewsList, function(one) return (one.type or 0) > 1 and one.newsId or nil end)");
  };
  const Json::Value today = inChat();
  EXPECT_EQ(today.size(), 2u);
  // Forty requests for newer messages, as an open chat makes them, must bring no further envelope.
  EXPECT_EQ(onServer("(function() local sent = 0 for _ = 1, 40 do for _, one in ipairs(ask(1145).worldNewsList) do "
                     "if (one.type or 0) > 1 then sent = sent + 1 end end end return sent end)()"),
            0)
      << "while the chat stays open";
  EXPECT_EQ(inChat(), today);
  setTime("2026-03-05 09:00:00");
  const Json::Value tomorrow = inChat();
  ASSERT_EQ(tomorrow.size(), 2u);
  // The ids go on rising: the first envelope of the new day is above the last of the day before,
  // so they are new ones and not the old ones again.
  EXPECT_GT(tomorrow[0].asInt(), today[1].asInt());
}

TEST_F(Envelopes, ThePhraseOfAnEnvelopeCanBeTypedOrCopied) {
  const long long before = diamonds();
  openFromChat(50000);
  press("btn_lingqu");
  // Without a phrase no request is made.
  EXPECT_EQ(net().count("2018"), 0);
  // Sixteen signs are typed and fifteen are sent. The limit counts signs and not bytes, of which
  // each of these takes three in UTF-8.
  type("phrase", "一二三四五六七八九十一二三四五六");
  press("btn_lingqu");
  EXPECT_EQ(sent("2018", "passwordDesc"), "一二三四五六七八九十一二三四五") << "fifteen signs";
  // A wrong phrase is sent but pays nothing.
  EXPECT_EQ(diamonds(), before);
  press("btn_copy");
  press("btn_lingqu");
  EXPECT_EQ(sent("2018", "passwordDesc"), "进球进球再进球");
  EXPECT_EQ(diamonds(), before + 38);
  EXPECT_TRUE(shows("你获得了 38 钻石"));
  expectSameAfterNewLogin(*this);
}

TEST_F(Envelopes, AnEnvelopeWithAPhraseAcceptsOnlyAmountsInItsRange) {
  openPanel("LegRedEnvLayer", 5297);
  // The number of people goes from 5 to 30, the diamonds from 500 to 2600, both ends included. The
  // amounts outside come first, while the fields show their initial 10 and 500, so a refused one
  // is seen to leave them as they were. The last accepted amounts, 5 and 2600, are those sent
  // below.
  for (const auto& [button, label, typed, shown] : {std::tuple{"btn_tz_1", "lab_people", "4", "10"},
                                                    {"btn_tz_1", "lab_people", "31", "10"},
                                                    {"btn_tz_1", "lab_people", "30", "30"},
                                                    {"btn_tz_1", "lab_people", "5", "5"},
                                                    {"btn_tz_2", "lab_nun", "499", "500"},
                                                    {"btn_tz_2", "lab_nun", "2601", "500"},
                                                    {"btn_tz_2", "lab_nun", "2600", "2600"}}) {
    edit(button, typed);
    EXPECT_EQ(text(label), shown) << typed;
  }
  press("btn_select3");
  press("btn_kouling");
  // Read before sending, because the panel changes to another phrase afterwards. The request
  // carries only its number, from which the text is looked up again.
  const std::string phrase = text("lab_kouling");
  press("fafang");
  const Json::Value data = net().last("2016");
  EXPECT_EQ(data["type"].asString() + " " + data["awardNum"].asString() + " " + data["awardDiamond"].asString(),
            "3 5 2600");
  EXPECT_EQ(phrase, texts::activity("lre_kouling_" + data["passwordId"].asString()));
  EXPECT_NE(text("lab_kouling"), phrase);
  step(2);
  press("btn_shouqi");
  press("fafang");
  EXPECT_EQ(net().count("2016"), 1) << "the purse is empty";
  expectSameAfterNewLogin(*this);
}

TEST_F(Envelopes, AHastySecondTapSendsNoSecondEnvelope) {
  openPanel("LegRedEnvLayer", 5297);
  tapHastily(*this, "fafang");
  EXPECT_EQ(net().count("2016"), 1);
  // A deliberate press after the hasty taps sends again, so the button is blocked for a while and
  // not for good.
  press("fafang");
  EXPECT_EQ(net().count("2016"), 2);
}

}  // namespace
