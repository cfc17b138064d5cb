/*
 * Supplies the euro cup's look and rules to the shared ladder page, which calls buildPage and
 * updatePage for the page it shows. A match goes through several steps: the match button asks for
 * the players' status, a warning may come in between, then the search pop opens, and its
 * notification starts the match. Buttons and labels kept as members belong to one page, so code
 * that can run later checks the page first.
 */
#include "Scenes/Countries/EuroCup/CsLadderLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Countries/EuroCup/CsLadderCheckPop.h"
#include "Scenes/Countries/EuroCup/CsLadderPops.h"
#include "Scenes/Matches/Show/ReplayMatches.h"
#include "Util/Phone/AuditUtil.h"

namespace {

constexpr Color kLadderYellow{255, 255, 0}, kLadderOrange{253, 137, 14};
constexpr int kRules = 5;

std::string flagOf(int icon) { return AuditUtil::getInstance()->getCountryImage(icon); }

// Fills rows of four from the top left. Index 5 is row 1, column 1, and lies at {164, 744}. The
// last row that fits is row 5, at height 0.
Vec placeInRows(int index, const CseuCountryVo&) {
  constexpr int kAcross = 4;
  constexpr Size kCell{156, 186};
  const int row = index / kAcross, column = index % kAcross;
  return {8 + kCell.width * static_cast<float>(column), 930 - kCell.height * static_cast<float>(row)};
}

// Lack of energy gets its own pop; any other failure shows the message of the answer.
void showShortage(const BaseModel& answer) {
  if (answer.getCode() == code::kNoEnergy)
    OutOfResPop::show(answer);
  else
    CommonTip::show(answer.getMsg());
}

// Gives the scroll position in percent that brings a rank into view. Ranks up to 10 stay at the
// top and those from 41 go to the bottom; between them rank 25 gives 20 * 100 / 40 = 50, and rank
// 40 gives 87 by integer division. Ranks outside 1 to 50 leave the list where it is.
int scrollAmongFifty(int rank) {
  if (rank < 1 || rank > 50) return CupLadderKind::kStay;
  return rank <= 10 ? 0 : rank <= 40 ? (rank - 5) * 100 / 40 : 100;
}

}  // namespace

// Stands outside the unnamed namespace because the header declares it extern.
const CupLadderKind kEuroLadder{
    .ground = "cseu_bkg2.jpg",
    .icon = &flagOf,
    .country = "euroCountry.json",
    .placeOf = &placeInRows,
    .clubs = +[](int count) { return std::to_string(count); },
    .choose = {texts::cseurocup, "ladder5"},
    .exchange = {texts::cseurocup, "ladder6"},
    .ownRow = "cseu_24_img8.png",
    .scrollTo = &scrollAmongFifty,
    .countdowns = {{texts::cseurocup, "ladder1"}, {texts::cseurocup, "ladder3"}, {texts::cseurocup, "ladder11"}},
    .format = CommonTimer::HoursMinutesSeconds,
    .closes = true,
    .refused = &showShortage};

void CsLadderLayer::onEnter() {
  CupLadderLayer::onEnter();
  // The name must equal the one that CsLadderPop passes to its base, or a found opponent would not
  // lead to a match.
  observe("CsLadderPop", &CsLadderLayer::requestChallenge);
}

void CsLadderLayer::gzBtnCallback() { CommonRulePop::show(kRules); }
void CsLadderLayer::jiangliBtnCallback() { LayerController::getInstance()->pushSubLayer(make<CsLadderAwardLayer>()); }

// ---- the pages

void CsLadderLayer::buildPage(Page page) {
  if (page == Select) buildSelectPage();
  if (page == Running) buildRunningPage();
  if (page == Result) buildResultPage();
}

void CsLadderLayer::buildSelectPage() {
  // The scrolled height of 1116 holds six rows of 186. It goes with the 930 in placeInRows, which
  // is 1116 less one row, so change them together.
  constexpr float kFoot = 98, kHead = 177, kAllCountries = 1116;
  addImage("cseu_24_img2.png", {320, height() - 69});
  addImage("cseu_24_img5.png", {320, height() - 122});
  addCountdown({320, height() - 122}, colors::white);
  addText(texts::cseurocup("ladder2"), 20, {320, height() - 157}, kLadderYellow);
  addCountries({0, kFoot, 640, height() - kHead - kFoot}, kAllCountries);
}

void CsLadderLayer::buildRunningPage() {
  addChosenCountry();
  addImage("cseu_24_img5.png", {320, height() / 2 + 352});
  addCountdown({320, height() / 2 + 352}, colors::white);
  auto* exchange = page().add(make<Button>("cseu_24_btn1_1t.png", "cseu_24_btn1_2t.png"), 70, height() - 128);
  exchange->setName("exchange");
  exchange->onTap(this, &CsLadderLayer::exchangeBtnCallback);
  auto* match = page().add(make<Button>("cseu_24_btn2_1t.png", "cseu_24_btn2_2t.png"), 320, barButtonY());
  match->setName("match");
  match->onTap(this, &CsLadderLayer::randomBtnCallback);

  Widget* panel = addRanks({320, height() / 2 + 25});
  // Placed relative to the middle of the panel of ranks, as are the two texts below it.
  xuepin_ = panel->add(make<Button>("cseu_24_btn3_1t.png", "cseu_24_btn3_2t.png", "cseu_24_btn3_3t.png"), 0, -360.5f);
  xuepin_->setName("xuepin");
  xuepin_->onTap(this, &CsLadderLayer::xuepinBtnCallback);
  panel->add(make<TextView>(texts::cseurocup("ladder9"), 16.0f, kLadderOrange), 0, -256.5f);
  panel->add(make<TextView>(texts::cseurocup("ladder18"), 16.0f, kLadderOrange), 0, -284.5f);
  addOwnRank({13, 112}, {627, 112}, kLadderOrange);
}

