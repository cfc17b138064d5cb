/*
 * Fills a pop with puzzle pieces, three to a row, and hands the id of the picked one to onChosen.
 * The constructor decides the source: the owned pieces with their counts, or the cells of the
 * picture without counts. A tap on a slot only marks the piece in chosen_ and redraws the list;
 * the sure button then closes the pop and makes the call.
 */
#include "Scenes/Countries/WorldPuzzle/WorldPuzzleChoosePop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/ui/rows.h"

namespace {

constexpr size_t kSlots = 3;

}  // namespace

WorldPuzzleChoosePop::WorldPuzzleChoosePop(const Dictionary<WorldPuzzleItemVo>& owned, int refused)
    : isOwn_(true), refused_(refused) {
  // Pieces with a count below 1 are dropped, so an empty pieces_ means that there is nothing to
  // give, and init() shows lab_tip for it.
  for (auto [place, piece] : owned)
    if (piece.getNum() > 0) pieces_.push_back({piece.getId(), piece.getNum()});
}

WorldPuzzleChoosePop::WorldPuzzleChoosePop(const Dictionary<WorldPuzzleInfoVo>& cells, int refused)
    : isOwn_(false), refused_(refused) {
  for (auto [place, cell] : cells) pieces_.push_back({cell.getId(), 0});
}

bool WorldPuzzleChoosePop::init() {
  if (!setUp({.board = ""})) return false;
  root_ = addLayout("WorldPuzzleChoose.json");
  root_->setAnchor(0.5f, 1);
  root_->setPosition(width() / 2, LayoutHelp::getInstance()->getMidLayoutTop());
  for (const auto& [widget, picture] : {std::pair{"bigbg", "awaed_pop1.png"},
                                        {"desbg", "awaed_pop1.png"},
                                        {"titlebg", "awaed_popTitle1.png"},
                                        {"title", isOwn_ ? "wp_img_mypuzzle.png" : "wp_img_title_puzzle_pop.png"}})
    root_->get<ImageView>(widget)->load(picture);
  auto* close = root_->get<Button>("closeButton");
  close->load("tx_close.png", "tx_close.png", "tx_close.png");
  close->onTap(this, &Pop::close);
  auto* sure = root_->get<Button>("sureBtn");
  sure->load("quding001_1t.png", "quding001_2t.png", "quding001_3t.png");
  sure->setBright(false);
  sure->onTap(this, &WorldPuzzleChoosePop::sureBtnClick);
  root_->get("lab_tip")->setVisible(isOwn_ && pieces_.empty());

  Widget& place = *root_->get("listview");
  place.setVisible(false);
  list_ = place.parent()->add(
      make<RowList>("WorldPuzzleChooseItem.json", RowList::Fill{this, &WorldPuzzleChoosePop::createCell}),
      Vec{place.box().x, place.box().y}, place.z());
  list_->setSize(place.size());
  // Rounds up, so that a partly filled last row is made too: 7 pieces give (7 + 2) / 3 = 3 rows,
  // and none give 0.
  list_->setCount((pieces_.size() + kSlots - 1) / kSlots);
  return true;
}

void WorldPuzzleChoosePop::createCell(Widget& row, size_t index) {
  for (size_t i = 0; i < kSlots; ++i) {
    Widget* slot = row.get(static_cast<int>(i + 1));
    // Slot 1 of row 2 is place 2 * 3 + 1 = 7. With 7 pieces that is past the end, and the slot is
    // hidden.
    const size_t place = index * kSlots + i;
    slot->setVisible(place < pieces_.size());
    if (!slot->isVisible()) continue;
    const Piece& piece = pieces_[place];
    slot->setName(formatted("piece %d", piece.id));
    slot->setUserObject(make<Box<int>>(piece.id));
    slot->onTap(this, &WorldPuzzleChoosePop::cellItemClick);
    slot->get<ImageView>("imgPuzzle")
        ->load(formatted(piece.id == chosen_ ? "wp_img_%db.png" : "wp_img_%d.png", piece.id));
    slot->get<TextView>("numId")->setText(piece.id);
    slot->get("numBg")->setVisible(isOwn_);
    slot->get("num")->setVisible(isOwn_);
    slot->get<TextView>("num")->setText(piece.num);
  }
}

void WorldPuzzleChoosePop::cellItemClick(Widget* slot) {
  const int id = numberIn(as<Box<int>>(slot->userObject()));
  // A refused piece leaves chosen_ as it was, so an earlier choice still stands.
  if (id == refused_) return void(CommonTip::show(texts::worldcup2018("exchangePuzzlesame_tip")));
  chosen_ = id;
  list_->refresh();
  root_->get("sureBtn")->setBright(true);
}

void WorldPuzzleChoosePop::sureBtnClick() {
  // 0 means that nothing has been chosen yet.
  if (chosen_ == 0) return;
  // Both values are copied first, so that nothing after close() reads a member of the pop.
  const Call<int> chosen = onChosen;
  const int id = chosen_;
  close();
  chosen(id);
}
