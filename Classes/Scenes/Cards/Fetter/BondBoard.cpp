/*
 * Fills the bond widgets from a BondProgress and animates the way from one to another. show()
 * draws everything and ends with preview(), which redraws just the bar, its texts and the coming
 * gains, and so suits each change of the chosen gifts. playRise() starts one sequence on the bar
 * and one on the gains. Both end in finished(), and playing_ counts those still running, which
 * isPlaying() reports.
 */
#include "Scenes/Cards/Fetter/BondBoard.h"

#include "Base/Texts.h"
#include "Scenes/Cards/Fetter/FetterPops.h"
#include "Scenes/Cards/Fetter/FetterTexts.h"
#include "engine/scene/actions.h"
#include "engine/ui/scroll.h"

namespace {

constexpr AttributeGains::Places kBondGainPlaces{
    {{158, 114}, {361, 114}, {555, 114}, {158, 71}, {361, 71}, {555, 71}, {158, 27}, {361, 27}}};

// Stages count from 1, so stage 2 takes the second colour, green. A stage outside the six colours
// is white.
Color bondStageColor(int stage) {
  constexpr Color kColors[] = {colors::white, colors::green, {0, 115, 255}, colors::orange, colors::red, {255, 204, 0}};
  return stage >= 1 && stage <= std::ssize(kColors) ? kColors[stage - 1] : colors::white;
}

}  // namespace

BondBoard::BondBoard(Widget& root) : root_(root), middle_(*root.get("img_mid")) {
  bar_ = middle_.addNode(make<ProgressBar>(make<Sprite>("fl_bar2.png")), 62, -41);
  bar_->setAnchor(0.5f, 0.5f);
  bar_->setName("level bar");
  gains_ = root.get("panel_property")
               ->addNode(make<AttributeGains>(kBondGainPlaces, GainLook{.blank = "", .gap = 0}), 0, 0, 1);
  middle_.get("btn_info")->onTap(this, &BondBoard::infoBtnEvent);
}

void BondBoard::show(const BondProgress& bond) {
  // Must come first: showStage() takes the name colours and the unlock text from stage_.
  stage_ = bond.stage();
  showStage(bond);
  showStageBonuses(stage_);
  int slot = 0;
  // The counter rises before use, so the first bonus goes to lab_1_2.
  for (const int bonus : bond.bonuses())
    root_.get("panel_property")->get<TextView>(formatted("lab_%d_2", ++slot))->setText(bonus);
  preview(bond, 0);
}

void BondBoard::preview(const BondProgress& bond, long long pendingExp) {
  const BondProgress::Bar bar = bond.bar(pendingExp);
  middle_.get<TextView>("lab_lv")->setText(formatted("Lv%d", bar.level));
  middle_.get<TextView>("lab_pre")->setText(bond.isTop() ? "" : formatted("%d/%d", bar.filled, bar.span));
  bar_->setPercent(bar.percent());
  // A bond that waits for its price shows what the next level would add. Otherwise the gains are
  // those of the level that the pending experience reaches.
  gains_->preview(bond.mustBreak() ? bond.gainsOfBreak() : bond.gainsOfGifts(pendingExp));
}

