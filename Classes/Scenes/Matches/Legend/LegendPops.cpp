/*
 * Draws two popups of the tower, the result of a quick sweep and the ranking of clubs. Both get
 * their data in the constructor and build their widgets from it in init(). Neither calls the
 * screen below: a choice is posted as a notification, which MatchesLegendLayer observes. The sweep
 * popup closes after posting, while the ranking stays open.
 */
#include "Scenes/Matches/Legend/LegendPops.h"

#include "Base/Texts.h"
#include "Data/Club/UserLevel.h"
#include "Scenes/Common/Boards/RankBoard.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Matches/Show/LevelUp.h"
#include "Util/Phone/AuditUtil.h"

bool LegendKuaiSaoPop::init() {
  setUp({.board = "legendpannel7.png"});
  const auto [width, height] = board()->size();
  board()
      ->add(make<Sprite>("legendpannel9.png"), width / 2, height - 60)
      ->run(act::sequence({act::delay(0.5f), act::scaleTo(0.4f, 1.2f), act::scaleTo(0.6f, 1)}));
  Node& inner = *board()->add(make<Sprite>("legendpannel8.png"), width / 2, (height - 60) / 2);
  const float top = inner.height();
  addText(inner, texts::matchresult("gainexp"), {97, top - 80}, {.anchor = 0.5f});
  addText(inner, std::to_string(sweep_.gainExp), {155, top - 80});
  addText(inner, texts::matchresult("gaincoin"), {358, top - 80}, {.anchor = 0.5f});
  addText(inner, std::to_string(sweep_.gainCoin), {419, top - 80});
  addText(inner, texts::matchresult("guizu2"), {inner.width() / 2, top - 110}, {.color = colors::red, .anchor = 0.5f});
  addLevel(inner, top - 140);
  showGoods(inner, sweep_.propListDic, {.first = {75, 220}, .width = 0, .step = 126, .tappable = false});
  inner
      .add(GmControl::createButton("jixutiaozhan_001t.png", "jixutiaozhan_002t.png", "",
                                   {this, &LegendKuaiSaoPop::jixutiaozhanEvent}, buttonPriority()),
           inner.width() / 2, 80)
      ->setName("go on");
  showLevelupTips(sweep_.oldLevel, sweep_.newLevel);
  return true;
}

void LegendKuaiSaoPop::addLevel(Node& on, float y) {
  // Keeps a little of the bar visible at low progress. The minimum is 10 percent up to level 99, 5
  // from 100 to 200, and 2 from 201. At level 50, a progress of 3 percent is therefore drawn as
  // 10.
  const float least = sweep_.newLevel < 100 ? 10 : sweep_.newLevel <= 200 ? 5 : 2;
  const auto percent = [least](int level, long long total) {
    return std::max(least, 100 * UserLevel::getInstance()->getProgress(level, total).part());
  };
  on.add(make<Sprite>("lv002.png"), 30, y);
  // The number shows the higher level at once, while the bar below still runs up from the old one.
  on.add(make<AtlasLabel>(std::to_string(std::max(sweep_.oldLevel, sweep_.newLevel)), "num001.png", 17.0f, 22.0f), 40,
         y)
      ->setAnchor(0, 0.5f);
  on.add(make<Sprite>("me_exp_progress_bkg.png"), 305, y)->setOpacity(50);
  auto* bar = on.add(make<ProgressBar>(make<Sprite>("me_exp_progress_img.png")), 305, y);
  bar->setAnchor(0.5f, 0.5f);
  // Has to come before the run, which takes bar->percent() as its start. The level difference
  // tells the run how many levels lie between the two ends: from 12 to 14 it is 2.
  bar->setPercent(percent(sweep_.oldLevel, sweep_.oldTotalExp));
  bar->run(
      levelBarRun(bar->percent(), sweep_.newLevel - sweep_.oldLevel, percent(sweep_.newLevel, sweep_.newTotalExp)));
}

void LegendKuaiSaoPop::jixutiaozhanEvent() {
  // Posted before close(), while sweep_ surely still exists. MatchesLegendLayer answers with
  // startEvent(), which takes the stage from its own run and not from this number.
  notifications::post(kGoOn, sweep_.newMatchId);
  close();
}

// Keeps the order of the dictionary. Row and button indices are positions in clubs_, whereas the
// place on display comes from getRank().
LegendPop::LegendPop(const Dictionary<LegendRankVo>& ranks) {
  for (auto [rank, club] : ranks) clubs_.emplace_back(&club);
}

bool LegendPop::init() {
  setUp({.board = "ph_panel.png"});
  const auto [width, height] = board()->size();
  auto* rows =
      addWidgets(*board())->add(make<RowList>("legendRankRow.json", RowList::Fill(this, &LegendPop::showRow)), 55, 30);
  rows->setSize(450, 555);
  rows->onButton("crest", this, &LegendPop::checkClubBattle);
  rows->setCount(clubs_.size());
  if (clubs_.empty()) board()->add(make<Sprite>("ph_wu.png"), width / 2, height - 280);
  addButton("signinclose.png", "signinclose.png", width - 15, height - 15, {this, &Pop::close})->setName("close");
  return true;
}

void LegendPop::showRow(Widget& row, size_t index) {
  const LegendRankVo& club = *clubs_[index];
  showPlace(row, club.getRank());
  row.get<ImageView>("crest")->load(
      GmControl::getImageNameOrDefault(AuditUtil::getInstance()->getClubIcon(club.getTeamIcon()), "default002.png"));
  putName(*row.get<TextView>("name"), club.getName());
  row.get("name")->setColor(clubNameColor(club.getUid()));
  row.get<TextView>("stage")->setText(texts::match("guanka", club.getMatchCount()));
}

void LegendPop::checkClubBattle(size_t index) {
  // The uid is boxed because the observer receives an Object and unpacks exactly this type.
  notifications::post(kViewClub, make<Box<std::string>>(clubs_[index]->getUid()));
}
