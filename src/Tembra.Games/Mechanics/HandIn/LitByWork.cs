namespace Tembra.Games.Mechanics;

/// <summary>Keeps the green button dim until the child has done something that can be handed in.</summary>
internal sealed class LitByWork : Component
{
    private const float Dim = 0.25f;

    public required Func<bool> HasWork { get; init; }

    private bool isLit;

    protected override void OnLateUpdate()
    {
        var (wasLit, button) = (isLit, Owner.Picture());
        isLit = HasWork();
        if (!isLit)
            button.Alpha = Math.Min(button.Alpha, Dim);
        else if (!wasLit)
            button.Alpha = 1;
    }
}
