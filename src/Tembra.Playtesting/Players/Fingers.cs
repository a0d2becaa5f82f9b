using Tembra.Headless;

namespace Tembra.Playtesting.Players;

/// <summary>
/// Makes moves on a touch screen: one thumb holds the tablet all the time, the other hand rests on things that can be
/// dragged, a palm lands on things until the system takes it back, and both hands tap at once.
/// </summary>
internal sealed class Fingers : Hands
{
    private const long Thumb = 1;
    private const long Palm = 2;
    private const long OtherHand = 3;

    /// <summary>On the bar beside the picture.</summary>
    private static readonly Vector2 Edge = new(-20, Screen.Height / 2);

    /// <summary>What has been carried somewhere in this round, and where to, in stage pixels.</summary>
    private readonly List<(Move Move, Vector2 End)> carried = [];

    private readonly LossCheck lossCheck;

    public Fingers(TestHost host)
        : base(host)
    {
        lossCheck = new LossCheck(host, Palm, LoseWindow);
        host.Finger = OtherHand;
        Input.PointerDown(Edge, Thumb);
    }

    private InputQueue Input => Host.Loop.Input;

    /// <summary>
    /// Where there may lie what has been placed in this round: the thing itself, or another in its stead.
    /// </summary>
    public IEnumerable<Vector2> Laid =>
        carried
            .Where(entry => CanReach(entry.Move))
            .Select(entry => GripOf(entry.Move))
            .Concat(carried.Select(entry => entry.End));

    public static bool CanReach(Move move) => move.Thing.IsAlive() && Pointer.ObjectAt(GripOf(move)) == move.Thing;

    /// <summary>Every touch has a number of its own.</summary>
    public override string? Perform(Move move)
    {
        Host.Finger++;
        if (move is { Way: { } way, Brush: null })
            carried.Add((move, Camera.WorldToStage(way()[^1])));
        return base.Perform(move);
    }

    public void BeginRound() => carried.Clear();

    /// <summary>Makes a move while the other hand lies on something that it could drag.</summary>
    public void PerformBeside(Vector2 rest, Move move)
    {
        Input.PointerDown(rest, OtherHand);
        Host.Step(2);
        // What cannot be dragged would be tapped.
        if (Pointer.LastTarget?.IsInHand != true)
            Input.PointerTakenBack(OtherHand);
        Perform(move);
        Input.PointerUp(rest, OtherHand);
        Host.Step();
    }

    /// <summary>Taps two things, of which the second is pressed before the first is let go.</summary>
    /// <returns>
    /// Whether the second counts: the game was still open for it, or has taken the thing away at once.
    /// </returns>
    public bool Drum(Move first, Move second, Func<bool> isOpen)
    {
        var (left, right) = (GripOf(first), GripOf(second));
        Host.Finger += 2;
        Input.PointerDown(left, Host.Finger - 1);
        Host.Step(2);
        Input.PointerDown(right, Host.Finger);
        Host.Step();
        Input.PointerUp(left, Host.Finger - 1);
        Host.Step(2);
        var (wasOpen, wasThere) = (isOpen(), CanReach(second));
        Input.PointerUp(right, Host.Finger);
        Host.Step(2);
        return wasOpen || (wasThere && !CanReach(second));
    }

    /// <summary>Does all of a move but for letting go, and then it was none.</summary>
    public void RestPalm(Move move)
    {
        Input.PointerDown(GripOf(move), Palm);
        Host.Step(2);
        foreach (var point in move.Way?.Invoke() ?? [])
        {
            Input.PointerMove(Camera.WorldToStage(point), Palm);
            Host.Step(2);
        }
        Input.PointerTakenBack(Palm);
        Host.Step();
    }

    /// <summary>Takes up whatever can be dragged from those places, and loses it from the hand.</summary>
    /// <returns>What is no longer as it should be, if anything.</returns>
    public string? TakeAndLose(IEnumerable<Vector2> places) =>
        Heap is { } heap ? $"lays {heap} on one another" : lossCheck.FaultAfterLosing(places);

    private void LoseWindow()
    {
        Input.ReleaseAll();
        Input.PointerDown(Edge, Thumb);
    }

    /// <summary>Where a place was taken for free, another thing comes to lie in it.</summary>
    private string? Heap =>
        carried
            .Select(entry => entry.Move.Thing)
            .Distinct()
            .Where(thing =>
                thing.IsAlive() && thing.IsActive && thing.Get<SpriteRenderer>() is { Enabled: true, Alpha: > 0 }
            )
            .GroupBy(thing => Vector2.Round(10 * thing.Position))
            .Where(things => things.Count() > 1)
            .Select(things => string.Join(" and ", things.Select(thing => thing.Name)))
            .FirstOrDefault();
}
