namespace Tembra.Playtesting.Players;

/// <summary>
/// What shows the same picture as the thing that is due, and lies beside it, is taken for it. So a press there must
/// reach that thing, or another that answers as it does.
/// </summary>
internal static class TwinCheck
{
    private const float SameSize = 0.2f;

    /// <param name="round">All that is to be done, in whatever order.</param>
    public static string? Fault(Turn due, IEnumerable<Turn> round, IGameCourse game)
    {
        var thing = due.Right.Thing;
        if (due.Right.Brush is not null)
            return null;
        var own = PicturesOf(thing).FindAll(picture => Under(picture) == thing);
        HashSet<SceneObject?> answering = [.. round.Select(turn => turn.Right.Thing), .. game.Answers];
        var useless = World
            .FindAll<SpriteRenderer>()
            .Find(picture =>
                IsPicture(picture)
                && !picture.Owner.IsWithin(thing)
                && own.Exists(other => AreTwins(picture, other))
                && Under(picture) is var reached
                && !answering.Contains(reached)
                && !AnswerAlike(reached, thing)
            );
        return useless is null ? null : $"has a {useless.Sprite!.Name} beside {thing.Name} that does nothing";
    }

    /// <summary>The area of a pile shows what lies in the pile.</summary>
    private static List<SpriteRenderer> PicturesOf(SceneObject thing)
    {
        var own = thing.GetAllInChildren<SpriteRenderer>().FindAll(IsPicture);
        return own.Count > 0 ? own : thing.Parent?.GetAllInChildren<SpriteRenderer>().FindAll(IsPicture) ?? [];
    }

    private static bool IsPicture(SpriteRenderer picture) => picture.Sprite is not null && TargetCheck.IsShown(picture);

    /// <summary>What a press on a picture reaches.</summary>
    private static SceneObject? Under(SpriteRenderer picture) =>
        Pointer.ObjectAt(Camera.WorldToStage(picture.Bounds.Center, picture.Owner.ScreenSpace));

    /// <summary>Side by side, and equally large. What lies under a thing bears it, and is not taken for it.</summary>
    private static bool AreTwins(SpriteRenderer one, SpriteRenderer other) =>
        one.Sprite!.Name == other.Sprite!.Name
        && Math.Abs(one.Bounds.Width / other.Bounds.Width - 1) < SameSize
        && Math.Abs(one.Bounds.Center.Y - other.Bounds.Center.Y) < one.Bounds.Height / 2
        && one.Bounds.Grown(one.Bounds.Width / 2).Overlaps(other.Bounds);

    private static bool AnswerAlike(SceneObject? one, SceneObject other) =>
        one.Input() is { } input
        && input.GetType() == other.Input()?.GetType()
        && (input as IDraggable)?.CanBeDragged == other.Get<IDraggable>()?.CanBeDragged;
}
