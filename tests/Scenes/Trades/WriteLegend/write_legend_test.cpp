/*
 * Plays through a panel of card draws the way a manager would, against a sample server whose club
 * is prepared at login. A test enters the panel, presses buttons by name and compares the requests
 * sent, the club on the server and what the screen shows. Canned answers and network troubles have
 * to be set before the press that they are meant for.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Pages/IconHub.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/driver/game_test.h"
#include "tests/driver/holdings.h"

namespace {

struct WriteLegend : GameTest {
  void enter(const std::string& prepare = "") {
    playAs(Account::Manager, prepare);
    user().setHelpStep(100);
    showHome();
    openScreen("WriteLegendLayer");
    step(1);
  }
  static long long diamonds() { return user().teamInfo.getDiamond(); }
};

TEST_F(WriteLegend, DrawsRaiseTheLevelAndNewLevelsUnlockAwards) {
  enter("club.legend.experience, club.bag[1125] = 780, 105");
  press("claim 1");
  press("ok");
  EXPECT_EQ(TipUtil::getInstance()->getWriteLegendStatus(), 0);
  press("writeLegend_goto");
  press("card 5");
  EXPECT_EQ(sent("2153", "drawType"), "1");
  // One draw costs 10 souls: 105 - 10 = 95.
  EXPECT_EQ(onServer("club.bag[1125]").asInt(), 95);
  step(1);
  EXPECT_FALSE(has("card 5")) << "the card is already turned up";
  press("ok");
  step(1);
  EXPECT_TRUE(canTap("card 5"));
  EXPECT_EQ(TipUtil::getInstance()->getWriteLegendStatus(), 1);
  press("exchangeTenBtn");
  step(1);
  press("ok");
  step(1);
  press("exchangeOneBtn");
  // The ten draws took 90 of the 95 souls. The 5 that are left don't pay for a single draw, so no
  // third 2153 is sent.
  EXPECT_TRUE(shows(texts::activitytwo("writeLegend_buzu")));
  EXPECT_EQ(net().count("2153"), 2);

  const long long before = diamonds();
  press("buy souls");
  type("typed number", "3");
  press("ok");
  // Three souls at 10 diamonds each. Together with the 5 left over they make the 8 below.
  EXPECT_EQ(diamonds(), before - 30);
  EXPECT_EQ(text("souls"), "8");
  press("writeLegend_xuxie");
  press("getBtn");
  EXPECT_EQ(sent("2154", "type"), "2");
  press("ok");
  EXPECT_EQ(TipUtil::getInstance()->getWriteLegendStatus(), 0);
  expectSameAfterNewLogin(*this);
}

TEST_F(WriteLegend, TheCareerBringsTheExperienceThatItsButtonPromises) {
  enter();
  const int before = onServer("club.legend.experience").asInt();
  // Asked straight on the server, so no screen takes part in the comparison.
  onServer("ask(1073, {categoryId = 501, matchId = 10021, type = 1})");
  EXPECT_GT(onServer("club.legend.experience").asInt(), before);
}

TEST_F(WriteLegend, ADrawThatWasLeftBlocksNoTouchesAndIsShownLater) {
  enter();
  press("writeLegend_goto");
  answerWith(2153, R"({"legendSoul":5,"propList":[{"type":3,"id":714,"num":7}]})");
  const long long before = diamonds();
  press("card 2");
  Node* panel = node("exchangeOneBtn");
  while (!as<HubPage>(panel)) panel = panel->parent();
  // Holds the page while it is out of the tree, so that the same page with its unfinished draw can
  // be put back.
  const Ref<Node> kept(panel);
  Node* hub = panel->parent();
  panel->remove();
  step(2);
  EXPECT_TRUE(canTap("activityicon 1004"));
  hub->add(kept);
  step(1);
  press("ok");
  step(1);
  // The 7 goods of the canned answer are paid out as diamonds.
  EXPECT_EQ(diamonds(), before + 7);
  EXPECT_TRUE(canTap("card 2"));
}

TEST_F(WriteLegend, ManyReceivedGoodsAreShownInGroupsOfTen) {
  enter();
  std::string goods;
  for (int i = 0; i < 23; ++i) goods += std::string(i ? "," : "") + R"({"type":3,"id":714,"num":1})";
  answerWith(2154, R"({"lvAwardList":[)" + goods + "]}");
  press("getBtn");
  // 23 goods make three pop-ups, of 10, 10 and 3.
  for (int pop = 0; pop < 3; ++pop) press("ok");
  EXPECT_FALSE(has("ok"));
}

TEST_F(WriteLegend, ThePanelReloadsItsStateAfterALostResponse) {
  enter("club.bag[1125] = 100");
  press("writeLegend_goto");
  net().troubleOnce("2153", TestNet::Trouble::Lost);
  press("exchangeTenBtn");
  step(10);
  // The server did carry out the draw, 100 - 90 = 10, and only the response was lost.
  EXPECT_EQ(text("souls"), "10");
}

TEST_F(WriteLegend, ADrawWhoseResponseHasNoSoulsKeepsTheirNumber) {
  enter("club.bag[1125] = 100");
  press("writeLegend_goto");
  answerWith(2153, R"({"propList":[]})");
  press("card 2");
  step(2);
  // A missing legendSoul must not be read as 0.
  EXPECT_EQ(text("souls"), "100");
}

TEST_F(WriteLegend, ADrawIsSentOnlyOnceItsPriceIsLoaded) {
  net().trouble("2152", TestNet::Trouble::Refused);
  enter();
  step(15);
  press("writeLegend_goto");
  net().trouble("2152", TestNet::Trouble::None);
  press("exchangeOneBtn");
  // With 2152 refused there was no price yet, so this press sends no draw; the next one does.
  EXPECT_EQ(net().count("2153"), 0);
  press("exchangeOneBtn");
  EXPECT_EQ(net().count("2153"), 1);
}

}  // namespace
