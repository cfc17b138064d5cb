/*
 * Builds the list from which the relation pages pick players, in one of two forms: several cards
 * to combine, or a single card for the wash and dissolve pages. The set functions store the
 * callback, tick the cards already chosen and set up the page. gather() settles which card stands
 * for each player, scoreOf() goes by that map, and chosen() hands the result to the callback of
 * the form in use.
 */
#include "Scenes/Cards/Relation/RelationPlayerListLayer.h"

#include "Base/Texts.h"
#include "Scenes/Cards/Relation/RelationGroups.h"
#include "Scenes/Common/Cards/PlayerRow.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Players/SelfPlayerRelationUtil.h"
#include "Util/Team/UserData.h"

namespace {

// Recruit 1 rules a card out whatever else it has. Honour status 1 passes at any star, while other
// cards need 4 to 8 stars, so status 0 with 3 stars fails.
bool canRelate(const PlayerInstanceVo& player) {
  return player.getRecruit() != 1 && (player.getHonourStaus() == 1 || (player.getStar() >= 4 && player.getStar() <= 8));
}

void showStageStatus(Widget& row, int playerId, int stage) {
  constexpr Color kLockedBoundFree[] = {{166, 166, 166}, {255, 255, 255}, {0, 255, 0}};
  const int status = SelfPlayerRelationUtil::getInstance()->getPlayerRelationStatus(playerId, stage);
  const Node* caption = row.get(formatted("caption%d", stage));
  auto* text = row.get<TextView>(formatted("status%d", stage));
  text->setText(texts::reinforce(formatted("relationcell%d", status)));
  // The status has to be 1 to 3, as it indexes the table after 1 is subtracted; status 3 is drawn
  // in green.
  text->setColor(kLockedBoundFree[status - 1]);
  text->setX(caption->position().x + caption->width());
}

}  // namespace

void RelationPlayerListLayer::setCombineArr(const Ids& chosen, const Call<const Ids&>& done) {
  kind_ = {.most = relation::Members().size(), .unticks = true, .tooMany = texts::reinforce("fullcount")};
  combined_ = done;
  preset(chosen);
  setUp("qylb", "relationCombineRow.json");
}

void RelationPlayerListLayer::setWash(long long chosen, const Call<long long>& done) {
  selected_ = done;
  preset({chosen});
  setUp("qylb", "relationMemberRow.json");
}

void RelationPlayerListLayer::setRemove(long long chosen, const Call<long long>& done) {
  kind_.unticks = true;
  setWash(chosen, done);
}

// Lists one card of each player. If the opener has ticked a card, that one is listed instead of its duplicates, and
// keeps its tick.
void RelationPlayerListLayer::gather() {
  firstCards_.clear();
  for (auto [id, player] : user().playerDic)
    if (canRelate(player) && (isTicked(id) || !firstCards_.contains(player.getPlayerId())))
      firstCards_[player.getPlayerId()] = id;
  // scoreOf() reads firstCards_, so the map has to be complete before the base class gathers.
  PlayerPickList::gather();
}

PlayerPickList::Score RelationPlayerListLayer::scoreOf(const Card& player, bool ticked) const {
  const auto first = firstCards_.find(player.getPlayerId());
  if (first == firstCards_.end() || first->second != player.getId()) return {};
  // Only the single pick leaves out players who cannot be washed. The combine list keeps them, and
  // showRow() hides the tick of those who cannot be combined.
  if (!combines() && !SelfPlayerRelationUtil::getInstance()->isCanWash(player.getPlayerId())) return {};
  return PlayerUtil::getMajorPlayerScore2(ticked, player.getPosition(), player.getSex(), player.getHonourStaus(),
                                          player.getStar(), player.getLevel(), player.getPlayerId());
}

void RelationPlayerListLayer::showRow(Widget& row, const Pick& pick) {
  const Ref<ConfigCardItem> item = itemOf(pick);
  const Card& player = item->playerVo;
  showPlayer(row, item, {.gradeLimit = 350, .gradeGap = 11, .honourStars = false});
  if (!combines()) return row.get<TextView>("value")->setText(ratingText(player.getZonghe()));
  row.get("tick")->setVisible(SelfPlayerRelationUtil::getInstance()->isCanCombine(player.getPlayerId()));
  row.get<ImageView>("club")->load(AuditUtil::getInstance()->getClubIcon(player.getClub(), "default002.png"));
  for (const int stage : relation::kStages) showStageStatus(row, player.getPlayerId(), stage);
}

void RelationPlayerListLayer::chosen(const Ids& ids) {
  // An empty pick is passed on when combining but dropped for a single pick, so the page behind
  // keeps its player.
  if (combines())
    combined_(ids);
  else if (!ids.empty())
    selected_(ids.front());
}
