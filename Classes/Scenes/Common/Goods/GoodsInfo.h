#pragma once
#include "Control/TapItem.h"
#include "Data/Records/GoodsVo.h"

// What goods of any kind are: their name in texts, their large card, and what a tap on them opens.
std::string goodsName(const GoodsVo& goods);

// Of a player, an honour player, a piece of equipment or a coach; none for others.
Ref<TapItem> goodsCard(int id, int goodsType, bool tells);

// The screen or pop of the record that a widget carries as its user object.
void showGoodsInfo(const Node* widget);
void showInfoWhenTapped(TapItem& widget);
