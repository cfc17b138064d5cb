/*
 * Shows a ranking list with one of two statistics of a competition. Each entry sends a request;
 * the reply fills scorers_ and assists_ together, and updateRankData() draws the one that type_
 * selects. A change of tab therefore needs no request, while a change of competition does.
 * matchType_ belongs to the rows and named_ to the button, so the two can differ while a reply is
 * awaited. The history is a separate request, whose reply opens a pop.
 */
#include "Scenes/Leagues/Cups/CupRankLayer.h"

#include "Base/Texts.h"
#include "Control/TickOnly.h"
#include "Scenes/Common/Competition/CompetitionHome.h"
#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Leagues/Cups/CupTopRankPop.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"

namespace {

// The number becomes part of the text key: 3 gives "cuprankMatchType3".
std::string competitionName(int matchType) { return texts::match(formatted("cuprankMatchType%d", matchType)); }

// Returns the club's icon.
ImageView* addRankColumns(Widget& line, const CupRankVo& player, const std::string& rank, Color color, float y) {
  const auto addText = [&](const char* name, const std::string& text, Color shade, float x) {
    auto* view = line.add(make<TextView>(text, 18.0f, shade), x, y);
    view->setName(name);
    return view;
  };
  addText("rankLabel", rank, color, -272);
  addText("playerName", player.getPlayerName(), color, -133);
  keepClear(addText("teamName", player.getTeamName(), clubNameColor(player.getUid(), color), 49));
  addText("jinqiu", std::to_string(player.getJinqiu()), color, 262);
  auto* icon =
      line.add(make<ImageView>(AuditUtil::getInstance()->getClubIcon(player.getTeamIcon(), "icondefault.png")), 180, y);
  icon->setName("clubIcon");
  return icon;
}

}  // namespace

bool CupRankLayer::init() {
  const float top = LayoutHelp::getInstance()->getMidLayoutTop(), foot = LayoutHelp::getInstance()->getOffsetBottom();
  addSeasonFrame(*this);
  addTabs(top);
  addPanel(top);
  heading_ = add(make<ImageView>(), 320, top - 203);
  heading_->setName("heading");
  list_ = add(make<MixedRowList>(Size{640, top - foot - 408}, MixedRowList::Fill(this, &CupRankLayer::showRow)), 0,
              foot + 156);
  list_->setName("ranking");
  own_ = add(make<ImageView>("cup_rank_panel2.png"));
  own_->setPosition(320, bottom() + own_->height() / 2);
  own_->setName("own line");
  // The order matters from here on: the boxes must exist before showMatchType() ticks one, and the
  // list, heading and tabs before updateRankData() fills them.
  createMatchTypePanel(top);
  showMatchType(matchType_);
  updateRankData();
  return true;
}

void CupRankLayer::addTabs(float top) {
  add(make<ImageView>("title_bg_1.png"), 320, top + 51);
  // The tags are the values of type_, so selectedPanelEvent() can store a tag directly.
  tabs_ = {add(GmControl::createUICheckBox("ssb", 2), Vec{160, top - 34}, 0, CupStatistic::kScorers),
           add(GmControl::createUICheckBox("zgb", 2), Vec{480, top - 34}, 0, CupStatistic::kAssists)};
  for (CheckBox* tab : tabs_) tab->onChange(this, &CupRankLayer::selectedPanelEvent);
}

void CupRankLayer::addPanel(float top) {
  auto* panel = add(make<ImageView>("cup_rank_panel1.png"), 320, top - 132);
  const auto addButton = [&](const char* name, float x, float textX, void (CupRankLayer::*tap)()) {
    constexpr const char* kPicture = "cup_rank_bt1.png";
    auto* button = panel->add(make<Button>(kPicture, kPicture, kPicture), x, 0);
    button->setName(name);
    button->onTap(this, tap);
    // textX is given in the panel's measure, but the text is a child of the button, so the
    // button's x is taken off. The competition's text lands at -22 - 0 = -22, the history's at 198
    // - 198 = 0.
    return button->add(make<TextView>("", 22.0f), textX - x, 0);
  };
  season_ = panel->add(make<TextView>("", 22.0f), -210, 0);
  season_->setName("season");
  competition_ = addButton("competition", 0, -22, &CupRankLayer::matchTypeBtnTouch);
  arrow_ = panel->add(make<ImageView>(), 61, 0);
  history_ = addButton("history", 198, 198, &CupRankLayer::historyRankBtnTouch);
}

// Needs the arrow from addPanel(), because closing the list at the end also changes the arrow's
// picture.
void CupRankLayer::createMatchTypePanel(float top) {
  constexpr int kMatchTypes = 7;
  constexpr Size kList{198, 350};
  constexpr const char *kOff = "cup_rank_check1.png", *kOn = "cup_rank_check2.png";
  auto* list = add(make<ListView>(), (width() - kList.width) / 2, top - 162 - kList.height);
  list->setSize(kList);
  list->setBounces(false);
  // Types count from 1, and the tag carries the type to selectedMatchTypeEvent() and tickOnly().
  for (int matchType = 1; matchType <= kMatchTypes; ++matchType) {
    const auto box = make<CheckBox>();
    box->load(kOff, kOff, kOn, kOn, kOn);
    box->setName(formatted("competition %d", matchType));
    box->setTag(matchType);
    box->onChange(this, &CupRankLayer::selectedMatchTypeEvent);
    box->add(make<TextView>(competitionName(matchType)));
    competitionBoxes_.push_back(list->append(box));
  }
  competitions_ = list;
  closeMatchTypePanel();
}

