/*
 * Checks the equipment requests against a server that keeps its own state, and against planted
 * answers where a special response is needed. An action is sent through EquipmentModel or
 * EquipSaleModel; the result is then compared either with a newly loaded list or with the item
 * counts on the server. Loading the list fills the dictionary of souls at once, but the pieces
 * reach the user only through takeEquipment. Many tests build on their earlier steps, so the order
 * of the requests matters.
 */
#include "Model/Equipment/Equip/EquipmentModel.h"

#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/TeamRecords.h"
#include "Model/Equipment/Equip/EquipSaleModel.h"
#include "tests/Model/model_test.h"

namespace {

class EquipmentRequests : public ModelTest {
 protected:
  using M = EquipmentModel;
  static constexpr long long kWearer = 9000000010;
  // Two pieces that the wearer has on, the first his boots, and two pairs of boots that nobody wears.
  static constexpr long long kWorn = 9200000054, kRemoulded = 9200000055, kSpare = 9200000065, kOtherSpare = 9200000066;

  void SetUp() override {
    playAs(Account::Veteran);
    ModelTest::SetUp();
  }
  // Loads the list again and hands it to the user, so the piece shows what the server has and not
  // what an earlier response claimed. The tests use the reference at once, before the next load.
  EquipmentInstanceVo& fetched(long long id) {
    carryOut(&M::getEquipmentList)->takeEquipment();
    return *user().equipmentDic.at(id);
  }
  // Asks the server directly how many of an item are left, independently of any response that the
  // model has read.
  int held(int item) { return onServer(formatted("count(%d)", item)).asInt(); }
};

TEST_F(EquipmentRequests, TheEquipmentListConnectsSoulsWithTheirPieces) {
  answerWith(1030, R"({"eqList":[{"id":"1","equipmentId":3111,"type":4,"star":6},
    {"id":"2","secondEquipId":"1","secondEquipSpace":1},{"id":"3","secondEquipId":"1","secondEquipSpace":2}]})");
  const auto model = carryOut(&M::getEquipmentList);
  EXPECT_EQ(model->equipmentDic.at(1)->getCategory(), 1);
  EXPECT_EQ(model->equipmentDic.at(1)->getStar(), 6);
  ASSERT_EQ(user().equipSoulDic.keys(), std::vector{1LL});
  // The outer key is the piece that holds the souls, the inner one the space, and the value the id
  // of the soul: piece 3 sits in space 2 of piece 1.
  EXPECT_EQ(user().equipSoulDic.at(1)->at(2)->value, 3);
  EXPECT_TRUE(user().equipRemouldDic.empty());
  EXPECT_TRUE(user().equipmentDic.has(kWorn)) << "the caller takes the pieces";
}

TEST_F(EquipmentRequests, APieceIsPutOnAndTakenOffTogetherWithItsSoul) {
  EXPECT_EQ(carryOut(&M::replaceEquipWithPositionAndId, kWearer, kSpare)->playerDic.at(10)->getId(), kWearer);
  EXPECT_EQ(fetched(kSpare).getPid(), kWearer);
  // Both are boots, so putting on the spare pair takes off the worn one without a request of its
  // own.
  EXPECT_EQ(fetched(kWorn).getPid(), 0);
  carryOut(&M::equipEquipAddSoul, kSpare, kOtherSpare, kWearer, 1, false);
  EXPECT_EQ(fetched(kOtherSpare).getSoulPayerId(), kWearer);
  carryOut(&M::equipUnload, kSpare);
  // Taking off the holder removes the wearer from the soul as well. The soul's link to the holder
  // is a separate matter and ends with equipUnloadSoul.
  EXPECT_EQ(fetched(kOtherSpare).getSoulPayerId(), 0);
  carryOut(&M::equipUnloadSoul, kOtherSpare, false);
  EXPECT_EQ(fetched(kOtherSpare).getSoulEquipId(), 0);

  // With true as the last argument the same two methods use other commands, which is why these
  // need planted answers.
  for (const int command : {2275, 2276}) answerWith(command, "{}");
  carryOut(&M::equipEquipAddSoul, kSpare, kOtherSpare, kWearer, 1, true);
  carryOut(&M::equipUnloadSoul, kOtherSpare, true);
  EXPECT_EQ(net().count("2275") + net().count("2276"), 2);
}

TEST_F(EquipmentRequests, TrainingAPieceReportsItsWearerAndTheRemainingMaterials) {
  const auto spare = carryOut(&M::equipmentLevelup, 5, kSpare);
  EXPECT_EQ(spare->getLevel(), 10);
  EXPECT_EQ(spare->getPid(), 0);
  // Coins are also an item on the server, number 713, so the balance can be compared with its
  // count.
  EXPECT_EQ(user().teamInfo.getCoin(), held(713));
  EXPECT_EQ(carryOut(&M::equipmentLevelup, 1, kWorn)->getPid(), kWearer);
  const auto evolved = carryOut(&M::equipmentEvolve, kSpare);
  EXPECT_EQ(evolved->getProp(), held(717));
  const auto broken = carryOut(&M::equipTupo, kWorn);
  EXPECT_EQ(broken->getPropNum1(), held(717));
  EXPECT_EQ(broken->getPropNum2(), held(1124));
  EXPECT_EQ(fetched(kWorn).getStar(), 8);
  // The count is what remains after the action. Nothing was spent since the breakthrough, so the
  // difference of 30 is what the two pieces bring in.
  EXPECT_EQ(carryOut(&M::decomposeEquip, formatted("%lld-%lld", kSpare, kOtherSpare))->getPropNum1(),
            broken->getPropNum1() + 30);
}

