/*
 * Flies a single packet from the given point; after its burst the goods appear in a second pop,
 * whose callback closes this one.
 */
#include "Scenes/Common/Events/NewYearHbOpenEffect.h"

#include "Scenes/Common/Goods/PropertyPop.h"

bool NewYearHbOpenEffect::init() {
  return PacketOpening::init() && fly({"new_year_hb1.png", 0.625f, 1.6f, "newYearHb"}, {from_});
}

void NewYearHbOpenEffect::opened() { PropertyPop::show(goods_, {this, &NewYearHbOpenEffect::okBtnCallback}); }

void NewYearHbOpenEffect::okBtnCallback() {
  notifications::post("ShowRedPage");
  notifications::post("RefreshCurHb");
  close();
}
