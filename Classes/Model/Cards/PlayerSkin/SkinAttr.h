#pragma once
#include <string>
#include <string_view>
#include <vector>

struct PlayerSkinVo;

// One of the two bonuses of a skin.
struct SkinSlot {
  int skinId = 0, slot = 0;
  bool operator==(const SkinSlot&) const = default;
};

struct SkinBonus {
  SkinSlot place;
  int type = 0, percent = 0;
  static SkinBonus of(const PlayerSkinVo& skin, int slot);  // slot 1 is the first bonus, any other the second
};

// The two skin bonuses that count for a player. His card stores them as "12-2#15-1": skin and slot of each.
struct SkinAttr {
  SkinSlot main, second;

  static SkinAttr parse(std::string_view text);  // malformed parts become empty
  std::string text() const;
};

// A choice of at most two bonuses of different attributes. The higher one becomes the main one.
class SkinPicks {
 public:
  enum Outcome { Done, SameAttribute, Full };

  explicit SkinPicks(std::vector<SkinBonus> picked = {}) : picked_(std::move(picked)) {}
  Outcome toggle(const SkinBonus& bonus);
  bool has(const SkinSlot& place) const;
  bool isComplete() const { return picked_.size() == 2; }
  SkinAttr attr() const;

 private:
  std::vector<SkinBonus> picked_;
};
