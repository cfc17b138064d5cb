#pragma once
#include "Data/Records/DisplayRecords.h"
#include "Scenes/Common/Pops/Pop.h"

struct FragmentSale : Object {
  int saleId = 0, saleNum = 0;
};

// How many fragments of one kind are to be sold. OK posts the notification with a FragmentSale; the list sends it.
class CardDebrisSalePop : public Pop, public EditBox::Delegate {
 public:
  CardDebrisSalePop(const ConfigDebrisItem& item, std::string hint, std::string notification);
  bool init() override;
  void editBoxReturned(EditBox* box) override;

 private:
  void addSlider(float y);
  void addEntry(float y);
  void setCount(int count);
  void onSlider();
  void onKeypad() { entry_->send(ControlEvent::TouchUpInside); }
  void onOk();

  std::string name_, hint_, notification_;
  int id_, most_, count_ = 0;
  Slider* slider_ = nullptr;
  EditBox* entry_ = nullptr;
};
