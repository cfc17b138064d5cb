/*
 * Names the puzzle page, its exchange and its popups as screens. The exchange and both publish
 * popups are fed the same made-up pieces and cells, built afresh on each call, so one screen's
 * data does not leak into another's.
 */
#include "Control/Doors.h"
#include "Scenes/Countries/WorldPuzzle/WorldPuzzleChoosePop.h"
#include "Scenes/Countries/WorldPuzzle/WorldPuzzleExchangeLayer.h"
#include "Scenes/Countries/WorldPuzzle/WorldPuzzlePublishPop.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

Dictionary<WorldPuzzleItemVo> samplePieces() {
  Dictionary<WorldPuzzleItemVo> pieces;
  for (int id = 1; id <= 16; ++id) {
    WorldPuzzleItemVo& piece = pieces.need(id);
    piece.setId(id);
    // The counts cycle 1, 2, 0, so pieces 3, 6, 9, 12 and 15 are ones the club lacks, while 2, 5
    // and 8 have a spare.
    piece.setNum(id % 3);
  }
  return pieces;
}
Dictionary<WorldPuzzleInfoVo> sampleCells() {
  Dictionary<WorldPuzzleInfoVo> cells;
  for (int id = 1; id <= 16; ++id) cells.need(id).setId(id);
  return cells;
}

void publish() { Pop::show<WorldPuzzlePublishPop>(WorldPuzzlePublishPop::Publish, 1, samplePieces(), sampleCells()); }
void ownOffer() { Pop::show<WorldPuzzlePublishPop>(WorldPuzzlePublishPop::OwnOffer, 0, samplePieces(), sampleCells()); }
void choose() { Pop::show<WorldPuzzleChoosePop>(samplePieces(), 4); }

const Screen puzzleScreens[] = {
    {"puzzle", +[] { return makeScreen("WorldPuzzleScreen"); }},
    {"puzzle exchange", +[] { return make<WorldPuzzleExchangeLayer>(samplePieces(), sampleCells()); }},
    {"puzzle offer", &over<publish>},
    {"puzzle own offer", &over<ownOffer>},
    {"puzzle pieces", &over<choose>}};

}  // namespace
