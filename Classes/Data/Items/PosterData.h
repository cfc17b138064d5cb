#pragma once
#include "Data/Items/Property.h"

// A poster of four pieces, which are items.
struct PosterDataVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Quality)
  FIELD(std::string, Name)
  FIELD(std::string, Pic)
  FIELD(int, Part1)
  FIELD(int, Part2)
  FIELD(int, Part3)
  FIELD(int, Part4)
};

// The bonuses of a poster's parts after its quality has been raised.
struct PosterQualityUpVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, BaseQuality)
  FIELD(int, UpQuality)
  FIELD(int, Cost)
  FIELD(int, Part1Pos)
  FIELD(int, Part1Value)
  FIELD(int, Part2Pos)
  FIELD(int, Part2Value)
  FIELD(int, Part3Pos)
  FIELD(int, Part3Value)
  FIELD(int, Part4Pos)
  FIELD(int, Part4Value)
};

// The posters, and the pieces that the club holds.
class PosterData : public Reader<PosterData> {
 public:
  const Dictionary<PosterDataVo>& getAllData();
  const Dictionary<PosterDataVo>& getAllPartData();  // posters by the item ids of their pieces
  const PosterDataVo* getPosterDataById(int id);
  const PosterDataVo* getPosterDataByPartId(int itemId);
  std::string getPropIds();  // all pieces: "101-102-103"

  const Dictionary<PosterQualityUpVo>& getAllQualityUpData();
  const PosterQualityUpVo* getQualityUpData(int baseQuality, int upQuality);

  // The pieces that the club holds, by item id.
  Dictionary<PropertyVo>& getPropDic() { return pieces_; }
  void purgeSelf() { pieces_.clear(); }
  int getPropNum(int itemId);
  void setPropNum(int itemId, int num);  // does nothing if no such piece is held yet
  int addPropNum(int itemId, int num);   // 1: the piece is new
  // Returns 2 if the part (1 to 4) is among the activated ones, 1 if its piece is held, otherwise 0.
  int getPartState(std::string_view activatedParts, int partIndex, int itemId);

 private:
  config::Kept<Dictionary<PosterDataVo>> posters_, parts_;
  config::Kept<Dictionary<PosterQualityUpVo>> qualities_;
  Dictionary<PropertyVo> pieces_;
};
