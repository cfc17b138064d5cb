#pragma once
#include <algorithm>

struct MedicalPacks {
  int ordinary = 0, senior = 0;
};

// The packs to be spent on one injury. addPack() and removePack() return null, or the text key of the reason for a
// refusal.
struct CurePlan {
  static constexpr int kOrdinaryHours = 6, kSeniorHours = 8;
  static constexpr int kLastStretch = 10;  // the last hours of an injury, which only senior packs cure

  int woundHours = 0;
  MedicalPacks packs{};

  int hours() const {
    return std::max(0, std::min(kOrdinaryHours * packs.ordinary + kSeniorHours * packs.senior, woundHours));
  }

  const char* addPack(const MedicalPacks& held) {
    const int uncovered = woundHours - hours();
    if (uncovered <= 0) return "infi_add_time";
    if (uncovered > kLastStretch && packs.ordinary < held.ordinary)
      ++packs.ordinary;
    else if (packs.senior < held.senior)
      ++packs.senior;
    else
      return uncovered > kLastStretch ? "infi_not_enought_bag" : "infi_not_enought_red_bag";
    return nullptr;
  }

  const char* removePack() {
    if (hours() < 1) return "infi_sub_time";
    --(packs.senior > 0 ? packs.senior : packs.ordinary);
    return nullptr;
  }
};
