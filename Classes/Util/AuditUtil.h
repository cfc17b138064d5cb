#pragma once
#include "Data/Record.h"

// Which pictures the game shows: neutral ones while a store reviews it, the real ones where they are installed.
class AuditUtil : public Object {
 public:
  static AuditUtil* getInstance();

  FIELD(int, AuditFlag)    // 1: under review
  FIELD(int, ResFlag)      // not 0: the real pictures are there and chosen
  FIELD(int, HwAuditFlag)  // review by one store channel
  FIELD(int, TbAuditFlag)  // and by another
};
