/*
 * Feeds prepared responses to the model of the elite day and checks which fields it reads and by
 * what its lists are keyed. A case sets the answer of a command first and then runs the operation
 * that sends it. Operations that should succeed go through carryOut(), those whose failure is
 * examined through ask().
 */
#include "tests/Model/model_test.h"

#include "Model/Matches/Haomen/MatchesNewHaomenModel.h"

namespace {

using EliteModel = ModelTest;
using Elite = MatchesNewHaomenModel;

TEST_F(EliteModel, TheMapOfAnEliteDayIsReadFromItsResponse) {
  // The closing brace is left out, so that the text can be finished with or without the goals. It
  // has both spellings of the icon with different numbers, and the model must take 20508 from
  // mtchIcon. Matches are keyed by club, goals by type and honours by id, but events by position.
  const std::string day = R"({"coachSweepStatus":1,"dayStatus":1,"mtchIcon":20508,"matchIcon":3,"addId1":"a","winNum":4,
      "matchList":[{"club":13,"matchStatus":3,"matchEventStatus":2}],"eventList":[{"id":8,"addCount":2}])";
  answerWith(1153, day + R"(,"goalList":[{"type":5,"num":7}],"honorList":[{"id":6,"minType":2}]})");
  const auto model = carryOut(&Elite::haomenEnter);
  const NewHaomenEnterCbVo& map = *model->enterCbVo;
  EXPECT_EQ(std::tuple(model->getCoachSweepStatus(), map.getMatchIcon(), map.getAddId1()), std::tuple(1, 20508, "a"));
  EXPECT_EQ(map.matchListDic.at(13)->getMatchEventStatus(), 2);
  EXPECT_EQ(map.statusListDic.at(0)->getAddCount(), 2);
  EXPECT_EQ(map.goalListDic.at(5)->getNum(), 7);
  EXPECT_EQ(map.honorListDic.at(6)->getMinType(), 2);

  answerWith(1153, day + "}");
  const auto broken = ask(&Elite::haomenEnter);
  EXPECT_EQ(broken->getMsg(), "data error");
  // Fields read before the missing list was noticed stay in the model, so a failed request does
  // not leave it untouched.
  EXPECT_EQ(broken->enterCbVo->getWinNum(), 4);
}

TEST_F(EliteModel, AwardsRecordOpponentsAndEventsAreReadFromTheirResponses) {
  answerWith(1155, R"({"awardList":[],"addAawardList":[{"id":713},{"id":714,"num":5}]})");
  // The added awards are kept by position, not by id: 1 is the second one, item 714. The key's odd
  // spelling is the one that is read.
  EXPECT_EQ(carryOut(&Elite::haomenAward)->addAwardListDic.at(1)->getGoodsNum(), 5);

  answerWith(1156, R"({"newStreakNum":3,"matchList":[{"teamIcon":20101,"club":1}],"awardGoalList":[{"type":2}]})");
  const Ref<NewHaomenZhanjiCbVo> record = carryOut(&Elite::haomenZhanji)->zhanjiCbVo;
  // The club of a recorded match is taken from teamIcon, so 20101 is expected and not the 1 of the
  // field called club.
  EXPECT_EQ(std::pair(record->getNewStreakNum(), record->matchListDic.at(0)->getClub()), std::pair(3, 20101));
  EXPECT_TRUE(record->goalListDic.has(2));

  answerWith(1157, R"({"name":"new","icon":7,"opponent":1,"mobilize":2})");
  const auto changed = carryOut(&Elite::haomenHuanren);
  EXPECT_EQ(std::tuple(changed->getName(), changed->getIcon(), changed->getMobilize()), std::tuple("new", 7, 2));

  answerWith(1458, R"({"addPosition":3,"type":2,"desc":"rain","eventList":[{"num":9}]})");
  const auto event = carryOut(&Elite::haomenNormalEvent, 1);
  EXPECT_EQ(net().last("1458")["type"].asString(), "1");
  EXPECT_EQ(std::tuple(event->getEventAddPos(), event->getEventType(), event->getEventDesc()),
            std::tuple(3, 2, "rain"));
  EXPECT_EQ(event->statusListDic.at(0)->getNum(), 9);
}

TEST_F(EliteModel, AMissingListFailsTheRequest) {
  // The request itself succeeds each time, hence the code 0, and only the message tells of the
  // failure. For 1160, data that is no object gives a data error, an object without its line-up a
  // list error.
  const struct {
    int command;
    bool (Elite::*operation)(Call<>);
    const char *data, *message;
  } cases[] = {{1153, &Elite::haomenEnter, R"({"matchList":0,"eventList":[],"goalList":[]})", "data error"},
               {1155, &Elite::haomenAward, R"({"awardList":[]})", "data error"},
               {1156, &Elite::haomenZhanji, R"({"matchList":[]})", "data error"},
               {1160, &Elite::haomenChakan, "0", "data error"},
               {1160, &Elite::haomenChakan, R"({"icon":1})", "list error"}};
  for (const auto& [command, operation, data, message] : cases) {
    answerWith(command, data);
    const auto model = ask(operation);
    EXPECT_EQ(std::pair(model->getCode(), model->getMsg()), std::pair(0, std::string(message))) << data;
  }
}

}  // namespace
