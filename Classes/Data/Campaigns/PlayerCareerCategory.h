#pragma once
#include "Data/Records/CareerMatchVo.h"
#include "Data/Table.h"

// A chapter of the player career. The stars and the elite state come from the server.
struct PlayerCareerCategoryVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, club)  // 0: all clubs
  FIELD(int, CategoryId)
  FIELD(int, Icon)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, Diamond)
  FIELD(int, Openlevel)
  FIELD(int, Star)
  FIELD(int, needStar)
  FIELD(int, EliteStar)
  FIELD(int, EliteStatus)
  FIELD(int, DiamondCount)
};

// The table has rows for all clubs, and additional rows for single clubs.
class PlayerCareerCategory : public Reader<PlayerCareerCategory> {
 public:
  using Categories = Dictionary<PlayerCareerCategoryVo>;  // by category id
  void getPlayerCareerCategoryDic(int club, Categories& categories);
  void getCategoryMatchInfo(int club, int categoryId, CareerMatchVo& stage);
  int getMatchIcon(int club, int categoryId);
  void getNameCareerCategoryDic(int club, int lastCategoryId, Categories& names);  // sets the ids 1, 2, 3 ...
};
