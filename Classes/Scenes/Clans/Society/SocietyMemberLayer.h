#pragma once
#include "Scenes/Common/Pages/TabHost.h"

// The clubs of the society, and its officers.
class SocietyMemberLayer : public TabHost {
 public:
  enum Page { kList = 0, kOfficers = 1 };
  explicit SocietyMemberLayer(Page first = kList) : first_(first) {}
  bool init() override;

 private:
  Page first_;
};
