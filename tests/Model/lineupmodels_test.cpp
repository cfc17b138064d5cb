/*
 * Checks the models behind the lineup, shirt and tactics screens: which parameters a request
 * carries and what a response does to the model and the shared user data. A test sets up an answer
 * by command number, starts an operation through ask(), then reads net().last() for what was sent,
 * or the model, user() or the clan for what was received. As user() and the clan data are shared
 * by all models, the tests set the entries they compare before they send. A recurring theme is the
 * difference between a member that is missing, one that is null and one that holds a list.
 */
#include "Model/Squads/Cloth/ClothModel.h"
#include "Model/Squads/Lineup/LineupListModel.h"
#include "Model/Squads/Lineup/SubPosModel.h"
#include "Model/Squads/Lineup/TacticsModel.h"
#include "Util/Team/ClanUserData.h"
#include "Util/Team/NationUserData.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"

namespace {

class LineupModels : public GameTest {
 protected:
  void SetUp() override { show(make<Layer>()); }
  // The operation takes its completion call as its last parameter, so callers of ask() pass the
  // arguments before it. The bool that the operation returns is ignored; what counts is that the
  // call arrives exactly once within 0.3 seconds of game time, so both a lost and a repeated
  // completion fail the test.
  template <class M, class... P, class... A>
  void ask(M& model, bool (M::*operation)(P...), A&&... arguments) {
    auto catcher = make<Catcher>();
    (model.*operation)(std::forward<A>(arguments)..., Call<>(catcher.get(), &Catcher::done));
    step(0.3f);
    EXPECT_EQ(catcher->calls, 1);
  }

