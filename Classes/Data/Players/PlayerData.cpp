/*
 * Answers questions about players from the player database. Full cards come from templates that
 * are kept after the first read, and single numbers mostly from small queries. Where the youth
 * academy may hold the player, its card is looked at before the template. Lists are filled
 * straight from queries by one shared helper, and the relations of all players are read together
 * into a map on first use. The six players of the own club get their club when a single card is
 * handed out, not in the kept templates.
 */
#include "Data/Players/PlayerData.h"

#include "Data/CoreHooks.h"
#include "Data/Unknown.h"

namespace {

using Card = PlayerInstanceVo;
// The order matters, as the tables below are cut off at a named field. A field added at the end is
// read for the templates only, one added before HonourStaus by all four tables. The column star
// fills both Star and InitStar.
constexpr FieldOf<PlayerInstanceVo> kPlayerDataCardFields[] = {
    FIELDS(PlayerInstanceVo, PlayerId, BattleId, Name, Desc, Image, GrowType, PlayerType, Club),
    {"position", &Card::mSelfPosition},
    FIELDS(PlayerInstanceVo, CommentBase, Star),
    {"shemen", &Card::mSheMen},
    {"daiqiu", &Card::mDaiQiu},
    {"chuanqiu", &Card::mChuanQiu},
    {"jiewei", &Card::mJieWei},
    {"dingren", &Card::mDingRen},
    {"qiangduan", &Card::mQiangDuan},
    {"liliang", &Card::mLiLiang},
    {"jishu", &Card::mJiShu},
    {"sudu", &Card::mSuDu},
    {"pujiu", &Card::mPuJiu},
    {"vs", &Card::m1VS1},
    {"zhikong", &Card::mZhiKong},
    FIELDS(PlayerInstanceVo, Sex, Legend, Road),
    {"skill1", &Card::mSkillId1},
    {"skill2", &Card::mSkillId2},
    {"skill3", &Card::mSkillId3},
    FIELDS(PlayerInstanceVo, ClubAdd, Disposition),
    {"honor_status", &Card::mHonourStaus},
    {"honor_star", &Card::mHonourStar},
    {"star", &Card::mInitStar},
    FIELDS(PlayerInstanceVo, Country),
    {"birthday", &Card::mAge},
    {"height", &Card::mHeight},
    {"death", &Card::mHungUp}};

// All four read the same table. Each reads some more of its last columns than the one before: "plain" and "listed" are
// for lists of players, "row" is for one player, and "whole" for the templates.
Table<Card> rowsOf(Fields<Card> columns) { return {Db::Player, "common_player_data", columns}; }
const Fields kAll(kPlayerDataCardFields);
// before() leaves out the named field too: plain ends with Disposition, listed with HonourStar and
// row with Country.
const Table<Card> plain = rowsOf(kAll.before(&Card::mHonourStaus)), listed = rowsOf(kAll.before(&Card::mInitStar)),
                  row = rowsOf(kAll.before(&Card::mAge)), whole = rowsOf(kAll);

// Pairs are needed where the column name can't be derived: SalePropNum would be read from
// sale_prop_num, but the column is sell_num.
constexpr FieldOf<GradationCostVo> kPlayerDataCostFields[] = {FIELDS(GradationCostVo, Id, Grade, NeedNum),
                                                              {"sell_num", &GradationCostVo::mSalePropNum},
                                                              {"prob", &GradationCostVo::mSuccessProb},
                                                              FIELDS(GradationCostVo, FailGrade)};
const Table<GradationCostVo> costs{Db::Player, "common_player_gradation_cost", kPlayerDataCostFields};

const PlayerData::Cards& academyPlayers() { return coreHooks.club().academy; }

// Must run after the card is filled, since copying or reading a card overwrites the club. The icon
// is read at each call, so a card filled before the icon changes keeps the old number.
void joinOwnClub(Card& card) {
  if (!PlayerData::playsForOwnClub(card.getPlayerId())) return;
  const int club = coreHooks.club().icon;
  card.setClub(club);
  card.setClubAdd(club);
}

template <class... A>
void list(const Table<Card>& table, PlayerData::Cards& cards, std::string_view where, A... bind) {
  // These cards come from the query and not from the kept templates, so setting their level leaves
  // the templates alone. joinOwnClub isn't applied: the cards keep the club of the table.
  table.each(
      [&](const Ref<Card>& card) {
        card->setLevel(1);
        cards.set(card->getPlayerId(), card);
      },
      where, bind...);
}

}  // namespace

bool PlayerData::playsForOwnClub(int playerId) {
  constexpr int kPlayers[] = {10007915, 10007938, 10008660, 10008856, 10021280, 10021498};
  return std::ranges::find(kPlayers, playerId) != std::end(kPlayers);
}

// Later lookups share these cards, so a caller must copy one before changing it.
const PlayerData::Cards& PlayerData::templates() {
  return templates_.get([](Cards& cards) { whole.all(cards, &Card::mPlayerId); });
}

void PlayerData::getPlayerInfoById(int playerId, Card& card) {
  const Card* source = academyPlayers().at(playerId);
  if (!source) source = templates().at(playerId);
  if (!source) return warnUnknown("player", playerId);
  card = *source;
  joinOwnClub(card);
}

