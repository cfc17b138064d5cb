/*
 * Turns the rows of the honour pools into cards and ordered lists for the pops and the draw
 * results. honourPlayers() matches rows with the player data, and preview() builds on its list,
 * while candidates() narrows a list that its caller passes in. Nothing is kept between calls, so
 * the caller holds the rows and passes them on.
 */
#include "Scenes/Cards/HonourRecruit/Jackpot.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Data/Players/PlayerData.h"
#include "Model/Cards/HonourRecruit/HorPlayerRecruitModel.h"
#include "Util/Players/PlayerUtil.h"

namespace jackpot {
namespace {

// Added to a sort key to lift a card above the rest, so ordinary keys must stay below it. Club
// 20888 and player 10020000 give 20888000 + 10020000 = 30908000 in preview(), well under this.
constexpr long long kComesFirst = 100000000;

Ref<PlayerInstanceVo> materialCard(int picture) {
  constexpr int kMaterialPlayer = 10020936;
  const auto card = make<PlayerInstanceVo>();
  card->setPlayerId(kMaterialPlayer);
  card->setPosition(1);
  card->setZhuangTai(1);
  // Name, club and picture are set after this call, so that they hold whatever it writes to the
  // card. The player id is the same for each material, and the picture tells them apart.
  PlayerUtil::getInstance()->getPlayerInitData(*card, false);
  card->setName(texts::card("hp_dog_card"));
  card->setClub(0);
  card->setImage(picture);
  return card;
}

}  // namespace

Rows all() {
  Rows rows;
  CommonHonorJackpot::getInstance()->getAllJackpotInfo(rows);
  return rows;
}

Players honourPlayers(const Rows& rows) {
  PlayerData::Cards known;
  PlayerData::getInstance()->getAllGloryPlayers(known);
  Players players;
  // A row is left out if it is a material or if its player id has no entry in known, so the result
  // can be shorter than the rows.
  for (auto [id, row] : rows)
    if (PlayerInstanceVo* player = known.at(row.getPlayerId()); player && isPlayer(row)) players.push_back(Ref(player));
  return players;
}

Players preview(const Rows& rows, int pool, int ownClub) {
  Players players = honourPlayers(rows);
  // The largest key comes first, and cards with equal keys keep the order of the rows.
  std::ranges::stable_sort(players, std::greater(), [=](const Ref<PlayerInstanceVo>& player) {
    return (player->getClub() == ownClub ? kComesFirst : 0) + player->getClub() * 1000LL + player->getPlayerId();
  });
  if (pool != HorPlayerRecruitModel::Ordinary) return players;
  // Appended after the sort, so that the materials stay behind the players whatever their ids are.
  for (auto [id, row] : rows)
    if (isMaterial(row) && row.getJackpotType() == pool) players.push_back(materialCard(row.getPlayerId()));
  return players;
}

Players candidates(const Players& players, int clubKind, int ownClub, int wished) {
  constexpr int kWorldClub = 20888, kNeutralClub = 21000;
  const int club = clubKind == HorRecruitDesireVo::World     ? kWorldClub
                   : clubKind == HorRecruitDesireVo::Neutral ? kNeutralClub
                                                             : ownClub;
  // Works on a copy, because filtering and sorting change the list and DesirePop uses its own
  // again for the next wish.
  Players found = players;
  std::erase_if(found, [=](const Ref<PlayerInstanceVo>& player) { return player->getClubAdd() != club; });
  // With 500 as the wished id, its key becomes 100000500 and it comes before player 900.
  std::ranges::sort(found, std::greater(), [=](const Ref<PlayerInstanceVo>& player) {
    return (player->getPlayerId() == wished ? kComesFirst : 0) + player->getPlayerId();
  });
  return found;
}

Ref<PlayerInstanceVo> drawn(const HorRecruiPlayerVo& result) {
  if (isMaterial(result)) return materialCard(result.getPlayerId());
  if (!isPlayer(result)) return {};
  const auto card = make<PlayerInstanceVo>();
  card->setPlayerId(result.getPlayerId());
  // The settings below follow this lookup, so that whatever it writes to the card cannot replace
  // them.
  PlayerData::getInstance()->getPlayerInfoById(result.getPlayerId(), *card);
  card->setZhuangTai(1);
  card->setLevel(1);
  card->setStar(result.getHighlightType() == 1 ? 5 : 4);  // the star decides with which effect the card is revealed
  card->setZonghe(card->getCommentBase());
  return card;
}

}  // namespace jackpot
