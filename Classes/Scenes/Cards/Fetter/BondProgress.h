#pragma once
#include "Data/Items/FetterGiftData.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Scenes/Common/Cards/AttributeGains.h"

// Level and experience of a player's bond. A level's row in the table has the total experience at which that level is
// complete. If the row also has a price, the bond stays at that level until the price is paid.
class BondProgress {
 public:
  static constexpr int kTopLevel = 70;
  struct Bar {
    int level;
    long long filled, span;
    float percent() const;
  };

  BondProgress() = default;
  explicit BondProgress(const PlayerInstanceVo& player);  // reads the player's bond from team state

  int level() const { return level_; }
  int stage() const { return row_.getFetterLevel(); }
  int exp() const { return exp_; }
  const PlayerFetterVo& row() const { return row_; }
  bool isTop() const { return level_ >= kTopLevel; }
  bool mustBreak() const { return row_.getBreakNum() > 0 && exp_ >= row_.getExp(); }
  long long expToCap() const { return expToCap_; }

  Bar bar(long long pendingExp = 0) const;  // as it would be after gifts that bring so much experience
  EightValues bonuses() const { return spread(row_.getPropBonusAll(), row_.getPropBonusSingle()); }
  EightValues gainsOfGifts(long long pendingExp) const;
  EightValues gainsOfBreak() const;

 private:
  EightValues spread(int all, int single) const;
  EightValues gainsAt(const PlayerFetterVo& later) const;

  int level_ = 1, exp_ = 0;
  int favoured_ = 0;  // the attribute kind of his first skill
  long long expToCap_ = 0;
  PlayerFetterVo row_;
};
