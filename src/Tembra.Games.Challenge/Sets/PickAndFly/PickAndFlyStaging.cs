namespace Tembra.Games.Challenge.Sets.PickAndFly;

public static class PickAndFlyStaging
{
    private const float FlightSpeed = 7;

    /// <summary>Lets an option fly to a place, where its picture is then shown.</summary>
    public static void FliesTo(this Stage stage, StagedRound round, StagedOption option, Vector2 place, float size)
    {
        if (option.Object.Get<TransformAnimation>() is null)
            option.Object.Add(new TransformAnimation { speed = FlightSpeed });
        var picture = stage.Prop(option.Choice.Picture, place, size, round.Group, order: 3).Hidden();
        option.Record.targetObjData = [new() { targetObject = picture, isCorrectTarget = true }];
    }

    /// <summary>
    /// The sections of a challenge in which any option can turn out wrong: for a mistake, and for the answer.
    /// </summary>
    public static double[] JumpTimings(this StagedRound round) =>
        [round.Correction(Line.Empty).Start, round.Correct.Start];

    /// <summary>
    /// Replaces a round's turns by taps on those options. The mistake can be made once the first is picked.
    /// </summary>
    public static void IsPlayedBy(this StagedRound round, IEnumerable<StagedOption> picks, StagedOption mistake)
    {
        // Those that a pick rules out need not be in view while the picks are explained.
        round.Options.ForEach(option => option.Look = null);
        round.Turns.Clear();
        round.Turns.AddRange(
            picks.Select((pick, turn) => new Turn(Move.Tap(pick.Object), turn == 1 ? Move.Tap(mistake.Object) : null))
        );
    }
}
