#pragma once
#include "Data/Campaigns/PlayerCareerMatch.h"
#include "Scenes/Common/Pops/Pop.h"

// A match with three stars, and who sweeps it so many times, or offers the reset when no attempt is left.
struct CareerSweep {
  Ref<PlayerCareerMatchVo> match;
  Call<int> start;
};

// What the button for several sweeps says and sends.
int severalSweeps(const PlayerCareerMatchVo& match);

// What the pops before and after a sweep share: the stamina and the attempts that are left, and the two buttons. Places
// are counted from the middle of the board.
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
  static PlayerCareerSaoDangPop* show(Node* screen, const CareerSweep& sweep);  // no screen: over the running scene
  explicit PlayerCareerSaoDangPop(const CareerSweep& sweep) : CareerSweepPop(sweep) {}
  bool init() override;
};
