/*
 * Builds the card and the bonus text that the skin screens draw, and records a skin that has just
 * been composed.
 */
#include "Scenes/Cards/PlayerSkin/SkinParts.h"

#include "Base/Texts.h"
#include "Data/Players/PlayerDataItem.h"
#include "Model/Cards/PlayerSkin/PlayerSkinModel.h"
#include "Model/Cards/PlayerSkin/PlayerSkins.h"
#include "Scenes/Common/Pops/CommonTip.h"

Ref<CardItem> skinCard(const PlayerInstanceVo& player) {
  auto card = make<CardItem>();
  card->setConfigData(make<ConfigCardItem>(player));
  card->refuseTouches();
  return card;
}

std::string attributeName(const SkinBonus& bonus) { return PlayerDataItem::getInstance()->nameOf(bonus.type); }

// Both labels are anchored at their left edge, so the name's width plus the gap places the
// percentage, and its own x plus its width is the returned end.
float addSkinBonus(Node& line, const SkinBonus& bonus, Vec place, float gap) {
  Label* name = line.add(make<Label>(attributeName(bonus)), place);
  Label* percent = line.add(
      make<Label>(formatted(bonus.place.slot == 1 ? "+%d%% " : "+%d%%", bonus.percent), 20.0f, Color{0, 255, 0}),
      place.x + name->width() + gap, place.y);
  for (Label* label : {name, percent}) label->setAnchor(0, 0.5f);
  return percent->position().x + percent->width();
}

void takeComposedSkin(const PlayerSkinModel& answer, const PlayerInstanceVo& player, const PlayerSkinVo& skin) {
  // With award status 1, 50 fragments held and 30 needed, the toast reports 20; with 30 or fewer
  // held there is none.
  const int held = skins::markComposed(player, skin.getId());
  if (answer.getAwardStatus() == 1 && held > skin.getNeedNum())
    CommonTip::show(texts::popup("gainDebris1", held - skin.getNeedNum()));
}
