#pragma once
#include "Model/Grounds/Advertise/AdvertiseRecords.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/Pop.h"

// A search for other brands, as "searchAdCb" brings it.
struct AdvertiseSearch {
  enum Operation { kBrands = 1, kOpponents = 2 };
  int operation;
  std::string awards;  // ids, parted by "-"
};

// Asks which awards the new brands are to have. Leaving some out costs more.
class AdvertiseRefeshPop : public Pop {
 public:
  static void show(int kind, const AdBusinessInfoVo& counts) { Pop::show<AdvertiseRefeshPop>(kind, counts); }
  AdvertiseRefeshPop(int kind, const AdBusinessInfoVo& counts);
  bool init() override;

 private:
  struct Search {
    const char* button;
    int freeCount, diamonds;
    Widget* widget = nullptr;
    LabelCoin* price = nullptr;
  };
  void checkBoxCallback(Widget* box);
  int surcharge() const;
  void showPrices();
  void search(Widget* button);

  const int kind_;
  Search searches_[2];  // by operation, from 1 on
  std::vector<CheckBox*> boxes_;
};
