/*
 * Takes a match from its request to its show. begin() stores the model, the kind, the screen and
 * the callback; answered() runs on the response, passes a refusal to failed(), or else books the
 * gains and lets play() choose between scripts and native scenes. There is only one set of
 * members, and callbacks can start another match that overwrites it, so the methods copy what they
 * still need.
 */
#include "Scenes/Matches/Show/MatchCommon.h"

#include "Data/Names/Codes.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Matches/Show/LuaHelp.h"
#include "Scenes/Matches/Show/MatchOpenScene.h"
#include "Scenes/Matches/Show/NewMatchSaodangResultScene.h"
#include "Scenes/Matches/Show/WonCards.h"
#include "Util/Team/UserData.h"
#include "engine/base/single.h"
#include "engine/scene/reentry.h"
#include "engine/scene/stage.h"

MatchCommon* MatchCommon::getInstance() { return single<MatchCommon>(); }

void MatchCommon::clearModel() {
  model_ = {};
  done_ = {};
}

void MatchCommon::leave(const MatchKind& kind) {
  if (kind.next)
    stage::replace(kind.next());
  else if (stage::depth() > 1)
    stage::pop();
}

void MatchCommon::begin(const MatchKind& kind, const Ref<MatchModel>& model, Node* screen, bool report, Done done) {
  model->isNativeOnly = kind.player == MatchKind::Native;
  model->setLuaMatchTypeName(kind.luaTypeName);
  kind_ = kind;
  model_ = model;
  screen_ = screen;
  // The weak reference is null both for a removed screen and for a start without one. Only this
  // flag tells them apart.
  hasScreen_ = screen != nullptr;
  report_ = report;
  done_ = std::move(done);
}

void MatchCommon::answered() {
  const Ref<MatchModel> model = model_;
  const MatchKind kind = kind_;
  const Done done = done_;
  // The strong reference keeps the screen alive while the callbacks below run, even if one of them
  // removes it.
  const Ref<Node> screen(screen_.get());
  const bool isLeft = hasScreen_ && !screen;
  if (model->getCode() != code::kSuccess) {
    if (!isLeft) failed(done);
    return;
  }
  // Comes before the notification, so that its observers read the new totals.
  takeTotals();
  if (kind.brings) kind.brings(*model);
  notifications::post("teaminfo");
  if (isLeft) return noteWinnings(*model, kind);
  if (kind.sweep) model->away.teamName = model->title;
  if (kind.calledOnDone) done();
  if (kind.sweep == MatchKind::ScreensOwn) return;
  if (kind.sweep && screen) {
    screen->add(make<NewMatchSaodangResultScene>(model, kind), Vec{}, kind.sweep == MatchKind::Repeatable ? 101 : 10);
  } else if (kind.sweep || model != model_) {  // no screen can show the sweep, or the screen has started another match
    noteWinnings(*model, kind);
  } else {
    play();
  }
}

void MatchCommon::failed(const Done& done) {
  const Ref<MatchModel> model = model_;
  const MatchKind kind = kind_;
  const int code = model->getCode();
  // Without the test for 0, a lost connection would match each code that the kind leaves at 0.
  const auto is = [code](int wanted) { return wanted != 0 && code == wanted; };  // 0 means a lost connection
  if (is(kind.shortage)) {
    OutOfResPop::show(*model);
  } else if (kind.moneyPop && (is(code::kNoDiamonds) || (kind.coinToo && is(code::kNoCoins)))) {
    OutOfMoneyPop::show(code, model->getMsg(), kind.moneyPop);
  } else {
    if (kind.failure == MatchKind::CallAndText || kind.failure == MatchKind::CallOnly) done();
    if (kind.failure != MatchKind::CallOnly) CommonTip::show(model->getMsg());
    if (kind.failure == MatchKind::TextAndCall || is(kind.calledWith)) done();
  }
}

void MatchCommon::takeTotals() {
  MatchGains& gains = model_->gains;
  TeamInfoVo& team = user().teamInfo;
  const MatchKind::Totals totals = kind_.totals;
  if (totals == MatchKind::Jingli) team.setJingli(gains.jingli);
  // Without a new level there are no team totals to take, and the setters below would overwrite
  // the team's values.
  if (totals == MatchKind::None || totals == MatchKind::Jingli || gains.newLevel <= 0) return;
  // The old values have to be saved before the setters replace them.
  gains.oldLevel = team.getLevel();
  gains.oldTotal = team.getExperience();
  if (totals != MatchKind::TeamButTili) team.setTili(gains.tili);
  if (totals == MatchKind::TeamAndYinji) team.setYinji(gains.yinji);
  team.setCoin(gains.totalCoin);
  team.setLevel(gains.newLevel);
  team.setExperience(gains.newTotal);
}

void MatchCommon::play() {
  const Ref<MatchModel> model = model_;
  if (model->getLuaMatchStatus() == 1) {
    if (LuaHelp::getInstance()->play(model->getLuaMatchData(), report_)) return;
    // By now LuaHelp has returned to the scene that started the match, so the gains are noted
    // there.
    noteWinnings(*model, kind_);
    stage::enterAgain();  // the scene still shows the state before the match
    CommonTip::show("data error");
  } else if (kind_.player != MatchKind::Scripts && model->isPlayable()) {
    const Ref<Scene> match = MatchOpenScene::scene(model, kind_);
    kind_.next ? stage::replace(match) : stage::push(match);
  }
}
