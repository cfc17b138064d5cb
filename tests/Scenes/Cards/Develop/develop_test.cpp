/*
 * Plays the two kinds of player development. Normal training is paid for first and then offers a
 * result that can be kept or given up, with one request for each step. Super training raises a
 * chosen attribute by a level in a single request. The tests interrupt these steps with refusals,
 * lost connections and double taps, and compare the card, the bag and the server afterwards. The
 * last one follows the beginner's lesson through the same screen.
 */
#include "Base/Texts.h"
#include "Scenes/Cards/Develop/NewDevelopLayer.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Cards/Develop/training_walk.h"
#include "tests/driver/holdings.h"

namespace {

constexpr int kDevelopEntry = 3;

class Develop : public TrainingWalk {
 protected:
  // Every item has a button of the same name, so it is looked up inside the item and not on the
  // whole screen.
  void select(int type) { tap(node<Widget>(formatted("item%d", type))->get("select")); }
};

TEST_F(Develop, AKeptTrainingResultStaysOnTheCard) {
  playWithStriker(Account::Manager, "club.bag[706] = 25; club.diamond = 100");
  openFromHub(kDevelopEntry);
  EXPECT_EQ(text("items"), "25");
  EXPECT_FALSE(canTap("develop 1"));
  press("bigCard");
  pick({kStriker});
  EXPECT_EQ(text("potential"), "164");
  // This choice trains ten times: 25 - 10 = 15 items and 100 - 30 = 70 diamonds are left.
  press("develop 4");
  EXPECT_EQ(net().last("1146")["type"].asString(), "2");
  EXPECT_EQ(net().last("1146")["num"].asString(), "10");
  EXPECT_EQ(text("items"), "15");
  EXPECT_EQ(text("diamonds"), "70");
  EXPECT_EQ(card().getQianli(), 164) << "nothing is kept yet";
  // Clears the events seen so far, so that the count below covers just the keeping of the result.
  forget();
  net().troubleOnce("1147", TestNet::Trouble::NoConnection);
  press("ok");  // the training is paid: its result can be kept once the network is back
  press("ok");
  EXPECT_EQ(posted("updatePlayer"), 1);
  EXPECT_LT(card().getQianli(), 164);
  EXPECT_EQ(text("potential"), std::to_string(card().getQianli()));

  // A copy, because the new login replaces the user's cards.
  const PlayerInstanceVo kept = card();
  playAs(Account::Manager);
  EXPECT_EQ(power::additionsOf(card()), power::additionsOf(kept)) << "the server has the same";
  EXPECT_EQ(card().getQianli(), kept.getQianli());
  // Computes the strength anew from the server's data, to compare it with what the client had
  // after keeping the result.
  user().calcPlayerZhanli(card(), true);
  EXPECT_EQ(card().getZhanLi(), kept.getZhanLi());
  expectSameAfterNewLogin(*this);
}

TEST_F(Develop, AKeptTrainingResultIsShownEvenIfTheResponseWasLost) {
  playWithStriker(Account::Manager, "club.bag[706] = 25; club.diamond = 100");
  openFromHub(kDevelopEntry);
  press("bigCard");
  pick({kStriker});
  press("develop 4");
  // The server has stored the result, but the client does not hear of it. Giving up afterwards
  // must still end with the stored values on the card.
  net().troubleOnce("1147", TestNet::Trouble::Lost);
  press("ok");
  press("give up");
  step(1);
  EXPECT_LT(card().getQianli(), 164);
  EXPECT_EQ(text("potential"), std::to_string(card().getQianli()));
}

TEST_F(Develop, ATrainingIsPaidForEvenIfItsResultIsGivenUp) {
  playWithStriker(Account::Manager, "club.bag[706] = 5");
  open(make<NewDevelopLayer>(kStriker));
  // Type 1 raises and type 2 lowers an attribute, so the sum is 3 - 5 = -2 and the entry of type 3
  // is not counted. The attribute numbers of the server differ from those of the bars: 7 appears
  // as bar 5, and 5 as bar 14.
  net().answer("1146", R"({"code":200,"data":{"diamond":7,"propNum":4,"attList":[{"type":1,"attType":7,"num":3},
      {"type":2,"attType":5,"num":5},{"type":3,"attType":1,"num":9}]}})");
  // Two different buttons are used while the first response is pending, and the second must not
  // pay for another training.
  net().hold();
  tap("develop 1");
  node<Control>("develop 2")->send(ControlEvent::TouchUpInside);
  net().release();
  step(1);
  EXPECT_EQ(net().count("1146"), 1);
  EXPECT_EQ(text("change 5"), "+3");
  EXPECT_EQ(text("after 5"), "(13)");
  EXPECT_EQ(text("change 14"), "-5");
  EXPECT_FALSE(has("change 7"));
  EXPECT_EQ(text("sum"), texts::popup("qianlijian", -2));
  press("give up");
  EXPECT_EQ(net().count("1147"), 0);
  EXPECT_EQ(card().getAddShemen(), 10);
  // The response carries what is left, not what was spent, and it is taken over even though the
  // result is given up.
  EXPECT_EQ(user().teamInfo.getDiamond(), 7);
  EXPECT_EQ(user().teamInfo.getQianliProp(), 4);

  press("develop 1");
  net().trouble("1147", TestNet::Trouble::Refused);
  press("ok");
  EXPECT_EQ(card().getAddShemen(), 10) << "a refusal keeps nothing";
  press("give up");
  // With this flag set, the press leads to a speech instead of a training, so the number of
  // requests stays at 2.
  PlayerUtil::getInstance()->setHelpTexun(1);
  press("develop 1");
  EXPECT_TRUE(says("tip6", "newhelp.xml"));
  EXPECT_EQ(net().count("1146"), 2);
}

