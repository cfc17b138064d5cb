#pragma once
#include "Data/Records/ActivityLotteryVo.h"
#include "engine/ui/widgets.h"

// The card of one match. An open match shows the odds and the buttons for bets, an ended one the result and the
// player's winnings.
class ActivityLotteryItem : public Panel {
 public:
  static constexpr float kHeight = 290;
  enum Kind { Open = 100, Ended = 101 };

  ActivityLotteryItem(const Ref<ActivityLotteryVo>& quiz, Kind kind);

  Call<ActivityLotteryVo&> onBet, onRecord, onClaim;

 private:
  void addTeam(const std::string& name, int rank, bool home);
  void addMiddle();
  void addOdds();
  void addOdds(Widget& bar, int outcome, float middle);
  void addResult();
  void addClaimButton(bool won);
  TextView* write(const std::string& text, float y, float size, Color color = colors::white);
  void betTapped() { onBet(*quiz_); }
  void recordTapped() { onRecord(*quiz_); }
  void claimTapped() { onClaim(*quiz_); }

  Ref<ActivityLotteryVo> quiz_;
  Kind kind_;
  ImageView* board_;
};
