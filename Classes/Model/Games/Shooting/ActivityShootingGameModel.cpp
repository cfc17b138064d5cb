/*
 * Turns the answers about the shooting game into the model's state and into changes to the club.
 * One handler serves both the award list and its refresh, and another serves both requests that
 * shoot. Only the shooting handler reaches beyond the model: it books the goods won and then
 * stores the new balances.
 */
#include "Model/Games/Shooting/ActivityShootingGameModel.h"

#include "Data/Names/Goods.h"
#include "Model/Readers/Balances.h"
#include "Model/Readers/Gained.h"
#include "Util/Team/PropertyUtil.h"

using Shooting = ActivityShootingGameModel;

void Shooting::onGetShootingStateCallback(const Json::Value& data) {
  constexpr FieldOf<Shooting> kState[] = {FIELDS(Shooting, Score, MaxScore), {"diamond", &Shooting::mRefreshCost}};
  constexpr FieldOf<ShootingCardVo> kCard[] = {FIELDS(ShootingCardVo, Type, Count, Status, Num)};
  read(*this, data, kState);
  readList(cards, list(data, "list"), kCard);
}

void Shooting::onGetShootingAwardListCallback(const Json::Value& data) {
  constexpr FieldOf<GoodsVo> kAward[] = {{"id", &GoodsVo::mId},
                                         {"propType", &GoodsVo::mGoodsType},
                                         {"propNum", &GoodsVo::mGoodsNum},
                                         {"propId", &GoodsVo::mGoodsId}};
  mPlayerId = integer(data, "payerId");
  Dictionary<GoodsVo> awards;
  readList(awards, list(data, "list"), kAward);
  // The awards are filed again under their id, the value that BingoAwardList takes after a shot.
  for (auto [place, award] : awards) awardList.set(award.getId(), Ref<GoodsVo>(&award));
}

void Shooting::onGetShootingResultCallback(const Json::Value& data) {
  constexpr FieldOf<Shooting> kShot[] = {FIELDS(Shooting, Score), {"id", &Shooting::mBingoAwardList}};
  read(*this, data, kShot);
  // Without a list the handler stops before goods or balances change, though Score and
  // BingoAwardList are already new.
  if (member(data, "list").isNull()) return void(fail("list error"));
  readGained(list(data, "list"), gained);
  for (auto [place, won] : gained) {
    ownGained(won, won.getGoodsType());
    if (won.getGoodsType() == goods::kEquipment)  // the piece may complete a collection
      PropertyUtil::updateProperty(goods::kEquipment, won.getGoodsId(), won.getGoodsNum());
  }
  // Has to follow the loop: with 100 coins, 50 won and a new balance of 150, adding the win
  // afterwards would give 200.
  storeBalances(data, {FIELDS(TeamInfoVo, Coin, Diamond)});  // the new balances include what was won
}
