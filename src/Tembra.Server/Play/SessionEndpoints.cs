using System.Text.Json;
using System.Text.Json.Nodes;
using Tembra.Server.Catalogue;
using Tembra.Server.Classes;
using Tembra.Server.Storage;
using Tembra.Server.Web;

namespace Tembra.Server.Play;

/// <summary>Takes in played games, and says what to play and to keep downloaded next.</summary>
internal sealed class SessionEndpoints(
    Database db,
    Roster roster,
    Curriculum curriculum,
    GameChooser chooser,
    Outlook outlook,
    Journey journey
) : IEndpoints
{
    /// <summary>Decides only for a session that carries no verdict of its own.</summary>
    private const int PassPercent = 60;
    private const int GamesPerReward = 3;

    public void Map(Api api)
    {
        api.Post("session/getnextgame", call => NextGames(ChildOf(call), LanguageOf(call)));
        api.Post("session/sessionsave", Save);
        api.Get("session/getnextavailalblegames", call => Games(outlook.Of(call.Caller.Id)));
        api.Get("session/getleastavailablegames", LeastNeeded);
    }

    private int ChildOf(Call call) => roster.OwnChild(call.Caller, call.Body.Int("child_user_id"));

    private static int LanguageOf(Call call) => call.Body.Int("game_language", Language.English, Language.Spanish);

    /// <summary>A session that has arrived before changes nothing, and is answered like a new one.</summary>
    private object Save(Call call)
    {
        var (body, child, language) = (call.Body, ChildOf(call), LanguageOf(call));
        var type = (SessionType)body.Int("game_session_type", (int)SessionType.Core, (int)SessionType.Alternate);
        var (percent, start) = (body.Int("percent", 0, 100), body.Moment("start_date"));
        var passed = Verdict(body.Text("raw_data")) ?? percent >= PassPercent;

        // Only the last arrival tells what is late. By the latest start of all, a clock that was once ahead would stop the
        // child's counter for good.
        var isLate = db.Exists(
            $"""
            SELECT 1 FROM sessions
            WHERE id = (SELECT MAX(id) FROM sessions WHERE child_id = {child}) AND start_date > {start}
            """
        );
        var added = db.Execute(
            $"""
            INSERT OR IGNORE INTO sessions (child_id, user_id, game_id, session_type, language, start_date, end_date,
                                            duration, percent, passed, raw_data)
            VALUES ({child}, {call.Caller.Id}, {body.Int("game_id", 1, int.MaxValue)}, {(int)type}, {language},
                    {start}, {body.Moment("end_date")}, {body.Int("duration")}, {percent},
                    {passed}, {PackedText.Of(body.Text("raw_data"))})
            """
        );

        if (added > 0)
        {
            var counter = body.Int("reward_counter", 0, GamesPerReward);
            if (!isLate)
                db.Execute($"UPDATE users SET reward_counter = {counter} WHERE id = {child}");
            if (passed && type != SessionType.Welcome)
                journey.CountPassedGame(child);
        }

        return NextGames(child, language);
    }

    private static bool? Verdict(string rawData)
    {
        try
        {
            return (JsonNode.Parse(rawData)?["progressData"]?["gameStatus"]?.ToString()) switch
            {
                "Passed" => true,
                "Failed" => false,
                _ => null,
            };
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException)
        {
            return null;
        }
    }

    private object NextGames(int child, int language) =>
        Games(
            chooser.Next(child, language).Select(step => (step, language)),
            db.Number($"SELECT reward_counter FROM users WHERE id = {child}")
        );

    /// <summary>
    /// Every game that none of the caller's children plays next, the farthest along the curriculum first.
    /// </summary>
    private object LeastNeeded(Call call)
    {
        var needed = outlook.Of(call.Caller.Id).Select(next => next.Step.Game).ToHashSet();
        var all = curriculum.Entry.Concat(curriculum.Sequence).Concat(curriculum.Guided).Distinct();
        return Games(all.Where(step => !needed.Contains(step.Game)).Reverse().Select(step => (step, Language.English)));
    }

    private static object Games(IEnumerable<(Step Step, int Language)> games, int reward_counter = 0) =>
        new
        {
            games = games.Select(next => new
            {
                game_type = (int)next.Step.Type,
                game_id = next.Step.Game.Id,
                game_lang = next.Language,
            }),
            reward_counter,
        };
}
