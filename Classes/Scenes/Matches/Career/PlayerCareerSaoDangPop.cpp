/*
 * Builds the dialog for sweeping a match, on a base that supplies the frame, the offer and the two
 * sweep buttons. addFrame() has to come before addOffer(), which places its parts on the content
 * node made there. A tap removes the dialog and then hands the number of sweeps to the given call.
 */
#include "Scenes/Matches/Career/PlayerCareerSaoDangPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Matches/Career/CareerMatchRow.h"

// With 12 attempts left the result is 10 if the boss status is 0, and 5 otherwise; 3 left give 3.
// None left give 5, so that the button still shows a number, and the tap leads to the reset offer.
int severalSweeps(const PlayerCareerMatchVo& match) {
  constexpr int kFew = 5, kMany = 10;
  const int left = attemptsLeft(match);
  if (left >= kMany && match.getBossStatus() == 0) return kMany;
  return left > 0 ? std::min(left, kFew) : kFew;
}

void CareerSweepPop::addFrame(std::string_view picture, const Tap& close) {
  setUp({.board = picture});
  content_ = board()->add(make<Node>(), board()->size().middle());
  addButton("signinclose.png", "signinclose.png", board()->width() - 20, board()->height() - 20, close)
      ->setName("close");
}

void CareerSweepPop::addOffer(float lineY, float buttonsY) {
  // Without a match there are no sweep buttons either; sweepSeveral() relies on this, as it reads
  // the match without a check.
  if (!sweep_.match) return;
  addText(content(), texts::popup("huoli"), {-80, lineY}, {.anchor = 1});
  auto* stamina = content_->add(make<BalanceLabel>("%d", 20.0f, Currency::Stamina), -80, lineY);
  stamina->setColor(colors::yellow);
  stamina->setName("stamina");
  const Label* caption = addText(content(), texts::popup("leftcount"), {30, lineY});
  addText(content(), std::to_string(attemptsLeft(*sweep_.match)), {30 + caption->width(), lineY},
          {.color = colors::yellow})
      ->setName("attempts left");
  addSweepButton("btn_blue", 1, {-90, buttonsY}, {this, &CareerSweepPop::sweepOnce});
  addSweepButton("btn_yellow", severalSweeps(*sweep_.match), {90, buttonsY}, {this, &CareerSweepPop::sweepSeveral});
}

void CareerSweepPop::addSweepButton(const char* picture, int count, Vec place, const Tap& tap) {
  // The buttons are not placed on content_, so a place counted from its middle is converted to one
  // on the board.
  place = place + content_->position();
  ControlButton* button =
      addButton(formatted("%s_1t.png", picture), formatted("%s_2t.png", picture), place.x, place.y, tap);
  button
      ->add(make<BitmapLabel>(texts::popup("saodangcount", count), "saodang.fnt"), button->size().middle() + Vec{3, 1})
      ->setAnchor(0.5f, 0.5f);
}

void CareerSweepPop::sweep(int count) {
  // Copied first, because remove() may destroy this pop and sweep_ with it before the call is
  // made.
  const CareerSweep wanted = sweep_;
  remove();
  wanted.start(count);
}

PlayerCareerSaoDangPop* PlayerCareerSaoDangPop::show(Node* screen, const CareerSweep& sweep) {
  return over(screen ? screen : stage::running(), make<PlayerCareerSaoDangPop>(sweep), kOverScreen);
}

bool PlayerCareerSaoDangPop::init() {
  addFrame("pop_bg1.png", {this, &Pop::close});
  content().add(make<Sprite>("img_title1.png"), 0, 80);
  addOffer(15, -60);
  return true;
}
