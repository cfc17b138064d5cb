/*
 * Checks how coaches and clerks change the team's battle attributes, which are kept in a
 * dictionary under the keys 20 to 27. A coach's own values are computed first, then summed by
 * position in the hall, then raised by the formations that the coaches have studied, and clerks
 * raise such sums in a separate step. The final sums are also written to coachInfo. CoachUtil and
 * ManagerUtil are single shared instances that work on the same UserData as Club.
 */
#include "Util/Power/CoachUtil.h"

#include "Util/Power/ManagerUtil.h"
#include "tests/Util/club.h"

namespace {

CoachUtil& coaches() { return *CoachUtil::getInstance(); }

TEST(CoachUtil, ACoachGrowsWithLevelStarAndAwakening) {
  Club club(R"(
insert into common_coach_grow (star, add_type, add_value) values (3, 2, 40);
insert into common_coach_awaken (id, level, tactics_value) values (1, 2, 5);
)");
  CoachInstanceVo base;
  base.setStar(3);
  base.setLevel(10);
  base.setQuality(2);
  base.setSheMen(60);
  base.setShemenGrow(400);
  base.setAttackGrow(50);
  base.setAtkAwakeGrow(1000);
  struct Case {
    int level, star, awake, shooting, tactics;
  };
  // Two stars above the first, at 50 each, give 100 per mille, which raises both the base to 60 x
  // 1.1 and the growth from 400 to 500. The nine levels above the first count for growth, and the
  // result is cut. Level 0, or a star or awakening without a row, gives 0 for everything.
  const Case cases[] = {{10, 3, 0, 70, 40},  // 60 x 1.1 + 9 x 500 / 1000 = 70.5
                        {10, 3, 2, 88, 45},  // 18 more
                        {10, 1, 0, 63, 0},   // 60 + 9 x 0.4
                        {0, 3, 0, 0, 0},    {10, 8, 0, 0, 0}, {10, 3, 8, 0, 0}};
  for (const Case& c : cases) {
    CoachInstanceVo coach = base;
    coach.setLevel(c.level);
    coach.setStar(c.star);
    coach.setAwakeLevel(c.awake);
    coaches().calcCoachDataItem(coach);
    EXPECT_EQ(coach.getCurSheMen(), c.shooting);
    EXPECT_EQ(coach.getTactticsAdd(), c.tactics);
  }
}

TEST(CoachUtil, CoachesCountByTheirPositionsInTheHall) {
  Club club("insert into common_coach_study (level, per_value, add_value) values (1, 500, 0), (2, 0, 10);");
  auto& data = club.data;
  for (int place = 0; place <= 5; ++place)
    put(data.coachDic, place, [&](CoachInstanceVo& coach) {
      coach.setCoachPos(place);
      coach.setCurSheMen(100);
      coach.setCurDingRen(50);
      coach.setCurVS(10);
    });
  data.updateCoachBattleDic();
  // The coach at place 0 is not in the hall, so five of the six remain.
  EXPECT_EQ(data.coachBattleDic.count(), 5);
  IntDictionary sums;
  coaches().calcCoachBattleAddedProperty(data.coachBattleDic, sums);
  // The shares of the five places add up to 2.1, so values of 100, 50 and 10 for each coach become
  // 210, 105 and 21.
  EXPECT_EQ(sums.at(20)->value, 210) << "70 + 40 + 100";
  EXPECT_EQ(sums.at(25)->value, 105);
  EXPECT_EQ(sums.at(27)->value, 21);

  sums.set(20, make<Box<int>>(1000));
  const auto study = [&](int place, int first, int firstLevel, int second, int secondLevel) {
    CoachInstanceVo& coach = *data.coachDic.at(place);
    coach.setFormatId1(first);
    coach.setFormatLevel1(firstLevel);
    coach.setFormatId2(second);
    coach.setFormatLevel2(secondLevel);
  };
  study(1, 1, 1, 0, 0);
  // The first formation is not the team's, so the second one counts, and its level 2 adds 10
  // points.
  study(2, 2, 0, 1, 2);
  study(3, 1, 0, 1, 2);  // the first formation matches without being studied, so the second is ignored
  coaches().calcCoachFormateAddedProperty(data.coachBattleDic, sums);
  // Points are added before the percentage, and 500 means five percent. The same steps turn the
  // 105 under key 25 into 115 x 1.05 = 120.75, which is cut to 120.
  EXPECT_EQ(sums.at(20)->value, 1060) << "1010 x 1.05";
  EXPECT_EQ(data.coachInfo.getShemen(), 1060);
  EXPECT_EQ(data.coachInfo.getDingren(), 120);
}

TEST(ManagerUtil, ClerksInCoachingPositionsAddTheirBonusesOneAfterTheOther) {
  Club club;
  auto& data = club.data;
  const auto hire = [&](int id, int post, int kind, int value, int formation) {
    put(data.managerDic, id, [&](ClerkInstanceVo& clerk) {
      clerk.setStar(1);
      clerk.setDepartment(1);
      clerk.setType(1);
      clerk.setPosition(post);
      clerk.setCurPosition(post);
      clerk.setAddMinType(kind);
      clerk.setAddValue(value);
      clerk.setAddType(formation);
    });
  };
  // Kind 1 adds points and kind 2 adds per mille. Formation 0 fits any formation, while the 900 of
  // the last clerk is tied to formation 2 and must not count.
  hire(1, 2, 1, 5, 0);
  hire(2, 2, 2, 100, 1);
  hire(3, 1, 1, 2, 0);
  hire(4, 1, 2, 200, 0);
  hire(5, 1, 1, 900, 2);
  IntDictionary sums;
  for (int key = 20; key <= 27; ++key) sums.set(key, make<Box<int>>(100));
  ManagerUtil::getInstance()->calcCoachBattleProperty(sums, 0);
  EXPECT_EQ(sums.at(20)->value, 100);
  ManagerUtil::getInstance()->calcCoachBattleProperty(sums, 1);
  // Position 2 is applied before position 1, and within a position the percentage comes before the
  // points, unlike with the studied formations.
  EXPECT_EQ(sums.at(20)->value, 140) << "100 x 1.1 + 5 = 115, x 1.2 + 2";
  EXPECT_EQ(data.coachInfo.getVs1(), 140);
}

TEST(CoachUtil, ACoachCanBeAwakenedWithEnoughMaterials) {
  Club club("insert into common_coach_awaken (id, level, need_count, level_prop) values (1, 3, 4, '776-20');");
  CoachInstanceVo& coach = club.data.coachDic.need(5);
  coach.setStar(7);
  coach.setQuality(3);
  coach.setAwakeLevel(2);
  coach.setNum(4);
  // The next awakening, level 3, needs four of the coach and 20 of the material, so 19 is just too
  // few.
  coaches().setAwakeProNum(19);
  EXPECT_EQ(coaches().checkAwakeTip(0), 0);
  coaches().setAwakeProNum(20);
  // Argument 0 looks through the coaches, while another number asks for the coach with that key,
  // so 6 finds none.
  EXPECT_EQ(coaches().checkAwakeTip(0), 1);
  EXPECT_EQ(coaches().checkAwakeTip(5), 1);
  EXPECT_EQ(coaches().checkAwakeTip(6), 0);
  // There is no row for level 4, so the coach cannot go further whatever the materials.
  coach.setAwakeLevel(3);
  EXPECT_EQ(coaches().checkAwakeTip(0), 0);
  // The count lives in the shared CoachUtil, which Club does not reset, so it would leak into
  // later tests.
  coaches().setAwakeProNum(0);
}

}  // namespace
