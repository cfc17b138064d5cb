#pragma once
#include <string>

// Where this build lies. All end without a slash.
namespace places {
std::string sources();
std::string build();
std::string data();  // of this user: settings and downloads
}  // namespace places
