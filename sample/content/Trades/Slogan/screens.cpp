/*
 * Lists the slogan, created inside its hub, and the pop for handing in words.
 */
#include "Control/Hubs.h"
#include "Scenes/Trades/Slogan/LegendSloganChoosePop.h"
#include "sample/world/screen.h"

namespace {

Ref<LegendSloganChoosePop> handIn() {
  WordList own;
  // Word 1502 is there twice, 1503 three times, and so on up to nine of 1509.
  for (int id = 1502; id < 1510; ++id) own.change(id, id - 1500);
  return make<LegendSloganChoosePop>(LegendSloganChoosePop::ForWords, own);
}

const Screen sloganScreens[] = {{"slogan", +[] { return makeInHub("LegendSloganLayer"); }},
                                {"slogan words handed in", &handIn}};

}  // namespace
