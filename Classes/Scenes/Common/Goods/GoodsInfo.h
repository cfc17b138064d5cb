#pragma once
#include "Control/TapItem.h"
#include "Data/Records/GoodsVo.h"

// Returns the name of any goods, for texts.
std::string goodsName(const GoodsVo& goods);

// Returns the large card of a player, an honour player, a piece of equipment or a coach; null for other goods. With
// "tells", a tap shows their description.
Ref<TapItem> goodsCard(int id, int goodsType, bool tells);

// Opens the screen or pop for the record that the widget has as its user object.
void showGoodsInfo(const Node* widget);
void showInfoWhenTapped(TapItem& widget);
