#pragma once
#include "Model/Cards/HonourRecruit/HorPlayerRecruitModel.h"
#include "Net/Pending.h"
#include "Scenes/Cards/HonourRecruit/Jackpot.h"
#include "Scenes/Common/Pops/Pop.h"
#include "engine/ui/rows.h"

// The tall board on which the pops of honour recruitment list players. Positions count from its middle.
class JackpotPop : public Pop {
 protected:
  struct Board {
    const char *title, *rowLayout;
    float wellHeight = 653, wellY = 0, listHeight = 640;
  };
  void setUpBoard(const Board& board, const RowList::Fill& fill);
  void addOkAt(float x, Tap tap);
  void addBackAt(float x);
  static void showHead(Widget& row, const PlayerInstanceVo* player);  // in the row's "head"; null empties it

  RowList* rows_ = nullptr;
};

// Lists the players that a draw from a pool can give.
class YulanPop : public JackpotPop {
 public:
  YulanPop(const jackpot::Rows& rows, int pool);
  bool init() override;

 private:
  void showPlayer(Widget& cell, size_t index);
  jackpot::Players players_;
};

// Shows the player wished for from each kind of club, and lets the user choose another.
class DesirePop : public JackpotPop {
 public:
  explicit DesirePop(const jackpot::Rows& rows) : jackpot_(rows), players_(jackpot::honourPlayers(rows)) {}
  bool init() override;
  void onEnter() override;

 private:
  void onDesires(HorPlayerRecruitModel& model);
  const HorRecruitDesireVo& desireAt(size_t index) const { return *desires_.at(static_cast<int>(index) + 1); }
  void showDesire(Widget& row, size_t index);
  void addBtnCallback(size_t index);
  void choosePlayer(int playerId);

  jackpot::Rows jackpot_;
  jackpot::Players players_;
  Dictionary<PlayerInstanceVo> templates_;  // all honour players, since a wished one may have left the pools
  Dictionary<HorRecruitDesireVo> desires_;
  Pending<HorPlayerRecruitModel> request_;
};

// Chooses one of the candidates; "chosen" gets his player id.
class DesirePlayerListPop : public JackpotPop {
 public:
  DesirePlayerListPop(jackpot::Players candidates, int wished, Call<int> chosen)
      : candidates_(std::move(candidates)), ticked_(wished), chosen_(std::move(chosen)) {}
  bool init() override;

 private:
  void showCandidate(Widget& row, size_t index);
  void tick(size_t index);
  void okBtnCallback();

  jackpot::Players candidates_;
  int ticked_;
  Call<int> chosen_;
};
