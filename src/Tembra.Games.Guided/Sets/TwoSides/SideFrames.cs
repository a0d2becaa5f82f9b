namespace Tembra.Games.Guided.Sets.TwoSides;

/// <summary>The things at a game's two sides, which change at challenges 2 and 3.</summary>
public static class SideFrames
{
    public static void Turn(int challenge, params SceneObject[] sides)
    {
        if (challenge is not (2 or 3))
            return;
        foreach (var side in sides)
            (side.InRound(challenge - 1)!.Active, side.InRound(challenge)!.Active) = (false, true);
    }

    /// <summary>Something on the ground that stays, and the three pictures that stand on it in turn.</summary>
    /// <param name="rise">How far above the ground they stand.</param>
    public static SceneObject Side(
        this Stage stage,
        Vector2 feet,
        (Sprite Picture, float Size) stand,
        float rise,
        params (Sprite Picture, float Size)[] frames
    )
    {
        var side = new SceneObject("Side", stage.Play) { Position = feet };
        stage.Standing(stand.Picture, feet, stand.Size, side, order: -14);
        foreach (var (index, frame) in frames.Index())
            stage
                .Prop(frame.Picture.WithPivot(0.5f, 0.03f), feet + Vector2.UnitY * rise, frame.Size, side, order: -13)
                .Animated(Motions.Sway)
                .ForRound(index + 1)
                .Active = index == 0;
        return side;
    }
}
