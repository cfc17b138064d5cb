#pragma once
#include <set>

#include "engine/ui/scroll.h"

// The countries that the user can play as at one difficulty, in four groups. Those with which he has won have a mark.
class EuroCupCountries : public Widget {
 public:
  EuroCupCountries(int difficulty, const std::set<int>& winners, const Call<int>& chosen);

 private:
  Ref<Widget> createCountry(int difficulty, int type, const std::set<int>& winners);
  void countryIconTouchEvent(Widget* icon) { chosen_(icon->tag()); }

  Call<int> chosen_;
};
