namespace Tembra.App.Services.Records;

public enum Zone
{
    TreeHouse = 1,
    Beach,
    Farm,
    City,
    MagicalForest,
    LunarWorkshop,
}

/// <summary>How far a child has come through the worlds.</summary>
public sealed class ChildWorldZones
{
    public int child_id;
    public int game_language;
    public double child_average_progress;
    public int last_played_world_zone;
    public int current_rocket_part_id;
    public List<ZoneProgressInfo> zone_progress_information = [];
}

public sealed class ZoneProgressInfo
{
    public int zone_id;
    public bool is_transition_anim_played;
    public bool is_zone_completed;
    public float progress_bar_value;
    public float progress_bar_percentage;
}

/// <summary>Asks for a child's progress through the worlds.</summary>
public sealed class ChildWorldZoneInfo(int child_user_id, int game_language)
{
    public int child_user_id = child_user_id;
    public int game_language = game_language;
}

/// <summary>Reports that a child has watched a zone's rocket part being delivered.</summary>
public sealed class TransitionInfo(
    int child_user_id,
    int game_language,
    int transition_id,
    int world_zone_id,
    int is_transition_anim_played
)
{
    public int child_user_id = child_user_id;
    public int game_language = game_language;
    public int transition_id = transition_id;
    public int world_zone_id = world_zone_id;
    public int is_transition_anim_played = is_transition_anim_played;
}
