#pragma once
#include "Data/Records/GoodsVo.h"

struct PlayerInstanceVo;

// Reads the goods of a daily reward, whose members have names of one letter. The keys are positions; empty entries are
// left out.
void readGained(const Json::Value& entries, Dictionary<GoodsVo>& goods);

// Adds rewards to the club. Cards and equipment get their instance ids from the response, so they can be used at once.
// Of other goods only the amount changes.
//   for (auto [place, goods] : model.gained) ownGained(goods, goods.getGoodsType());
void ownGained(const GoodsVo& gained, int type);
PlayerInstanceVo& ownGainedCard(const GoodsVo& goods);
void ownGainedEquipment(const GoodsVo& goods);
