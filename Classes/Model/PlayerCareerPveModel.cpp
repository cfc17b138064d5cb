/*
 * Extends the parsing of a match with the goods and cards it yields, then sets up the opposing
 * lineup, which comes from local data and not from the response.
 */
#include "Model/PlayerCareerPveModel.h"

#include "Data/PlayerBattleVo.h"
#include "Data/PlayerCareerMatch.h"
#include "Data/PvePlayer.h"
#include "Util/PlayerUtil.h"
#include "Util/UserData.h"
#include "engine/base/json.h"

void PlayerCareerPveModel::parseMode(const Json::Value& data) {
  MatchModel::parseMode(data);
  for (const Json::Value& entry : list(data, "dropOutList")) {
    auto goods = make<GoodsExVo>();
    goods->setGoodsId(static_cast<int>(number(entry, "p")));
    goods->setLevel(static_cast<int>(number(entry, "l")));
    goods->setGoodsNum(static_cast<int>(number(entry, "n")));
    goods->setGoodsType(static_cast<int>(number(entry, "t")));
    // The instance id is passed on without the cast to int that the other members get.
    goods->setId(number(entry, "i"));
    gains.drops.push_back(goods);
  }
  for (const Json::Value& entry : list(data, "cardList")) {
    auto card = make<PlayerInstanceVo>();
    card->setPlayerId(static_cast<int>(number(entry, "playerId")));
    PlayerUtil::getInstance()->getPlayerInitData(*card, false);
    const bool drawn = number(entry, "type") == 1;
    // Cards with type 1 go to the front, the others to the end. Several cards of type 1 therefore
    // end up in reverse order.
    gains.cards.insert(drawn ? gains.cards.begin() : gains.cards.end(), card);
  }
  // Without a match there is no opponent to look up; the gains above are still kept.
  if (matchId() <= 0) return;
  PlayerBattleVo lineup;
  const int club = UserData::getInstance()->teamInfo.getClub();
  PvePlayer::getInstance()->getPvePlayers(PlayerCareerMatch::getInstance()->getMatchPlayerId(club, matchId()), lineup);
  away.formation = lineup.getFormationId();
  // The eleven places count from 0 in the lineup but from 1 in the away team. A place without a
  // player id adds no entry.
  for (int i = 0; i < 11; ++i)
    if (lineup.players[static_cast<size_t>(i)].getPlayerId())
      away.players.set(i + 1, make<PlayerInstanceVo>(lineup.players[static_cast<size_t>(i)]));
}
