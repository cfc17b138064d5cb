#pragma once
#include <string>

#include "Data/Record.h"
#include "engine/scene/geometry.h"

// A place of a formation, or of the bench.
struct PositionData : BaseObject {
  FIELD(int, PosId)            // 1: the goalkeeper; 2 to 11 from the back to the front
  FIELD(Vec, PosPoint)         // where a card stands on the pitch view
  FIELD(std::string, PosDesc)  // as in the names of pictures: "pos%s.png"
};

struct FormationData : BaseObject {
  FIELD(int, FormationId)
  FIELD(std::string, Description)  // of its buttons: "%s_1t.png"
  Dictionary<PositionData> positionDic;
};

// Where the eleven stand, formation by formation ("newlineup2.xml").
class LineupHelp : public Object {
 public:
  static LineupHelp* getInstance();
  LineupHelp();
  FormationData* getFormationById(int id) const { return formationDic.at(id); }  // none for an unknown one

  Dictionary<FormationData> formationDic;
};
