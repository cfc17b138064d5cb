/*
 * Builds the common frame of the academy's list pops: a layout hung by its top edge, its boards
 * and close button, and a list that makes its rows with the given layout and callback.
 */
#include "Scenes/Staff/Teens/TeensListPop.h"

#include "Scenes/Staff/Teens/TeensParts.h"
#include "Util/Helpers/LayoutHelp.h"

void TeensListPop::setUp(std::string_view rowLayout, const RowList::Fill& fill) {
  Pop::setUp({.board = ""});
  root_ = addLayout("TeensTutor.json");
  root_->setAnchor(0.5f, 1);
  root_->setPosition(width() / 2, LayoutHelp::getInstance()->getMidLayoutTop() + 50);
  teens::dressBoards(*root_, "bg", "content", "title");
  teens::dress(*root_, "closeBtn", "close01")->onTap(this, &Pop::close);
  rows_ = root_->add(make<RowList>(rowLayout, fill), Vec{64, 200}, 10);
  rows_->setName("rows");
  rows_->setSize(512, 600);
}
