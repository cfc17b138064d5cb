/*
 * Declares the page for managing signed youth players. Its server actions come in pairs: a short
 * inline function sends the request through sendFor, and a callback ending in Cb handles the
 * response using requestedPlayer_.
 */
#pragma once
#include "Scenes/Staff/Teens/TeensHeads.h"
#include "Scenes/Staff/Teens/TeensPage.h"

class CardItem;
class Pop;

// The signed players of the academy, and all that can be done with the chosen one.
class TeensPlayManagerLayer : public TeensPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  using Self = TeensPlayManagerLayer;

  TeensPlayerVo* chosen() const { return heads_->chosen(); }
  // Sends a request about the chosen player, and keeps him in requestedPlayer_ for the response.
  template <class Operation, class... A>
  void sendFor(void (Self::*then)(TeensModel&), Operation operation, const A&... arguments) {
    // The chosen player's id goes first and the other arguments follow, so renaming sends the id
    // and then the name. If send returns false, requestedPlayer_ keeps its former value.
    if (chosen() && request_.send(this, then, operation, chosen()->id(), arguments...))
      requestedPlayer_ = Ref<TeensPlayerVo>(chosen());
  }

  void onGetMainInfoCb(TeensModel& model);
  void updateView();
  void updateCareerView(const TeensPlayerVo& youth);

  void lookBtnCallback();
  void inheritBtnCallback();
  void daoshiBtnCallback();
  void heyueBtnCallback();
  void updateTutorInfo(Object* record);
  void updateByRenewContract(Object* record);
  void updateByRescission(Object* players);

  void guanzhuBtnCallback();
  void guanzhuSure() { sendFor(&Self::onGuanzhuPlayerCb, &TeensModel::followPlayer); }
  void onGuanzhuPlayerCb(TeensModel& model);
  void promotionBtnCallback();
  void promotionRefresh() { sendFor(&Self::onTibaOneTeamCb, &TeensModel::promoteATeam); }
  void onTibaOneTeamCb(TeensModel& model);
  void comeBackBtnCallback();
  void comebackRefresh() { sendFor(&Self::onComeBackCb, &TeensModel::comeBackTeens); }
  void onComeBackCb(TeensModel& model);
  void gaiNameBtnCallback();
  void setPlayerName(const std::string& name);
  void onSetPlayerNameCb(TeensModel& model);

  // Set in init; chosen() dereferences it, so nothing may ask for the chosen player earlier.
  TeensHeads* heads_ = nullptr;
  CardItem* card_ = nullptr;
  ListView* career_ = nullptr;
  ControlButton *promote_ = nullptr, *comeBack_ = nullptr;
  Ref<TeensPlayerVo> requestedPlayer_;
  // Weak, because the pop can close on its own while a rename is pending.
  Weak<Pop> namePop_;
  // Noted when the main data arrives and tested in setPlayerName before a rename is sent.
  ServerStamp loadedState_;
};
