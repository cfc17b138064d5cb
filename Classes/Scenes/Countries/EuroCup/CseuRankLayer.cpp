/*
 * Shows the ranking of scorers as a list with the club's own row below it. Each time the layer is
 * entered it asks for the ranking. The answer goes into ranks_, from which showRow fills the list,
 * while updateSelfInfo fills the fixed row. Both use showScorer, so both row layouts need the same
 * three label names.
 */
#include "Scenes/Countries/EuroCup/CseuRankLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Helpers/ServerMark.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/ui/layout.h"

namespace {

void showScorer(Widget& row, const CseuBootRankVo& scorer) {
  row.get<TextView>("playerName")->setText(scorer.getPlayerName());
  putName(*row.get<TextView>("teamName"),
          scorer.getTeamName() + serverMark(scorer.getChannelId(), scorer.getServerId()));
  row.get<TextView>("jinqiu")->setText(scorer.getScore());
}

}  // namespace

bool CseuRankLayer::init() {
  constexpr float kFoot = 190, kFree = 61 + 70 + 90;
  const LayoutHelp& area = *LayoutHelp::getInstance();
  add(make<Sprite>("bkg005.jpg"), Vec{320, 0}, -5)->setAnchor(0.5f, 0);
  add(make<ImageView>("cseu_jxb_bkg.png"), 320, height() - 65);
  add(make<ImageView>("cseu_jxb_info_panel.png"), 320, height() - 130);
  rows_ = add(make<RowList>("bootRow.json", RowList::Fill(this, &CseuRankLayer::showRow)), Vec{0, kFoot}, -1);
  // The list gets what 61 + 70 + 90 = 221 leaves of the middle area: a height of 900 gives 679.
  rows_->setSize(Size{640, area.getMidLayoutTop() - area.getMidLayoutBottom() - kFree});
  own_ = add(loadLayout("bootOwnRow.json"), 320, 142);
  addBackBar(*this, 1);
  return true;
}

void CseuRankLayer::onEnter() {
  SubLayer::onEnter();
  request_.ask(this, &CseuRankLayer::onRankInfoCb, &CseuMainModel::getRankInfo);
}

void CseuRankLayer::onRankInfoCb(CseuMainModel& model) {
  ranks_ = model.rankDic;
  // ranks_ has to be replaced before the count is set, since showRow reads it by index.
  rows_->setCount(static_cast<size_t>(ranks_.count()));
  updateSelfInfo(model.ownRank);
}

void CseuRankLayer::updateSelfInfo(const CseuBootRankVo& own) {
  own_->get<TextView>("rankLabel")
      ->setText(own.getRank() < 1 ? texts::match("cupranknone") : std::to_string(own.getRank()));
  showScorer(*own_, own);
  auto* icon = own_->get<ImageView>("clubIcon");
  // Without a positive icon number there is no picture to load, so the icon is hidden.
  icon->setVisible(own.getCountryIcon() > 0);
  if (own.getCountryIcon() > 0) icon->load(formatted("%d.png", own.getCountryIcon()));
}

void CseuRankLayer::showRow(Widget& row, size_t index) {
  constexpr int kFirstPlaces = 4;
  const CseuBootRankVo* scorer = ranks_.at(static_cast<int>(index));
  // The keys are row indexes from 0. A missing one leaves the row untouched.
  if (!scorer) return;
  // Ranks 1 to 4 stand out, rank 5 doesn't. Both cases set the panel and the colors, so nothing
  // from an earlier filling of the row remains.
  const bool first = scorer->getRank() >= 1 && scorer->getRank() <= kFirstPlaces;
  row.get<ImageView>("bkg")->load(first ? "ls_rank_panel6.png" : "ls_rank_panel5.png");
  row.get<TextView>("rankLabel")->setText(scorer->getRank());
  showScorer(row, *scorer);
  row.get<ImageView>("clubIcon")->load(AuditUtil::getInstance()->getClubIcon(scorer->getCountryIcon()));
  for (const char* label : {"rankLabel", "playerName", "teamName", "jinqiu"})
    row.get(label)->setColor(first ? colors::white : colors::black);
}
