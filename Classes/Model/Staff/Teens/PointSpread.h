#pragma once
#include "Model/Staff/Teens/TeensRecords.h"

// Distributes free points over a youth player's attributes. Nothing is sent to the server here.
class PointSpread {
 public:
  enum Result { Added, NoPoints, AtCap };

  explicit PointSpread(const TeensPlayerReportVo& report) : report_(report) {}
  Result addTo(size_t attribute);

  const TeensPlayerReportVo& report() const { return report_; }
  int added(size_t attribute) const { return added_[attribute]; }
  int value(size_t attribute) const { return report_.curAttVo.values[attribute] + added_[attribute]; }
  int used() const;
  int left() const { return report_.getFreedomAttr() - used(); }
  int rating() const;
  std::string code() const;  // "kind-points#kind-points", the form that the server expects

 private:
  TeensPlayerReportVo report_;
  TeensPlayerAttInfoVo::Eight added_{};
};
