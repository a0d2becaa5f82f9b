namespace Tembra.Games.Kit.Moves;

/// <summary>The green button with which a child hands in what it has done. It is never an answer itself.</summary>
internal sealed record HandInButton(SceneObject Thing, SpriteRenderer Picture)
{
    private const float Lit = 0.6f;
    private const double FadeTime = 0.2;
    private const double PressTime = 0.4;

    public static HandInButton? Among(IEnumerable<Turn> turns, List<SpriteRenderer> greenPictures)
    {
        var presses = turns.Where(turn => turn is { Wrong: null or { Way: not null }, Right.Way: null });
        foreach (var press in presses.Reverse())
            if (greenPictures.Find(picture => picture.Owner.IsWithin(press.Right.Thing)) is { } picture)
                return new(press.Right.Thing, picture);
        return null;
    }

    /// <summary>It looks ready, and takes a press.</summary>
    public bool IsLit =>
        Thing.IsAlive()
        && Thing.IsActive
        && Thing.GetInChildren<Collider>() is { Enabled: true }
        && Thing.Get<Tappable>()?.IsOpen != false
        && Picture.Owner.IsActive
        && Picture.Owner.WorldOpacity * Picture.Alpha > Lit;

    /// <summary>Shows a child who has given up how the work is handed in.</summary>
    public async Task PressItself()
    {
        if (
            Picture
            is not { Sprite: { } ready, Alpha: > 0, Owner: { IsActive: true, WorldOpacity: > 0, WorldScale.X: > 0 } }
        )
            return;
        var (usual, dimmer) = (Picture.Alpha, Thing.Get<LitByWork>());
        dimmer?.Enabled = false;
        await Picture.FadeTo(1, FadeTime);
        Picture.Sprite = Controls.GreenButtonPressed.Fitted(ready.Size.X, ready.Size.Y);
        await Wait.Seconds(PressTime);
        Picture.Sprite = ready;
        _ = Picture.FadeTo(usual, FadeTime).Then(() => dimmer?.Enabled = true);
    }
}
