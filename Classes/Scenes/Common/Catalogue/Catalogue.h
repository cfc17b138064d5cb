#pragma once
#include <vector>

#include "Scenes/Common/Cards/DisplayRecords.h"
#include "Scenes/Common/Catalogue/GuideFilter.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The look of a Catalogue.
struct CatalogueKind {
  const char* cell = "catalogueCell.json";    // layout of a cell; its widget "head" takes the taps
  const char* filtered = "GuidePlayerPanel";  // notification of the pop with the filter
  float left = 16, foot = 0;                  // space to leave free beside and below the grid
  bool filters = true, searches = true;       // shows these buttons on the back bar
  bool hideStars = false;                     // hides the choice of stars in the pop with the filter
};

// Base of screens with a grid of heads, four in a row, which the player can filter or search. Each filter and each
// search begins with all items. A page under tabs only calls addGrid(). By default the items are players, and are grey
// unless getSelected() is true.
//   class Legends : public Catalogue {
//     bool init() override { return setUp("bkg000.jpg", "cq"), addGrid({.hideStars = true}, filter_); }
//     void onBook(ImageBookModel& model) { ...; setItems(cards); }
//     void open(const Item& item) override { openScreen("NewCardInfoLayer", item); }
//     GuideFilterPlayer filter_;
//   };
class Catalogue : public SubLayer {
 public:
  using Item = Ref<ConfigItem>;
  void onEnter() override;
  const std::vector<Item>& shown() const { return shown_; }

 protected:
  bool addGrid(const CatalogueKind& kind, GuideFilter& filter);
  void setItems(std::vector<Item> items, bool filtered = false);  // filtered: shows only the items that pass the filter
  // Sets items that only a filter or a search shows. The grid does not change now.
  void holdBack(std::vector<Item> items);
  bool isFiltered() const { return isFilter_; }  // true from the time when a filter is confirmed until a search begins
  void refreshCells() { grid_->refresh(); }

  virtual bool passes(const GuideFilter& filter, const Item& item) const;
  virtual std::string nameOf(const Item& item) const;
  virtual void showCell(Widget& cell, const Item& item);
  virtual void showHead(Widget& cell, const Item& item);  // override this if only the head is different
  virtual void open(const Item& item) = 0;
  virtual void narrowed() {}  // called when a filter or a search has changed which items are shown

 private:
  void show(std::vector<Item> items);
  void fillCell(Widget& cell, size_t index) { showCell(cell, shown_[index]); }
  void onHead(size_t index) { open(shown_[index]); }
  void shaixuanCallback();
  void applyFilter();
  void searchCallback();
  void search(const std::string& text);

  CatalogueKind kind_;
  GuideFilter* filter_ = nullptr;
  std::vector<Item> all_, shown_;
  bool isSearch_ = false, isFilter_ = false;
  RowList* grid_ = nullptr;
  Sprite* empty_ = nullptr;
};
