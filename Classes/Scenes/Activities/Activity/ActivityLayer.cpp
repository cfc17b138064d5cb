/*
 * Holds the table of the activity centre's pages and connects it to the hub. Each row joins a tag,
 * an activity type, an icon and the name of a door; some rows add a condition for the red dot, a
 * least level or a rule that replaces the type. ActivityHub uses the types to choose icons and
 * find activity ids, while this class adds the anniversary status and the release of pictures. The
 * red dot conditions read flags kept in TipUtil and ActivityUtil.
 */
#include "Scenes/Activities/Activity/ActivityLayer.h"

#include "Control/Hubs.h"
#include "Scenes/Activities/Activity/HubRows.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/ActivityUtil.h"
#include "engine/draw/picture.h"

namespace {

using namespace hubRows;

// The door and the constructor below both take this name, so a request to turn to a tag means the
// same hub in both places.
constexpr const char* kTurn = "activitylayer";

// Rule for the VIP page, whose type is 0 and so has no activity that could open it. A team with
// VIP level 0 meets it; from level 1 on it fails.
bool hasNoVipLevel() { return user().teamInfo.getVip() == 0; }
// Just the value 2 counts as an award; 1 or 3 gives no dot, unlike a test for any value above
// zero.
bool hasSportAward() { return TipUtil::getInstance()->getActivityOlypics() == 2; }

// A look at the panel does not remove this red dot. The panel removes it when there is no award left.
bool keepsNewServerAward() {
  // Must equal the type in the row of NewServerRechargeLayer, which uses this condition.
  constexpr int kNewServerRecharge = 30;
  // This check also writes: a status other than zero raises the flag to 1. A status of zero leaves
  // the flag as it is, so a flag raised earlier still counts until other code lowers it.
  if (ActivityUtil::getInstance()->getActivityStatus(kNewServerRecharge)) TipUtil::getInstance()->setNewSeverAward(1);
  return TipUtil::getInstance()->getNewSeverAward() >= 1;
}

// Sets to zero the same status that the red dot condition in the row of SurpriseConvertLayer
// reads. The row passes this function to then, so the dot's condition and its reset stay side by
// side.
void clearConvertDot() { TipUtil::getInstance()->setEqExchangeStatus(0); }

// A class that serves several activities has a door for each of them, whose name ends with the activity's type.
constexpr HubEntry kActivities[] = {
    panel(1000, 3, "login001", "ActivityDengluLayer", NewUntilDone),
    panel(1001, 0, "vipinfo001", "ActivityVipLayer", Plain).fixedIf(hasNoVipLevel),
    panel(1002, 2, "shouchong001", "ActivityNewShouChongLayer", Plain),
    panel(1003, 12, "timedsprintupgrade001", "ActivityCommonLayer12", New),
    panel(1004, 108, "writeLegend", "WriteLegendLayer", New, counted<&TipFlags::getWriteLegendStatus>),
    panel(1005, 74, "plucat_icon", "ActivityPlutusCatLayer", New),
    panel(1006, 30, "ns_icon2", "NewServerRechargeLayer", New, keepsNewServerAward),
    panel(1007, 32, "ns_icon4", "NewServerStarLayer", New),
    panel(1008, 29, "ns_icon1", "NewServerGiftLayer", New),
    panel(1009, 31, "ns_icon3", "NewServerRankLayer", New),
    panel(1010, 45, "newserver_diamond", "NewServerDiamondLayer", Marked, counted<&TipFlags::getDiamondStatus>),
    panel(1011, 79, "puzzle_icon001", "WorldPuzzleLayer", New),
    panel(1012, 213, "btn_zhuwei", "NationalCountryLayer", New, counted<&TipFlags::getNationalCountryAwardTip>),
    panel(1013, 212, "wp_icon", "WishPackageLayer", New),
    panel(1014, 211, "lb_icon1", "LuxuryBingoLayer", Marked, counted<&TipFlags::getLuxuryBingoStatus>),
    panel(1015, 89, "bingo001", "FourYearBingoLayer", New, counted<&TipFlags::getFourYearBingoStatus>),
    panel(1016, 90, "lxsr_icon", "ActivityTravelBusinessmen", New).fromLevel(25),
    panel(1017, 88, "fyg_icon001", "FourYearGiftLayer", New, counted<&TipFlags::getFourYearGiftStatus>),
    panel(1018, 41, "redrebate", "ActivityRedRebateLayer", New),
    panel(1019, 96, "fj_icon", "FlipJoyLayer", New, counted<&TipFlags::getFlipjoyStatus>),
    panel(1020, 97, "lre_icon", "LegRedEnvLayer", New),
    panel(1021, 95, "ne_icon", "NecessitiesLayer", New),
    panel(1022, 70, "red_env_icon", "ActivityRedEnvelope", New),
    panel(1023, 44, "new_year", "ActivityNewYearHbLayer", Plain, counted<&TipFlags::getFestStatus>),
    panel(1024, 85, "nationalcharge", "ActivityNationalDayCharge85", New),
    panel(1025, 86, "nationalconsume", "ActivityNationalDayCharge86", New),
    panel(1026, 19, "cz_rank", "ActivityChongxiaoLayer19", Plain),
    panel(1027, 20, "xh_rank", "ActivityChongxiaoLayer20", Plain),
    panel(1028, 61, "model_icon5", "ChainRechargeLayer", New),
    panel(1029, 98, "rfg_icon", "RechargeForGiftLayer", New),
    panel(1030, 4, "model_icon1", "ActivityCommonLayer4", New, counted<&TipFlags::getRechargeStatus>),
    panel(1031, 54, "model_icon4", "ActivitySingleRechargeLayer", Plain, counted<&TipFlags::getSingleRechargeStatus>),
    panel(1032, 73, "poem_icon", "ValentineDayLayer", New),
    panel(1033, 18, "zh_icon", "ActivityTransferLayer", New),
    panel(1034, 55, "gxzh_icon", "ActivityTransferRelationLayer", Marked),
    panel(1035, 103, "zoruv_canful", "ZoruvLayer", New, counted<&TipFlags::getZorUvStatus>),
    panel(1036, 102, "luckytree", "LuckyTreeLayer", New, counted<&TipFlags::getLuckyTreeStatus>),
    panel(1037, 104, "Trials", "FootballTrialsLayer", New, counted<&TipFlags::getFootballTrialsStatus>),
    panel(1038, 87, "double_eleven", "DoubleElevenLayer", New),
    panel(1039, 99, "legendmerchant", "LegendMerchantLayer", New),
    panel(1040, 69, "worthy_pur_icon", "ActivityWorthyPurchaseLayer", New),
    panel(1041, 56, "treasure", "TreasureLayer", New, counted<&TipFlags::getActivityHuntStatus>),
    panel(1042, 17, "slotmachine", "ActivitySlotMachineLayer", New),
    panel(1043, 84, "capriceCard001", "CapriceCardLayer", New),
    panel(1044, 106, "tkzz", "SpecialMagazineLayer", Marked, counted<&TipFlags::getSpecialMaganizeStatus>),
    panel(1045, 111, "bashen1", "ActivityBashenLayer111", New, counted<&TipFlags::getBootUniverseStatus>),
    panel(1046, 1, "bashen", "ActivityBashenLayer1", New, counted<&TipFlags::getBootStatus>),
    panel(1047, 214, "euro_tour", "EuroTrouLayer214", Marked, counted<&TipFlags::getEuroTrouTip>).fromLevel(30),
    panel(1048, 215, "amer_tour", "EuroTrouLayer215", Marked, counted<&TipFlags::getAmerTrouTip>).fromLevel(30),
    panel(1049, 39, "flip", "ActivityFlipLayer", New),
    panel(1050, 43, "flip_sport", "RioSportLayer", New, hasSportAward),
    panel(1051, 100, "ls_icon", "LegendSloganLayer", New),
    panel(1052, 38, "snatch", "ActivitySnatchLayer", New),
    panel(1053, 49, "direct_cost", "DirectCostLayer", New, counted<&TipFlags::getDirectCostStatus>),
    panel(1054, 5, "model_icon2", "ActivityCommonLayer5", New, counted<&TipFlags::getConsStatus>),
    panel(1055, 105, "jersey_upgrade", "JerseyUpgradeLayer", New),
    panel(1056, 36, "nd_icon", "ActivityNationalDayLayer", New),
    panel(1057, 67, "jieri001", "ActivityFestivalLayer", New),
    panel(1058, 63, "znq001", "AnniversaryLayer", Plain, counted<&TipFlags::getAnniversaryTaskStatus>),
    panel(1059, 50, "pr_icon1", "ActivityPlayerCallLayer", New),
    panel(1060, 51, "pr_icon2", "ActivityPlayerBackLayer", New),
    panel(1061, 59, "monthcard", "ActivityMonthCardDiscountLayer", New),
    panel(1062, 82, "scratch001", "ActivityScratchLayer", New, counted<&TipFlags::getScratchStatus>),
    panel(1063, 46, "surpriseconvert", "SurpriseConvertLayer", Marked, counted<&TipFlags::getEqExchangeStatus>)
        .then(clearConvertDot),
    panel(1064, 92, "afc_icon", "AsianCupForecastLayer", New, counted<&TipFlags::getAsianCupStatus>).fromLevel(40),
    panel(1065, 62, "otg001", "OnTimeGatherLayer", Plain, counted<&TipFlags::getOnTimeGatherStatus>),
    panel(1066, 6, "model_icon3", "ActivityCommonLayer6", Marked),
    panel(1067, 66, "juxing", "ActivityRecruitLayer", Marked),
    panel(1068, 13, "cumulativelogin001", "ActivityCommonLayer13", Plain, counted<&TipFlags::getCumulativeLogin>),
    panel(1069, 40, "luxury", "ActivityLuxurySignLayer", Plain, counted<&TipFlags::getLuxurySign>),
    panel(1070, 9, "career", "ActivityCareerLayer", Marked),
    panel(1071, 14, "discount", "ActivityDiscountLayer", Marked),
    panel(1072, 64, "peak", "ActivityPeakLayer", Marked),
    panel(1073, 15, "worldrank", "ActivityWorldRankLayer", Marked),
    panel(1074, 21, "weekstar", "ActivityWeekStarLayer", Marked),
    panel(1075, 34, "guizu", "ActivityGuizuLayer", Plain),
    panel(1076, 35, "libao001", "ActivityLevelLayer", Plain, counted<&TipFlags::getLevelPackage>),
    panel(1077, 27, "riopoker", "RioPokerLayer", New),
    panel(1078, 16, "jijing001", "ActivityJijing", Plain, counted<&TipUtil::getJijingAwardStatus>),
    panel(1079, 0, "duihuan001", "ActivityDuihuanLayer", Plain).fixedIf(isOutOfReview)};

// Makes the centre reachable by the name "ActivityLayer", with a tag that says which page comes
// first. It shares the table with the layer itself, so a row added there is known to both.
const HubDoor activitiesDoor{"ActivityLayer", kTurn, kActivities, [](int tag) { return make<ActivityLayer>(tag); }};

}  // namespace

// The table is a constant with static lifetime, so the span stays valid for as long as the base
// keeps it. The tag becomes the hub's first tag; the header's default is 0, which no row of the
// table has.
ActivityLayer::ActivityLayer(int tag) : ActivityHub(kActivities, kTurn, tag) {}

// Gives other code a view of the table, which is otherwise hidden in this file's unnamed
// namespace. It needs no layer object.
std::span<const HubEntry> ActivityLayer::icons() { return kActivities; }

// The base must go first: if the list of activities is current, it has already selected a page
// when the pictures are dropped, so that page's pictures are in use. If the list is out of date,
// the pages are renewed later, when the answer arrives, and no further drop follows from here.
void ActivityLayer::onEnter() {
  ActivityHub::onEnter();
  pictures::dropUnused();  // the panels load large pictures; the visible panel keeps its own
}

// Called with each answer about the switches, before the icons and pages are updated. The
// anniversary status travels in the same answer as the list, so it is stored here and needs no
// request of its own.
void ActivityLayer::takeSwitches(const ActivityModel& model) {
  user().setLoginOrActyStatus(model.getAnniversaryStatus());
  // The base call renews the shared list in ActivityUtil; without it the icons would be chosen
  // from the old one.
  ActivityHub::takeSwitches(model);
}
