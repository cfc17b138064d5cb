/*
 * Shows the final and the match for the third place in two panels, with the details of one of them
 * in the middle. A response fills the panels first, and then the details get the match that the
 * player chose or the one that firstMatch() suggests. Taps on a panel only change the details. The
 * other stages are reached by goTo() with the number of their page.
 */
#include "Scenes/Countries/TopMatch/TopMatchJueSaiLayer.h"

#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Countries/TopMatch/TopMatchBracket.h"
#include "Scenes/Countries/TopMatch/TopMatchDetails.h"
#include "Scenes/Countries/TopMatch/TopMatchFinalLayer.h"
#include "Scenes/Countries/TopMatch/TopMatchPreviewPop.h"
#include "Scenes/Countries/TopMatch/TopMatchTexts.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"

namespace {

// These are the match numbers in the response. They also serve as tags, and number - 1 is the
// index in panels_.
constexpr int kFinal = 1, kThirdPlace = 2;

}  // namespace

// Constructor and destructor are defined here because the header only declares TopMatchDetails,
// while the member details_ needs the full type.
TopMatchJueSaiLayer::TopMatchJueSaiLayer() = default;
TopMatchJueSaiLayer::~TopMatchJueSaiLayer() = default;

bool TopMatchJueSaiLayer::init() {
  Widget* form =
      addLayout("TopMatchJueSaiLayer.json", {width() / 2, LayoutHelp::getInstance()->getMidLayoutTop()}, {0.5f, 1});
  form->get("btn_taotai")->onTap(this, &TopMatchJueSaiLayer::taoTaiBtnClick);
  details_ = make<TopMatchDetails>(*form->get("img_mid_bg"), *this, TopMatchPreviewPop::Final);
  for (const int number : {kFinal, kThirdPlace}) {
    Widget* panel = panels_[number - 1] = form->get(number == kFinal ? "img_top" : "img_bottom");
    for (const char* side : {"img_atk", "img_def"}) {
      // Both sides of a panel carry the number of their match, so a tap on either one opens the
      // same details.
      panel->get(side)->setTag(number);
      panel->get(side)->onTap(this, &TopMatchJueSaiLayer::matchInfoClick);
    }
  }
  addButtons("xiaozu", {this, &TopMatchJueSaiLayer::matchBtnCb});
  return true;
}

// This stage has no groups, so the argument is not used.
bool TopMatchJueSaiLayer::request(int) {
  return request_.send(this, &TopMatchJueSaiLayer::enterCb, &WorldCupTopMatchModel::getJueSaiInfo);
}

void TopMatchJueSaiLayer::enterCb(WorldCupTopMatchModel& model) {
  if (!accepts(model)) return;
  // The copy is kept for matchInfoClick(), which looks the matches up long after the response.
  jueSaiVo_ = model.jueSaiVo;
  // Relies on the match numbers being 1 or 2, as there are just two panels.
  for (auto [number, match] : jueSaiVo_.matchDic) updatePageInfo(*panels_[number - 1], match);
  // If the suggested match is not in the data, the details stay as they were.
  if (TopMatchMatchVo* match = details_->chosenOf(jueSaiVo_.matchDic, firstMatch(jueSaiVo_)))
    showMatch(Ref<TopMatchMatchVo>(match));
}

int TopMatchJueSaiLayer::firstMatch(const TopMatchJueSaiVo& stage) {
  // The player's own match goes before the type of the stage. If he plays in neither, types 0 and
  // 1 lead to the third place, type 2 to the final, and other types to 0, for which there is no
  // match number.
  for (const int number : {kFinal, kThirdPlace})
    if (const TopMatchMatchVo* match = stage.matchDic.at(number); match && playsIn(user().getUid(), *match))
      return number;
  const int type = stage.getMatchType();
  return type == 0 || type == 1 ? kThirdPlace : type == 2 ? kFinal : 0;
}

void TopMatchJueSaiLayer::updatePageInfo(Widget& panel, const TopMatchMatchVo& match) const {
  const bool known = match.getHomeSid() > 0, played = known && match.getMatchId() > 0;
  const auto showSide = [&](const std::string& side, int icon, const std::string& name, bool wins) {
    auto* crest = panel.get<ImageView>("img_" + side + "_icon");
    crest->setVisible(known);
    if (known) crest->load(AuditUtil::getInstance()->getClubIcon(icon));
    putName(*panel.get<TextView>(side + "_name"), name);
    // Without a match id neither side is marked, although homeHasWon() already gives an answer for
    // the empty score.
    panel.get("img_" + side + "_win")->setVisible(played && wins);
    panel.get(side + "_xwyd")->setVisible(!known);
  };
  const auto nameOf = [known](const std::string& name, int channel, int sid) {
    // The name of an unknown side is shown as it came, without channel and server.
    return known ? topMatchSide(name, channel, sid) : name;
  };
  showSide("atk", match.getHomeIcon(), nameOf(match.getHomeName(), match.getHomeChannel(), match.getHomeSid()),
           homeHasWon(match));
  showSide("def", match.getVisitingIcon(),
           nameOf(match.getVisitingName(), match.getVisitingChannel(), match.getVisitingSid()), !homeHasWon(match));
  panel.get<PictureTextView>("lab_score")
      ->setText(played ? formatted("%d:%d", match.getHomeScore(), match.getVisitingScore()) : kNoScore);
}

void TopMatchJueSaiLayer::matchInfoClick(Widget* side) {
  TopMatchMatchVo* match = jueSaiVo_.matchDic.at(side->tag());
  if (!match) return;
  // A missing match is ignored silently, while one whose sides are not decided yet gets a tip.
  if (match->getHomeSid() == 0)
    CommonTip::show(texts::worldcup2018("wp_tm_match_no_open"));
  else
    showMatch(Ref<TopMatchMatchVo>(match));
}

void TopMatchJueSaiLayer::showMatch(const Ref<TopMatchMatchVo>& match) {
  const int number = match->getMatchNumber();
  // The title depends on the number stored in the match, not on the panel that was tapped.
  details_->show(match, number == kFinal ? "tm_lab11.png" : number == kThirdPlace ? "tm_lab12.png" : "");
}

void TopMatchJueSaiLayer::taoTaiBtnClick() { goTo(TopMatchFinalLayer::KnockOut); }
void TopMatchJueSaiLayer::matchBtnCb() { goTo(TopMatchFinalLayer::Groups); }
