#pragma once
#include "Model/Clans/Contention/ContentionRecords.h"
#include "engine/ui/scroll.h"

enum class BlockType { None = 0, Club = 1, Training = 2, LargeTraining = 3, Nest = 4 };

// Returns what is on a field of one of the four maps; fields count from 1.
BlockType getBlockType(int mapType, int field);

enum class FieldLook { Neutral = 1, Own = 2, Enemy = 3 };
std::string fieldPicture(BlockType block, int club, FieldLook look);  // "" for BlockType::None

// The stadiums of the contention on a map that scrolls sideways.
class ContentionMap : public Widget {
 public:
  void setMapType(int mapType);
  int mapType() const { return mapType_; }
  // When the society's home ground first appears, the map scrolls to its side.
  void show(const Dictionary<SocietyStadiumInfoVo>& stadiums);

  Call<const SocietyStadiumInfoVo&> onStadium;

 private:
  void refreshImgView(ImageView& field, SocietyStadiumInfoVo& stadium, BlockType block);
  void cellDefendTouchEvent(Widget* field);

  int mapType_ = 0;
  ScrollView* fields_ = nullptr;
  bool firstJump_ = true;
};
