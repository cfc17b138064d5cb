#pragma once
#include "Model/Grounds/Advertise/AdvertiseRecords.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/Pop.h"

// Asks which awards the new brands should have. A search that leaves some out costs more.
class AdvertiseRefeshPop : public Pop {
 public:
  // Called with the operation and the ids of the awards, separated by "-".
  using Searched = Call<int, const std::string&>;
  static void show(int kind, const AdBusinessInfoVo& counts, const Searched& searched) {
    Pop::show<AdvertiseRefeshPop>(kind, counts, searched);
  }
  AdvertiseRefeshPop(int kind, const AdBusinessInfoVo& counts, const Searched& searched);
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
  const Searched searched_;
  Search searches_[2];  // operations 1 and 2
  std::vector<CheckBox*> boxes_;
};
