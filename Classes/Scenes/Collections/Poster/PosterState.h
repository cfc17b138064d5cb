#pragma once
#include <array>

#include "Base/Texts.h"
#include "Data/Items/PosterData.h"
#include "Data/Records/TeamRecords.h"

inline std::string posterQualityPicture(int quality) { return formatted("PosterCardLevelText_%d.png", quality); }

// A red dot appears when the player has this number of tickets for a pool.
inline constexpr int kPosterTicketsForDot = 20;

// Derives a poster's state from its table row, the club's record of it, and the number of pieces held. Parts count from
// 1.
class PosterState {
 public:
  static constexpr int kParts = 4, kTopQuality = 5;
  enum Part { kMissing, kHeld, kActive };

  PosterState(const PosterDataVo& poster, const PosterUserVo* own) : poster_(poster), own_(own) {}

  bool isComposed() const { return own_ && own_->getCompose() > 0; }
  int piece(int part) const;
  Part state(int part) const;
  int count(Part wanted) const;
  long long held() const;  // number of pieces, of all four parts together

  int baseValue(int part) const { return valueAt(poster_.getQuality(), part); }
  long long value(int part) const;  // the part's present bonus

  int cost() const;  // pieces for the next upgrade; 0: there is none
  bool hasStagesLeft(int maxStage) const { return cost() > 0 && own_->getStage() < maxStage; }
  bool canAdvance(int maxStage) const { return hasStagesLeft(maxStage) && held() >= cost(); }
  bool deservesDot(int maxStage) const;

 private:
  int valueAt(int quality, int part) const;

  const PosterDataVo& poster_;
  const PosterUserVo* own_;
};
