#include "Control/LayerController.h"
#include "Scenes/Grounds/Cheerleaders/Cheerleader.h"
#include "Scenes/Grounds/Cheerleaders/CheerleadersLayer.h"
#include "Util/Team/UserData.h"
#include "engine/draw/armature.h"
#include "tests/driver/game_test.h"

namespace {

class Cheerleaders : public GameTest {
 protected:
  void open(int number, int grade) {
    Cheerleader(number).setGrade(grade);
    LayerController::getInstance()->setParentLayer(show(make<Layer>()));
    LayerController::getInstance()->pushSubLayer(make<CheerleadersLayer>());
    step(0.3f);
    tap("touch", number);
    step(0.3f);
  }
  void answerGrade(int grade) {
    net().answer("2299", formatted(R"({"code":200,"data":{"grade":%d,"prop":{"id":1559,"num":7}}})", grade));
  }
};

TEST_F(Cheerleaders, ANewClubFindsThemWhereItCheers) {
  playAs(Account::Newcomer, "club.level, club.step, club.legendStep = 120, 100, 100");
  showHome();
  press("lineup001");
  press("zw");
  press("lld");
  EXPECT_TRUE(shows("啦啦队"));
  EXPECT_TRUE(has("touch"));
}

TEST_F(Cheerleaders, AnInvitedCheerleaderRaisesThePowerAndBringsAPhoto) {
  open(1, 0);
  EXPECT_FALSE(has("btn_levelup"));
  answerGrade(1);
  user().caleCheerleadingAddZhanli();
  const LineValues bonus = user().cheerleadingAdd;
  tap("btn_unlock");
  step(2);
  EXPECT_EQ(net().last("2299")["pos"].asString(), "2");
  EXPECT_EQ(Cheerleader(1).grade(), 1);
  EXPECT_GT(user().cheerleadingAdd, bonus) << "the line-up has it at once";
  EXPECT_TRUE(shows("Lv.2"));
  EXPECT_EQ(Cheerleader(1).newPhotos(), 1);

  tap("btn_show");
  step(0.3f);
  tap("photo2");  // for grade 20
  step(0.3f);
  EXPECT_EQ(net().count("2300"), 0);
  tap("back");
  step(0.3f);
  EXPECT_EQ(Cheerleader(1).newPhotos(), 0);
}

TEST_F(Cheerleaders, GradeTwentyBringsAnotherOutfit) {
  open(1, 19);
  answerGrade(20);
  tap("btn_levelup");
  step(0.5f);
  EXPECT_FALSE(canTap("btn_levelup"));  // while it is celebrated
  step(3);
  EXPECT_TRUE(canTap("btn_levelup"));
  EXPECT_EQ(Cheerleader(1).newPhotos(), 1 << 1);
}

TEST_F(Cheerleaders, ANewGradeCostsWhatItsButtonSays) {
  constexpr const char* kItems = "club.bag[1559] or 0";
  onServer("club.cheerleaders.grades[2] = 19 gain{[1559] = 50}");
  open(1, 19);
  const int before = onServer(kItems).asInt(), price = toInt(text("lab_cost"));
  ASSERT_GT(price, 0);
  tap("btn_levelup");
  step(2);
  EXPECT_EQ(Cheerleader(1).grade(), 20);
  EXPECT_EQ(onServer(kItems).asInt(), before - price);
}

TEST_F(Cheerleaders, WithoutItemsNoUpgradeIsSent) {
  net().answer("1186", R"({"code":200,"data":{"list":[{"id":1559,"num":1}]}})");
  open(1, 30);
  tap("btn_levelup");
  step(0.2f);
  EXPECT_TRUE(shows("道具不足"));
  EXPECT_EQ(net().count("2299"), 0);
}

TEST_F(Cheerleaders, ACheerleaderAtTheHighestGradeCannotBeRaised) {
  open(1, 100);
  EXPECT_FALSE(has("btn_levelup"));
  EXPECT_FALSE(canTap("btn_unlock"));
  EXPECT_TRUE(shows("已满级"));
}

TEST_F(Cheerleaders, TheChosenPhotoIsSentAndKept) {
  open(1, 45);
  tap("btn_show");
  step(0.3f);
  tap("photo3");
  step(0.3f);
  EXPECT_EQ(net().last("2300")["img"].asString(), "3");
  EXPECT_EQ(Cheerleader(1).picture(), 3);
}

TEST_F(Cheerleaders, TheFirstPhotoCanBeChosenBeforeAnyOther) {
  open(1, 45);
  const std::string shown = Cheerleader(1).photo(Cheerleader(1).picture());
  tap("btn_show");
  step(0.3f);
  EXPECT_EQ(node("girl")->find<ImageView>("img")->pictureName(), shown) << "as in the hall";
  tap("photo1");
  step(0.3f);
  EXPECT_EQ(Cheerleader(1).picture(), 1);
  tap("photo1");
  step(0.3f);
  EXPECT_EQ(net().count("2300"), 1);
}

}  // namespace
