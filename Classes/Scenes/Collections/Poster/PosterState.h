#pragma once
#include <array>

#include "Base/Texts.h"
#include "Data/Items/PosterData.h"
#include "Data/Records/TeamRecords.h"

inline std::string posterQualityPicture(int quality) { return formatted("PosterCardLevelText_%d.png", quality); }

// So many tickets of a pool are worth a red dot.
inline constexpr int kPosterTicketsForDot = 20;

// What follows from a poster's row, the club's record of it and the pieces held. Parts count from 1.
class PosterState {
 public:
  static constexpr int kParts = 4, kTopQuality = 5;
  enum Part { kMissing, kHeld, kActive };

  PosterState(const PosterDataVo& poster, const PosterUserVo* own) : poster_(poster), own_(own) {}

  bool isComposed() const { return own_ && own_->getCompose() > 0; }
  int piece(int part) const;
  Part state(int part) const;
  int count(Part wanted) const;
  long long held() const;  // of all four pieces

  int baseValue(int part) const { return valueAt(poster_.getQuality(), part); }
  long long value(int part) const;  // what it adds now

  int cost() const;  // of the next advance, in pieces; 0: the table knows none
  bool hasStagesLeft(int maxStage) const { return cost() > 0 && own_->getStage() < maxStage; }
  bool canAdvance(int maxStage) const { return hasStagesLeft(maxStage) && held() >= cost(); }
  bool deservesDot(int maxStage) const;

 private:
  int valueAt(int quality, int part) const;

  const PosterDataVo& poster_;
  const PosterUserVo* own_;
};
