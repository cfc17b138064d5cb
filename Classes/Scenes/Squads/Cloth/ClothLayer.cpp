/*
 * Shows the kit that the squad wears, the bonuses of its kits and a button to the bag. Every entry
 * redraws all of it from mode_, so the same screen serves the club, the clan and the best world
 * cup. The mark on the bag button tells whether some kit can be made or evolved, and its status is
 * kept in TipUtil, outside this screen.
 */
#include "Scenes/Squads/Cloth/ClothLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Squads/Cloth/ClothBagLayer.h"
#include "Scenes/Squads/Cloth/KitView.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

const Door clothDoor{"ClothLayer", [](int) { return Ref<Layer>(make<ClothLayer>()); }};

bool canGrow(const ClothInfoVo& kit) {
  // An unmade kit has level -1, so this asks for the cost of level 0. A need of 0 means the
  // highest level and must not count as affordable, although any number of pieces would cover it.
  const int need = TeamClothData::getInstance()->getClothNeedCount(kit.getLevel() + 1);
  return need > 0 && kit.getNum() >= need;
}

}  // namespace

bool ClothLayer::init() {
  setUp("cloth_bg.jpg", "qdqy", {.ground = PageFrame::UnderUpperEdge});
  const float middle = width() / 2, foot = bottom() - 48;
  auto* bag = add(GmControl::createTextButton("wdqyg", {this, &ClothLayer::bagBtnCallback}), middle, foot);
  tip_ = bag->add(make<TipItem>(), bag->width() - 13, bag->height() - 13);
  auto* rules =
      add(GmControl::createImageButton("btn_text_gz.png", {this, &ClothLayer::gzBtnCallback}), Vec{560, foot}, 3);
  rules->setName("rules");
  kit_ = addLayout("teamCloth_1.json", {middle, height() * 0.75f - 50});
  title_ = addLayout("teamCloth_2.json", {middle, height() / 2 - 50});
  bonuses_ = addLayout("teamCloth_3.json", {middle, height() / 2 - 240});
  return true;
}

void ClothLayer::onEnter() {
  SubLayer::onEnter();
  updateInfo();
  // The mark would point to something that cannot be done in a mode without evolving, so it stays
  // off there.
  mode_.evolves() ? updateTip() : tip_->setShown(false);
}

void ClothLayer::updateInfo() {
  const KitView kit(mode_.worn(), mode_);
  kit_->get<ImageView>("cloth")->load(kit.picture());
  for (const char* icon : {"icon1", "icon2"})
    kit_->get<ImageView>(icon)->load(AuditUtil::getInstance()->getClubIcon(mode_.club()));
  Widget* level = title_->get("level");
  kit.showName(*title_->get<TextView>("name"), *level, *level->get<PictureTextView>("num"));

  Widget* labels = bonuses_->get("addValue");
  int place = 0;
  // The labels are tagged from 1 in the order of kKitBonuses, so that order must match the layout.
  for (int kind : kKitBonuses) {
    const int value = numberIn(mode_.bonuses().at(kind));
    auto* label = labels->get<TextView>(++place);
    // Values are in tenths of a percent: 25 becomes 2.5, and the cast keeps the half that integer
    // division would drop. Zero or less shows the text for no bonus in grey.
    label->setText(texts::cloth(formatted("add_type%d", kind)) +
                   (value > 0 ? KitView::percent(static_cast<float>(value) / 10) : texts::cloth("add_none")));
    label->setColor(value > 0 ? colors::white : Color{165, 165, 165});
  }
  bonuses_->get<TextView>("desc")->setText(kit.row.getDesc());
}

void ClothLayer::updateTip() {
  TipUtil& tips = *TipUtil::getInstance();
  const Dictionary<ClothInfoVo>& bag = user().clothBagDic;
  if (!bag.empty() && !user().getClothSyncFlag()) {  // otherwise the server's last status is newer than the bag
    bool any = false;
    for (auto [place, kit] : bag) any = any || canGrow(kit);
    // Stored first and read back below, so that a fresh bag and a kept status lead to the mark in
    // the same way. After an evolution the sync flag is 1, and the stored status is used until the
    // bag is loaded again.
    tips.setLevelStatus(any);
  }
  tip_->setShown(tips.getLevelStatus() >= 1);
}

void ClothLayer::bagBtnCallback() { LayerController::getInstance()->pushSubLayer(make<ClothBagLayer>(mode_)); }
void ClothLayer::gzBtnCallback() { CommonRulePop::show(49); }
