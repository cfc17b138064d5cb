#pragma once
#include <vector>

#include "Data/Records/DisplayRecords.h"
#include "Model/Cards/Card/CardDebrisListModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/ScreenPage.h"
#include "Scenes/Common/Pages/StockList.h"

class TapItem;

struct FragmentKind {
  using Model = CardDebrisListModel;
  Model::Family family;
  bool (Model::*list)(Call<>);
  int dotBit;                               // of the status of new fragments
  const char *question, *nothingToCombine;  // of the one-key combine; keys of "popup.xml"
  bool listSetsDot = true;                  // else only a change does
  int introduction = 0;                     // the guide's words at the first visit; 0: none

  struct Sale {
    bool (Model::*send)(int, int, Call<>) = nullptr;  // none: they cannot be sold
    const char *hint = "", *gained = "";              // keys of "reinforce.xml"
  } sale{};
};

// A page with the fragments of one family: combined one kind at a time or all at once, or sold. A member reads its rows
// from the answers and combines a single kind; CardDebrisListLayer is the example.
class FragmentList : public ScreenPage {
 public:
  using Items = std::vector<Ref<ConfigDebrisItem>>;  // the id of an item's record is the fragment's

  bool init() override;
  void onEnter() override;
  const Items& items() const { return items_; }
  static bool isComplete(const ConfigDebrisItem& item) { return item.getDebrisNum() >= item.debrisVo.getNeedNum(); }

 protected:
  explicit FragmentList(const FragmentKind& kind) : kind_(kind) {}

  virtual Items itemsOf(const CardDebrisListModel& model) const = 0;
  // A tap on it shows its user object, as with any goods.
  virtual Ref<TapItem> iconOf(const Ref<ConfigDebrisItem>& item) const = 0;
  virtual void combine(int id) = 0;  // never while request_ waits
  virtual void combinedAll() {}

  void requestList();
  bool takeChange(const CardDebrisListModel& model);  // false: it has failed, and says so
  static Items itemsFrom(const CardDebrisListModel& model, void (DebrisData::*read)(int, DebrisVo&));

  Pending<CardDebrisListModel> request_;

 private:
  void fillRow(Widget& row, size_t index);
  void showItems(const CardDebrisListModel& model);
  bool canCombine() const;
  void updateDot() const;
  void setMode(SaleButtons::Mode mode);
  void onChushou() { setMode(SaleButtons::Selling); }
  void onCancel() { setMode(SaleButtons::Browsing); }

  void onList(CardDebrisListModel& model);
  void onHead(size_t index);
  void onCombine(size_t index);
  void askCombineAll();
  void combineAll();
  void onCombinedAll(CardDebrisListModel& model);
  void askSale(size_t index);
  void sell(int id, int count);
  void onSold(CardDebrisListModel& model);

  const FragmentKind& kind_;
  Items items_;
  StockList* rows_ = nullptr;
  SaleButtons* buttons_ = nullptr;
};
