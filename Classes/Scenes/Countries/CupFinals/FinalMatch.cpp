/*
 * Builds the final of two cups from shared parts. A derived constructor calls the add methods in
 * the order in which its pictures are to be layered, and updateMatchData later fills both sides,
 * the date and the light before it leaves the score, button and champion to showResult. These
 * steps use the widgets without checking for null, so a new cup has to create date_, light_, both
 * sides and whatever its showResult touches in its constructor.
 */
#include "Scenes/Countries/CupFinals/FinalMatch.h"

#include "Base/Texts.h"
#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Common/Competition/FinalClub.h"
#include "Scenes/Common/Effects/ChampionLight.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Countries/CupFinals/MatchCheers.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/scene/stage.h"

// The middle is worked out once, here; at() adds to it, so later changes of the area do not move
// anything.
FinalMatch::FinalMatch(const FinalsKind& kind, const Look& look)
    : kind_(kind), look_(look), middle_(look.area.middle()) {}

void FinalMatch::addSides() {
  home_ = addSide(-look_.sideX, "home");
  visiting_ = addSide(look_.sideX, "visiting");
}

FinalMatch::Side FinalMatch::addSide(float x, const char* name) {
  // The icon stays without a picture until showSide loads one. The name and zx_kong.png share one
  // spot, and the picture is visible just while the name is empty.
  Side side{};
  side.icon = add(make<ImageView>(), at(x, look_.iconY));
  side.name = add(make<TextView>("", look_.fontSize), at(x, look_.nameY));
  side.name->setName(name);
  side.empty = add(make<ImageView>("zx_kong.png"), at(x, look_.nameY));
  add(make<ImageView>("cseu_final_img3.png"), at(x, look_.cheerY));
  side.cheers = add(make<TextView>("", 18.0f), at(x, look_.cheerY));
  return side;
}

Button* FinalMatch::addViewButton(const char* picture, float y) {
  // One picture serves for all states at first; each cup then loads its own. The caption is a
  // child of the button, so it needs no position of its own on the screen.
  view_ = add(make<Button>(picture, picture, picture), at(0, y));
  view_->setName("view");
  view_->onTap(this, &FinalMatch::viewMatchBtnCallback);
  viewCaption_ = view_->add(make<TextView>("", 18.0f));
  return view_;
}

PictureTextView* FinalMatch::addScore(const char* strip, Size cell, const char* none, float y) {
  score_ = add(make<PictureTextView>(none, strip, cell.width, cell.height, '0'), at(0, y));
  score_->setName("score");
  return score_;
}

TextView* FinalMatch::addChampion(float fontSize, Color color, float y) {
  champion_ = add(make<TextView>("", fontSize, color), at(0, y));
  champion_->setName("champion");
  return champion_;
}

void FinalMatch::updateMatchData(const CseuMatchVo& match) {
  const Fixture fixture = fixtureOf(match);
  const MatchCheers cheers = cheersOf(match);
  // Kept for the tap on the view button, which does nothing while the id is below 1.
  matchId_ = match.getMatchId();
  date_->setText(match.getMatchDate() + " " + match.getTime());
  showSide(home_, fixture.home, cheers.home, cheers.color);
  showSide(visiting_, fixture.away, cheers.visiting, cheers.color);
  // Null while there is no winner; the light is then off and showResult gets an empty name.
  const Fixture::Side* champion = winnerOfFinal(fixture);
  light_->shine(champion != nullptr);
  showResult(match, champion ? champion->name : "");
}

void FinalMatch::showSide(const Side& side, const Fixture::Side& club, const std::string& cheers, Color color) const {
  side.icon->load(AuditUtil::getInstance()->getCountryImage(club.icon, look_.otherIcon));
  // Scaling comes after loading, as it has to fit the picture just loaded: to a width of 120 in
  // the euro cup and 165 in the stars league.
  scaleToWidth(*side.icon, look_.iconWidth);
  putName(*side.name, club.name);
  side.name->setColor(clubNameColor(club.uid));
  side.empty->setVisible(club.name.empty());
  side.cheers->setText(cheers);
  side.cheers->setColor(color);
}

// ---- the euro cup

