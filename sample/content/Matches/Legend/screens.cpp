/*
 * Declares the legend tower and its quick sweep. The sweep is a pop, so PopStage gets the function
 * that shows it.
 */
#include "Scenes/Matches/Legend/LegendPops.h"
#include "Scenes/Matches/Legend/MatchesLegendLayer.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

void showLegendSweep() {
  LegendSweep sweep{.oldLevel = 45, .newLevel = 46, .gainExp = 360, .gainCoin = 12000, .propListDic = {}};
  // The item id serves both as the key and inside the goods, so the two must stay the same.
  for (const int item : {1125, 734}) sweep.propListDic.set(item, make<GoodsExVo>(3, item, 2));
  Pop::show<LegendKuaiSaoPop>(sweep);
}

const Screen legendScreens[] = {{"legend tower", +[] { return make<MatchesLegendLayer>(); }},
                                {"legend quick sweep", +[] { return make<PopStage>(showLegendSweep); }}};

}  // namespace
