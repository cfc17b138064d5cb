/*
 * Registers the screens of the advertising centre: the centre itself, brand lists, signing, deals,
 * the club's own deals, and the search and talks pops. Layers and deal pages are returned by their
 * builders, while the two pops are opened by void functions adapted with over<>. Templates supply
 * the kind and brand, so one builder serves several entries.
 */
#include "Scenes/Grounds/Advertise/AdvertiseCenterLayer.h"
#include "Scenes/Grounds/Advertise/AdvertiseMyBusinessLayer.h"
#include "Scenes/Grounds/Advertise/AdvertiseNegotiationsPop.h"
#include "Scenes/Grounds/Advertise/AdvertisePPYXLayer.h"
#include "Scenes/Grounds/Advertise/AdvertiseRefeshPop.h"
#include "Scenes/Grounds/Advertise/AdvertiseSignLayer.h"
#include "Scenes/Grounds/Advertise/DealPage.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

template <int kind>
Ref<AdvertisePPYXLayer> brands() {
  return make<AdvertisePPYXLayer>(kind);
}

// The brand is an offset from 480000, so deal<AdBrandVo::kLeague, 9> opens brand 480009. The page
// comes from the factory DealPage::of instead of make.
template <int kind, int brand>
Ref<DealPage> deal() {
  return DealPage::of(kind, 480000 + brand);
}

// Fills a brand by hand, so the signing screen does not depend on a brand list having been opened
// before.
Ref<AdvertiseSignLayer> offeredBrand() {
  const auto brand = make<AdDetailVo>();
  brand->setId(480003);
  brand->setType(AdBrandVo::kMarketing);
  brand->setName(3);
  brand->setStar(3);
  brand->setEndTime(7200);
  brand->setGainFans(30);
  // The award is a separate object and has to be created; the setters above do not provide it.
  brand->award = make<GoodsExVo>(3, 701, 40);
  return make<AdvertiseSignLayer>(brand, 9000);
}

// Passes counts with two values set and an empty last argument.
void searchBrands() {
  AdBusinessInfoVo counts;
  counts.setBrandFreeCount(2);
  counts.setOpponentDiamond(20);
  AdvertiseRefeshPop::show(AdBrandVo::kMarketing, counts, {});
}

// The id equals 480000 + 9, so the talks are about the same brand as the league deal.
void negotiate() { AdvertiseNegotiationsPop::show(480009, 5); }

const Screen advertiseScreens[] = {{"advertising centre", +[] { return make<AdvertiseCenterLayer>(); }},
                                   {"advertising brands", &brands<AdBrandVo::kMarketing>},
                                   {"advertising leagues", &brands<AdBrandVo::kLeague>},
                                   {"advertising signing", &offeredBrand},
                                   {"advertising deal", &deal<AdBrandVo::kMarketing, 1>},
                                   {"advertising deal of a rival", &deal<AdBrandVo::kMarketing, 2>},
                                   {"advertising league deal", &deal<AdBrandVo::kLeague, 9>},
                                   {"advertising welfare", &deal<AdBrandVo::kWelfare, 16>},
                                   {"advertising my deals", +[] { return make<AdvertiseMyBusinessLayer>(); }},
                                   {"advertising search", &over<searchBrands>},
                                   {"advertising talks", &over<negotiate>}};

}  // namespace
