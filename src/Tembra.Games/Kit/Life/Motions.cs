namespace Tembra.Games.Kit.Life;

/// <summary>
/// Small movements that suit any object. Each is a pose, so it adds to wherever a controller puts the thing.
/// </summary>
public static class Motions
{
    /// <summary>The rest of a thing that is seen only while one of its clips plays.</summary>
    public static readonly AnimationClip Unseen = new AnimationClip("unseen", 1, ClipEnd.Loop).Fade("", (0, 0));

    // Played once.
    public static readonly AnimationClip PopIn = new AnimationClip("pop in", 0.45f)
        .Eased(Ease.OutBack)
        .Scale("", (0, 0.4f), (0.45f, 1));
    public static readonly AnimationClip Pulse = new AnimationClip("pulse", 0.6f).Scale(
        "",
        (0, 1),
        (0.3f, 1.12f),
        (0.6f, 1)
    );

    /// <summary>A pulse for what is large or has close neighbours.</summary>
    public static readonly AnimationClip Swell = new AnimationClip("swell", 0.5f).Scale(
        "",
        (0, 1),
        (0.2f, 1.05f),
        (0.5f, 1)
    );
    public static readonly AnimationClip Squash = new AnimationClip("squash", 0.25f).Stretch(
        "",
        (0, 1, 1),
        (0.08f, 1.08f, 0.9f),
        (0.25f, 1, 1)
    );
    public static readonly AnimationClip Hop = new AnimationClip("hop", 0.7f).Move(
        "",
        (0, 0, 0),
        (0.18f, 0, 0.55f),
        (0.36f, 0, 0),
        (0.53f, 0, 0.25f),
        (0.7f, 0, 0)
    );

    /// <summary>A small hop, for what has no legs.</summary>
    public static readonly AnimationClip Skip = new AnimationClip("skip", 0.4f).Move(
        "",
        (0, 0, 0),
        (0.16f, 0, 0.25f),
        (0.4f, 0, 0)
    );
    public static readonly AnimationClip Wobble = new AnimationClip("wobble", 0.6f).Rotate(
        "",
        (0, 0),
        (0.12f, 8),
        (0.3f, -8),
        (0.46f, 5),
        (0.6f, 0)
    );

    /// <summary>A bell that hangs from its pivot.</summary>
    public static readonly AnimationClip Ring = new AnimationClip("ring", 1.2f).Rotate(
        "",
        (0, 0),
        (0.15f, 24),
        (0.4f, -22),
        (0.65f, 17),
        (0.9f, -9),
        (1.2f, 0)
    );
    public static readonly AnimationClip SideToSide = new AnimationClip("side to side", 0.8f).Move(
        "",
        [.. Enumerable.Range(0, 9).Select(step => (step / 10f, step is 0 or 8 ? 0 : step % 2 * 0.3f - 0.15f, 0f))]
    );
    public static readonly AnimationClip Spin = new AnimationClip("spin", 0.8f).Rotate("", (0, 0), (0.8f, -360));

    /// <summary>What a thing does when it is glad.</summary>
    internal static readonly HashSet<AnimationClip> Joys = [Hop, Skip, Squash, Swell, Wobble, Ring, Spin];

    // How things come by what they are: see Comings.
    public static readonly AnimationClip HopIn = new AnimationClip("hop in", 0.5f)
        .Fade("", (0, 0), (0.08f, 1))
        .Move("", (0, 0, 0), (0.2f, 0, 0.4f), (0.36f, 0, 0))
        .Stretch("", (0, 1.05f, 0.85f), (0.14f, 0.96f, 1.05f), (0.36f, 1, 1), (0.42f, 1.06f, 0.92f), (0.5f, 1, 1));

    /// <summary>A board rises on its posts.</summary>
    public static readonly AnimationClip PutUp = new AnimationClip("put up", 0.4f)
        .Fade("", (0, 0), (0.1f, 1))
        .Eased(Ease.OutBack)
        .Move("", (0, 0, -0.9f), (0.4f, 0, 0));

    /// <summary>Water that wells up.</summary>
    public static readonly AnimationClip Spread = new AnimationClip("spread", 0.4f)
        .Fade("", (0, 0), (0.2f, 1))
        .Eased(Ease.OutCubic)
        .Scale("", (0, 0.6f), (0.4f, 1));

    /// <summary>Pressed onto what it is shown on.</summary>
    public static readonly AnimationClip PinUp = new AnimationClip("pin up", 0.3f)
        .Fade("", (0, 0), (0.1f, 1))
        .Eased(Ease.OutCubic)
        .Rotate("", (0, 7), (0.3f, 0))
        .Scale("", (0, 1.3f), (0.22f, 0.97f), (0.3f, 1));

