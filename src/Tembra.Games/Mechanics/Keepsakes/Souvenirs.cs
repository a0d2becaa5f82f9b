namespace Tembra.Games.Mechanics;

/// <summary>Things that spring from each answer and stay, while the answer itself is left where it is.</summary>
public static class Souvenirs
{
    private const double FlightTime = 0.8;
    private const float FlightHeight = 1.2f;

    /// <summary>With each answer, that round's thing hops from the option to where the scene has put it.</summary>
    /// <param name="from">Where it comes from instead.</param>
    public static SceneObject[] Gathers(
        this Stage stage,
        Func<StagedRound, SceneObject> make,
        AudioClip sound,
        Func<StagedRound, SceneObject>? from = null
    )
    {
        var prizes = stage.Each(make);
        foreach (var (round, prize) in stage.Rounds.Zip(prizes))
            round
                .Solved.Story.Signal(
                    () => prize.Position = (from?.Invoke(round) ?? round.Right.Object).Position,
                    "take a souvenir"
                )
                .Show(prize.Hidden())
                .Sound(sound)
                .Move(prize, prize.Position, FlightTime, FlightHeight);
        return prizes;
    }

    /// <summary>
    /// Once each answer has been explained, that round's thing comes to where it stands. A child who was right does not
    /// wait for it.
    /// </summary>
    public static SceneObject[] Earns(this Stage stage, Func<StagedRound, SceneObject> make, AudioClip sound)
    {
        var prizes = stage.Each(round => make(round).Hidden());
        foreach (var (round, prize) in stage.Rounds.Zip(prizes))
            round
                .Solved.After.Enters(prize)
                .Signal(() => stage.Rig.Sfx.PlayOneShot(sound), sound.Name)
                .Expect(FlightTime);
        return prizes;
    }

    /// <summary>Where a round's souvenir lies in a row that is centred on x = 0.</summary>
    public static float InRow(this Stage stage, StagedRound round, float step) =>
        step * (round.Index - (stage.Rounds.Count - 1) / 2f);

    /// <summary>Where it lies in a row that grows from x = 0 to both sides.</summary>
    public static float FromMiddle(this StagedRound round, float step) =>
        step * (round.Index % 2 == 0 ? round.Index / 2 : -(round.Index + 1) / 2);
}
