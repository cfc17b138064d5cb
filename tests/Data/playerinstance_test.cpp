/*
 * Checks the starting values of PlayerInstanceVo and what happens to its relations when a card is
 * copied. The relations are held through pointers, so a plain copy of the dictionary would let two
 * cards change each other.
 */
#include <gtest/gtest.h>

#include "Data/Records/PlayerInstanceVo.h"

namespace {

TEST(PlayerInstance, ANewCardHasItsDefaultValues) {
  const PlayerInstanceVo card;
  EXPECT_EQ(card.getTili(), 100);
  EXPECT_EQ(card.getNumber(), -1);
  EXPECT_EQ(card.getRentAdd(), 1000);
  EXPECT_EQ(card.getSkinAttr(), "0-0#0-0");
  EXPECT_EQ(card.getReformSenior(), "0-0-0#0-0-0#0-0-0#0-0-0#0-0-0#0-0-0");
  EXPECT_EQ(card.get1VS1(), 0);
  EXPECT_TRUE(card.relationDic.empty());
}

TEST(PlayerInstance, ACopiedCardHasItsOwnRelations) {
  PlayerInstanceVo card, copy;
  card.setName("门将");
  for (int key : {1, 2}) {  // two records of one relation: the later one stays
    auto relation = make<PlayerRelationVo>();
    relation->setRelationId(7);
    relation->setAddValue1(key);
    card.relationDic.set(key, relation);
  }
  copy.relationDic.set(99, make<PlayerRelationVo>());
  // Assignment drops the old relation 99 and files the copies under their relation id: the keys 1
  // and 2 both become 7, with the value 2 of the later record. The 50 set afterwards reaches the
  // source alone.
  copy = card;
  card.relationDic.at(2)->setAddValue1(50);
  EXPECT_EQ(copy.getName(), "门将");
  ASSERT_EQ(copy.relationDic.keys(), std::vector<long long>{7});
  EXPECT_EQ(copy.relationDic.at(7)->getAddValue1(), 2);
  // The copy constructor has to duplicate the records too, so the pointers must differ.
  const PlayerInstanceVo constructed(card);
  EXPECT_NE(constructed.relationDic.at(7), card.relationDic.at(2));
}

}  // namespace
