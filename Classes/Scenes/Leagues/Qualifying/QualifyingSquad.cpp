/*
 * Turns lists of player ids into a squad with its relations and bonuses. The strings of a response
 * pass through playerIds() or picks(), and the constructor loads each player from the table before
 * it looks up the relations among them. bonusBadge() later reads the sums gathered there, so a
 * changed list of picks needs a new squad.
 */
#include "Scenes/Leagues/Qualifying/QualifyingSquad.h"

#include <algorithm>

#include "Data/Players/PlayerData.h"
#include "Util/Helpers/Util.h"
#include "engine/base/text.h"
#include "engine/ui/layout.h"

QualifyingSquad::QualifyingSquad(const std::vector<int>& playerIds) {
  for (const int id : playerIds) {
    const Ref<PlayerInstanceVo> player = qualifying::tablePlayer(id);
    // Positions follow the order of the ids and start at 1, because the count is read before the
    // player is added.
    player->setPosition(players.count() + 1);
    players.set(player->getPosition(), player);
  }
  const auto byPlayer = CommonQualifyingData::getInstance()->getRelationDicByPlayers(players);
  for (auto [playerId, held] : byPlayer)
    for (auto [id, relation] : held) {
      // Bonuses add up per player: relations worth 3 and 5 give 8. A relation held by several
      // players counts for each of them, but is listed once.
      bonuses[static_cast<int>(playerId)] += relation.getAddNum();
      const Ref<QualifyingeRelationVo> shown(&relation);
      if (std::ranges::find(relations, shown) == relations.end()) relations.push_back(shown);
    }
}

Ref<Widget> QualifyingSquad::bonusBadge(int playerId) const {
  const auto bonus = bonuses.find(playerId);
  if (bonus == bonuses.end()) return {};
  const Ref<Widget> badge = loadLayout("qualifyBonus.json");
  auto* sum = badge->get<PictureTextView>("sum");
  sum->setText(bonus->second);
  // The unit follows the number, so it is placed after the text is set: a sum at 10 with width 24
  // puts it at 31.
  badge->get("unit")->setX(sum->position().x + sum->width() - 3);
  return badge;
}

namespace qualifying {

std::vector<int> playerIds(const std::string& list) {
  std::vector<int> ids;
  for (const std::string& part : Util::split(list, ","))
    if (const int id = toInt(part); id > 0) ids.push_back(id);
  return ids;
}

std::vector<int> picks(const std::string& list) {
  std::vector<int> ids = playerIds(list);
  // Surplus ids are cut off, since the pick screen recognises a full squad by a size equal to
  // kSize.
  if (ids.size() > QualifyingSquad::kSize) ids.resize(QualifyingSquad::kSize);
  return ids;
}

Ref<PlayerInstanceVo> tablePlayer(int playerId) {
  const auto player = make<PlayerInstanceVo>();
  PlayerData::getInstance()->getPlayerInfoById(playerId, *player);
  player->setPlayerId(playerId);
  player->setId(playerId);
  return player;
}

Ref<Node> ratingDigits(const PlayerInstanceVo& player) {
  return make<PictureTextView>(std::to_string(player.getCommentBase()), "q_num3.png", 12.0f, 20.0f, '0');
}

}  // namespace qualifying
