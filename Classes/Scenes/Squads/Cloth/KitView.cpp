/*
 * Joins a kit's record with its table row and derives from them the pictures, names and bonus
 * texts to show.
 */
#include "Scenes/Squads/Cloth/KitView.h"

#include "Base/Texts.h"
#include "Util/Phone/AuditUtil.h"

KitView::KitView(const ClothInfoVo& kit, const KitMode& mode) : level(kit.getLevel()), pieces(kit.getNum()) {
  TeamClothData::getInstance()->getTeamClothInfo(kit.getDebrisId(), mode.club(), row);
  // For a kit not yet made, at level -1, this asks for level 0.
  need = TeamClothData::getInstance()->getClothNeedCount(level + 1);
}

std::string KitView::picture() const {
  const AuditUtil& art = *AuditUtil::getInstance();
  return made() ? art.getClothIcon(row.getIcon()) : art.getClothDebrisIcon(row.getDebrisIcon());
}

// The growth counts tenths of a percent per level, with level 0 as the first step: growth 5 at
// level 2 gives 5 * 3 / 10 = 1.5, and level -1 gives 0.
float KitView::bonus(int ahead) const { return static_cast<float>(row.getAddGrow() * (level + 1 + ahead)) / 10; }
std::string KitView::percent(float bonus) { return formatted("+%.1f%%", bonus); }
std::string KitView::bonusText() const {
  return texts::cloth(formatted("add_type%d", row.getAddType())) + percent(bonus());
}

void KitView::showName(TextView& label, Widget& levelMark, PictureTextView& number, float behind) const {
  label.setText(name());
  levelMark.setVisible(level >= 1);
  // Needs the new text, since the label's width depends on it.
  levelMark.setX(label.position().x + label.width() * behind - 5);
  number.setText(formatted("/%d", level));
}
