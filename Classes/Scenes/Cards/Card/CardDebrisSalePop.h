#pragma once
#include "Scenes/Common/Cards/DisplayRecords.h"
#include "Scenes/Common/Pops/Pop.h"

// Asks how many fragments of one kind to sell. OK calls "sell" with the fragment's id and the chosen number.
class CardDebrisSalePop : public Pop, public EditBox::Delegate {
 public:
  CardDebrisSalePop(const ConfigDebrisItem& item, std::string hint, const Call<int, int>& sell);
  bool init() override;
  void editBoxReturned(EditBox* box) override;

 private:
  void addSlider(float y);
  void addEntry(float y);
  void setCount(int count);
  void onSlider();
  void onKeypad() { entry_->send(ControlEvent::TouchUpInside); }
  void onOk();

  std::string name_, hint_;
  Call<int, int> sell_;
  int id_, most_, count_ = 0;
  Slider* slider_ = nullptr;
  EditBox* entry_ = nullptr;
};
