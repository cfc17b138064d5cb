/*
 * Shows two tabs, one with awards for points and one with awards for ranks, and lets the player
 * claim them. Both tabs fill the same list_, so a change of tab clears it and builds its rows
 * anew. The claim buttons lead to requestAward, which notes what was asked for; awardCb then marks
 * it as taken in info_ and rebuilds the visible tab. granted_ records that a claim has succeeded
 * and decides how close ends the pop.
 */
#include "Scenes/Festivals/NationalCountry/NationalCountryAwardPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Boards/ClaimList.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Util/Phone/AuditUtil.h"

namespace {

constexpr GoodsRow kCountryAwardGoods{.first = {208, 45}, .width = 60, .step = 80, .tappable = false, .origin = "2"};

Ref<Panel> awardRow(const char* picture, float y) {
  auto row = make<Panel>(502.0f, 90.0f);
  // With an empty name the row has no picture on the left, just the line at its foot.
  if (*picture) addFromLeft(*row, make<ImageView>(picture), {20, y});
  row->add(make<ImageView>("fa_cup_line.png"), 251, 2);
  return row;
}

const char* rankPicture(int rank) {
  constexpr const char* kRanks[] = {"", "zwgjd_text_guanjun.png", "zwgjd_text_yajun.png", "zwgjd_text_jijun.png",
                                    "zwgjd_text_canyu.png"};
  // Ranks 1 to 3 have their own pictures, and ranks from 4 on share the last one: 7 is cut to 4. A
  // negative rank is treated like 0.
  return kRanks[std::clamp(rank, 0, 4)];
}

// A button that can't be used has the same picture in all its states.
void showTakeButton(Button& button, bool ready, const char* picture) {
  // The picture is a pattern with a place for one number. For a button that is ready,
  // "btn_onekey_%dt.png" gives "btn_onekey_1t.png" and, as the second picture,
  // "btn_onekey_2t.png".
  if (ready)
    button.load(formatted(picture, 1), formatted(picture, 2), formatted(picture, 1));
  else
    button.load(formatted(picture, 3), formatted(picture, 3), formatted(picture, 3));
  button.setTouchable(ready);
}

}  // namespace

bool NationalCountryAwardPop::init() {
  if (!setUp({.board = "", .closesOutside = true})) return false;
  // Loaded before a tab is shown, because createRankItem looks up the icons here.
  PlayerCountry::getInstance()->getAllPlayerCountryDic(countries_);
  Widget* layout = addLayout("NationalCountryAwardPop.json");
  list_ = layout->get<ListView>("ListView");
  scores_ = layout->get("node_socre");
  ranks_ = layout->get("node_rank");
  layout->get("btn_close")->onTap(this, &Pop::close);
  scores_->get("btn_rank")->onTap(this, &NationalCountryAwardPop::tabRankCallback);
  scores_->get("btn_onekey")->onTap(this, &NationalCountryAwardPop::btnOnekeyCallback);
  ranks_->get("btn_score")->onTap(this, &NationalCountryAwardPop::tabScoreCallback);
  ranks_->get("btn_awrd")->onTap(this, &NationalCountryAwardPop::btnAwardCallback);
  addCountdown(*layout);
  // Sets which tab is visible and fills the list, which is empty until then.
  tabScoreCallback();
  return true;
}

void NationalCountryAwardPop::addCountdown(Widget& layout) {
  auto* timer = addLeftTimer(layout, {236, 96}, {.size = 22, .inDays = true});
  timer->setEndText(texts::activity("cc_show_time_0"));
  timer->setLeftTime(info_->getCountDown());
}

// After a successful claim, the pop closes with the notification kTaken, so that a listener can
// refresh itself. Otherwise it closes quietly.
void NationalCountryAwardPop::close() { granted_ ? closeThen(kTaken) : Pop::close(); }

void NationalCountryAwardPop::showTab(Widget* shown, Widget* hidden) {
  shown->setVisible(true);
  hidden->setVisible(false);
  // The list is shared, so the position from the other tab would make no sense here.
  list_->scrollToTop();
}

void NationalCountryAwardPop::tabScoreCallback() {
  showTab(scores_, ranks_);
  refreshScoreView();
}

void NationalCountryAwardPop::tabRankCallback() {
  showTab(ranks_, scores_);
  refreshRankView();
}

