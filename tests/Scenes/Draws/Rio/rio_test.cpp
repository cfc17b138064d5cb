/*
 * Plays a card game and a task page, both opened from the activity hub, then the two shops for
 * their scores and the model behind the ranking. enter() logs in with a prepared server state and
 * opens a page. The tests then press buttons and compare the client's balance from diamonds() with
 * the server's club values and with the fields of the requests. The model is tested without a
 * page, on a prepared response.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Draws/Rio/RioModel.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Draws/Shared/DealtCard.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/driver/game_test.h"
#include "tests/driver/holdings.h"

namespace {

constexpr int kPoker = 1077, kSport = 1050;

struct Rio : GameTest {
  // The server code in prepare goes in with the login, before the page opens and loads its state.
  // Each call logs in again, so a loop can use it for independent cases.
  void enter(const char* hub, int icon, const std::string& prepare = "") {
    playAs(Account::Manager, prepare);
    user().setHelpStep(100);
    showHome();
    openScreen(hub, icon);
    step(1);
  }
  static long long diamonds() { return user().teamInfo.getDiamond(); }
};

TEST_F(Rio, AHandOfSportsCardsWinsMedals) {
  enter("ActivityLayer", kPoker, "club.rio.starts = 0");
  const long long before = diamonds();
  press("deal one");
  // The stake of 20 is taken when the cards are dealt, not when the hand is completed.
  EXPECT_EQ(diamonds(), before - 20);
  EXPECT_EQ(sent("1470", "matchType"), "1");
  press("card 5");
  press("exchange");
  EXPECT_EQ(sent("1471", "matchType"), "5");
  // Read after the exchange, so the 20 points below come from completing the hand alone.
  const int score = onServer("club.rioScore").asInt();
  press("complete");
  ASSERT_TRUE(waitFor("ok"));
  press("ok");
  EXPECT_EQ(onServer("club.rioScore").asInt(), score + 20);
  EXPECT_EQ(text("score"), "x" + std::to_string(score + 20));
  expectSameAfterNewLogin(*this);
}

TEST_F(Rio, TheFinalResultShowsClubNamesWithoutMarkUp) {
  // The name holds characters that mark-up would swallow; they must appear on the screen as typed.
  enter("ActivityLayer", kPoker, "club.rio.over = true club.teamName = '<b>A&B'");
  EXPECT_TRUE(shows("<b>A&B"));
  EXPECT_FALSE(has("deal one"));
  press("rio_rank");
  press("medals");
  press("rankings");
  press("ranking 2");
  EXPECT_EQ(sent("1474", "type"), "2");
  EXPECT_TRUE(shows(texts::activity("myrank2", 20)));
  press("close");
  // The second dialog lies over the rankings, so the first close uncovers them and the second one
  // ends them.
  EXPECT_TRUE(has("ranking 1"));
  press("close");
  EXPECT_FALSE(has("ranking 1"));
}

TEST_F(Rio, TasksAreClaimedOrOpenTheirScreens) {
  enter("ActivityLayer", kSport);
  const long long before = diamonds();
  // A refused claim must leave both the diamonds and the button as they were, since the same
  // button is pressed again below.
  net().trouble("1466", TestNet::Trouble::Refused);
  press("take 1");
  EXPECT_EQ(diamonds(), before);
  net().trouble("1466", TestNet::Trouble::None);
  press("take 1");
  ASSERT_TRUE(waitFor("ok"));
  press("ok");
  EXPECT_EQ(diamonds(), before + 30);
  EXPECT_FALSE(has("take 1"));
  EXPECT_EQ(TipUtil::getInstance()->getActivityOlypics(), 2);
  press("take 2");
  ASSERT_TRUE(waitFor("ok"));
  press("ok");
  EXPECT_EQ(TipUtil::getInstance()->getActivityOlypics(), 1);
  press("jump 7");
  EXPECT_FALSE(has("jump 7"));
  expectSameAfterNewLogin(*this);
}

TEST_F(Rio, EachScoreIsSpentInItsOwnShop) {
  const struct {
    int tab;
    const char *mall, *purse, *button, *coin;
  } cases[] = {{1007, "13", "club.flipScore", "buy 113001", "flip_icon13.png"},
               {1008, "11", "club.rioScore", "buy 111001", "rio_img2.png"}};
  for (const auto& [tab, mall, purse, button, coin] : cases) {
    enter("NewStoreLayer", tab);
    EXPECT_EQ(sent("1569", "mallType"), mall);
    // Looks at the coin labels beside the buy button: the last child of each is its picture, which
    // must be the coin of this shop.
    for (const Ref<Node>& part : node(button)->parent()->children())
      if (as<LabelCoin>(part.get())) EXPECT_EQ(as<Sprite>(part->children().back().get())->picture()->name(), coin);
    const int before = onServer(purse).asInt();
    press(button);
    tap("btn_add");
    press("btn_duihuan");
    EXPECT_EQ(onServer(purse).asInt(), before - 80);
    // The balance label may hold more than the number, so the number is searched for within it.
    EXPECT_NE(text("balance").find(std::to_string(before - 80)), std::string::npos);
    expectSameAfterNewLogin(*this);
  }
}

TEST_F(Rio, ARankedClubIsShownWithItsServer) {
  // Channel 101 gives the server prefix A and channel 5 gives S, so sid 3 becomes "_A3" or "_S3".
  // Without a sid the name stays bare, and an empty name gets no suffix even with one.
  answerWith(1473, R"({"rankList":[{"type":1,"sid":3,"channel":101,"teamName":"Lions"},{"type":2,"sid":3,"channel":5,
      "teamName":"Bears"},{"type":3,"teamName":"Wolves"},{"type":4,"sid":3,"teamName":""}]})");
  const auto model = make<RioModel>();
  model->rankListInfo(1, {});
  step(0.2f);
  const char* names[] = {"Lions_A3", "Bears_S3", "Wolves", ""};
  for (int type = 1; type <= 4; ++type) EXPECT_EQ(model->rankDic.at(type)->getTeamName(), names[type - 1]);
}

TEST_F(Rio, AClaimWhoseResponseHasNoTasksKeepsTheShownOnes) {
  enter("ActivityLayer", kSport);
  // Set after the page has loaded its tasks, so that the claim alone gets a response without any.
  answerWith(1466, R"({"awardList":[{"type":3,"id":714,"num":30}]})");
  press("take 1");
  ASSERT_TRUE(waitFor("ok"));
  press("ok");
  EXPECT_TRUE(has("take 2"));
}

}  // namespace
