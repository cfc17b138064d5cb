/*
 * Draws the championship bracket of seven matches in three rounds and enlarges one of them.
 * Entering the page and its news clock both lead to requestEnter, whose answer fills matches_ and
 * the small slots and then refreshes the enlarged match. Taps work on matches_ alone: a tap on a
 * slot selects its match, and a tap on the enlarged match opens its page. Slot numbers, match keys
 * and rounds are derived from each other by arithmetic and by kBracketRounds, so these must be
 * changed together.
 */
#include "Scenes/Clans/ClanCompetition/ClanJBSLayer.h"

#include <algorithm>

#include "Scenes/Clans/Clan/ClanRulePop.h"
#include "Scenes/Clans/Clan/ClanWidgets.h"
#include "Scenes/Clans/ClanCompetition/ClanMatchInfoLayer.h"
#include "Scenes/Clans/ClanCompetition/MatchLabels.h"
#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Common/Pages/NewsClock.h"

namespace {

struct BracketRound {
  int first, last;  // keys of its matches
  const char *title, *line, *winnersLine;
};
// Element 0 belongs to level 1. The key ranges must ascend without gaps, because updatePageInfo
// takes the first round whose last key is not below the match's key. The last round has no lines,
// hence its null pictures.
constexpr BracketRound kBracketRounds[] = {{1, 4, "jbs_honor_1_4.png", "jbs_line1.png", "jbs_line2.png"},
                                           {5, 6, "jbs_honor_1_2.png", "jbs_line3.png", "jbs_line4.png"},
                                           {7, 7, "jbs_honor_1_1.png", nullptr, nullptr}};

const BracketRound* roundOfLevel(int level) {
  // Levels 1 to 3 have a round; for others the result is null, which callers must check.
  return level >= 1 && level <= std::ssize(kBracketRounds) ? &kBracketRounds[level - 1] : nullptr;
}

void showBracketSlot(Widget& slot, const BracketRound& round, const ClanMatchSide* clan, bool won) {
  auto* emblem = slot.get<ImageView>("img_club");
  auto* name = slot.get<TextView>("lab_name");
  emblem->setVisible(clan);
  slot.get("img_xwyd")->setVisible(!clan);
  slot.get("img_vectory")->setVisible(won);
  // The final's slots have no line, so a null picture must not be loaded.
  if (round.line) slot.get<ImageView>("img_line")->load(won ? round.winnersLine : round.line);
  if (!clan) return name->setText("");
  emblem->load(clanEmblem(clan->icon));
  showFormationName(*name, *clan);
}

void showBracketDetail(Widget& detail, int number, const ClanMatchSide& clan) {
  auto* emblem = detail.get<ImageView>(formatted("club_%d", number));
  const bool known = clan.icon >= 1;
  emblem->setVisible(known);
  if (known) emblem->load(clanEmblem(clan.icon));
  detail.get(formatted("img_xwyd%d", number))->setVisible(!known);
  auto* name = detail.get<TextView>(formatted("lab_name%d", number));
  showFormationName(*name, clan);
  name->setVisible(!clan.name.empty());
}

}  // namespace

int ownBracketMatch(const ClanJinBiaoSaiVo& bracket) {
  const BracketRound* round = roundOfLevel(bracket.getMatchLevel());
  // Outside the three rounds, for instance at level 0, the first match of the bracket is taken.
  if (!round) return 1;
  // At level 2 this looks through matches 5 and 6 and returns 5 if the clan is in neither.
  for (int key = round->first; key <= round->last; ++key) {
    const ClanMatchListVo* match = bracket.matchDic.at(key);
    if (match && (match->home.id == bracket.getCorpsId() || match->visiting.id == bracket.getCorpsId())) return key;
  }
  return round->first;
}

