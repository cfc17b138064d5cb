#include "Scenes/Shops/Store/NewStoreLayer.h"

#include "Control/Hubs.h"
#include "Control/LayerController.h"
#include "Scenes/Shops/Store/ShopPage.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

using Store = NewStoreLayer;

constexpr const char* kTurn = "NewStoreLayer";

// Tag, mall type, icon, door. A door that serves two shops tells them apart by the mall type that it gets.
constexpr HubEntry kShops[] = {{Store::Scout, 19, "scout_store_icon", "StoreScoutPanel"},
                               {Store::Goods, 2, "goods_store_icon", "StoreGoodsPanel"},
                               {Store::FourYear, 23, "stars_store_icon", "FourYearStoreLayer"},
                               {Store::NationalDayCharge, 21, "nationalday_store_icon", "NationalDayStoreLayer"},
                               {Store::NationalDayConsume, 22, "nationalday_store_icon", "NationalDayStoreLayer"},
                               {Store::Ladder, 15, "ladder_store_icon", "MatchesLadderStoreLayer"},
                               {Store::SlotMachine, 7, "slotmachine_store_icon", "ActivitySlotMachineStoreLayer"},
                               {Store::Flip, 13, "flip_store_icon", "RioStoreLayer"},
                               {Store::Rio, 11, "rio_store_icon", "RioStoreLayer"},
                               {Store::EuroCup, 10, "eurocup_store_icon", "CsStoreLayer"},
                               {Store::Clan, 20, "clan_store_icon", "ClanStoreLayer"},
                               {Store::NationCountry, 26, "nation_store", "NationCountryStoreLayer"},
                               {Store::Active, 25, "btn_hysc", "ActiveStoreLayer"},
                               {Store::Skin, 17, "skin_store_icon", "SkinStoreLayer"},
                               {Store::NewStar, 12, "newstar_store_icon", "NewServerStarStoreLayer"},
                               {Store::StarMall, 18, "newstar_store_icon", "StarMallStoreLayer"},
                               {Store::Stars, 14, "stars_store_icon", "StarsStoreLayer"},
                               {Store::WorldRank, 1, "rank_store_icon", "WorldRankStore"},
                               {Store::Legend, 4, "legend_store_icon", "MatchesLegendStoreLayer"},
                               {Store::Haomen, 3, "haomen_store_icon", "NewMatchesHaomenStore"},
                               {Store::Peak, 9, "peak_store_icon", "PeakStoreLayer"},
                               {Store::Society, 6, "society_store_icon", "SocietyStoreLayer"},
                               {Store::Relation, 8, "relation_store_icon", "RelationStoreLayer"},
                               {Store::Tactical, 24, "tactical_store_icon", "TacticalStoreLayer"},
                               {Store::Lottery, 5, "lottery_store_icon", "ActivityLotteryStoreLayer"},
                               {Store::Treasure, 16, "treasure_store_icon", "TreasureStoreLayer"}};

const HubDoor storeDoor{"NewStoreLayer", kTurn, kShops,
                        [](int tag) { return make<NewStoreLayer>(tag ? tag : Store::Scout); }};

}  // namespace

void NewStoreLayer::open(Tag tag) { LayerController::getInstance()->pushSubLayer(make<NewStoreLayer>(tag)); }

NewStoreLayer::NewStoreLayer(int tag) : IconHub(kShops, "storeicon", tag) {}

bool NewStoreLayer::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float room = layout.getMidLayoutTop() - layout.getMidLayoutBottom() - 120;
  add(make<Sprite>("bkg012.jpg"), 320, layout.getMidLayoutTop() - 121 - room / 2)->setPart({0, 157, 640, room + 7});
  return IconHub::init();
}

void NewStoreLayer::onEnter() {
  IconHub::onEnter();
  observe(kTurn, &IconHub::turnTo);
  observe("updateStorelayer", &NewStoreLayer::updateStoreNotificationCallback);
  if (pages().empty()) requestMallList();
}

void NewStoreLayer::requestMallList() { malls_.ask(this, &NewStoreLayer::onMallListCb, &MallModel::getMallList); }

void NewStoreLayer::updateStoreNotificationCallback() {
  needRefresh_ = true;
  requestMallList();
}

// A tab stays for as long as its shop is listed at all.
bool NewStoreLayer::isListed(const HubEntry& entry) const {
  const MallStatusVo* shop = openMallDic_.at(entry.type);
  return shop && (shop->getStatus() == 1 || hasIcon(entry.tag));
}

void NewStoreLayer::onMallListCb(MallModel& model) {
  const bool hadTab = currentTag() != 0;
  openMallDic_ = model.mallStatusDic;
  updateIcons();
  if (std::exchange(needRefresh_, false)) refreshAllStore();
  if (currentTag() == 0) jumpToTag(hadTab ? Goods : wantedTag());
}

void NewStoreLayer::refreshAllStore() {
  for (const auto& [tag, page] : pages())
    if (auto* shop = as<ShopPage>(page.get())) shop->refreshPanel(tag == currentTag());
}
