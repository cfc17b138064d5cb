#pragma once
#include <string>

#include "engine/base/object.h"

struct EquipmentInstanceVo;
struct PlayerInstanceVo;

// One criterion of a filter: which of its options, counted from 1, are chosen. At first all are.
class FilterGroup {
 public:
  FilterGroup() = default;
  explicit FilterGroup(int size) : size_(size) {}

  int size() const { return size_; }
  bool has(int option) const { return option >= 1 && option <= size_ && !(dropped_ & bit(option)); }
  bool all() const { return dropped_ == 0; }
  bool none() const { return size_ > 0 && dropped_ == everything(); }
  bool passes(int option) const { return all() || has(option); }  // with all chosen, also what has no option
  void set(int option, bool chosen) { dropped_ = chosen ? dropped_ & ~bit(option) : dropped_ | bit(option); }
  void setAll(bool chosen) { dropped_ = chosen ? 0 : everything(); }
  bool operator==(const FilterGroup&) const = default;

 private:
  static unsigned bit(int option) { return 1u << (option - 1); }
  unsigned everything() const { return (1u << size_) - 1; }
  int size_ = 0;
  unsigned dropped_ = 0;
};

// What a list is narrowed to. Its screen keeps one of the records below, and GuideFilterPop edits it. Groups that a
// record does not use have no options.
struct GuideFilter : Object {
  enum Kind { kPlayer = 100, kEquip, kCoach, kLineupPlayer, kClerk, kJersey };

  bool narrows() const;  // anything at all is left out
  void reset();
  bool passes(const PlayerInstanceVo& player) const;    // by club bonus club, own position and stars
  bool passes(const EquipmentInstanceVo& piece) const;  // by category, initial stars and name

  Kind kind;
  FilterGroup clubs, positions, types, departments;
  FilterGroup stars;  // counted downwards: the last option is one star
  std::string searchName;

 protected:
  explicit GuideFilter(Kind which) : kind(which) {}
};

struct GuideFilterPlayer : GuideFilter {  // OK posts "GuidePlayerPanel"
  GuideFilterPlayer();
};
struct GuideFilterEquip : GuideFilter {  // "GuideEquipPanel"
  GuideFilterEquip();
};
struct GuideFilterCoach : GuideFilter {  // "GuideCoachPanel"; ask types.passes(coachType)
  GuideFilterCoach();
};
struct GuideFilterLineupPlayer : GuideFilter {  // "GuideLineupPanel"
  GuideFilterLineupPlayer();
};
struct GuideFilterClerk : GuideFilter {  // "GuideClerkPanel"; ask departments.passes(department)
  GuideFilterClerk();
};
struct GuideFilterJersey : GuideFilter {  // "GuideJerseyPanel"
  GuideFilterJersey();
};
