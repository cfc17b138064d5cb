#pragma once
#include "Data/Records/GoodsVo.h"

struct EquipmentInstanceVo;
struct PlayerInstanceVo;

// Goods that a day's reward has brought, in the form with one-letter members; by place, without the empty ones.
void readGained(const Json::Value& entries, Dictionary<GoodsVo>& goods);

// Cards and equipment come with their ids, so they are in the club at once.
PlayerInstanceVo& ownGainedCard(const GoodsVo& goods);
EquipmentInstanceVo& ownGainedEquipment(const GoodsVo& goods);
