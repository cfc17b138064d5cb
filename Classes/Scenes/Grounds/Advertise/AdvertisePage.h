#pragma once
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The frame of the advertising centre's pages: a layout that hangs from the top bar, the rules, and above the back bar
// the club's diamonds and fans.
class AdvertisePage : public SubLayer {
 protected:
  void setUp(std::string_view layout, int rule, float below = 5);
  void showFans(long long fans);
  void close();  // not while another screen covers it

  Widget* root_ = nullptr;

 private:
  LabelCoin* fans_ = nullptr;
};
