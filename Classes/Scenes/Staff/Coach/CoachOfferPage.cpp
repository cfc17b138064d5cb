/*
 * Builds a page with at most six coach offers and fills the same cells again whenever a new set
 * arrives. init lays out the board and creates the cells, all blank, so it has to run before
 * showOffers can show anything. Each cell stores its offer as the user object of its head and of
 * its sign button, and the tap handlers read it back from there. The page sends no request itself:
 * signing, refreshing and the featured coaches go out through onSign, onRefresh and onFeatured.
 */
#include "Scenes/Staff/Coach/CoachOfferPage.h"

#include "Base/Texts.h"
#include "Control/GmControl.h"
#include "Data/Coaches/CoachHallData.h"
#include "Scenes/Common/Boards/Frame.h"
#include "Scenes/Common/Cards/StaffItems.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Scenes/Staff/Coach/CoachFacts.h"
#include "Scenes/Staff/Coach/CoachPage.h"
#include "Util/Team/UserData.h"
#include "engine/scene/taps.h"
#include "engine/ui/layout.h"

namespace {

// Any quality other than 3 or 2 falls back to white, unexpected values included.
Color coachQualityColor(int quality) {
  return quality == 3 ? Color{255, 192, 0} : quality == 2 ? Color{0, 255, 234} : colors::white;
}

// Starts from the catalogue entry and lays the offer's star, number and status over it. The
// awakening level comes from the club's own copy of the coach, if there is one. The status follows
// the offer and not coachDic, so the "new" mark in the cell depends on the offer alone.
CoachInstanceVo offeredCoach(const CoachRecruitVo& offer) {
  CoachInstanceVo coach;
  CoachData::getInstance()->getCoachInfoById(offer.getCoachId(), coach);
  coach.setStar(offer.getCoachStar());
  coach.setNum(offer.getCoachNum());
  if (const CoachInstanceVo* owned = user().coachDic.at(offer.getCoachId()))
    coach.setAwakeLevel(owned->getAwakeLevel());
  coach.setStatus(offer.getCoachStatus() == CoachRecruitVo::kNew ? kCoachNotOwned : kCoachOwned);
  return coach;
}

}  // namespace

bool CoachOfferPage::init() {
  Panel* board = addStaffBoard(*this, 950, staffAreaBottom() + 32, 68);
  board->add(makeFrame({600, 840}), 320, -530);
  board->add(make<ImageView>("nation_nr_bg1.png"), Vec{320, -115}, 10);
  board->add(make<TextView>(texts::stadium("clerkrecruittitle"), 24.0f), Vec{320, -115}, 11);
  auto* hint = board->add(make<TextView>(texts::stadium("coachrecruittext"), 20.0f, colors::red), 320, -885);
  hint->setArea({560, 0});
  hint->setAlign(Align::Left);
  addCells(*board);

  add(make<ImageView>("cx_bottom.png"), 320, staffAreaBottom() + 14);
  addStaffBalance(*this, texts::stadium("cointext"), Currency::Coin, true);
  addStaffBalance(*this, texts::stadium("diamondtext"), Currency::Diamond, false);
  addBarButton(*this, GmControl::createTextButton("bqzz", {this, &CoachOfferPage::bqzhizunBtnCallback}), 320);
  auto* refresh = addBarButton(
      *this, GmControl::createImageButton("btn_text_shx.png", {this, &CoachOfferPage::refreshBtnCallback}), 560);
  taps::markPrice(*refresh);
  return true;
}

