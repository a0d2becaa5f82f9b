-- A dump of records of the first version, with a school of one teacher and one child. It is never changed.
PRAGMA user_version = 1;
PRAGMA foreign_keys=OFF;
BEGIN TRANSACTION;
CREATE TABLE schools (
    id INTEGER PRIMARY KEY,
    organization_id INTEGER NOT NULL,
    name TEXT NOT NULL,
    image_id INTEGER NOT NULL
);
INSERT INTO schools VALUES(1,1,'Hillside Preschool',1);
CREATE TABLE users (
    id INTEGER PRIMARY KEY,
    role TEXT NOT NULL,
    first_name TEXT NOT NULL,
    last_name TEXT NOT NULL,
    email TEXT NOT NULL DEFAULT '' COLLATE NOCASE,
    organization_id INTEGER NOT NULL,
    school_id INTEGER NOT NULL REFERENCES schools,
    classroom_id INTEGER REFERENCES classrooms,
    is_active INTEGER NOT NULL DEFAULT 1,
    is_roster BOOLEAN NOT NULL DEFAULT 0,
    is_class_restricted BOOLEAN NOT NULL DEFAULT 0,
    is_log_enabled BOOLEAN NOT NULL DEFAULT 0,
    debug_log INTEGER NOT NULL DEFAULT 6,
    birth_date TEXT NOT NULL DEFAULT '',
    user_language INTEGER NOT NULL DEFAULT 1,
    grade INTEGER NOT NULL DEFAULT 0,
    gender INTEGER NOT NULL DEFAULT 3,
    ethnicity INTEGER NOT NULL DEFAULT 6,
    main_ethnicity INTEGER NOT NULL DEFAULT 3,
    IFSP_id INTEGER NOT NULL DEFAULT 1,
    picture_path TEXT NOT NULL DEFAULT '',
    avatar_icon TEXT NOT NULL DEFAULT '',
    reward_counter INTEGER NOT NULL DEFAULT 0,
    has_closed_captions BOOLEAN NOT NULL DEFAULT 0,
    font_size INTEGER NOT NULL DEFAULT 2
);
INSERT INTO users VALUES(1,'Teacher','Ana','Ruiz','ana.ruiz@hillside.example',1,1,NULL,1,0,0,0,6,'',1,0,3,6,3,1,'','',0,0,2);
INSERT INTO users VALUES(2,'Child','Leo','Lund','',1,1,1,1,0,0,0,6,'2022-05-01',1,0,3,6,3,1,'','',0,0,2);
CREATE TABLE classrooms (
    id INTEGER PRIMARY KEY,
    teacher_id INTEGER NOT NULL REFERENCES users,
    school_id INTEGER NOT NULL REFERENCES schools,
    name TEXT NOT NULL,
    image_id INTEGER NOT NULL,
    curriculum_id INTEGER NOT NULL,
    size INTEGER NOT NULL
);
INSERT INTO classrooms VALUES(1,1,1,'Owls',1,1,6);
CREATE TABLE guardians (
    parent_id INTEGER NOT NULL REFERENCES users,
    child_id INTEGER NOT NULL REFERENCES users,
    PRIMARY KEY (parent_id, child_id)
);
CREATE TABLE credentials (
    user_id INTEGER PRIMARY KEY REFERENCES users,
    password_hash TEXT NOT NULL,
    reset_hash TEXT,
    reset_expires INTEGER
);
INSERT INTO credentials VALUES(1,'AQAAAAIAAAABAAAAEAABAgMEBQYHCAkKCwwNDg/WTbPUYPlgOPeckZjc5tfIJ+1+AR6gZp9WIwErD7iJFg==',NULL,NULL);
CREATE TABLE tokens (hash TEXT PRIMARY KEY, user_id INTEGER NOT NULL REFERENCES users);
CREATE TABLE sign_on_codes (
    service TEXT NOT NULL,
    hash TEXT NOT NULL,
    user_id INTEGER NOT NULL REFERENCES users,
    PRIMARY KEY (service, hash)
);
CREATE TABLE eula_logs (
    id INTEGER PRIMARY KEY,
    user_id INTEGER NOT NULL REFERENCES users,
    eula_version TEXT NOT NULL,
    kelbo_asset_id TEXT NOT NULL,
    createdAt TEXT NOT NULL
);
INSERT INTO eula_logs VALUES(1,1,'1.0','','2026-12-28 21:00:00');
CREATE TABLE messages (id INTEGER PRIMARY KEY, json TEXT NOT NULL CHECK (json_valid(json)));
CREATE TABLE pictures (
    name TEXT PRIMARY KEY,
    user_id INTEGER NOT NULL REFERENCES users,
    kind TEXT NOT NULL,
    bytes BLOB NOT NULL,
    UNIQUE (user_id, kind)
);
CREATE TABLE drawings (name TEXT PRIMARY KEY, child_id INTEGER NOT NULL REFERENCES users, bytes BLOB NOT NULL);
CREATE TABLE tracks (
    class_id INTEGER PRIMARY KEY REFERENCES classrooms,
    start_date TEXT NOT NULL,
    end_date TEXT NOT NULL
);
CREATE TABLE track_topics (
    class_id INTEGER NOT NULL REFERENCES tracks ON DELETE CASCADE,
    domain_id INTEGER NOT NULL,
    subdomain_id INTEGER NOT NULL,
    PRIMARY KEY (class_id, domain_id, subdomain_id)
);
CREATE TABLE avatar_styles (
    id INTEGER PRIMARY KEY,
    child_id INTEGER NOT NULL REFERENCES users,
    category_id INTEGER NOT NULL,
    style_id INTEGER NOT NULL,
    colour_id INTEGER,
    worn INTEGER NOT NULL,
    UNIQUE (child_id, style_id)
);
CREATE TABLE sessions (
    id INTEGER PRIMARY KEY,
    child_id INTEGER NOT NULL REFERENCES users,
    user_id INTEGER NOT NULL REFERENCES users,
    game_id INTEGER NOT NULL,
    session_type INTEGER NOT NULL,
    language INTEGER NOT NULL,
    start_date TEXT NOT NULL,
    end_date TEXT NOT NULL,
    duration INTEGER NOT NULL,
    percent INTEGER NOT NULL,
    passed BOOLEAN NOT NULL,
    raw_data TEXT NOT NULL,
    UNIQUE (child_id, game_id, start_date)
);
INSERT INTO sessions VALUES(1,2,1,1,0,1,'2026-12-28 21:05:00','2026-12-28 21:06:00',60,100,1,'{}');
CREATE TABLE journeys (
    child_id INTEGER PRIMARY KEY REFERENCES users,
    reached INTEGER NOT NULL DEFAULT 0,
    passed INTEGER NOT NULL DEFAULT 0,
    last_played INTEGER NOT NULL DEFAULT 1
);
CREATE TABLE activities (
    id INTEGER PRIMARY KEY,
    child_id INTEGER NOT NULL REFERENCES users,
    user_id INTEGER NOT NULL REFERENCES users,
    activity_type INTEGER NOT NULL,
    access_type TEXT NOT NULL,
    game_id INTEGER NOT NULL,
    duration INTEGER NOT NULL,
    json TEXT NOT NULL
);
CREATE TABLE no_reward_events (child_id INTEGER NOT NULL REFERENCES users, event_date TEXT NOT NULL);
CREATE TABLE devices (
    device_uid TEXT NOT NULL,
    user_id INTEGER NOT NULL REFERENCES users,
    json TEXT NOT NULL,
    PRIMARY KEY (device_uid, user_id)
);
CREATE TABLE device_logs (
    device_uid TEXT NOT NULL,
    event_id INTEGER NOT NULL,
    date TEXT NOT NULL,
    time TEXT NOT NULL,
    type TEXT NOT NULL,
    event_desc TEXT NOT NULL,
    PRIMARY KEY (device_uid, event_id, date, time)
);
CREATE UNIQUE INDEX users_by_email ON users (email) WHERE email <> '';
CREATE VIEW reach (user_id, child_id) AS
    SELECT teacher_id, users.id FROM users JOIN classrooms ON classrooms.id = classroom_id
    UNION SELECT parent_id, child_id FROM guardians
    UNION SELECT id, id FROM users WHERE role = 'Child';
COMMIT;