TEST_F(EquipmentRequests, AResponseWithoutANeededMemberIsAnError) {
  net().trouble("", TestNet::Trouble::EmptyData);
  for (const auto& model : {ask(&M::equipmentLevelup, 1, kSpare),
                            ask(&M::replaceEquipWithPositionAndId, kWearer, kSpare), ask(&M::equipRollback, kWorn)})
    EXPECT_EQ(model->getMsg(), "data error");
  // Evolving is sent with the same empty data but is not among the requests that report an error
  // for it.
  carryOut(&M::equipmentEvolve, kSpare);
}

TEST_F(EquipmentRequests, ARemouldKeepsLockedSlotsAndCanBeUndone) {
  carryOut(&M::equipRemouldLock, kRemoulded, 1, 1);
  const auto rolled = carryOut(&M::equipRemould, kRemoulded, 2, "1-2");
  ASSERT_EQ(rolled->remouldDic.count(), 3);
  EXPECT_EQ(rolled->remouldDic.at(2)->getAddValue(), 18);
  ASSERT_FALSE(rolled->propDic.empty());
  // Each entry holds the remaining count of an item that was used, not the amount spent.
  for (auto [item, count] : rolled->propDic) EXPECT_EQ(count.value, held(static_cast<int>(item)));
  EXPECT_EQ(carryOut(&M::equipReouldItem, kRemoulded)->getRemouldType(), 2);
  const auto back = carryOut(&M::equipRollback, kRemoulded);
  EXPECT_EQ(back->remouldDic.count(), 2);
  // The lock was set before the remould, so undoing the remould, which brings the slots from three
  // back to two, must not undo the lock.
  EXPECT_EQ(back->remouldDic.at(1)->getLockStatus(), 1);
}

TEST_F(EquipmentRequests, ATransferUpdatesBothPieces) {
  // Single bits that are added up to choose what is transferred; all three together make 7168.
  constexpr int kStar = 1024, kLevel = 2048, kSlots = 4096;
  // Set only on the client, to see that the transfer's response leaves the link of a soul alone.
  user().equipmentDic.at(kSpare)->setSoulEquipId(kWorn);
  const auto model = carryOut(&M::equipTransfer, kRemoulded, kSpare, kStar + kLevel + kSlots);
  EXPECT_EQ(user().equipmentDic.at(kRemoulded)->getLevel(), 1);
  EXPECT_EQ(user().equipmentDic.at(kSpare)->getLevel(), 40) << "all that its four stars allow";
  EXPECT_EQ(user().equipmentDic.at(kSpare)->getSoulEquipId(), kWorn);
  // The source is present but empty, which tells the caller that its slots are gone. In the last
  // answer of this test there is no entry at all, which means that nothing is known about them.
  EXPECT_TRUE(model->transferRemouldDic.at(M::kSource)->empty());
  EXPECT_EQ(model->transferRemouldDic.at(M::kTarget)->at(2)->getId(), kSpare);
  EXPECT_EQ(numberIn(model->propDic.at(1105)), held(1105));

  // A piece with the equipmentId 0 is no valid piece. Neither its level nor the slots sent along
  // with it may be used, so the spare pair stays at level 40.
  answerWith(2160,
             formatted(R"({"sourceEquipment":{"id":"%lld","equipmentId":0},"sourceReform":[{"type":1}]})", kSpare));
  EXPECT_TRUE(carryOut(&M::equipTransfer, kSpare, kWorn, kLevel)->transferRemouldDic.empty());
  EXPECT_EQ(user().equipmentDic.at(kSpare)->getLevel(), 40);
}

TEST_F(EquipmentRequests, ALockedPieceCannotBeSold) {
  const int coins = held(713);
  // One request serves both directions: the first call locks the piece and the second, below,
  // unlocks it.
  EXPECT_EQ(carryOut(&EquipSaleModel::lockEquip, kSpare)->getLockStatus(), 1);
  EXPECT_NE(ask(&EquipSaleModel::saleEquipment, std::to_string(kSpare))->getCode(), 200);
  EXPECT_EQ(carryOut(&EquipSaleModel::lockEquip, kSpare)->getLockStatus(), 0);
  // The ids are separated by commas here, whereas decomposeEquip takes them with a hyphen.
  carryOut(&EquipSaleModel::saleEquipment, formatted("%lld,%lld", kSpare, kOtherSpare));
  EXPECT_GT(user().teamInfo.getCoin(), coins);
  EXPECT_FALSE(carryOut(&M::getEquipmentList)->equipmentDic.has(kOtherSpare));
}

}  // namespace
