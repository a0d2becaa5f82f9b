/*
 * Lets a fruit of the closing scene fall by 300 units and be caught on the way: the controller
 * starts the fall with CallLerping, a press stops it and hands the fruit back for its flight to
 * the basket, and InScreen tells the keyboard whether the fruit can be reached.
 */
namespace Tembra.Games.Challenge.Game612;

/// <summary>A fruit that falls from the sky at the end, until a touch catches it.</summary>
public sealed class Game_612FruitsMoveDown : Component, IKeyboardTarget
{
    private const float Depth = 300;
    private const double FallTime = 100;

    public bool InScreen { get; private set; }

    /// <summary>The fall; null before it, and once the fruit is caught.</summary>
    public Routine? MovingDown { get; private set; }

    private Game_612_ChallangeController Game => field ??= World.Find<Game_612_ChallangeController>()!;

    public void CallLerping() =>
        MovingDown = StartRoutine(() => LerpPosition(Owner.Position - Vector2.UnitY * Depth, FallTime));

    public void Press()
    {
        if (!Game.StartFruitFalling)
            return;
        // Null means not falling or already caught, so a second press counts nothing. The fall
        // stops first because it would go on writing the position during the flight.
        if (MovingDown is { } fall)
        {
            fall.Stop();
            MovingDown = null;
            Game.MoveFruitToBasket(Owner);
        }
        InScreen = false;
    }

    protected override void OnPress() => Press();

    private Task LerpPosition(Vector2 targetPosition, double duration)
    {
        var (startPosition, view) = (Owner.Position, Camera.Main.View);
        return VisualEffetManager.Blend(
            Owner,
            duration,
            part =>
            {
                Owner.Position = Vector2.Lerp(startPosition, targetPosition, part);
                InScreen = Owner.Position.Y > view.Min.Y && Owner.Position.Y < view.Max.Y;
                if (!InScreen)
                    Game.UnHighlightSame(Owner);
            }
        );
    }
}
