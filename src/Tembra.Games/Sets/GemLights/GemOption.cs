namespace Tembra.Games.Sets.GemLights;

/// <summary>A letter gem that is set beside its picture. It may as well be given to the fairy, whose way it lights.</summary>
public abstract class GemOption : InteractionManager
{
    /// <summary>Where the letter belongs.</summary>
    public SceneObject? Setting { get; set; }

    /// <summary>The fairy, and the castle to which she flies.</summary>
    public IReadOnlyList<SceneObject> Takers { get; set; } = [];

    /// <summary>Where the letters that are found shine on. It is so near that only the right one is taken from there.</summary>
    public Bounds Way { get; set; }

    private bool IsOnWay => Option is { IsCorrect: true } && !Pointer.IsTap && Way.Contains(Pointer.Position);

    protected override SceneObject? FindDropZone() =>
        IsOnWay || Takers.Any(taker => taker.IsPulledOnto()) ? Setting : base.FindDropZone();
}
