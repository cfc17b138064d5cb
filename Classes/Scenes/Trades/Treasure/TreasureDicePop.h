#pragma once
#include "Scenes/Common/Pops/Pop.h"

class Armature;
struct MovementEvent;

// The dice of a throw: one large die, or up to ten small ones. When they have come to rest, or after a tap, the pop
// closes and posts "StartMove" with their sum.
class TreasureDicePop : public Pop {
 public:
  static constexpr size_t kMostDice = 10;
  static TreasureDicePop* show(const std::vector<int>& numbers) { return Pop::show<TreasureDicePop>(numbers); }
  explicit TreasureDicePop(const std::vector<int>& numbers) : numbers_(numbers) {}
  bool init() override;
  void onEnter() override;
  void touchEnded(const Touch& touch) override;

 private:
  void animCallBack(const MovementEvent& event);
  void hide();

  std::vector<int> numbers_;
  std::vector<Armature*> diceArr_;
};
