#pragma once
#include "Scenes/Clans/Clan/ClanHeader.h"
#include "Scenes/Clans/Clan/ClanPage.h"

// A screen with the clan's header. It loads its data at each entry, and after the emblem has changed.
//   bool ClanSignLayer::init() {
//     setUp("zdqd", "clan_new_top_img1.png");
//     body_ = addLayout("ClanSign.json", {width() / 2, header().foot() - 5}, {0.5f, 1});
//   }
//   void ClanSignLayer::requestEnter() { request_.ask(this, &ClanSignLayer::enterCb, &ClanModel::clanSignInfo); }
//   void ClanSignLayer::enterCb(ClanModel& model) { header().show(model); }
class ClanScreen : public ClanPage {
 public:
  ClanScreen();
  void onEnter() override;
  // Called when the player is no longer in the clan. Closes all screens of the clan and those above them, and opens the
  // search for a clan.
  void leaveClan();

 protected:
  // Without a banner the header shows the notice.
  void setUp(std::string_view titleKey, std::string_view banner = "");
  void addClanRuleButton() { addRightButton("btn_text_gz.png", {this, &ClanScreen::showClanRule}); }
  ClanHeader& header() const { return *header_; }
  virtual void requestEnter() = 0;

  Pending<ClanModel> request_;

 private:
  void refresh() { requestEnter(); }
  void showClanRule();

  const Weak<ClanScreen> beneath_;
  ClanHeader* header_ = nullptr;
  bool needRequest_ = true;
};
