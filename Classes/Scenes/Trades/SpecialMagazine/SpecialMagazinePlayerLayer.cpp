/*
 * Lists the club's players who can be on the cover and hands the chosen one to the caller.
 * gather() makes one item per player and offers it under the player's id. The rows read their data
 * back from that item, and chosen() uses the id to find it again.
 */
#include "Scenes/Trades/SpecialMagazine/SpecialMagazinePlayerLayer.h"

#include <algorithm>
#include <set>
#include <tuple>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Players/PlayerData.h"
#include "Scenes/Common/Cards/PlayerRow.h"
#include "Util/Team/UserData.h"

SpecialMagazinePlayerLayer::SpecialMagazinePlayerLayer(const IntDictionary& popularity, int coverPlayerId,
                                                       const Chosen& chosen)
    : popularityDic_(popularity), coverPlayerId_(coverPlayerId), chosen_(chosen) {
  preset({coverPlayerId});
}

bool SpecialMagazinePlayerLayer::init() {
  add(make<Sprite>("clan_bg.jpg"), size().middle(), -1);
  return setUp("qylb", "magazinePlayer.json");
}

int SpecialMagazinePlayerLayer::popularityOf(int playerId) const {
  constexpr int kFirst = 10;
  return numberIn(popularityDic_.at(playerId), kFirst);
}

// Lists the cover player first, then the others by their popularity.
void SpecialMagazinePlayerLayer::gather() {
  constexpr int kLeastStars = 4;
  std::set<int> listed;
  std::vector<Ref<ConfigCardItem>> items;
  for (auto [id, player] : user().playerDic) {
    // A player needs four stars at present, unless his honour status is 1.
    if (player.getStar() < kLeastStars && player.getHonourStaus() != 1) continue;
    // Several cards of the same player give one row, made from the first card met.
    if (!listed.insert(player.getPlayerId()).second) continue;
    const auto item = make<ConfigCardItem>();
    Card& shown = item->playerVo;
    shown.setPlayerId(player.getPlayerId());
    shown.setImage(player.getImage());
    // The row shows the initial stars, although the filter above uses the present ones.
    shown.setStar(player.getInitStar());
    shown.setCommentBase(player.getCommentBase());
    shown.setPosition(player.getPosition());
    shown.setClub(player.getClub());
    shown.setLegend(player.getLegend());
    shown.setName(player.getName());
    if (player.getHonourStaus() != 0) {
      shown.setHonourStar(1);
      shown.setHonourStaus(player.getHonourStaus());
    }
    // The experience field carries the popularity here: the sorting below and showRow() both read
    // it as such.
    shown.setExp(popularityOf(player.getPlayerId()));
    items.push_back(item);
  }
  // With std::greater, true comes before false and larger numbers come first. A cover player with
  // popularity 10 therefore stands above another with 300. Equal popularity is decided by the
  // comment base, then by the id, which is unique in this list.
  std::ranges::stable_sort(items, std::greater(), [this](const Ref<ConfigCardItem>& item) {
    const Card& player = item->playerVo;
    return std::tuple(player.getPlayerId() == coverPlayerId_, player.getExp(), player.getCommentBase(),
                      player.getPlayerId());
  });
  for (const Ref<ConfigCardItem>& item : items) offer(item->playerVo.getPlayerId(), item);
}

void SpecialMagazinePlayerLayer::showRow(Widget& row, const Pick& pick) {
  showPlayer(row, itemOf(pick));
  row.get<TextView>("popularity")->setText(texts::activity("sm_zmd_count", itemOf(pick)->playerVo.getExp()));
}

void SpecialMagazinePlayerLayer::showInfo(const Pick& pick) {
  const auto item = make<ConfigCardItem>();
  Card& player = item->playerVo;
  PlayerData::getInstance()->getPlayerInfoById(static_cast<int>(pick.id), player);
  // A comment base above 0 is used as it is; otherwise the value is worked out for the player.
  player.setZonghe(player.getCommentBase() > 0 ? player.getCommentBase() : user().getNackedPlayerZhanli(player));
  player.setLevel(1);
  openScreen("NewCardInfoLayer", item);
}

void SpecialMagazinePlayerLayer::chosen(const Ids& ids) {
  // With no id chosen, the caller isn't called. Otherwise only the first id counts, and the caller
  // gets the card that gather() filled, with the popularity as its experience.
  for (const Pick& pick : picks())
    if (!ids.empty() && pick.id == ids.front()) return chosen_(itemOf(pick)->playerVo);
}
