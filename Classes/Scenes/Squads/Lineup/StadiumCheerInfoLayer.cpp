/*
 * Shows the three bonuses of one slot with their level, next gain and price, and raises them
 * through the server. onEnter() asks for the counts of the needed items, and its callback
 * showItems() fills the rows. A tap runs mayRaise(), which notes the type and price in raising_
 * and paid_ before the request goes out. levelUpCb() relies on both to store the reached record
 * and the new counts, then redraws the rows.
 */
#include "Scenes/Squads/Lineup/StadiumCheerInfoLayer.h"

#include "Base/Texts.h"
#include "Control/BackfroundController.h"
#include "Data/Names/Codes.h"
#include "Data/Names/Items.h"
#include "Scenes/Common/Effects/AnimateCommon.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Squads/Lineup/StadiumCheer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"

namespace {

constexpr int kGrowths = 3;

// Fills one of the numbered cost places. An empty text hides the icon and leaves the number blank,
// which is how a cost that does not apply disappears.
void showCheerCost(Widget& costs, int number, const std::string& picture, const std::string& text, bool enough) {
  auto* icon = costs.get<ImageView>(formatted("icon%d", number));
  icon->setVisible(!text.empty());
  if (!text.empty()) icon->load(picture);
  auto* amount = costs.get<TextView>(formatted("num%d", number));
  amount->setText(text);
  amount->setColor(enough ? Color{0, 255, 0} : Color{255, 0, 0});
}

}  // namespace

bool StadiumCheerInfoLayer::init() {
  const float middle = width() / 2;
  add(make<Sprite>("title_bg_1.png"), middle, LayoutHelp::getInstance()->getMidLayoutTop() + 51);
  add(GmControl::createTitle(formatted("zw_title_%d", slot_)), middle, top() + 34);
  addBackBar(*this);
  StadiumCheerAddPop::addOpener(*this);
  root_ = addLayout("StadiumCheerInfoLayer.json", {middle, top()}, {0.5f, 1});
  return true;
}

void StadiumCheerInfoLayer::onEnter() {
  SubLayer::onEnter();
  BackfroundController::getInstance()->setBackgroundImageWithName("bkg022.jpg");
  // The rows depend on these counts, so they are filled from the callback and not here. The ids
  // must include the items that showItem() and mayRaise() look up in held_.
  held_.ask({777, 778, 779, item::kCheerBreach}, {this, &StadiumCheerInfoLayer::showItems});
}

// The result points into the user's own data, so writing through it changes the club's record. It
// can be null: showItems() skips such a type, and growthOf() must not be called for it.
StadiumCheerVo* StadiumCheerInfoLayer::stored(int type) const {
  return user().stadiumCheerDic.at(pairKey(slot_, type));
}

StadiumCheerInfoLayer::Growth StadiumCheerInfoLayer::growthOf(int type) const {
  const StadiumCheerVo& now = *stored(type);
  // The top is reached when a raised bonus has no next id. A bonus at level 0 does not count as
  // being at the top, whatever its next id is.
  Growth growth{.level = now.getGrowthGrade(), .atTop = now.getGrowthGrade() != 0 && now.getNid() < 1, .next = {}};
  // Level 0 has no next id to follow, so the record of level 1 is looked up by slot and type. At
  // the top the present record stands in, which keeps "next" filled for showItem().
  if (growth.level == 0)
    StadiumCheerData::getInstance()->getSCAddInfo(slot_, type, 1, growth.next);
  else if (growth.atTop)
    growth.next = now;
  else
    StadiumCheerData::getInstance()->getSCAddInfoById(now.getNid(), growth.next);
  return growth;
}

void StadiumCheerInfoLayer::showItems() {
  for (int type = 1; type <= kGrowths; ++type)
    if (stored(type)) showItem(type);
}

