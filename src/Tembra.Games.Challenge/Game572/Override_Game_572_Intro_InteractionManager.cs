using Tembra.Games.Sets.Lifts;

namespace Tembra.Games.Challenge.Game572;

/// <summary>A step that is passed over counts as a touch, so that the idle clocks start afresh.</summary>
public sealed class Override_Game_572_Intro_InteractionManager : LiftHandle
{
    public override void ResetPosition()
    {
        StaticGameValues.StampTouch();
        base.ResetPosition();
    }
}
