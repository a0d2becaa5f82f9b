-- The first version of the records. Data folders hold it, so it stays as it is: a change goes into a step of its own.

CREATE TABLE IF NOT EXISTS schools (
    id INTEGER PRIMARY KEY,
    organization_id INTEGER NOT NULL,
    name TEXT NOT NULL,
    image_id INTEGER NOT NULL
);

-- Adults and children alike. The columns are named as the application's user record names them.
CREATE TABLE IF NOT EXISTS users (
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
CREATE UNIQUE INDEX IF NOT EXISTS users_by_email ON users (email) WHERE email <> '';

CREATE TABLE IF NOT EXISTS classrooms (
    id INTEGER PRIMARY KEY,
    teacher_id INTEGER NOT NULL REFERENCES users,
    school_id INTEGER NOT NULL REFERENCES schools,
    name TEXT NOT NULL,
    image_id INTEGER NOT NULL,
    curriculum_id INTEGER NOT NULL,
    size INTEGER NOT NULL
);

CREATE TABLE IF NOT EXISTS guardians (
    parent_id INTEGER NOT NULL REFERENCES users,
    child_id INTEGER NOT NULL REFERENCES users,
    PRIMARY KEY (parent_id, child_id)
);

-- Whose children are whose: a teacher's pupils, a parent's own, and a child themselves.
CREATE VIEW IF NOT EXISTS reach (user_id, child_id) AS
    SELECT teacher_id, users.id FROM users JOIN classrooms ON classrooms.id = classroom_id
    UNION SELECT parent_id, child_id FROM guardians
    UNION SELECT id, id FROM users WHERE role = 'Child';

CREATE TABLE IF NOT EXISTS credentials (
    user_id INTEGER PRIMARY KEY REFERENCES users,
    password_hash TEXT NOT NULL,
    reset_hash TEXT,
    reset_expires INTEGER
);

CREATE TABLE IF NOT EXISTS tokens (hash TEXT PRIMARY KEY, user_id INTEGER NOT NULL REFERENCES users);

CREATE TABLE IF NOT EXISTS sign_on_codes (
    service TEXT NOT NULL,
    hash TEXT NOT NULL,
    user_id INTEGER NOT NULL REFERENCES users,
    PRIMARY KEY (service, hash)
);

CREATE TABLE IF NOT EXISTS eula_logs (
    id INTEGER PRIMARY KEY,
    user_id INTEGER NOT NULL REFERENCES users,
    eula_version TEXT NOT NULL,
    kelbo_asset_id TEXT NOT NULL,
    createdAt TEXT NOT NULL
);

-- Configurable messages, each as the JSON that the application reads.
CREATE TABLE IF NOT EXISTS messages (id INTEGER PRIMARY KEY, json TEXT NOT NULL CHECK (json_valid(json)));

-- One photo and one avatar picture for each user.
CREATE TABLE IF NOT EXISTS pictures (
    name TEXT PRIMARY KEY,
    user_id INTEGER NOT NULL REFERENCES users,
    kind TEXT NOT NULL,
    bytes BLOB NOT NULL,
    UNIQUE (user_id, kind)
);

CREATE TABLE IF NOT EXISTS drawings (name TEXT PRIMARY KEY, child_id INTEGER NOT NULL REFERENCES users, bytes BLOB NOT NULL);

CREATE TABLE IF NOT EXISTS tracks (
    class_id INTEGER PRIMARY KEY REFERENCES classrooms,
    start_date TEXT NOT NULL,
    end_date TEXT NOT NULL
);

-- Subdomain 0 stands for the whole domain.
CREATE TABLE IF NOT EXISTS track_topics (
    class_id INTEGER NOT NULL REFERENCES tracks ON DELETE CASCADE,
    domain_id INTEGER NOT NULL,
    subdomain_id INTEGER NOT NULL,
    PRIMARY KEY (class_id, domain_id, subdomain_id)
);

CREATE TABLE IF NOT EXISTS avatar_styles (
    id INTEGER PRIMARY KEY,
    child_id INTEGER NOT NULL REFERENCES users,
    category_id INTEGER NOT NULL,
    style_id INTEGER NOT NULL,
    colour_id INTEGER,
    worn INTEGER NOT NULL,
    UNIQUE (child_id, style_id)
);

-- A session that is sent again is known by its child, game and start.
CREATE TABLE IF NOT EXISTS sessions (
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

-- A child's way through the worlds: the last one reached (0 before the first), the games passed in it,
-- and the one last played in.
CREATE TABLE IF NOT EXISTS journeys (
    child_id INTEGER PRIMARY KEY REFERENCES users,
    reached INTEGER NOT NULL DEFAULT 0,
    passed INTEGER NOT NULL DEFAULT 0,
    last_played INTEGER NOT NULL DEFAULT 1
);

CREATE TABLE IF NOT EXISTS activities (
    id INTEGER PRIMARY KEY,
    child_id INTEGER NOT NULL REFERENCES users,
    user_id INTEGER NOT NULL REFERENCES users,
    activity_type INTEGER NOT NULL,
    access_type TEXT NOT NULL,
    game_id INTEGER NOT NULL,
    duration INTEGER NOT NULL,
    json TEXT NOT NULL
);

CREATE TABLE IF NOT EXISTS no_reward_events (child_id INTEGER NOT NULL REFERENCES users, event_date TEXT NOT NULL);

CREATE TABLE IF NOT EXISTS devices (
    device_uid TEXT NOT NULL,
    user_id INTEGER NOT NULL REFERENCES users,
    json TEXT NOT NULL,
    PRIMARY KEY (device_uid, user_id)
);

CREATE TABLE IF NOT EXISTS device_logs (
    device_uid TEXT NOT NULL,
    event_id INTEGER NOT NULL,
    date TEXT NOT NULL,
    time TEXT NOT NULL,
    type TEXT NOT NULL,
    event_desc TEXT NOT NULL,
    PRIMARY KEY (device_uid, event_id, date, time)
);
