#pragma once
#include "Model/Matches/Smackdown/SmackdownRecords.h"
#include "engine/scene/geometry.h"

// Where the event is, as the screen tells it apart.
struct SmackdownStage {
  enum Kind { NotOpen, Running, Lost, Won } kind = NotOpen;
  int number = 0;  // 1 to 3: the stage that runs, or in which it has ended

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
