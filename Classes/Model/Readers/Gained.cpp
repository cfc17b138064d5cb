/*
 * Reads the goods of a reward and adds them to the team state. Cards and equipment become new
 * instances under the id from the response, filled from the tables; other goods go to PropertyUtil
 * as an amount.
 */
#include "Model/Readers/Gained.h"

#include <algorithm>

#include "Data/Items/Equipment.h"
#include "Data/Names/Goods.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"

void readGained(const Json::Value& entries, Dictionary<GoodsVo>& goods) {
  static constexpr FieldOf<GoodsVo> kGained[] = {{"i", &GoodsVo::mId},
                                                 {"p", &GoodsVo::mGoodsId},
                                                 {"n", &GoodsVo::mGoodsNum},
                                                 {"t", &GoodsVo::mGoodsType},
                                                 {"l", &GoodsVo::mLevel}};
  int place = 0;
  for (const Json::Value& entry : entries) {
    auto one = make<GoodsVo>();
    read(*one, entry, kGained);
    // An entry without type or goods id is left out but still takes a place: of three entries with
    // an empty one in the middle, the keys are 0 and 2.
    if (one->getGoodsType() > 0 && one->getGoodsId() > 0) goods.set(place, one);
    ++place;
  }
}

PlayerInstanceVo& ownGainedCard(const GoodsVo& goods) {
  const auto card = make<PlayerInstanceVo>();
  card->setPlayerId(goods.getGoodsId());
  // This call gets no id of its own, so the player id must be on the card before.
  PlayerUtil::getInstance()->getPlayerInitData(*card, true);
  card->setLevel(1);
  card->setId(goods.getId());
  user().playerDic.set(card->getId(), card);
  // The local reference ends here. The card lives on because playerDic holds it.
  return *card;
}

void ownGainedEquipment(const GoodsVo& goods) {
  const auto piece = make<EquipmentInstanceVo>();
  Equipment::getInstance()->getEquipInfoById(goods.getGoodsId(), *piece);
  piece->setEid(goods.getGoodsId());
  piece->setId(goods.getId());
  // A level of 0 becomes 1; a level of 5 stays 5.
  piece->setLevel(std::max(static_cast<int>(goods.getLevel()), 1));
  user().equipmentDic.set(piece->getId(), piece);
  PropertyUtil::equipmentHasCome(piece.get());
}

// "type" alone chooses the branch. The type in the goods is used only for the amount.
void ownGained(const GoodsVo& gained, int type) {
  if (type == goods::kPlayer) {
    PlayerInstanceVo& card = ownGainedCard(gained);
    card.setStatus(1);
    card.setZhuangTai(1);
  } else if (type == goods::kEquipment) {
    ownGainedEquipment(gained);
  } else {
    PropertyUtil::updateProperty(gained.getGoodsType(), gained.getGoodsId(), gained.getGoodsNum());
  }
}
