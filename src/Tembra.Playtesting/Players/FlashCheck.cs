using Tembra.Headless;

namespace Tembra.Playtesting.Players;

/// <summary>Minds pictures that flash: seen whole for one frame, they are small or pale in the next, and then come.</summary>
internal sealed class FlashCheck
{
    /// <summary>In square units. Nobody notices less within a frame.</summary>
    private const float Noticeable = 1;

    /// <summary>Of what is fainter, nothing is seen yet.</summary>
    private const float Faint = 0.1f;

    private readonly List<(SpriteRenderer Picture, Sprite Shown, List<float> Strengths)> arrivals = [];
    private HashSet<SpriteRenderer> last = [];

    public FlashCheck(TestHost host) => host.Stepped += _ => Look();

    public string? Fault { get; private set; }

    private void Look()
    {
        HashSet<SpriteRenderer> now = [.. World.FindAll<SpriteRenderer>().Where(picture => Opacity(picture) > Faint)];
        foreach (var picture in now)
            if (!last.Contains(picture))
                arrivals.Add((picture, picture.Sprite!, []));
        last = now;

        foreach (var (picture, shown, strengths) in arrivals)
        {
            strengths.Add(picture.Sprite == shown ? Strength(picture) : float.PositiveInfinity);
            if (strengths is [> Noticeable and var whole, var next, var later] && next < 0.7f * whole && later > next)
                Fault ??= $"shows \"{shown.Name}\" for a frame before it comes, at {Clock.RealTime:0.0} s";
        }
        arrivals.RemoveAll(arrival => arrival.Strengths.Count == 3);
    }

    private static float Opacity(SpriteRenderer picture) =>
        picture is { IsLive: true, Sprite: not null } ? picture.Alpha * picture.Owner.WorldOpacity : 0;

    private static float Strength(SpriteRenderer picture) =>
        Screen.Bounds.Overlaps(picture.Bounds) ? Opacity(picture) * picture.Bounds.Width * picture.Bounds.Height : 0;
}
