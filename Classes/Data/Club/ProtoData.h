#pragma once
#include "Data/Table.h"

// The user agreement.
class ProtoData : public Reader<ProtoData> {
 public:
  void getProtoInfo(Dictionary<Box<std::string>>& paragraphs);  // only those in force
};
