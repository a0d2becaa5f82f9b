namespace Tembra.Games.Mechanics.Keepsakes;

/// <summary>
/// Things that spring from each right answer and stay, while the answer itself is left where it is. Those that look like
/// answers are kept apart from the play, unless the scene says that it <c>houses</c> them, as a basket or an album does.
/// </summary>
public static class Souvenirs
{
    private const double FlightTime = 0.8;
    private const float FlightHeight = 1.2f;

    /// <summary>With each right answer, that round's thing hops from the option to where the scene has put it.</summary>
    public static void Gathers(
        this Stage stage,
        Func<StagedRound, SceneObject> souvenir,
        AudioClip sound,
        bool houses = false
    )
    {
        foreach (var round in stage.Rounds)
        {
            var thing = stage.Kept(souvenir(round), round, houses);
            round
                .Correct.Before.Signal(() => thing.Position = round.Right.Object.Position, "take a souvenir")
                .Show(thing)
                .Sound(sound)
                .Move(thing, thing.Position, FlightTime, FlightHeight);
        }
    }

    /// <summary>With each right answer, that round's thing pops up where it stands.</summary>
    public static void Sprouts(
        this Stage stage,
        Func<StagedRound, SceneObject> souvenir,
        AudioClip sound,
        bool houses = false
    )
    {
        foreach (var round in stage.Rounds)
        {
            var thing = stage.Kept(souvenir(round), round, houses);
            round.Correct.Before.Show(thing).Play(thing, Motions.PopIn).Sound(sound);
        }
    }

    /// <summary>As <see cref="Sprouts"/>, but once the praise is over, and also for a round that was given up.</summary>
    public static SceneObject[] Earns(
        this Stage stage,
        Func<StagedRound, SceneObject> make,
        AudioClip sound,
        bool houses = false
    )
    {
        var prizes = stage.Each(round => stage.Kept(make(round), round, houses));
        foreach (var (round, prize) in stage.Rounds.Zip(prizes))
        {
            round.Correct.After.Show(prize).Play(prize, Motions.PopIn).Sound(sound).Wait(FlightTime);
            round.Prepare(() => Array.ForEach(prizes[..round.Index], earned => earned.Active = true));
        }
        return prizes;
    }

    private static SceneObject Kept(this Stage stage, SceneObject thing, StagedRound round, bool isHoused)
    {
        var isCarried = thing.Parent != stage.Play;
        if (
            !isHoused
            && !isCarried
            && thing.Get<SpriteRenderer>() is { Sprite: { } picture }
            && stage.IsLikeAnAnswer(picture)
        )
            stage.KeepsakeBoard.Keep(thing, round, stage.Rounds.Count);
        return thing.Hidden();
    }

    /// <summary>Where a round's souvenir lies in a row that is centred on x = 0.</summary>
    public static float InRow(this Stage stage, StagedRound round, float step) =>
        step * (round.Index - (stage.Rounds.Count - 1) / 2f);
}
