#pragma once
#include <vector>

#include "Scenes/Collections/Souvenir/SouvenirItems.h"
#include "engine/ui/table.h"

// The souvenirs that are not on the board, the best first, in two lines. A finger that moves sideways scrolls them; one
// that moves up or down picks one up.
class SouvenirTray : public TableView, private TableSource {
 public:
  static constexpr int kAllSizes = 0;
  struct Hand {
    Call<int> tapped;  // with the id
    Call<const SouvenirVo&> pickedUp;
    Call<Vec> moved;     // in the window
    Call<bool> dropped;  // false: the touch was called off
  };
  explicit SouvenirTray(const Hand& hand);

  void show(const Dictionary<SouvenirVo>& owned, int cells);  // the list stays where it is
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
  SouvenirSmallItem* tileOf(size_t index) const;  // none out of view
  void showCardCallback(Node* tile);
  void pickUpAt(Vec window);
  void putDown(bool lifted);

  Hand hand_;
  std::vector<Ref<ConfigSouvenirItem>> items_;
  Ref<SouvenirSmallItem> carried_;
};