TEST_F(Develop, SuperTrainingOpensAtLevel100) {
  user().teamInfo.setLevel(99);
  open(make<NewDevelopLayer>());
  press("cjtx");
  EXPECT_TRUE(says("super_train_tip"));
  EXPECT_FALSE(has("item1"));
  user().teamInfo.setLevel(100);
  // Opening the tab has to clear this hint.
  TipUtil::getInstance()->setSuperDevelopTip(1);
  press("cjtx");
  EXPECT_EQ(TipUtil::getInstance()->getSuperDevelopTip(), 0);
  // No player has been chosen yet, so selecting an attribute ends in a message.
  select(1);
  EXPECT_TRUE(says("honour_show_tip"));
}

TEST_F(Develop, SuperTrainingStartsWithTheSamePlayerAndRaisesHimOneLevel) {
  // The items cover exactly one step of the first attribute: 22 of 706 and 1 of 784. The third is
  // already at its limit.
  playWithStriker(Account::Veteran, "club.bag[706] = 22; club.bag[784] = 1; card.gatekeeper = 40");
  openFromHub(kDevelopEntry);
  press("bigCard");
  pick({kStriker});
  press("cjtx");
  select(3);
  EXPECT_TRUE(has("max"));
  EXPECT_FALSE(canTap("texun"));
  select(2);
  // Held and needed: the second attribute takes 6 of the 22 items and nothing else, so its single
  // number stands in the middle.
  EXPECT_EQ(text("num1"), "22/6");
  EXPECT_EQ(node("num1")->position().x, 0) << "the first levels take one item";
  select(1);
  EXPECT_EQ(text("num1"), "22/22");
  EXPECT_EQ(text("num2"), "1/1");
  forget();
  press("texun");
  step(2);
  EXPECT_EQ(net().last("2272")["type"].asString(), "1");
  EXPECT_EQ(card().getDAtkLevel(), 9);
  EXPECT_EQ(posted("updatePlayer"), 0) << "the player is not in the lineup";
  EXPECT_TRUE(shows("+1.1%"));
  // After the step nothing is held, and the next level costs 24.
  EXPECT_EQ(text("num1"), "0/24");
  press("texun");
  EXPECT_TRUE(says("not_enought_pro", "activity.xml"));
  // The shortage is noticed before sending, so no second request goes out.
  EXPECT_EQ(net().count("2272"), 1);
  press("qytx");
  EXPECT_EQ(text("items"), "0");
  expectSameAfterNewLogin(*this);
}

TEST_F(Develop, TheLessonOnDevelopmentCanBePlayedToItsEnd) {
  playAs(Account::Manager, "club.level = 12");
  user().setHelpStep(15);
  showHome();
  // The lesson points first at one button and then at another. Tapping both leads to the
  // development screen.
  for (int pointer = 0; pointer < 2; ++pointer) {
    ASSERT_TRUE(waitFor("here"));
    tapAt(NewbieHelper::middleOf(*node("here")));
    step(1);
  }
  EXPECT_TRUE(as<NewDevelopLayer>(top()));
  for (const char* speech : {"1502", "1503"}) {
    EXPECT_TRUE(says(speech, "helper.xml"));
    // A tap anywhere moves the speech on.
    tapAt({320, 200});
    step(0.5f);
  }
  EXPECT_EQ(user().getHelpStep(), 16);
  press("back");
  EXPECT_FALSE(has("here")) << "the lesson does not begin again in the hub";
}

}  // namespace
