/*
 * Shows one match between two clans: the header with both records and the score, and below it a
 * row for each duel. Entering the page, the news clock and a successful cheer all lead to
 * requestMatchInfo, whose answer replaces match_ and duels_ and then redraws both parts. The cheer
 * buttons stay disabled until an answer allows them. Inspiring and taunting share one path, from
 * cheer through an optional question to requestMatchInspire, and differ only in the type passed
 * along.
 */
#include "Scenes/Clans/ClanCompetition/ClanMatchInfoLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Clans/Clan/ClanWidgets.h"
#include "Scenes/Clans/ClanCompetition/ClanBatterLayer.h"
#include "Scenes/Clans/ClanCompetition/MatchLabels.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/NewsClock.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Matches/Show/ReplayMatches.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/ClanUserData.h"
#include "Util/Team/UserData.h"

namespace {

void showPlayingClan(Widget& page, const std::string& side, const ClanMatchSide& clan) {
  page.get<ImageView>(side + "Img")->load(clanEmblem(clan.icon));
  int state = 0;
  // The order of the list ties each count to its widgets and picture: wins go to state 1, draws to
  // 2 and defeats to 3. For the side "atk" the draws thus land in "atk_s2_label".
  for (const int count : {clan.win, clan.draw, clan.fail}) {
    ++state;
    page.get<ImageView>(formatted("%s_s%d", side, state))->load(formatted("state_%d.png", state));
    page.get<TextView>(formatted("%s_s%d_label", side, state))->setText(count);
  }
}

void showDuellist(Widget& row, const std::string& side, const ClanDuelSide& member, bool waiting) {
  // An icon of 0 marks an empty place. It gets the placeholder picture and the tip in place of the
  // name, and the tip has text only while the duel is still waiting.
  const bool present = member.icon != 0;
  row.get<ImageView>(side + "Img")->load(present ? AuditUtil::getInstance()->getClubIcon(member.icon) : "zx_un.png");
  auto *name = row.get<TextView>(side + "NameLabel"), *tip = row.get<TextView>(side + "TipLabel");
  name->setVisible(present);
  putName(*name, Util::getStrBySid(member.teamName, member.channel, member.sid));
  tip->setVisible(!present);
  tip->setText(waiting ? texts::clanNew("waite_name") : "");
}

}  // namespace

void ClanMatchInfoLayer::open(ClanContest contest, const ClanMatchListVo& match) {
  // Only the id, level and group are carried over. The id identifies the match in requests, and
  // the title needs the other two; the rest comes with the answer.
  LayerController::getInstance()->pushSubLayer(
      make<ClanMatchInfoLayer>(contest, match.getId(), match.getMatchLevel(), match.getMatchGroup()));
}

bool ClanMatchInfoLayer::init() {
  setUp(contest_ == ClanContest::Championship ? "ryjbs" : "zdjbs", {.strip = true});
  page_ = addLayout("ClanMatchInfo.json", {width() / 2, top() + 15}, {0.5f, 1});
  page_->get("btn_gw")->onTap(this, &ClanMatchInfoLayer::inspire);
  page_->get("btn_cf")->onTap(this, &ClanMatchInfoLayer::taunt);
  // Whether cheering is allowed is known only from the first answer.
  allowCheering(false);

  // The list is no child of the page, because both use the same widget names. In a low window the list ends at the back
  // bar.
  const Vec corner = Vec{page_->box().x, page_->box().y} + Vec{8, 26};
  const float foot = std::max(corner.y, bottom());
  rows_ = add(make<RowList>("ClanMatchCell2.json", RowList::Fill(this, &ClanMatchInfoLayer::fillDuel)), corner.x, foot);
  // The top edge stays at corner.y + 652 wherever the foot lies. With corner.y at -20 and the back
  // bar ending at 60, foot is 60 and the height 572, so the top is still at 632.
  rows_->setSize(586, corner.y + 652 - foot);
  rows_->onButton("btn", this, &ClanMatchInfoLayer::viewMatchCallback);
  addRightButton("btn_text_czsx.png", {this, &ClanMatchInfoLayer::chuzhanSxBtnCallback});
  add(make<NewsClock>(Call<>(this, &ClanMatchInfoLayer::requestMatchInfo)));
  return true;
}

void ClanMatchInfoLayer::onEnter() {
  ClanPage::onEnter();
  requestMatchInfo();
}

void ClanMatchInfoLayer::requestMatchInfo() {
  info_.ask(this, &ClanMatchInfoLayer::onMatchInfoCb, &ClanCompetitionModel::clanMatchInfo, contest_, matchId_);
}

void ClanMatchInfoLayer::onMatchInfoCb(ClanCompetitionModel& model) {
  match_ = model.matchMainVo;
  // duels_ has to be replaced before setCount below, because fillDuel looks up its duel there by
  // row index.
  duels_ = model.duels;
  inspirePer_ = model.getInspirePer();
  allowCheering(model.getInspireStatus() > 0);
  updateInfoLayout();
  rows_->setCount(duels_.size());
}

void ClanMatchInfoLayer::allowCheering(bool allowed) {
  page_->get("btn_gw")->setEnabled(allowed);
  page_->get("btn_cf")->setEnabled(allowed);
}

