/*
 * Supplies the tactical campaign with its blocks, events, buffs, player types, computer teams and
 * player cards. A card is built in stages: its abilities come from the campaign's player table,
 * its type adds a buff and a skill, and getMyRecruitPlayerData later adds name and picture from
 * the general player table. The player types are held by this object and shared with callers,
 * while the other readers fill records that the caller passes in.
 */
#include "Data/Competitions/TactialAdvanceData.h"

namespace {

constexpr FieldOf<TacticalMapBlockVo> kBlock[] = {
    FIELDS(TacticalMapBlockVo, Id, AdjacentPoint, RearPoint, RobotParam, RentParam),
    {"no", &TacticalMapBlockVo::mBlockNo},
    {"floor", &TacticalMapBlockVo::mBlockLayer}};
const Table<TacticalMapBlockVo> blockTable{Db::Cache, "common_tactical_match_point", kBlock};

constexpr FieldOf<TacticalEventVo> kEvent[] = {FIELDS(TacticalEventVo, Id, Type, Name, Icon, Visible),
                                               {"text", &TacticalEventVo::mDesc},
                                               {"recovery_percent", &TacticalEventVo::mRecovery}};
const Table<TacticalEventVo> eventTable{Db::Cache, "common_tactical_match_event", kEvent};

constexpr FieldOf<TacticalBuffVo> kTactialAdvanceBuffFields[] = {
    FIELDS(TacticalBuffVo, Id, MinType, BuffType, Name, Text, Icon, Position, GrowType, BaseAttr, LevelAttr),
    {"add_percent", &TacticalBuffVo::mAddPerCent}};
const Table<TacticalBuffVo> tactialAdvanceBuffs{Db::Cache, "common_tactical_match_buff", kTactialAdvanceBuffFields};
// Same table name and fields as above, but read from the Player database.
const Table<TacticalBuffVo> typeBuffs{Db::Player, "common_tactical_match_buff", kTactialAdvanceBuffFields};

using Type = PlayerGrowTypeVo;
constexpr FieldOf<PlayerGrowTypeVo> kType[] = {FIELDS(PlayerGrowTypeVo, Id, Type, Name, Buff, Skill),
                                               {"shemen", &Type::mSheMen},
                                               {"daiqiu", &Type::mDaiQiu},
                                               {"chuanqiu", &Type::mChuanQiu},
                                               {"jiewei", &Type::mJieWei},
                                               {"diangren", &Type::mDingRen},
                                               {"qiangduan", &Type::mQiangDuan},
                                               {"pujiu", &Type::mPuJiu},
                                               {"vs", &Type::m1VS1}};
const Table<Type> typeTable{Db::Player, "common_tactical_match_player_type", kType};

constexpr FieldOf<TacticalRobotVo> kRobot[] = {
    FIELDS(TacticalRobotVo, Id, Icon, Name, Text, TeamName, NickName, Club, TeamIcon, FormatId, PlayerStr, Buff)};
const Table<TacticalRobotVo> robots{Db::Player, "common_tactical_match_robot", kRobot};

using Card = PlayerInstanceVo;
// Ends before any "where", so that each reader can append its own condition, starting with a
// space.
constexpr const char* kPlayers =
    "select player_id, player_type, shemen, daiqiu, chuanqiu, jiewei, diangren, qiangduan, pujiu, vs, skill_id, "
    "position, type_str, base from common_tactical_match_player_info";
// Rows are filled by position, so these fields must follow the order of the columns in kPlayers.
constexpr FieldOf<PlayerInstanceVo> kPlayer[] = {FIELDS(PlayerInstanceVo, PlayerId, PlayerType, SheMen, DaiQiu,
                                                        ChuanQiu, JieWei, DingRen, QiangDuan, PuJiu, 1VS1, SkillId1,
                                                        SelfPosition, TypeStr)};
// The 13 fields above take columns 0 to 12, which puts base at 13. A new field needs its column
// before base.
constexpr int kBase = std::size(kPlayer);  // column of the rating

constexpr FieldOf<PlayerInstanceVo> kIdentity[] = {FIELDS(PlayerInstanceVo, PlayerId, BattleId, Name, Desc, Image,
                                                          GrowType, Club, Star, Sex, Legend, ClubAdd, Disposition)};
const Table<Card> identities{Db::Player, "common_player_data", kIdentity};

}  // namespace

void TactialAdvanceData::getAllBlockByMapId(Dictionary<TacticalMapBlockVo>& blocks, int mapId) {
  blockTable.all(blocks, &TacticalMapBlockVo::mId, "where map_id = ?", mapId);
}

