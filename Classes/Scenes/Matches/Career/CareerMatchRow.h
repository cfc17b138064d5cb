#pragma once
#include "Data/Campaigns/PlayerCareerMatch.h"
#include "engine/ui/widgets.h"

enum class CareerMode { Normal = 1, Elite };

// A match of a chapter, with its stars and the one button that fits its state: challenge, sweep or reset. It can only
// be played after the server has sent a result for it.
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
  Sprite* glow_ = nullptr;  // shown until the match is won
  bool reached_ = false;
};

int attemptsLeft(const PlayerCareerMatchVo& match);  // today; never below 0
