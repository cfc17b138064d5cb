/*
 * Adds two buttons to the shared finals page and registers the doors that open finals screens by
 * name. The schedule button first asks the model, and the pop opens from the response; the other
 * button shows its picture at once.
 */
#include "Scenes/Countries/CupFinals/StarsFinalLayer.h"

#include "Control/Doors.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Countries/CupFinals/CsFinalLayer.h"
#include "Scenes/Countries/CupFinals/StarsSchedulePop.h"

namespace {

// Neither page takes an argument, so both doors ignore the number they are given.
const Door euroFinalsDoor{"CsFinalLayer", [](int) { return make<CsFinalLayer>(); }};
const Door starsFinalsDoor{"StarsFinalLayer", [](int) { return make<StarsFinalLayer>(); }};

}  // namespace

bool StarsFinalLayer::init() {
  constexpr int kOverList = 2;
  if (!FinalsLayer::init()) return false;
  add(GmControl::createButton("st_btn3_1t.png", "st_btn3_2t.png", {this, &StarsFinalLayer::scheduleBtnCallback}),
      Vec{320, middleTop() - 98}, kOverList)
      ->setName("schedule");
  add(GmControl::createButton("gz000_1t.png", "gz000_2t.png", {this, &StarsFinalLayer::gzBtnCallback}),
      Vec{581, middleTop() - 37}, kOverList)
      ->setName("rules");
  return true;
}

void StarsFinalLayer::onScheduleInfoCb(StarsFinalModel& model) { StarsSchedulePop::show(*model.scheduleVo); }
void StarsFinalLayer::gzBtnCallback() { CsImagePop::show("st_img8.png"); }
