#pragma once
#include <vector>

#include "Model/Cards/Card/CardDebrisListModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Cards/DisplayRecords.h"
#include "Scenes/Common/Pages/ScreenPage.h"
#include "Scenes/Common/Pages/StockList.h"

class TapItem;

struct FragmentKind {
  using Model = CardDebrisListModel;
  Model::Family family;
  bool (Model::*list)(Call<>);
  int dotBit;                               // bit of TipUtil::getNewDebrisStatus() that shows the family's red dot
  const char *question, *nothingToCombine;  // texts of the one-key combine; keys of "popup.xml"
  bool listSetsDot = true;  // loading the list updates the red dot; false: only combining and selling do
  int introduction = 0;     // number of the guide's text at the first visit; 0: no guide

  struct Sale {
    bool (Model::*send)(int, int, Call<>) = nullptr;  // null: the fragments can't be sold
    const char *hint = "", *gained = "";              // keys of "reinforce.xml"
  } sale{};
};

// A page with the fragments of one family. They can be combined, one kind at a time or all at once, and in some
// families sold. A derived class reads the rows from the response and combines a single kind: see CardDebrisListLayer.
class FragmentList : public ScreenPage {
 public:
  using Items = std::vector<Ref<ConfigDebrisItem>>;  // debrisVo.getId() of an item is the fragment's id

  bool init() override;
  void onEnter() override;
  const Items& items() const { return items_; }
  static bool isComplete(const ConfigDebrisItem& item) { return item.getDebrisNum() >= item.debrisVo.getNeedNum(); }

 protected:
  explicit FragmentList(const FragmentKind& kind) : kind_(kind) {}

  virtual Items itemsOf(const CardDebrisListModel& model) const = 0;
  // Returns an icon whose user object describes the goods; a tap on the row's icon shows that description.
  virtual Ref<TapItem> iconOf(const Ref<ConfigDebrisItem>& item) const = 0;
  virtual void combine(int id) = 0;  // called only while no request is open
  virtual void combinedAll() {}

  void requestList();
  bool takeChange(const CardDebrisListModel& model);  // false: the request has failed, and its message was shown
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
