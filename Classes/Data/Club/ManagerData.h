#pragma once
#include "Data/Table.h"

// A clerk of the office.
struct ClerkInstanceVo : BaseObject {
  FIELD(long long, Id)
  FIELD(int, ClerkId)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, Star)
  FIELD(int, Icon)
  FIELD(int, Department)
  FIELD(std::string, DepartmentName)
  FIELD(int, Position)  // post for which the clerk is suited
  FIELD(std::string, PositionName)
  FIELD(int, Type)
  FIELD(int, AddType)
  FIELD(int, AddMinType)  // 2: the bonus is in thousandths
  FIELD(int, AddValue)    // at one star
  FIELD(int, AddGrow)     // for each further star
  FIELD(std::string, AddName)
  FIELD(std::string, AddDesc1)
  FIELD(std::string, AddDesc2)
  FIELD(int, MaxLevel)  // the highest star
  FIELD(std::string, AddCondition)
  FIELD(int, Coin)
  FIELD(int, Diamond)
  FIELD(std::string, Road)
  FIELD(int, CurPosition)  // the post held now; 0: none
  FIELD(int, CurNum)       // copies held
  FIELD(int, Status)
};

class ManagerData : public Reader<ManagerData> {
 public:
  // These functions return clerks with one star.
  void getClerkInfoById(int clerkId, ClerkInstanceVo& clerk);
  void getClerkInfoByDepartment(int department, Dictionary<ClerkInstanceVo>& clerks);
  void getAllClerkInfo(Dictionary<ClerkInstanceVo>& clerks);
  std::string getManageAssistantTypeById(int clerkId);

  // Returns the level if it opens a post in the department, otherwise 0.
  int getOpenLevelByPosAndDepartment(int level, int department);
  int getNeedNumByLevel(int star);  // copies needed for a star; 0: no such star
};
