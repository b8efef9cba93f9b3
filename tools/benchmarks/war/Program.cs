using Server;

// A guild war far larger than any: 60 forts and 200 marching armies. The server should decide an hour of it in less than a second.

return ServerPart.Run() ? 0 : 1;
