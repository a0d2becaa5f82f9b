namespace Tembra.App.Services.Records;

/// <summary>The worlds that a child travels through, and the journeys between them.</summary>
public sealed class MasterMilestonesCollection
{
    public List<WorldZone> worldZones = [];
    public List<Transition> transitions = [];
}

public sealed class WorldZone
{
    public int id;
    public string world_zone = "";
    public string host_character = "";
    public string progress_tracker = "";
    public string progress_tracker_url = "";
}

public sealed class Transition
{
    public int id;
    public string transition_name = "";
}
