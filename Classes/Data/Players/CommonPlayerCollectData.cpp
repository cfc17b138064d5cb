/*
 * Answers questions about the player collection from the player database: what each star of a
 * player costs and adds, and which level a collection value reaches. The steps in stars_ serve as
 * the common scale for totals, while other queries go to the database directly. Reading a player's
 * stars also updates star1Cost_.
 */
#include "Data/Players/CommonPlayerCollectData.h"

namespace {

// The member is spelled mTotleValue, so its column is named by hand.
constexpr FieldOf<PlayerAchieveVo> kPlayerCollectStarFields[] = {
    FIELDS(PlayerAchieveVo, Id, PlayerId, Star, CollectNum, AddType, AddValue, Cost),
    {"total_value", &PlayerAchieveVo::mTotleValue}};
const Table<PlayerAchieveVo> playerCollectStars{Db::Player, "common_player_collect_add", kPlayerCollectStarFields};

constexpr FieldOf<PlayerAchieveLevelVo> kPlayerCollectLevelFields[] = {
    FIELDS(PlayerAchieveLevelVo, Id, Level, Require, AddType1, AddValue1, AddType2, AddValue2)};
const Table<PlayerAchieveLevelVo> levels{Db::Player, "common_player_collect_level", kPlayerCollectLevelFields};

// The select in getAllCollPlayerData lists its columns in this order, with position for
// SelfPosition. Change both together.
constexpr FieldOf<PlayerInstanceVo> kPlayerCollectFields[] = {
    FIELDS(PlayerInstanceVo, PlayerId, Name, SelfPosition, Image, Club)};

}  // namespace

const CommonPlayerCollectData::Stars& CommonPlayerCollectData::collectAddDic() {
  return stars_.get([this](Stars& all) {
    // Both players' steps go into one dictionary keyed by star, so it has one entry for a star,
    // not one for each player.
    for (const int playerId : {10021280, 10021498}) getPlayerCollAddInfoById(playerId, all);
  });
}

// Adds up the steps from star 1 to the given star: type 2 with star 3 gives the AddValue of stars
// 1, 2 and 3 together. A star or type out of range, or a star without a step, gives 0.
int CommonPlayerCollectData::getTotleValueByType(int type, int star) {
  if (star < 1 || star > 9 || type < 1 || type > 2 || !collectAddDic().has(star)) return 0;
  int sum = 0;
  for (auto [key, step] : collectAddDic())
    if (key >= 1 && key <= star) sum += type == 1 ? step.getCollectNum() : step.getAddValue();
  return sum;
}

int CommonPlayerCollectData::getComStar1Cost() {
  // Called only for its effect: the first load sets star1Cost_, which would otherwise still be 0.
  collectAddDic();
  return star1Cost_;
}

int CommonPlayerCollectData::getMaxLevel() {
  return config::integer(Db::Player, "select max(level) from common_player_collect_level");
}

void CommonPlayerCollectData::getAllCollPlayerData(Dictionary<PlayerInstanceVo>& players) {
  // The condition on star 1 keeps a player's further stars from producing more rows.
  config::query(Db::Player,
                "select a.player_id, a.name, a.position, a.image, r.club from common_player_collect_add r "
                "left join common_player_data a on r.player_id = a.player_id where r.star = 1 order by a.player_id asc",
                [&](const config::Row& row) {
                  auto player = make<PlayerInstanceVo>();
                  row.fill(*player, kPlayerCollectFields);
                  // These three values aren't in the query; every listed card is shown with the
                  // same ones.
                  player->setHonourStaus(1);
                  player->setLevel(1);
                  player->setStar(1);
                  players.set(player->getPlayerId(), player);
                });
}

void CommonPlayerCollectData::getPlayerCollAddInfoById(int playerId, Stars& all) {
  playerCollectStars.each(
      [&](const Ref<PlayerAchieveVo>& star) {
        if (star->getStar() == 1) star1Cost_ = star->getCost();
        all.set(star->getStar(), star);
      },
      "where player_id = ?", playerId);
}

void CommonPlayerCollectData::getPlayerCollAddInfoByIdAndStar(int playerId, int star, PlayerAchieveVo& info) {
  playerCollectStars.one(info, "where player_id = ? and star = ?", playerId, star);
}

void CommonPlayerCollectData::getAllPlayerColLevelDic(Dictionary<PlayerAchieveLevelVo>& all) {
  levels.all(all, &PlayerAchieveLevelVo::mLevel);
}

// Finds the highest level whose requirement is met: if levels 1 and 2 need 100 and 250, then 180
// points give level 1.
int CommonPlayerCollectData::getMaxColLevel(int points) {
  return config::integer(Db::Player, "select max(level) from common_player_collect_level where require <= ?", points);
}

int CommonPlayerCollectData::getColNumByLevel(int level) {
  return config::integer(Db::Player, "select require from common_player_collect_level where level = ?", level);
}

// The players must already be in the dictionary with their stars set, because the bonus is worked
// out from the star.
void CommonPlayerCollectData::getAllPlayerAddTypeAndValue(std::string_view playerIds, Stars& players) {
  config::queryIds(Db::Player, "select player_id, add_type from common_player_collect_add where player_id in (",
                   playerIds, ")", [&](const config::Row& row) {
                     // Several stars of a player can each bring a row. The bonus is the same every
                     // time, as it depends only on the stored star.
                     PlayerAchieveVo* player = players.at(row.integer(0));
                     if (!player) return;
                     player->setAddType(row.integer(1));
                     player->setAddValue(getTotleValueByType(2, player->getStar()));
                   });
}
