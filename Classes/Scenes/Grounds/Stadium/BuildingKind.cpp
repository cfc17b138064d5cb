/*
 * Holds one table row per building, so that callers can treat the buildings alike through kindOf()
 * instead of branching on the type. A row joins constants, such as pictures and positions, with
 * function pointers that read the building's own data. The templates bring differently typed data
 * rows to the common BuildingLevel, while the stadium has a function of its own. Data is read when
 * a pointer is called, not when the table is built.
 */
#include "Scenes/Grounds/Stadium/BuildingKind.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Data/Coaches/CoachHallData.h"
#include "Data/Grounds/AdvertiseData.h"
#include "Data/Grounds/BallfanStoreData.h"
#include "Data/Grounds/InfirmaryData.h"
#include "Data/Grounds/ManagerBuildingData.h"
#include "Data/Grounds/StadiumData.h"
#include "Util/Team/UserData.h"

namespace {

// Default for rows without a demand for fans. The overloads below match their row types exactly
// and win over this conversion to the base class. A new row type that needs fans has to get its
// own overload, or it reports 0 without an error.
int fansOf(const BaseObject&) { return 0; }
int fansOf(const AdCenterVo& row) { return row.getCondition(); }
int fansOf(const BallfanStoreVo& row) { return row.getRequireFans(); }

// Data and Row are both deduced from the member pointer, so
// &InfirmaryData::getInfirmaryDataByLevel alone chooses the singleton and the row type. It fits
// tables whose lookup takes just a level and whose rows have the getters used below.
template <class Data, class Row>
BuildingLevel levelFrom(void (Data::*read)(int, Row&), int level) {
  Row row;
  (Data::getInstance()->*read)(level, row);
  // The values go in by position: icon, coins, fans, minutes, diamonds per minute, text. The first
  // five are all int, so two swapped ones would still compile. A level time of 90 means 90
  // minutes, which seconds() turns into 5400.
  return {row.getIcon(), row.getCoin(), fansOf(row), row.getLevelTime(), row.getDiamond(), row.getDesc()};
}

template <class Data, class Row>
std::vector<std::string> descriptionsFrom(void (Data::*read)(Dictionary<Row>&)) {
  Dictionary<Row> rows;
  (Data::getInstance()->*read)(rows);
  std::vector<std::string> descriptions;
  // The key is dropped, so a text is known only by its place in the dictionary's order.
  for (auto [key, row] : rows) descriptions.push_back(row.getDesc());
  return descriptions;
}

// The stadium's rows depend on the club as well as the level, and their getters for coins and
// diamonds have other names, so levelFrom() does not fit. The club is read at each call.
BuildingLevel stadiumLevel(int level) {
  StadiumVo row;
  StadiumData::getInstance()->getStadiumInfoById(user().teamInfo.getClub(), level, row);
  // The fixed 0 is the fans field.
  return {row.getIcon(), row.getLevelCoin(), 0, row.getLevelTime(), row.getCompleteDiamond(), row.getDesc()};
}

// The three upgrading positions stay 0, since the stadium cannot be entered and uses the pair in
// firstBuild, the last one here.
constexpr PanelPlaces kStadiumPanel{0, 0, {-50, 50}, {-50, 50}, {}, {-50, 50}};
// For the infirmary and the office. The groups are shifted to the right: the three upgrading
// buttons are centred on 15.
constexpr PanelPlaces kRightPanel{-10, 25, {-25, 65}, {-25, 65}, {-65, 15, 95}, {-15, 65}};
// For the coach hall, the advertising centre and the fan shop. The upgrading buttons stand 80
// apart around 0.
constexpr PanelPlaces kMiddlePanel{-20, 0, {-50, 40}, {-50, 50}, {-80, 0, 80}, {-40, 40}};

// The order has to follow the Building enum, because kindOf() uses the position. Designated
// initialisers must keep the order of the struct's fields, and a field left out takes its default:
// the stadium's allLevels stays null, so check it before a call, and a look without builtPlot
// reuses plot. gateLevel refers to the stadium except for the fan shop, which needs advertising
// level 2, and that in turn needs stadium level 3. The infirmary and the office stop at levels 12
// and 9 even if their data goes further.
constexpr BuildingKind kBuildingKinds[] = {
    {.type = Building::Stadium,
     .name = "stadium",
     .teamLevel = &TeamInfoVo::mStadiumLevel,
     .topLevel = [] { return std::max(StadiumData::getInstance()->getStadiumMaxLevel(), 20); },
     .level = stadiumLevel,
     .upgradingStatus = 2,
     .look = {.place = {35, 33},
              .panel = {35, -32},
              .plot = "sd_field1_0.png",
              .builtPlot = "sd_field1_1.png",
              .empty = "sd_build.png",
              .levelPicture = "%d.png",
              .offer = "sd_build_create.png",
              .locked = "sd_open0.png",
              .title = "sd_title3.png",
              .scaffoldScale = 1,
              .emptyBoardAt = {-12, 100},
              .upgradingBoardAt = {-50, 170},
              .builtBoardAt = {-50, 170},
              .bar = {-60, 0},
              .buttons = &kStadiumPanel},
     .pop = {.table = texts::stadium,
             .desc = "kongdi",
             .plotScale = 0.3f,
             .levelScale = 0.5f,
             .picture = {148, 330},
             .descY = 200}},

    {.type = Building::CoachHall,
     .name = "coach hall",
     .teamLevel = &TeamInfoVo::mCoachHallLevel,
     .topLevel = [] { return std::max(CoachHallData::getInstance()->getCoachHallMaxLevel(), 12); },
     .level = [](int level) { return levelFrom(&CoachHallData::getCoachHallDataByLevel, level); },
     .allLevels = [] { return descriptionsFrom(&CoachHallData::getAllCoachHallData); },
     .gateLevel = 2,
     .door = "StadiumCoachLayer",
     .look = {.place = {-187, -151},
              .panel = {-187, -179},
              .z = 5,
              .plot = "sd_field2_0.png",
              .empty = "coachlevel0.png",
              .levelPicture = "coachlevel%d.png",
              .offer = "sd_build_create2.png",
              .locked = "sd_open2.png",
              .title = "sd_title1.png",
              .emptyBoardAt = {-12, 43},
              .upgradingBoardAt = {-12, 90},
              .builtBoardAt = {-12, 90},
              .bar = {-42, 100},
              .buttons = &kMiddlePanel},
     .pop = {.table = texts::stadium, .title = "coachtitle", .desc = "coachdesc", .note = "coachtext"}},

    {.type = Building::Infirmary,
     .name = "infirmary",
     .teamLevel = &TeamInfoVo::mInfirmaryLevel,
     .topLevel = [] { return std::min(InfirmaryData::getInstance()->getInfirmaryMaxLevel(), 12); },
     .level = [](int level) { return levelFrom(&InfirmaryData::getInfirmaryDataByLevel, level); },
     .allLevels = [] { return descriptionsFrom(&InfirmaryData::getAllInfirmaryData); },
     .gateLevel = 1,
     .door = "InfirmaryLayer",
     .timeLimit = 2,
     .look = {.place = {-5, -249},
              .panel = {-37, -268},
              .z = 6,
              .plot = "sd_2.png",
              .empty = "infirmarylevel0.png",
              .levelPicture = "infirmarylevel%d.png",
              .offer = "sd_build_create3.png",
              .locked = "sd_open1.png",
              .title = "sd_ifm_title.png",
              .emptyBoardAt = {0, 50},
              .upgradingBoardAt = {0, 90},
              .builtBoardAt = {0, 90},
              .bar = {-45, 90},
              .buttons = &kRightPanel},
     .pop = {.table = texts::infirmary,
             .title = "infirmarytitle",
             .desc = "infirmarydesc",
             .note = "infirmarytext",
             .plotScale = 0.5f,
             .picture = {146, 320},
             .descY = 200,
             .scrolls = true}},

    {.type = Building::Advertising,
     .name = "advertising centre",
     .teamLevel = &TeamInfoVo::mAdvertiseLevel,
     .topLevel = [] { return 5; },
     .level = [](int level) { return levelFrom(&AdvertiseData::getAdvertiseDataByLevel, level); },
     .allLevels = [] { return descriptionsFrom(&AdvertiseData::getAllAdvertiseData); },
     .gateLevel = 3,
     .door = "AdvertiseCenterLayer",
     .timeLimit = 5,
     .look = {.place = {-145, -425},
              .panel = {-150, -435},
              .z = 7,
              .plot = "sd_5.png",
              .empty = "coachlevel0.png",
              .levelPicture = "advertiseLevel%d.png",
              .offer = "sd_build_create4.png",
              .locked = "sd_open3.png",
              .title = "sd_title4.png",
              .emptyBoardAt = {0, 53},
              .upgradingBoardAt = {-12, 80},
              .builtBoardAt = {-20, 80},
              .bar = {-37, 75},
              .buttons = &kMiddlePanel},
     .pop = {.table = texts::advertise,
             .costTable = texts::advertise,
             .title = "advertiseCenter",
             .desc = "advertisedesc",
             .note = "advertisetext",
             .needsFans = true}},

    {.type = Building::FanShop,
     .name = "fan shop",
     .teamLevel = &TeamInfoVo::mBallfanLevel,
     .topLevel = [] { return 9; },
     .level = [](int level) { return levelFrom(&BallfanStoreData::getBallfanStoreDataByLevel, level); },
     .allLevels = [] { return descriptionsFrom(&BallfanStoreData::getAllBallfanStoreData); },
     .gate = Building::Advertising,
     .gateLevel = 2,
     .door = "BallfanShop",
     .timeLimit = 4,
     .look = {.place = {40, -527},
              .panel = {45, -520},
              .z = 7,
              .plot = "ballfan0.png",
              .empty = "coachlevel0.png",
              .levelPicture = "ballfanLevel%d.png",
              .offer = "bf_build_create.png",
              .locked = "bf_openCondition.png",
              .title = "ballfanTitle.png",
              .rotation = -49,
              .emptyBoardAt = {0, 53},
              .upgradingBoardAt = {-12, 80},
              .builtBoardAt = {-20, 80},
              .bar = {-37, 75},
              .buttons = &kMiddlePanel},
     .pop = {.table = texts::ballfanStore,
             .costTable = texts::ballfanStore,
             .title = "ballfanStore",
             .desc = "ballfandesc",
             .note = "ballfantext",
             .rotation = -50,
             .needsFans = true}},

    {.type = Building::Office,
     .name = "office",
     .teamLevel = &TeamInfoVo::mManagerBuildingLevel,
     .topLevel = [] { return std::min(ManagerBuildingData::getInstance()->getManagerBuildingMaxLevel(), 9); },
     .level = [](int level) { return levelFrom(&ManagerBuildingData::getManagerBuildingDataByLevel, level); },
     .allLevels = [] { return descriptionsFrom(&ManagerBuildingData::getAllManagerBuildingData); },
     .gateLevel = 3,
     .asksOnSmallBoard = true,
     .door = "StadiumManagerLayer",
     .timeLimit = 1,
     .look = {.place = {74, 307},
              .panel = {48, 293},
              .z = 9,
              .plot = "sd_3.png",
              .empty = "infirmarylevel0.png",
              .levelPicture = "managerlevel%d.png",
              .offer = "sd_build_create5.png",
              .locked = "sd_open3.png",
              .title = "sd_mo_title.png",
              .builtBoard = "sd_board2.png",
              .emptyBoardAt = {0, 50},
              .upgradingBoardAt = {0, 90},
              .builtBoardAt = {0, 90},
              .bar = {-45, 90},
              .buttons = &kRightPanel},
     .pop = {.table = texts::manager,
             .title = "managertitle",
             .desc = "managerdesc",
             .note = "managertext",
             .plotScale = 0.5f,
             .picture = {146, 320},
             .descY = 200,
             .scrolls = true}}};

}  // namespace

// The enum starts at 1, so Stadium is row 0 and Office row 5. The number is not checked, so
// callers must pass one of the named values. The reference points into the constant table and
// stays valid for the whole run.
const BuildingKind& kindOf(Building building) { return kBuildingKinds[static_cast<int>(building) - 1]; }
