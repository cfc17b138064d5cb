/*
 * Builds both line-ups of the scripted match from one answer. parseMode lets MatchModel take its
 * part first, checks the player lists, and then has readLineup fill each side, joining what the
 * server sends for a player with the data from PlayerData.
 */
#include "Model/FirstMatchModel.h"

#include "Data/PlayerData.h"

namespace {

using Card = PlayerInstanceVo;
constexpr Field kPlayer[] = {FIELDS(Card, PlayerId, Level, Star, Position)};
// Shares no field with kPlayer, so the copy from PlayerData can't overwrite the level, star or
// position that the server sent.
constexpr Field kTemplate[] = {FIELDS(Card, Name, Club, ClubAdd, Image, CommentBase, Desc, SelfPosition, Sex, Legend,
                                      Road, SkillId1, SkillId2, SkillId3, HonourStaus)};

void readLineup(MatchSide& side, const Json::Value& players) {
  side.players.clear();
  for (const Json::Value& entry : players) {
    auto card = make<Card>();
    read(*card, entry, kPlayer);
    if (entry.isMember("number")) card->setNumber(integer(entry, "number"));
    Card base;
    PlayerData::getInstance()->getPlayerInfoById(card->getPlayerId(), base);
    copy(*card, base, kTemplate);
    card->setHonourStar(card->getStar());
    side.players.set(card->getPosition(), card);
  }
}

}  // namespace

void FirstMatchModel::parseMode(const Json::Value& data) {
  MatchModel::parseMode(data);
  const Json::Value &own = member(data, "atkPlayerList"), &other = member(data, "defPlayerList");
  // Both lists are checked before either is read, so a bad answer ends with code 0 and a message,
  // not with one side filled and the other left.
  if (!own.isArray() || !other.isArray()) {
    setCode(0);
    setMsg("data error");
    return;
  }
  home.formation = integer(data, "atkFormation");
  away.formation = integer(data, "defFormation");
  readLineup(home, own);
  readLineup(away, other);
}
