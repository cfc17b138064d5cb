#pragma once
#include <string>

// The folders of this build, without a slash at the end.
namespace places {
std::string sources();
std::string build();
std::string data();  // settings and downloads of this user
}  // namespace places
