/*
 * Draws the spirits worn by one player into a hexagon of slots and opens the attribute page for
 * that player on a tap. setCofigInfo() stores player and spirits together, so the tap passes on
 * the player last shown.
 */
#include "Scenes/Cards/FightSpirit/FightSpiriteEquipLittle.h"

#include "Control/LayerController.h"
#include "Scenes/Cards/FightSpirit/FightSpiritAttrLayer.h"
#include "Util/Helpers/Util.h"
#include "engine/base/text.h"
#include "engine/ui/layout.h"

FightSpiriteEquipLittle::FightSpiriteEquipLittle(int layerType) : wearer_{.layerType = layerType} {
  setName("fight spirits");
  Widget* root = add(loadLayout("FSEquipLittle.json"));
  setSize(root->size());
  setAnchor(0.5f, 0.5f);
  root->setAnchor(0.5f, 0.5f);
  root->setPosition(size().middle());
  hexagon_ = root->get("bg");
  hexagon_->onTap(this, &FightSpiriteEquipLittle::tapped);
  // Starts with player 0 and no spirits, so each slot has its empty look until real data comes.
  setCofigInfo(0, {});
}

void FightSpiriteEquipLittle::setCofigInfo(long long playerId, const Dictionary<FightSpiritVo>& spirits) {
  wearer_.playerId = playerId;
  wearDic_ = spiritsWornBy(playerId, spirits);
  for (int slot = 1; slot <= kSpiritSlots; ++slot) {
    // The worn spirits are keyed by slot; a null result shows the "d_" widget instead of the
    // picture.
    const FightSpiritVo* spirit = wearDic_.at(slot);
    auto* picture = hexagon_->get<ImageView>(std::to_string(slot));
    picture->setVisible(spirit);
    if (spirit) picture->load(formatted("fs_item_%d.png", spirit->getQuality()));
    hexagon_->get(formatted("d_%d", slot))->setVisible(!spirit);
  }
}

void FightSpiriteEquipLittle::tapped() {
  if (Util::alphaTouchCheck(*hexagon_, hexagon_->touchNow(), "fs_item_bg.png"))
    LayerController::getInstance()->pushSubLayer(make<FightSpiritAttrLayer>(wearer_));
}
