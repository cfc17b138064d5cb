#pragma once
#include "Data/Table.h"

// One of the choices that a remould or an assessment offers, with its name.
struct ReformItemVo : BaseObject {
  FIELD(int, Id)  // 1, 2, 3 ...
  FIELD(int, ItemId)
  FIELD(std::string, Name)
  FIELD(int, CLubId)
};

enum class NamesOf { DataItems, Skills, GrowTypes, Equipment, Clubs, CampaignTypes };

// Adds the names that the ids ("12,15,31") have in a table. Their keys are 1, 2, 3 ... in the table's order.
void addNames(NamesOf table, std::string_view ids, Dictionary<ReformItemVo>& names);
