#pragma once
#include <vector>

#include "Base/Unfinished.h"
#include "Scenes/Common/Pages/ScreenPage.h"
#include "Scenes/Common/Pages/StockList.h"

class BaseModel;

// Base of the lists of owned players and equipment, with locks, the sale of ticked rows, and the one-key sale. The list
// keeps ids only; a record is read when its row becomes visible. The row's layout has the buttons "head", "lock" and
// "tick".
class SaleList : public ScreenPage, public Choices {
 public:
  bool isUnfinished() const override { return isSelling(); }
  std::vector<long long> listed() const;

 protected:
  struct Kind {
    const char* row;
    const char *question, *oneKeyQuestion, *nothingSpare;  // keys of "popup.xml"
    const char* oneKeyNote = "";
    float freeBelow = 0;
  };
  struct Entry {
    long long id, score;
    bool ticked = false;
  };
  struct Spare {
    long long id;
    int star;
  };
  explicit SaleList(const Kind& kind) : kind_(kind) {}
  void setUp();

  virtual std::vector<Entry> entries() const = 0;  // the rows to list; while selling, only what can be sold
  virtual std::vector<Spare> spares() const = 0;
  virtual long long priceOf(long long id) const = 0;
  virtual void showRow(Widget& row, long long id) = 0;
  virtual void showInfo(long long id) = 0;
  virtual void sayNothingTicked() = 0;
  virtual void built() {}

  // Only one request is open at a time. Its response must go to onSold() or onLocked(), which change the team state by
  // calling discard() and setLock().
  virtual bool isWaiting() const = 0;
  virtual void sendSale(const std::string& ids) = 0;
  virtual void sendLock(long long id) = 0;
  virtual void discard(long long id) = 0;
  virtual void setLock(long long id, int status) = 0;
  void onSold(const BaseModel& model);
  void onLocked(const BaseModel& model, int status);

  void build();  // rows that are still listed keep their tick
  void setMode(SaleButtons::Mode mode);
  bool isSelling() const { return buttons_->isSelling(); }
  long long idAt(size_t index) const { return entries_[index].id; }
  StockList& rows() const { return *rows_; }
  void showLock(Widget& row, int status) const;

 private:
  void fillRow(Widget& row, size_t index);
  void onHead(size_t index) { showInfo(idAt(index)); }
  void onCell(size_t index);
  void onLock(size_t index);
  void onChushou() { setMode(SaleButtons::Selling); }
  void onCancel() { setMode(SaleButtons::Browsing); }
  void onOk();
  void onOneKeySale();
  void onConfirmed();

  Kind kind_;
  std::vector<Entry> entries_;
  std::vector<long long> sale_;  // ids being sold, from the confirmation question until the response
  long long locking_ = 0;
  StockList* rows_ = nullptr;
  SaleButtons* buttons_ = nullptr;
};
