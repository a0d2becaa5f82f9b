namespace Tembra.Games.Guided.Game167;

/// <summary>The green button, which hands the tower in.</summary>
public sealed class GPGame167_InteractionManager : GameOption<GPGame167_ChallengeController>
{
    protected override bool TakesTap => base.TakesTap && !Game.IsRockMoving;

    protected override void SubmitTap()
    {
        Game.StopPulse();
        base.SubmitTap();
    }
}
