/*
 * Fills a pop with a building's picture, description, level details and the price of its next
 * level. setContent() rebuilds the whole board; after that setFace() switches between the three
 * buttons and updateTime() refreshes the countdown and the diamond price. The price is kept in
 * price_, from which getNeedUpgradeTip() decides whether to ask the player first. Taps end in the
 * two callbacks, and Build and Upgrade share one of them.
 */
#include "Scenes/Grounds/Stadium/BuildingPop.h"

#include <cmath>

#include "Base/Texts.h"
#include "Data/Grounds/StadiumData.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Scenes/Grounds/Stadium/StadiumTexts.h"
#include "Util/Team/UserData.h"
#include "engine/ui/scroll.h"

namespace {

constexpr int kAsksAbove = 200;  // diamonds; a higher price has to be confirmed
constexpr float kColumn = 285, kLevelRow = 423, kSmallFont = 15;

LabelCoin* addCost(Node& button, const std::string& text, Currency icon, float y) {
  LabelCoin* label = button.add(make<LabelCoin>(text, 16.0f, icon), 0, y);
  label->setColor(colors::white);
  return label;
}

}  // namespace

// Accepts levels from 0, not yet built, up to the top level. At the top level no buttons are made,
// so buttons_, priceLabel_ and time_ stay null and the face is ignored.
void BuildingPop::setContent(int level, Face face) {
  Node& board = *this->board();
  board.removeAll();
  // The pointers refer to children of the board that was just emptied. Clearing them keeps
  // setFace() and updateTime() from touching removed nodes.
  buttons_ = {};
  priceLabel_ = nullptr;
  time_ = nullptr;

  const bool isStadium = kind_.type == Building::Stadium, hasNext = level < kind_.topLevel();
  // Level 0 has no entry of its own to look up, so a default BuildingLevel takes its place.
  const BuildingLevel present = level > 0 ? kind_.level(level) : BuildingLevel();
  addPicture(level, present.icon);
  const std::string desc = isStadium && level > 0 ? present.desc : ownText(kind_.pop.desc);
  board.add(make<Label>(desc, 20.0f, Size{230, 230}), 26, kind_.pop.descY)->setAnchor(0, 1);

  std::string title = level > 0 ? formatted(ownText(kind_.pop.title), oneLine(user().teamInfo.getTeamName())) : "";
  if (isStadium)
    title = addProduction(level, hasNext);
  else if (kind_.pop.scrolls)
    addLevelList();
  else
    addLevelLines();

  const Node* now = addFromLeft(board, make<Label>(formatted("Lv%d", level), 22.0f, colors::yellow), {284, kLevelRow});
  if (hasNext) {
    const Node* arrow = addFromLeft(board, make<Sprite>("sd_you.png"), behind(*now));
    addFromLeft(board, make<Label>(formatted("Lv%d", level + 1), 22.0f, colors::green), behind(*arrow))
        ->setName("next level");
    // The buttons must exist before setFace(), which can only show or hide what buttons_ already
    // holds.
    addButtons(kind_.level(level + 1));
    setFace(face);
  }
  addText(title, 22, board.width() / 2, board.height() - 25, 0)->setName("title");
  addButton("signinclose.png", "signinclose.png", board.width() - 20, board.height() - 20, {this, &BuildingPop::close})
      ->setName("close");
}

void BuildingPop::addPicture(int level, int icon) {
  Sprite* picture = board()->add(make<Sprite>(level > 0 ? formatted(kind_.look.levelPicture, icon) : kind_.look.plot),
                                 kind_.pop.picture);
  picture->setScale(level > 0 ? kind_.pop.levelScale : kind_.pop.plotScale);
  picture->setRotation(kind_.pop.rotation);
}

// At level 0 the present values come from a default StadiumVo, and the gains are the differences
// to level 1. The name returned is that of the next level while there is one, otherwise that of
// the present level.
std::string BuildingPop::addProduction(int level, bool hasNext) {
  StadiumVo now, next;
  const int club = user().teamInfo.getClub();
  if (level > 0) StadiumData::getInstance()->getStadiumInfoById(club, level, now);
  if (hasNext) StadiumData::getInstance()->getStadiumInfoById(club, level + 1, next);
  const struct {
    const char* name;
    float y;
    // The bonus is divided by 100 for display, so a value of 250 reads 2.5%.
    std::string value, gain;
  } lines[] = {{"bonus", 116, formatted("%.1f%%", now.getAddValue() / 100.0),
                formatted("+%.1f%%", (next.getAddValue() - now.getAddValue()) / 100.0)},
               {"store", 68, texts::stadium("ouyuan1", now.getMaxCoin()),
                formatted("+%d", next.getMaxCoin() - now.getMaxCoin())},
               {"yield", 20, texts::stadium("ouyuan2", now.getProduceCoin() * 60),
                formatted("+%d", (next.getProduceCoin() - now.getProduceCoin()) * 60)}};
  Node& panel = *board()->add(make<Sprite>("sd_text.png"), 361, 325);
  for (const auto& [name, y, value, gain] : lines) {
    Label* shown = addFromLeft(panel, make<Label>(value, kSmallFont, colors::yellow), {24, y});
    shown->setName(name);
    if (hasNext)
      addFromLeft(panel, make<Label>(gain, kSmallFont, colors::green), behind(*shown, 3))
          ->setName(formatted("%s gain", name));
  }
  return (hasNext ? next : now).getFieldName();
}

