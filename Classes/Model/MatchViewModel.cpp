/*
 * Adds both line-ups to what the base class reads from a match answer. parseMode lets the base run
 * first and then calls readSide for "atk" and "def", which sets the names again and joins each
 * listed player with that player's template.
 */
#include "Model/MatchViewModel.h"

#include "Data/PlayerData.h"
#include "engine/base/json.h"

namespace {

using Card = PlayerInstanceVo;
constexpr Field kPlayer[] = {FIELDS(Card, PlayerId, Level, Star, Position)};
// No member here is also in kPlayer: the template is copied over the card after the answer was
// read, and a shared member would lose the answer's value.
constexpr Field kTemplate[] = {FIELDS(Card, Name, Club, ClubAdd, Image, CommentBase, Desc, SelfPosition, Sex, Legend,
                                      Road, SkillId1, SkillId2, SkillId3, HonourStaus)};

// "side" is "atk" or "def".
void readSide(MatchSide& team, const Json::Value& data, const std::string& side) {
  const Json::Value& log = member(data, "matchLog");
  team.name = text(log, side + "Name");
  team.subName = text(data, side + "NickName");
  team.leagueRank = integer(data, side + "LeagueRank");
  team.privilege = integer(data, side + "Privilege");
  team.formation = integer(data, side + "Formation");
  team.woundPid = number(data, side + "WoundPid");
  team.woundPlayerId = integer(data, side + "WoundPlayerId");
  team.woundName = text(data, side + "WoundPlayerName");
  team.woundType = integer(data, side + "WoundType");
  team.woundNum = integer(data, side + "WoundNum");

  team.players.clear();
  for (const Json::Value& entry : list(data, side + "PlayerList")) {
    auto card = make<Card>();
    read(*card, entry, kPlayer);
    // Without a "number", the card keeps its initial one.
    if (entry.isObject() && entry.isMember("number")) card->setNumber(integer(entry, "number"));
    Card base;
    PlayerData::getInstance()->getPlayerInfoById(card->getPlayerId(), base);
    copy(*card, base, kTemplate);
    card->setHonourStar(card->getStar());
    team.players.set(card->getPosition(), card);
  }
}

}  // namespace

void MatchViewModel::parseMode(const Json::Value& data) {
  MatchModel::parseMode(data);
  // Both lists are checked before either side is read, so a missing one leaves both line-ups as
  // they were.
  if (isMissing(member(data, "atkPlayerList")) || isMissing(member(data, "defPlayerList"))) {
    fail("data error");
    return;
  }
  readSide(home, data, "atk");
  readSide(away, data, "def");
}