void ClanMatchInfoLayer::updateInfoLayout() {
  // A championship title is chosen by level alone, level 2 using the key "match_title_jbs_2"; a
  // league title also needs the group.
  const std::string title = contest_ == ClanContest::Championship
                                ? texts::clanNew(formatted("match_title_jbs_%d", level_))
                                : clanLeagueTitle(level_, group_);
  page_->get<TextView>("titleLabel")->setText(match_->getSeasonWeek() + title);
  page_->get<TextView>("dateLabel")->setText(match_->getMatchDate());
  showPlayingClan(*page_, "atk", match_->home);
  showPlayingClan(*page_, "def", match_->visiting);
  showNamesAndScore(*page_, *match_, "scoreLabel");
}

void ClanMatchInfoLayer::fillDuel(Widget& row, size_t index) {
  constexpr Color kOwn{255, 255, 0};
  const ClanUserMatchVo& duel = *duels_[index];
  const int status = duel.getMatchStatus();
  auto* replay = row.get<Button>("btn");
  replay->load("rep_btn_zk_1t.png", "rep_btn_zk_2t.png", "rep_btn_zk_1t.png");
  // A duel without a log id has nothing to replay, and viewMatchCallback passes the id on
  // unchecked.
  replay->setVisible(duel.getMatchLogId() >= 1);
  row.get<ImageView>("tagImg")->load(formatted("clan_mat_tag%d.png", duel.getType()));
  row.get<TextView>("guwulabel")->setText(formatted("%d%%", duel.home.insprie));
  row.get<TextView>("chaofenlabel")->setText(formatted("%d%%", duel.home.taunt));
  row.get<TextView>("dateLabel")->setText(duel.getMatchDate());
  row.get<PictureTextView>("atkScore")->setText(bonusText(duel.home));
  row.get<PictureTextView>("defScore")->setText(bonusText(duel.visiting));
  showDuellist(row, "atk", duel.home, status == ClanUserMatchVo::kWaiting);
  showDuellist(row, "def", duel.visiting, status == ClanUserMatchVo::kWaiting);
  // White is set explicitly so that a row filled before with the player's own duel does not stay
  // yellow.
  row.get("atkNameLabel")->setColor(duel.home.uid == user().getUid() ? kOwn : colors::white);

  auto* score = row.get<PictureTextView>("scoreLabel");
  score->setText(formatted("%d/%d", duel.home.score, duel.visiting.score));
  // Exactly one of three widgets is visible: the score for a played duel, "vsImg" for a waiting
  // one and "lunkong" for any other status.
  score->setVisible(status == ClanUserMatchVo::kPlayed);
  row.get("vsImg")->setVisible(status == ClanUserMatchVo::kWaiting);
  row.get("lunkong")->setVisible(status != ClanUserMatchVo::kPlayed && status != ClanUserMatchVo::kWaiting);
}

std::string ClanMatchInfoLayer::bonusText(const ClanDuelSide& member) const {
  // Only league levels 2 and 4 show two numbers. With topAdd 2 and add 1 they give "2;1:", while
  // the other matches give "1:".
  const bool secondLeg = contest_ == ClanContest::League && (level_ == 2 || level_ == 4);
  return secondLeg ? formatted("%d;%d:", member.topAdd, member.add) : formatted("%d:", member.add);
}

void ClanMatchInfoLayer::viewMatchCallback(size_t index) { startClanPvpMatch(this, duels_[index]->getMatchLogId()); }

void ClanMatchInfoLayer::cheer(int type) {
  constexpr int kAskedFromPercent = 25;
  // At 24 percent the cheer is sent at once; from 25 on the player has to confirm it first. The
  // question carries the type, so that the confirmed cheer is the one he tapped.
  if (inspirePer_ < kAskedFromPercent)
    requestMatchInspire(type);
  else
    CsCommonPop::show("", texts::clanNew("clan_guwu_tip"), {this, &ClanMatchInfoLayer::requestMatchInspire, type},
                      Align::Left);
}

void ClanMatchInfoLayer::requestMatchInspire(int type) {
  if (cheer_.ask(this, &ClanMatchInfoLayer::onMatchInspireCb, &ClanCompetitionModel::clanMatchInspire, contest_,
                 matchId_, type))
    sentCheer_ = type;
}

void ClanMatchInfoLayer::onMatchInspireCb() {
  CommonTip::show(texts::clanNew(sentCheer_ == ClanCompetitionModel::kInspire ? "clanTip1" : "clanTip2"));
  // Fetches the changed percentages, and whether further cheering is allowed, from the server
  // instead of computing them here.
  requestMatchInfo();
}

void ClanMatchInfoLayer::chuzhanSxBtnCallback() {
  const int own = ClanUserData::getInstance()->getCorpsId();
  // The check for own > 0 keeps an unset clan id of 0 from matching a side whose id is 0 too. If
  // neither side is the player's clan, the tip below is shown.
  for (const ClanMatchSide* side : {&match_->home, &match_->visiting})
    if (own > 0 && side->id == own)
      return LayerController::getInstance()->pushSubLayer(make<ClanBatterLayer>(side->formation));
  CommonTip::show(texts::clanNew("clanTip6"));
}
