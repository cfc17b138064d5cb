#include "Scenes/Grounds/Business/BusinessViewLayer.h"

#include "Control/LayerController.h"

bool BusinessViewLayer::init() {
  ClubSquadView::init();
  addTextButton("kaishitiaozhan", {this, &BusinessViewLayer::tiaozhanBtnCallback});
  return true;
}

void BusinessViewLayer::load() {
  request_.ask(this, &BusinessViewLayer::viewCb, &BusinessExtendModel::viewLineup, area_, cell_);
}

void BusinessViewLayer::viewCb(BusinessExtendModel& model) {
  setParam(ConfigFriendData(model.opponent));
  show(model.lineup);
}

// The map below sends the request. This screen closes, so that the map can handle the response.
void BusinessViewLayer::tiaozhanBtnCallback() {
  challenge_();
  LayerController::getInstance()->popSubLayer();
}
