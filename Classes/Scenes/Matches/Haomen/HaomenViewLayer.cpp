#include "Scenes/Matches/Haomen/HaomenViewLayer.h"

#include <limits>

#include "Base/Texts.h"
#include "Control/BackfroundController.h"
#include "Control/LayerController.h"
#include "Scenes/Clans/Contention/ContentionMatch.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ConfirmWithButtonPop.h"

namespace {

constexpr int kPaidChallengeQuestion = 16;  // its OK posts "StadiumContentionNotFree"

SquadViewKind viewKindOf(const ViewedClub& viewed) {
  const bool member = viewed.battleType == ViewedClub::kClanMember;
  return {.ratings = member ? SquadViewKind::Ratings::OnPitch : SquadViewKind::Ratings::None,
          .mostRating = std::numeric_limits<int>::max(),
          .coach = member ? SquadViewKind::Coach::None : SquadViewKind::Coach::Foreign,
          .stamina = false,
          .titleBar = true,
          .pitchDepth = 333,
          .plate = {.label = Vec{80, 34}}};
}

}  // namespace

Ref<HaomenViewLayer> HaomenViewLayer::open(const ViewedClub& viewed) {
  const auto view = make<HaomenViewLayer>(viewed);
  LayerController::getInstance()->pushSubLayer(view);
  return view;
}

HaomenViewLayer::HaomenViewLayer(const ViewedClub& viewed) : ClubSquadView(viewKindOf(viewed)), viewed_(viewed) {}

bool HaomenViewLayer::init() {
  ClubSquadView::init();
  if (viewed_.battleType == ViewedClub::kRival)
    addImageButton("btn_text_ckry.png", {this, &HaomenViewLayer::honourCallback})->setName("honours");
  challenge_ = addTextButton("tiaozhan", {this, &HaomenViewLayer::tiaozhanCallback});
  challenge_->setVisible(false);
  return true;
}

void HaomenViewLayer::setStaParam(bool challenge, int freeCount, int diamondCount) {
  challenge_->setVisible(challenge);
  freeCount_ = freeCount;
  diamondCount_ = diamondCount;
}

void HaomenViewLayer::onEnter() {
  BackfroundController::getInstance()->setBackgroundImageWithName("bkg008.png");
  ClubSquadView::onEnter();
  observe("StadiumContentionNotFree", &HaomenViewLayer::startChallenge);
}

void HaomenViewLayer::onExit() {
  constexpr int kMatchesGround = 3;
  BackfroundController::getInstance()->switchByTag(kMatchesGround);
  ClubSquadView::onExit();
}

void HaomenViewLayer::load() {
  using Model = MatchesNewHaomenModel;
  const auto ask = [this](auto operation, const auto&... arguments) {
    view_.ask(this, &HaomenViewLayer::onHaomenViewCb, operation, arguments...);
  };
  switch (viewed_.battleType) {
    case ViewedClub::kEliteOpponent:
      return ask(&Model::haomenChakan);
    case ViewedClub::kRival:
    case ViewedClub::kArenaRival:
      return ask(&Model::clubChakan, viewed_.friendUid);
    case ViewedClub::kStadiumHolder:
      return ask(&Model::soStadiumChakan, viewed_.positionId);
    case ViewedClub::kClanMember:
      return ask(&Model::clanChakan, viewed_.friendUid);
    case ViewedClub::kClanBusiness:
      return ask(&Model::clanTuiGuangChakan, viewed_.businesId);
  }
}

void HaomenViewLayer::onHaomenViewCb(MatchesNewHaomenModel& model) {
  ConfigFriendData header(model.club(viewed_.friendUid));
  header.friendVo.honorDic = model.honorListDic;
  setParam(header);
  show(model.shown());
}

void HaomenViewLayer::tiaozhanCallback() {
  if (freeCount_ >= 1)
    startChallenge();
  else if (diamondCount_ < 1)
    CommonTip::show(texts::society("zhenduojingong4"));
  else
    ConfirmWithButtonPop::show("", texts::society("zhenduojingong3"), kPaidChallengeQuestion, Align::Left);
}

void HaomenViewLayer::startChallenge() {
  startStadiumContentionMatch(this, viewed_.positionId, {this, &HaomenViewLayer::onTiaozhanCb});
}

void HaomenViewLayer::onTiaozhanCb() { LayerController::getInstance()->popSubLayer(); }