void PlayerData::getBwcPlayerInfoById(int playerId, Card& card, const Cards& cards) {
  // A card from the given dictionary is copied as it is, club included. Only a card read from the
  // table gets the own club. That read ends with Country, so birthday, height and death aren't
  // fetched.
  if (const Card* source = cards.at(playerId))
    card = *source;
  else if (row.one(card, "where player_id = ?", playerId))
    joinOwnClub(card);
  else
    warnUnknown("player", playerId);
}

void PlayerData::getAllPlayerIds(Cards& cards) {
  list(listed, cards, "where produce_status = 1 order by comment_base desc");
}

void PlayerData::getAllGloryPlayers(Cards& cards) { list(listed, cards, "where honor_status = 1 order by club desc"); }

void PlayerData::getAllPlayersNoLimit(Cards& cards) { list(listed, cards, "order by comment_base desc"); }

void PlayerData::getPlayerListByCommonBase(int leastBase, Cards& cards) {
  // Uses the shortest column list, so the honour fields and InitStar aren't read for these cards.
  list(plain, cards, "where produce_status = 1 and comment_base >= ? order by comment_base desc", leastBase);
}

// The table of the remould has a row for each step of a player. Position 1 is the first step, so each player comes
// once.
void PlayerData::getAllRemouldPlayerIds(IntDictionary& ids) {
  // The id is selected twice to serve as both key and value. "union all" lists a player twice if
  // he is in both tables, and "group by" then makes one row of him. comment_base is in the inner
  // query only because the order needs it.
  config::integers(Db::Player, ids,
                   "select player_id, player_id from (select player_id, comment_base from common_player_data_reform "
                   "where position = 1 union all select player_id, comment_base from common_player_data_reform_senior) "
                   "group by player_id order by comment_base desc, player_id asc");
}

void PlayerData::getRemouldPlayerId(IntDictionary& ids) {
  config::integers(Db::Player, ids,
                   "select player_id, player_id from common_player_data_reform where position = 1 "
                   "order by comment_base desc, player_id asc");
}

void PlayerData::getHighRemouldPlayerId(IntDictionary& ids) {
  config::integers(Db::Player, ids,
                   "select player_id, player_id from common_player_data_reform_senior "
                   "order by comment_base desc, player_id asc");
}

// Returns a pointer into the kept map, or null for an unknown player. The first call reads the
// whole table, so that later lookups need no query.
const std::array<int, 7>* PlayerData::relationsOf(int playerId) {
  const Relations& all = relations_.get([](Relations& relations) {
    config::query(
        Db::Player,
        "select player_id,relation1,relation2,relation3,relation4,relation5,equip1,equip2 from common_player_data",
        [&](const config::Row& row) {
          auto& ids = relations[row.integer(0)];
          // Column 0 is the player id, so slot i comes from column i + 1: relation1 goes to slot
          // 0, and equip1, column 6, to slot 5. The order of the select list thus fixes the
          // meaning of each index.
          for (int i = 0; i < 7; ++i) ids[static_cast<size_t>(i)] = row.integer(i + 1);
        });
  });
  const auto found = all.find(playerId);
  return found == all.end() ? nullptr : &found->second;
}

// Appends to the list without clearing it. Empty slots are dropped, so positions are lost: slots
// 12, 0, 30, 0, 0, 7, 0 give 12, 30, 7. Use getPlayerRelationIdbyIndex where the slot matters.
void PlayerData::getPlayerRelations(int playerId, std::vector<int>& relationIds) {
  if (const auto* ids = relationsOf(playerId))
    std::ranges::copy_if(*ids, std::back_inserter(relationIds), [](int id) { return id > 0; });
}

// A result of 0 can mean an empty slot, an unknown player or an index outside 0 to 6.
int PlayerData::getPlayerRelationIdbyIndex(int playerId, int index) {
  const auto* ids = relationsOf(playerId);
  return ids && index >= 0 && index < 7 ? (*ids)[static_cast<size_t>(index)] : 0;
}

int PlayerData::getOriginalStar(int playerId) {
  // Academy cards answer with InitStar and templates with Star. In a template both were read from
  // the column star, so they are equal there.
  if (const Card* card = academyPlayers().at(playerId)) return card->getInitStar();
  const Card* card = templates().at(playerId);
  return card ? card->getStar() : 0;
}

int PlayerData::getPlayerProduceStatus(int playerId) {
  return config::integer(Db::Player, "select produce_status from common_player_data where player_id = ?", playerId);
}

void PlayerData::getGrowTypeByIdStr(std::string_view playerIds, IntDictionary& growTypes) {
  // Adds to the dictionary without clearing it. Ids that aren't in the table get no entry.
  config::queryIds(Db::Player, "select player_id, grow_type from common_player_data where player_id in (", playerIds,
                   ")", [&](const config::Row& row) { growTypes.set(row.integer(0), make<Box<int>>(row.integer(1))); });
}

int PlayerData::getPlayerTypeById(int playerId, const Cards* cards) {
  // Given cards take the place of the academy: a player missing from them is looked up in the
  // templates next, and the academy isn't asked. The result is 0 if the templates don't have him
  // either.
  const Card* card = (cards ? *cards : academyPlayers()).at(playerId);
  if (!card) card = templates().at(playerId);
  return card ? card->getGrowType() : 0;
}

void PlayerData::getPlayerGradationConst(int grade, GradationCostVo& cost) {
  costs.one(cost, "where grade = ?", grade);
}

int PlayerData::getPlayerSellGradePropNum(int grade) {
  return config::integer(Db::Player, "select sell_num from common_player_gradation_cost where grade = ?", grade);
}
