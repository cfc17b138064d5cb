/*
 * Draws one stage of a campaign and knows which match numbers belong to it. The table kStages
 * drives it all: of() searches its ranges, the constructor builds rows or a single tie from its
 * layouts, and show() fills them. The page keeps no matches, so show() has to be called again
 * whenever they change.
 */
#include "Scenes/Matches/EuroCampaign/EuroCupStage.h"

#include "Base/Texts.h"
#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/ui/layout.h"

namespace {

struct EuroStageKind {
  int first, last;  // match numbers
  const char *title, *row, *rowName = "";
  float flag;
  float margin = 0;
};
// Indexed by EuroCupStage::Stage, so the order has to be that of the enum. The ranges join without
// gaps from 1 to 7, and show() and of() rely on them.
constexpr EuroStageKind kStages[] = {
    {1, 3, "ec_title2.png", "euroGroupRow.json", "xiaozu%d", 61, 20},
    {4, 5, "ec_title3.png", "euroKnockOutRow.json", "taotai%d", 76, -10},
    {6, 6, "ec_title4.png", "euroTie.json", "", 158},
    {7, 7, "ec_title5.png", "euroTie.json", "", 158},
};

std::string scoreOf(const EuroCupPveVo& match) { return formatted("%d:%d", match.getAtkScore(), match.getDefScore()); }

void showFlag(ImageView& flag, int icon, float wide) {
  flag.load(formatted("%d.png", icon));
  // Scales to the wanted width: a picture 122 wide in a group row gets 61 / 122 = 0.5. The test
  // avoids a division by zero when there is no picture.
  if (flag.width() > 0) flag.setScale(wide / flag.width());
}

}  // namespace

// A lead of 1 gives ec_icon1.png, 0 gives ec_icon2.png and -1 gives ec_icon3.png.
std::string outcomePicture(const EuroCupPveVo& match) { return formatted("ec_icon%d.png", 2 - match.lead()); }

std::string euroCupLogo() {
  const AuditUtil& art = *AuditUtil::getInstance();
  return art.getAuditFlag() == 1 || !art.getResFlag() ? "default_ec_icon.png" : "ec_icon.png";
}

// Match 5 gives KnockOut, while 0 and 8 give nothing. EuroCupLayer also asks for match + 1 to see
// whether a stage is over.
std::optional<EuroCupStage::Stage> EuroCupStage::of(int match) {
  for (const Stage stage : {Group, KnockOut, SemiFinal, Final})
    if (match >= kStages[stage].first && match <= kStages[stage].last) return stage;
  return {};
}

EuroCupStage::EuroCupStage(Stage stage) : stage_(stage) {
  // The size has to be set before the rows or the tie are added, as they are placed by width() and
  // height().
  setSize(LayoutHelp::getInstance()->getWinSize());
  setName("stage page");
  stage == Group || stage == KnockOut ? addRows() : addTie();
}

void EuroCupStage::addRows() {
  const LayoutHelp& area = *LayoutHelp::getInstance();
  const float top = area.getMidLayoutTop(), foot = area.getOffsetBottom();
  const EuroStageKind& kind = kStages[stage_];
  add(make<ImageView>(kind.title), width() / 2, top - 55);
  auto* list = add(make<ListView>(), 0, foot + 100);
  list->setName("matches");
  list->setSize(640, top - 200 - foot);
  list->setMargin(kind.margin);
  for (int number = 1; number <= kind.last - kind.first + 1; ++number) {
    auto* row = as<ImageView>(list->append(loadLayout(kind.row)));
    // Names use the number of the match, labels the place within the stage: the first KnockOut row
    // is "match 4" but has the label taotai1.
    row->setName(formatted("match %d", kind.first + number - 1));
    row->get<TextView>("stage")->setText(texts::worldcup(formatted(kind.rowName, number)));
    // KnockOut rows start hidden, and showKnockOutMatch() reveals them once there is a match;
    // group rows are visible from the start.
    row->setVisible(stage_ == Group);
    rows_.push_back(row);
  }
}

void EuroCupStage::addTie() {
  const float middle = height() / 2;
  add(make<ImageView>(euroCupLogo()), width() / 2, middle + 274);
  add(make<ImageView>(kStages[stage_].title), width() / 2, middle);
  rows_.push_back(as<ImageView>(add(loadLayout(kStages[stage_].row), width() / 2, middle - 185)));
}

void EuroCupStage::showSides(Widget& on, const EuroCupPveVo& match) {
  on.get<TextView>("atkName")->setText(match.getAtkName());
  on.get<TextView>("defName")->setText(match.getDefName());
  showFlag(*on.get<ImageView>("atkIcon"), match.getAtkIcon(), kStages[stage_].flag);
  showFlag(*on.get<ImageView>("defIcon"), match.getDefIcon(), kStages[stage_].flag);
}

void EuroCupStage::show(const EuroCupMatches& matches, bool goesOn) {
  int number = kStages[stage_].first;
  for (ImageView* row : rows_) {
    // Rows are stored in the order of their matches, so the number has to advance even if a match
    // is absent. Its row then stays unchanged.
    const EuroCupPveVo* match = matches.at(number++);
    if (!match) continue;
    showSides(*row, *match);
    if (stage_ == Group) showGroupMatch(*row, *match);
    if (stage_ == KnockOut) showKnockOutMatch(*row, *match, goesOn);
  }
}

void EuroCupStage::showGroupMatch(ImageView& row, const EuroCupPveVo& match) {
  const bool played = match.getMatchStatus() == EuroCupPveVo::Played;
  row.load(match.getMatchStatus() == EuroCupPveVo::Next ? "ec_panel3.png" : "ec_panel2.png");
  row.get<PictureTextView>("score")->setText(played ? scoreOf(match) : kNoScore);
  auto* mark = row.get<ImageView>("winImg");
  mark->setVisible(played);
  if (played) mark->load(outcomePicture(match));
}

// After a defeat only played matches remain visible: if match 4 was lost, the row of match 5 is
// hidden.
void EuroCupStage::showKnockOutMatch(Widget& row, const EuroCupPveVo& match, bool goesOn) {
  const bool played = match.getMatchStatus() == EuroCupPveVo::Played;
  row.setVisible(played || goesOn);
  row.get<PictureTextView>("score")->setText(played ? scoreOf(match) : kNoScore);
  auto* mark = row.get<ImageView>("winImg");
  if (match.getMatchStatus() == EuroCupPveVo::Next) mark->load("ec_icon5.png");
  // Only match 4 gets this mark, because passing match 5 makes EuroCupLayer change to the
  // SemiFinal page.
  if (played && goesOn && match.getParam() == kStages[KnockOut].first) mark->load("ec_icon4.png");
}

int EuroCupStage::nextOf(const EuroCupMatches& matches) const {
  int number = 0;
  for (auto [param, match] : matches) {
    // The test of the stage passes over a waiting match that belongs to another page. With match 1
    // played and match 2 marked Next, the Group page gives 2; an empty list gives 0.
    if (of(match.getParam()) == stage_ && match.getMatchStatus() == EuroCupPveVo::Next) return match.getParam();
    number = std::max(number, match.getParam());
  }
  return number;
}
