#pragma once
#include "Model/Countries/BestWorldCup/BestWorldCupRecords.h"
#include "Scenes/Countries/BestWorldCup/BestWorldCupLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/ui/layout.h"

// The part of the cup's screen below its header, which differs in each phase.
class BwcPhasePage : public Widget {
 public:
  virtual void show(const BWCMainInfoVo& info) = 0;  // called for each response

 protected:
  BwcPhasePage(BestWorldCupLayer& cup, const char* layout, float depth) : cup_(cup) {
    form_ = add(loadLayout(layout), cup.width() / 2, LayoutHelp::getInstance()->getMidLayoutTop() - depth);
    form_->setAnchor(0.5f, 1);
  }
  BestWorldCupLayer& cup() const { return cup_; }
  Widget& form() const { return *form_; }

 private:
  BestWorldCupLayer& cup_;
  Widget* form_;
};
