#pragma once

namespace sample {

// The accounts of the sample server, with the number of the server on which each has its club. All other servers have a
// newcomer's account.
enum class Account { ByServer = 0, Manager = 1, Veteran = 2, Newcomer = 14 };

}  // namespace sample
