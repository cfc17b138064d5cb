/*
 * Runs the preparation of the stars league on top of a shared ladder. kStarsLadder holds what is
 * particular to this league, and the layer builds a page for selecting, for playing or for the
 * result. Building a page creates its widgets, and updatePage then fills the changing ones from
 * the ladder model. A tap on the match button checks the matches left and the diamonds before it
 * opens StarsPreparePop; the notification of that name, observed from onEnter on, starts the
 * match.
 */
#include "Scenes/Countries/Stars/StarsPrepareLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/CoreHooks.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Countries/Stars/StarsPreparePops.h"
#include "Scenes/Matches/Show/ReplayMatches.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"

namespace {

constexpr Color kPrepareYellow{255, 255, 0}, kPrepareOrange{255, 156, 0};

// Countries have the names of twelve clubs here. Each club has a fixed position, 1 to 12.
Vec placeBySlot(int, const CseuCountryVo& country) {
  // The place depends on the club's fixed position, not on the index, which is ignored. Position 5
  // gives slot 4, so row 1 and column 1, at {222, 300}. Position 12 gives row 3 and column 2, at
  // {418, 0}, so four rows of 150 fill the 600 of the list's height.
  constexpr int kAcross = 3;
  constexpr Size kCell{196, 150};
  const int slot = AuditUtil::getClubIconPos(country.getIcon()) - 1;
  const int row = slot / kAcross, column = slot % kAcross;
  return {26 + kCell.width * static_cast<float>(column), 450 - kCell.height * static_cast<float>(row)};
}

// Maps a rank to a scroll position from 0 to 100. The first ten ranks stay at the start and the
// last ten at the end; between them each rank adds 5, so rank 11 gives 30 and rank 20 gives 75. A
// rank outside 1 to 30 leaves the list where it is.
int scrollAmongThirty(int rank) {
  if (rank < 1 || rank > 30) return CupLadderKind::kStay;
  return rank <= 10 ? 0 : rank <= 20 ? 5 * rank - 25 : 100;
}

}  // namespace

// The plus before a lambda turns it into a plain function pointer.
const CupLadderKind kStarsLadder{
    .ground = "st_bg2.jpg",
    .icon = +[](int icon) { return AuditUtil::getInstance()->getClubIcon(icon); },
    .country = "starsCountry.json",
    .placeOf = &placeBySlot,
    .clubs = +[](int count) { return texts::cseurocup("starsprepare1", count); },
    .choose = {texts::cseurocup, "starsprepare3"},
    .exchange = {texts::cseurocup, "starsprepare7"},
    .ownRow = "st_mask2.png",
    .scrollTo = &scrollAmongThirty,
    .countdowns = {{texts::cseurocup, "starsprepare8"}, {texts::cseurocup, "starsprepare9"}, {}},
    .format = CommonTimer::Days,
    .closes = false,
    .refused = +[](const BaseModel& answer) { OutOfMoneyPop::show(answer.getCode(), answer.getMsg()); }};

void StarsPrepareLayer::onEnter() {
  CupLadderLayer::onEnter();
  observe("StarsPreparePop", &StarsPrepareLayer::enterMatch);
}

void StarsPrepareLayer::gzBtnCallback() { CsImagePop::show("st_img7.png"); }
void StarsPrepareLayer::jiangliBtnCallback() {
  LayerController::getInstance()->pushSubLayer(make<StarsPrepareAwardLayer>());
}

// ---- the pages

void StarsPrepareLayer::buildPage(Page page) {
  if (page == Select) buildSelectPage();
  if (page == Running) buildRunningPage();
  if (page == Result) buildResultPage();
}

void StarsPrepareLayer::buildSelectPage() {
  const float middle = height() / 2;
  addImage("st_title2.png", {320, middle + 408});
  addImage("st_title3.png", {320, middle + 285});
  // The countdown is added after this picture at the same place, so the picture serves as its
  // ground.
  addImage("cseu_24_img5.png", {320, middle + 345});
  addCountdown({320, middle + 345}, kPrepareOrange);
  addCountries({0, middle - 336, 640, 600}, 600);
  addText(texts::cseurocup("starsprepare2"), 20, {320, 112}, kPrepareOrange);
}

