#pragma once
#include "Scenes/Common/Pages/IconHub.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Tips/TipUtil.h"

// Helpers for the tables of the two activity hubs.
namespace hubRows {

// How the first visit of a day changes the red dot of an icon.
enum Visit {
  Plain,
  Marked,        // the visit is noted, but the dot does not depend on it
  New,           // a red dot until the visit
  NewUntilDone,  // a red dot until the panel itself notes the visit
};

constexpr HubEntry panel(int tag, int type, const char* icon, const char* door, Visit visit, bool (*dot)() = nullptr) {
  return {.tag = tag,
          .type = type,
          .icon = icon,
          .door = door,
          .dot = dot,
          .dotUntilSeen = visit == New || visit == NewUntilDone,
          .seen = visit == New || visit == Marked};
}

template <auto counter>
bool counted() {
  return (TipUtil::getInstance()->*counter)() >= 1;
}

inline bool always() { return true; }
inline bool isOutOfReview() { return !isUnderReview(); }

}  // namespace hubRows
