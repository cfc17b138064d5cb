/*
 * Shows all badges in a strip, with the current one enlarged and described, and the summed bonuses
 * of the club's own badges. The answer to the request on entering is merged into the full badge
 * list, sorted, and turned into entries_. Taps and arrows both go through updateCurShowInfo, which
 * moves current_. Numbers of badges run from 1, so the entry of badge n is entries_[n - 1].
 */
#include "Scenes/Grounds/Honour/LegendPalaceLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Players/PlayerDataItem.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Grounds/Honour/BadgeHonourLayer.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"
#include "engine/ui/layout.h"

namespace {

constexpr int kPalaceRule = 107, kLines[] = {1, 2, 4, 8};
constexpr Size kPlace{100, 170};
constexpr float kResting = 0.8f;

// Returns the sort key: the club's badges come first, in the server's order, then the others by id.
int calcScore(bool listed, int sortIdx, int id) { return (listed ? 10000000 : 0) + sortIdx * 10000 - id + 100; }

std::string bonusText(const BadgeListlVo& badge) {
  const std::string attribute = PlayerDataItem::getInstance()->nameOf(badge.getAttr());
  if (attribute.empty()) return "";
  // A position outside kLines gets no line name in front, just attribute and value.
  const bool isLine = std::ranges::count(kLines, badge.getAttPosition()) > 0;
  return formatted("%s%s+%d", isLine ? texts::stadium(formatted("pos%d", badge.getAttPosition())) : "", attribute,
                   badge.getAttrValue());
}

void showItem(Widget& item, const BadgeListlVo& badge, bool current) {
  item.setScale(current ? 1 : kResting);
  item.get<TextView>("name")->setText(current ? badge.getName() : "");
  item.get<TextView>("add")->setText(current ? bonusText(badge) : "");
  item.get("selset")->setVisible(current);
}

void addBonus(Dictionary<IntDictionary>& bonuses, const BadgeListlVo& badge) {
  if (!bonuses.at(badge.getAttPosition())) bonuses.set(badge.getAttPosition(), make<IntDictionary>());
  IntDictionary& line = *bonuses.at(badge.getAttPosition());
  if (!line.at(badge.getAttr())) line.set(badge.getAttr(), make<Box<int>>(0));
  line.at(badge.getAttr())->value += badge.getAttrValue();
}

std::string sumsText(const IntDictionary& line) {
  std::vector<std::pair<int, int>> sums;
  for (auto [attribute, sum] : line) sums.emplace_back(attribute, sum.value);
  // Largest sum first; equal sums keep the dictionary's order. Attributes without a name are left
  // out below.
  std::ranges::stable_sort(sums, std::greater{}, &std::pair<int, int>::second);
  std::string text;
  for (const auto& [attribute, sum] : sums)
    if (const std::string name = PlayerDataItem::getInstance()->nameOf(attribute); !name.empty())
      text += formatted("%s+%d\n", name, sum);
  return text;
}

}  // namespace

bool LegendPalaceLayer::init() {
  setUp("lp_bg.jpg", "cqdt");
  add(GmControl::createTextButton("zs", {this, &LegendPalaceLayer::showBtnCallback}), Vec{320, bottom() - 48}, 2);
  add(CommonRulePop::button(kPalaceRule), Vec{560, bottom() - 48}, 2);
  root_ = addSheetWith(*this, "LegendPalaceLayer.json", {width() / 2, top()});
  strip_ = root_->get<ListView>("listView");
  for (const auto& [name, step] : {std::pair{"btn_left", -1}, {"btn_right", 1}}) {
    auto* arrow = root_->get<Button>(name);
    arrow->load("ad_arrow1.png", "ad_arrow2.png", "ad_arrow1.png");
    // The tag is the step that btnCallback adds to current_. Both arrows stay hidden until a badge
    // is shown.
    arrow->setTag(step);
    arrow->onTap(this, &LegendPalaceLayer::btnCallback);
    arrow->setVisible(false);
  }
  return true;
}

void LegendPalaceLayer::onEnter() {
  SubLayer::onEnter();
  // enterCb appends to the strip, so asking again on a later entry would add the badges twice.
  if (entries_.empty()) request_.ask(this, &LegendPalaceLayer::enterCb, &HonourModel::badgeInfo);
}

