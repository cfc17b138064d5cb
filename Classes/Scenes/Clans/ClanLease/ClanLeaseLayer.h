#pragma once
#include "Scenes/Common/Pages/TabHost.h"

// Members lend each other players for the clan's matches.
class ClanLeaseLayer : public TabHost {
 public:
  enum Page { kBorrow = 1, kLend = 2 };
  explicit ClanLeaseLayer(Page first = kBorrow) : first_(first) {}
  bool init() override;

 private:
  void ruleBtnCallback();
  const Page first_;
};
