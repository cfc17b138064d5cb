#pragma once
#include "Data/Competitions/TactialAdvanceData.h"
#include "engine/ui/widgets.h"

// A block of the campaign's first map. Its look depends on its event and its distance from the hero.
class TacticalMapBlock : public ImageView {
 public:
  enum View { kWalked = 1, kPassed, kReachable, kShown, kAhead, kNext };  // kReachable and kShown have an event
  static constexpr int kGoal = 40;  // id of the block at the end, which has no ground

  explicit TacticalMapBlock(const Ref<TacticalMapBlockVo>& block);
  void updateBlockView(const TacticalMapBlockVo& hero);
  void hideIcon();
  void playShowAni();  // to be called when the hero has passed the block's row

  View view() const { return view_; }
  TacticalMapBlockVo& block() const { return *block_; }
  static bool leadsTo(const TacticalMapBlockVo& from, int id);
  static View viewOf(const TacticalMapBlockVo& block, const TacticalMapBlockVo& hero);

 private:
  void showGround();
  void showEvent(int rowsAhead);
  void showValue(float y);
  void filled();

  const Ref<TacticalMapBlockVo> block_;
  View view_ = kAhead;
  ImageView *ground_ = nullptr, *icon_ = nullptr;
};
