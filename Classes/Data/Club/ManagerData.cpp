/*
 * Reads the clerks and the figures for their posts and stars. The clerk table knows nothing of a
 * player's progress, so a clerk that is found gets one star here, the base from which AddValue
 * counts. Posts and the copies needed for stars come from two further tables.
 */
#include "Data/Club/ManagerData.h"

#include "Data/Unknown.h"

namespace {

constexpr FieldOf<ClerkInstanceVo> kClerk[] = {
    {"manager_id", &ClerkInstanceVo::mClerkId},
    FIELDS(ClerkInstanceVo, Name, Desc, Icon, Department, DepartmentName, Position, PositionName, Type, AddType,
           AddMinType, AddValue, AddGrow, AddName, AddDesc1, AddDesc2, MaxLevel, AddCondition, Coin, Diamond, Road)};
const Table<ClerkInstanceVo> managerTable{Db::Cache, "common_manager_info", kClerk};

// Serves as the key function for the dictionaries and sets the star on the way, so both functions
// that load several clerks get the same start as getClerkInfoById.
int withOneStar(ClerkInstanceVo& clerk) {
  clerk.setStar(1);
  return clerk.getClerkId();
}

}  // namespace

void ManagerData::getClerkInfoById(int clerkId, ClerkInstanceVo& clerk) {
  // With an unknown id the function ends after the warning, and the star is not set.
  if (!managerTable.one(clerk, "where manager_id = ?", clerkId)) return warnUnknown("clerk", clerkId);
  clerk.setStar(1);
}

void ManagerData::getClerkInfoByDepartment(int department, Dictionary<ClerkInstanceVo>& clerks) {
  managerTable.all(clerks, withOneStar, "where department = ?", department);
}

void ManagerData::getAllClerkInfo(Dictionary<ClerkInstanceVo>& clerks) { managerTable.all(clerks, withOneStar); }

std::string ManagerData::getManageAssistantTypeById(int clerkId) {
  return config::text(Db::Cache, "select assistant_type from common_manager_info where manager_id = ?", clerkId);
}

int ManagerData::getOpenLevelByPosAndDepartment(int level, int department) {
  // The query selects the level it was asked for, so the result works as a yes or no: asking for 5
  // gives 5 if the department has a post at that level.
  return config::integer(Db::Cache,
                         "select level from common_manager_building_position where level = ? and department = ?", level,
                         department);
}

int ManagerData::getNeedNumByLevel(int star) {
  // This table's level column counts stars, not office levels.
  return config::integer(Db::Cache, "select need_count from common_manager_level where level = ?", star);
}
