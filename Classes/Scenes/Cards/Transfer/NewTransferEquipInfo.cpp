/*
 * Shows the details of one piece of equipment from the side it is given. A small store is built
 * that has just this piece and its remould slots, and the growth and the remould score are worked
 * out from it. showOn() also serves outside this page, for a card that needs the same piece and
 * score.
 */
#include "Scenes/Cards/Transfer/NewTransferEquipInfo.h"

#include "Control/BackfroundController.h"
#include "Scenes/Equipment/Gear/EquipBoard.h"

namespace {

// The data of a squad that has only this piece of equipment.
struct LonePiece {
  explicit LonePiece(const equipTransfer::Side& side) {
    item.equipVo = pieces.need(side.piece.getId()) = side.piece;
    // Same key as the piece: remouldScore() is asked with this id.
    remoulds.need(side.piece.getId()) = side.slots;
  }
  GearStore store() { return {players, pieces, remoulds, souls, spirits, nullptr}; }

  ConfigEquipItem item;
  Dictionary<PlayerInstanceVo> players;
  EquipPower::Pieces pieces;
  EquipPower::Remoulds remoulds;
  EquipPower::Souls souls;
  Dictionary<FightSpiritVo> spirits;
};

}  // namespace

void NewTransferEquipInfo::showOn(EquipBigItem& card, const equipTransfer::Side& side) {
  LonePiece lone(side);
  card.setConfigData(make<ConfigEquipItem>(lone.item));
  card.updateEquipRemouldValue(lone.store().power().remouldScore(side.piece.getId()));
}

bool NewTransferEquipInfo::init() {
  setUp("info_bkg_new.jpg", "zbxq");
  LonePiece lone(side_);
  auto* board = add(make<EquipBoard>(lone.item, true));
  // Centred, with the upper edge at top(): the position is the lower left corner. The description
  // below is given the same y.
  board->setPosition((width() - board->width()) / 2, top() - board->height());
  showOn(board->card(), side_);
  board->showAttributes(side_.piece, side_.piece.getLevel());
  board->showGrowth(side_.piece, lone.store());
  addEquipDescription(*this, side_.piece, board->position().y);
  return true;
}

void NewTransferEquipInfo::onEnter() {
  SubLayer::onEnter();
  user().setEntryInfo(true);
  BackfroundController::getInstance()->setBackgroundImageWithName("bkg019.png");
}
