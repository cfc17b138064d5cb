#pragma once
#include "Data/Items/PosterData.h"
#include "Data/Records/GoodsVo.h"
#include "Data/Records/SkillVo.h"
#include "Data/Records/TeamRecords.h"
#include "Scenes/Common/Cards/BoardItem.h"
#include "Scenes/Common/Labels/TipItem.h"

// A poster in the collection.
struct ConfigPosterItem : BaseObject {
  FIELD(int, ActiveNum)  // pieces put up, 0 to 4
  FIELD(bool, ShowTip)
  Ref<PosterDataVo> poster;
  Ref<PosterUserVo> own;  // none: the club has nothing of it
};

// What its fixed layers show changes, never their size. The opacity of a poster cannot be changed.
class PosterItem : public BoardItem {
 public:
  PosterItem();
  void setConfigData(const Ref<ConfigPosterItem>& item);  // none: the last picture stays, and the item counts as empty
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

// A piece of a poster as it is drawn.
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

class SkillItem : public RecordItem<SkillVo> {
 public:
  SkillItem() : RecordItem("propertybkg000.png") {}
  void setConfigData(const Ref<SkillVo>& skill);
  void setGrayEnabled(bool grey) { greyBoard(grey); }
};
