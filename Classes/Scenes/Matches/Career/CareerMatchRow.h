#pragma once
#include "Data/Campaigns/PlayerCareerMatch.h"
#include "engine/ui/widgets.h"

enum class CareerMode { Normal = 1, Elite };

// A match of a chapter with its stars and the one thing that can be done with it. Until the server has named a result
// for it, it is not reached and cannot be played.
class CareerMatchRow : public Panel {
 public:
  static constexpr float kHeight = 95;
  enum Wish { Challenge, Sweep, Reset };

  CareerMatchRow(const Ref<PlayerCareerMatchVo>& match, CareerMode mode) : match_(match), mode_(mode) {}
  bool init() override;
  void onEnter() override;

  const Ref<PlayerCareerMatchVo>& match() const { return match_; }
  void showResult(bool starsPopUp);
  void showAttempts();
  bool isReached() const { return reached_; }
  bool isExpanded() const { return details_ != nullptr; }
  void setExpanded(bool expanded);

  Call<CareerMatchRow&> onPlate;
  Call<CareerMatchRow&, Wish> onWish;

 private:
  void addDetails();
  void tapPlate() { onPlate(*this); }
  void challenge() { onWish(*this, Challenge); }
  void sweep() { onWish(*this, Sweep); }
  void reset() { onWish(*this, Reset); }

  Ref<PlayerCareerMatchVo> match_;
  CareerMode mode_;
  Widget *head_ = nullptr, *details_ = nullptr;
  Button* challenge_ = nullptr;
  Sprite* glow_ = nullptr;  // on the match that waits for its first win
  bool reached_ = false;
};

int attemptsLeft(const PlayerCareerMatchVo& match);  // today; never below 0
