/*
 * Builds the fund panels by name and opens two of the fund pops over a stage. fundPanel turns an
 * activity type into the number that makeScreen receives; the pops have openers without arguments,
 * as over needs.
 */
#include "Control/Doors.h"
#include "Scenes/Offers/Funds/FundEveryDayPops.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/world/screen.h"

namespace {

template <int type>
Ref<Layer> fundPanel(const char* door) {
  // Type 58 gives 5258 and type 16 gives 5216.
  return makeScreen(door, 5200 + type);
}

void openFundAward() {
  ActiveFundVo fund;
  const GoodsList goods = sampleItems(3);
  // The goods are keyed by their place in the list, from 0. They come as general goods, so each is
  // cast to GoodsExVo, which sampleItems must really have made.
  for (size_t i = 0; i < goods.size(); ++i) fund.propDic.set(static_cast<int>(i), Ref(as<GoodsExVo>(goods[i].get())));
  ActivityFundEveryDayAwardPop::show(fund, ActivityFundEveryDayAwardPop::Claim);
}

void openFundTip() {
  // The note is one string with a bar between its two sentences; convert_string gets the bar and a
  // line break.
  ActivityFundEveryDayTipPop::show("天天基金",
                                   ActivityFundEveryDayTipPop::convert_string("每天零点开放领取|连续三天", "|", "\n"));
}

const Screen fundScreens[] = {{"fund of each day", +[] { return fundPanel<58>("ActivityFundEveryDayLayer"); }},
                              {"fund award", &over<openFundAward>},
                              {"fund note", &over<openFundTip>},
                              {"fund of growth", +[] { return fundPanel<16>("ActivityJijing"); }},
                              {"fund of packages", +[] { return fundPanel<69>("ActivityWorthyPurchaseLayer"); }},
                              {"fund of days", +[] { return fundPanel<40>("ActivityLuxurySignLayer"); }}};

}  // namespace
