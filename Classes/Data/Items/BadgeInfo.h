#pragma once
#include "Data/Table.h"

struct BadgeVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, Status)  // 1: shown in lists
};

// A badge in a list, with its bonus and the person it honours.
struct BadgeListlVo : BadgeVo {
  FIELD(std::string, Uid)
  FIELD(int, Num)
  FIELD(int, Position)  // position on the honour page
  FIELD(bool, Selected)
  FIELD(int, SortScore)
  FIELD(std::string, PeopleName)
  FIELD(std::string, MoreDesc)
  FIELD(int, AttPosition)
  FIELD(int, Attr)
  FIELD(int, AttrValue)
  FIELD(int, SortIdx)
};

class BadgeInfo : public Reader<BadgeInfo> {
 public:
  void getBadgeInfoById(int id, BadgeVo& badge);
  void getAllBadges(Dictionary<BadgeListlVo>& badges);
  void getAllNewBadges(Dictionary<BadgeListlVo>& badges);  // only those of the legend palace
};
