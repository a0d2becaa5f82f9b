namespace Tembra.Games.Sets.GemLights;

/// <summary>Letter gems that show a fairy the way home.</summary>
public static class GemLights
{
    /// <summary>For the gems to come to the front, once the fairy is home.</summary>
    private const double ComingTime = 0.8;

    /// <summary>About the size of a gem there.</summary>
    private const float Gem = 0.8f;

    /// <summary>Every letter that is found goes on shining beneath the leg that the fairy flies.</summary>
    /// <param name="first">Where the first one stands.</param>
    /// <param name="setting">Where a letter belongs, though it is brought to the way, or to one of those who follow.</param>
    public static void LightsTheWay(
        this Stage stage,
        Vector2 first,
        float step,
        SceneObject setting,
        params SceneObject[] takers
    )
    {
        stage.Sprouts(round => Lamp(stage, round, first + step * round.Index * Vector2.UnitX), Sounds.Sparkle);
        var length = step * (stage.Rounds.Count - 1);
        var way = Bounds.Around(first + new Vector2(length, Gem) / 2, new Vector2(length + 2 * Gem, Gem));
        foreach (var option in stage.Rounds.SelectMany(round => round.Options))
            if (option.Object.Get<GemOption>() is { } gem)
                (gem.Setting, gem.Takers, gem.Way) = (setting, takers, way);
    }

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
