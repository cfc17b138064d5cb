#pragma once
#include <vector>

#include "Model/Matches/Career/PlayerCareerModel.h"
#include "Scenes/Matches/Career/CareerMatchRow.h"
#include "engine/ui/scroll.h"

// The normal or the elite matches of a chapter, and below them the reward for all their stars. One row at a time shows
// its details.
class CareerMatchList : public ListView {
 public:
  enum Reward { StarsMissing, Ready, Claimed };

  explicit CareerMatchList(CareerMode mode) : mode_(mode) {}
  CareerMode mode() const { return mode_; }

  void build(int categoryId, int diamonds);  // does nothing if the rows are already there
  void clear();                              // removes all rows, for the next chapter
  // "results" has those matches that the player has reached, in the order of the rows. Returns the sum of their stars.
  long long showResults(const Dictionary<PlayerCareerMatchResultVo>& results);
  void showReward(int status, int stars, int needed);

  CareerMatchRow* rowOf(int matchId) const;
  CareerMatchRow* touched() const { return rowOf(touchedId_); }  // the row whose button was tapped last
  void countAttempts(int attempts);                              // adds used attempts to that row
  void resetAttempts();

  Call<CareerMatchRow&, CareerMatchRow::Wish> onWish;
  Call<> onClaim;

 private:
  void addReward(int diamonds);
  void toggle(CareerMatchRow& row);
  void leadTo(size_t index, size_t reached);
  void wish(CareerMatchRow& row, CareerMatchRow::Wish wish);
  void claim() { onClaim(); }

  CareerMode mode_;
  std::vector<CareerMatchRow*> matches_;
  Widget* reward_ = nullptr;
  int touchedId_ = 0;
  int ledTo_ = -1;  // index of the row that was last opened automatically; it is not opened again if the user closes it
};
