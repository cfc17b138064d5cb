#include "Model/Draws/Bingo/LuxuryBingoModle.h"

#include "Model/Readers/Totals.h"

namespace {

constexpr FieldOf<LuxuryBingoVo> kBingoBoard[] = {FIELDS(LuxuryBingoVo, BingoCount, Speed),
                                                  {"operation", &LuxuryBingoVo::mRemainingTime}};
constexpr FieldOf<LatticeVo> kLattice[] = {FIELDS(LatticeVo, Index, Status, Value)};
constexpr FieldOf<LinePrizeVo> kLinePrize[] = {FIELDS(LinePrizeVo, Index, Status, Count)};
constexpr FieldOf<BinguoAwardVo> kBingoRoll[] = {
    FIELDS(BinguoAwardVo, Lattice, LinePrize, SumPrize, BingoCount, Speed)};

}  // namespace

void LuxuryBingoModle::onGetActivityInfoCb(const Json::Value& data) {
  read(board, data, kBingoBoard);
  readList(board.latticeDic, list(data, "lattices"), kLattice, &LatticeVo::mIndex);
  for (const auto& [name, prizes] :
       {std::pair{"linePrizes", &board.linePrizeDic}, std::pair{"sumPrizes", &board.sumPrizeDic}})
    for (const Json::Value& entry : list(data, name)) {
      const auto prize = make<LinePrizeVo>();
      read(*prize, entry, kLinePrize);
      parseCommonAward(list(entry, "awardList"), prize->awardDic);
      prizes->set(prize->getIndex(), prize);
    }
}

void LuxuryBingoModle::onGetBinguoCb(const Json::Value& data) {
  read(roll, data, kBingoRoll);
  ticketsLeft = totalIn(data, "bingoCount");
  parseCommonAward(list(data, "awardList"), roll.awardDic);
}

std::array<int, 5> bingo::latticesOf(int line) {
  constexpr int kSide = 5, kFirstDiagonal = 6;
  int first = 5, step = 4;
  if (line >= 1 && line <= kSide)
    first = kSide * (line - 1) + 1, step = 1;
  else if (line == kFirstDiagonal)
    first = 1, step = kSide + 1;
  else if (line > kFirstDiagonal && line <= kFirstDiagonal + kSide)
    first = kFirstDiagonal + kSide + 1 - line, step = kSide;
  std::array<int, kSide> lattices;
  for (int i = 0; i < kSide; ++i) lattices[static_cast<size_t>(i)] = first + step * i;
  return lattices;
}
