#pragma once
#include "Data/Items/PosterData.h"
#include "Data/Records/GoodsVo.h"
#include "Data/Records/SkillVo.h"
#include "Data/Records/TeamRecords.h"
#include "Scenes/Common/Cards/BoardItem.h"
#include "Scenes/Common/Labels/TipItem.h"

// What a PosterItem shows: a poster of the collection, and what the club has of it.
struct ConfigPosterItem : BaseObject {
  FIELD(int, ActiveNum)  // number of pieces that are active, 0 to 4
  FIELD(bool, ShowTip)
  Ref<PosterDataVo> poster;
  Ref<PosterUserVo> own;  // null if the club has no piece of it
};

// Shows a poster of the collection. Its size and opacity never change.
class PosterItem : public BoardItem {
 public:
  PosterItem();
  void setConfigData(const Ref<ConfigPosterItem>& item);  // null: getEmpty() is true then, but the last picture stays
  void clearData() { setConfigData({}); }
  void setGrayEnabled(bool grey);
  void setOpacity(int) override {}
  ConfigPosterItem* item() const { return item_.get(); }

 private:
  Ref<ConfigPosterItem> item_;
  Sprite *picture_, *frame_;
  Label* name_;
  BitmapLabel* progress_;
  TipItem* tip_;
};

// Shows a piece of a poster that the player has won in a draw.
class PosterRecruitItem : public BoardItem {
 public:
  PosterRecruitItem();
  void setGoodsVo(const GoodsVo* goods);
  void setNew(bool isNew) { new_->setVisible(isNew); }
  void setGrayEnabled(bool grey);
  FIELD(int, Quality)

 private:
  void show(int picture, int piece);
  void clear();
  Sprite *icon_, *frame_, *new_;
};

// The small square of a skill.
class SkillItem : public RecordItem<SkillVo> {
 public:
  SkillItem() : RecordItem("propertybkg000.png") {}
  void setConfigData(const Ref<SkillVo>& skill);
  void setGrayEnabled(bool grey) { greyBoard(grey); }
};
