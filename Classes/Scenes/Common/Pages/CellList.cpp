/*
 * Feeds a table with rows that the owner's callback fills. setCount() makes the table ask for its
 * rows again, and tableCellAtIndex() supplies them.
 */
#include "Scenes/Common/Pages/CellList.h"

#include "engine/base/text.h"

CellList::CellList(std::string rowName, Size view, float rowHeight, const Fill& fill)
    : rowName_(std::move(rowName)),
      row_{view.width, rowHeight},
      fill_(fill),
      table_(add(make<TableView>(static_cast<TableSource*>(this), view))) {
  setSize(view);
  table_->setName(rowName_ + " list");
  table_->reloadData();
}

void CellList::setCount(size_t count) {
  count_ = static_cast<int>(count);
  table_->reloadInPlace();
}

Ref<TableCell> CellList::tableCellAtIndex(TableView* table, int index) {
  Ref<TableCell> cell = table->dequeue();
  if (!cell) cell = make<TableCell>();
  // A reused cell still holds the content of another row, and the callback expects an empty one.
  cell->removeAll();
  cell->setSize(row_);
  cell->setName(formatted("%s %d", rowName_, index + 1));
  fill_(*cell, static_cast<size_t>(index));
  return cell;
}
