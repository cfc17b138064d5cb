/*
 * Describes a stop of the campaign map and the reader that loads stops by area or leads from a
 * stop back to its area.
 */
#pragma once
#include "Data/Table.h"

// A stop on the world map of the campaign.
struct PveCategoryVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, AreaId)
  FIELD(std::string, Name)
  FIELD(int, Icon)
  FIELD(int, PositionX)
  FIELD(int, PositionY)
  FIELD(int, OpenStatus)
};

class PveCategory : public Reader<PveCategory> {
 public:
  void getPveCategoryDicByState(int areaId, Dictionary<PveCategoryVo>& categories);
  void getPveCategoryByState(int areaId, std::vector<PveCategoryVo>& categories);
  int getAreaIdByCategoryId(int categoryId);
};
