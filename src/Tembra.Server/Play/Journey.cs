using Tembra.Server.Storage;
using Tembra.Server.Web;

namespace Tembra.Server.Play;

/// <summary>
/// A child's way through the worlds. Passed games fill the bar of the last world reached. The first world is soon
/// complete, and each one after it takes longer, so that there is a world to reach until late on the path.
/// </summary>
internal sealed class Journey(Database db, int gamesInFirstZone)
{
    public static readonly (string Name, string Host)[] Worlds =
    [
        ("Tree House", ""),
        ("Beach", "Sovi"),
        ("Farm", "Borro"),
        ("City", "Tazlo"),
        ("Magical Forest", "Qaro"),
        ("Lunar Workshop", "Dr. Plimbo"),
    ];

    public void CountPassedGame(int childId)
    {
        Start(childId);
        db.Execute($"UPDATE journeys SET passed = passed + 1 WHERE child_id = {childId}");
    }

    /// <summary>
    /// Records an arrival; a new world opens only when the one before it is complete. Games that were passed since then
    /// count for the new one: while the connection was away, their results may have come before the arrival.
    /// </summary>
    public void Arrive(int childId, int zone)
    {
        var place = Start(childId);
        if (zone > place.Current && (zone > place.Current + 1 || place.Passed < GamesIn(place.Current)))
            throw Refusal.Invalid("This world is not open yet.");

        db.Execute(
            $"""
            UPDATE journeys SET reached = MAX(reached, {zone}), last_played = {zone}, passed = {(
                zone > place.Current ? place.Passed - GamesIn(place.Current) : place.Passed
            )}
            WHERE child_id = {childId}
            """
        );
    }

    /// <summary>Notes where the child is playing, unless they have not reached that world.</summary>
    public void PlayIn(int childId, int zone) =>
        db.Execute(
            $"UPDATE journeys SET last_played = {zone} WHERE child_id = {childId} AND {zone} BETWEEN 1 AND reached"
        );

    public object Progress(int childId, int language)
    {
        var place = Start(childId);
        var zones = (
            from zone in Enumerable.Range(1, Worlds.Length)
            let games = GamesIn(zone)
            let passed = zone < place.Current ? games
            : zone == place.Current ? Math.Min(place.Passed, games)
            : 0
            select new
            {
                zone_id = zone,
                is_transition_anim_played = zone <= place.Reached,
                is_zone_completed = passed == games,
                progress_bar_value = passed,
                progress_bar_percentage = 100.0 * passed / games,
            }
        ).ToList();

        return new
        {
            child_id = childId,
            game_language = language,
            child_average_progress = zones.Average(zone => zone.progress_bar_percentage),
            last_played_world_zone = place.LastPlayed - 1,
            current_rocket_part_id = place.Current,
            zone_progress_information = zones,
        };
    }

    private int GamesIn(int zone) => gamesInFirstZone * zone * zone;

    private Place Start(int childId)
    {
        db.Execute($"INSERT OR IGNORE INTO journeys (child_id) VALUES ({childId})");
        var row = db.First($"SELECT * FROM journeys WHERE child_id = {childId}")!;
        return new Place(row.Int("reached"), row.Int("passed"), row.Int("last_played"));
    }

    private sealed record Place(int Reached, int Passed, int LastPlayed)
    {
        /// <summary>Games count towards the tree house even before the arrival there has been reported.</summary>
        public int Current => Math.Max(Reached, 1);
    }
}
