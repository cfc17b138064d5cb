#pragma once
#include "Model/Matches/Smackdown/SmackdownRecords.h"
#include "engine/scene/geometry.h"

// The state of the event, as far as the screen needs it.
struct SmackdownStage {
  enum Kind { NotOpen, Running, Lost, Won } kind = NotOpen;
  int number = 0;  // 1 to 3: the running stage, or the one in which the event has ended

  static SmackdownStage of(const SmackdownStateVo& state) {
    constexpr int kLast = 3, kGoalsToWin = 3;
    const int number = state.getBossStage();
    if (number < 1 || number > kLast) return {};
    if (state.getBossStatus() == SmackdownStateVo::Running) return {Running, number};
    if (state.getBossStatus() != SmackdownStateVo::Ended) return {};
    return {number == kLast && state.getVisitScore() >= kGoalsToWin ? Won : Lost, number};
  }
  bool runs() const { return kind == Running; }
  bool operator==(const SmackdownStage&) const = default;
};

inline constexpr Color kSmackOrange{254, 135, 17};
