#pragma once
#include "Data/Competitions/TactialAdvanceData.h"
#include "engine/ui/widgets.h"

// A block of the campaign's first map. How it looks follows from its event and from how far ahead of the hero it lies.
class TacticalMapBlock : public ImageView {
 public:
  enum View { kWalked = 1, kPassed, kReachable, kShown, kAhead, kNext };  // reachable and shown ones have an event
  static constexpr int kGoal = 40;                                        // its plain block is not drawn

  explicit TacticalMapBlock(const Ref<TacticalMapBlockVo>& block);
  void updateBlockView(const TacticalMapBlockVo& hero);
  void hideIcon();
  void playShowAni();  // its row was passed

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