CsFinalJuesaiFinJuesai::CsFinalJuesaiFinJuesai()
    : FinalMatch(kEuroFinals, {.area = LayoutHelp::getInstance()->getMidLayoutSize(),
                               .sideX = 144,
                               .iconY = -193,
                               .iconWidth = 120,
                               .nameY = -267,
                               .fontSize = 18,
                               .cheerY = -294,
                               .otherIcon = "zx_un.png"}) {
  // Only the height comes from at(); x is a fixed 14 with the anchor on the left edge, so the text
  // grows to the right.
  date_ = add(make<TextView>("", 18.0f, Color{254, 140, 5}), Vec{14, at(0, 250).y});
  date_->setAnchor(0, 0.5f);
  add(make<ImageView>("cseu_final_img2.png"), at(0, 109));
  light_ = add(make<ChampionLight>(), at(0, 109));
  add(make<ImageView>("cseu_final_img1.png"), at(0, 116))->setScale(0.9f);
  add(make<TextView>(texts::cseurocup("finaltext2"), 14.0f, colors::black), at(0, 44));
  addChampion(20, colors::white, 8);
  addViewButton("cseu_final_btn4_1t.png", -285)
      ->load("cseu_final_btn4_1t.png", "cseu_final_btn4_2t.png", "cseu_final_btn4_1t.png");
  addScore("ls_main_score.png", {65, 95}, kNoScore, -193)->setScale(0.5f);
  addSides();
}

void CsFinalJuesaiFinJuesai::showResult(const CseuMatchVo& match, const std::string& champion) {
  // The champion's name decides here, not the score. Without it the button is disabled, kNoScore
  // replaces the score, and a text fills the champion's place.
  const bool decided = !champion.empty();
  view_->setEnabled(decided);
  viewCaption_->setText(texts::cseurocup(decided ? "finaltext7" : "finaltext6"));
  score_->setText(decided ? formatted("%d:%d", match.getHomeScore(), match.getVisitingScore()) : kNoScore);
  putName(*champion_, decided ? champion : texts::cseurocup("finaltext1"));
}

// ---- the stars league

StarsFinalJuesaiFinJuesai::StarsFinalJuesaiFinJuesai()
    : FinalMatch(kStarsFinals, {.area = stage::window(),
                                .sideX = 170,
                                .iconY = 47,
                                .iconWidth = 165,
                                .nameY = -75,
                                .fontSize = 36,
                                .cheerY = -113,
                                .otherIcon = "st_icon.png"}) {
  constexpr Color kYellow{255, 255, 0};
  // Hung from the top edge of the window by its anchor, so a window of another height cuts or
  // bares it at the bottom, not at the top.
  add(make<ImageView>("st_bg3.jpg"), Vec{320, stage::window().height})->setAnchor(0.5f, 1);
  add(make<ImageView>("st_title9.png"), at(0, 250));
  light_ = add(make<ChampionLight>(), at(0, 38));
  add(make<ImageView>("st_mask4.png"), at(0, -252));
  // The title and date of a coming final share the strip around -252 with the title and name of
  // the champion; showResult makes at most one of these pairs visible.
  toPlay_ = add(make<ImageView>("st_title10.png"), at(0, -211));
  date_ = add(make<TextView>("", 40.0f, kYellow), at(0, -271));
  decided_ = add(make<ImageView>("st_title11.png"), at(0, -252));
  addChampion(40, kYellow, -252);
  addViewButton("st_btn7.png", -25);
  viewCaption_->setText(texts::cseurocup("finaltext6"));
  addScore("st_score.png", {58, 72}, ";<", 38);
  addSides();
}

void StarsFinalJuesaiFinJuesai::showResult(const CseuMatchVo& match, const std::string& champion) {
  // The score decides here, not the champion's name. With 2:1 the match is decided; with 0:0 and
  // id 12 it only opens; with 0:0 and id 0 it does neither, and the caption appears if a date is
  // known.
  const bool decided = match.getHomeScore() > 0 || match.getVisitingScore() > 0,
             opens = decided || match.getMatchId() > 0, announced = !match.getMatchDate().empty();
  if (decided)
    view_->load("st_btn5_1t.png", "st_btn5_2t.png");
  else if (opens)
    view_->load("st_btn6_1t.png", "st_btn6_2t.png");
  else
    view_->load("st_btn7.png", "st_btn7.png");
  view_->setTouchable(opens);
  viewCaption_->setVisible(announced && !opens);
  // In ASCII ';' and '<' come right after ':', so this placeholder uses two characters that no
  // score contains.
  score_->setText(decided ? formatted("%d:%d", match.getHomeScore(), match.getVisitingScore()) : ";<");
  putName(*champion_, champion);
  for (Node* node : {static_cast<Node*>(champion_), static_cast<Node*>(decided_)}) node->setVisible(decided);
  // Without a date and without a score both pairs are hidden.
  for (Node* node : {static_cast<Node*>(date_), static_cast<Node*>(toPlay_)}) node->setVisible(announced && !decided);
}
