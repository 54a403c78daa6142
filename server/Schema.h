#pragma once

namespace server {

class Database;

// Brings the tables from the version that the file has to this server's; throws if the file is newer.
void upgrade(Database& database);

}  // namespace server
