/*
 * Shows another club's squad, reached from several competitions. The type in viewed_ selects the
 * request, the key sent with it and the extras on the screen. load() sends the request, and
 * onHaomenViewCb() fills the header and then the squad from the response.
 */
#include "Scenes/Matches/Haomen/HaomenViewLayer.h"

#include <limits>

#include "Control/BackfroundController.h"
#include "Control/LayerController.h"

namespace {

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

void HaomenViewLayer::open(const ViewedClub& viewed) {
  LayerController::getInstance()->pushSubLayer(make<HaomenViewLayer>(viewed));
}

// The base class is built before viewed_ is set, so its settings have to come from the parameter.
HaomenViewLayer::HaomenViewLayer(const ViewedClub& viewed) : ClubSquadView(viewKindOf(viewed)), viewed_(viewed) {}

bool HaomenViewLayer::init() {
  ClubSquadView::init();
  if (viewed_.battleType == ViewedClub::kRival)
    addImageButton("btn_text_ckry.png", {this, &HaomenViewLayer::honourCallback})->setName("honours");
  return true;
}

void HaomenViewLayer::onEnter() {
  BackfroundController::getInstance()->setBackgroundImageWithName("bkg008.png");
  ClubSquadView::onEnter();
}

// Undoes the change of background made in onEnter(), which would otherwise stay behind the next
// screen.
void HaomenViewLayer::onExit() {
  constexpr int kMatchesGround = 3;
  BackfroundController::getInstance()->switchByTag(kMatchesGround);
  ClubSquadView::onExit();
}

void HaomenViewLayer::load() {
  using Model = MatchesNewHaomenModel;
  // The callback is the same for every request; only the operation and its key differ. A
  // kStadiumHolder, for example, is asked for by positionId, while friendUid plays no part in the
  // request. A new type needs a case here, as there is no default.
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
  // The honours come apart from the club's record, so they are added before the header goes to
  // setParam().
  header.friendVo.honorDic = model.honorListDic;
  setParam(header);
  show(model.shown());
}
