#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Records/TeamRecords.h"
#include "Scenes/Grounds/ClubSkill/ClubSkillPops.h"
#include "Scenes/Grounds/Stadium/StadiumTexts.h"
#include "Scenes/Matches/Story/LegendStoryLayer.h"
#include "engine/draw/armature.h"
#include "tests/Scenes/Grounds/TrainHub/rooms_fixture.h"
#include "tests/driver/night.h"

namespace {

class ClubSkills : public TrainingRoomTest {
 protected:
  void arrive(const std::string& prepare = "") {
    enterHub("club.clubSkills.introduced = true " + prepare);
    press("club_skills");
  }
};

TEST_F(ClubSkills, ARaisedSkillRaisesTheTeamsPower) {
  arrive();
  const auto power = [] {
    int sum = 0;
    for (auto [id, player] : user().playerDic) sum += isStarter(player) ? player.getZhanLi() : 0;
    return sum;
  };
  const int before = power();
  press("skill3");
  EXPECT_TRUE(shows("2.0%"));
  EXPECT_EQ(text("num1"), "x50");
  net().hold();
  tap("upgradeBtn");
  node<Widget>("upgradeBtn")->sendTouch(TouchEvent::Ended);
  net().release();
  step(0.5f);
  EXPECT_EQ(net().count("1583"), 1);
  EXPECT_TRUE(has("max"));
  EXPECT_FALSE(has("num1"));
  press("close");
  press("skill5");
  for (int level = 1; level <= 3; ++level) press("upgradeBtn");
  press("close");
  EXPECT_EQ(text("skill level"), "17");
  EXPECT_EQ(node<ImageView>("line_8_5")->pictureName(), "cs_line1.png");
  EXPECT_EQ(team().getCoin(), onTheServer("club.coin"));
  const ClubSkillAddVo& passing = *user().clubSkillAddDic.at(7);
  EXPECT_EQ(std::tuple(passing.getAddValue1(), passing.getAddValue2(), passing.getAddClubValue()),
            std::tuple(25, 10, 12));
  EXPECT_GT(power(), before);
}

TEST_F(ClubSkills, ARaisedSkillIsShownEvenIfItsResponseWasLost) {
  arrive();
  press("skill5");
  net().troubleOnce("1583", TestNet::Trouble::Lost);
  press("upgradeBtn");
  step(3);
  EXPECT_FALSE(has("upgradeBtn"));
  EXPECT_EQ(text("skill level"), "14");
}

TEST_F(ClubSkills, MissingSignaturesLeadToTheLegendStory) {
  arrive("club.clubSkills.signatures = 49");
  press("skill3");
  EXPECT_EQ(node("num1")->color(), colors::red);
  press("upgradeBtn");
  EXPECT_EQ(text("message"), texts::stadium("signlack"));
  press("ok");
  EXPECT_TRUE(as<LegendStoryLayer>(LayerController::getInstance()->getCurLayer()));
}

TEST_F(ClubSkills, ALimitBreakCanBeBoughtForUpToAWeek) {
  arrive();
  press("jixian");
  EXPECT_FALSE(canTap("minusBtn"));
  for (int day = 2; day <= 7; ++day) tap("addBtn");
  EXPECT_FALSE(canTap("addBtn"));
  EXPECT_EQ(text("price"), "140");
  press("okBtn");
  EXPECT_EQ(text("props"), texts::stadium("legendsign", 40));
  EXPECT_TRUE(has("countdown"));
  EXPECT_FALSE(canTap("jixian"));

  SchedulerUtil::getInstance()->serverTime += 86400 + 600;  // more than a day in the background
  step(10);
  press("jixian");
  EXPECT_FALSE(canTap("addBtn"));
  press("cancelBtn");
  SchedulerUtil::getInstance()->serverTime += 6 * 86400;
  step(1.5f);
  EXPECT_FALSE(has("countdown"));

  for (const auto& [left, days] : {std::pair{0, 7}, {1, 6}, {86401, 5}, {518400, 1}, {518401, 0}})
    EXPECT_EQ(ClubSkillBreakPop::daysThatFit(left), days) << left;
}

TEST_F(ClubSkills, TheSkillsShineAsLongAsTheLimitBreak) {
  arrive("club.clubSkills.breakEnds = now() + 60");
  const auto shines = [this] { return as<Armature>(node("skill3")->child(9999)) != nullptr; };
  EXPECT_TRUE(shines());
  leapTo(*this, "2026-03-04 10:02:00");
  step(4);
  EXPECT_FALSE(shines());
}

TEST_F(ClubSkills, ANewPlayerSeesTheIntroductionAndWhenTheLimitBreakOpens) {
  arrive("club.clubSkills.levels = {} club.clubSkills.introduced = false");
  step(2);
  EXPECT_TRUE(shows(texts::helper("e401")));
  node<Control>("jixian")->send(ControlEvent::TouchUpInside);
  EXPECT_TRUE(shows(texts::stadium("opencondition", 10)));
}

}  // namespace