// Places the levels 20 apart from 395 downwards and leaves one empty line before the note. Three
// levels stand at 395, 375 and 355, and the note at 315.
void BuildingPop::addLevelLines() {
  constexpr float kLine = 20;
  float y = 395;
  for (const std::string& desc : kind_.allLevels()) {
    addFromLeft(*board(), make<Label>(desc, kSmallFont), {kColumn, y});
    y -= kLine;
  }
  addFromLeft(*board(), make<Label>(ownText(kind_.pop.note), kSmallFont), {kColumn, y - kLine});
}

// Works in two passes: the first makes the labels and sums their heights, because the list needs
// its inner size before a line can be placed from the top. The second places each label by its
// middle. In an inner height of 300, a label 40 high goes to 280 and the next one starts at 260.
void BuildingPop::addLevelList() {
  constexpr Size kWindow{210, 260};
  std::vector<Ref<Label>> lines;
  // Rounding down keeps the positions whole. Both passes use this same half, so the sum matches
  // the space the lines take: a label 33 high counts as 32.
  const auto half = [](const Label& line) { return std::floor(line.height() / 2); };
  float stack = 0;
  for (const std::string& desc : kind_.allLevels()) {
    lines.push_back(make<Label>(desc, kSmallFont, Size{204, 0}));
    stack += 2 * half(*lines.back());
  }
  auto* list = addWidgets(*board())->add(make<ScrollView>(), kColumn, 146);
  list->setName("levels");
  list->setSize(kWindow);
  list->setInnerSize({kWindow.width, stack});
  // The list scrolls only when the lines are taller than the window of 260.
  list->setScrolls(stack > kWindow.height);
  float y = list->innerSize().height;
  for (const Ref<Label>& line : lines) {
    addFromLeft(*list, line, {0, y - half(*line)});
    y -= 2 * half(*line);
  }
  addFromLeft(*board(), make<Label>(ownText(kind_.pop.note), kSmallFont), {kColumn, 129});
}

ControlButton* BuildingPop::addDeed(const std::string& picture, const char* name, float y, Tap tap) {
  ControlButton* button = addButton(picture + "_1t.png", picture + "_2t.png", 350, y, tap);
  button->setName(name);
  return button;
}

void BuildingPop::addButtons(const BuildingLevel& next) {
  constexpr float kFirstLine = -15, kLine = 25, kButtonRow = 90;
  const BuildingKind::PopLook& look = kind_.pop;
  // A fans line pushes the coins and the time down by 25, so the button moves up by as much. The
  // lowest line keeps its place: 115 - 65 and 90 - 40 both give 50.
  const float row = kButtonRow + (look.needsFans ? kLine : 0);
  buttons_[Build] = addDeed("sd_build2", "build", row, {this, &BuildingPop::onUpgrade});
  buttons_[Upgrade] = addDeed("sd_upgreade2", "upgrade", row, {this, &BuildingPop::onUpgrade});
  // Both buttons get the same costs and duration, since setFace() shows only one of them.
  for (Node* button : {buttons_[Build], buttons_[Upgrade]}) {
    float y = kFirstLine;
    if (look.needsFans) {
      addCost(*button, look.table("needfensi", next.fans), Currency::Fans, y);
      y -= kLine;
    }
    addCost(*button, TextKey{look.costTable, "needouyuan"}.text(next.coins), Currency::Coin, y)->setName("coins");
    addFromLeft(*button, make<Label>(buildingTimeText("time1", next.seconds()), 16.0f, colors::yellow), {0, y - kLine});
  }
  buttons_[Finish] = addDeed("sd_quick", "finish", kButtonRow, {this, &BuildingPop::onFinish});
  priceLabel_ = addCost(*buttons_[Finish], "", Currency::Diamond, kFirstLine);
  priceLabel_->setName("price");
  time_ = addFromLeft(*buttons_[Finish], make<Label>("", 16.0f, colors::yellow), {0, kFirstLine - kLine});
  time_->setName("time left");
  // updateTime() computes the price from this rate and writes to both labels, so it comes last.
  // Until a caller passes the time really left, the whole duration is shown.
  diamondsPerMinute_ = next.diamondsPerMinute;
  updateTime(next.seconds());
}

void BuildingPop::setFace(Face face) {
  for (int one = 0; one < kFaces; ++one)
    if (buttons_[one]) buttons_[one]->setVisible(one == face);
}

// Adding 59 before the whole-number division rounds up to full minutes. At 2 diamonds per minute,
// 60 seconds cost 2, 61 seconds cost 4, and 0 seconds cost nothing.
long long BuildingPop::finishPrice(int diamondsPerMinute, long long secondsLeft) {
  return diamondsPerMinute * ((secondsLeft + 59) / 60);
}

void BuildingPop::updateTime(long long secondsLeft) {
  if (!time_) return;
  time_->setText(buildingTimeText("time1", secondsLeft));
  // Once the time is up, price_ and its label keep their last values.
  if (secondsLeft < 1) return;
  price_ = finishPrice(diamondsPerMinute_, secondsLeft);
  priceLabel_->setText(texts::stadium("needzuanshi", price_));
}

// A price of exactly 200 needs no confirmation; 201 does.
bool BuildingPop::getNeedUpgradeTip() const { return price_ > kAsksAbove; }
