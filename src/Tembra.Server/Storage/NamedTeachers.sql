-- The teachers whom the settings have named so far, by the address that stood there. Their own may have changed since.
CREATE TABLE IF NOT EXISTS named_teachers (email TEXT PRIMARY KEY COLLATE NOCASE);
