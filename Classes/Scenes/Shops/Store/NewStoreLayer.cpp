/*
 * Builds the store's hub from a table of shops and keeps its tabs in step with the server's list
 * of open malls. The first entry asks for that list, and the answer sets the icons and then picks
 * the tab to show. A posted "updateStorelayer" asks again and marks the pages for a refresh, which
 * waits for the answer. The pages themselves are made through the doors named in the table.
 */
#include "Scenes/Shops/Store/NewStoreLayer.h"

#include "Control/Hubs.h"
#include "Scenes/Common/Shop/ShopPage.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

constexpr const char* kTurn = "NewStoreLayer";
// These must stay equal to the tags of the scout's and the goods rows in kShops, since both are
// used as tabs to jump to.
constexpr int kScout = 1000, kGoods = 1001;

// Tag, mall type, icon, door. A class that serves two shops has a door for each, whose name ends in the mall type.
constexpr HubEntry kShops[] = {{1000, 19, "scout_store_icon", "StoreScoutPanel"},
                               {1001, 2, "goods_store_icon", "StoreGoodsPanel"},
                               {1002, 23, "stars_store_icon", "FourYearStoreLayer"},
                               {1003, 21, "nationalday_store_icon", "NationalDayStoreLayer21"},
                               {1004, 22, "nationalday_store_icon", "NationalDayStoreLayer22"},
                               {1005, 15, "ladder_store_icon", "MatchesLadderStoreLayer"},
                               {1006, 7, "slotmachine_store_icon", "ActivitySlotMachineStoreLayer"},
                               {1007, 13, "flip_store_icon", "RioStoreLayer13"},
                               {1008, 11, "rio_store_icon", "RioStoreLayer11"},
                               {1009, 10, "eurocup_store_icon", "CsStoreLayer"},
                               {1010, 20, "clan_store_icon", "ClanStoreLayer"},
                               {1011, 26, "nation_store", "NationCountryStoreLayer"},
                               {1012, 25, "btn_hysc", "ActiveStoreLayer"},
                               {1013, 17, "skin_store_icon", "SkinStoreLayer"},
                               {1014, 12, "newstar_store_icon", "NewServerStarStoreLayer"},
                               {1015, 18, "newstar_store_icon", "StarMallStoreLayer"},
                               {1016, 14, "stars_store_icon", "StarsStoreLayer"},
                               {1017, 1, "rank_store_icon", "WorldRankStore"},
                               {1018, 4, "legend_store_icon", "MatchesLegendStoreLayer"},
                               {1019, 3, "haomen_store_icon", "NewMatchesHaomenStore"},
                               {1020, 9, "peak_store_icon", "PeakStoreLayer"},
                               {1021, 6, "society_store_icon", "SocietyStoreLayer"},
                               {1022, 8, "relation_store_icon", "RelationStoreLayer"},
                               {1023, 24, "tactical_store_icon", "TacticalStoreLayer"},
                               {1024, 5, "lottery_store_icon", "ActivityLotteryStoreLayer"},
                               {1025, 16, "treasure_store_icon", "TreasureStoreLayer"}};

const HubDoor storeDoor{"NewStoreLayer", kTurn, kShops, [](int tag) { return make<NewStoreLayer>(tag); }};

}  // namespace

// Tag 0 stands for no wish, so it is replaced by the scout's tag here.
NewStoreLayer::NewStoreLayer(int tag) : IconHub(kShops, "storeicon", tag ? tag : kScout) {}

bool NewStoreLayer::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  // With a top of 900 and a bottom of 100, room is 680 and the picture's middle lies at 900 - 121
  // - 340 = 439.
  const float room = layout.getMidLayoutTop() - layout.getMidLayoutBottom() - 120;
  add(make<Sprite>("bkg012.jpg"), 320, layout.getMidLayoutTop() - 121 - room / 2)->setPart({0, 157, 640, room + 7});
  return IconHub::init();
}

void NewStoreLayer::onEnter() {
  IconHub::onEnter();
  observe(kTurn, &IconHub::turnTo);
  observe("updateStorelayer", &NewStoreLayer::updateStoreNotificationCallback);
  // A later entry finds pages and keeps them without a new request.
  if (pages().empty()) requestMallList();
}

void NewStoreLayer::requestMallList() { malls_.ask(this, &NewStoreLayer::onMallListCb, &MallModel::getMallList); }

void NewStoreLayer::updateStoreNotificationCallback() {
  // The flag outlives this call because the pages are refreshed only once the new list is in.
  needRefresh_ = true;
  requestMallList();
}

// A tab stays after its shop has closed, as long as the server still lists the shop.
bool NewStoreLayer::isListed(const HubEntry& entry) const {
  const MallStatusVo* shop = openMallDic_.at(entry.type);
  // A shop that is missing from the list loses its tab even if it had one. A listed shop with a
  // status other than 1 keeps an existing icon but never gains a new one.
  return shop && (shop->getStatus() == 1 || hasIcon(entry.tag));
}

void NewStoreLayer::onMallListCb(MallModel& model) {
  // Read before the icons change, because the update can take away the current tab.
  const bool hadTab = currentTag() != 0;
  // isListed reads this dictionary, so it is replaced before the icons are updated.
  openMallDic_ = model.mallStatusDic;
  updateIcons();
  if (std::exchange(needRefresh_, false)) refreshAllStore();
  // Without a current tag this is either the first answer, which opens the wanted tab, or the open
  // shop has just vanished, in which case the goods shop takes its place.
  if (currentTag() == 0) jumpToTag(hadTab ? kGoods : wantedTag());
}

void NewStoreLayer::refreshAllStore() {
  // Only the page on show gets true. Pages of other classes, such as the scout's, are passed over
  // and must reload themselves.
  for (const auto& [tag, page] : pages())
    if (auto* shop = as<ShopPage>(page.get())) shop->refreshPanel(tag == currentTag());
}
