/*
 * Shows the emblems of the two sides, marks the one already chosen and counts down the sign-up. A
 * tap reaches onSide, which the layer connects, with the side as its argument. The page itself
 * changes nothing then: the marker moves when update() brings new data.
 */
#include "Scenes/Leagues/Peak/PeakSelectPage.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Util/Helpers/Util.h"

bool PeakSelectPage::init() {
  addCountdown("peak_time_bg1.png");
  addEmblem(PeakArenaVo::Attack, "peak_cq.png", at(-94, 228), -35);
  add(make<ImageView>("peck_cq_btn1.png"), at(-122, 240));
  add(make<ImageView>("peak_vs.png"), at(0, 23));
  addEmblem(PeakArenaVo::Defend, "peak_df.png", at(104, -154), 144);
  add(make<ImageView>("peck_df_btn1.png"), at(142, -165));
  marker_ = add(make<ImageView>("peak_select.png"));
  marker_->setName("chosen side");
  add(make<TextView>(texts::match("peak_select_tip1"), 22.0f), at(0, -345));
  doubleMask_ = add(make<ImageView>("match_time_mask.png"), at(0, -385));
  doubleText_ = add(make<TextView>("", 22.0f, Color{236, 172, 36}), at(0, -385));
  return true;
}

void PeakSelectPage::addEmblem(int side, const char* picture, Vec place, float degrees) {
  // The side serves as the tag, which emblemTapped() passes on, so both emblems can share one
  // handler.
  auto* emblem = add(make<ImageView>(picture), place, 0, side);
  emblem->setName(formatted("side %d", side));
  emblem->setRotation(degrees);
  emblem->onTap(this, &PeakSelectPage::emblemTapped);
}

void PeakSelectPage::emblemTapped(Widget* emblem) {
  if (Util::alphaTouchCheck(*emblem, emblem->touchNow(), as<ImageView>(emblem)->pictureName())) onSide(emblem->tag());
}

void PeakSelectPage::update(const PeakArenaVo& arena) {
  // Players without a side see this page after the sign-up too, and then a fixed text replaces the
  // countdown.
  if (arena.getOpenStatus() == PeakArenaVo::SignUp)
    countDown("peakstr4", arena.getRemaingTime());
  else
    countdown().setDes(texts::match("baoming_end"));
  marker_->setVisible(arena.getPeakId() > PeakArenaVo::NoSide);
  // Without a side this picks the defenders' position, but the marker is hidden then.
  marker_->setPosition(arena.getPeakId() == PeakArenaVo::Attack ? at(-112, 141) : at(126, -72));
  const bool doubled = arena.getPeakCount() == 2;
  doubleMask_->setVisible(doubled);
  doubleText_->setText(doubled ? texts::match("smack_double2") : "");
}
