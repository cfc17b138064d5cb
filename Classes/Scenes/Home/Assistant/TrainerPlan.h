#pragma once
#include "Model/Home/Assistant/TrainerModel.h"

// The job that the player puts together for the trainer. It begins with the choices of the last job, if they can still
// be played.
class TrainerPlan {
 public:
  // The values are the tags of the widgets.
  enum Mode { kEliteClubs = 101, kTower, kEuroCup, kPeak };
  enum Arrow {
    kFewerEvents = 1001,
    kMoreEvents,
    kBossOff,
    kBossOn,
    kInspireOff,
    kInspireOn,
    kPreviousCup,
    kNextCup,
    kFewerMatches,
    kMoreMatches
  };

  explicit TrainerPlan(const TrainerOffer& offer = {});
  const TrainerOffer& offer() const { return offer_; }
  const HelpTrainMatchVo& job() const { return job_; }

  bool plays(Mode mode) const { return job_.*flagOf(mode) == 1; }
  bool playsAny() const { return plays(kEliteClubs) || plays(kTower) || plays(kEuroCup) || plays(kPeak); }
  bool canStep(Arrow arrow) const;
  long long getNeedDiamond() const;

  // Both return the key of the text that explains a refusal, or "".
  const char* choose(Mode mode, bool chosen);
  const char* step(Arrow arrow);

 private:
  static int HelpTrainMatchVo::*flagOf(Mode mode);
  const char* refusalOf(Mode mode) const;  // null: the mode can be played; "": it can't, and there is no text
  void restore(const HelpTrainMatchVo& last);
  void setCup(size_t index);
  long long eliteClubsPrice() const;
  long long euroCupPrice() const;

  TrainerOffer offer_;
  HelpTrainMatchVo job_;
  size_t cupIndex_ = 0;
};
