/*
 * Fills one row with a piece of equipment, the relation's name and its bonus. The constructor lays
 * out empty widgets, setRelationVo() then fills them from a record, and setActive() switches only
 * the shade and the status picture, so neither call depends on the other. Both ids stay 0 until
 * the first setRelationVo().
 */
#include "Scenes/Cards/CardInfo/EquipRelationPanel.h"

#include "Base/Texts.h"
#include "Data/Items/Equipment.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Equipment/Gear/GearTexts.h"

namespace {

constexpr TextKey kUnbound{texts::cardinfo, "hp_equip_desc"}, kOneAttribute{texts::cardinfo, "equipadd"},
    kAllAttributes{texts::cardinfo, "equipadd1"};

}  // namespace

EquipRelationPanel::EquipRelationPanel() {
  const auto mask = make<ImageView>("info_mask1.png");
  setSize(mask->size());
  const float middle = height() / 2;
  piece_ = addNode(make<EquipSmallItem>(), 73, middle);
  name_ = addText<TextView>(*this, "", {144, middle + 20}, {.size = 24, .color = {255, 255, 0}});
  name_->setFontSize(30);
  bonus_ = addText<TextView>(*this, "", {144, middle - 20}, {.size = 24});
  status_ = add(make<ImageView>("info_jihuo2.png"), 558, middle);
  mask_ = add(mask, size().middle());
  mask_->setName("inactive");
}

void EquipRelationPanel::setRelationVo(const PlayerRelationVo& relation, bool unboundHonour) {
  relationId_ = relation.getRelation1Id();
  equipRelationId_ = relation.getRelationId();
  auto item = make<ConfigEquipItem>();
  // The division drops the last digit of the relation id: 30215 looks up equipment 3021.
  Equipment::getInstance()->getEquipInfoById(relationId_ / 10, item->equipVo);
  piece_->setConfigData(item, true);
  name_->setText(relation.getName());
  // unboundHonour wins over whatever the record grants; a type of 0 or less takes the text without
  // an attribute name.
  bonus_->setText(unboundHonour                ? kUnbound.text()
                  : relation.getAddType1() > 0 ? kOneAttribute.text(relation.getAddType1Name(), relation.getAddValue1())
                                               : kAllAttributes.text(relation.getAddValue1()));
}

void EquipRelationPanel::setActive(bool active) {
  mask_->setVisible(!active);
  status_->load(active ? "info_jihuo.png" : "info_jihuo2.png");
}