void BondBoard::showStage(const BondProgress& bond) {
  constexpr float kLeft = -266;
  const bool top = bond.isTop();
  for (const char* name :
       {"lab_next_des", "lab_next_name", "img_arrow", "lab_liking", "lab_pre", "img_bar_bg", "btn_info"})
    middle_.get(name)->setVisible(!top);
  bar_->setVisible(!top);
  middle_.get("btn_info")->setTouchable(!top);
  middle_.get("lab_tip")->setVisible(top);

  auto *caption = middle_.get<TextView>("lab_cur_des"), *name = middle_.get<TextView>("lab_cur_name");
  name->setText(bond.row().getFetterDesc());
  name->setColor(bondStageColor(stage_));
  // At the top level caption and name are centred as a pair, so the name needs its text before the
  // widths are read. Widths of 100 and 60 put the caption at -80.
  caption->setX(top ? -(caption->width() + name->width()) / 2 : kLeft);
  name->setX(caption->position().x + caption->width() + 1);

  auto* unlock = middle_.get<TextView>("lab_unlock");
  unlock->setText(fetterUnlockText(stage_, bond.row().getOtherBonus() > 0));
  unlock->setAnchor(top ? 0.5f : 0, 0.5f);
  unlock->setX(top ? 0 : kLeft);
  // The rest describes the next stage, and the top level has none.
  if (top) return;

  PlayerFetterVo next;
  FetterGiftData::getInstance()->getNextFetterNameByFetterLevel(stage_ + 1, next);
  middle_.get<TextView>("lab_next_name")->setText(next.getFetterDesc());
  middle_.get("lab_next_name")->setColor(bondStageColor(stage_ + 1));
  middle_.get<TextView>("lab_liking")->setText(texts::reinforce("fl_need_liking", next.getLevel()));
}

void BondBoard::showStageBonuses(int stage) {
  auto* list = root_.get<ListView>("add_list");
  const auto addLine = [list](const std::string& text) {
    auto* label = list->append(make<Panel>(640, 22))->add(make<TextView>(text, 18), 55, 11);
    label->setArea({540, 0});
    label->setAlign(Align::Left);
    label->setAnchor(0, 0.5f);
  };
  list->removeAll();
  // Extra bonuses begin at stage 2, so stage 1 gets a tip instead. Stage 3 lists the lines of
  // stages 2 and 3.
  if (stage < 2) addLine(texts::reinforce("fl_add_tip"));
  for (int reached = 2; reached <= stage; ++reached) addLine(fetterBonusText(reached));
}

void BondBoard::playRise(const BondProgress& from, const BondProgress& to) {
  constexpr float kGainSeconds = 2;
  stopPlaying();
  // One for the bar's sequence and one for the gains' sequence. It is set after stopPlaying(),
  // which resets the count to 0.
  playing_ = 2;
  middle_.get<TextView>("lab_pre")->setText("");
  sweepBar(from.bar().percent(), to.bar().percent(), to.level() - from.level());
  EightValues gained = to.bonuses();
  // Subtracts the old bonuses kind by kind: 120 after 100 plays as a gain of 20.
  std::ranges::transform(gained, from.bonuses(), gained.begin(), std::minus());
  gains_->clearPreview();
  gains_->playGains(gained);
  gains_->run(act::sequence({act::delay(kGainSeconds), act::call(this, &BondBoard::finished)}));
}

// Fills the bar once for each level passed, but with limits. Without a new level it moves straight
// from start to end. Otherwise it fills up, makes full sweeps and ends with a part from 0 to end.
// Two levels give one full sweep, and three or more give two, so a big rise takes no longer than
// one of three levels.
void BondBoard::sweepBar(float start, float end, int levels) {
  constexpr int kMostSweeps = 3;
  std::vector<act::Any> steps{act::delay(0.2f)};
  if (levels < 1) {
    steps.push_back(act::progressFromTo(0.2f, start, end));
  } else {
    steps.push_back(act::progressFromTo(0.3f, start, 100));
    for (int sweep = 1; sweep < std::min(levels, kMostSweeps); ++sweep)
      steps.push_back(act::progressFromTo(0.5f, 0, 100));
    steps.push_back(act::progressFromTo(0.3f, 0, end));
  }
  steps.push_back(act::call(this, &BondBoard::finished));
  bar_->run(act::sequence(steps));
}

void BondBoard::stopPlaying() {
  // Stopped sequences no longer reach finished(), so the count is cleared by hand.
  playing_ = 0;
  bar_->stopActions();
  gains_->stopActions();
  gains_->stopGains();
}

void BondBoard::infoBtnEvent() { Pop::show<FetterInfoPop>(stage_ + 1); }
