#pragma once
#include "Model/Countries/Anchor/WorldCupAnchorRecords.h"
#include "engine/ui/scroll.h"

class PageCountView;

// An anchor's picture, which fills the room.
class WorldCupAnchorItem : public Panel {
 public:
  WorldCupAnchorItem();
  void onExit() override;
  void updateAnchorItem(const WorldCupAnchorInfoVo& anchor);
  void switchTexture(int pose);  // shows a pose for some seconds; 1 is the usual pose

 private:
  void animActionCb1();
  void animActionCb2();
  std::string picture(int pose) const;

  bool lockStatus_ = false, animating_ = false;
  int anchorId_ = 0, level_ = 1, switchType_ = 1;
  ImageView *picture_, *pose_;
};

// A page for each anchor. The pages are made once, so anchors who are added later have none.
class WorldCupAnchorPanel : public Panel {
 public:
  WorldCupAnchorPanel();
  void updateData(const Dictionary<WorldCupAnchorInfoVo>& anchors);
  void switchAnchorType(int pose);  // changes the pose of the anchor who is shown
  void showAnchor(int anchorId);    // does not call onSwitch

  Call<int> onSwitch;  // called when the player has turned to another anchor

 private:
  void createAnchorPanel();
  WorldCupAnchorItem* item(int page) const { return as<WorldCupAnchorItem>(pages_->page(page)); }
  void pageViewEvent();

  Dictionary<WorldCupAnchorInfoVo> anchors_;
  int page_ = 0;
  PageView* pages_;
  PageCountView* dots_ = nullptr;
};

// A cord that switches when it is pulled down by 60 points.
class WorldCupAnchorSwitchItem : public PointWidget {
 public:
  WorldCupAnchorSwitchItem();
  void onExit() override;
  void pressed(const Touch& touch) override;
  void dragged(const Touch& touch) override;
  void released(const Touch& touch, bool inside) override;
  void cancelledTouch(const Touch& touch) override;
  void setBright(bool bright) override;

  Call<> onSwitch;

 protected:
  void look(bool pressed) override;

 private:
  void spring();
  Sprite *normal_, *pressed_;
  float startY_ = 0;
};
