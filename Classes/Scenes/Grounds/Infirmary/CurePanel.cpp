/*
 * Lets the player put together medical packs for one patient and asks the owner to carry out the
 * cure. choose() starts a fresh plan and setHeld() brings the stock; both end in redraw(), which
 * writes plan and stock to the labels. The plus and minus buttons change the plan through
 * CurePlan, and the cure button checks it before it calls cure_. The owner then reads patient()
 * and hours(), since cure_ passes no arguments.
 */
#include "Scenes/Grounds/Infirmary/CurePanel.h"

#include "Base/Texts.h"
#include "Data/Names/Currency.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Grounds/Infirmary/InfirmaryBed.h"
#include "Scenes/Grounds/Infirmary/Injuries.h"

CurePanel::CurePanel(Widget& root, const Call<>& cure) : root_(root), cure_(cure) {
  const auto addCount = [&](const char* name, Currency icon, float x, float y) {
    auto* label = root.addNode(make<LabelCoin>("0", 20.0f, icon), x, y);
    label->setName(name);
    label->setColor(colors::white);
    return label;
  };
  heldOrdinary_ = addCount("held ordinary", Currency::Medicine, 220, 52);
  heldSenior_ = addCount("held senior", Currency::SeniorMedicine, 346, 52);
  chosenOrdinary_ = addCount("chosen ordinary", Currency::Medicine, 220, 104);
  chosenSenior_ = addCount("chosen senior", Currency::SeniorMedicine, 346, 104);
  card_ = root.addNode(make<CardSmallItem>(), 68, 126);
  card_->setName("patient");
  card_->setTouchEnabled(false);
  for (const char* name : {"btn_sub", "btn_add"}) root.get(name)->onTap(this, &CurePanel::selectHourBtnCallback);
  root.get("btn_zhiliao")->onTap(this, &CurePanel::zhilioaBtCallback);
  // Comes last, since it draws on the card and the labels created above.
  choose(nullptr);
}

void CurePanel::choose(const PlayerInstanceVo* patient) {
  patient_ = patient ? patient->getId() : 0;
  // Rounds up, so that a started hour counts in full: 3601 seconds give 2 hours. Packs chosen
  // earlier are dropped with the old plan.
  plan_ = {.woundHours = patient ? static_cast<int>((healingLeft(*patient) + 3599) / 3600) : 0};
  showPatient(*card_, patient);
  card_->setVisible(patient != nullptr);
  root_.get("btn_zhiliao")->setEnabled(patient != nullptr);
  redraw();
}

void CurePanel::setHeld(const MedicalPacks& held) {
  held_ = held;
  redraw();
}

void CurePanel::redraw() {
  root_.get<TextView>("lab_need_time")
      ->setText(plan_.woundHours > 0 ? texts::infirmary("infi_hour", plan_.woundHours) : "");
  root_.get<TextView>("lab_cur_time")->setText(texts::infirmary("infi_hour", plan_.hours()));
  heldOrdinary_->setText(std::to_string(held_.ordinary));
  heldSenior_->setText(std::to_string(held_.senior));
  const bool coloured = patient_ != 0 && (plan_.packs.ordinary > 0 || held_.senior > 0);
  const auto showChosen = [coloured](LabelCoin& label, int chosen, int held) {
    label.setText(std::to_string(chosen));
    label.setColor(!coloured ? colors::white : held < chosen ? colors::red : colors::green);
  };
  showChosen(*chosenOrdinary_, plan_.packs.ordinary, held_.ordinary);
  showChosen(*chosenSenior_, plan_.packs.senior, held_.senior);
}

void CurePanel::selectHourBtnCallback(Widget* button) {
  // With 20 hours to heal and 2 ordinary packs and 1 senior pack held, three taps on btn_add plan
  // 6, 12 and 20 hours. A fourth is refused, as no hour is left uncovered.
  const char* refusal = patient_ == 0                 ? "infi_select_player"
                        : button->name() == "btn_add" ? plan_.addPack(held_)
                                                      : plan_.removePack();
  if (refusal) CommonTip::show(texts::infirmary(refusal));
  redraw();
}

// Compares the plan with the stock again, because setHeld() may have lowered the stock since the
// packs were chosen.
void CurePanel::zhilioaBtCallback() {
  if (plan_.hours() < 1)
    CommonTip::show(texts::infirmary("infi_select_time"));
  else if (plan_.packs.ordinary > held_.ordinary || plan_.packs.senior > held_.senior)
    CommonTip::show(texts::infirmary("pkgnotenough"));
  else
    cure_();
}