bool ClanJBSLayer::init() {
  setUp("ryjbs");
  root_ = addLayout("JinBiaoSaiLayer.json", {width() / 2, (top() + bottom()) / 2});
  for (int number = 1; number <= 2 * ClanJinBiaoSaiVo::kMatches; ++number) {
    Widget* ground = slot(number).get("img_bg");
    // The tag lets the shared tap handler work out which match was tapped.
    ground->setTag(number);
    ground->onTap(this, &ClanJBSLayer::matchInfoClick);
  }
  detail_ = root_->get("img_mid");
  detail_->onTap(this, &ClanJBSLayer::matchDetailClick);
  addRightButton("btn_text_gz.png", {this, &ClanJBSLayer::ruleBtnCallback});
  add(make<NewsClock>(Call<>(this, &ClanJBSLayer::requestEnter)));
  return true;
}

Widget& ClanJBSLayer::slot(int number) const { return *root_->get(formatted("match%d", number)); }

void ClanJBSLayer::onEnter() {
  ClanPage::onEnter();
  requestEnter();
}

void ClanJBSLayer::requestEnter() {
  request_.ask(this, &ClanJBSLayer::enterCb, &ClanCompetitionModel::clanJinBiaoSaiInfo);
}

void ClanJBSLayer::enterCb(ClanCompetitionModel& model) {
  for (auto [key, match] : model.jinBiaoSaiVo->matchDic) {
    matches_.set(key, Ref<ClanMatchListVo>(&match));
    updatePageInfo(static_cast<int>(key), match);
  }
  // An update keeps the match the player has chosen. Only while nothing is selected does the own
  // clan's match come up.
  select(selected_ ? selected_ : ownBracketMatch(*model.jinBiaoSaiVo));
}

void ClanJBSLayer::updatePageInfo(int key, const ClanMatchListVo& match) {
  // The result is used unchecked, so key must not exceed 7, the last key in the table. Key 6
  // passes over the first round, which ends at 4, and finds the second.
  const BracketRound& round = *std::ranges::find_if(kBracketRounds, [key](const auto& r) { return key <= r.last; });
  const bool drawn = match.home.id >= 1;
  const int winner = drawn && match.getMatchStatus() == ClanMatchListVo::kDecided ? match.getWinStatus() : 0;
  // Match 6 fills slot 11 with its home clan and slot 12 with its visitor. Until a home clan is
  // drawn, both slots are shown as vacant.
  showBracketSlot(slot(2 * key - 1), round, drawn ? &match.home : nullptr, winner == ClanMatchListVo::kHome);
  showBracketSlot(slot(2 * key), round, drawn && match.visiting.id >= 1 ? &match.visiting : nullptr,
                  winner == ClanMatchListVo::kVisiting);
}

void ClanJBSLayer::matchInfoClick(Widget* ground) {
  // Integer division brings both slots of a match back to its key: 11 and 12 both give 6.
  const int key = (ground->tag() + 1) / 2;
  const ClanMatchListVo* match = matches_.at(key);
  // A match that still lacks a clan cannot be selected by a tap, though enterCb may select it.
  if (match && match->home.id != 0 && match->visiting.id != 0) select(key);
}

void ClanJBSLayer::select(int key) {
  const ClanMatchListVo* match = matches_.at(key);
  // Leaves the former selection and its details in place if the match is not loaded.
  if (!match) return;
  selected_ = key;
  if (const BracketRound* round = roundOfLevel(match->getMatchLevel()))
    detail_->get<ImageView>("img_title")->load(round->title);
  showBracketDetail(*detail_, 1, match->home);
  showBracketDetail(*detail_, 2, match->visiting);
  detail_->get<TextView>("lab_time")->setText(match->getMatchDate());
  const bool played = match->getMatchStatus() != ClanMatchListVo::kNotPlayed;
  detail_->get<PictureTextView>("lab_num")->setText(
      played ? formatted("%d:%d", match->home.score, match->visiting.score) : kNoScore);
}

void ClanJBSLayer::matchDetailClick() {
  const ClanMatchListVo* match = matches_.at(selected_);
  // The enlarged match may still lack a clan, since enterCb selects without checking the sides.
  if (match && match->home.id > 0 && match->visiting.id > 0)
    ClanMatchInfoLayer::open(ClanContest::Championship, *match);
}

void ClanJBSLayer::ruleBtnCallback() { ClanRulePop::show(ClanRulePop::Championship); }
