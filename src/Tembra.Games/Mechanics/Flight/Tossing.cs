namespace Tembra.Games.Mechanics;

/// <summary>Throws the picture of an answer from its option to somewhere else on the stage.</summary>
public static class Tossing
{
    public const double Time = 0.8;

    private const float Height = 1.4f;

    /// <summary>
    /// Adds the throw to a section's steps, and returns the likeness that flies and stays where it lands.
    /// </summary>
    public static SceneObject Toss(
        this Stage stage,
        Steps when,
        StagedOption option,
        Vector2 to,
        float size,
        SceneObject? parent = null,
        int order = 30
    )
    {
        var likeness = stage.Prop(option.Choice.Picture, to, size, parent, order).Hidden();
        when.Signal(() => likeness.Position = option.Home, "take aim").Show(likeness).Move(likeness, to, Time, Height);
        return likeness;
    }
}
