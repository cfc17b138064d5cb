#pragma once
#include <vector>

#include "Scenes/Collections/Souvenir/SouvenirItems.h"
#include "engine/ui/table.h"

// The souvenirs that are not on the board, in two lines, the best first. Dragging sideways scrolls the list; dragging
// up or down picks up a souvenir.
class SouvenirTray : public TableView, private TableSource {
 public:
  static constexpr int kAllSizes = 0;
  struct Hand {
    Call<int> tapped;  // gets the souvenir's id
    Call<const SouvenirVo&> pickedUp;
    Call<Vec> moved;     // gets the position in the window
    Call<bool> dropped;  // false: the touch was cancelled
  };
  explicit SouvenirTray(const Hand& hand);

  void show(const Dictionary<SouvenirVo>& owned, int cells);  // keeps the scroll position
  bool isEmpty() const { return items_.empty(); }

  void touchMoved(const Touch& touch) override;
  void touchEnded(const Touch& touch) override;
  void touchCancelled(const Touch& touch) override;
  void onExit() override;

 private:
  int numberOfCellsInTableView(TableView*) override { return static_cast<int>(items_.size()); }
  Size cellSizeForTable(TableView*) override { return {128, 115}; }
  Ref<TableCell> tableCellAtIndex(TableView* table, int index) override;
  Ref<TableCell> makeCell();
  SouvenirSmallItem* tileOf(size_t index) const;  // null: out of view
  void showCardCallback(Node* tile);
  void pickUpAt(Vec window);
  void putDown(bool lifted);

  Hand hand_;
  std::vector<Ref<ConfigSouvenirItem>> items_;
  Ref<SouvenirSmallItem> carried_;
};
