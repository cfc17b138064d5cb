/*
 * Shows one skin by its id, with no player's record behind it. A door builds the page from a boxed
 * id, and init reads the skin's row and lays out card, name, bonuses and description around the
 * middle of the screen.
 */
#include "Scenes/Cards/PlayerSkin/SingleSkinLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Cards/PlayerSkin/PlayerSkins.h"
#include "Scenes/Cards/PlayerSkin/SkinExchange.h"
#include "Scenes/Cards/PlayerSkin/SkinParts.h"

namespace {

// Shows the skin for goods that are a skin or its fragments.
Ref<Layer> makeSingleSkin(Object* shown) {
  // Anything but a boxed int gives an empty Ref, so no page is made.
  if (const auto* id = as<Box<int>>(shown)) return make<SingleSkinLayer>(id->value);
  return {};
}
// The door is called "PlayerSkinLayer" but makes a SingleSkinLayer, so search for that name to
// find who opens this page.
const Door singleSkinDoor{"PlayerSkinLayer", Door::ShownMaker(&makeSingleSkin)};

}  // namespace

bool SingleSkinLayer::init() {
  PlayerSkinVo skin;
  PlayerSkin::getInstance()->getPlayerSkinInfoById(skinId_, skin);
  setUp("cardskin_bkg.png", "qiuyhz", {.strip = true});
  const auto [x, y] = size().middle();

  // The card is fitted between the name and the top edge: with 300 of room, a card 400 high is
  // scaled to 0.75, and one that fits keeps its size.
  const float cardBottom = y + 84, room = top() - 6 - cardBottom;
  CardItem* card = add(skinCard(skins::dressedFromTable(skin.getIcon(), skinId_)), x, cardBottom + room / 2);
  card->setScale(std::min(1.0f, room / card->height()));
  add(make<TextView>(skin.getName()), x, y + 64)->setName("skinName");
  if (skin.getType() == skins::kRemoulded) add(make<TextView>(texts::popup("skinroad2")), x, y + 40);

  add(make<ImageView>("cardskin_bar1.png"), x, y - 14);
  Node* bonuses = add(make<Node>(), x, y - 78);
  bonuses->setName("bonuses");
  addSkinBonus(*bonuses, SkinBonus::of(skin, 1), {-198, 0});
  addSkinBonus(*bonuses, SkinBonus::of(skin, 2), {56, 0});

  add(make<ImageView>("cardskin_bar2.png"), x, y - 141);
  TextView* description = add(make<TextView>(skin.getDesc(), 22.0f), x, y - 164);
  description->setArea({620, 0});
  description->setAnchor(0.5f, 1);
  // The youth flag stays at its default of false, so a tap is answered by the skin's type alone.
  add(make<SkinExchange>())->setSkin(skin);
  return true;
}
