#pragma once
#include <string>

#include "Data/Record.h"
#include "engine/scene/geometry.h"

// A position of a formation, or on the bench.
struct PositionData : BaseObject {
  FIELD(int, PosId)            // 1: the goalkeeper; 2 to 11 from the back to the front
  FIELD(Vec, PosPoint)         // position of the card on the pitch view
  FIELD(std::string, PosDesc)  // part of picture names: "pos%s.png"
};

struct FormationData : BaseObject {
  FIELD(int, FormationId)
  FIELD(std::string, Description)  // part of the names of its buttons' pictures: "%s_1t.png"
  Dictionary<PositionData> positionDic;
};

// The positions of the eleven players in each formation, from "newlineup2.xml".
class LineupHelp : public Object {
 public:
  static LineupHelp* getInstance();
  LineupHelp();
  FormationData* getFormationById(int id) const { return formationDic.at(id); }  // null: unknown formation

  Dictionary<FormationData> formationDic;
};
