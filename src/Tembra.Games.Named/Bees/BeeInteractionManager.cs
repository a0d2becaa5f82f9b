namespace Tembra.Games.Named.Bees;

/// <summary>
/// A bee that waits to be counted. A finger may also stay on it while the other hand goes on, slide on to those that follow,
/// point at the flower below it, or come to it from the number that the queen shows.
/// </summary>
public sealed class BeeInteractionManager : Component, IKeyboardTarget
{
    public const string Fly = "Fly";
    public const string Idle = "Idle";

    /// <summary>In seconds. A finger that stays there so long has counted it.</summary>
    private const double LongestTap = 5;

    /// <summary>In units, how much of its flower is seen below it.</summary>
    private const float FlowerHeight = 0.45f;

    /// <summary>Its place in the count, from 0.</summary>
    public required int myID;

    /// <summary>How many it shows; 0 if it shows a numeral.</summary>
    public required int dots;

    /// <summary>Its number has been called.</summary>
    public bool mReady;

    private BeeGameController beeGameController = null!;

    /// <summary>The bees that the finger has met since it came down on this one, and when it came to the last.</summary>
    private readonly List<BeeInteractionManager> met = [];
    private double since;

    /// <summary>Another hand has gone on to count meanwhile.</summary>
    private bool isRestedOn;

    public Animator Flight => Owner.Part("Body").Require<Animator>();
    public SpriteRenderer Picture => Owner.Part("Body/Picture").Picture();

    private bool IsNext => beeGameController.IsNext(this);

    /// <summary>Also at its flower.</summary>
    private bool IsPointedAt =>
        Owner.Require<Collider>().Bounds is var bee
        && new Bounds(bee.Min - FlowerHeight * Vector2.UnitY, bee.Max).Contains(Pointer.Position);

    private static BeeInteractionManager? UnderFinger =>
        Pointer.ObjectAt(Pointer.StagePosition)?.Get<BeeInteractionManager>();

    public void Tap()
    {
        if (!beeGameController.readyForAnswer)
            beeGameController.CountOn(this);
        else if (beeGameController.IsAnswer(this) && Pointer.TakenByKey is null)
            World.Find<CountedAnswers>()!.Touch(Owner, dots, mReady, Choose);
        else
            Choose();
    }

    private void Choose() => beeGameController.CheckAnswer(this);

    protected override void OnCreate() => beeGameController = World.Find<BeeGameController>()!;

    /// <summary>For a finger that has come down beside all bees.</summary>
    protected override void OnUpdate()
    {
        if (Pointer.WentUp && Pointer.LastTarget is null && IsNext && IsPointedAt)
            Tap();
    }

    protected override void OnPress()
    {
        met.Clear();
        isRestedOn = false;
    }

    protected override void OnDrag()
    {
        if (UnderFinger is { } bee && !met.Contains(bee))
        {
            met.Add(bee);
            since = Clock.Time;
        }
        var touched = Pointer.WentDown && since < Clock.Time ? Pointer.LastTarget?.Get<BeeInteractionManager>() : null;
        isRestedOn |= touched is not null && touched != this;
        if (IsNext && (touched is not null || Clock.Time - since > LongestTap))
            GameLoop.Current.Input.PointerUp(Pointer.StagePosition, Pointer.Finger);
    }

    protected override void OnRelease()
    {
        var isNext = IsNext;
        // It has only lain there.
        if (isRestedOn && !isNext)
            return;
        SlidingFinger.LetGo(this, beeGameController.IsNext);
        // Who pulls the bee away from the others means no other.
        if (isNext && UnderFinger is not null)
            foreach (var bee in met.Skip(1).TakeWhile(beeGameController.IsNext))
                bee.Tap();
    }
}
