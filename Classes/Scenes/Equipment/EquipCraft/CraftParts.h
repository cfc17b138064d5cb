#pragma once
#include <string>

#include "Scenes/Common/Labels/CoinLabels.h"
#include "engine/ui/widgets.h"

// Shared by the screens that remould and identify equipment.

// Adds an item's icon, which shows the item's description when tapped. "over" is CostLook::over.
void addMaterial(Widget& on, int item, float width, Vec place, const char* over);

LabelCoin* addAmount(Widget& on, const char* name, const Ref<LabelCoin>& amount, Vec place);

// Returns an identified attribute as text: "射门 +12".
std::string identifiedText(int attribute, int value);