 private:
  struct Catcher : Object {
    void done() { ++calls; }
    int calls = 0;
  };
};

TEST_F(LineupModels, ALineupIsSavedPositionByPosition) {
  // Positions 1 and 2 become parameters of their own, while 12 and 13 are joined into "alternate"
  // as position-id pairs. Position 0 is left out altogether. The map sorts its keys, which is why
  // "12-120" precedes "13-130" although 13 is written first here.
  const std::map<int, long long> places{{13, 130}, {2, 20}, {0, 99}, {12, 120}, {1, 10}};
  auto model = make<SquadLineupModel>();
  ask(*model, &SquadLineupModel::save, LineupListModel::kRequests, 8, places);
  const Json::Value sent = net().last("1012");
  EXPECT_EQ(sent["formatId"].asString(), "8");
  EXPECT_EQ(sent["position1"].asString(), "10");
  EXPECT_EQ(sent["position2"].asString(), "20");
  EXPECT_EQ(sent["alternate"].asString(), "12-120,13-130");
  EXPECT_FALSE(sent.isMember("position0") || sent.isMember("position12"));
}

TEST_F(LineupModels, ANullListClearsTheOldOneAndAMissingListKeepsIt) {
  SquadData& clan = *ClanUserData::getInstance();
  // The first round leaves both lists out of the response and expects the one old entry to remain.
  // The second round sends them as null and expects 0 entries.
  for (const auto& [members, left] : {std::pair{R"("other":1)", 1}, {R"("addList":null,"addDataRespList":null)", 0}}) {
    user().gloryAddDic.clear();
    // need() adds the entry that it doesn't find, so the count is 1 before the request.
    user().gloryAddDic.need(1);
    clan.clothAddDic.clear();
    clan.clothAddDic.set(99, make<Box<int>>(30));
    answerWith("1012", formatted("{%s}", members));
    ask(*make<SquadLineupModel>(), &SquadLineupModel::save, LineupListModel::kRequests, 8,
        std::map<int, long long>{{1, 10}});
    answerWith("1748", formatted(R"({"jerseysvo":{%s}})", members));
    ask(*make<ClothModel>(), &ClothModel::use2, 6002);
    EXPECT_EQ(user().gloryAddDic.count(), left) << members;
    EXPECT_EQ(clan.clothAddDic.count(), left) << members;
  }
}

TEST_F(LineupModels, ASwapWithoutAShirtNumberInTheResponseGivesNone) {
  // A shirt number is taken from an object with "number" in it. An empty object, an array and a
  // plain string all give -1, so callers can tell "no number" from a real one.
  const std::pair<const char*, int> answers[] = {{R"({"number":9})", 9}, {"{}", -1}, {"[1]", -1}, {R"("9")", -1}};
  for (const auto& [data, number] : answers) {
    net().answer("1106", formatted(R"({"code":200,"data":%s})", data));
    auto model = make<SquadLineupModel>();
    ask(*model, &SquadLineupModel::swap, LineupListModel::kRequests, Squad::Seat{7, 1}, Squad::Seat{8, 0});
    EXPECT_EQ(model->getNumber(), number) << data;
  }
}

TEST_F(LineupModels, EachCompetitionSendsASwapWithItsOwnParameters) {
  for (const char* command : {"1106", "1107"}) net().answer(command, R"({"code":200,"data":{}})");
  LineupRequests requests{.swap = 1106, .takeOff = 1107, .takenOff = "playerA"};
  auto model = make<SquadLineupModel>();
  // The second seat has the id 0, so nobody sits there. The request then names the place, 12,
  // where it would otherwise name a player, and puts it into playerId1 although this seat was the
  // second argument.
  ask(*model, &SquadLineupModel::swap, requests, Squad::Seat{7, 3}, Squad::Seat{0, 12});
  EXPECT_EQ(net().last("1106")["playerId1"].asString(), "12") << "an empty place of the bench comes first";
  // When "swapping" is set, it supplies the parameters instead of the default pair. The pressed
  // seat {7, 3} gives playerA = 7 and the selected seat {0, 12} gives positionB = 12.
  requests.swapping = [](const Squad::Seat& pressed, const Squad::Seat& selected) -> Parameters {
    return {{"playerA", pressed.id}, {"positionB", selected.position}};
  };
  ask(*model, &SquadLineupModel::swap, requests, Squad::Seat{7, 3}, Squad::Seat{0, 12});
  EXPECT_EQ(net().last("1106")["playerA"].asString(), "7");
  EXPECT_EQ(net().last("1106")["positionB"].asString(), "12");
  // LineupRequests::takenOff is the name of the parameter that carries the id, so 9 arrives as
  // "playerA".
  ask(*model, &SquadLineupModel::takeOff, requests, 9LL);
  EXPECT_EQ(net().last("1107")["playerA"].asString(), "9");
}

TEST_F(LineupModels, ARecoveryCardOfOneKindKeepsTheOtherKind) {
  user().setTeamTiliCardTime("500");
  // The response has an end time for the team's status card but none for the tili card, so the
  // "500" set above must survive.
  net().answer(
      "2151", R"({"code":200,"data":{"statusVo":{"teamEndTime":"900","playerEndList":[{"id":"7","endTime":"800"}]}}})");
  auto model = make<LineupListModel>();
  ask(*model, &LineupListModel::useTeamCard, 701);
  EXPECT_EQ(user().getTeamStatusCardTime(), "900");
  EXPECT_EQ(user().playerStatusCardDic.at(7)->value, "800");
  EXPECT_EQ(user().getTeamTiliCardTime(), "500");
  // A null list empties the dictionary that the first response filled with player 7.
  net().answer("2151", R"({"code":200,"data":{"statusVo":{"playerEndList":null}}})");
  ask(*make<LineupListModel>(), &LineupListModel::useTeamCard, 701);
  EXPECT_TRUE(user().playerStatusCardDic.empty());
}

TEST_F(LineupModels, AResponseAboutTheBenchNeedsItsList) {
  // Both records are for position 12. The later one replaces the earlier one, which leaves one
  // entry with status 1.
  net().answer(
      "1107",
      R"({"code":200,"data":{"cardStatus":1,"alternateList":[{"position":12,"status":0},{"position":12,"status":1}]}})");
  auto model = make<SubPosModel>();
  ask(*model, &SubPosModel::getSubPosStatusList);
  ASSERT_EQ(model->alternateDic.count(), 1);
  EXPECT_EQ(model->alternateDic.at(12)->getStatus(), 1);

  // Null counts as a list that is present but empty, so this response still succeeds with code
  // 200.
  net().answer("1107", R"({"code":200,"data":{"alternateList":null}})");
  model = make<SubPosModel>();
  ask(*model, &SubPosModel::getSubPosStatusList);
  EXPECT_EQ(model->getCode(), 200);

  // Without the list the model turns the server's 200 into code 0 with "data error". A caller must
  // therefore look at the model's code and not at the response's.
  net().answer("1107", R"({"code":200,"data":{"cardStatus":1}})");
  model = make<SubPosModel>();
  ask(*model, &SubPosModel::getSubPosStatusList);
  EXPECT_EQ(model->getCode(), 0);
  EXPECT_EQ(model->getMsg(), "data error");
}

TEST_F(LineupModels, TacticsAreLoadedAndSavedWithAllTheirValues) {
  net().answer("1900",
               R"({"code":200,"data":{"atkTactics":3,"type":100,"atkPosition":33,"zzFj":2,"luaMatchStatus":1}})");
  auto model = make<TacticsModel>();
  ask(*model, &TacticsModel::getNationTacticsAtt);
  EXPECT_EQ(model->option.getAtkTactics(), 3);
  EXPECT_EQ(model->option.getAtkPosition(), 33);
  EXPECT_EQ(model->option.getOrgFj(), 2);
  EXPECT_EQ(model->getLuaMatchStatus(), 1);

  NationUserData::getInstance()->setPromoteMeleeSyncFlag(1);
  net().answer("2035", R"({"code":200,"data":{}})");
  auto change = make<TacticsModel>();
  // The option that one model has read is handed to another model unchanged. This shows that
  // "type", which no getter above checks, was read as 100 as well, since it comes back in the
  // request.
  ask(*change, &TacticsModel::changeNationTacticsAtt, model->option, 1);
  const Json::Value sent = net().last("2035");
  EXPECT_EQ(sent["type"].asString(), "100");
  EXPECT_EQ(sent["atkPosition"].asString(), "33");
  EXPECT_EQ(sent["zzFj"].asString(), "2");
  EXPECT_EQ(sent["luaMatchStatus"].asString(), "1");
}

}  // namespace
