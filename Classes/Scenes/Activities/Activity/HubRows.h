#pragma once
#include "Scenes/Common/Pages/IconHub.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Tips/TipUtil.h"

// The words in which the tables of the two activity hubs are written.
namespace hubRows {

// What the day's first visit means to an icon.
enum Visit {
  Plain,
  Marked,        // it is noted, but the dot does not depend on it
  New,           // a red dot until then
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
