/*
 * Checks how the cup models read their responses: which absent member leads to which error
 * message, under which keys matches are filed, and whether a player's name is taken from the
 * response or from elsewhere. A test first plants an answer for a command number, then sends the
 * request through a model method and inspects the model that comes back. The member lists given to
 * expectNeeded are ordered, because each round relies on the members before it being present
 * already.
 */
#include "Model/Leagues/Cups/CupRankModel.h"
#include "Model/Leagues/Cups/MatchCupGuanjunModel.h"
#include "Model/Leagues/Cups/MatchCupLianmengModel.h"
#include "Model/Leagues/Cups/MatchCupZuxieModel.h"
#include "tests/Model/model_test.h"

namespace {

class CupStages : public ModelTest {
 protected:
  using Members = std::vector<std::pair<const char*, const char*>>;  // each with the error message for its absence

  // Leaves out each member in turn, with all that follow it. Null counts as present.
  template <class Ask>
  void expectNeeded(int command, const Members& members, Ask send) {
    // Starting with an unrelated member keeps the object from being empty and lets every later
    // member be appended with a leading comma.
    std::string present = R"("other":1)";
    for (const auto& [name, message] : members) {
      // The member in question is sent as the number 0 and those after it are not sent at all, so
      // a value of the wrong type has to be refused just like an absent one.
      answerWith(command, formatted(R"({%s,"%s":0})", present, name));
      const auto model = send();
      EXPECT_EQ(std::pair(model->getCode(), model->getMsg()), std::pair(0, std::string(message))) << name;
      // From the next round on, this member is null and has to pass. For command 1193 the second
      // round sends {"other":1,"preMatch":null,"pfMatch":0} and expects the message for pfMatch.
      present += formatted(R"(,"%s":null)", name);
    }
    // Success with nothing but nulls shows that the list is complete: a needed member that it
    // lacks would still cause an error here.
    answerWith(command, "{" + present + "}");
    EXPECT_EQ(send()->getCode(), 200) << command;
  }
};

TEST_F(CupStages, TheFirstMissingStageDeterminesTheErrorMessage) {
  expectNeeded(
      1193, {{"preMatch", "preMatch data error"}, {"pfMatch", "pfMatch data error"}, {"fMatch", "fMatch data error"}},
      [&] { return ask(&MatchCupZuxieModel::getZuxieInfo, 1); });
  expectNeeded(1314,
               {{"pfMatch", "data error"}, {"finalMatch", "finalMatch data error"}, {"matchvo", "pfMatch data error"}},
               [&] { return ask(&MatchCupLianmengModel::getLianmengInfo, 1); });
  expectNeeded(1196,
               {{"oneQuaList", "data error"},
                {"twoQuaList", "data error"},
                {"chamCupMatch", "data error"},
                {"chamCupRank", "data error"},
                {"chamCupFinalMatch", "chamCupFinalMatch data error"},
                {"chamCupFinalMatch2", "chamCupFinalMatch2 data error"},
                {"finalMatch", "pfMatch data error"}},
               [&] { return ask(&MatchCupGuanjunModel::getXiaozuInfo, 1); });
  expectNeeded(1350,
               {{"sheList", "data error"}, {"zhuList", "data error"}, {"shevo", "data error"}, {"zhuvo", "data error"}},
               [&] { return ask(&CupRankModel::getRankList, 0); });
}

TEST_F(CupStages, MatchesAreStoredUnderTheirPositionsInTheBracket) {
  answerWith(1193, R"({"quaMatch":[{"matches":3,"id":1},{"matches":3,"id":2}],"pfMatch":{},"fMatch":{},
                       "preMatch":{"matchvo2":{"homeUid":"1-5"},"matchvo7":null,"matchvo9":{}}})");
  // Both quaMatch entries have 3 as their matches, so they share a key and the later one, with id
  // 2, remains. In preMatch the number after "matchvo" is the key, and matchvo9 is not taken.
  const auto cup = carryOut(&MatchCupZuxieModel::getZuxieInfo, 3);
  ASSERT_EQ(cup->zigeDic.keys(), std::vector<long long>{3});
  EXPECT_EQ(cup->zigeDic.at(3)->getId(), 2);
  ASSERT_EQ(cup->yusaiDic.keys(), (std::vector<long long>{2, 7}));
  // A match that is null still gets a record, with its position 7 as its number and "0" as the
  // home club.
  EXPECT_EQ(std::pair(cup->yusaiDic.at(7)->getHomeUid(), cup->yusaiDic.at(7)->getMatches()),
            std::pair(std::string("0"), 7));
  EXPECT_EQ(carryOut(&MatchCupGuanjunModel::getJueSaiInfo)->juesaiDic.keys(), std::vector<long long>{1});
}

TEST_F(CupStages, OnlyStatisticsOfTheSeasonKeepTheNamesFromTheResponse) {
  const std::string rows = R"([{"playerId":10030611,"playerName":"小将"},{"playerId":10030611},{"playerId":0}])";
  answerWith(1350, R"({"zhuList":[],"shevo":{},"zhuvo":{},"sheList":)" + rows + "}");
  answerWith(1351, R"({"rankList":)" + rows + "}");
  const auto season = carryOut(&CupRankModel::getRankList, 1);
  const std::string ofTable = season->scorers.rows.at(1)->getPlayerName();
  EXPECT_NE(ofTable, "");
  EXPECT_EQ(season->scorers.rows.at(0)->getPlayerName(), "小将");
  EXPECT_EQ(season->scorers.rows.at(2)->getPlayerName(), "");
  // The same rows arrive here, yet the first entry must not be called "小将" as it is among the
  // season's scorers.
  EXPECT_EQ(carryOut(&CupRankModel::getHistoryList, 1, 1)->history.at(0)->getPlayerName(), ofTable);
}

}  // namespace
