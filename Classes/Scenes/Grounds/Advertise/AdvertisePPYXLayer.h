#pragma once
#include <vector>

#include "Scenes/Grounds/Advertise/SponsorPage.h"

class ListView;

// The brands on offer for one kind of deal.
class AdvertisePPYXLayer : public SponsorPage {
 public:
  explicit AdvertisePPYXLayer(int kind) : kind_(kind) {}
  bool init() override;

 private:
  struct Countdown {
    TextView* label;
    AdDetailVo* brand;  // the brand whose remaining time is shown
    SecondsLeft left;
  };
  void ask(Request& request) override;
  void onList(Model& model);
  void showBrands();
  void fillCell(Widget& cell, AdDetailVo& brand);
  void updateTime();

  void chooseBrand(Widget* picture);
  void openSearch();
  void requestSearch(int operation, const std::string& awards);
  void onSearchCb();

  const int kind_;
  AdBusinessInfoVo info_;
  long long fans_ = 0;
  ListView* list_ = nullptr;
  std::vector<Countdown> countdowns_;
};
