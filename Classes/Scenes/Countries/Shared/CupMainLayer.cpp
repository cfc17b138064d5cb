/*
 * Drives a cup's main screen, from entering it to buying more matches. onEnter() asks for the
 * data, and the subclass calls showMain() when it arrives, which builds the widgets the first time
 * and then fills them from main(). A purchase runs from the plus button through the checks and a
 * question to requestBuyMatchCount(), and bought() writes the result back.
 */
#include "Scenes/Countries/Shared/CupMainLayer.h"

#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"

bool CupMainLayer::init() {
  add(make<Sprite>(kind_.background), size().middle(), -1);
  addBackBar(*this, 1);
  return true;
}

void CupMainLayer::onEnter() {
  SubLayer::onEnter();
  requestEnter();
}

void CupMainLayer::initMainLayer() {
  constexpr int kOverBar = 5;
  form_ = addLayout(kind_.layout, {width() / 2, LayoutHelp::getInstance()->getMidLayoutTop()}, {0.5f, 1});
  form_->get<ImageView>("img_time")->load("cr_time_bg.png");
  addBarStrip(*this, -1);
  count_ = addFromLeft(*this, make<TextView>("", 20.0f, kCupCountColor), {10, barLineY()});
  count_->setName("matches left");
  more_ = addFromLeft(*this, make<Button>("ladder_add_btn.png"), {0, barLineY()});
  more_->setName("buy match");
  more_->onTap(this, &CupMainLayer::addMatchCountClick);
  // Both buttons share one position, and showMain() makes just one of them visible.
  select_ =
      add(GmControl::createTextButton("xuanze", {this, &CupMainLayer::selectBtnCb}), Vec{320, barButtonY()}, kOverBar);
  match_ =
      add(GmControl::createTextButton("cansai", {this, &CupMainLayer::matchBtnCb}), Vec{320, barButtonY()}, kOverBar);
  add(GmControl::createImageButton("btn_text_jl.png", {this, &CupMainLayer::awardBtnback}), Vec{560, barButtonY()},
      kOverBar);
  fillForm(*form_);
}

void CupMainLayer::showMain(bool chosen) {
  // The widgets exist only from the first call on, so later entries reuse them and fillForm() runs
  // once.
  if (!form_) initMainLayer();
  select_->setVisible(!chosen);
  match_->setVisible(chosen);
  showChoice(!chosen);

  auto *caption = form_->get<TextView>("lab_timeDes"), *time = form_->get<TextView>("lab_time");
  time->setText(main().getActivityTime());
  // Centres caption and time as one line, which needs the new time text set first. With a screen
  // width of 640, a caption of 100 and a time of 200, the caption starts at 170.
  caption->setX((width() - caption->width() - time->width()) / 2);
  putBehind(*time, *caption);
  updateCountLab();
}

void CupMainLayer::updateCountLab() {
  count_->setText(kind_.matchesLeft.text(main().getMatchCount()));
  more_->setVisible(main().getMatchCount() < 1);
  // The width of the count changes with its text, so the button is placed anew after each update.
  putBehind(*more_, *count_, 5);
}

bool CupMainLayer::isOver() const {
  // Statuses equal to kind_.over or higher count as over, and the tip is shown as part of the
  // check.
  if (main().getMatchStatus() < kind_.over) return false;
  CommonTip::show(kind_.isOver.text());
  return true;
}

void CupMainLayer::addMatchCountClick() {
  if (isOver()) return;
  // The limit is checked before the diamonds, so a club with 5 of 5 purchases gets the tip about
  // the limit and is not asked to pay.
  if (main().getBuyCount() >= main().getMaxBuyCount())
    CommonTip::show(kind_.allBought.text(main().getMaxBuyCount()));
  else if (affordsDiamonds(main().getBuyDiamond(), OutOfMoneyPop::Elsewhere))
    CsCommonPop::show("", kind_.price.text(main().getBuyDiamond()), {this, &CupMainLayer::requestBuyMatchCount});
}

// updateCountLab() reads through main(), so the record passed in must be the one that main()
// returns, or the label keeps the old count.
void CupMainLayer::bought(const CupModel& model, CupMainVo& main) {
  main.setMatchCount(model.getMatchCount());
  main.setBuyCount(model.getBuyCount());
  main.setBuyDiamond(model.getBuyDiamond());
  updateCountLab();
}
