#pragma once
#include "Model/Matches/Glory/GloryNewModel.h"
#include "engine/ui/widgets.h"

// Draws the stages of a line on the map of its story. Stages without a node on the map are left out.
class GloryStageMap : public Object {
 public:
  explicit GloryStageMap(Widget& root) : root_(root) {}

  void show(int storyId, const Dictionary<GloryNewMatchVo>& stages);
  void putOutGlow();
  int currentStage() const { return current_; }  // id of the current stage; 0: there was none yet

  Call<> onCurrentTapped;

  // Hidden parts of the layout are also moved outside the window.
  static void showPart(Widget& part, bool shown);

 private:
  void chooseMap(int storyId);
  void showStage(Widget& node, const GloryNewMatchVo& stage, int storyId);
  void light(const Widget& button);
  void onStage(Widget* button);

  Widget& root_;
  Widget* map_ = nullptr;
  Node* glow_ = nullptr;
  int current_ = 0;
};
