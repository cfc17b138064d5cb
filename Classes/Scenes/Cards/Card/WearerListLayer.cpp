/*
 * Lists the players who can wear one piece of equipment, ticks the present wearer and sends the
 * change. gather() offers the candidates by the score from scoreOf(), and showRow() adds what each
 * of them wears in that slot now. chosen() compares the tick with the present wearer and asks the
 * server if they differ; onChanged() then updates the gear, the players and the team's strength.
 */
#include "Scenes/Cards/Card/WearerListLayer.h"

#include <algorithm>
#include <utility>

#include "Model/Equipment/Gear/GearStore.h"
#include "Scenes/Cards/Card/CardRules.h"
#include "Scenes/Cards/Card/OwnedPlayerRow.h"
#include "Scenes/Common/Cards/EquipRow.h"
#include "Util/Team/UserData.h"

namespace {

// Returns what the player wears in the slot of this piece.
const EquipmentInstanceVo* wornInPlaceOf(const EquipmentInstanceVo& piece, long long playerId) {
  for (auto [id, worn] : user().equipmentDic)
    if (worn.getPid() == playerId && worn.getCategory() == piece.getCategory()) return &worn;
  return nullptr;
}

}  // namespace

bool WearerListLayer::init() {
  kind_.unticks = true;
  kind_.closes = false;
  return setUp("qylb", "wearerRow.json");
}

void WearerListLayer::onEnter() {
  // Read before the base class runs, so that it describes the list as it was on entry. Without
  // picks this is the first visit, and no extra build() is needed.
  const bool isBack = !picks().empty();
  PlayerPickList::onEnter();
  if (isBack) build();  // the card's screen may have changed the player's equipment
}

long long WearerListLayer::wearer() const {
  const EquipmentInstanceVo* piece = user().equipmentDic.at(equipId_);
  return piece ? piece->getPid() : 0;
}

void WearerListLayer::gather() {
  const long long present = wearer();
  // Ticks the wearer when he differs from the one ticked last, so a rebuild with the same wearer
  // leaves the user's own tick alone. The first call compares with -1 and therefore always
  // presets, even with 0 for nobody.
  if (std::exchange(preset_, present) != present) preset({present});
  for (auto [id, player] : user().playerDic)
    if (const Score score = scoreOf(player, id == present)) {
      // The present wearer can be unticked even while he is away.
      const bool locked = player.getOutStatus() == 1 && id != present;
      offer(id, make<ConfigItem>(), *score, locked);
    }
}

PlayerPickList::Score WearerListLayer::scoreOf(const Card& player, bool wears) const {
  // An empty score keeps the player out of the list.
  if (player.getPosition() < 1 || player.getRecruit() == 1) return {};
  return cardRules::wearerScore(player, wears);
}

void WearerListLayer::showRow(Widget& row, const Pick& pick) {
  constexpr int kMostShown = 9999;
  Card* player = user().playerDic.at(pick.id);
  if (!player) return row.setVisible(false);
  showOwnedPlayer(row, *player);
  row.get<ImageView>("line")->load(formatted("selfpos%d.png", player->getSelfPosition()));
  // A rating of 12000 is shown as 9999.
  row.get<PictureTextView>("rating")->setText(std::min(player->getZonghe(), kMostShown));
  const EquipmentInstanceVo* piece = user().equipmentDic.at(equipId_);
  // For the present wearer this finds the piece itself.
  const EquipmentInstanceVo* worn = piece ? wornInPlaceOf(*piece, pick.id) : nullptr;
  row.get<TextView>("worn")->setText(worn ? attributeText(*worn) : "");
}

void WearerListLayer::showInfo(const Pick& pick) { openOwnedPlayer(pick.id); }

void WearerListLayer::chosen(const Ids& ids) {
  // onChanged() reads newWearer_, so it must not change while a request is open.
  if (change_.waiting()) return;
  newWearer_ = ids.empty() ? 0 : ids.front();
  // Nothing has changed, also when the piece had no wearer and nobody is ticked, so the layer
  // closes without a request.
  if (newWearer_ == wearer())
    leftItemCb(nullptr);
  else if (newWearer_ == 0)
    change_.ask(this, &WearerListLayer::onChanged, &EquipmentModel::equipUnload, equipId_);
  else
    change_.ask(this, &WearerListLayer::onChanged, &EquipmentModel::replaceEquipWithPositionAndId, newWearer_,
                equipId_);
}

void WearerListLayer::onChanged() {
  // The old wearer must be read before the gear changes, since wearer() looks at the piece itself.
  const long long before = wearer();
  if (newWearer_ == 0)
    clubGear().takeOff(equipId_);
  else
    clubGear().wear(newWearer_, equipId_);
  // Both the player who lost the piece and the one who got it are updated; either id can be 0, for
  // nobody.
  for (const long long id : {before, newWearer_}) clubGear().playerChanged(id);
  user().setPlayerBattleSyncFlag(1);
  user().calcBattleZhanli();
  // The response may arrive after the layer has left the stage; the data is updated all the same.
  if (isOnStage()) leftItemCb(nullptr);
}
