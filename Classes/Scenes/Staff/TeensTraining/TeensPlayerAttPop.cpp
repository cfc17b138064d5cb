/*
 * Collects added points in spread_ and sends them to the server as one code when the player
 * confirms. A press or a hold adds points one by one, and showPoints redraws what depends on them.
 * Confirming and resetting share onAddProCb, which starts a new spread_ from the server's report.
 * The pop stays open after that and posts its message on closing.
 */
#include "Scenes/Staff/TeensTraining/TeensPlayerAttPop.h"

#include "Control/HoldRepeat.h"
#include "Model/Staff/Teens/TeensRules.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Staff/Teens/TeensParts.h"
#include "Scenes/Staff/Teens/TeensTexts.h"

bool TeensPlayerAttPop::init() {
  setUp({.board = ""});
  root_ = addLayout("TeensPlayerAttPop.json");
  teens::dressBoards(*root_);
  teens::dress(*root_, "btn_reset", "reset001")->onTap(this, &TeensPlayerAttPop::resetBtnCallback);
  teens::dress(*root_, "btn_confirm", "quding001")->onTap(this, &TeensPlayerAttPop::confirmBtnCallback);
  teens::dress(*root_, "btn_cancel", "quxiao001")->onTap(this, &TeensPlayerAttPop::close);
  table_ = root_->get("node_pro");
  // The index i serves as the button's tag, the attribute and the place in holds_, so all three
  // have to keep the same order: "btn1" has tag 0 and uses holds_[0].
  for (size_t i = 0; i < targets_.size(); ++i) {
    Widget& button = *table_->get(formatted("btn%d", i + 1));
    button.setTag(static_cast<int>(i));
    holds_.emplace_back(HoldRepeat::on(button, {.tap = HoldKind::OnPress}))->step = {this,
                                                                                     &TeensPlayerAttPop::addOneToLab};
  }
  card_ = root_->add(make<CardSmallItem>(), 146, 671);
  updatePageInfo();
  return true;
}

// The message makes the report load again, so it is posted only after an answer from the server
// has changed the points. Points that were added but not confirmed are dropped.
void TeensPlayerAttPop::close() { changed_ ? closeThen(kChanged) : Pop::close(); }

void TeensPlayerAttPop::updatePageInfo() {
  const PlayerInstanceVo& player = spread_.report().playerVo.playerInstance;
  const TeensPlayerAttInfoVo& now = spread_.report().curAttVo;
  card_->setConfigData(make<ConfigCardItem>(player));
  root_->get<TextView>("lab_name")->setText(player.getName());
  root_->get<TextView>("lab_grow")->setText(teens::gradeText(now.getGrow()));
  root_->get<TextView>("lab_limit")->setText(teens::gradeText(now.getMaxGrow()));
  for (size_t i = 0; i < now.values.size(); ++i)
    table_->get<TextView>(formatted("lab_num%d", i + 1))->setText(now.values[i]);
  table_->get<TextView>("lab_num9")->setText(now.getBase());
  showPoints();
}

void TeensPlayerAttPop::showPoints() {
  root_->get<TextView>("lab_qianli")->setText(spread_.left());
  for (size_t i = 0; i < targets_.size(); ++i) {
    TextView& label = *table_->get<TextView>(formatted("lab_num%d_1", i + 1));
    label.setText(spread_.value(i));
    // A reached target comes first, whether or not points were added. With a target of 70, 70 is
    // yellow, 65 with added points gets teens::kReached, and 65 without them stays white.
    label.setColor(spread_.value(i) >= targets_[i] ? colors::yellow
                   : spread_.added(i) > 0          ? teens::kReached
                                                   : colors::white);
  }
  TextView& rating = *table_->get<TextView>("lab_num9_1");
  rating.setText(spread_.rating());
  rating.setColor(spread_.rating() > spread_.report().curAttVo.getBase() ? colors::green : colors::white);
}

void TeensPlayerAttPop::addOneToLab(Widget* button) {
  const auto attribute = static_cast<size_t>(button->tag());
  const PointSpread::Result result = spread_.addTo(attribute);
  if (result == PointSpread::Added) return showPoints();
  // Ends the hold, or its next steps would bring up the message again.
  holds_[attribute]->stop();
  teens::tell(result == PointSpread::AtCap ? "pro_tip1" : "pro_tip2");
}

void TeensPlayerAttPop::confirmBtnCallback() {
  if (spread_.used() == 0) return close();
  request_.ask(this, &TeensPlayerAttPop::onAddProCb, &TeensModel::getAttrDistribute, spread_.code());
}

void TeensPlayerAttPop::resetBtnCallback() {
  // Equal numbers mean that no point is spent, so there is nothing to take back.
  if (spread_.report().getMaxFreedomAttr() == spread_.report().getFreedomAttr()) return teens::tell("pro_tip3");
  request_.ask(this, &TeensPlayerAttPop::onAddProCb, &TeensModel::getResetAttr);
}

void TeensPlayerAttPop::onAddProCb(TeensModel& model) {
  spread_ = PointSpread(model.reportVo);
  changed_ = true;
  teens::followedChanged();
  updatePageInfo();
}
