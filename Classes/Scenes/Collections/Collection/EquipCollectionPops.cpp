/*
 * Shows the levels of the equipment collection with their rewards, and the bonuses it gives to the
 * lineup. EquipLevelPop requests the levels on entering, scrolls to the row that matters, and lets
 * the player claim rewards; a claim updates the level, the rows and the award status, and then
 * notifies the page below. EquipProPop only reads values from the user's data.
 */
#include "Scenes/Collections/Collection/EquipCollectionPops.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Boards/ClaimState.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr float kEquipLevelHeight = 145;
constexpr ClaimNumbers kLevelStatus;

bool waitsToBeClaimed(const Ref<EquipAchieveLevelVo>& level) { return level->getStatus() == kLevelStatus.ready; }

void addStretchedWell(Widget& on, const Rect& middle, Size size, Vec place, int z) {
  auto* well = on.add(make<ImageView>("awaed_pop2.png"), place, z);
  well->setNineSlice(middle);
  well->setSize(size);
}

}  // namespace

bool EquipLevelPop::init() {
  setUpBoard("EquipLevelPop.json", true);
  root_->get<TextView>("num")->setText(collect_);
  Widget& place = *root_->get("listView");
  // The layout's "listView" serves only as a placeholder: the real list takes over its size,
  // position, z and anchor.
  place.setVisible(false);
  list_ = place.parent()->add(make<MixedRowList>(place.size(), MixedRowList::Fill(this, &EquipLevelPop::showLevel)),
                              place.position(), place.z());
  list_->setAnchor(place.anchor());
  list_->setName("levels");
  return true;
}

void EquipLevelPop::onEnter() {
  Pop::onEnter();
  request_.ask(this, &EquipLevelPop::enterCb, &EquipAchieveModle::getLevelInfo);
}

void EquipLevelPop::enterCb(EquipAchieveModle& model) {
  // Levels from an earlier answer must go, or they would be listed twice.
  levels_.clear();
  for (auto [number, level] : model.levelDic) levels_.emplace_back(&level);
  list_->setRows(levels_.size(), kEquipLevelHeight);
  scheduleOnce(&EquipLevelPop::autoScroll, 0.1f);
}

// Gives the first level whose reward is ready, or else the first that needs more points than
// collect. If there is neither, it returns the number of levels, which autoScroll() turns into the
// end of the list.
int EquipLevelPop::rowThatMatters(const Levels& levels, int collect) {
  auto found = std::ranges::find_if(levels, waitsToBeClaimed);
  if (found == levels.end())
    found = std::ranges::find_if(levels, [collect](const auto& level) { return level->getCollect() > collect; });
  return static_cast<int>(found - levels.begin());
}

void EquipLevelPop::autoScroll() {
  const float range = list_->innerSize().height - list_->height();
  const float depth = static_cast<float>(rowThatMatters(levels_, collect_)) * kEquipLevelHeight;
  // scrollTo() takes a percentage of the scrollable range. With 10 levels in a view of 580, the
  // range is 1450 - 580 = 870, so row 3 at depth 435 gives 50. Later rows are limited to 100, and
  // a list that fits isn't scrolled.
  if (range > 0) list_->scrollTo(std::min(depth * 100 / range, 100.0f), 0.2f, false);
}

void EquipLevelPop::showLevel(Widget& row, size_t index) {
  constexpr Color kWaiting{255, 246, 0};
  const EquipAchieveLevelVo& level = *levels_[index];
  // A ready level has an enabled button and a taken one shows "get" instead; any other has a
  // disabled button.
  const bool ready = level.getStatus() == kLevelStatus.ready, taken = level.getStatus() == kLevelStatus.taken;
  Widget& item = *row.add(loadLayout("EquipLevelItem.json"));
  addStretchedWell(item, {13, 16, 413, 500}, {530, 136}, {288, 72}, -1);
  item.get<PictureTextView>("level")->setText(level.getLevel());
  item.get<TextView>("name")->setText(level.getName());
  item.get<TextView>("num")->setText(level.getCollect());
  item.get("num")->setColor(ready ? kWaiting : colors::green);
  item.get("desc")->setColor(ready ? kWaiting : colors::white);
  item.get("get")->setVisible(taken);
  Widget& button = *item.get("btn");
  button.onTap(this, &EquipLevelPop::lingquBtnCallback);
  // lingquBtnCallback() uses this tag as the index into levels_.
  button.setTag(static_cast<int>(index));
  button.setEnabled(ready);
  button.setVisible(!taken);
  showGoods(item, level.propDic, {.first = {88, 53}, .width = 66, .step = 80, .tappable = false});
}

void EquipLevelPop::lingquBtnCallback(Widget* button) {
  const Ref<EquipAchieveLevelVo>& level = levels_[static_cast<size_t>(button->tag())];
  // claimed_ shares the level's object with levels_ and is set only if the request was sent, so
  // that lingquCb() marks the right one.
  if (request_.ask(this, &EquipLevelPop::lingquCb, &EquipAchieveModle::getAward, level->getId())) claimed_ = level;
}

void EquipLevelPop::lingquCb(EquipAchieveModle& model) {
  gainGoods(model.awardDic);
  // Must precede the refilled rows and the check for remaining rewards, which both read the
  // status.
  claimed_->setStatus(kLevelStatus.taken);
  list_->setRows(levels_.size(), kEquipLevelHeight);
  CommonTip::show(texts::activity("lingqu"));
  // The award status stays on while another level still waits to be claimed.
  TipUtil::getInstance()->setEquipAchieveAward(std::ranges::any_of(levels_, waitsToBeClaimed));
  // Posted after the status is set, because the page's observer reads it from TipUtil.
  notifications::post("EquipActiveTip");
}

bool EquipProPop::init() {
  constexpr int kAttributes = 8, kAnyStarter = 1;
  setUpBoard("EquipProPop.json", true, "Image_2", "Image_3");
  addStretchedWell(*root_->get("Image_2"), {20, 20, 400, 500}, {530, 242}, {0, -10}, 0);
  // Attributes count from 0 but widgets from 1: attribute 0 goes into "num1_0", attribute 7 into
  // "num8_0".
  for (int i = 0; i < kAttributes; ++i)
    root_->get<TextView>(formatted("num%d_0", i + 1))->setText(user().getEquipCollectAdd(kAnyStarter, i));
  return true;
}
