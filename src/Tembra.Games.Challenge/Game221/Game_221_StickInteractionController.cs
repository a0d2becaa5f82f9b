/*
 * Lets the child drag the measuring stick: Press notes where it was grabbed, Drag carries it
 * within the limits of Constrain, and Release lets go, with shouldMove marking the time in
 * between.
 */
namespace Tembra.Games.Challenge.Game221;

/// <summary>The measuring stick, which stays wherever it is let go between its walls.</summary>
public sealed class Game_221_StickInteractionController : GameOption<Game_221_ChallengeController>, IDraggable
{
    private const float Margin = 0.1f;

    public bool CanBeDragged => StaticGameValues.CanClickGameOptions;

    protected override bool LiesAnywhere => true;

    public void CarryTo(Vector2 position)
    {
        if (shouldMove)
            Owner.Position = Constrain(position);
    }

    /// <summary>Where it lies on an animal, a finger means that. The keys only take up the stick.</summary>
    public override void Tap()
    {
        if (Pointer.IsTap && Pointer.TakenByKey != Owner)
            Array
                .Find(Game.Animals, animal => animal.animalObject.Get<HitArea>()?.Contains(Pointer.Position) == true)
                ?.animalObject.Require<Game_221_AnimalInteractionController>()
                .Tap();
    }

    public override void Press()
    {
        // A press during a drag keeps the first grabOffset. Grabbed at X = 1 with the stick at
        // 0.5, the offset is 0.5, and a finger at 3 then puts the stick at 2.5.
        if (!CanBeDragged || shouldMove)
            return;
        (shouldMove, grabOffset) = (true, Pointer.Position - Owner.Position);
        Game.TutHandSwitch(false);
    }

    public override void Drag()
    {
        if (!CanBeDragged || !shouldMove)
            return;
        CarryTo(Pointer.Position - grabOffset);
    }

    public override void Release() => shouldMove = false;

    protected override Vector2 Constrain(Vector2 position)
    {
        // The screen bounds both axes. The controller's limits then apply along the stick's own
        // direction, X when it lies and Y when it stands.
        var seen = Vector2.Clamp(position, Screen.Bounds.Min, Screen.Bounds.Max);
        return Game.IsStickUpright
            ? seen with
            {
                Y = Math.Clamp(seen.Y, Game.minY + Margin, Game.maxY - Margin),
            }
            : seen with
            {
                X = Math.Clamp(seen.X, Game.minX + Margin, Game.maxX - Margin),
            };
    }
}
