#pragma once
#include <span>

#include "Scenes/Common/Pops/Pop.h"

// Base of the pops that ask for a number, from 1 to the most: by buttons that go on while they are held, or typed.
// Who has opened it is called back with the number.
class CountPop : public Pop, public EditBox::Delegate {
 public:
  void editBoxBegan(EditBox* box) override;
  void editBoxChanged(EditBox* box, const std::string& text) override;
  void editBoxReturned(EditBox* box) override;

 protected:
  struct Step {
    const char* button;
    int change;
  };
  // The layout has the count in "lab_num", and the buttons "btn_duihuan" and "btn_close".
  struct Asked {
    const char* layout;
    std::span<const Step> steps;
    float boxWidth = 200;
  };

  CountPop(Call<int> chosen, int most) : chosen_(chosen), most_(most) {}
  bool setUpCount(const Asked& asked);
  virtual void showCost() = 0;  // after each change of the count
  int count() const { return count_; }

  Widget* root_ = nullptr;

 private:
  void numBtnCallback(Widget* button);
  void setCount(int count);
  void duihuanBtnCallback();

  const Call<int> chosen_;
  int most_, count_ = 1;
};
