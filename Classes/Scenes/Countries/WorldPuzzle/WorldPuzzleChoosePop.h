#pragma once
#include "Model/Countries/WorldPuzzle/WorldPuzzleModel.h"
#include "Scenes/Common/Pops/Pop.h"

class RowList;

// Lets the player choose a piece, either from those that the club has or from all pieces of the picture.
class WorldPuzzleChoosePop : public Pop {
 public:
  // "refused" is the piece on the other side of the exchange, which cannot be chosen.
  WorldPuzzleChoosePop(const Dictionary<WorldPuzzleItemVo>& owned, int refused);
  WorldPuzzleChoosePop(const Dictionary<WorldPuzzleInfoVo>& cells, int refused);
  bool init() override;

  Call<int> onChosen;

 private:
  struct Piece {
    int id, num;
  };
  void createCell(Widget& row, size_t index);
  void cellItemClick(Widget* slot);
  void sureBtnClick();

  std::vector<Piece> pieces_;
  bool isOwn_;
  int refused_, chosen_ = 0;
  Widget* root_ = nullptr;
  RowList* list_ = nullptr;
};
