/*
 * Parses the answers of both editions of the draw. The info answer brings the board, the awards
 * and the prices. The answer to a draw goes through readShoot for what the editions share, and its
 * callback then stores what is left of the currency, diamonds or score.
 */
#include "Model/Games/Bashen/ActivityBashenModel.h"

#include "Model/Readers/Balances.h"

using Draws = ActivityBashenModel;

void Draws::onGetBashenInfoCb(const Json::Value& data) {
  constexpr FieldOf<Draws> kInfo[] = {
      FIELDS(Draws, RemainingType, RemainingTime, FirstName, TeamRank, MatchCount, FreeCount, FreeDiamond, TenDiamond),
      {"propNum", &Draws::mLeftScore}};
  constexpr FieldOf<CountAwardVo> kAward[] = {FIELDS(CountAwardVo, Id, Count, Status)};
  read(*this, data, kInfo);
  for (const Json::Value& entry : list(data, "countAwardList")) {
    const auto award = make<CountAwardVo>();
    read(*award, entry, kAward);
    parseCommonAward(list(entry, "awardList"), award->goodsDic);
    countAwardDic.set(award->getId(), award);
  }
  parseCommonAward(list(data, "firstAwardList"), firstAwardDic);
  const Json::Value& prizes = list(data, "propList");
  Dictionary<GoodsExVo> goods;
  parseCommonAward(prizes, goods);
  // The key in goods serves as index into propList and leads back to the raw entry. An entry with
  // id 7 and icon 301 becomes key 7 of propDic, with goods id 301.
  for (auto [place, prize] : goods) {
    // "icon" is the id of the goods, "id" their position on the board
    const Json::Value& entry = prizes[static_cast<int>(place)];
    prize.setGoodsId(integer(entry, "icon"));
    prize.setIcon1(integer(entry, "icon"));
    propDic.set(integer(entry, "id"), Ref<GoodsExVo>(&prize));
  }
}

void Draws::readShoot(const Json::Value& data) {
  constexpr FieldOf<Draws> kShoot[] = {FIELDS(Draws, MatchCount), {"freecount", &Draws::mFreeCount}};
  read(*this, data, kShoot);
  const Json::Value& won = list(data, "awardList");
  parseCommonAward(won, shootAwardDic);
  for (auto [place, goods] : shootAwardDic) goods.setGoodsId(integer(won[static_cast<int>(place)], "propId"));
  // A single item won names the target on the board; with ten, mTargetId keeps its old value.
  if (shootAwardDic.count() == 1) mTargetId = integer(won[0], "id");
}

void Draws::onDiamondShootCb(const Json::Value& data) {
  readShoot(data);
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
}

void Draws::onScoreShootCb(const Json::Value& data) {
  readShoot(data);
  // In this answer "diamond" carries the score left. A missing value becomes -1, so that it can't
  // be taken for a score of 0.
  mLeftScore = member(data, "diamond").isNull() ? kUnknown : integer(data, "diamond");
}

void Draws::onGetBashenLingquCb(const Json::Value& data) { parseCommonAward(list(data, "awardList"), lingquAwardDic); }

void Draws::onGetBashenRankCb(const Json::Value& data) { readDrawRanks(list(data, "rankList"), rankDic); }