// Makes one cell for each hall place of type 3 and stops when the six positions are used up. The
// number of cells made so far is the index of the next position: the fourth cell is called "offer
// 4" and sits at (130, -635).
void CoachOfferPage::addCells(Widget& board) {
  constexpr int kRecruitingPlaces = 3;
  constexpr Vec kPlaces[] = {{130, -295}, {320, -295}, {510, -295}, {130, -635}, {320, -635}, {510, -635}};
  Dictionary<CoachHallBitVo> places;
  CoachHallData::getInstance()->getCoachHallBitDataByType(kRecruitingPlaces, places);
  for (auto [key, place] : places) {
    if (cells_.size() == std::size(kPlaces)) break;
    Widget* root = board.add(loadLayout("coachOffer.json"), kPlaces[cells_.size()]);
    root->setName(formatted("offer %d", static_cast<int>(cells_.size()) + 1));
    root->get<TextView>("opens")->setText(texts::stadium("coachrecruitopen", place.getOpenLevel()));
    root->get("head")->onTap(this, &CoachOfferPage::panelClicked);
    root->get("sign")->onTap(this, &CoachOfferPage::signBtnCallback);
    cells_.push_back({root, addCoachHead(*root->get("head"), {}),
                      root->get("offer")->addNode(make<LabelAtlasCoin>("0", Currency::Coin), 0, -111)});
    // Blanks the new cell, so that the level at which it opens is shown until offers arrive.
    showOffer(cells_.back(), nullptr);
  }
}

void CoachOfferPage::showOffers(const Dictionary<CoachRecruitVo>& offers) {
  const auto ids = offers.keys();
  // Runs over the cells and not over the offers, so that cells left without an offer are cleared.
  // With four offers and six cells, the last two go blank.
  for (size_t i = 0; i < cells_.size(); ++i) showOffer(cells_[i], i < ids.size() ? offers.at(ids[i]) : nullptr);
}

void CoachOfferPage::showOffer(const Cell& cell, CoachRecruitVo* offer) {
  Widget& root = *cell.root;
  root.get<ImageView>("plate")->load(offer ? "coach_recruit_1.png" : "coach_recruit_0.png");
  root.get("opens")->setVisible(!offer);
  root.get("offer")->setVisible(offer);
  // A null offer replaces the old one here too, so a tap on a blank cell finds nothing to open.
  root.get("head")->setUserObject(Ref<Object>(offer));
  auto* sign = root.get<Button>("sign");
  sign->setUserObject(Ref<Object>(offer));
  // A signed offer gets its own third picture, and since it is not kOpen its button is disabled as
  // well.
  const bool taken = offer && offer->getRecruitStatus() == CoachRecruitVo::kSigned;
  sign->load("cr_sign_1t.png", "cr_sign_2t.png", taken ? "cr_sign_6t.png" : "cr_sign_3t.png");
  sign->setEnabled(offer && offer->getRecruitStatus() == CoachRecruitVo::kOpen);
  // The code below reads the offer, so a blank cell has to leave here. Its old texts stay in the
  // widgets until the next offer overwrites them.
  if (!offer) return cell.head->clearData();

  const CoachInstanceVo coach = offeredCoach(*offer);
  cell.head->setConfigData(coachItemOf(coach), true);
  root.get("new")->setVisible(coach.getStatus() == kCoachNotOwned);
  root.get<TextView>("name")->setText(coach.getName());
  root.get<TextView>("quality")->setText(texts::stadium(formatted("coachrecruitquality%d", coach.getQuality())));
  root.get("quality")->setColor(coachQualityColor(coach.getQuality()));
  root.get<TextView>("type")->setText(coachTypeLine(coach));
  root.get<TextView>("tactic")->setText(texts::stadium("coachzhanshu") + coachTacticName(coach));
  cell.price->setCurrency(offer->getBuyType() == CoachRecruitVo::kForDiamonds ? Currency::Diamond : Currency::Coin);
  cell.price->setText(std::to_string(offer->getPrice()));
  // Moves the label left by half its width, so this has to follow the currency and the text, which
  // decide the width. A width of 40 gives x = -15.
  cell.price->setX(5 - cell.price->width() / 2);
}

void CoachOfferPage::panelClicked(Widget* head) {
  if (const auto* offer = as<CoachRecruitVo>(head->userObject())) openCatalogueCoach(offer->getCoachId());
}

void CoachOfferPage::signBtnCallback(Widget* button) {
  if (const auto* offer = as<CoachRecruitVo>(button->userObject())) onSign(*offer);
}
