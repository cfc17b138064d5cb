/*
 * Shows the club's rank and awards and leads to the match search, the ranking and the rules. The
 * state comes from the constructor at the first entry, or else from a request; show() copies it
 * into info_, which the display and the match button read. Afterwards a match under way may be
 * reopened, or the season animation laid on top. Leaving the screen drops the pending request.
 */
#include "Scenes/Leagues/Qualifying/QualifyingLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Leagues/Qualifying/QualifyingAniLayer.h"
#include "Scenes/Leagues/Qualifying/QualifyingAwardPop.h"
#include "Scenes/Leagues/Qualifying/QualifyingLineupLayer.h"
#include "Scenes/Leagues/Qualifying/QualifyingLooks.h"
#include "Scenes/Leagues/Qualifying/QualifyingMatchLayer.h"
#include "Scenes/Leagues/Qualifying/QualifyingPlayerLayer.h"

namespace {

// Opens without data; the layer then loads the state when it is entered.
const Door qualifyingDoor{"QualifyingLayer", [](int) { return make<QualifyingLayer>(); }};
// Here the season is already loaded, so the home screen needs no request of its own, unless the
// animation comes first and makes a new home screen at its end.
const Door seasonDoor{"QualifyingLayer", [](const QualifyingModel& season) -> Ref<Layer> {
                        if (!season.lastSeasonInfoVo) return make<QualifyingLayer>(season.mainInfoVo);
                        return make<QualifyingAniLayer>(*season.mainInfoVo, *season.lastSeasonInfoVo,
                                                        QualifyingAniLayer::OpensHub);
                      }};

}  // namespace

bool QualifyingLayer::init() {
  setUp("q_big_bg1.jpg", "");
  season_ = add(make<BitmapLabel>("", "title_font.fnt"), width() / 2, top() + 34);
  season_->setAnchor(0.5f, 0.5f);
  addBarButton(*this, GmControl::createTextButton("pp", {this, &QualifyingLayer::matchBtnCallback}), "match", 320);
  addBarButton(*this, GmControl::createImageButton("btn_text_phb.png", {this, &QualifyingLayer::rankBtnCallback}),
               "ranking", 560);

  root_ = addLayout("QualifyLayer.json", {width() / 2, top() + 20}, {0.5f, 1});
  // Hidden until updateStar() has a rank to show.
  root_->get("dan")->setVisible(false);
  auto* rules = root_->get<Button>("rule_btn");
  rules->load("gz000_1t.png", "gz000_2t.png", "gz000_1t.png");
  rules->onTap(this, &QualifyingLayer::guizeBtCallback);
  root_->add(make<PictureTextView>(texts::match("q_dqsj"), "title_font.fnt"), 80, 766)->setScale(0.7f);
  return true;
}

void QualifyingLayer::onEnter() {
  SubLayer::onEnter();
  // The exchange empties given_, so that state is used once; a return from another screen asks the
  // server again.
  if (const Ref<QualifyingInfoVo> given = std::exchange(given_, {})) {
    // Must come first, since resumeMatch() reads info_.
    show(*given);
    resumeMatch();
  } else {
    request_.ask(this, &QualifyingLayer::enterCb, &QualifyingModel::getMainInfo);
  }
}

void QualifyingLayer::onExit() {
  // A response after this point must not reach a screen that has been left.
  request_.drop();
  SubLayer::onExit();
}

void QualifyingLayer::resumeMatch() {
  LayerController& layers = *LayerController::getInstance();
  const int status = info_.getMatchSatus();
  if (status == QualifyingPollingVo::Searching) layers.pushSubLayer(make<QualifyingMatchLayer>());
  if (status == QualifyingPollingVo::Picking) layers.pushSubLayer(make<QualifyingPlayerLayer>());
  // LiningUp and all later statuses lead to the lineup screen; a status that fits none of these
  // lines opens nothing.
  if (status >= QualifyingPollingVo::LiningUp) layers.pushSubLayer(make<QualifyingLineupLayer>());
}

void QualifyingLayer::show(const QualifyingInfoVo& info) {
  info_ = info;
  loadedState_.note();
  // Must come before updateStar(), which needs the number of stars of the level.
  qualifying::completeFromTable(info_);
  season_->setText(texts::match("q_season_title", info_.getSeason()));
  updateStar();
  showGoods(*root_->get("award"), info_.awardDic, {.first = {0, -75}, .width = 115, .step = 145, .centred = true});
}

void QualifyingLayer::updateStar() {
  Widget& dan = *root_->get("dan");
  dan.setVisible(true);
  for (int star = 1; star <= qualifying::kMostStars; ++star) {
    Widget *empty = dan.get(formatted("star1_%d", star)), *filled = dan.get(formatted("star2_%d", star));
    // With 2 of 4 stars, places 1 to 4 are visible, 1 and 2 are filled, and the pairs beyond 4 are
    // hidden.
    empty->setVisible(star <= info_.getMaxStar());
    filled->setVisible(empty->isVisible() && star <= info_.getStar());
    for (Widget* one : {empty, filled}) one->setX(320 + qualifying::starOffset(star, info_.getMaxStar()));
  }
  dan.get<ImageView>("icon")->load(qualifying::badgePicture(info_));
  auto* level = dan.get<ImageView>("duanwei");
  // Stays hidden if there is no name or the picture can't be loaded.
  level->setVisible(!info_.getIcon().empty() && level->load(info_.getIcon() + ".png"));
  dan.get("star")->setVisible(qualifying::isTop(info_));
  auto* count = dan.get<TextView>("star_num");
  count->setVisible(qualifying::isTop(info_));
  count->setText(qualifying::starCount(info_));
}

void QualifyingLayer::enterCb(QualifyingModel& model) {
  // Must be read before show(), which notes a new state and so would hide the age of the old one.
  const bool wasOld = loadedState_.isOld();  // a search for a match may have begun although its response was lost
  show(*model.mainInfoVo);
  // During a settlement, or without a last season, there is no animation. A match is then resumed
  // just if the earlier state was old; void() gives both branches the same type.
  if (info_.getSettlement() != 0 || !model.lastSeasonInfoVo) return wasOld ? resumeMatch() : void();
  LayerController::getInstance()->pushSubLayer(
      make<QualifyingAniLayer>(info_, *model.lastSeasonInfoVo, QualifyingAniLayer::OverHub));
}

void QualifyingLayer::matchBtnCallback() {
  if (info_.getSettlement() == 1) return void(CommonTip::show(texts::match("q_season_settlement")));
  // The search screen opens in matchCb(), once the response is there.
  request_.ask(this, &QualifyingLayer::matchCb, &QualifyingModel::getMatch, QualifyingModel::Start);
}

void QualifyingLayer::matchCb() { LayerController::getInstance()->pushSubLayer(make<QualifyingMatchLayer>()); }

void QualifyingLayer::rankBtnCallback() {
  request_.ask(this, &QualifyingLayer::onRankInfoCb, &QualifyingModel::getRankInfo);
}

void QualifyingLayer::onRankInfoCb(QualifyingModel& model) {
  Pop::overScreen(this, make<QualifyingAwardPop>(model.seasonRankDic, model.seasonAwardDic));
}

void QualifyingLayer::guizeBtCallback() {
  constexpr int kRules = 148;
  CommonRulePop::show(kRules);
}