void CsLadderLayer::buildResultPage() {
  addChosenCountry();
  Widget* panel = addRanks({320, height() / 2 + 25});
  panel->add(make<ImageView>("cseu_24_img3.png"), 0, 387);
  // The three parts all start at 0, since their widths are not known yet; updateWinner lines them
  // up.
  winner_ = panel->add(make<Widget>(), 0, 327);
  winner_->setName("winner");
  addFromLeft(*winner_, make<ImageView>(), {0, 0})->setName("flag");
  addFromLeft(*winner_, make<TextView>("", 22.0f, kLadderYellow), {0, 0})->setName("club");
  addFromLeft(*winner_, make<TextView>(texts::cseurocup("ladder12", ladder().getCountryName()), 22.0f), {0, 0})
      ->setName("country");
  panel->add(make<TextView>(texts::cseurocup("ladder10"), 22.0f, kLadderOrange), 0, -270.5f);
  // Added to the page and not to the panel, hence the panel's own position in the sum. It ends up
  // at the height of the lowest button of the running page.
  addCountdown({320, height() / 2 + 25 - 360.5f}, colors::white);
  addOwnRank({13, 112}, {627, 112}, kLadderOrange);
}

void CsLadderLayer::updatePage(Page page) {
  // The button can be used while the shopping status is 0; xuepinCb sets it to 1.
  if (page == Running) xuepin_->setEnabled(ladder().getShoppingStatus() == 0);
  if (page == Result) updateWinner();
}

// Lays out flag, club and country as one centred line. The texts have to be set first, because
// every position depends on the widths before it.
void CsLadderLayer::updateWinner() {
  constexpr float kFlagScale = 0.3f, kGap = 5, kLine = 600;
  auto* flag = winner_->get<ImageView>("flag");
  auto *club = winner_->get<TextView>("club"), *country = winner_->get<TextView>("country");
  // There may be no first rank; flag and club are then not filled, and the rest is still laid out.
  if (const CseuRankVo* first = ladder().rankDic.at(1)) {
    flag->load(flagOf(first->getIcon()));
    // The club's name gets what the others leave of 600. A flag of width 200 takes 60 after
    // scaling, so with a country text of 150 and two gaps 380 remain.
    putName(*club, nameOf(*first), kLine - flag->width() * kFlagScale - country->width() - 2 * kGap);
  }
  flag->setScale(kFlagScale);
  club->setX(flag->width() * kFlagScale + kGap);
  putBehind(*country, *club, kGap);
  // The line starts at 0 in its widget, so moving the widget left by half its length centres it; a
  // right edge of 300 gives -150.
  winner_->setX(-rightOf(*country) / 2);
}

// ---- a match

void CsLadderLayer::checkTiliCb(CseuLadderModel& model) {
  const int status = model.getPlayerStatus();
  // Ready players go straight to the search. Tired or injured ones lead to the warning, whose
  // "cancel" continues with the same search. With any other status nothing happens.
  if (status == CseuLadderModel::Ready) searchOpponent();
  if (status == CseuLadderModel::Tired || status == CseuLadderModel::Injured) {
    const bool tired = status == CseuLadderModel::Tired;
    CsLadderCheckPop::show(texts::cseurocup(tired ? "ladder21" : "ladder22"), tired,
                           {this, &CsLadderLayer::searchOpponent});
  }
}

void CsLadderLayer::searchOpponent() { Pop::show<CsLadderPop>(); }
void CsLadderLayer::requestChallenge() { startCSEULadderPvpMatch(nullptr); }

void CsLadderLayer::xuepinBtnCallback() {
  // Nothing is sent until the question is confirmed.
  CsCommonPop::show(texts::cseurocup("ladder19"), texts::cseurocup("ladder20"), {this, &CsLadderLayer::requestXuepin});
}

// The ladder may have ended while the question was open.
void CsLadderLayer::requestXuepin() {
  if (shownPage() == Running) request_.send(this, &CsLadderLayer::xuepinCb, &CseuLadderModel::xuepin);
}

void CsLadderLayer::xuepinCb(CseuLadderModel& model) {
  // A refusal leaves the status and the button as they were, so the player can try again.
  if (model.getCode() != code::kSuccess) return showShortage(model);
  ladder().setShoppingStatus(1);
  // The page may have changed while the answer was on its way, and the button exists only on the
  // running page. The status is stored in any case.
  if (shownPage() == Running) xuepin_->setEnabled(false);
}
