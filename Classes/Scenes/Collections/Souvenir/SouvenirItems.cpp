/*
 * Builds the souvenir tiles and the label for amounts of material. A tile gets its data as a
 * ConfigSouvenirItem, which holds a copy of the souvenir, so a later change to the club's
 * collection shows only after a new item is set.
 */
#include "Scenes/Collections/Souvenir/SouvenirItems.h"

#include "Data/Names/Currency.h"
#include "Scenes/Collections/Souvenir/SouvenirLook.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"

namespace {

constexpr int kTilePictureTag = 1, kTileMaskTag = 3;

}  // namespace

Ref<ConfigSouvenirItem> ConfigSouvenirItem::ofOwned(long long id) {
  const SouvenirVo* owned = id > 0 ? user().souvenirDic.at(id) : nullptr;
  return owned ? make<ConfigSouvenirItem>(*owned) : nullptr;
}

void SouvenirSmallItem::setConfigData(const Ref<ConfigSouvenirItem>& item) {
  if (!hold(item)) return;
  const SouvenirVo& shown = item->souvenirVo;
  Sprite* picture =
      put(AuditUtil::getInstance()->getSouvenirIcon(std::to_string(shown.getPropId()), false), kTilePictureTag);
  picture->add(make<Label>(formatted("Lv%d", shown.getLevel()), 22.0f), picture->width() - 5, 2)->setAnchor(1, 0);
  put("signinmask.png", kTileMaskTag)->setVisible(false);
  setFilled();
}

void SouvenirSmallItem::setGrayEnabled(bool grey) {
  // The mask exists only once setConfigData() has put it there, so a tile without one is left as
  // it is.
  if (Sprite* mask = part(kTileMaskTag)) mask->setVisible(grey);
}

void SouvenirBigItem::setConfigData(const Ref<ConfigSouvenirItem>& item) {
  if (!hold(item)) return;
  const SouvenirVo& shown = item->souvenirVo;
  Sprite* picture = put(largePicture(shown));
  // The height is tested first, so a souvenir 3 wide and 4 high gets 300, not 200. Only the
  // horizontal scale changes: a picture 400 wide shown at 300 is scaled by 0.75. Smaller souvenirs
  // keep their own width, and a picture of width 0 is skipped to avoid dividing by zero.
  const float across = shown.getHeight() > 3 ? 300 : shown.getWidth() > 2 ? 200 : picture->width();
  if (picture->width() > 0) picture->setScale(across / picture->width(), 1);
  setFilled();
}

SouvenirMaterialLabel::SouvenirMaterialLabel(const char* name) : LabelCoin("0", 20, Currency::SouvenirMaterial) {
  setName(name);
  setColor(kColor);
}

SouvenirMaterialLabel* SouvenirMaterialLabel::addHeld(Node& sheet, const std::string& caption) {
  const float y = LayoutHelp::getInstance()->getMidLayoutTop() - 935;
  Label* label = sheet.add(make<Label>(caption, 20.0f), 5, y);
  label->setAnchor(0, 0.5f);
  // The place depends on the width of the finished caption: a caption 60 wide puts the amount at x
  // 68.
  return sheet.add(make<SouvenirMaterialLabel>("material"), label->width() + 8, y);
}
