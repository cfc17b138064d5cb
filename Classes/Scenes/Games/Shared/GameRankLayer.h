#pragma once
#include "Model/Games/Shared/GameRankVo.h"
#include "Scenes/Common/Boards/RankBoard.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Pages/SubLayer.h"

// Base of the games' rankings: the ranks with their prizes, and the club's own rank below them. The ranking is
// requested once, shortly after the screen has opened. A subclass with tabs requests it at each change of the tab, too.
class GameRankLayer : public SubLayer {
 public:
  void onEnter() override;

 protected:
  explicit GameRankLayer(const GoodsRow& prizes) : prizes_(prizes) {}
  void addBoard(const std::vector<RankKind::Tab>& tabs);
  RankBoard& board() { return *board_; }
  virtual void requestRankList() = 0;
  void showRanks(const Dictionary<GameRankVo>& ranks);
  void showOwn(int rank, int score, const char* note);

 private:
  void showRow(Widget& row, size_t index);

  GoodsRow prizes_;
  Dictionary<GameRankVo> ranks_;
  RankBoard* board_ = nullptr;
  TextView *rank_ = nullptr, *score_ = nullptr, *note_ = nullptr;
  bool isLoaded_ = false;
};
