#pragma once
#include "Data/Records/GoodsVo.h"

struct PlayerInstanceVo;

// Goods that a day's reward has brought, in the form with one-letter members; by place, without the empty ones.
void readGained(const Json::Value& entries, Dictionary<GoodsVo>& goods);

// Rewards that come with their ids: cards and equipment are in the club at once, of all else the amount is counted.
//   for (auto [place, goods] : model.gained) ownGained(goods, goods.getGoodsType());
void ownGained(const GoodsVo& gained, int type);
PlayerInstanceVo& ownGainedCard(const GoodsVo& goods);
void ownGainedEquipment(const GoodsVo& goods);
