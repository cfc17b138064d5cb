/*
 * Shows the current phase of the guild battle and lets the player claim two awards. onInfoCb
 * stores the phase and both claim states, then picks a tab. Each change of tab goes through
 * setSelectedByTag, which also updates the award buttons. After a claim, onAwardCb changes the
 * stored state itself instead of loading the info again. The battle can be entered in any phase
 * but kNotOpenPhase; in that one, a tap only shows a tip and asks for the phase again, so that a
 * later tap may succeed.
 */
#include "Scenes/Clans/GuildBattle/SocietyGuildBattleLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Control/TickOnly.h"
#include "Scenes/Clans/GuildBattle/SocietyGuildBattleAwardMain.h"
#include "Scenes/Clans/GuildBattle/SocietyGuildBattleLabel.h"
#include "Scenes/Clans/GuildBattle/SocietyGuildBattleMainLayer.h"
#include "Scenes/Common/Boards/ClaimState.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "engine/scene/taps.h"

namespace {

constexpr int kNotOpenPhase = 0, kAwardsTab = 3;
constexpr ClaimNumbers kBattleClaims;

// There are five phases, and tabs for three.
int tabOfPhase(int phase) { return phase == kNotOpenPhase ? 1 : phase == 4 ? 2 : phase; }

}  // namespace

bool SocietyGuildBattleLayer::init() {
  addFrame();
  root_ = addCentred("guildBattleEntry.json");
  clubLabel_ = root_->get("holder")->add(make<SocietyGuildBattleLabel>(), 0, 21);
  addPhaseTabs();
  addAwardButton(all_, SocietyGuildBattleModel::kForAll, width() / 2 - 136);
  addAwardButton(join_, SocietyGuildBattleModel::kForJoining, width() / 2 + 136);
  add(GmControl::createTextButton("jinru", {this, &SocietyGuildBattleLayer::enterBtnCallback}), 320, barLine());
  add(GmControl::createImageButton("btn_text_jl.png", {this, &SocietyGuildBattleLayer::awardBtnCallback}), 560,
      barLine());
  return true;
}

void SocietyGuildBattleLayer::addPhaseTabs() {
  for (const float x : {115.0f, 320.0f, 525.0f}) {
    // Tags run from 1 to 3 from left to right, and also select the picture files, such as
    // "so_guild_btn1_1t.png" for the first tab.
    const int tag = static_cast<int>(tabs_.size()) + 1;
    const std::string plain = formatted("so_guild_btn%d_1t.png", tag), chosen = formatted("so_guild_btn%d_2t.png", tag);
    auto* tab = add(make<CheckBox>(), Vec{x, height() / 2 + 55}, 0, tag);
    tab->load(plain, plain, chosen, chosen, chosen);
    tab->setName(formatted("phase %d", tag));
    tab->onChange(this, &SocietyGuildBattleLayer::selectedStateEvent);
    tabs_.push_back(tab);
  }
}

void SocietyGuildBattleLayer::addAwardButton(AwardButton& award, int type, float x) {
  const std::string picture = award.picture;
  // The type becomes the button's tag, which requestAward sends to the server.
  award.button = add(GmControl::createButton(picture + "_1t.png", picture + "_2t.png", picture + "_3t.png",
                                             {this, &SocietyGuildBattleLayer::requestAward}),
                     Vec{x, height() / 2 - 287}, 0, type);
  award.button->setName(picture);
  award.button->setVisible(false);
}

void SocietyGuildBattleLayer::onInfoCb(SocietyGuildBattleModel& model) {
  // The old phase is needed below to see whether this answer changed it.
  const int before = std::exchange(phase_, model.getType());
  all_.status = model.getAllStatus();
  join_.status = model.getJoinStatus();
  // A tab chosen by the player survives a reload as long as the phase stays the same; 0 means that
  // none is selected yet. Phase 0 leads to tab 1, phase 4 to tab 2, and phases 1 to 3 to the tab
  // of the same number.
  setSelectedByTag(selectedTab_ == 0 || phase_ != before ? tabOfPhase(phase_) : selectedTab_);
  clubLabel_->setClub(model.getClubIcon());
  // The row begins at the label's position, so half its width to the left centres it: a width of
  // 300 gives x -150. This must follow setClub, which computes the width.
  clubLabel_->setPosition(-clubLabel_->rowWidth() / 2, clubLabel_->position().y);
  // The text appears from the second win on; otherwise it is cleared.
  root_->get<PictureTextView>("titles")->setText(model.getWinNum() > 1 ? texts::society("lianguan", model.getWinNum())
                                                                       : "");
}

void SocietyGuildBattleLayer::setSelectedByTag(int tag) {
  selectedTab_ = tag;
  tickOnly(tabs_, tag);
  root_->get<ImageView>("phaseText")->load(formatted("so_guild_text%d.png", tag));
  updateAwardButtons();
}

void SocietyGuildBattleLayer::updateAwardButtons() {
  for (const AwardButton* award : {&all_, &join_}) {
    const ClaimState state = kBattleClaims.stateOf(award->status);
    award->button->setVisible(selectedTab_ == kAwardsTab);
    // Both a locked and a taken award disable the button, so the picture has to tell them apart:
    // "_4t" for taken, "_3t" for locked.
    award->button->setPicture(formatted(state == ClaimState::Taken ? "%s_4t.png" : "%s_3t.png", award->picture),
                              ControlState::Disabled);
    award->button->setEnabled(state != ClaimState::Locked && state != ClaimState::Taken);
  }
}

void SocietyGuildBattleLayer::requestAward(Control* button) {
  // The type is stored only if the request was accepted, so a refused tap can't change which award
  // onAwardCb marks as taken.
  if (model_.ask(this, &SocietyGuildBattleLayer::onAwardCb, &SocietyGuildBattleModel::getAward, button->tag()))
    awardType_ = button->tag();
}

void SocietyGuildBattleLayer::onAwardCb(SocietyGuildBattleModel& model) {
  gainGoods(model.awardDic);
  PropertyPop::show(model.awardDic);
  // Without this the button would stay enabled until the next info arrives.
  awardOf(awardType_).status = kBattleClaims.taken;
  updateAwardButtons();
}

void SocietyGuildBattleLayer::enterBtnCallback() {
  if (phase_ != kNotOpenPhase) return LayerController::getInstance()->pushSubLayer(make<SocietyGuildBattleMainLayer>());
  CommonTip::show(texts::society("matchnoopen"));
  // Updates the phase in the background, since the battle may have opened meanwhile.
  const taps::CausedByTap byItself(false);
  // This guard and the one before it last until the end of the function, so the request has to be
  // made inside it.
  const SilentRequests silent(true);
  opening_.ask(this, &SocietyGuildBattleLayer::onPhaseCb, &SocietyGuildBattleModel::info);
}

void SocietyGuildBattleLayer::awardBtnCallback() {
  LayerController::getInstance()->pushSubLayer(make<SocietyGuildBattleAwardMain>());
}
