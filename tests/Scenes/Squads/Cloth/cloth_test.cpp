/*
 * Tests the kit screens: choosing pieces, wearing a kit, making one and reading its bonus. SetUp()
 * opens them from the lineup screen, so the tests of the Cloth fixture start where the kits can be
 * tapped. They tap, let time pass with step(), and then compare the request, the shared user()
 * data and the shown texts. The last test uses the plain GameTest fixture and opens the screen
 * itself.
 */
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Squads/Cloth/ClothDebrisListLayer.h"
#include "Scenes/Squads/Cloth/ClothPropLayer.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/driver/game_test.h"

namespace {

class Cloth : public GameTest {
 protected:
  void SetUp() override {
    auto* home = show(make<Layer>());
    // The parent layer is set before the first sub-layer is pushed onto it.
    LayerController::getInstance()->setParentLayer(home);
    LayerController::getInstance()->pushSubLayer(makeScreen("NewLineupLayer"));
    step(0.5f);
    tap("kits");
    tap("xzqy");
    step(0.2f);
    tap("wdqyg");
    step(0.5f);
  }
};

TEST_F(Cloth, TickedKitPiecesStayTickedWhileAnotherScreenIsOpen) {
  // Stands in for the screen that opened the list: the list calls take() with the chosen item, and
  // picked keeps its id for the comparison. A picked of 0 means that nothing was chosen.
  struct Opener : Object {
    void take(Object* item) { picked = as<ConfigClothDebrisItem>(item)->getDebrisId(); }
    int picked = 0;
  } opener;
  const auto list = make<ClothDebrisListLayer>();
  list->onPick({&opener, &Opener::take});
  LayerController::getInstance()->pushSubLayer(list);
  step(0.5f);
  press("choose", 2);
  // Covers the list with an empty layer and uncovers it again. The ticked id is read only after
  // that, so it shows what survived.
  LayerController::getInstance()->pushSubLayer(make<Layer>());
  LayerController::getInstance()->popSubLayer();
  step(0.5f);
  const int ticked = list->getClothId();
  press("queding");
  EXPECT_GT(ticked, 0);
  EXPECT_EQ(opener.picked, ticked);
}

TEST_F(Cloth, ABonusListsTheKitsThatGiveIt) {
  constexpr int kBackLine = 4;
  LayerController::getInstance()->pushSubLayer(make<ClothPropLayer>(kBackLine));
  step(0.5f);
  EXPECT_TRUE(shows("深海战衣布料") && shows("磐石战衣"));
  EXPECT_FALSE(has("kitProp 3"));
  EXPECT_TRUE(node("kitProp 1")->find("locked")->isVisible());
  EXPECT_FALSE(node("kitProp 2")->find("locked")->isVisible());
}

TEST_F(Cloth, TheBonusOfAKitIsTheSameAfterANewLogin) {
  // Looks the entry up anew at each call, because the value after playAs() has to be the one from
  // the new login.
  const auto bonus = [] { return user().clothAddDic.at(99)->value; };
  const int before = bonus();
  tap("kit 6002");
  step(0.2f);
  tap("action");
  step(0.5f);
  const int held = bonus();
  // The kit must change the bonus at all, or the comparison after the login would pass without
  // showing anything.
  EXPECT_NE(held, before);
  playAs(Account::Manager);
  EXPECT_EQ(bonus(), held);
}

TEST_F(Cloth, TheRedDotForKitsKeepsTheServersValueWhileTheBagIsOutdated) {
  // With every count at 0 and the bag marked as outdated, the status 1 can only last if it is not
  // worked out from this bag.
  for (auto [place, kit] : user().clothBagDic) kit.setNum(0);
  user().setClothSyncFlag(1);
  TipUtil::getInstance()->setLevelStatus(1);
  tap("back");
  step(0.5f);
  EXPECT_EQ(TipUtil::getInstance()->getLevelStatus(), 1);
}

TEST_F(Cloth, ThePlayerPutsOnAnotherKit) {
  tap("kit 6002");
  step(0.2f);
  tap("action");
  step(0.5f);
  EXPECT_EQ(net().last("1609")["debrisId"].asString(), "6002");
  EXPECT_EQ(user().clothInfo.getDebrisId(), 6002);
  EXPECT_TRUE(shows("使用中"));
  back();
  step(0.2f);
  tap("back");
  step(0.2f);
  EXPECT_TRUE(shows("客场球衣"));
}

TEST_F(Cloth, TheKitRoomExplainsItsRules) {
  tap("back");
  step(0.2f);
  tap("rules");
  EXPECT_TRUE(shows("收集布料可以制作球衣"));
}

TEST_F(Cloth, EnoughPiecesCanBeMadeIntoAKit) {
  // This fixed answer makes the request succeed, whatever the test server holds for kit 6103.
  net().answer("1608", R"({"code":200,"data":{"num":20,"level":0}})");
  tap("kit 6103");
  step(0.2f);
  EXPECT_TRUE(shows("深海战衣布料"));
  tap("road");
  EXPECT_TRUE(shows("1."));
  tapAt({5, 5});
  tap("action");
  step(0.5f);
  EXPECT_EQ(net().last("1608")["debrisId"].asString(), "6103");
  tap("close");
  step(0.2f);
  EXPECT_TRUE(shows("深海战衣"));
  // Making a kit leaves the bag marked as outdated, with the same flag value 1 that the red dot
  // test sets by hand.
  EXPECT_EQ(user().getClothSyncFlag(), 1);
}

TEST_F(Cloth, ARefusedChangeLeavesTheOldKitOn) {
  // The server refuses the change, so the client may not put the new kit on in advance: 6001 has
  // to stay.
  net().trouble("1609", TestNet::Trouble::Refused);
  tap("kit 6002");
  step(0.2f);
  tap("action");
  step(0.5f);
  EXPECT_EQ(user().clothInfo.getDebrisId(), 6001);
}

TEST_F(GameTest, AKitShowsAChangeWhoseResponseWasLost) {
  showHome();
  openScreen("ClothLayer");
  press("wdqyg");
  press("kit 6002");
  // The first element is spelled out as a pair because the type of the list is deduced from it;
  // the second is converted to that type.
  for (const auto& [button, command] : {std::pair("action", "1609"), {"evolve", "1608"}}) {
    const std::vector<std::string> before = texts();
    // Only one response is lost. The page must still show a change, and opening it again must give
    // the same texts, so what it showed was no mere guess.
    net().troubleOnce(command, TestNet::Trouble::Lost);
    press(button);
    step(2);
    const std::vector<std::string> shown = texts();
    EXPECT_NE(shown, before) << button;
    press("back");
    press("kit 6002");
    EXPECT_EQ(shown, texts()) << "the page looks as it does when it is opened again";
  }
}

}  // namespace
