/*
 * Shows what the buffs in HonourUserData give: tactics as cards in a list, and three panels with
 * the team's buffs, the players' buffs and the sums. init builds the fixed parts once, and
 * updateUI empties and refills the rest on every entry. The page only reads the data.
 */
#include "Scenes/Squads/TacticalLineup/TacticalLineupTacLayer.h"

#include "Base/Texts.h"
#include "Data/Players/PlayerDataItem.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pages/TabHost.h"
#include "Scenes/Squads/TacticalLineup/TacticalBuffs.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/HonourUserData.h"
#include "engine/ui/scroll.h"

bool TacticalLineupTacLayer::init() {
  constexpr float kTabs = 65;
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float top = layout.getMidLayoutTop() - kTabs, height = top - layout.getMidLayoutBottom();
  // The picture is centred in the area below the tabs: with top at 900 and the lower edge at 100,
  // its height is 800 and its centre at 500.
  add(make<Sprite>("tactical_bg1.jpg"), Vec{width() / 2, top - height / 2}, -1)->setPart({0, 98, width(), height});
  root_ = addSheetWith(*this, "TATacticalLayer.json", {width() / 2, top}, {.head = kTabs, .foot = 90});
  // Renamed before the first lookup, since showTactics also finds the list as "tactics".
  root_->get("listView")->setName("tactics");
  root_->get<ListView>("tactics")->onItem(this, &TacticalLineupTacLayer::keepTouch);
  Widget* ground = root_->get("panel_scale9_bg");
  ground->add(tacticalFrame("ta_bg2.png", {600, 580}), 320, 297);
  ground->add(tacticalFrame("ta_text_bg2.png", {600, 250}), 320, 770);
  return true;
}

void TacticalLineupTacLayer::keepTouch() { TabHost::keepTouch(*this); }

void TacticalLineupTacLayer::onEnter() {
  ScreenPage::onEnter();
  // Filled here and not in init, so that buffs which changed in the meantime are shown on the next
  // entry.
  updateUI();
}

void TacticalLineupTacLayer::updateUI() {
  const HonourUserData& team = *HonourUserData::getInstance();
  // showBuffs and showSums only add labels; without this, each entry would lay new ones over the
  // old.
  for (const char* part : {"panel_add1", "panel_add2", "panel_add3"}) root_->get(part)->removeAll();
  showTactics();
  // There is room for two lines: more than six buffs are placed closer together.
  const int across = std::max(3, static_cast<int>(team.teamBuffDic.count() + 1) / 2);
  // Six buffs stay at three across, 160 apart. Seven give (7 + 1) / 2 = 4 across, 120 apart, so
  // both cases fill a width of 480.
  showBuffs(*root_->get("panel_add1"), team.teamBuffDic,
            {.first = {0, 15}, .step = 480 / static_cast<float>(across), .across = across});
  root_->get("lab_tactical_null")->setVisible(team.teamBuffDic.empty());
  showBuffs(*root_->get("panel_add2"), team.playerBuffDic, {.first = {0, 44}});
  showSums();
}

void TacticalLineupTacLayer::showTactics() {
  constexpr int kAcross = 4;
  const tactical::Buffs& tactics = HonourUserData::getInstance()->teamBuffProArray;
  auto* list = root_->get<ListView>("tactics");
  list->removeAll();
  int index = 0;
  Panel* row = nullptr;
  for (auto [id, buff] : tactics) {
    const int place = index++ % kAcross;
    // Place 0 comes first and after every fourth card, so row is set before a cell is added to it.
    // The cells' centres are at 75, 225, 375 and 525 of the 600 points.
    if (place == 0) row = list->append(make<Panel>(600.0f, 210.0f));
    Widget* cell = row->add(tacticalCell(buff), 75 + 150 * static_cast<float>(place), 10);
    cell->setAnchor(0.5f, 0);
    cell->setScale(0.7f);
  }
  root_->get("lab_null")->setVisible(tactics.empty());
}

void TacticalLineupTacLayer::showSums() {
  const BuffGrid grid{.first = {0, 44}, .step = 90, .across = 4};
  Widget* sums = root_->get("panel_add3");
  int index = 0;
  for (auto [key, bonus] : HonourUserData::getInstance()->buffAddDic) {
    // Up to kTeamTypes the name is a text chosen by getMinType(); above it, PlayerDataItem names
    // the bonus by getType().
    const std::string name = bonus.getMinType() <= tactical::kTeamTypes
                                 ? texts::tacticalAdvance(formatted("tactical_add_name%d", bonus.getMinType()))
                                 : PlayerDataItem::getInstance()->nameOf(bonus.getType());
    // The cast ties getAddType() to the order of the enum Value: 1 shows points, and 2 shows 25 as
    // "+2%". Other numbers show the name alone.
    sums->add(
        make<TacticalProAddLab>(name, bonus.getAddValue(), static_cast<TacticalProAddLab::Value>(bonus.getAddType())),
        grid.place(index++));
  }
}
