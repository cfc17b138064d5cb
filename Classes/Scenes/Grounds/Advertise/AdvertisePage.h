#pragma once
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The frame of all pages of the advertising centre: a layout below the top bar, a button for the rules, and the club's
// diamonds and fans above the back bar.
class AdvertisePage : public SubLayer {
 protected:
  void setUp(std::string_view layout, int rule, float below = 5);
  void showFans(long long fans);
  void close();  // does nothing while another screen covers this one

  Widget* root_ = nullptr;

 private:
  LabelCoin* fans_ = nullptr;
};
