#pragma once
#include "engine/ui/table.h"

// A list whose rows are built in code. Only the rows in view exist; each is handed over empty.
//   packs_ = add(make<CellList>("pack", Size{640, 700}, 121.0f, CellList::Fill{this, &Packs::fill}), 10, 110);
//   void Packs::fill(Node& row, size_t index) { row.add(make<Sprite>("panel007.png"))->setAnchor(0, 0); ... }
//   packs_->setCount(records_.size());  // and whenever the records change
// The rows are called "pack 1", "pack 2" ..., the list "pack list".
class CellList : public Node, private TableSource {
 public:
  using Fill = Call<Node&, size_t>;
  CellList(std::string rowName, Size view, float rowHeight, const Fill& fill);
  void setCount(size_t count);  // builds the rows anew; the list stays where it is
  void setListPriority(int priority) { table_->setTouchPriority(priority); }  // in a pop: that of its buttons

 private:
  int numberOfCellsInTableView(TableView*) override { return count_; }
  Size cellSizeForTable(TableView*) override { return row_; }
  Ref<TableCell> tableCellAtIndex(TableView* table, int index) override;

  std::string rowName_;
  Size row_;
  Fill fill_;
  int count_ = 0;
  TableView* table_;
};
