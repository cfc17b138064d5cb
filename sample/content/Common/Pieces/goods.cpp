// Goods of all kinds, small and large, and the pops around them.
#include "Control/LayerController.h"
#include "Data/Items/Equipment.h"
#include "Data/Items/Property.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Cards/StaffItems.h"
#include "Scenes/Common/Goods/CardPackageInfo.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Goods/GoodsInfo.h"
#include "Scenes/Common/Goods/GoodsItems.h"
#include "Scenes/Common/Goods/PackagePops.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Util/Team/UserData.h"
#include "engine/draw/armature.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/world/gallery.h"
#include "sample/world/screen.h"

namespace {

// The int count and the long long bigCount are separate fields. Large amounts such as 12345678901
// do not fit an int, so those calls pass 0 as count and the amount as the last argument.
Ref<GoodsExVo> goods(int type, int id, int count, long long bigCount = 0) {
  const auto one = make<GoodsExVo>(type, id, count);
  one->setBigNum(bigCount);
  return one;
}

// Makes a package of the given type with six options of different goods types. Each call builds
// new objects, so callers can change or drop the result without touching another screen.
Ref<GoodsExVo> package(int type) {
  Ref<GoodsExVo> one = goods(type, 1, 12);
  one->setName("冠军豪华礼包");
  one->setDesc("打开后可以从六项奖励中选择一项，数量有限，先到先得。");
  one->setIcon1(754);
  one->setIcon2(2);
  one->setIcon3("豪华");
  const Ref<GoodsExVo> content[] = {goods(1, 10030210, 1),           goods(2, 3115, 1),   goods(3, 714, 500),
                                    goods(3, 713, 0, 12345678901LL), goods(15, 6101, 20), goods(21, 50161, 3)};
  // The number is raised before use, so options run from 1 to 6, and each is stored under the same
  // key as its optional id. Keep the two equal when adding options.
  int place = 0;
  for (const Ref<GoodsExVo>& option : content) {
    option->setOptionalId(++place);
    one->propList.set(place, option);
  }
  return one;
}

// Makes count rewards under keys 0 to count - 1, with amounts of 10, 20, 30 and so on. The ids
// repeat after twelve: with 14, the entry at key 12 is 714 again, with 130 pieces. A count of 0
// gives an empty dictionary.
Dictionary<GoodsExVo> rewards(int count) {
  static constexpr int kIds[] = {714, 713, 701, 706, 717, 732, 742, 754, 1013, 1031, 1085, 1120};
  Dictionary<GoodsExVo> all;
  for (int i = 0; i < count; ++i) all.set(i, goods(3, kIds[i % 12], (i + 1) * 10));
  return all;
}

// Shows goodsIcon for many goods types, row by row; each caption names the icons below it in the
// order in which they are added. All the work happens in the constructor.
struct Icons : Gallery {
  Icons() : Gallery("物品") {
    // The animation file is loaded and the club is set before the first icon is made. The club is
    // written to the shared user data, so it stays set after this gallery is gone.
    frameAnimations::addFile("headeft.xml");
    user().teamInfo.setClub(1);
    row("球员 · 荣誉球员 · 随机球员 · 碎片 · 皮肤碎片", 150);
    for (const auto& [type, id] : {std::pair{1, 10030210}, {19, 10030107}, {6, 10030210}, {5, 10030110}, {17, 301101}})
      icon(goods(type, id, 8));
    row("装备 · 随机装备 · 碎片 · 徽章 · 球衣", 150);
    for (const auto& [type, id] : {std::pair{2, 3117}, {7, 3223}, {10, 3115}, {14, 4}, {15, 6103}})
      icon(goods(type, id, 20));
    // The five icons follow the caption: a count, an amount too big for an int, a count of 0 for
    // no number, days, and an id of -1 for the unknown item.
    row("道具：数量、大数量、没有数量、天数、未知", 150);
    icon(goods(3, 714, 500));
    icon(goods(3, 713, 0, 98765432109LL));
    icon(goods(3, 732, 0));
    icon(goods(3, 983, 2));
    icon(goods(3, -1, 1));
    row("教练 · 职员 · 斗魂 · 礼包 · 自选礼包", 150);
    for (const auto& [type, id] : {std::pair{11, 20000002}, {18, 30001}, {21, 50142}}) icon(goods(type, id, 3));
    icon(package(9));
    icon(package(16));
  }
  void icon(const Ref<GoodsExVo>& one) {
    const Ref<TapItem> made = goodsIcon(*one, {.counts = true, .tells = true, .named = true});
    // goodsIcon can give back an empty Ref, in which case nothing is put in the row.
    if (made) put(made, 118);
  }
  static Ref<Icons> sample() { return make<Icons>(); }
};

// Shows the large cards of equipment, coaches, players and clerks, scaled to 0.85. Card data comes
// from the game's own tables by id, with star and level then set by hand.
struct LargeCards : Gallery {
  LargeCards() : Gallery("大卡") {
    row("装备 · 七星以上的装备 · 灰色", 330);
    put(equipment(3117, 7, 46), 205)->setScale(0.85f);
    put(equipment(3215, 9, 90), 205)->setScale(0.85f);
    EquipBigItem* grey = put(equipment(3415, 5, 1), 205);
    grey->setScale(0.85f);
    grey->setGrayEnabled(true);
    row("教练 · 荣誉球员 · 职员", 330);
    for (const auto& [type, id] : {std::pair{11, 20000003}, {19, 10030210}})
      put(goodsCard(id, type, true), 205)->setScale(0.85f);
    auto clerk = make<ConfigClerkItem>();
    // The lookup fills clerkVo through its second argument, so the star is set afterwards; the
    // other way round the lookup could replace it.
    ManagerData::getInstance()->getClerkInfoById(30002, clerk->clerkVo);
    clerk->clerkVo.setStar(4);
    put(make<ClerkBigItem>(), 205)->setScale(0.85f);
    // Reaches the card just put through the last child. The cast is unchecked and right only while
    // that child is the ClerkBigItem, so add nothing between these two lines.
    static_cast<ClerkBigItem*>(children().back().get())->setConfigData(clerk);
  }
  // Looks up the record, overrides star and level, and hands it to a new card. The order matters:
  // the lookup writes into the same equipVo that the setters change.
  static Ref<EquipBigItem> equipment(int id, int star, int level) {
    auto item = make<ConfigEquipItem>();
    Equipment::getInstance()->getEquipInfoById(id, item->equipVo);
    item->equipVo.setStar(star);
    item->equipVo.setLevel(level);
    auto card = make<EquipBigItem>();
    card->setConfigData(item);
    // Only more than seven stars give a remould value: of the three samples, the one with 9 stars
    // gets 128, those with 7 and 5 get 0.
    card->updateEquipRemouldValue(star > 7 ? 128 : 0);
    return card;
  }
  static Ref<LargeCards> sample() { return make<LargeCards>(); }
};

void openRewards() { PropertyPop::show(rewards(4)); }
// More rewards than there are different ids, so the first two ids appear twice.
void openManyRewards() { PropertyPop::show(rewards(14)); }
void openEgg() { PropertyPop::showWithType(rewards(2), 9); }
void openCaption() {
  PropertyPop::showProperty("恭喜您在本周的联赛中名列前茅，以下是您的奖励", rewards(5), nullptr, true);
}
// The empty case: the pop gets a dictionary with no entries.
void openNoRewards() { PropertyPop::show(rewards(0)); }
void openPreview() { PackagePreviewPop::show(package(16)->propList); }
// The package is a temporary, held by this Ref only until the statement ends. The empty argument
// leaves out the callback, and the current sub-layer is passed along with it.
void openChoice() { PackageChoosePop::show(*package(16), {}, LayerController::getInstance()->getCurSubLayer()); }
void openMoney() { OutOfMoneyPop::show(302, ""); }
void openStamina() { OutOfResPop::show(303, 3, 50, 60, 9, ""); }
void openNoPurchase() { OutOfResPop::show(306, 0, 50, 1, 9, ""); }
void openBrief() { CardPackageInfo::show("世界波", "三十米外破门，皮球划出一道不可思议的弧线直挂死角。", 30); }
// Starts from the table's record for 734 and then sets the sources by hand, so the texts shown do
// not depend on what the table holds.
void openSources() {
  PropertyVo item;
  Property::getInstance()->getPropertyByType(734, item);
  item.setOutPut("生涯赛@道具商城@巅峰竞技@传奇往事");
  // Both strings have four parts split by @, one jump tag for each source name. Change them
  // together so that the numbers of parts stay equal.
  item.setJumpTag("1@3-0@4-5@9-1");
  CardPackageInfo::show(item);
}

const Screen goodsScreens[] = {{"goods icons", &Icons::sample},
                               {"goods cards", &LargeCards::sample},
                               {"pop rewards", &over<openRewards>},
                               {"pop rewards many", &over<openManyRewards>},
                               {"pop rewards egg", &over<openEgg>},
                               {"pop rewards caption", &over<openCaption>},
                               {"pop rewards none", &over<openNoRewards>},
                               {"pop package preview", &over<openPreview>},
                               {"pop package choice", &over<openChoice>},
                               {"pop short money", &over<openMoney>},
                               {"pop short stamina", &over<openStamina>},
                               {"pop short item", &over<openNoPurchase>},
                               {"pop goods brief", &over<openBrief>},
                               {"pop goods sources", &over<openSources>}};

}  // namespace
