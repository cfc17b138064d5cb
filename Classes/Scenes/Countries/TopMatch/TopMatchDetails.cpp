/*
 * Shows one match of a bracket in detail, with preview or replay and the two cheer buttons. show()
 * sets the current match, which the callbacks of the buttons then use. After a new response the
 * owner asks chosenOf() which match to show, so that loading again does not take away the one the
 * player picked. Cheering changes the counts in the match object itself and redraws them only if
 * that match is still on the panel.
 */
#include "Scenes/Countries/TopMatch/TopMatchDetails.h"

#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Countries/TopMatch/TopMatchTexts.h"
#include "Util/Phone/AuditUtil.h"

namespace {

constexpr const char *kCheerButtons[] = {"btn_zhuwei1", "btn_zhuwei2"}, *kCheers[] = {"lab_support1", "lab_support2"};

}  // namespace

TopMatchDetails::TopMatchDetails(Widget& panel, Node& screen, int stage)
    : panel_(panel), details_(panel.get("node_match")), stage_(stage), viewer_(screen, stage) {
  panel_.get("btn_yulan")->onTap(this, &TopMatchDetails::openClick);
  for (const int side : {1, 2}) {
    Widget* button = panel_.get(kCheerButtons[side - 1]);
    // The tag, 1 for home and 2 for visiting, is what zhuweiClick() sends as the chosen side.
    button->setTag(side);
    button->onTap(this, &TopMatchDetails::zhuweiClick);
  }
  // The buttons stay hidden until show() has set match_, which their callbacks dereference.
  for (const char* later : {"btn_yulan", "btn_zhuwei1", "btn_zhuwei2", "node_match", "node_result"})
    panel_.get(later)->setVisible(false);
}

void TopMatchDetails::show(const Ref<TopMatchMatchVo>& match, const std::string& title) {
  constexpr float kAlone = -140, kAboveButton = -110;
  match_ = match;
  // The sides are known once the home side has a server id, and there is a score once the match
  // has an id as well. Stage 0 offers no buttons even for known sides.
  const bool known = match->getHomeSid() > 0, played = known && match->getMatchId() > 0;
  const bool offers = known && stage_ > 0;
  details_->setVisible(true);
  // The details move up by 30 to make room for the buttons.
  details_->setY(offers ? kAboveButton : kAlone);
  panel_.get("node_result")->setVisible(false);
  details_->get<ImageView>("img_title")->load(title);
  const auto showSide = [&](const std::string& side, int icon, const std::string& name) {
    auto* crest = details_->get<ImageView>("img_" + side);
    crest->setVisible(known);
    if (known) crest->load(AuditUtil::getInstance()->getClubIcon(icon));
    panel_.get(side + "_xwyd")->setVisible(!known);
    putName(*details_->get<TextView>("lab_" + side + "Name"), known ? name : "");
  };
  showSide("atk", match->getHomeIcon(),
           topMatchSide(match->getHomeName(), match->getHomeChannel(), match->getHomeSid()));
  showSide("def", match->getVisitingIcon(),
           topMatchSide(match->getVisitingName(), match->getVisitingChannel(), match->getVisitingSid()));
  details_->get<TextView>("lab_time")->setText(stage_ > 0 ? match->getMatchDate() : "");
  details_->get<PictureTextView>("lab_score")
      ->setText(played ? formatted("%d:%d", match->getHomeScore(), match->getVisitingScore()) : kNoScore);
  auto* button = panel_.get<Button>("btn_yulan");
  button->setVisible(offers);
  // The same button leads to the replay of a played match and to the preview of a coming one, so
  // its pictures change with the match.
  if (played)
    button->load("ls_main_zk_1t.png", "ls_main_zk_2t.png", "ls_main_zk_1t.png");
  else
    button->load("ls_main_yl_1t.png", "ls_main_yl_2t.png", "ls_main_yl_1t.png");
  showSupport(*match);
}

TopMatchMatchVo* TopMatchDetails::chosenOf(const Dictionary<TopMatchMatchVo>& matches, int first) {
  // std::exchange stores the new "first" and compares the old one. If "first" was 5 before and is
  // 5 again, a match the player tapped stays chosen; if it goes from 5 to 7, match 7 is shown. A
  // match whose sides are still unknown is not kept either.
  if (std::exchange(ledTo_, first) == first && match_ && match_->getHomeSid() > 0)
    for (auto [number, match] : matches)
      if (match.getHomeUid() == match_->getHomeUid() && match.getVisitingUid() == match_->getVisitingUid())
        return &match;
  return matches.at(first);
}

void TopMatchDetails::showResult(const std::string& title, int score, int wins) {
  details_->setVisible(false);
  Widget* result = panel_.get("node_result");
  result->setVisible(true);
  result->get<ImageView>("img_des2")->load(title);
  result->get<TextView>("lab_score")->setText(texts::worldcup2018("wp_tm_gain_score", score));
  result->get<TextView>("lab_win")->setText(texts::worldcup2018("wp_tm_totle_win", wins));
}

// Before a match the player can cheer once. Afterwards he sees the number of cheers.
void TopMatchDetails::showSupport(const TopMatchMatchVo& match) {
  // There are three cases. While the player can cheer, the buttons show and the counts are blank.
  // Once he has cheered or the match has an id, the counts replace the buttons. In stage 0 or with
  // unknown sides both are gone.
  const bool offers = stage_ > 0 && match.getHomeSid() > 0;
  const bool open = offers && match.getMatchId() < 1 && match.getCheerStatus() == 0;
  for (const char* button : kCheerButtons) panel_.get(button)->setVisible(open);
  const int cheers[] = {match.getHomeCount(), match.getVisitingCount()};
  for (const int side : {0, 1})
    panel_.get<TextView>(kCheers[side])
        ->setText(offers && !open ? texts::worldcup2018("wp_tm_support", cheers[side]) : "");
}

void TopMatchDetails::openClick() {
  // Without either id there is nothing to open, and the tap is ignored.
  if (match_->getMatchId() > 0 || match_->getId() > 0) viewer_.open(match_);
}

void TopMatchDetails::zhuweiClick(Widget* button) {
  // The match is remembered only if the request was accepted, because the player may tap another
  // match before the answer comes. The counts then still go to the match he cheered for.
  if (cheer_.ask(this, &TopMatchDetails::onZhuWeiCb, &WorldCupTopMatchModel::getZhuWeiMatch, match_->getId(),
                 button->tag()))
    cheered_ = match_;
}

void TopMatchDetails::onZhuWeiCb(WorldCupTopMatchModel& model) {
  cheered_->setHomeCount(model.getHomeCount());
  cheered_->setVisitingCount(model.getVisitingCount());
  // Marks the match as cheered for, so that showSupport() shows the counts instead of the buttons,
  // also when the player comes back to this match later.
  cheered_->setCheerStatus(1);
  if (match_ == cheered_) showSupport(*cheered_);
  gainAndShow(model.awardDic);
}
