#pragma once
#include "Model/Draws/LuckyTree/LuckyTreeModel.h"
#include "Scenes/Common/Pages/PageTarget.h"
#include "engine/draw/armature.h"

class ControlButton;

// The three trees, a page for each, with the prizes that hang on them.
class LuckyTreePages : public Panel {
 public:
  static constexpr float kHeight = 630;

  explicit LuckyTreePages(float arrowsY);
  void show(const Dictionary<LuckyTreeTreeVo>& trees);
  void jumpTo(int page) { pages_->jumpToPage(page); }
  LuckyTreeTreeVo* tree() const;  // tree of the visible page; null before the first response
  bool areMoving() const { return !areAtRest(*pages_); }
  void shake();

  Call<> onTurn, onShaken;
  Call<Widget*> onPrize;

 private:
  void addPage(const char* armature);
  void hang(Widget& layer, const LuckyTreeTreePrize& prize, int tree, int place);
  void prizeTapped(Widget* prize) { onPrize(prize); }
  void turned();
  void stepPage(Control* arrow);
  void onMovement(const MovementEvent& event);

  PageView* pages_;
  PageTarget heading_;
  ControlButton *before_, *next_;
  std::vector<Ref<LuckyTreeTreeVo>> trees_;
  std::vector<Armature*> armatures_;
  std::vector<Widget*> layers_;  // parents of the prizes, one for each tree
};
