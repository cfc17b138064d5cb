#pragma once
#include "Model/Matches/Glory/GloryModel.h"
#include "engine/ui/widgets.h"

// A node on the map of the old glory road.
class GloryItem : public Widget {
 public:
  bool init() override;
  void onEnter() override;
  void setInfo(const Ref<GloryNodeVo>& node);  // null: nothing is redrawn
  Widget& touchArea() { return *touchArea_; }  // has the node's id as its tag

 private:
  void setGoImg(bool on);

  Ref<GloryNodeVo> node_;
  Widget* touchArea_ = nullptr;
};

// A line of dots from one node to the next. It has to be placed midway between them. While it plays, a light runs along
// it.
class GloryLine : public Widget {
 public:
  GloryLine(Vec from, Vec to);
  void playAnim();
  void stopPlayAnim();

 private:
  void showAll(const char* picture);
  void playAnimCb();

  std::vector<ImageView*> dots_;
  size_t next_ = 0;
};
