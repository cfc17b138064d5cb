#pragma once
#include "Data/Table.h"

// An area of the cultural tourism, or one level of an area.
struct CulturalTourismGrapVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)  // the area
  FIELD(int, Level)
  FIELD(int, Exper)
  FIELD(int, TotleExp)  // needed for the level
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(std::string, Award)  // "1-5-30|2-7-12": a flat 30 for attribute 5, 12 percent for attribute 7
  FIELD(int, Img)
  FIELD(int, AddType)
};

struct CulturalTourismStoriseVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)   // the area
  FIELD(int, Space)  // number of the story in the area
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, Pic)
  FIELD(std::string, Add)  // "0-0-25-4": 2.5 for the line 4 (1 forward, 2 midfield, 4 defence, 8 goal)
  FIELD(int, ActiveStatus)
};

class CulturalTourismData : public Reader<CulturalTourismData> {
 public:
  const Dictionary<CulturalTourismGrapVo>& getAllCulturalTourismData();  // areas
  const TextDictionary<CulturalTourismGrapVo>& getCTAddeData();          // levels by "area-level"
  const TextDictionary<CulturalTourismStoriseVo>& getStoriesData();      // by "area-number"
  int maxLevel();                                                        // highest level of any area
  int getNeedExp(int type, int level);

  // Returns the bonuses of an area's level, one per line. Mode 1 adds an empty line between them. Sets "attribute" to
  // the attribute of the last bonus.
  std::string getAddDesc(int level, int type, int mode, int& attribute);
  // These functions return the bonus of a story as text.
  std::string getAddDesc2(std::string_view add);
  std::string getAddDesc(std::string_view name, std::string_view add);

 private:
  config::Kept<Dictionary<CulturalTourismGrapVo>> areas_;
  config::Kept<TextDictionary<CulturalTourismGrapVo>> levels_;
  config::Kept<TextDictionary<CulturalTourismStoriseVo>> stories_;
};
