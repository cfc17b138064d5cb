#pragma once
#include "Model/Cards/PlayerSkin/SkinAttr.h"
#include "Scenes/Common/Cards/CardItem.h"

class PlayerSkinModel;

// What the screens about skins share.

Ref<CardItem> skinCard(const PlayerInstanceVo& player);  // a card that takes no touches

std::string attributeName(const SkinBonus& bonus);
// Adds the attribute's name and, in green, its percentage, starting at "place". Returns the x of their end.
float addSkinBonus(Node& line, const SkinBonus& bonus, Vec place, float gap = 3);

// Marks the skin as owned. If surplus fragments were exchanged for goods, a toast shows their number.
void takeComposedSkin(const PlayerSkinModel& answer, const PlayerInstanceVo& player, const PlayerSkinVo& skin);
