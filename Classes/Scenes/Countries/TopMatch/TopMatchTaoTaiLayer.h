/*
 * Declares a page that asks for one section, keeps the answer, and lets the bracket, the details
 * and the picker draw from it.
 */
#pragma once
#include "Scenes/Countries/TopMatch/TopMatchPage.h"

class GroupPicker;
class TopMatchBracket;
class TopMatchDetails;

// The knock-out. The page shows one section of eight clubs at a time.
class TopMatchTaoTaiLayer : public TopMatchPage {
 public:
  TopMatchTaoTaiLayer();
  ~TopMatchTaoTaiLayer() override;
  bool init() override;

 private:
  bool request(int group) override;
  void enterCb(WorldCupTopMatchModel& model);
  void feed() override;
  void matchTapped(const Ref<TopMatchMatchVo>& match);
  void showMatch(const Ref<TopMatchMatchVo>& match);
  void xiaozuClick();
  void juesaiBtnCb();

  // The last accepted answer. feed() reads it again whenever the picker needs its entries.
  TopMatchTaoTaiVo taoTaiVo_;
  GroupPicker* picker_ = nullptr;
  // Null until init() has built the form.
  Ref<TopMatchBracket> bracket_;
  Ref<TopMatchDetails> details_;
};
