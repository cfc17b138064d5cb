#pragma once
#include <vector>

#include "Data/Records/DisplayRecords.h"
#include "Scenes/Common/Catalogue/GuideFilter.h"
#include "Scenes/Common/Pages/SubLayer.h"

struct CatalogueKind {
  const char* cell = "catalogueCell.json";    // its widget "head" takes the tap
  const char* filtered = "GuidePlayerPanel";  // what the filter pop posts
  float left = 16, foot = 0;                  // left free beside and below the grid
  bool filters = true, searches = true;       // the buttons on the back bar
  bool hideStars = false;                     // in the filter pop
};

// A grid of heads, four across, that a filter or a search narrows; neither builds on the other. As a page under tabs it
// calls addGrid() alone. What is not overridden treats the items as players, grey unless they are "selected".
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
  void setItems(std::vector<Item> items, bool filtered = false);  // else all are shown
  void holdBack(std::vector<Item> items);  // only a filter or a search shows them; what is shown stays
  bool isFiltered() const { return isFilter_; }                   // a filter was confirmed, and no search begun since
  void refreshCells() { grid_->refresh(); }

  virtual bool passes(const GuideFilter& filter, const Item& item) const;
  virtual std::string nameOf(const Item& item) const;
  virtual void showCell(Widget& cell, const Item& item);
  virtual void showHead(Widget& cell, const Item& item);  // for a cell that differs in nothing else
  virtual void open(const Item& item) = 0;
  virtual void narrowed() {}  // other items are shown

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