void NationalCountryAwardPop::refreshScoreView() {
  bool ready = false;
  list_->removeAll();
  for (const auto& award : info_->awardInfo.scoreAwardList) {
    list_->append(createScoreItem(*award));
    // One award that can be taken is enough to make the button for claiming them together usable.
    ready |= info_->userInfo.takesScoreAward(*award);
  }
  showTakeButton(*scores_->get<Button>("btn_onekey"), ready, "btn_onekey_%dt.png");
}

void NationalCountryAwardPop::refreshRankView() {
  using User = NatianalCountryUserRespVo;
  list_->removeAll();
  for (const auto& award : info_->awardInfo.rankAwardList) list_->append(createRankItem(*award));
  const int state = info_->userInfo.getRankAward();
  auto* button = ranks_->get<Button>("btn_awrd");
  showTakeButton(*button, state == User::Ready, "btn_jiesuan_%dt.png");
  // A taken award leaves the button visible but dead. In other states there is nothing to claim,
  // and it is hidden.
  button->setVisible(state == User::Ready || state == User::Taken);
}

Ref<Widget> NationalCountryAwardPop::createScoreItem(const NatianalCountryAwardListRespVo& award) {
  const auto& own = info_->userInfo;
  const bool taken = own.taken(own.getScoreAward()).contains(award.getId());
  const auto row = awardRow("zwgjd_text_zhuweizhi.png", 60);
  addFromLeft(*row,
              make<PictureTextView>(std::to_string(award.getNeedNum()), "zwgjd_text_shuzi.png", 20.0f, 28.0f, '0'),
              {20, 30});
  // The tag is the award's id, which itemAwardCallback sends with the request.
  auto* button = row->add(make<Button>(), Vec{440, 45}, 0, award.getId());
  button->setName(formatted("claim %d", award.getId()));
  button->onTap(this, &NationalCountryAwardPop::itemAwardCallback);
  // Taken is tested first, so an award that was claimed is never offered again, even if its points
  // are reached.
  showClaimButton(*button,
                  taken                        ? ClaimState::Taken
                  : own.takesScoreAward(award) ? ClaimState::Ready
                                               : ClaimState::Locked,
                  false, kAwardButtons);
  showGoods(*row, award.propList, kCountryAwardGoods);
  return row;
}

Ref<Widget> NationalCountryAwardPop::createRankItem(const NatianalCountryAwardListRespVo& award) {
  const auto row = awardRow(rankPicture(award.getNeedNum()), 45);
  const PlayerCountryVo* country = countries_.at(award.getCountryId());
  row->add(make<ImageView>(country ? AuditUtil::getInstance()->getCountryImage(country->getIcon()) : "icondefault.png"),
           180, 45)
      ->setScale(0.6f);
  GoodsRow goods = kCountryAwardGoods;
  // Aligns the goods to the right. One good starts at 452, three start at 292, and as the step is
  // 80 the last one is at 452 in both cases. A change of the step in kCountryAwardGoods needs the
  // same change here.
  goods.first.x = 532 - 80 * static_cast<float>(award.propList.count());
  showGoods(*row, award.propList, goods);
  return row;
}

void NationalCountryAwardPop::requestAward(int type, int id) {
  // The type and id are noted only if the request was accepted. Otherwise a second tap could
  // overwrite those of the claim that awardCb still has to book.
  if (!model_.ask(this, &NationalCountryAwardPop::awardCb, &NationalCountryModel::award, activityId_, type, id)) return;
  claimedType_ = type;
  claimedId_ = id;
}

void NationalCountryAwardPop::awardCb(NationalCountryModel& model) {
  granted_ = true;
  gainAndShow(model.awardList);
  // The response isn't used to refresh the user's state, so the claim is entered by hand, before
  // the tab is built from it again.
  NatianalCountryUserRespVo& own = info_->userInfo;
  if (claimedType_ == NationalCountryModel::Rank)
    own.setRankAward(NatianalCountryUserRespVo::Taken);
  else
    own.scoreAwardsTaken(info_->awardInfo.scoreAwardList, claimedId_);
  // The hidden tab needs no refresh, since tabScoreCallback and tabRankCallback build their rows
  // each time.
  ranks_->isVisible() ? refreshRankView() : refreshScoreView();
}
