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

    public Fingers(TestHost host)
        : base(host)
    {
        host.Finger = OtherHand;
        Input.PointerDown(Edge, Thumb);
    }

    private InputQueue Input => Host.Loop.Input;

    public static bool CanReach(Move move) => move.Thing.IsAlive() && Pointer.ObjectAt(GripOf(move)) == move.Thing;

    /// <summary>Every touch has a number of its own.</summary>
    public override string? Perform(Move move)
    {
        Host.Finger++;
        return base.Perform(move);
    }

    /// <summary>Makes a move while the other hand lies on something that it could drag.</summary>
    public void PerformBeside(Move held, Move move)
    {
        var rest = GripOf(held);
        Input.PointerDown(rest, OtherHand);
        Host.Step(2);
        Perform(move);
        Input.PointerUp(rest, OtherHand);
        Host.Step();
    }

    /// <summary>Taps two things, of which the second is pressed before the first is let go.</summary>
    /// <returns>Whether the second counts: the game was still open for it, or has taken the thing away at once.</returns>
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
}
