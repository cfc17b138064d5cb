#pragma once
#include "Data/Campaigns/PlayerCareerMatch.h"
#include "Scenes/Common/Pops/Pop.h"

// A match with three stars. "start" gets the number of sweeps; it offers the reset if no attempt is left.
struct CareerSweep {
  Ref<PlayerCareerMatchVo> match;
  Call<int> start;
};

// Returns the number of sweeps that the button for several sweeps shows and sends.
int severalSweeps(const PlayerCareerMatchVo& match);

// Base of the pops before and after a sweep: stamina, remaining attempts, and the two buttons. Positions count from the
// middle of the board.
class CareerSweepPop : public Pop {
 protected:
  static constexpr int kOverScreen = 120;
  explicit CareerSweepPop(const CareerSweep& sweep) : sweep_(sweep) {}
  void addFrame(std::string_view picture, const Tap& close);
  void addOffer(float lineY, float buttonsY);
  Node& content() const { return *content_; }

 private:
  void addSweepButton(const char* picture, int count, Vec place, const Tap& tap);
  void sweepOnce() { sweep(1); }
  void sweepSeveral() { sweep(severalSweeps(*sweep_.match)); }
  void sweep(int count);

  CareerSweep sweep_;
  Node* content_ = nullptr;
};

class PlayerCareerSaoDangPop : public CareerSweepPop {
 public:
  static PlayerCareerSaoDangPop* show(Node* screen, const CareerSweep& sweep);  // "screen" null: over the running scene
  explicit PlayerCareerSaoDangPop(const CareerSweep& sweep) : CareerSweepPop(sweep) {}
  bool init() override;
};
