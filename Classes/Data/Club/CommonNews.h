#pragma once
#include "Data/Table.h"

// A notice of the game.
struct SystemAfficheVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Title)
};

class CommonNews : public Reader<CommonNews> {
 public:
  void getCommonNewsList(Dictionary<SystemAfficheVo>& notices);
};