void LegendPalaceLayer::enterCb(HonourModel& model) {
  Dictionary<BadgeListlVo> all;
  BadgeInfo::getInstance()->getAllNewBadges(all);
  Bonuses bonuses;
  std::vector<Ref<BadgeListlVo>> sorted;
  for (auto [id, badge] : all) {
    const BadgeListlVo* own = model.badgeDic.at(id);
    if (own) {
      badge.setNum(own->getNum());
      badge.setSortIdx(own->getSortIdx());
      addBonus(bonuses, badge);
    }
    // Needs the sort index set above. An own badge with index 2 and id 3 gets 10000000 + 20000 - 3
    // + 100 = 10020097, with index 1 it gets 10010097. Other badges with index 0 get 97 for id 3
    // and 95 for id 5. The sort is descending, so a larger index and a smaller id come first.
    badge.setSortScore(calcScore(own, badge.getSortIdx(), badge.getId()));
    sorted.emplace_back(&badge);
  }
  std::ranges::stable_sort(sorted, std::greater{}, [](const auto& badge) { return badge->getSortScore(); });
  for (const auto& badge : sorted) addItem(badge);
  if (!entries_.empty()) updateCurShowInfo(1);
  setAddPro(bonuses);

  // The user's own sums are replaced just when the answer asks for it, and clubChanged is called
  // after they are in place.
  if (model.getUpdateZhanli() != 1) return;
  user().badgeAddDic = bonuses;
  user().caleBadgeAddZhanli();
  clubChanged();
}

void LegendPalaceLayer::addItem(const Ref<BadgeListlVo>& badge) {
  auto* place = strip_->append(make<Panel>());
  place->setSize(kPlace);
  Widget* item = place->add(loadLayout("BadgeItem.json"), kPlace.middle());
  item->setAnchor(0.5f, 0.5f);
  entries_.push_back({badge, item});
  item->setName(formatted("legend %d", badge->getId()));
  auto* head = item->get<ImageView>("bg");
  head->load("headbkg.png");
  // The entry is already in entries_, so count() is this badge's number: 1 for the first.
  // showCurInfo relies on that.
  head->setTag(count());
  head->onTap(this, &LegendPalaceLayer::showCurInfo);
  const bool held = badge->getNum() > 0;
  item->add(make<ImageView>(formatted("ho_badge%d.png", badge->getId())), Vec{50, 100}, 2)->setGrey(!held);
  item->get("lock")->setVisible(!held);
  showItem(*item, *badge, false);
}

void LegendPalaceLayer::setAddPro(const Bonuses& bonuses) {
  int label = 0;
  for (const int line : kLines) {
    const IntDictionary* sums = bonuses.at(line);
    root_->get<TextView>(formatted("add%d", ++label))->setText(sums ? sumsText(*sums) : texts::stadium("wu"));
  }
}

void LegendPalaceLayer::showCurInfo(Widget* head) {
  if (head->tag() == current_) return;
  updateCurShowInfo(head->tag());
  // The two badges at either end do not scroll the strip: of 10 badges, a tap on 3 to 8 does.
  if (current_ > 2 && current_ < count() - 1) scrollToCurrent();
}

void LegendPalaceLayer::btnCallback(Widget* arrow) {
  updateCurShowInfo(std::clamp(current_ + arrow->tag(), 1, count()));
  scrollToCurrent();
}

void LegendPalaceLayer::updateCurShowInfo(int place) {
  // current_ is 0 before the first badge is shown, and then there is none to shrink.
  if (current_ > 0) showItem(*entries_[current_ - 1].item, *entries_[current_ - 1].badge, false);
  current_ = place;
  const auto& [badge, item] = entries_[place - 1];
  showItem(*item, *badge, true);
  root_->get<TextView>("lab_desc")->setText(badge->getMoreDesc());
  root_->get<TextView>("lab_name")->setText(badge->getPeopleName());
  const bool inReview = isUnderReview();
  root_->get<ImageView>("img_player")
      ->load(inReview ? "audit_ho_img_card.png" : formatted("ho_img_card%d.png", badge->getId()));
  root_->get("btn_left")->setVisible(place > 1);
  root_->get("btn_right")->setVisible(place < count());
}

// Scrolls the strip until the current badge is the third in view.
void LegendPalaceLayer::scrollToCurrent() {
  const float hidden = strip_->innerSize().width - strip_->width();
  if (hidden <= 0) return;
  // scrollTo takes a percentage of the hidden width. With 10 badges in a strip 500 wide, 500 are
  // hidden; badge 6 gives 3 * 100 * 100 / 500 = 60, which hides three places. Badge 1 would give
  // -40 and badge 9 gives 120, hence the clamp. The return above avoids a division by zero.
  strip_->scrollTo(std::clamp(static_cast<float>(current_ - 3) * kPlace.width * 100 / hidden, 0.0f, 100.0f), 0.2f);
}

void LegendPalaceLayer::showBtnCallback() { LayerController::getInstance()->pushSubLayer(make<BadgeHonourLayer>()); }