    // Played for as long as a thing is there.
    public static readonly AnimationClip Bob = new AnimationClip("bob", 2.6f, ClipEnd.Loop).Move(
        "",
        (0, 0, -0.08f),
        (1.3f, 0, 0.08f),
        (2.6f, 0, -0.08f)
    );
    public static readonly AnimationClip Sway = new AnimationClip("sway", 3.2f, ClipEnd.Loop).Rotate(
        "",
        (0, -2.5f),
        (1.6f, 2.5f),
        (3.2f, -2.5f)
    );
    public static readonly AnimationClip Breathe = new AnimationClip("breathe", 2.4f, ClipEnd.Loop).Stretch(
        "",
        (0, 1, 1),
        (1.2f, 1.015f, 1.03f),
        (2.4f, 1, 1)
    );
    public static readonly AnimationClip Bounce = new AnimationClip("bounce", 0.9f, ClipEnd.Loop)
        .Eased(Ease.InOutQuad)
        .Move("", (0, 0, 0), (0.45f, 0, 0.4f), (0.9f, 0, 0));

    /// <summary>Glides into its place from so far beside it, where it was that much of its size.</summary>
    public static AnimationClip From(Vector2 offset, float size = 1) =>
        new AnimationClip($"from {offset}", 0.25f)
            .Eased(Ease.OutQuad)
            .Move("", (0, offset.X, offset.Y), (0.25f, 0, 0))
            .Scale("", (0, size), (0.25f, 1));

    /// <summary>Swings, though its pivot lies so far below what it hangs from.</summary>
    public static AnimationClip Swing(float below)
    {
        (float Time, float Degrees)[] poses = [(0, 0), (0.15f, 9), (0.38f, -7), (0.58f, 4), (0.75f, 0)];
        return new AnimationClip($"swing {below} below", 0.75f)
            .Rotate("", poses)
            .Move("", [.. poses.Select(pose => (pose.Time, below * float.SinPi(pose.Degrees / 180), 0f))]);
    }

    /// <summary>Rolls in from that far away, and dips as it stops.</summary>
    public static AnimationClip RollIn(float from) =>
        new AnimationClip("roll in", 0.7f)
            .Fade("", (0, 0), (0.12f, 1))
            .Rotate("", (0, 0), (0.35f, 0), (0.5f, MathF.Sign(from) * 2.5f), (0.7f, 0))
            .Eased(Ease.OutCubic)
            .Move("", (0, from, 0), (0.6f, 0, 0));

    /// <summary>A little way ahead, and back.</summary>
    /// <param name="way">1 to the right, -1 to the left.</param>
    public static AnimationClip RollForth(float way) =>
        new AnimationClip("roll forth", 0.9f)
            .Move("", (0, 0, 0), (0.3f, 0.5f * way, 0), (0.9f, 0, 0))
            .Rotate("", (0, 0), (0.1f, 3 * way), (0.35f, -3 * way), (0.6f, 0));

    /// <summary>Comes down from a point in the air.</summary>
    public static AnimationClip Land(Vector2 from) =>
        new AnimationClip("land", 0.6f)
            .Fade("", (0, 0), (0.12f, 1))
            .Eased(Ease.OutCubic)
            .Move("", (0, from.X, from.Y), (0.6f, 0, 0));

    /// <summary>Falls the last bit, and gives way under its own weight.</summary>
    /// <param name="foot">Where it touches the ground, from its pivot.</param>
    public static AnimationClip SetDown(float foot) =>
        new AnimationClip("set down", 0.42f)
            .Fade("", (0, 0), (0.08f, 1))
            .Stretch("", (0, 1, 1), (0.2f, 1, 1), (0.28f, 1.04f, 0.94f), (0.42f, 1, 1))
            .Eased(Ease.InQuad)
            .Move("", (0, 0, 0.3f), (0.2f, 0, 0), (0.28f, 0, 0.06f * foot), (0.42f, 0, 0));

    /// <summary>Shoots up out of the ground.</summary>
    /// <param name="foot">Where it touches the ground, from its pivot.</param>
    public static AnimationClip GrowUp(float foot) =>
        new AnimationClip("grow up", 0.45f)
            .Fade("", (0, 0), (0.08f, 1))
            .Eased(Ease.OutBack)
            .Stretch("", (0, 0.5f, 0.1f), (0.45f, 1, 1))
            .Move("", (0, 0, 0.9f * foot), (0.45f, 0, 0));

    /// <summary>Goes back into it.</summary>
    /// <inheritdoc cref="GrowUp"/>
    public static AnimationClip SinkDown(float foot, float seconds) =>
        new AnimationClip("sink down", seconds)
            .Eased(Ease.InQuad)
            .Stretch("", (0, 1, 1), (0.7f * seconds, 1, 0.05f), (seconds, 1, 0.05f))
            .Move("", (0, 0, 0), (0.7f * seconds, 0, 0.95f * foot), (seconds, 0, 0.95f * foot));

    /// <summary>Larger for as long as a thing is spoken of.</summary>
    public static AnimationClip StandOut(double seconds)
    {
        const float change = 0.12f;
        var end = (float)Math.Max(seconds, 2 * change);
        return new AnimationClip("stand out", end + change).Scale(
            "",
            (0, 1),
            (change, 1.2f),
            (end, 1.2f),
            (end + change, 1)
        );
    }

    /// <summary>A moving target: to and fro, that far to either side.</summary>
    public static AnimationClip Drift(float reach, float seconds = 6) =>
        new AnimationClip("drift", seconds, ClipEnd.Loop).Move(
            "",
            (0, -reach, 0),
            (seconds / 2, reach, 0),
            (seconds, -reach, 0)
        );
}
