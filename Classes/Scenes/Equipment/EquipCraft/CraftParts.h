#pragma once
#include <string>

#include "Scenes/Common/Labels/CoinLabels.h"
#include "engine/ui/widgets.h"

// What the screens that remould and identify equipment have in common.

// A tap on it tells what the item is; "over" as in CostLook.
void addMaterial(Widget& on, int item, float width, Vec place, const char* over);

LabelCoin* addAmount(Widget& on, const char* name, const Ref<LabelCoin>& amount, Vec place);

// "射门 +12", as identification shows an attribute.
std::string identifiedText(int attribute, int value);
