/*
 * Writes to the log what the starfish begins and stops overlapping, and each time it is picked up;
 * that line comes before the base class does the picking up.
 */
using Tembra.Games.Challenge.Sets.Lifts;

namespace Tembra.Games.Challenge.Game572;

/// <summary>A starfish whose way up can be followed in the log.</summary>
public sealed class Override_Game_572_Intro_InteractionManager : LiftHandle
{
    protected override void OnOverlapBegin(Collider other) =>
        GameLog.Write($"LOG ::: Trigger enter : {other.Owner.Name}");

    protected override void OnOverlapEnd(Collider other) => GameLog.Write($"LOG ::: Trigger Exit : {other.Owner.Name}");

    protected override void PickUp()
    {
        GameLog.Write($"LOG ::: Clicked Obj -  {Owner.Name}");
        base.PickUp();
    }
}