void StarsPrepareLayer::buildRunningPage() {
  addImage("cseu_24_img5.png", {320, height() / 2 + 352});
  addCountdown({320, height() / 2 + 352}, colors::white);
  addChosenCountry();
  auto* exchange = page().add(make<Button>("st_btn1_1t.png", "st_btn1_2t.png"), 70, height() - 128);
  exchange->setName("exchange");
  exchange->onTap(this, &StarsPrepareLayer::exchangeBtnCallback);

  // The price, the count of free matches and the note that none are left share this place.
  // updateMatches shows at most one of them, so they don't overlap.
  constexpr Vec kBelowMatch{0, -378.5f};
  Widget* panel = addRanks({320, height() / 2 + 25});
  match_ = panel->add(make<Button>("st_btn2_1t.png", "st_btn2_2t.png", "st_btn2_3t.png"), 0, -360.5f);
  match_->setName("match");
  match_->onTap(this, &StarsPrepareLayer::matchBtnCallback);
  price_ = panel->addNode(make<LabelCoin>("", 18.0f, Currency::Diamond), kBelowMatch.x, kBelowMatch.y);
  price_->setColor(colors::white);
  free_ = panel->add(make<TextView>("", 18.0f), kBelowMatch);
  none_ = panel->add(make<TextView>(texts::cseurocup("starsprepare6"), 18.0f), kBelowMatch);
  panel->add(make<ImageView>("st_title4.png"), 0, -270.5f);
  addOwnRank({13, 132}, {13, 112});
  left_ = addAnchored(page(), make<TextView>("", 20.0f), {627, 112}, 1);
  left_->setName("matches left");
}

void StarsPrepareLayer::buildResultPage() {
  addChosenCountry();
  Widget* panel = addRanks({320, height() / 2 - 44});
  panel->add(make<ImageView>("st_title7.png"), 0, 449);
  auto* best = panel->add(make<Widget>(), 0, 380);
  // The first winner is centred above the others. The second name ends at -30 and the third begins
  // at 30, so long names grow outwards and not into each other.
  constexpr Vec kPlaces[kWinners] = {{0, 16}, {-30, -16}, {30, -16}};
  constexpr float kAnchors[kWinners] = {0.5f, 1, 0};
  for (int place = 0; place < kWinners; ++place) {
    winners_[place] = addAnchored(*best, make<TextView>("", 20.0f, kPrepareYellow), kPlaces[place], kAnchors[place]);
    winners_[place]->setName(formatted("winner %d", place + 1));
  }
  panel->add(make<ImageView>("st_mask3.png"), 0, 12);
  panel->add(make<ImageView>("st_title5.png"), 0, 330);
  panel->add(make<ImageView>("st_title6.png"), 0, -270.5f);
  time_ = addText("", 20, {320, 112}, kPrepareYellow);
  addOwnRank({13, 112}, {627, 112});
}

// The widgets filled here exist only on their own page, so the page must be tested first. The
// select page has nothing to update here.
void StarsPrepareLayer::updatePage(Page page) {
  if (page == Running) updateMatches();
  if (page == Result) updateWinners();
}

void StarsPrepareLayer::updateMatches() {
  const int left = ladder().matchesLeft(), free = ladder().freeMatchesLeft();
  left_->setText(texts::cseurocup("starsprepare4", left, ladder().getMaxCount()));
  price_->setText(std::to_string(ladder().getMatchDiamond()));
  // Centres the price. This must follow setText, because the width depends on the digits: a width
  // of 60 puts the label at -30.
  price_->setX(-price_->width() / 2);
  free_->setText(texts::cseurocup("starsprepare5", free));
  match_->setEnabled(left > 0);
  none_->setVisible(left == 0);
  free_->setVisible(left > 0 && free > 0);
  price_->setVisible(left > 0 && free == 0);
}

void StarsPrepareLayer::updateWinners() {
  time_->setText(ladder().getMatchTime());
  // Ranks count from 1 and places from 0. A rank without a club leaves its label as it was, which
  // is empty on a new page.
  for (int place = 0; place < kWinners; ++place)
    if (const CseuRankVo* club = ladder().rankDic.at(place + 1)) putName(*winners_[place], nameOf(*club));
}

// ---- a match

// This tap pays for the match, although the request for it is sent later, when an opponent has been found. So the tap
// is checked here.
void StarsPrepareLayer::matchBtnCallback() {
  // A reason filled in by the hook stops the tap before anything else is looked at. After that the
  // order matters: no matches left comes first, then a free match, which needs no diamonds, and
  // only then the price. With 2 free matches the pop opens even at 0 diamonds.
  std::string whyNot;
  coreHooks.tapped(whyNot);
  if (!whyNot.empty()) return void(CommonTip::show(whyNot));
  if (ladder().matchesLeft() == 0)
    CommonTip::show(texts::cseurocup("countnum"));
  else if (ladder().freeMatchesLeft() > 0 || user().teamInfo.getDiamond() >= ladder().getMatchDiamond())
    Pop::show<StarsPreparePop>();
  else
    OutOfMoneyPop::show(code::kNoDiamonds, texts::cseurocup("diamondnum"));
}

void StarsPrepareLayer::enterMatch() { startStarsPrepareMatch(nullptr); }
