#pragma once
#include "Data/Table.h"

// A candidate that a remould or an assessment offers, with its name.
struct ReformItemVo : BaseObject {
  FIELD(int, Id)  // 1, 2, 3 ...
  FIELD(int, ItemId)
  FIELD(std::string, Name)
  FIELD(int, CLubId)
};

enum class NamesOf { DataItems, Skills, GrowTypes, Equipment, Clubs, CampaignTypes };

// Adds the names that the ids ("12,15,31") have there, under 1, 2, 3 ... in the order of the table.
void addNames(NamesOf table, std::string_view ids, Dictionary<ReformItemVo>& names);
