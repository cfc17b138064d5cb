#pragma once
#include "Model/Cards/PlayerSkin/SkinAttr.h"
#include "Scenes/Common/Cards/CardItem.h"

class PlayerSkinModel;

// What the screens about skins share.

Ref<CardItem> skinCard(const PlayerInstanceVo& player);  // only to look at

std::string attributeName(const SkinBonus& bonus);
// The attribute and, in green, its percent, from the place on. Answers where they end.
float addSkinBonus(Node& line, const SkinBonus& bonus, Vec place, float gap = 3);

// The club has the skin now; the fragments that were left over are told.
void takeComposedSkin(const PlayerSkinModel& answer, const PlayerInstanceVo& player, const PlayerSkinVo& skin);