void TactialAdvanceData::getAllEventData(Dictionary<TacticalEventVo>& events) {
  // Keyed by type and not by id, so that a block's event type finds its event directly.
  eventTable.all(events, &TacticalEventVo::mType);
}

void TactialAdvanceData::getBuffDataBuyStr(std::string_view ids, Dictionary<TacticalBuffVo>& all) {
  tactialAdvanceBuffs.complete(ids, [&](int id) {
    // The level is set just for new entries. If buff 3 is present at level 2 and buff 8 is
    // missing, 3 keeps level 2 and 8 starts at 1.
    if (!all.has(id)) all.need(id).setBuffLevel(1);
    return all.at(id);
  });
}

void TactialAdvanceData::getBuffDataByPlayerType(int type, TacticalBuffVo& buff) {
  // When several rows share the type, the sorting puts the one with the highest rowid first.
  typeBuffs.one(buff, "where type = ? order by rowid desc", type);
}

const Dictionary<Type>& TactialAdvanceData::types() {
  return types_.get([](auto& types) { typeTable.all(types, &Type::mType); });
}

// Gives the card the buff and skill of its honour player type, which must be set before the call.
// An unknown type leaves both as they were.
void TactialAdvanceData::playAsType(Card& card) {
  const Type* type = types().at(card.getHonourPlayerType());
  if (!type) return;
  card.setHonourBuff(type->getBuff());
  card.setHonourSkill(type->getSkill());
}

std::string TactialAdvanceData::getAllRecruitPlayerData(Cards& cards, std::string_view ids) {
  std::string read;
  // Handles one row for both queries below. Existing cards are updated in place, and level, honour
  // status and honour star go back to 1.
  auto take = [&](const config::Row& row) {
    const int id = row.integer(0);
    Card& card = cards.need(id);
    row.fill(card, kPlayer);
    card.setZonghe(row.integer(kBase));
    card.setLevel(1);
    card.setHonourStaus(1);
    card.setHonourStar(1);
    // Without a list the card starts out as its native type, and its comment base is the sum of
    // the eight abilities. With a list both keep the values the card already has.
    if (ids.empty()) {
      card.setHonourPlayerType(card.getPlayerType());
      card.setCommentBase(card.getSheMen() + card.getDaiQiu() + card.getChuanQiu() + card.getJieWei() +
                          card.getDingRen() + card.getQiangDuan() + card.getPuJiu() + card.get1VS1());
      // The comma goes before each id but the first, as in "3,8,12". With a list given, the result
      // stays empty.
      read += (read.empty() ? "" : ",") + std::to_string(id);
    }
    // Must follow the block above, which may have just set the type that is looked up here.
    playAsType(card);
    cards.set(id, Ref(&card));
  };
  if (ids.empty())
    config::query(Db::Player, kPlayers, take);
  else
    config::queryIds(Db::Player, std::string(kPlayers).append(" where player_id in ("), ids, ")", take);
  return read;
}

void TactialAdvanceData::getMyRecruitPlayerData(Cards& cards, std::string_view ids) {
  // Writes into cards that are already in the dictionary, so getAllRecruitPlayerData has to add
  // them first.
  identities.complete(ids, [&](int id) { return cards.at(id); });
}

void TactialAdvanceData::getTacticalPlayerInfoById(int playerId, Card& card) {
  config::query(
      Db::Player, std::string(kPlayers).append(" where player_id = ?"),
      [&](const config::Row& row) {
        row.fill(card, kPlayer);
        // Here the comment base is the rating column, not the sum of abilities that
        // getAllRecruitPlayerData uses.
        card.setCommentBase(row.integer(kBase));
        card.setLevel(1);
        // The honour type is not set from the row, so the caller's card must bring it along.
        playAsType(card);
        return false;
      },
      playerId);
}

void TactialAdvanceData::getAllHonourPlayerGrowType(Dictionary<Type>& all) {
  // Hands out pointers to the held records and not copies; a change to one would also alter what
  // playAsType gives to later cards.
  for (auto [key, type] : types()) all.set(key, Ref(&type));
}

void TactialAdvanceData::getReformItemName(std::string_view types, Dictionary<ReformItemVo>& names) {
  addNames(NamesOf::CampaignTypes, types, names);
}

void TactialAdvanceData::getRobotInfoById(int id, TacticalRobotVo& robot) { robots.one(robot, "where id = ?", id); }

std::string TactialAdvanceData::getRobotDescByIcon(int icon) {
  return config::text(Db::Player, "select text from common_tactical_match_robot where icon = ?", icon);
}
