/*
 * Shows the office building with a door for each room and opens the pages behind them. onEnter()
 * sends two requests. One brings the open positions, which enterCb() keeps in openDic_ for the
 * lock plates and the taps on doors. The other brings the club's clerks, which go to
 * user().managerDic, where the pages for departments and clerks read them. The department's number
 * ties this together: it is the tag of the door and part of the key in openDic_.
 */
#include "Scenes/Staff/Office/StadiumManagerLayer.h"

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Staff/Office/Clerks.h"
#include "Scenes/Staff/Office/ManagerDepartmentLayer.h"
#include "Scenes/Staff/Office/ManagerRecruitLayer.h"
#include "Scenes/Staff/Office/ManagerTeamLayer.h"
#include "Scenes/Staff/Talk/StadiumNewManagerOffice.h"
#include "Util/Team/UserData.h"

namespace {

// The tag of the one door that doesn't lead to a department. Departments count from 1.
constexpr int kManagersRoom = 0;

// "picture" is a pattern that takes 1 or 2 for the button's two images. "lockX" is measured on the
// door, not on the building.
struct OfficeRoom {
  int department;
  const char* picture;
  Vec place;
  float lockX;
};
// Listed from the top of the building down, so department 3 comes before 2. A room has to be found
// by its number, not by its index here.
constexpr OfficeRoom kOfficeRooms[] = {{kManagersRoom, "mana_dpment_jls_%dt.png", {63, 868}, 99},
                                       {1, "mana_dpment_jsb_%dt.png", {-60, 702}, -141},
                                       {3, "mana_dpment_syb_%dt.png", {58, 534}, 99},
                                       {2, "mana_dpment_qts_%dt.png", {-60, 362}, -141},
                                       {4, "mana_dpment_yls_%dt.png", {58, 189}, 99}};

// Created when the program starts. It ties the name to a function that makes the layer and ignores
// its argument.
const Door officeDoor{"StadiumManagerLayer", [](int) { return make<StadiumManagerLayer>(); }};

}  // namespace

bool StadiumManagerLayer::init() {
  building_ = add(make<ImageView>("manager_bkg1.jpg"), 320, staffAreaBottom() - 78);
  building_->setAnchor(0.5f, 0);
  for (const OfficeRoom& room : kOfficeRooms) {
    const std::string normal = formatted(room.picture, 1);
    auto* door =
        building_->add(make<Button>(normal, formatted(room.picture, 2), normal), room.place, 0, room.department);
    door->setName(room.department == kManagersRoom ? "manager's room" : formatted("department %d", room.department));
    door->onTap(this, &StadiumManagerLayer::departmentBtnTouchCb);
    auto* plate = door->add(make<ImageView>("mana_lock_bkg.png"), room.lockX, 35);
    plate->setName("lockBkg");
    // Hidden until a reply tells which departments are closed. The manager's room has a plate too,
    // but updateDepartment() starts at 1 and leaves it hidden.
    plate->setVisible(false);
  }
  addBarButton(*this, GmControl::createTextButton("jltd", {this, &StadiumManagerLayer::managerTeamBtnCb}), 320);
  addBarButton(*this, GmControl::createImageButton("btn_text_lt.png", {this, &StadiumManagerLayer::hunterBtnCb}), 560)
      ->setName("recruit");
  addBackBar(*this, 1);
  return true;
}

void StadiumManagerLayer::onEnter() {
  StaffPage::onEnter();
  // Each request has a Pending of its own, so both can be under way together, and neither callback
  // relies on the other.
  openInfo_.ask(this, &StadiumManagerLayer::enterCb, &ManagerModel::getBuildingOpenInfo);
  clerkList_.ask(this, &StadiumManagerLayer::clerkListCb, &ManagerModel::getClerkList);
}

void StadiumManagerLayer::enterCb(ManagerModel& model) {
  openDic_ = model.openPositionDic;
  updateDepartment();
}

void StadiumManagerLayer::clerkListCb(ManagerModel& model) {
  // If the reply has no list, the clerks known so far are kept.
  if (model.getClerksListed()) user().managerDic = model.managerListDic;
}

const ManagerBuildingOpenVo* StadiumManagerLayer::directorOf(int department) const {
  return openDic_.at(ManagerBuildingOpenVo::key(department, kClerkDirector));
}

void StadiumManagerLayer::updateDepartment() {
  for (int department = 1; department <= kOfficeDepartments; ++department) {
    Widget* plate = building_->get(department)->get("lockBkg");
    // This runs again after each reply, so the old text and lock have to go before new ones are
    // added.
    plate->removeAll();
    const ManagerBuildingOpenVo* director = directorOf(department);
    if (!director) continue;
    plate->setVisible(!director->isOpen());
    if (director->isOpen()) continue;
    auto* reason = plate->add(make<TextView>(director->getDesc(), 20.0f), -94, 0);
    reason->setAnchor(0, 0.5f);
    // The text starts at -94, so the lock follows 3 points after its end. A text 100 wide ends at
    // 6, and the lock starts at 9.
    plate->add(make<ImageView>("mana_lock_img.png"), reason->width() - 91, 0)->setAnchor(0, 0.5f);
  }
}

void StadiumManagerLayer::departmentBtnTouchCb(Widget* door) {
  LayerController& layers = *LayerController::getInstance();
  const int department = door->tag();
  // Checked first, because this room needs no entry in openDic_ and can be entered before the
  // reply.
  if (department == kManagersRoom) return layers.pushSubLayer(make<StadiumNewManagerOffice>());
  if (openDic_.empty()) return void(CommonTip::show("get data error,please exit current layer"));
  const ManagerBuildingOpenVo* director = directorOf(department);
  // A tap on a closed department does nothing.
  if (director && director->isOpen()) layers.pushSubLayer(make<ManagerDepartmentLayer>(openDic_, department));
}

void StadiumManagerLayer::managerTeamBtnCb() { LayerController::getInstance()->pushSubLayer(make<ManagerTeamLayer>()); }

void StadiumManagerLayer::hunterBtnCb() { LayerController::getInstance()->pushSubLayer(make<ManagerRecruitLayer>()); }