void StadiumCheerInfoLayer::showItem(int type) {
  const auto [level, atTop, next] = growthOf(type);
  Widget* item = root_->get(formatted("item%d", type));
  Widget *costs = item->get("bg1"), *gain = item->get("bg2"), *one = item->get("btn"), *ten = item->get("btn2");
  item->get<TextView>("level")->setText(level);
  const int props = held_[next.getProp1()], breaches = held_[item::kCheerBreach];
  // With 5 items held and 3 needed this gives "5/3" in green, with 2 held "2/3" in red.
  showCheerCost(*costs, 1, formatted("%d.png", next.getProp1()), formatted("%d/%d", props, next.getNum1()),
                props >= next.getNum1());
  showCheerCost(*costs, 2, "713.png", std::to_string(next.getNum2()), user().teamInfo.getCoin() >= next.getNum2());
  // A level that needs no breach item passes an empty text, so the third cost vanishes.
  showCheerCost(*costs, 3, "780.png", next.getNum3() > 0 ? formatted("%d/%d", breaches, next.getNum3()) : "",
                breaches >= next.getNum3());

  auto *words = gain->get<TextView>("add_desc"), *amount = gain->get<TextView>("add_num");
  words->setText(texts::lineup(formatted("cheerAddDesc%d", slot_)));
  // A flat gain goes before a percentage. The percentage is again in hundredths, so 250 gives
  // "+2%".
  if (next.getBattleNum() > 0)
    amount->setText(formatted("+%d", next.getBattleNum()));
  else if (next.getBattlePerc() > 0)
    amount->setText(formatted("+%d%%", next.getBattlePerc() / 100));
  // Comes after the words have been set, since their width decides where the number starts.
  amount->setX(words->position().x + words->width() + 2);

  one->onTap(this, &StadiumCheerInfoLayer::raiseOne);
  ten->onTap(this, &StadiumCheerInfoLayer::raiseTen);
  for (Widget* button : {one, ten}) {
    // Both buttons carry the type as their tag, from which raiseOne() and raiseTen() learn what to
    // raise.
    button->setTag(type);
    button->setEnabled(!atTop);
  }
  // At the top only the button for one level stays in sight, disabled.
  for (Widget* part : {costs, gain, ten}) part->setVisible(!atTop);
}

// To raise ten levels, the player only has to afford the first one: the server raises as many as he can pay.
bool StadiumCheerInfoLayer::mayRaise(int type) {
  // raising_ and paid_ belong to the open request. Without this check a second tap would overwrite
  // them before levelUpCb() has used them.
  if (raise_.waiting()) return false;
  raising_ = type;
  paid_ = growthOf(type).next;
  const bool enough = held_[paid_.getProp1()] >= paid_.getNum1() && held_[item::kCheerBreach] >= paid_.getNum3();
  if (!enough) CommonTip::show(texts::lineup("cheer_tip1"));
  // The coins are checked only if the items suffice, so a lack of items is reported first.
  return enough && affordsCoins(paid_.getNum2(), OutOfMoneyPop::Training);
}

void StadiumCheerInfoLayer::raiseOne(Widget* button) {
  if (mayRaise(button->tag()))
    raise_.ask(this, &StadiumCheerInfoLayer::levelUpCb, &StadiumCheerModle::stadiumCheerLevelUp, paid_.getBoostSplace(),
               raising_);
}

void StadiumCheerInfoLayer::raiseTen(Widget* button) {
  if (mayRaise(button->tag()))
    raise_.ask(this, &StadiumCheerInfoLayer::levelUpCb, &StadiumCheerModle::stadiumCheerLevelUpOnekey,
               paid_.getBoostSplace(), raising_, 10);
}

void StadiumCheerInfoLayer::levelUpCb(StadiumCheerModle& model) {
  StadiumCheerVo reached;
  // The reached record is looked up by the id in the answer and not taken from paid_, because ten
  // levels can lead beyond the one that was priced.
  StadiumCheerData::getInstance()->getSCAddInfoById(model.getId(), reached);
  if (reached.getId() <= 0) return void(CommonTip::show("data error"));
  UserData& club = user();
  *stored(raising_) = reached;
  // The answer holds the counts left after paying, not the amounts spent. A negative one leaves
  // the known count alone.
  if (model.getGrowthNum() >= 0) held_.set(paid_.getProp1(), model.getGrowthNum());
  if (model.getBreathNum() >= 0) held_.set(item::kCheerBreach, model.getBreathNum());
  // Has to follow the changes above: the rows are drawn from the stored record and from held_.
  showItems();
  club.caleStadiumCheerAddZhanli();
  clubChanged();
  AnimateCommon::show({"equipUpgrade_shen.png", "equipUpgrade_ji.png", "skillBreak_cheng.png", "skillBreak_gong.png"});
}
