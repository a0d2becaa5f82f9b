using Tembra.Games.Sets.Travelling;
using static Tembra.Games.Named.Balloons.BalloonGameManager;

namespace Tembra.Games.Named.Balloons;

/// <summary>
/// The balloons, which come up from behind the land at every stop and leave through the top of the view.
/// </summary>
internal sealed class Bunch
{
    /// <summary>Long enough for the slowest balloon.</summary>
    public const double RiseTime = 2.4;

    private const float Climb = 7.5f;

    public static readonly AnimationClip Pop = new AnimationClip("pop", 0.1f).Cue(
        0,
        balloon =>
        {
            Fx.Pop.PlayAt(balloon.Position, 1.5f);
            Fx.Confetti.PlayAt(balloon.Position, 0.6f);
        }
    );

    private static readonly Vector2[] Places =
    [
        new(-2.5f, 2.8f),
        new(0.7f, 2.9f),
        new(3.9f, 2.9f),
        new(-0.8f, 1),
        new(2.3f, 1.1f),
        new(5.6f, 1.1f),
    ];

    private static readonly AnimationClip Rise = new AnimationClip(RiseTrigger, 2.1f, ClipEnd.Hold).Move(
        "",
        (0, 0, 0),
        (2.1f, 0, Climb)
    );

    /// <summary>Makes the height that a balloon has risen to its own, so that it can rise again from there.</summary>
    private static readonly AnimationClip Settle = new AnimationClip(SettleTrigger, 0.05f).Cue(
        0,
        flight => flight.LocalPosition = Vector2.Zero
    );

    private static readonly AnimationSet Flight = new AnimationSet(Motions.Sway)
        .With(Rise, Settle, Motions.Wobble)
        .PacedBy(PaceParameter, Rise)
        .PacedBy(PaceParameter, Motions.Sway);

    private readonly SceneObject bunch;

    public Bunch(Stage stage)
    {
        bunch = new SceneObject("Balloons", stage.Play);
        bunch.Add(new SortingGroup { SortingLayer = SortingLayer.Background, Order = Wayside.Order - 1 });
        Balloons = [.. Places.Select(Balloon)];
    }

    public BalloonInteraction[] Balloons { get; }

    /// <summary>Has them wait out of sight, under the view whose middle is given.</summary>
    public void WaitAt(Vector2 view)
    {
        bunch.Position = view;
        foreach (var balloon in Balloons)
        {
            balloon.flight.Reset();
            balloon.flight.Owner.LocalPosition = new Vector2(0, -Climb);
        }
    }

    private BalloonInteraction Balloon(Vector2 place, int index)
    {
        var flight = new SceneObject("Flight", new SceneObject("Place", bunch) { LocalPosition = place });
        var balloon = new SceneObject($"Balloon {index + 1}", flight).Animated(null, Pop);
        balloon.Add(new SpriteRenderer());
        balloon.Add(new CircleCollider { Radius = 0.98f, Enabled = false });
        var letter = new SceneObject("Letter", balloon);
        letter.Add(new SpriteRenderer { Order = 1 });
        new SceneObject("Cloud", letter)
            .Hidden()
            .Add(new SpriteRenderer { Sprite = Holders.Cloud.Sprite.Fitted(1.7f, 1.7f) });
        return balloon.Add(
            new BalloonInteraction
            {
                myID = index,
                flight = flight.Add(new Animator { States = Flight, BlendTime = 0 }),
            }
        );
    }
}
