/*
 * Draws one poster from a PosterState that is built anew for each refresh, so that buttons, labels
 * and the progress bar agree with each other. A tap is first checked against the same state and
 * then sent as a request; the reply lands in onActionCb, which stores the new record of the poster
 * and refreshes the view. Piece counts are loaded on entry only if loadedState_ reports them as
 * old. init has to run before the rest, because it sets root_ and info_, which the other methods
 * use without a check.
 */
#include "Scenes/Collections/Poster/PosterDetailsLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"

namespace {

// A dim button stays touchable as long as it is shown, so that a tap still reaches its callback,
// which then answers with a tip.
void showPosterButton(Widget* button, bool shown, bool bright) {
  button->setVisible(shown);
  button->setTouchable(shown);
  button->setBright(bright);
}

}  // namespace

bool PosterDetailsLayer::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  setUp("", "zchb");
  root_ = addLayout("PosterDetailsLayer.json",
                    {width() / 2, (layout.getMidLayoutTop() - layout.getMidLayoutBottom()) / 2 + 50});
  info_ = root_->get("panel_info");
  for (int part = 1; part <= PosterState::kParts; ++part) {
    Widget* mask = partOf(part).get("img_mask");
    // The tag carries the part's number, from 1 to 4, to itemCallback, which serves all four
    // masks.
    mask->setTag(part);
    mask->onTap(this, &PosterDetailsLayer::itemCallback);
  }
  info_->get("btn_compose")->onTap(this, &PosterDetailsLayer::btnComposeCallback);
  info_->get("btn_stage")->onTap(this, &PosterDetailsLayer::btnStageCallback);
  auto* oneKey = info_->get<Button>("btn_onekey_stage");
  oneKey->load("ad_btn_4t.png", "ad_btn_5t.png", "ad_btn_3t.png");
  oneKey->onTap(this, &PosterDetailsLayer::btnOnekeyStageCallback);
  root_->get<ImageView>("img_title")->load(posterQualityPicture(poster_.getQuality()));
  return true;
}

void PosterDetailsLayer::onEnter() {
  SubLayer::onEnter();
  // Draws at once with the counts at hand. If they are old, onPropsCb draws again when the reply
  // arrives.
  updateView();
  if (loadedState_.isOld())
    counts_.ask(this, &PosterDetailsLayer::onPropsCb, &PropertyModel::getSomePropertyNum,
                PosterData::getInstance()->getPropIds());
}

void PosterDetailsLayer::onPropsCb(PropertyModel& model) {
  loadedState_.note();
  PosterData::getInstance()->getPropDic() = model.propNumDic;
  updateView();
}

// A null result is a normal case: PosterState takes it for a poster that is not composed. Code
// that dereferences it must know first that the poster is composed.
const PosterUserVo* PosterDetailsLayer::own() const { return user().posterDic.at(poster_.getId()); }

Widget& PosterDetailsLayer::partOf(int part) const {
  return *root_->get("panel_compose")->get(formatted("item%d", part));
}

void PosterDetailsLayer::updateView() {
  const PosterState now = state();
  const bool composed = now.isComposed();
  root_->get("panel_compose")->setVisible(!composed);
  root_->get("panel_stage")->setVisible(composed);
  info_->get("txt_compose")->setVisible(!composed);
  info_->get("txt_stage")->setVisible(composed);

  // Before a poster is composed its cost is 0, so hasStagesLeft is false. goesOn therefore also
  // guards the own() dereference in the one-key line below.
  const bool goesOn = now.hasStagesLeft(maxStage_), affords = now.canAdvance(maxStage_);
  showPosterButton(info_->get("btn_compose"), !composed, now.count(PosterState::kActive) == PosterState::kParts);
  showPosterButton(info_->get("btn_stage"), goesOn, affords);
  showPosterButton(info_->get("btn_onekey_stage"), goesOn && own()->getQuality() >= PosterState::kTopQuality, affords);

  const int stage = composed ? own()->getStage() : 0;
  root_->get<TextView>("txt_name")
      ->setText(stage > 0 ? formatted("%s +%d", poster_.getName(), stage) : poster_.getName());
  for (int part = 1; part <= PosterState::kParts; ++part)
    info_->get<TextView>(formatted("txt_value%d", part))->setText(formatted("+%d", now.value(part)));
  composed ? showComposed() : showParts();
}

// A mask covers each part that is not active yet and has one of two labels: one for a part whose
// piece is held, one for a missing piece. The mask shows baseValue, because value() stays 0 until
// the part is active and would hide what activating it brings.
void PosterDetailsLayer::showParts() {
  const PosterState now = state();
  for (int part = 1; part <= PosterState::kParts; ++part) {
    partOf(part).get<ImageView>("img_icon")->load(formatted("%d.png", now.piece(part)));
    Widget* mask = partOf(part).get("img_mask");
    mask->setVisible(now.state(part) != PosterState::kActive);
    mask->get<TextView>("txt_value2")->setText(formatted("+%d", now.baseValue(part)));
    mask->get("txt_active")->setVisible(now.state(part) == PosterState::kHeld);
    mask->get("txt_no")->setVisible(now.state(part) == PosterState::kMissing);
  }
  showProgress(now.count(PosterState::kActive), PosterState::kParts);
}

void PosterDetailsLayer::showComposed() {
  Widget* whole = root_->get("panel_stage");
  whole->get<ImageView>("img_icon")->load(formatted("posterBig_%s.png", poster_.getPic()));
  whole->get<ImageView>("img_quality")->load(formatted("PosterFrameBig_%d.png", own()->getQuality()));
  // Pieces of all four parts count together here. When no upgrade is left the cost is 0, and the
  // bar stays empty.
  showProgress(state().held(), state().cost());
}

void PosterDetailsLayer::showProgress(long long have, int need) {
  // Holding 7 of 20 gives 35 percent. Holding 30 of 20 gives 150, which is cut to 100, while the
  // text still shows 30/20. A need of 0 is handled first to avoid a division by zero.
  const long long percent = need > 0 ? std::clamp(have * 100 / need, 0LL, 100LL) : 0;
  info_->get<LoadingBar>("progress")->setPercent(static_cast<float>(percent));
  info_->get<TextView>("txt_progress")->setText(formatted("%d/%d", have, need));
}

void PosterDetailsLayer::itemCallback(Widget* mask) {
  if (state().state(mask->tag()) == PosterState::kMissing)
    return void(CommonTip::show(texts::reinforce("poster_tip3")));
  request_.ask(this, &PosterDetailsLayer::onActionCb, &PosterModel::active, poster_.getId(), mask->tag());
}

void PosterDetailsLayer::btnComposeCallback() {
  if (state().count(PosterState::kActive) < PosterState::kParts)
    return void(CommonTip::show(texts::reinforce("poster_tip4")));
  request_.ask(this, &PosterDetailsLayer::onActionCb, &PosterModel::compose, poster_.getId());
}

// Both upgrade buttons come here and differ only in the model method passed in, so they share the
// check and the reply handler. With a cost of 20 and 19 pieces held, the player gets the tip and
// nothing is sent.
void PosterDetailsLayer::advance(bool (PosterModel::*operation)(int, Call<>)) {
  if (state().held() < state().cost()) return void(CommonTip::show(texts::reinforce("poster_tip5")));
  request_.ask(this, &PosterDetailsLayer::onActionCb, operation, poster_.getId());
}

void PosterDetailsLayer::onActionCb(PosterModel& model) {
  // The record must be stored before the refresh, since updateView reads it back through own().
  user().posterDic.need(model.infoVo.getId()) = model.infoVo;
  updateView();
}