void CupRankLayer::onEnter() {
  // 0 is none of the types 1 to 7. The competition is then taken from the reply, see
  // onRankInfoCb().
  constexpr int kServersChoice = 0;
  SubLayer::onEnter();
  requestRankInfo(kServersChoice);
}

bool CupRankLayer::requestRankInfo(int matchType) {
  return model_.send(this, &CupRankLayer::onRankInfoCb, &CupRankModel::getRankList, matchType);
}

// After a failure, the button shows the competition of the present rows again.
void CupRankLayer::onRankInfoCb(CupRankModel& model) {
  if (!CommonTip::showFailure(model)) {
    const int before = matchType_;
    // A reply that names no competition is taken to be for the one on the button. If the rows show
    // 1, the player picks 3 and the reply says 0, matchType_ becomes 3.
    matchType_ = model.getMatchType() > 0 ? model.getMatchType() : named_;
    // A reload of the same competition, as on a new entry, keeps the player's place in the list.
    if (matchType_ != before) list_->scrollToTop();
    scorers_ = model.scorers;
    assists_ = model.assists;
    season_->setText(model.getFall() < 1 ? "" : texts::match("cuprankfall", model.getFall()));
    updateRankData();
  }
  // This is needed after a success too, since the reply may name another competition than the
  // button does.
  showMatchType(matchType_);
}

// Redraws what depends on type_ or on the received rows. It leaves the scroll position to the
// callers, which know whether the list has a new subject.
void CupRankLayer::updateRankData() {
  tickOnly(tabs_, type_);
  heading_->load(type_ == CupStatistic::kScorers ? "cup_rank_info_panel.png" : "cup_rank_info_panel2.png");
  history_->setText(texts::match(formatted("cupranktop%d", type_)));
  list_->setRows(statistic().rows.count(), 74);
  if (statistic().own) updateSelfInfo(*statistic().own);
}

void CupRankLayer::updateSelfInfo(const CupRankVo& own) {
  // The columns are made anew at each update, so the old ones must go first or the texts would lie
  // on top of each other.
  own_->removeAll();
  // A rank below 1 means that the player has no place, so a text stands there instead of a number.
  const std::string rank = own.getRank() < 1 ? texts::match("cupranknone") : std::to_string(own.getRank());
  ImageView* icon = addRankColumns(*own_, own, rank, colors::white, -16);
  icon->setScale(0.31f);
  icon->setVisible(own.getTeamIcon() >= 1);
}

void CupRankLayer::showRow(Widget& row, size_t index) {
  constexpr int kLeaders = 4;
  const CupRankVo& player = *statistic().rows.at(index);
  // Ranks 1 to 4 get the other background and white text; 5 and above, or 0, get the plain look.
  // The rank comes from the record, not from the row's index.
  const bool leads = player.getRank() >= 1 && player.getRank() <= kLeaders;
  auto* ground = row.add(make<ImageView>(leads ? "ls_rank_panel6.png" : "ls_rank_panel5.png"), 320, 37);
  ground->setName("bkg");
  // The rows also take taps, so that a tap on one closes the list of competitions.
  ground->onTap(this, &CupRankLayer::closeMatchTypePanel);
  addRankColumns(*ground, player, std::to_string(player.getRank()), leads ? colors::white : colors::black, 0)
      ->setScale(0.42f);
}

void CupRankLayer::selectedPanelEvent(Widget* box) {
  closeMatchTypePanel();
  type_ = box->tag();
  updateRankData();
  list_->scrollToTop();
}

void CupRankLayer::showMatchType(int matchType) {
  // Kept apart from matchType_, so that the rows' competition is still known if the request fails.
  named_ = matchType;
  competition_->setText(competitionName(matchType));
  tickOnly(competitionBoxes_, matchType);
}

void CupRankLayer::showMatchTypePanel(bool open) {
  competitions_->setVisible(open);
  arrow_->load(open ? "cup_rank_arrow_down.png" : "cup_rank_arrow_up.png");
}

void CupRankLayer::selectedMatchTypeEvent(Widget* box) {
  closeMatchTypePanel();
  // If the request isn't sent, named_ is shown again, which also takes back the tick that the tap
  // has just set.
  showMatchType(requestRankInfo(box->tag()) ? box->tag() : named_);
}

void CupRankLayer::historyRankBtnTouch() {
  closeMatchTypePanel();
  // Asks for the competition of the visible rows, not for one that is still loading. The type is
  // noted just when the request goes out, so a refused one can't relabel a history that is under
  // way.
  if (model_.ask(this, &CupRankLayer::onHistoryInfoCb, &CupRankModel::getHistoryList, type_, matchType_))
    historyType_ = type_;
}

// type_ may have changed since the request, as the tabs stay usable, so the pop gets the type
// noted then.
void CupRankLayer::onHistoryInfoCb(CupRankModel& model) { CupTopRankPop::show(model.history, historyType_); }
