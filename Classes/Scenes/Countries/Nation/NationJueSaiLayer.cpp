/*
 * Shows the two matches of a knock-out day and opens one when its button is tapped. Entering the
 * layer and the NewsClock both lead to requestEnter, and the answer arrives in enterCb, which
 * keeps the matches in matchDic_ and fills a cell for each. The tag of a button carries the
 * dictionary key, which is how matchTapped finds the match again. matchType_ selects the day in
 * the request, the titles and the kind of preview.
 */
#include "Scenes/Countries/Nation/NationJueSaiLayer.h"

#include "Control/Doors.h"
#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/NewsClock.h"
#include "Scenes/Countries/Nation/NationPreviewPop.h"
#include "Scenes/Countries/Nation/NationTexts.h"
#include "Util/Phone/AuditUtil.h"

namespace {

// Match 1 goes to the first cell and match 2 to the second. The key minus one is the index, so the
// dictionary may only hold the keys 1 and 2.
constexpr const char* kCells[] = {"img_top", "img_bottom"};

const Door knockOutDoor{"NationJueSaiLayer", [](int day) { return make<NationJueSaiLayer>(day); }};

}  // namespace

bool NationJueSaiLayer::init() {
  matches_.addFrame();
  form_ = addLayout("NationJueSaiLayer.json", {width() / 2, top() + 68}, {0.5f, 1});
  add(make<NewsClock>(Call<>(this, &NationJueSaiLayer::requestEnter)));
  return true;
}

void NationJueSaiLayer::onEnter() {
  SubLayer::onEnter();
  requestEnter();
}

void NationJueSaiLayer::requestEnter() {
  request_.ask(this, &NationJueSaiLayer::enterCb, &NationModel::getJueSaiInfo, matchType_);
}

void NationJueSaiLayer::enterCb(NationModel& model) {
  matchDic_ = model.jueSaiDic;
  for (auto [number, match] : matchDic_) {
    Widget& cell = *form_->get(kCells[number - 1]);
    auto* button = cell.get<Button>("btn_yulan");
    button->setTag(static_cast<int>(number));
    button->onTap(this, &NationJueSaiLayer::matchTapped);
    updatePageInfo(cell, match);
  }
}

void NationJueSaiLayer::updatePageInfo(Widget& cell, const NationMatchVo& match) const {
  const int number = match.getMatchNumber();
  // On the day of the semi-finals both cells share a title. On the other day the match number
  // decides, and for a number other than 1 or 2 the cell keeps the title it has.
  const char* title = matchType_ == SemiFinals ? "tm_lab6.png"
                      : number == 1            ? "tm_lab11.png"
                      : number == 2            ? "tm_lab12.png"
                                               : "";
  if (*title) cell.get<ImageView>("img_title")->load(title);
  // A match id of 0 means that there is no result yet: neither side is marked as the winner,
  // kNoScore replaces the score, and the button takes its other set of pictures.
  const bool played = match.getMatchId() != 0, homeWins = match.getHomeScore() > match.getVisitingScore();
  const auto showSide = [&](const std::string& side, int icon, const std::string& name, bool wins) {
    cell.get<ImageView>("img_" + side + "_icon")->load(AuditUtil::getInstance()->getClubIcon(icon));
    putName(*cell.get<TextView>(side + "_name"), name);
    cell.get("img_" + side + "_win")->setVisible(played && wins);
  };
  showSide("atk", match.getHomeIcon(), nationSide(match.getHomeName(), match.getHomeChannel(), match.getHomeSid()),
           homeWins);
  showSide("def", match.getVisitingIcon(),
           nationSide(match.getVisitingName(), match.getVisitingChannel(), match.getVisitingSid()), !homeWins);
  cell.get<PictureTextView>("lab_score")
      ->setText(played ? formatted("%d:%d", match.getHomeScore(), match.getVisitingScore()) : kNoScore);
  cell.get<TextView>("lab_time")->setText(match.getMatchDate());
  auto* button = cell.get<Button>("btn_yulan");
  if (played)
    button->load("ls_main_zk_1t.png", "ls_main_zk_2t.png", "ls_main_zk_3t.png");
  else
    button->load("ls_main_yl_1t.png", "ls_main_yl_2t.png", "ls_main_yl_1t.png");
  button->setVisible(true);
}

void NationJueSaiLayer::matchTapped(Widget* button) {
  const int kind = matchType_ == SemiFinals ? NationPreviewPop::SemiFinal : NationPreviewPop::Final;
  // If no match is stored under the tag, the tap does nothing.
  if (NationMatchVo* match = matchDic_.at(button->tag())) matches_.open(Ref<NationMatchVo>(match), {kind});
}
