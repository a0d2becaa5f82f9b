namespace Tembra.Games.Mechanics;

/// <summary>Things that spring from each right answer and stay, while the answer itself is left where it is.</summary>
public static class Souvenirs
{
    private const double FlightTime = 0.8;
    private const float FlightHeight = 1.2f;

    /// <summary>
    /// With each right answer, that round's thing hops from the option to where the scene has put it.
    /// </summary>
    /// <param name="from">Where it comes from instead.</param>
    public static void Gathers(
        this Stage stage,
        Func<StagedRound, SceneObject> souvenir,
        AudioClip sound,
        SceneObject? from = null
    )
    {
        foreach (var round in stage.Rounds)
            round.Correct.Before.Takes(souvenir(round), () => from ?? round.Right.Object, sound);
    }

    /// <summary>
    /// As <see cref="Gathers"/>, but once the answer has been explained, and also for a round that was given up.
    /// </summary>
    /// <param name="from">Where they come from instead.</param>
    public static SceneObject[] Harvests(
        this Stage stage,
        Func<StagedRound, SceneObject> make,
        AudioClip sound,
        Func<StagedRound, SceneObject>? from = null
    )
    {
        var prizes = stage.Each(make);
        foreach (var (round, prize) in stage.Rounds.Zip(prizes))
            round.Solved.After.Takes(prize, () => from?.Invoke(round) ?? round.Right.Object, sound).Wait(FlightTime);
        return prizes;
    }

    /// <summary>With each right answer, that round's thing comes to where it stands.</summary>
    public static void Sprouts(this Stage stage, Func<StagedRound, SceneObject> souvenir, AudioClip sound)
    {
        foreach (var round in stage.Rounds)
        {
            var thing = souvenir(round).Hidden();
            round.Correct.Before.Enters(thing).Sound(sound);
        }
    }

    /// <summary>
    /// As <see cref="Sprouts"/>, but once the answer has been explained, and also for a round that was given up.
    /// </summary>
    public static SceneObject[] Earns(this Stage stage, Func<StagedRound, SceneObject> make, AudioClip sound)
    {
        var prizes = stage.Each(round => make(round).Hidden());
        foreach (var (round, prize) in stage.Rounds.Zip(prizes))
            round.Solved.After.Enters(prize).Sound(sound).Wait(FlightTime);
        return prizes;
    }

    /// <summary>Where a round's souvenir lies in a row that is centred on x = 0.</summary>
    public static float InRow(this Stage stage, StagedRound round, float step) =>
        step * (round.Index - (stage.Rounds.Count - 1) / 2f);

    /// <summary>Where it lies in a row that grows from x = 0 to both sides.</summary>
    public static float FromMiddle(this StagedRound round, float step) =>
        step * (round.Index % 2 == 0 ? round.Index / 2 : -(round.Index + 1) / 2);

    private static Steps Takes(this Steps steps, SceneObject thing, Func<SceneObject> from, AudioClip sound) =>
        steps
            .Signal(() => thing.Position = from().Position, "take a souvenir")
            .Show(thing.Hidden())
            .Sound(sound)
            .Move(thing, thing.Position, FlightTime, FlightHeight);
}
