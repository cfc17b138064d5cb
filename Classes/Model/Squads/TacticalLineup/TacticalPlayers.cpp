/*
 * Builds player records from the JSON of the tactical campaign. A full load empties the
 * dictionary, then numbers the players in list order while it files them by player id. An injury
 * update instead passes the existing dictionary to readList() with a table of two fields.
 */
#include "Model/Squads/TacticalLineup/TacticalPlayers.h"

#include "engine/base/json.h"

using Player = PlayerInstanceVo;

Ref<Player> readTacticalPlayer(const Json::Value& entry, int place) {
  static constexpr FieldOf<Player> kPlayer[] = {FIELDS(Player, PlayerId, Uid, Position, Number),
                                                {"indexId", &Player::mId},
                                                {"playerStatus", &Player::mZhuangTai},
                                                {"injuryStatus", &Player::mWound},
                                                {"buff", &Player::mHonourBuff},
                                                {"playerType", &Player::mHonourPlayerType}};
  constexpr int kYellow = 1, kRed = 2, kSentOff = 3;
  auto player = make<Player>();
  read(*player, entry, kPlayer);
  player->setActiveTime(place);
  player->setRecruitStatus(1);
  player->setHonourStaus(1);
  player->setHonourStar(1);
  // A null "param" leaves the record's rent bonus as it was made.
  if (const Json::Value& rent = member(entry, "param"); !rent.isNull()) player->setRentAdd(integer(rent));
  // "cardStatus" counts yellow cards; 3 is a red one.
  const int status = integer(entry, "cardStatus");
  // A status of 2 gives card type 1 with a count of 2, and a status of 3 gives card type 2 with a
  // count of 1. Zero, negative and larger values leave both card fields untouched.
  if (status > 0 && status <= kSentOff) {
    player->setCardType(status == kSentOff ? kRed : kYellow);
    player->setCardNum(status == kSentOff ? 1 : status);
  }
  return player;
}

void readTacticalPlayers(const Json::Value& entries, Dictionary<Player>& players) {
  players.clear();
  int place = 0;
  for (const Json::Value& entry : entries) {
    const Ref<Player> player = readTacticalPlayer(entry, ++place);
    players.set(player->getPlayerId(), player);
  }
}

void readWounds(const Json::Value& entries, Dictionary<Player>& players) {
  static constexpr FieldOf<Player> kWound[] = {FIELDS(Player, PlayerId), {"injuryStatus", &Player::mWound}};
  readList(players, entries, kWound, &Player::mPlayerId);
}
