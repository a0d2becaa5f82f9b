using Tembra.Server.Catalogue;
using Tembra.Server.Classes;
using Tembra.Server.Storage;

namespace Tembra.Server.Play;

/// <summary>
/// Chooses a child's next games: the entry check-up, the core sequence and the exit check-up, then the sequence again.
/// An active learning track comes before all that, and a failed game is followed by its guided practice.
/// </summary>
internal sealed class GameChooser(Database db, Curriculum curriculum, LearningTracks tracks)
{
    /// <summary>One game for each door; none only while no game exists in the language.</summary>
    public List<Step> Next(int childId, int language)
    {
        var history = db.Query(
            $"SELECT game_id, session_type, passed FROM sessions WHERE child_id = {childId} AND language = {language} ORDER BY id"
        );
        var plays = history
            .CountBy(session => (session.Int("game_id"), (SessionType)session.Int("session_type")))
            .ToDictionary();
        int Plays(Step step) => plays.GetValueOrDefault((step.Game.Id, step.Type));

        var path = curriculum.Entry.Concat(curriculum.Sequence).Concat(curriculum.Exit);
        var steps = path.Where(step =>
                step.Game.Kind != GameKind.CheckUp || Plays(step) == 0 || !curriculum.Sequence.Any()
            )
            .OrderBy(Plays)
            .AsEnumerable();
        var practice = PracticeAfter(history.LastOrDefault());

        if (tracks.ActiveFor(childId) is { } onTrack)
        {
            practice = practice.Where(step => onTrack(step.Game));
            steps = TrackSteps(onTrack).OrderBy(Plays).Concat(steps);
        }

        var next = practice.Concat(steps).Where(step => step.Game.IsIn(language)).DistinctBy(step => step.Game.Id);
        return Curriculum.FillDoors(next.Take(Curriculum.Doors));
    }

    /// <summary>Guided games stand in on a track whose topics have no core game yet.</summary>
    private IEnumerable<Step> TrackSteps(Func<CurriculumGame, bool> onTrack) =>
        (curriculum.Sequence.Any(step => onTrack(step.Game)) ? curriculum.Sequence : curriculum.Guided).Where(step =>
            onTrack(step.Game)
        );

    private IEnumerable<Step> PracticeAfter(Row? session) =>
        session?.Flag("passed") == false
        && curriculum.Find(session.Int("game_id")) is { Kind: GameKind.Core or GameKind.CheckUp } failed
            ? curriculum.Guided.Where(step => step.Game.Number == failed.Number)
            : [];
}
