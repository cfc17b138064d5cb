#pragma once
#include "Data/Table.h"

struct FormationVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)  // begins with the numbers of defenders, midfielders and forwards: "442"
  FIELD(std::string, Desc)
  FIELD(int, Image)
  FIELD(std::string, Buff)  // buffs in the tactical campaign: id@level@active#...
};

class Formation : public Reader<Formation> {
 public:
  void getFormationList(Dictionary<FormationVo>& formations);
  void getFormationInfoById(int id, FormationVo& formation);  // without the buffs
};
