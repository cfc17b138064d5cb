/*
 * Implements the pops of the player collection and the board that two of them share.
 * PlayerOneKeyUpPop compares the collection's value before and after a bulk step and reports a
 * confirmation through its callback. PlayerLevelPop lists the levels, scrolled to the one reached.
 * PlayerShowItemPop offers the other filters and reports the choice by a notification when it
 * closes.
 */
#include "Scenes/Collections/Collection/CollectionPops.h"

#include "Base/Texts.h"
#include "Model/Collections/Collection/PlayerAchieveModle.h"
#include "Scenes/Collections/Collection/CollectionTexts.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "engine/ui/rows.h"

// Has to run before addWell() and showCost(), which use the root_ that is set here.
void CollectionBoardPop::setUpBoard(std::string_view layout, bool closesOutside, const char* plateName,
                                    const char* headingName) {
  setUp({.board = "", .closesOutside = closesOutside});
  root_ = addLayout(layout);
  root_->get<ImageView>(plateName)->load("awaed_pop1.png");
  root_->get<ImageView>(headingName)->load("awaed_popTitle.png");
}

void CollectionBoardPop::addWell() {
  auto* well = root_->get("bg1")->addNode(make<NineSlice>("awaed_pop2.png", Rect{13, 16, 413, 500}), 0, 20);
  well->setAnchor(0.5f, 0.5f);
  well->setSize(530, 412);
}

void CollectionBoardPop::showCost(int held, long long cost, bool enough) {
  root_->get<ImageView>("Image_31")->load("1156.png");
  auto* label = root_->get<TextView>("num");
  label->setText(formatted("%d/%d", held, cost));
  label->setColor(enough ? colors::green : colors::red);
}

bool PlayerOneKeyUpPop::init() {
  setUpBoard("PlayerOneKeyUpPop.json", false);
  addWell();
  auto *ok = root_->get<Button>("btn1"), *cancel = root_->get<Button>("btn2");
  ok->load("quding001_1t.png", "quding001_2t.png", "quding001_3t.png");
  ok->onTap(this, &PlayerOneKeyUpPop::confirm);
  cancel->load("quxiao001_1t.png", "quxiao001_2t.png", "quxiao001_1t.png");
  cancel->onTap(this, &Pop::close);
  root_->get<ImageView>("arr1")->load("hp_arrow.png");
  // The layout's own picture stays for raising stars (type 0); an activation replaces it.
  if (offer_.type > 0) root_->get<ImageView>("Image_15")->load("pc_word6.png");
  // The filter is part of the key: type 2 reads "player_onekey_tip2".
  root_->get<TextView>("desc")->setText(texts::guide(formatted("player_onekey_tip%d", offer_.type)));
  root_->get<TextView>("num1")->setText(offer_.curCol);
  root_->get<TextView>("num2")->setText(offer_.nextCol);
  showCost(offer_.proNum, offer_.cost, coversCost());
  return true;
}

void PlayerOneKeyUpPop::confirm() {
  // coversCost() refuses an empty stock even at a cost of 0, and minCost is a further limit: 3
  // props with a cost of 0 and a minCost of 5 are refused too. The pop stays open after a refusal.
  if (!coversCost() || offer_.proNum < offer_.minCost) {
    CommonTip::show(texts::guide("player_condition_tip2"));
    return;
  }
  confirmed_(offer_.type > 0 ? PlayerAchieveModle::kActivate : PlayerAchieveModle::kRaise);
  close();
}

bool PlayerLevelPop::init() {
  constexpr float kRow = 126;
  setUpBoard("PlayerLevelPop.json", true);
  root_->get<ImageView>("bg3")->load("awaed_pop2.png");
  root_->get<TextView>("num")->setText(collect_);

  CommonPlayerCollectData& tables = *CommonPlayerCollectData::getInstance();
  tables.getAllPlayerColLevelDic(levels_);
  auto* rows =
      root_->add(make<RowList>("PlayerLevelItem.json", RowList::Fill(this, &PlayerLevelPop::showLevel)), 56, 274);
  rows->setSize(530, 470);
  rows->setCount(static_cast<size_t>(levels_.count()));
  // Number of rows above the reached level, which is to stand at the top of the view. Levels 0 and
  // 1 both give 0.
  const int above = std::max(0, tables.getMaxColLevel(collect_) - 1);
  // With 10 levels, level 7 reached and a height of 470, this is (6 - 10) * 126 + 470 = -34, which
  // puts level 7 at the top. For level 9 the sum is 218; the limit of 0 then keeps the list from
  // moving past its last row.
  rows->setInnerPosition({0, std::min(0.0f, static_cast<float>(above - levels_.count()) * kRow + rows->height())});
  return true;
}

void PlayerLevelPop::showLevel(Widget& row, size_t index) {
  // Rows count from 0 but levels from 1. A missing level leaves its row unfilled.
  const PlayerAchieveLevelVo* level = levels_.at(static_cast<long long>(index) + 1);
  if (!level) return;
  const auto show = [&](const char* name, const std::string& text) {
    auto* label = row.get<TextView>(name);
    label->setText(text);
    label->setColor(collect_ >= level->getRequire() ? Color{255, 246, 0} : colors::white);
  };
  show("name", texts::guide("player_collect", level->getRequire()));
  show("add1", collectionBonusText(level->getAddType1(), level->getAddValue1()));
  show("add2", collectionBonusText(level->getAddType2(), level->getAddValue2()));
}

bool PlayerShowItemPop::init() {
  using enum PlayerCollection::Filter;
  setUp({.board = "", .closesOutside = true});
  setOpacity(0);
  Widget& root = *addLayout("PlayerShowItemPop.json");
  root.setAnchor(0.5f, 1);
  // The anchor is the middle of the top edge, so the layout hangs 20 below the given place.
  root.setPosition(place_.x, place_.y - 20);
  int line = 0;
  for (const PlayerCollection::Filter filter : {All, Main, Others}) {
    if (filter == current_) continue;
    // line counts only the filters shown, so the two that remain fill "lab1" and "lab2" without a
    // gap.
    auto* label = root.get<TextView>(formatted("lab%d", ++line));
    label->setText(texts::guide(formatted("player_item_type_%d", filter)));
    // choose() reads the filter back from this tag.
    label->setTag(static_cast<int>(filter));
    label->onTap(this, &PlayerShowItemPop::choose);
    // A mark for the main players shows at All and Main, one for the others at All and Others.
    if ((mainMark_ && filter != Others) || (otherMark_ && filter != Main))
      root.addNode(make<TipItem>(1), 140, label->position().y, 1)->show();
  }
  return true;
}

void PlayerShowItemPop::choose(Widget* label) {
  // Must be set before close(), which posts it.
  chosen_ = make<Box<int>>(label->tag());
  close();
}

// The notification is posted on this path even without a choice, so observers have to cope with
// null.
void PlayerShowItemPop::close() {
  notifications::post("PlayerShowType", chosen_);
  Pop::close();
}
