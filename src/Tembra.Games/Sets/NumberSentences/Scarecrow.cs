namespace Tembra.Games.Sets.NumberSentences;

public static class Scarecrow
{
    private const float Size = 2.9f;

    /// <summary>From his feet up.</summary>
    private const float TopButton = 1.5f;
    private const float ButtonStep = 0.2f;
    private const double StepTime = 0.8;
    private static readonly Vector2 Stand = new(3, -3.2f);

    /// <summary>
    /// Puts up a scarecrow who gets a button on his coat with every sum, and comes forward at the end to show them all.
    /// Everything that is on the stage already is cleared away for that.
    /// </summary>
    public static void DressesScarecrow(this Stage stage, Vector2 at)
    {
        stage.KeepsWhatFollows();
        var scarecrow = stage.Prop(Creatures.Scarecrow, at, Size, order: -10).OnShadow(order: -11);
        var shadow = scarecrow.Require<GroundShadow>();
        shadow.Enabled = false;
        stage.Earns(
            round =>
                stage.Prop(
                    round.Lesson.Quantities[0].Thing,
                    at + Vector2.UnitY * (TopButton - ButtonStep * round.Index),
                    size: 0.24f,
                    scarecrow,
                    order: -9
                ),
            Sounds.Pop
        );
        stage
            .Ending.Before.Signal(() => shadow.Enabled = true, "step onto the ground")
            .Move(scarecrow, Stand, StepTime, hop: 0.5f)
            .Scale(scarecrow, 1.6f, StepTime);
    }
}
