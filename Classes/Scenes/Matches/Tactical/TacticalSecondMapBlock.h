#pragma once
#include "Data/Competitions/TactialAdvanceData.h"
#include "Model/Matches/Tactical/TacticalStrongholdVo.h"
#include "engine/ui/widgets.h"

// A block of the campaign's second map. There are 256 blocks, so each only has nodes for what is visible.
class TacticalSecondMapBlock : public ImageView {
 public:
  enum View { kOpen = 1, kFogged, kHidden };
  explicit TacticalSecondMapBlock(const Ref<TacticalMapBlockVo>& block);
  // "holder": the club that holds the stronghold; null: unknown, or no stronghold.
  void updateBlockView(const TacticalStrongholdVo* holder);
  void showHight(bool onPath);

  TacticalMapBlockVo& block() const { return *block_; }
  View view() const { return viewOf(*block_); }
  static View viewOf(const TacticalMapBlockVo& block);

 private:
  void showEvent(const TacticalStrongholdVo* holder);
  void showTeam(int icon);
  void showTitle(const std::string& picture, float y = -30);
  void showValue(long long value, float y);

  const Ref<TacticalMapBlockVo> block_;
  Sprite *tile_ = nullptr, *event_ = nullptr;
};

// Parent of the blocks. It does not draw those outside the view.
class TacticalBlockField : public Widget {
 public:
  explicit TacticalBlockField(const Node& view) : view_(view) {}
  bool reaches(const Node& child) const override;
  void visit(Canvas& canvas) override;

 private:
  Rect seen() const;
  const Node& view_;
};
