/*
 * Prepares the frame that list pops share: the board, its pictures, the closing button and the row
 * list that subclasses then use.
 */
#include "Scenes/Common/Pops/ListPop.h"

#include "Util/Helpers/LayoutHelp.h"

void ListPop::setUp(std::string_view rowLayout, const RowList::Fill& fill) {
  Pop::setUp({.board = ""});
  root_ = addLayout("TeensTutor.json");
  // Anchored at its upper edge, so the board hangs down from 50 above the middle layout's top.
  root_->setAnchor(0.5f, 1);
  root_->setPosition(width() / 2, LayoutHelp::getInstance()->getMidLayoutTop() + 50);
  for (const auto& [widget, picture] :
       {std::pair{"bg", "awaed_pop1.png"}, {"content", "awaed_pop2.png"}, {"title", "awaed_popTitle.png"}})
    root_->get<ImageView>(widget)->load(picture);
  auto* close = root_->get<Button>("closeBtn");
  close->load("close01_1t.png", "close01_2t.png", "close01_1t.png");
  close->onTap(this, &Pop::close);
  rows_ = root_->add(make<RowList>(rowLayout, fill), Vec{64, 200}, 10);
  rows_->setName("rows");
  rows_->setSize(512, 600);
}
