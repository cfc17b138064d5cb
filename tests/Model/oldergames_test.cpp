/*
 * Checks two small games with the same pattern: a score is sent, and the response fills the result
 * and a list of awards, keyed by place from 0.
 */
#include "Model/Games/LegendGame/OlderGames.h"

#include "tests/Model/model_test.h"

namespace {

using OlderGames = ModelTest;

TEST_F(OlderGames, AScoreIsSentAndItsAwardsAreRead) {
  const std::string goods = R"("awardList":[{"type":3,"id":717,"num":5,"name":"a"},{"type":3,"id":714,"num":9}])";
  answerWith(1317, R"({"score":31,"matchCount":2,)" + goods + "}");
  answerWith(1504, R"({"minScore":-4,"maxScore":50,"matchCount":3,)" + goods + "}");
  const auto tiles = carryOut(&ActivitySuyaModel::getAward, 31);
  const auto moles = carryOut(&ActivityHitVolesModel::getAward, 4, 2);
  EXPECT_EQ(sent("1317", "score"), "31");
  EXPECT_EQ(sent("1504", "score") + sent("1504", "type"), "42");
  // One number checks two members: score 31 and match count 2 give 31 * 10 + 2 = 312.
  EXPECT_EQ(tiles->getScore() * 10 + tiles->getMatchCount(), 312);
  // The minimum is negative and must keep its sign: -4 + 50 + 3 = 49.
  EXPECT_EQ(moles->getMinScore() + moles->getMaxScore() + moles->getMatchCount(), 49);
  ASSERT_TRUE(tiles->awardDic.has(1) && moles->awardDic.has(1));
  EXPECT_EQ(tiles->awardDic.at(0)->getGoodsId(), 717);
  EXPECT_EQ(moles->awardDic.at(1)->getGoodsNum(), 9);
}

}  // namespace
