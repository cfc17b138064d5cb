/*
 * Tests the way of an injured player through the infirmary: he is given a bed, medical packs are
 * planned, request 1914 treats him and request 1915 discharges him. injure() builds script text
 * that wounds a starter, and enter() hands it to arrive() before it opens the screen. The tests
 * compare what the screen shows with the client's player data and the server's. The planning of
 * packs and the text for recovery times are checked by tables, without any presses.
 */
#include <set>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Model/Cards/Card/PlayerConditions.h"
#include "Scenes/Cards/CardInfo/CardDoors.h"
#include "Scenes/Grounds/Infirmary/CurePlan.h"
#include "Scenes/Grounds/Infirmary/InfirmaryPlayerListLayer.h"
#include "Scenes/Grounds/Infirmary/Injuries.h"
#include "Scenes/Leagues/League/MatchLiansaiLineup.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Grounds/Stadium/grounds_fixture.h"
#include "tests/driver/holdings.h"
#include "tests/driver/night.h"

namespace {

// In the sample club, the starter in position 4 is injured for five hours.
class Infirmary : public GroundsTest {
 protected:
  // Ten minutes are taken off, so 5 hours really means 4:50, which the game has to round up to 5.
  // The trailing space lets several calls be joined into one script.
  static std::string injure(int position, int hours) {
    return formatted("merge(find(club.cards, {position = %d}), {wound = 2, injuryTime = now() + %d * HOUR - 600}) ",
                     position, hours);
  }
  void enter(const std::string& prepare = "") {
    arrive(prepare);
    visit("infirmary");
    press("jinru");
  }
  static PlayerInstanceVo& starter(int position) { return *user().playerBattleDic.at(position); }
  Widget* ofBed(int bed, const char* name) { return node<Widget>(formatted("img_bed%d", bed))->get(name); }
  void tapBed(int bed) {
    tap(ofBed(bed, "btn_jiuzhen"));
    step(0.5f);
  }
  static Layer* screen() { return LayerController::getInstance()->getCurLayer(); }
};

TEST_F(Infirmary, AnInjuredStarterIsCuredAndDischargedAndTheWoundIsGone) {
  enter(injure(4, 5) + "club.bag[736] = 2");
  const int rating = starter(4).getZonghe();
  ASSERT_TRUE(user().getTeamWound());
  EXPECT_TRUE(ofBed(2, "lab_tip")->isShown());
  // The presses come in the wrong order on purpose: a pack without a patient and a treatment
  // without a pack each bring only a hint.
  press("btn_add");
  EXPECT_TRUE(shows(texts::infirmary("infi_select_player")));
  tapBed(1);
  press("btn_zhiliao");
  EXPECT_TRUE(shows(texts::infirmary("infi_select_time")));
  press("btn_add");
  press("btn_zhiliao");
  EXPECT_EQ(number(net().last("1914"), "playerId"), starter(4).getId());
  EXPECT_EQ(number(net().last("1914"), "treatHour"), 5);
  // One of the two packs of item 736 is used, and it covers the whole wound of five hours.
  EXPECT_EQ(text("held senior"), "1");
  EXPECT_EQ(text("lab_time"), texts::infirmary("infi_recovered"));
  EXPECT_FALSE(has("patient"));
  EXPECT_EQ(TipUtil::getInstance()->getInfiPlayerCuer(), 1);

  // The refusal comes first to show that the client heals the player only after a good response.
  // The same tap then sends 1915 again and succeeds.
  net().trouble("1915", TestNet::Trouble::Refused);
  tapBed(1);
  EXPECT_EQ(starter(4).getWound(), 2);
  net().trouble("1915", TestNet::Trouble::None);
  tapBed(1);
  EXPECT_EQ(starter(4).getWound(), 0);
  // The rating was read while he was injured, so the cure has to raise it.
  EXPECT_GT(starter(4).getZonghe(), rating);
  EXPECT_FALSE(user().getTeamWound());
  EXPECT_EQ(TipUtil::getInstance()->getInfiPlayerCuer(), 0);
  EXPECT_TRUE(shows(texts::infirmary("cureplayertip2", starter(4).getName())));
  press("ok");
  EXPECT_TRUE(as<MatchLiansaiLineup>(screen()));
  expectSameAfterNewLogin(*this);
}

TEST_F(Infirmary, EachMorningAnotherStarterOfANewClubIsInjured) {
  playAs(Account::Newcomer, "club.infirmary.level = 1");
  std::set<int> positions;
  for (const char* morning : {"2026-03-05 09:00:00", "2026-03-06 09:00:00"}) {
    setTime(morning);
    const Json::Value injured =
        onServer("list(club.cards, function(card) return card.wound == 1 and card.position end)");
    // Exactly one on the second morning also means that the starter of the day before no longer
    // counts as injured. The set keeps equal positions once, so its final size of 2 proves that
    // they differ.
    ASSERT_EQ(injured.size(), 1u) << morning;
    positions.insert(injured[0].asInt());
  }
  EXPECT_EQ(positions.size(), 2u);
}

// The new day heals the player on the server, but the game only loads the condition of players in the lineup.
TEST_F(Infirmary, APlayerOutsideTheLineupIsDischargedAfterANight) {
  setTime("2026-03-04 22:00:00");
  arrive("merge(find(club.cards, {position = 5}), {wound = 1, injuryTime = now() + 5 * HOUR, position = 0})");
  // The night lasts from 22:00 to 09:00, so both the injury of five hours and the day end during
  // it.
  sleepFor(*this, 11 * 60);
  openScreen("InfirmaryLayer");
  step(1);
  const size_t injured = injuredPlayers(0).size();
  tapBed(1);
  EXPECT_EQ(net().count("1915"), 1);
  EXPECT_EQ(injuredPlayers(0).size(), injured - 1);
}

TEST_F(Infirmary, APartlyCuredPlayerStaysChosenUntilHeHealsByHimself) {
  enter(injure(6, 20));
  tapBed(2);
  press("btn_add");
  // The slow answer arrives after the condition, which already has the shortened injury. Taking
  // the hours off again would make the client's injuryTime differ from the server's below.
  net().setSlow("1914", 20);
  tap("btn_zhiliao");
  // Loads the player's condition before the response to the treatment arrives.
  PlayerConditions::getInstance()->fetch();
  step(0.5f);
  // Of 19:50 hours the pack takes off 6, and the remaining 13:50 are shown as 14.
  EXPECT_EQ(text("lab_need_time"), "14小时");
  EXPECT_EQ(text("lab_cur_time"), "0小时");
  EXPECT_EQ(starter(6).getInjuryTime(), onServer("find(club.cards, {position = 6}).injuryTime").asInt64());
  EXPECT_FALSE(ofBed(2, "btn_jiuzhen")->isTouchable());
  // Fourteen hours are more than the 13:50 left, so he heals without a discharge and has to leave
  // both the bed and the plan.
  SchedulerUtil::getInstance()->serverTime += 14 * 3600;
  step(1.5f);
  EXPECT_FALSE(has("patient") || canTap("btn_zhiliao"));
  EXPECT_TRUE(ofBed(2, "btn_jiuzhen")->isTouchable());
}

TEST_F(Infirmary, TheRequestedPlayerGetsTheFirstBedWhichCanBeGivenToAnother) {
  arrive(injure(6, 20) + injure(7, 30) + injure(8, 10));
  openScreen("InfirmaryLayer", PlayerWish{.id = starter(7).getId()});
  step(0.5f);
  press("img_bed1 card");
  // The patient of this bed leads the list, then the others follow by time left, 10 hours before
  // 20. Starter 4 is missing because he lies in bed 2, which he keeps.
  EXPECT_EQ(as<PickList>(screen())->listed(),
            (PickList::Ids{starter(7).getId(), starter(8).getId(), starter(6).getId()}));
  tap(node<Widget>("injured 3")->get("tick"));
  press("queding");
  EXPECT_EQ(ofBed(1, "lab_name")->shownText(), starter(6).getName());
  EXPECT_EQ(ofBed(2, "lab_name")->shownText(), starter(4).getName());
}

TEST_F(Infirmary, AnEmptyBedOpensAnEmptyList) {
  enter();
  // Starter 4 is the only one injured and has the first bed, so nobody is left to choose for the
  // second.
  press("img_bed2 card");
  EXPECT_TRUE(has("empty"));
  press("queding");
  EXPECT_TRUE(ofBed(2, "img_add")->hasActions());
}

TEST_F(Infirmary, RecoveryTimesAreRoundedUpToAMinute) {
  // Rounding up can fill the hour: 3599 seconds become 60 minutes and have to read 1 hour 0
  // minutes.
  const int cases[][3] = {{3601, 1, 1}, {3600, 1, 0}, {59, 0, 1}, {3599, 1, 0}, {14399, 4, 0}};
  for (const auto& [seconds, hours, minutes] : cases)
    EXPECT_EQ(recoveryText(seconds), texts::infirmary("infi_recover_time", hours, minutes));
}

TEST(CurePlanRules, OrdinaryPacksComeFirstAndSeniorOnesCureTheLastStretch) {
  // Held packs are given as ordinary, then senior. With 20 hours and {2, 1}, two ordinary packs
  // take 6 hours each and the senior one the last 8; a fourth is refused because the wound is
  // covered. With 40 hours and {1, 1}, the senior pack follows as soon as the ordinary one is
  // used, 6 + 8 = 14. Ten hours are refused without a senior pack, although nine ordinary ones are
  // held.
  const struct {
    int wound;
    MedicalPacks held;
    std::string steps;
    int hours;
    std::string refusal;  // of the last step
  } cases[] = {{20, {2, 1}, "++", 12, ""},
               {20, {2, 1}, "++++", 20, "infi_add_time"},
               {20, {2, 1}, "+++-", 12, ""},
               {20, {2, 1}, "+--", 0, "infi_sub_time"},
               {10, {9, 0}, "+", 0, "infi_not_enought_red_bag"},
               {6, {0, 1}, "+", 6, ""},
               {40, {1, 1}, "+++", 14, "infi_not_enought_bag"}};
  for (const auto& [wound, held, steps, hours, refusal] : cases) {
    CurePlan plan{.woundHours = wound};
    const char* said = nullptr;
    // Each step overwrites the answer of the one before, so only the last refusal is compared;
    // null means that the step was accepted.
    for (const char sign : steps) said = sign == '+' ? plan.addPack(held) : plan.removePack();
    EXPECT_EQ(plan.hours(), hours) << wound << steps;
    EXPECT_EQ(said ? said : "", refusal) << wound << steps;
  }
}

}  // namespace
