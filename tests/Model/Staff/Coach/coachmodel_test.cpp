/*
 * Checks how responses about coaches change the coaches that the user has. The list request yields
 * a model whose content reaches the user's dictionaries through takeCoachList, while transfer and
 * reset write to an existing coach directly. The answers are planted beforehand, so each test
 * decides which members are sent and which are left out.
 */
#include "Model/Staff/Coach/CoachModel.h"
#include "tests/Model/model_test.h"

namespace {

using CoachRequests = ModelTest;

TEST_F(CoachRequests, TheCoachListKeepsTheLaterOfTwoEntriesAndSkipsUnknownCoaches) {
  answerWith(1212, R"({"luaMatchStatus":1,"coachList":[{"coachId":20000003,"level":2,"star":1},
      {"coachId":7,"position":1},{"coachId":20000003,"level":9,"star":7,"position":4,"awaken":2,"adeptFormat":5}]})");
  expectWarning("unknown coach 7");
  carryOut(&CoachModel::getCoachList)->takeCoachList();
  // Both entries for 20000003 fall under one key. The later one wins, so the coach stands at
  // position 4 with level 9, and nothing is left of level 2.
  ASSERT_EQ(user().coachDic.count(), 1);
  ASSERT_EQ(user().coachBattleDic.keys(), std::vector<long long>{4});
  const CoachInstanceVo& coach = *user().coachBattleDic.at(4);
  EXPECT_EQ(coach.getLevel(), 9);
  EXPECT_EQ(coach.getFormatId2(), 5);
  EXPECT_EQ(coach.getTactticsAdd(), 210 + 30);

  answerWith(1212, "{\"luaMatchStatus\":1}");
  EXPECT_NE(ask(&CoachModel::getCoachList)->getCode(), 200);
}

TEST_F(CoachRequests, ATransferKeepsACoachsAwakeningAndAResetRemovesIt) {
  // This reference is used until the end of the test, so both responses have to update this very
  // object instead of putting a new one in its place.
  CoachInstanceVo& coach = *user().coachDic.at(20000002);
  coach.setAwakeLevel(3);
  const int shooting = coach.getCurSheMen();
  // The coach in this answer has no "awaken", which is why level 3 survives. The reset below sends
  // "awaken":0, and that is stored.
  answerWith(2167, R"({"coin":"5000000000","costPropList":[{"id":1105,"num":2}],"targetCoach":{"coachId":7},
      "sourceCoach":{"coachId":20000002,"coachLevel":1,"coachStar":2,"coachNum":6,"position":1}})");
  const auto transfer = carryOut(&CoachModel::coachNewTransfer, 20000002, 7, 1);
  // The amount is sent as a string and exceeds 32 bits.
  EXPECT_EQ(user().teamInfo.getCoin(), 5000000000);
  EXPECT_EQ(transfer->costPropDic.at(0)->getGoodsNum(), 2);
  EXPECT_EQ(std::tuple(coach.getLevel(), coach.getStar(), coach.getNum(), coach.getAwakeLevel()),
            std::tuple(1, 2, 6, 3));
  EXPECT_LT(coach.getCurSheMen(), shooting);
  EXPECT_FALSE(user().coachDic.has(7));

  answerWith(2302, R"({"num":9,"propList":[{"id":776,"num":30}],
      "coachRespVo":{"coachId":20000002,"level":5,"star":1,"num":9,"awaken":0}})");
  const auto reset = carryOut(&CoachModel::coachReset, 20000002, 1, 1);
  EXPECT_EQ(reset->resetPropDic.at(0)->getGoodsId(), 776);
  EXPECT_EQ(std::tuple(coach.getLevel(), coach.getStar(), coach.getNum(), coach.getAwakeLevel()),
            std::tuple(5, 1, 9, 0));
}

}  // namespace
