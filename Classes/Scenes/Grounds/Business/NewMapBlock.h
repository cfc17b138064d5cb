#pragma once
#include "Model/Grounds/Business/BusinessRecords.h"
#include "engine/ui/widgets.h"

// A cell on the strip of America or Europe: a tile, and on it what has been found there.
class NewMapBlock : public Panel {
 public:
  NewMapBlock(const BusinessInfoVo& info, int area);
  void refreshBlock(const BusinessInfoVo& info, bool animated);  // "animated": the player has just settled the cell

 private:
  void initItem(const BusinessInfoVo& info, bool animated);
  void showEvent(const BusinessInfoVo& info);
  void showAdventure(const BusinessInfoVo& info, bool animated);
  void showCalm(const BusinessInfoVo& info, bool animated);
  void need(const char* layout);
  void load(int part, const std::string& picture);
  void gainAnim(Widget& flying);
  void gainJlAnim();
  void removeNode();

  const int area_;
  ImageView* tile_ = nullptr;
  Widget* item_ = nullptr;
  Widget* flying_ = nullptr;
  int zBefore_ = 0;
};
