/*
 * Checks what binding, releasing and selling an honour player do to the user's records. Binding
 * joins an owned card with an honour player and yields a further card, whose id the record keeps
 * in newHonorId; releasing clears that link again. Both responses may also carry lists of
 * relations, which replace the user's lists only if they were sent. The records are changed in the
 * course of the requests, so the tests look at the user's state after each step.
 */
#include "Model/Cards/HonourPlayer/HonourPlayerModel.h"

#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/TeamRecords.h"
#include "tests/Model/model_test.h"

namespace {

class HonourPlayerRequests : public ModelTest {
 protected:
  static constexpr long long kHonour = 9100000001;
  static constexpr int kHisPlayer = 10021280;
  // This and record() look the object up on each call, so a check after a request sees the current
  // entry even if it was replaced.
  static const PlayerInstanceVo& base() { return *user().playerDic.at(9000000001); }
  static HonourPlayerVo& record() { return *user().honourRecordDic.at(kHonour); }
  Ref<HonourPlayerModel> bind() {
    return carryOut(&HonourPlayerModel::getHonourPlayerBind, base().getId(), kHonour, 1, 0);
  }
};

TEST_F(HonourPlayerRequests, ABoundHonourPlayerSharesTheBondUntilHeIsReleased) {
  // The bond is filed under the player id of the base card. Binding has to make it available under
  // the honour player's id too.
  const auto favour = make<PlayerFetterItemVo>();
  favour->setLevel(4);
  user().playerFetterDic.set(base().getPlayerId(), favour);
  // Neither binding nor releasing may touch this status, so it is set to 1 here and checked at the
  // end.
  record().setHallStatus(1);

  EXPECT_EQ(bind()->getHonorId(), kHonour);
  EXPECT_EQ(record().getBindPlayer(), base().getId());
  EXPECT_EQ(record().getEquipStatus(), 1);
  EXPECT_EQ(record().getRelationStatus(), 0);
  // The new card is found only through the id that the record has just received, so this must
  // follow the binding.
  const PlayerInstanceVo* card = user().playerDic.at(record().getNewHonorId());
  ASSERT_TRUE(card);
  EXPECT_EQ(card->getHonorId(), kHonour);
  EXPECT_EQ(card->getBindPlayer(), base().getPlayerId());
  EXPECT_EQ(card->getLevel(), 12);
  EXPECT_EQ(card->getHonourStar(), 2);
  EXPECT_GT(card->getAddShemen(), 0);
  EXPECT_GT(card->getZhanLi(), 0);
  ASSERT_TRUE(user().playerFetterDic.at(kHisPlayer));
  EXPECT_EQ(user().playerFetterDic.at(kHisPlayer)->getLevel(), 4);

  carryOut(&HonourPlayerModel::getRemoveBind, kHonour);
  EXPECT_EQ(record().getNewHonorId(), 0);
  EXPECT_EQ(record().getHallStatus(), 1);
  // Only the entry that came with the binding disappears. The base card's own bond has to stay.
  EXPECT_FALSE(user().playerFetterDic.at(kHisPlayer));
  EXPECT_TRUE(user().playerFetterDic.at(base().getPlayerId()));
}

TEST_F(HonourPlayerRequests, OnlyListsInTheResponseReplaceTheRelations) {
  answerWith(2200, R"({"relationList":[{"relationId":7}],"playerRelationList":[{"playerId":5,"type":2,"add1":3}]})");
  carryOut(&HonourPlayerModel::getRemoveBind, kHonour);
  EXPECT_TRUE(user().relationDic.at(7));
  answerWith(2199, R"({"relationList":[]})");
  bind();
  // An empty list was sent, so the relation 7 is gone. The second list was left out of this answer
  // and keeps its entry, whose key combines player id 5 and type 2.
  EXPECT_EQ(user().relationDic.count(), 0);
  ASSERT_EQ(user().playerRelationDic.count(), 1);
  EXPECT_EQ(user().playerRelationDic.at(pairKey(5, 2))->getAdd1(), 3);
}

TEST_F(HonourPlayerRequests, SellingAnHonourPlayerUpdatesTheDiamonds) {
  const int diamonds = user().teamInfo.getDiamond();
  carryOut(&HonourPlayerModel::honorPlayerSell, std::to_string(kHonour));
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds + 30);
  // This answer lacks the new balance, so the diamonds must stay at the value from the first sale.
  answerWith(2304, R"({"other":1})");
  ask(&HonourPlayerModel::honorPlayerSell, "1");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds + 30);
}

}  // namespace
