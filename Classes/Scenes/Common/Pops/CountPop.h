#pragma once
#include <span>

#include "Scenes/Common/Pops/Pop.h"

// Base of pops that ask for a number from 1 to "most". It can be typed, or changed by buttons, which repeat while they
// are held. "chosen" gets the number.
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
  // The layout needs the widget "lab_num" for the number, and the buttons "btn_duihuan" and "btn_close".
  struct Options {
    const char* layout;
    std::span<const Step> steps;
    float boxWidth = 200;
  };

  CountPop(Call<int> chosen, int most) : chosen_(chosen), most_(most) {}
  bool setUpCount(const Options& options);
  virtual void showCost() = 0;  // called after each change of the number
  int count() const { return count_; }

  Widget* root_ = nullptr;

 private:
  void numBtnCallback(Widget* button);
  void setCount(int count);
  void duihuanBtnCallback();

  const Call<int> chosen_;
  int most_, count_ = 1;
};
