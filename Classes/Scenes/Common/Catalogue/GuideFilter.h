#pragma once
#include <string>

#include "engine/base/object.h"

struct EquipmentInstanceVo;
struct PlayerInstanceVo;

// One criterion of a filter: which of its options are chosen. Options count from 1; at first all of them are chosen.
class FilterGroup {
 public:
  FilterGroup() = default;
  explicit FilterGroup(int size) : size_(size) {}

  int size() const { return size_; }
  bool has(int option) const { return option >= 1 && option <= size_ && !(dropped_ & bit(option)); }
  bool all() const { return dropped_ == 0; }
  bool none() const { return size_ > 0 && dropped_ == everything(); }
  // Returns whether things with this option pass. If all options are chosen, things without an option pass, too.
  bool passes(int option) const { return all() || has(option); }
  void set(int option, bool chosen) { dropped_ = chosen ? dropped_ & ~bit(option) : dropped_ | bit(option); }
  void setAll(bool chosen) { dropped_ = chosen ? 0 : everything(); }
  bool operator==(const FilterGroup&) const = default;

 private:
  static unsigned bit(int option) { return 1u << (option - 1); }
  unsigned everything() const { return (1u << size_) - 1; }
  int size_ = 0;
  unsigned dropped_ = 0;
};

// The criteria by which a list is filtered. A screen keeps one of the records below, and GuideFilterPop changes it.
// Criteria that a record does not use have no options.
struct GuideFilter : Object {
  enum Kind { kPlayer = 100, kEquip, kCoach, kLineupPlayer, kClerk, kJersey };

  bool narrows() const;  // whether the filter leaves anything out
  void reset();
  // Checks the club that counts for bonuses, the player's own position, and his stars.
  bool passes(const PlayerInstanceVo& player) const;
  bool passes(const EquipmentInstanceVo& piece) const;  // by category, initial stars and name

  Kind kind;
  FilterGroup clubs, positions, types, departments;
  FilterGroup stars;  // in descending order: the last option is one star
  std::string searchName;

 protected:
  explicit GuideFilter(Kind which) : kind(which) {}
};

struct GuideFilterPlayer : GuideFilter {  // for players; OK posts "GuidePlayerPanel"
  GuideFilterPlayer();
};
struct GuideFilterEquip : GuideFilter {  // for equipment; OK posts "GuideEquipPanel"
  GuideFilterEquip();
};
// For coaches; OK posts "GuideCoachPanel". To check a coach, call types.passes(coachType).
struct GuideFilterCoach : GuideFilter {
  GuideFilterCoach();
};
struct GuideFilterLineupPlayer : GuideFilter {  // for players of a lineup; OK posts "GuideLineupPanel"
  GuideFilterLineupPlayer();
};
// For clerks; OK posts "GuideClerkPanel". To check a clerk, call departments.passes(department).
struct GuideFilterClerk : GuideFilter {
  GuideFilterClerk();
};
struct GuideFilterJersey : GuideFilter {  // for kits; OK posts "GuideJerseyPanel"
  GuideFilterJersey();
};
