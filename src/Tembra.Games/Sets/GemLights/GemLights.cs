namespace Tembra.Games.Sets.GemLights;

/// <summary>Letter gems that show a fairy the way home.</summary>
public static class GemLights
{
    /// <summary>For the gems to come to the front, once the fairy is home.</summary>
    private const double ComingTime = 0.8;

    /// <summary>Every letter that is found goes on shining beneath the leg that the fairy flies.</summary>
    /// <param name="first">Where the first one stands.</param>
    public static void LightsTheWay(this Stage stage, Vector2 first, float step) =>
        stage.Earns(round => Lamp(stage, round, first + step * round.Index * Vector2.UnitX), Sounds.Sparkle);

    private static SceneObject Lamp(Stage stage, StagedRound round, Vector2 feet)
    {
        var gem = stage.Standing(round.Answer, feet, size: 0.7f, order: -5);
        stage.Prop(Lights.Halo(60), feet + 0.35f * Vector2.UnitY, parent: gem, order: -6);
        stage
            .Ending.Before.Scale(gem, 1.9f, ComingTime)
            .Move(gem, new Vector2(stage.InRow(round, 1.9f), -3.4f), ComingTime);
        return gem;
    }
}
