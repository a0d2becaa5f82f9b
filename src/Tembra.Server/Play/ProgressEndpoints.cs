/*
 * Answers posts about a child's welcome, worlds, activities and drawings. Map ties each path to a
 * handler, which first settles which child is meant through the roster, then reads or writes the
 * database or the journey. Most requests name the child in the body, while a drawing carries the
 * id in its file name. Nothing is kept here between calls.
 */
using System.Text.RegularExpressions;
using Tembra.Server.Catalogue;
using Tembra.Server.Classes;
using Tembra.Server.Storage;
using Tembra.Server.Web;

namespace Tembra.Server.Play;

/// <summary>What a child does around the games: the welcome, the worlds, activities and drawings.</summary>
internal sealed partial class ProgressEndpoints(Database db, Roster roster, Curriculum curriculum, Journey journey)
    : IEndpoints
{
    private const string Saved = "Saved";

    public void Map(Api api)
    {
        api.Post("child/welcomegamestatus", WelcomeStatus);
        api.Post("child/getworldzonedetails", call => journey.Progress(ChildOf(call), call.Body.Int("game_language")));
        api.Post("child/savetransitioninfo", Arrive);
        api.Post("child/norewardsavailblelog", LogNoReward);
        api.Post("child/savegamedrawing", SaveDrawing);
        api.Post("session/saveactivitylogs", LogActivity);
    }

    /// <summary>A drawing says whose it is only in its name.</summary>
    [GeneratedRegex(@"^DrawingImage([0-9]{1,9})_")]
    private static partial Regex DrawingName { get; }

    /// <summary>
    /// Passes the caller along with the id from the body, so that the roster decides on the pair
    /// and not on the id alone.
    /// </summary>
    private int ChildOf(Call call) => roster.OwnChild(call.Caller, call.Body.Int("child_user_id"));

    /// <summary>
    /// No request reports the tree house's introduction; a child who has played on from it has seen it.
    /// </summary>
    private object WelcomeStatus(Call call)
    {
        // With no sessions, the welcome shows if the curriculum has one, and the introduction
        // counts as unseen. A single welcome session turns off the first and leaves the second
        // false; any other type makes the second true.
        var played = db.Query($"SELECT DISTINCT session_type FROM sessions WHERE child_id = {ChildOf(call)}")
            .ConvertAll(session => (SessionType)session.Int("session_type"));
        return new
        {
            showWelcomeGame = curriculum[GameKind.Welcome].Any() && !played.Contains(SessionType.Welcome),
            hasSeenIntroAnimation = played.Exists(type => type != SessionType.Welcome),
        };
    }

    private object Arrive(Call call)
    {
        // Zones count from 1 here, up to the number of worlds.
        var zone = call.Body.Int("world_zone_id", 1, Journey.Worlds.Length);
        journey.Arrive(ChildOf(call), zone);
        return zone;
    }

    private string LogNoReward(Call call)
    {
        db.Execute(
            $"INSERT INTO no_reward_events (child_id, event_date) VALUES ({ChildOf(call)}, {call.Body.Moment("event_date")})"
        );
        return Saved;
    }

    private string LogActivity(Call call)
    {
        var (body, child) = (call.Body, ChildOf(call));
        db.Execute(
            $"""
            INSERT INTO activities (child_id, user_id, activity_type, access_type, game_id, duration, json)
            VALUES ({child}, {call.Caller.Id}, {body.Int("activity_type")}, {body.Text("access_type")},
                    {body.Int("game_id")}, {body.Int("duration")}, {body.Json})
            """
        );
        // The body's zone is raised by one, so 0 becomes 1, the lowest that Arrive accepts.
        journey.PlayIn(child, body.Int("tmb_last_played_world_zone") + 1);
        return Saved;
    }

    private string SaveDrawing(Call call)
    {
        var drawing = call.File("gameImage");
        if (drawing.PictureType != "png" || DrawingName.Match(drawing.Name) is not { Success: true } name)
            throw Refusal.Invalid("The file is not a drawing.");

        // The pattern allows at most nine digits, so the number fits an int: "DrawingImage42_a"
        // gives child 42.
        var child = roster.OwnChild(call.Caller, int.Parse(name.Groups[1].Value));
        // A row that breaks a uniqueness rule is skipped, and the name is returned all the same.
        db.Execute(
            $"INSERT OR IGNORE INTO drawings (name, child_id, bytes) VALUES ({drawing.Name}, {child}, {drawing.Bytes})"
        );
        return drawing.Name;
    }
}
