/*
 * Fills a panel from a JSON layout with the data of two teams. init() loads the layout into
 * panel_, which all later steps use, so it must have succeeded before any data is set. The static
 * show() then calls setConfigData(), which shows or hides the stage lines and leaves the rest to
 * showSides(). Derived classes can call showSides() with their own texts and style.
 */
#include "Scenes/Common/Competition/MatchPreviewPop.h"

#include "Base/Texts.h"
#include "Data/Lineup/FormPos.h"
#include "Data/Records/MatchShowRecords.h"
#include "Scenes/Common/Competition/MatchStage.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Phone/AuditUtil.h"

namespace {

constexpr Color kWeaker{107, 122, 158};

// Moves the players whose tags count up from firstTag. "side" is 1 or -1 and mirrors x only: a
// place at (40, 30) becomes (-40, 30) for the visiting team. Without places for the formation, the
// players are hidden or stay where the layout has them, depending on hidesUnknown.
void placeTeam(Widget& pitch, int formation, int firstTag, float side, bool hidesUnknown) {
  const FormPos* places = formPos(formation);
  for (size_t i = 0; i < FormPos().size(); ++i) {
    Widget* player = pitch.get(firstTag + static_cast<int>(i));
    player->setVisible(places || !hidesUnknown);
    if (places) player->setPosition((*places)[i].x * side, (*places)[i].y);
  }
}

void compare(Widget& line, int home, int visiting) {
  const int sum = home + visiting;
  // The bar shows the home side's share, cut to a whole number: 30 against 60 gives 33. If the sum
  // is 0, the bar is set to 0, which avoids a division by zero.
  line.get<LoadingBar>("pro")->setPercent(
      static_cast<float>(sum > 0 ? static_cast<int>(static_cast<float>(home) / static_cast<float>(sum) * 100) : 0));
  const auto show = [&](const char* name, int own, int other) {
    auto* number = line.get<TextView>(name);
    number->setText(own);
    number->setColor(own > other ? colors::red : own < other ? kWeaker : colors::white);
  };
  // Each number is coloured from its own side's view, so the values are swapped in the second
  // call. Equal values are both white.
  show("num1", home, visiting);
  show("num2", visiting, home);
}

}  // namespace

MatchPreviewPop* MatchPreviewPop::show(const MatchPreViewVo& preview, const MatchInfoVo& match, Type type,
                                       PopType popType, Node* parent) {
  const auto pop = make<MatchPreviewPop>();
  if (!pop) return nullptr;
  // The pop is filled before it goes on stage. Without a parent, it is put over the running scene.
  pop->setConfigData(preview, match, type, popType);
  return parent ? over(parent, pop, 1000) : over(stage::running(), pop);
}

bool MatchPreviewPop::init() {
  if (!setUp({.board = ""})) return false;
  panel_ = addLayout("matchPreviewPanel.json");
  auto* close = panel_->get<Button>("btn");
  close->load("close01_1t.png", "close01_1t.png", "close01_1t.png");
  close->onTap(this, &Pop::close);
  return true;
}

void MatchPreviewPop::setConfigData(const MatchPreViewVo& preview, const MatchInfoVo& match, Type type,
                                    PopType popType) {
  const bool titled = popType == WithStage;
  panel_->get("title")->setVisible(titled);
  panel_->get("matchName")->setVisible(titled);
  if (titled) showStage(preview, match, type);
  showSides(preview, match, {.formationTexts = texts::main, .hidesUnknownFormation = true});
}

void MatchPreviewPop::showSides(const MatchPreViewVo& preview, const MatchInfoVo& match, const Style& style) {
  const auto side = [&](int number, int club, const std::string& name, int formation) {
    panel_->get<ImageView>(formatted("icon%d", number))
        ->load(AuditUtil::getInstance()->getClubIcon(club, "icondefault.png"));
    putName(*panel_->get<TextView>(formatted("name%d", number)), name);
    // For a formation of 0 or less, the text is cleared, or left untouched if
    // hidesUnknownFormation is set. Formation 4 looks up the key "form_4".
    if (formation > 0 || !style.hidesUnknownFormation)
      panel_->get<TextView>(formatted("form%d", number))
          ->setText(formation > 0 ? style.formationTexts(formatted("form_%d", formation)) : "");
  };
  side(1, match.getHomeIcon(), match.getHomeName(), preview.getHomeFormatId());
  side(2, match.getVisitingIcon(), match.getVisitingName(), preview.getVisitingFormatId());
  compare(*panel_->get("fw"), preview.getHomeFw(), preview.getVisitingFw());
  compare(*panel_->get("mf"), preview.getHomeMf(), preview.getVisitingMf());
  compare(*panel_->get("df"), preview.getHomeDf(), preview.getVisitingDf());
  Widget& pitch = *panel_->get("qc");
  // Home players have tags from 1 and visiting players from 11, so more than 10 places in a
  // FormPos would make the two ranges overlap.
  placeTeam(pitch, preview.getHomeFormatId(), 1, 1, style.hidesUnknownFormation);
  placeTeam(pitch, preview.getVisitingFormatId(), 11, -1, style.hidesUnknownFormation);
}

void MatchPreviewPop::showStage(const MatchPreViewVo& preview, const MatchInfoVo& match, Type type) {
  using matchStage::For;
  panel_->get<ImageView>("title")->load(formatted("match_title_%d.png", match.getMatchType()));
  std::string name = matchStage::season(match) +
                     matchStage::text(match, type == FromHomeScreen ? For::Preview : For::CompetitionPreview);
  // If the status is 1, the score of the top match is appended, for example "(2:1)".
  if (preview.getTopMatchStatus() == 1)
    name += formatted("(%d:%d)", preview.getTopHomeScore(), preview.getTopVisitingScore());
  panel_->get<TextView>("matchName")->setText(name);
}
